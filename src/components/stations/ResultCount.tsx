import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isIOS } from '@/platform/system';
import { styled } from '@/theme/styled';

const DELAY_MS = 1000;

/** Lets the screen reader say how many stations are listed, once the list has come to rest. */
export const ResultCount = ({ results }: { results?: readonly unknown[] }) => {
  const formatMessage = useFormatMessage();
  const [text, setText] = useState('');

  useEffect(() => {
    if (!results) {
      setText('');
      return;
    }
    const timer = setTimeout(() => {
      const count = formatMessage('stationsAutocomplete.sr.results', { count: results.length });
      setText(count);
      // The others read a live text by themselves.
      if (isIOS()) AccessibilityInfo.announceForAccessibility(count);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [results, formatMessage]);

  return (
    <Unseen aria-live="polite">
      <BaseText>{text}</BaseText>
    </Unseen>
  );
};

const Unseen = styled.View({ position: 'absolute', width: 1, height: 1, overflow: 'hidden' });
