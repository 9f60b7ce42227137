import { memo } from 'react';
import { useTheme } from '@/theme/ThemeProvider';
import { BadgePill, type BadgeProps } from './BadgePill';

type BadgeVariant = 'info' | 'positive' | 'negative' | 'notice';

export const Badge = memo(({ variant, ...props }: BadgeProps & { variant: BadgeVariant }) => {
  const { background, text } = useTheme().semantic;
  return (
    <BadgePill
      {...props}
      backgroundColor={background.badge[variant]}
      color={text[`${variant}Bold`]}
    />
  );
});
