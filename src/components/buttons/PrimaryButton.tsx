import { useTheme } from '@/theme/ThemeProvider';
import { BaseButton, type BaseButtonProps } from './BaseButton';

export const PrimaryButton = (props: BaseButtonProps) => {
  const { background, text } = useTheme().semantic;
  return (
    <BaseButton
      fullWidth
      backgroundColor={background.primary}
      backgroundColorPressed={background.primary}
      backgroundColorDisabled={background.disabled}
      labelColor={text.white}
      labelColorDisabled={text.disabled}
      {...props}
    />
  );
};
