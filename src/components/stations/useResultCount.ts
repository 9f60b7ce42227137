import { useEffect } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { announce } from '@/platform/announce';

const DELAY_MS = 1000;

/** Makes the screen reader say how many stations are listed, once the list stops changing. */
export const useResultCount = (results?: readonly unknown[]) => {
  const formatMessage = useFormatMessage();

  useEffect(() => {
    if (!results) return;
    const timer = setTimeout(
      () => announce(formatMessage('stationsAutocomplete.sr.results', { count: results.length })),
      DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [results, formatMessage]);
};
