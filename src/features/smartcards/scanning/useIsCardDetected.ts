import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** Whether a card has been held to the phone since the screen opened or came back. */
export const useIsCardDetected = () => {
  const [isCardDetected, setIsCardDetected] = useState(false);
  useFocusEffect(useCallback(() => () => setIsCardDetected(false), []));
  return { isCardDetected, onCardDetected: () => setIsCardDetected(true) };
};
