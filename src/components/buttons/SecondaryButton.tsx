import { useTheme } from '@/theme/ThemeProvider';
import { BaseButton, type BaseButtonProps } from './BaseButton';

export const SecondaryButton = (props: BaseButtonProps) => {
  const { background, border, text } = useTheme().semantic;
  return (
    <BaseButton
      fullWidth
      backgroundColor={background.component}
      backgroundColorPressed={background.component}
      backgroundColorDisabled={background.disabled}
      borderWidth={1}
      borderColor={border.primary}
      borderColorDisabled={background.disabled}
      labelFontWeight={400}
      labelColor={text.primary}
      labelColorDisabled={text.disabled}
      {...props}
    />
  );
};
