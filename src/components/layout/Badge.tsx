import { memo } from 'react';
import { useTheme } from '@/theme/ThemeProvider';
import { type BadgeInputs, BadgePill } from './BadgePill';

type BadgeVariant = 'info' | 'positive' | 'negative' | 'notice';

/** A small pill in the colours of its meaning. */
export const Badge = memo(({ variant, ...inputs }: BadgeInputs & { variant: BadgeVariant }) => {
  const { background, text } = useTheme().semantic;
  return (
    <BadgePill
      {...inputs}
      backgroundColor={background.badge[variant]}
      color={text[`${variant}Bold`]}
    />
  );
});
