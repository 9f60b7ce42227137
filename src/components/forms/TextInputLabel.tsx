import { BaseText, type BaseTextProps } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

type TextInputLabelProps = Omit<BaseTextProps, 'children'> & {
  children: string;
  required?: boolean;
  /** Whether the screen reader stops at it; the fields of this folder say their label themselves. */
  accessible?: boolean;
  fontWeight?: 400 | 500 | 600 | 700;
};

/** The label above a field. */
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
