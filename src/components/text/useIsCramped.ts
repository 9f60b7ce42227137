import { useWindowDimensions } from 'react-native';
import { useFontScale } from './useFontScale';

/**
 * Whether the screen is too narrow for its text to stand side by side, as the text is large, the phone narrow,
 * or both. What then goes one below the other keeps its words whole. `neededWidth` holds for the normal font
 * size.
 */
export const useIsCramped = (neededWidth = 280) => {
  const { fontScale } = useFontScale();
  const { width } = useWindowDimensions();
  return width / fontScale < neededWidth;
};
