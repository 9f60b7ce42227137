import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import {
  addressRules,
  type CardHolder,
  type DeliveryAddress,
  emptyAddress,
  findHolderFault,
} from './applicationRules';

type Submit = (address: DeliveryAddress, holder: CardHolder) => unknown;

/** The state of a form for a new smartcard. An alert says what it lacks; `onSubmit` gets it complete. */
export const useApplicationForm = (onSubmit: Submit, isOver16 = false) => {
  const formatMessage = useFormatMessage();
  const [holder, setHolder] = useState<CardHolder>({ isOver16 });
  const form = useForm<DeliveryAddress>({
    defaultValues: emptyAddress,
    resolver: zodResolver(addressRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });

  const showFault = (title: MessageId, text: MessageId) =>
    showSystemAlert(formatMessage(title), formatMessage(text), [
      { text: formatMessage('forms.alert.ok') },
    ]);

  const submit = form.handleSubmit(
    (address) => {
      const fault = findHolderFault(holder);
      if (fault) {
        showFault(fault.title, fault.text);
        return undefined;
      }
      return onSubmit(address, holder);
    },
    () =>
      showFault('forms.alert.validationErrorTitle', 'screens.register2.error.checkAddressInput'),
  );

  return {
    form,
    holder,
    changeHolder: (change: Partial<CardHolder>) =>
      setHolder((before) => ({ ...before, ...change })),
    submit: () => submit(),
  };
};
