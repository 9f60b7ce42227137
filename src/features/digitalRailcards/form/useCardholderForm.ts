import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent } from 'react';
import { type Resolver, useForm, useWatch } from 'react-hook-form';
import { fillFields } from '@/components/forms/fillFields';
import { toCustomerTitle } from '@/components/forms/person/TitleField';
import { toPickerDate } from '@/model/pickerDate';
import { useSession } from '@/services/session/useSession';
import type { OrderDRCDetails } from '../railcardOrder';
import {
  type CardholderValues,
  createCardholderRules,
  secondHolderFields,
} from './cardholderRules';

export const MAX_NAME_LENGTH = 100;

const useSignedInHolder = () => {
  const { title, firstNames, surname } = useSession();
  return {
    primaryTitle: toCustomerTitle(title),
    primaryFirstName: (firstNames ?? '').slice(0, MAX_NAME_LENGTH),
    primaryLastName: (surname ?? '').slice(0, MAX_NAME_LENGTH),
  };
};

/** Who holds the railcard: at first the customer, or the holder of the railcard that is renewed. */
export const useCardholderForm = (order: OrderDRCDetails) => {
  const { selectedRailcard, isRenewing, cardholderInfo } = order;
  const customer = useSignedInHolder();
  const resolve: Resolver<CardholderValues> = (values, ...others) =>
    zodResolver(createCardholderRules(order, values))(values, ...others);

  const form = useForm<CardholderValues>({
    defaultValues: isRenewing
      ? {
          ...cardholderInfo,
          firstCardholderBirthDate: toPickerDate(cardholderInfo.firstCardholderBirthDate),
        }
      : {
          ...customer,
          firstCardholderBirthDate: null,
          secondaryTitle: '',
          secondaryFirstName: '',
          secondaryLastName: '',
        },
    resolver: resolve,
    mode: 'onTouched',
    shouldFocusError: false,
  });

  // A profile that comes late, or with a sign-in, must not replace what was typed.
  const { primaryTitle, primaryFirstName, primaryLastName } = customer;
  const fillGaps = useEffectEvent((holder: Partial<CardholderValues>) => {
    const typed = form.getValues();
    const gaps = Object.entries(holder).filter(
      ([name, value]) => value && !typed[name as keyof CardholderValues],
    );
    fillFields(form, Object.fromEntries(gaps));
  });
  useEffect(() => {
    if (!isRenewing) {
      fillGaps({ primaryTitle, primaryFirstName, primaryLastName });
    }
  }, [isRenewing, primaryTitle, primaryFirstName, primaryLastName]);

  // The fields of an optional second holder depend on each other.
  const secondHolder = useWatch({ control: form.control, name: secondHolderFields }).join('\n');
  const isOptional = !selectedRailcard.secondCardHolderRequired;
  const checkSecondHolder = useEffectEvent(() => form.trigger(secondHolderFields));
  useEffect(() => {
    if (isOptional && secondHolder) {
      checkSecondHolder();
    }
  }, [isOptional, secondHolder]);

  return form;
};
