import { type ComponentType, useEffect, useState } from 'react';
import { getAppState, onAppStateChange } from '@/platform/appState';
import { isIOS } from '@/platform/system';

const isInFront = () => !isIOS() || getAppState() !== 'background';

/**
 * Draws nothing until the app first comes to the front: iPhones also start a closed app for a silent
 * message, which is no opening.
 */
export const withFirstOpening = <Props extends object>(View: ComponentType<Props>) => {
  const WithFirstOpening = (props: Props) => {
    const [isOpened, setIsOpened] = useState(isInFront);
    useEffect(() => {
      if (!isOpened) {
        const look = () => isInFront() && setIsOpened(true);
        look();
        return onAppStateChange(look);
      }
    }, [isOpened]);
    return isOpened && <View {...props} />;
  };
  return WithFirstOpening;
};
