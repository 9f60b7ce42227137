import type { FieldErrors, FieldValues, Path, UseFormReturn } from 'react-hook-form';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

/** Shows an alert that names the invalid fields of a form, then moves the focus to the first. */
export const useInvalidFieldsAlert = <Values extends FieldValues>({
  getValues,
  setFocus,
}: Pick<UseFormReturn<Values>, 'getValues' | 'setFocus'>) => {
  const formatMessage = useFormatMessage();

  return (errors: FieldErrors<Values>) => {
    const invalid = Object.keys(getValues()).filter((name) => name in errors) as Path<Values>[];
    const inputs = invalid
      .map((name) => formatMessage(asMessageId(`forms.alert.fieldNames.${name}`)))
      .join(', ');
    showSystemAlert(
      formatMessage('forms.alert.validationErrorTitle'),
      formatMessage('forms.alert.validationErrorMessage', { inputs }),
      [
        {
          text: formatMessage('forms.alert.ok'),
          onPress: () => invalid[0] && setFocus(invalid[0]),
        },
      ],
    );
  };
};
