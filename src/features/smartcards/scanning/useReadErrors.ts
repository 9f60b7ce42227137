/*
 * Builds the handler that `useNFC` gives its read errors to. On iPhones it first drops messages
 * that only mark the end of a session, then repeats that follow closely; what remains goes to the
 * caller and, with Part 11 logging on, to crash reporting.
 */
import { useRef } from 'react';
import { useConfig } from '@/config/Config';
import type { NFCEvent } from '@/platform/nfc';
import { isIOS } from '@/platform/system';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { useSelector } from '@/store/hooks';
import { getSmartcard } from '../smartcardSlice';

/** iPhones report the end of each scan in this way. */
const sessionErrors = ['System resource unavailable', 'Session invalidated by user'];

/**
 * Compared with the whole error text, whereas `sessionErrors` match any part of it.
 */
const unreportedErrors = [
  'Session invalidated by user',
  'detectCard ERROR Session invalidated by user',
  'loadProducts SDK ERROR Session invalidated by user',
  'ERROR_CM_NOT_PRESENT',
];

const REPEATED_WITHIN_S = 5;

/** Passes on a failed scan once, although iPhones report it several times, and tells crash reporting. */
export const useReadErrors = (onReadError?: (event: NFCEvent) => void) => {
  const { enablePart11Logging } = useConfig();
  const { isrn } = useSelector(getSmartcard);
  const lastError = useRef(Number.NEGATIVE_INFINITY);

  return (event: NFCEvent) => {
    const { error = '' } = event;
    if (isIOS() && sessionErrors.some((text) => error.includes(text))) {
      return;
    }
    const seconds = (Date.now() - lastError.current) / 1000 || REPEATED_WITHIN_S;
    // Repeats move this time on as well. Errors at 0, 3 and 7 seconds are passed on once, because
    // the last one comes 4 seconds after the second.
    lastError.current = Date.now();
    if (isIOS() && seconds < REPEATED_WITHIN_S) {
      return;
    }
    onReadError?.(event);
    if (enablePart11Logging && error && !unreportedErrors.includes(error)) {
      captureMessage(`Part11 Error: "${error}".`, { level: 'error', extra: { event, isrn } });
    }
  };
};
