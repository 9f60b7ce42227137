import { zodResolver } from '@hookform/resolvers/zod';
import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from 'react';
import { useForm } from 'react-hook-form';
import { ErrorModal } from '@/components/modals/ErrorModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { BillingAddressFields } from './BillingAddressFields';
import { CardContactFields } from './CardContactFields';
import { CardFields } from './CardFields';
import type { CardFormHandle, CardFormValues } from './cardFormValues';
import { createCardRules } from './cardRules';

/** In the order of the screen, in which the alert names what is wrong. */
const emptyForm: CardFormValues = {
  cardholderName: '',
  cardNumber: '',
  expiry: '',
  cvv: '',
  addressLine1: '',
  addressLine2: '',
  town: '',
  county: '',
  postCode: '',
  saveCard: false,
  nickname: '',
  email: '',
  phone: '',
};

interface CardPaymentFormProps {
  /** Missing for a guest, who also gives an e-mail address. */
  customerId?: string | number | null;
  initialValues?: CardFormValues;
  ref?: Ref<CardFormHandle>;
}

type FieldName = keyof CardFormValues;

/** Takes a new card. The screen around it decides when it pays, and asks for the values then. */
export const CardPaymentForm = ({ customerId, initialValues, ref }: CardPaymentFormProps) => {
  const formatMessage = useFormatMessage();
  const isGuest = !customerId;
  const rules = useMemo(() => createCardRules(isGuest), [isGuest]);
  const form = useForm<CardFormValues>({
    defaultValues: emptyForm,
    values: initialValues,
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { getValues, handleSubmit, reset } = form;
  const [invalidFields, setInvalidFields] = useState<readonly FieldName[]>([]);
  const [isAlertShown, setIsAlertShown] = useState(false);

  // Nobody finds the card of a customer who has signed out.
  useEffect(() => {
    if (isGuest) reset();
  }, [isGuest, reset]);

  const showErrors = handleSubmit(
    () => {},
    (errors) => {
      const names = Object.keys(emptyForm) as FieldName[];
      setInvalidFields(names.filter((name) => name in errors));
      setIsAlertShown(true);
    },
  );
  useImperativeHandle(ref, () => ({
    handleSubmit: () => {
      showErrors();
    },
    get isValid() {
      return rules.safeParse(getValues()).success;
    },
    get values() {
      return rules.safeParse(getValues()).data ?? getValues();
    },
  }));

  return (
    <Fields>
      <CardFields form={form} />
      <BillingAddressFields form={form} />
      <CardContactFields form={form} isGuest={isGuest} />
      <ErrorModal
        isVisible={isAlertShown}
        title={formatMessage('forms.alert.validationErrorTitle')}
        text={[
          formatMessage('forms.alert.validationErrorMessageNewLine'),
          ...invalidFields.map((name) => formatMessage(`forms.payment.${name}`)),
        ].join('\n\n')}
        dismissTitle={formatMessage('forms.alert.ok')}
        onDismiss={() => setIsAlertShown(false)}
      />
    </Fields>
  );
};

const Fields = styled.View(({ theme }) => ({ gap: theme.margins.md }));
