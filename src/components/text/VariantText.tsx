import { styled } from '@/theme/styled';
import { BaseText, type BaseTextProps } from './BaseText';
import { TypeScaleKey, typesScale } from './typesScale';

export type VariantTextProps = BaseTextProps & { variant?: TypeScaleKey; color?: string };

export const VariantText = styled(BaseText)<{ variant?: TypeScaleKey; color?: string }>(
  ({ theme, variant, color }) => ({
    ...(variant && typesScale[variant]),
    ...(variant === TypeScaleKey.linkMedium
      ? { color: theme.colors.link, textDecorationColor: theme.colors.link }
      : { color: color ?? theme.colors.text }),
  }),
);
