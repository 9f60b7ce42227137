/*
 * Runs the smartcard scan of a screen: it starts when the screen gains focus or a pause ends, and
 * stops on blur or pause. Native events arrive through one subscription and go to `handleEvent`,
 * which calls the caller's matching handler; an ISRN read is also put in the store, and read
 * errors first pass through `useReadErrors`. Every scan that really starts sets a timer, and if
 * that runs out `onReadError` is called without an event. Effect events let the effects keep short
 * dependency lists and still use the latest mode and handlers.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useConfig } from '@/config/Config';
import { NativeEvents, NFC, NFCModes } from '@/config/nfc';
import { type NFCEvent, nfcModule, subscribeToScans } from '@/platform/nfc';
import { isIOS } from '@/platform/system';
import { captureException } from '@/services/telemetry/crashReporting';
import { useDispatch, useSelector } from '@/store/hooks';
import { getDevice } from '../deviceSlice';
import { setSmartcard } from '../smartcardSlice';
import { forgetScan, startScan, stopScan } from './scan';
import { useLog } from './useLog';
import { useReadErrors } from './useReadErrors';

type Handler = (event: NFCEvent) => void;

export interface NFCOptions {
  readonly mode?: NFCModes;
  readonly onCardDetected?: Handler;
  readonly onReadComplete?: Handler;
  readonly onLoadComplete?: Handler;
  readonly onViewAndLoad?: Handler;
  readonly onFlexiComplete?: Handler;
  readonly onIsrnRead?: Handler;
  /** Gets no event when the time for the scan is over. */
  readonly onReadError?: (event?: NFCEvent) => void;
  readonly onCancel?: () => void;
}

/** Scans for a smartcard while the screen is in front and the app is not paused. */
export const useNFC = ({ mode = NFCModes.VIEWING_PRODUCTS, ...handlers }: NFCOptions = {}) => {
  const { enablePart11Logging } = useConfig();
  const { isPaused } = useSelector(getDevice);
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { log } = useLog();
  const handleReadError = useReadErrors(handlers.onReadError);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isInitialised = useRef(false);

  const stopTimeout = () => {
    if (timer.current === undefined) {
      log({ message: 'stopTimeout ERROR', extra: timer.current });
    }
    clearTimeout(timer.current);
  };

  const handleTimeout = useEffectEvent(() => handlers.onReadError?.());

  // When `startScan` refuses, the timer is left as it was, so a scan already running keeps its
  // time limit.
  const startNFC = (chosenMode: NFCModes) => {
    if (!startScan(chosenMode)) {
      return;
    }
    stopTimeout();
    // Read once at the start of the scan, so the timer goes by the focus of that moment and not by
    // the focus when it runs out.
    const isInFront = navigation.isFocused();
    timer.current = setTimeout(() => {
      if (isInFront) handleTimeout();
    }, NFC.SCAN_TIMEOUT);
  };

  const initNFC = () => {
    if (!isIOS() || isInitialised.current) {
      return;
    }
    try {
      nfcModule?.initNFC?.();
      // Set only after the call has returned, so an initialisation that throws is tried again at
      // the next focus.
      isInitialised.current = true;
    } catch (error) {
      if (enablePart11Logging) captureException(error);
    }
  };

  const start = useEffectEvent(() => startNFC(mode));

  const stop = useEffectEvent(() => {
    stopScan();
    stopTimeout();
  });

  // `forgetScan` has to come before `startNFC`. While paused nothing starts here; the effect on
  // `isPaused` starts the scan once the pause ends.
  const startInFront = useEffectEvent(() => {
    forgetScan();
    initNFC();
    if (!isPaused) startNFC(mode);
  });

  const handleEvent = useEffectEvent((event: NFCEvent) => {
    switch (event.name) {
      case NativeEvents.ON_CARD_DETECTED:
        return handlers.onCardDetected?.(event);
      case NativeEvents.ON_ISRN_READ:
        // Dispatched before the handler is called, so `onIsrnRead` already finds the new card in
        // the store.
        dispatch(setSmartcard({ isBlocked: event.isBlocked, isrn: event.isrn }));
        return handlers.onIsrnRead?.(event);
      case NativeEvents.ON_READ_COMPLETE:
        return handlers.onReadComplete?.(event);
      case NativeEvents.ON_LOAD_COMPLETE:
        return handlers.onLoadComplete?.(event);
      case NativeEvents.ON_VIEW_AND_LOAD_COMPLETE:
        return handlers.onViewAndLoad?.(event);
      case NativeEvents.ON_FLEXI_COMPLETE:
        return handlers.onFlexiComplete?.(event);
      case NativeEvents.ON_CANCEL:
        return handlers.onCancel?.();
      case NativeEvents.ON_READ_ERROR:
        return handleReadError(event);
      case NativeEvents.ON_LOG:
        log({ message: event.message, extra: event.extra });
    }
  });

  useEffect(() => subscribeToScans((event) => handleEvent(event)), []);

  useFocusEffect(
    useCallback(() => {
      startInFront();
      return () => stop();
    }, []),
  );

  useEffect(() => {
    if (isPaused) {
      stop();
      return;
    }
    start();
    // A scan that goes on beneath another screen ends with its own screen at the latest.
    return navigation.isFocused() ? undefined : () => stop();
  }, [isPaused, navigation]);

  // Lets the caller start a scan in a mode other than the one in the options.
  return { startNFC };
};
