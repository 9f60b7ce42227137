import { useTheme } from '@/theme/ThemeProvider';
import { BaseButton, type BaseButtonProps } from './BaseButton';

export const TransparentButton = (props: BaseButtonProps) => {
  const { transparent } = useTheme().buttons;
  return (
    <BaseButton
      backgroundColor={transparent.backgroundColor}
      backgroundColorPressed={transparent.backgroundColorPressed}
      backgroundColorDisabled={transparent.backgroundColorDisabled}
      labelColor={transparent.textColor}
      labelColorDisabled={transparent.textColorDisabled}
      {...props}
    />
  );
};
