import { BaseText, type BaseTextProps } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

export type TextInputLabelProps = Omit<BaseTextProps, 'children'> & {
  children: string;
  required?: boolean;
  /** Off by default, as the fields of this folder speak their label themselves. */
  accessible?: boolean;
  fontWeight?: 400 | 500 | 600 | 700;
};

export const TextInputLabel = ({
  children,
  required = false,
  accessible = false,
  fontWeight,
  ...others
}: TextInputLabelProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Label
      accessible={accessible}
      aria-hidden={!accessible}
      aria-label={
        accessible ? `${children} ${required ? formatMessage('forms.required') : ''}` : undefined
      }
      role={accessible ? 'group' : undefined}
      suppressHighlighting
      $fontWeight={fontWeight}
      {...others}
    >
      {required ? `${children} *` : children}
    </Label>
  );
};

const Label = styled(BaseText)<{ $fontWeight?: 400 | 500 | 600 | 700 }>(
  ({ theme, $fontWeight }) => ({
    marginBottom: theme.margins.xs,
    color: theme.semantic.text.secondary,
    fontSize: 16,
    ...($fontWeight && { fontWeight: $fontWeight }),
  }),
);
