import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TextFormInputError } from './TextFormInputError';
import { TextInputLabel, type TextInputLabelProps } from './TextInputLabel';

export interface ChoiceGroupProps extends ViewProps {
  label?: string;
  labelStyle?: TextInputLabelProps['style'];
  required?: boolean;
  /** The end of a message id, after "forms.error." */
  error?: string;
}

/** A question, its answers and what is wrong with the choice. */
export const ChoiceGroup = ({
  label,
  labelStyle,
  required = false,
  error,
  labelProps,
  children,
  ...others
}: ChoiceGroupProps & { labelProps?: Partial<TextInputLabelProps>; children: ReactNode }) => {
  const formatMessage = useFormatMessage();
  return (
    <View role="radiogroup" aria-label={label} aria-required={required} {...others}>
      {label && (
        <TextInputLabel required={required} style={labelStyle} {...labelProps}>
          {label}
        </TextInputLabel>
      )}
      {children}
      {error && (
        <TextFormInputError>
          {formatMessage(asMessageId(`forms.error.${error}`))}
        </TextFormInputError>
      )}
    </View>
  );
};
