import { type PropsWithChildren, useEffect } from 'react';
import { NativeEvents } from '@/config/nfc';
import { subscribeToNfc } from '@/platform/nfc';
import { useDispatch } from '@/store/hooks';
import { setIsPaused, setNFCStatus } from './deviceSlice';

/** Wraps all screens and keeps the state of the phone's card reader in the store. */
export const NFCListener = ({ children }: PropsWithChildren) => {
  const dispatch = useDispatch();

  useEffect(
    () =>
      subscribeToNfc(({ name }) => {
        if (name === NativeEvents.NFC_STARTED || name === NativeEvents.NFC_STOPPED) {
          dispatch(setNFCStatus({ isEnabled: name === NativeEvents.NFC_STARTED }));
        } else if (name === NativeEvents.ON_PAUSE || name === NativeEvents.ON_RESUME) {
          dispatch(setIsPaused({ isPaused: name === NativeEvents.ON_PAUSE }));
        }
      }),
    [dispatch],
  );

  return children;
};
