import { useEffect, useState } from 'react';
import { isScreenReaderOn, onScreenReaderChange } from '@/platform/screenReader';

export const useScreenReader = () => {
  const [isScreenReaderEnabled, setIsScreenReaderEnabled] = useState(false);
  useEffect(() => {
    const checkScreenReader = async () => setIsScreenReaderEnabled(await isScreenReaderOn());
    checkScreenReader();
    return onScreenReaderChange(setIsScreenReaderEnabled);
  }, []);
  return { isScreenReaderEnabled };
};

export default useScreenReader;
