import { useEffect, useState } from 'react';
import { StoredItem } from '@/config/storageKeys';
import { getItem, setItem } from '@/services/storage';

/** The station chosen on this phone, else the usual one; empty until the phone has looked. */
export const useBestFaresOrigin = (usual: string) => {
  const [origin, setOrigin] = useState('');

  useEffect(() => {
    let isOver = false;
    const load = async () => {
      const stored = await getItem(StoredItem.BEST_FARE_FINDER_STATION);
      if (!isOver) {
        setOrigin(stored || usual);
      }
    };
    load();
    return () => {
      isOver = true;
    };
  }, [usual]);

  const choose = (nlc: string) => {
    setOrigin(nlc);
    setItem(StoredItem.BEST_FARE_FINDER_STATION, nlc);
  };
  return [origin, choose] as const;
};
