import { type ReactNode, useCallback, useEffect, useEffectEvent, useRef } from 'react';
import {
  type FieldPath,
  type FieldValues,
  type UseFormReturn,
  useFormState,
} from 'react-hook-form';
import type { PostcodeAddress } from '@/components/select/postcodeLookup';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AddressSearch, type AddressSearchHandle } from '../AddressSearch';
import { FormText } from '../FormText';
import type { FormTextInputProps } from '../FormTextInput';
import { fillFields } from '../fillFields';
import { type AddressDraft, type AddressField, getAddressDraft } from './addressDraft';

const labels = {
  addressLine1: 'customerDetailsForm.firstAddressLine',
  addressLine2: 'customerDetailsForm.secondAddressLine',
  addressLine3: 'customerDetailsForm.thirdAddressLine',
  town: 'customerDetailsForm.town',
  county: 'customerDetailsForm.county',
  postCode: 'customerDetailsForm.postcode',
} as const satisfies Record<AddressField, MessageId>;

const requiredFields: readonly AddressField[] = ['addressLine1', 'town', 'postCode'];

interface SearchTexts {
  readonly postcodeLabel?: string;
  readonly spokenPostcodeLabel?: string;
  readonly addressLabel?: string;
  readonly addressPlaceholder?: string;
  readonly manualLabel?: string;
}

interface AddressFieldsProps<Values extends FieldValues> extends SearchTexts {
  form: UseFormReturn<Values>;
  /** In the order of the screen. */
  fields?: readonly (AddressField & keyof Values)[];
  /** Where a field differs from what is usual, for example in its label. */
  fieldProps?: Partial<Record<AddressField, Partial<FormTextInputProps>>>;
  /** Whether the postcode search carries the mark of required fields. */
  required?: boolean;
  /** Whether a search alone leaves the address as it is. By default the customer has to choose one anew. */
  keepsAddress?: boolean;
  /** Called when the customer has chosen an address of the list. */
  onChosen?: (address: PostcodeAddress) => void;
  /** Below the fields. */
  children?: ReactNode;
}

/** An address: found by its postcode and chosen from a list, or entered by hand. */
export const AddressFields = <Values extends FieldValues & Partial<AddressDraft>>({
  form,
  fields = ['addressLine1', 'addressLine2', 'town', 'postCode'],
  fieldProps = {},
  required,
  keepsAddress = false,
  onChosen,
  children,
  postcodeLabel,
  spokenPostcodeLabel,
  addressLabel,
  addressPlaceholder,
  manualLabel,
}: AddressFieldsProps<Values>) => {
  const formatMessage = useFormatMessage();

  const search = useRef<AddressSearchHandle>(null);
  const giveUpSearch = useCallback(() => search.current?.giveUpSearch(), []);

  const { submitCount, errors } = useFormState({ control: form.control });
  const showInvalidFields = useEffectEvent(() => {
    if (fields.some((field) => field in errors)) {
      search.current?.enterManually();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each press of the button checks anew
  useEffect(() => showInvalidFields(), [submitCount]);

  const fillIn = (address: PostcodeAddress) => {
    const isChosen = Object.keys(address).length > 0;
    if (isChosen || !keepsAddress) {
      const { line2, line3 } = address;
      // Without a field for the third line, which may be the street, the second one holds both.
      const draft = getAddressDraft(
        fields.includes('addressLine3')
          ? address
          : { ...address, line2: [line2, line3].filter(Boolean).join(', ') },
      );
      const values = Object.fromEntries(fields.map((field) => [field, draft[field]]));
      fillFields(form, values as Partial<Values>);
    }
    if (isChosen) {
      onChosen?.(address);
    }
  };

  return (
    <AddressSearch
      ref={search}
      postcodeLabel={postcodeLabel ?? formatMessage('customerDetailsForm.postcode')}
      spokenPostcodeLabel={
        spokenPostcodeLabel ?? postcodeLabel ?? formatMessage('customerDetailsForm.postcode')
      }
      addressLabel={addressLabel ?? formatMessage('customerDetailsForm.selectAddress')}
      addressPlaceholder={addressPlaceholder}
      manualLabel={manualLabel}
      required={required}
      hasAddress={Boolean(form.getValues().addressLine1)}
      onChange={fillIn}
    >
      {fields.map((field) => (
        <FormText
          key={field}
          control={form.control}
          name={field as FieldPath<Values>}
          label={formatMessage(labels[field])}
          required={requiredFields.includes(field)}
          onChange={giveUpSearch}
          {...fieldProps[field]}
        />
      ))}
      {children}
    </AddressSearch>
  );
};
