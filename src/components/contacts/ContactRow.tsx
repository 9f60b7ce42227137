import type { ComponentType } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { useTheme } from '@/theme/ThemeProvider';

interface ContactRowProps {
  /** The phone number as it is shown. */
  label?: string;
  srLabel: string;
  icon: ComponentType<{ color?: string; width?: number; height?: number }>;
  onPress: () => void;
}

/** A phone number to call or text. */
export const ContactRow = ({ label, srLabel, icon: Icon, onPress }: ContactRowProps) => {
  const { semantic } = useTheme();
  return (
    <CaretButton
      label={label}
      accessibilityLabel={srLabel}
      icon={<Icon width={24} height={24} color={semantic.icon.primary} />}
      caretIconVisible={false}
      onPress={onPress}
    />
  );
};
