/*
 * Looks up the phone's position when `locate` is called, not on mount, and keeps the outcome as
 * state: either a position or a refusal.
 */
import { useCallback, useState } from 'react';
import { useGeoLocation } from '@/services/position/useGeoLocation';

const NO_POSITION = { latitude: 0, longitude: 0 };

/** `isRefused` stays true until `dismissRefusal` is called. */
export const usePhonePosition = () => {
  const { getLocation } = useGeoLocation({ withGrantedError: true });
  const [position, setPosition] = useState(NO_POSITION);
  const [isLocating, setIsLocating] = useState(false);
  const [isRefused, setIsRefused] = useState(false);

  const locate = async () => {
    setIsLocating(true);
    const { isGranted, latitude, longitude } = await getLocation();
    if (isGranted) {
      setPosition({ latitude, longitude });
    } else {
      // The position is left alone, so one found earlier stays known after a refusal.
      setIsRefused(true);
    }
    setIsLocating(false);
  };
  const dismissRefusal = useCallback(() => setIsRefused(false), []);

  // Compares the object, not its numbers, so a granted position of 0, 0 still counts as known.
  const isKnown = position !== NO_POSITION;
  return { ...position, isKnown, isLocating, isRefused, locate, dismissRefusal };
};
