import { Pressable } from 'react-native';
import { Cross } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';

interface CloseButtonProps {
  label: string;
  onPress: () => void;
}

export const CloseButton = ({ label, onPress }: CloseButtonProps) => (
  <Pressable role="button" aria-label={label} hitSlop={15} onPress={onPress}>
    <Cross width={30} height={30} color={useTheme().semantic.icon.secondary} />
  </Pressable>
);
