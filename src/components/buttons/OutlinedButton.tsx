import { useTheme } from '@/theme/ThemeProvider';
import { BaseButton, type BaseButtonProps } from './BaseButton';

export const OutlinedButton = (props: BaseButtonProps) => {
  const { outlined } = useTheme().buttons;
  return (
    <BaseButton
      fullWidth
      backgroundColor={outlined.backgroundColor}
      backgroundColorPressed={outlined.backgroundColorPressed}
      backgroundColorDisabled={outlined.backgroundColorDisabled}
      borderWidth={1}
      borderColor={outlined.borderColor}
      borderColorDisabled={outlined.borderColorDisabled}
      labelColor={outlined.textColor}
      labelColorDisabled={outlined.textColorDisabled}
      {...props}
    />
  );
};
