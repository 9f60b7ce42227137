import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { createAddressRules, requiredField } from '@/components/forms/person/personRules';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';

const rules = z.object(createAddressRules(requiredField));

export type TypedAddress = z.infer<typeof rules>;

/** The form for an address that the account does not have yet; `submit` stores it once it is complete. */
export const useTypedAddress = (store: (address: TypedAddress) => void) => {
  const form = useForm<TypedAddress>({
    defaultValues: { addressLine1: '', addressLine2: '', town: '', postCode: '' },
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);
  return { form, submit: form.handleSubmit(store, showInvalidFields) };
};
