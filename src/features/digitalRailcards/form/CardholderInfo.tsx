import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { format } from 'date-fns';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { BirthdateField } from '@/components/forms/person/BirthdateField';
import { FirstNamesField, SurnameField } from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { useIsCramped } from '@/components/text/useIsCramped';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LondonClockDate } from '@/model/londonTime';
import { useDispatch, useSelector } from '@/store/hooks';
import { getDRC, setCardholderInfo } from '../digitalRailcardsSlice';
import { needsAgeCheck } from '../orderPayload';
import type { RailcardFormParameters } from '../railcardsParameters';
import { isAgeValid, isBirthDateRequired, isSecondHolderRequired } from './cardholderRules';
import { RailcardStep } from './RailcardStep';
import { MAX_NAME_LENGTH, useCardholderForm } from './useCardholderForm';

type CardholderInfoProps = NativeStackScreenProps<
  RailcardFormParameters,
  typeof Routes.DRC_CARDHOLDER_INFO
>;

/** Asks for whom the railcard is. */
export const CardholderInfo = ({ navigation }: CardholderInfoProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const isCramped = useIsCramped();
  const order = useSelector(getDRC).orderDRCDetails;
  const { selectedRailcard, isRenewing } = order;
  const form = useCardholderForm(order);
  const { control } = form;
  const values = useWatch({ control, compute: (all) => all });
  const showInvalidFields = useInvalidFieldsAlert(form);
  const [refusedDate, setRefusedDate] = useState<LondonClockDate | null>(null);
  const isAgeRefused =
    refusedDate !== null && Number(refusedDate) === Number(values.firstCardholderBirthDate);
  const isSecondRequired = isSecondHolderRequired(selectedRailcard, values);

  const checkAge = () => {
    const date = form.getValues('firstCardholderBirthDate');
    const isValid = isAgeValid(order, date);
    setRefusedDate(isValid ? null : date);
    return isValid;
  };

  const submit = form.handleSubmit(
    ({ firstCardholderBirthDate: date, ...holders }) => {
      if (!checkAge()) {
        return;
      }
      const birthDate = date ? format(date, 'yyyy-MM-dd') : undefined;
      dispatch(setCardholderInfo({ ...holders, firstCardholderBirthDate: birthDate }));
      navigation.navigate(
        needsAgeCheck(selectedRailcard.railcardCode) && !isRenewing
          ? Routes.DRC_AGE_VALIDATION_CHOICE
          : Routes.DRC_PHOTO,
      );
    },
    (errors) => {
      checkAge();
      showInvalidFields(errors);
    },
  );

  return (
    <RailcardStep
      question={formatMessage('drc.cardholderInfo.subTitle')}
      asksBeforeBack
      onNext={submit}
    >
      <TitleField
        control={control}
        name="primaryTitle"
        label={formatMessage('drc.cardholderInfo.primaryTitle')}
        required={!isRenewing}
        disabled={isRenewing}
      />
      <FirstNamesField
        control={control}
        name="primaryFirstName"
        label={formatMessage('drc.cardholderInfo.primaryFirstName')}
        maxLength={MAX_NAME_LENGTH}
        testID="FIRST_NAME_INPUT"
      />
      <SurnameField
        control={control}
        name="primaryLastName"
        label={formatMessage('drc.cardholderInfo.primaryLastName')}
        maxLength={MAX_NAME_LENGTH}
        testID="LAST_NAME_INPUT"
      />
      {selectedRailcard.dobRequired && (
        <BirthdateField
          control={control}
          name="firstCardholderBirthDate"
          label={formatMessage('drc.cardholderInfo.firstCardholderBirthDate')}
          required={isBirthDateRequired(order)}
          disabled={isRenewing}
          placeholder=""
          emptyAccessibilityTextKey="drc.cardholderInfo.selectDate.sr"
          style={{ width: isCramped ? '100%' : '50%' }}
          {...(isAgeRefused && {
            errorMessage: formatMessage('drc.cardholderInfo.invalidAgeForRailcardType'),
          })}
        />
      )}
      {selectedRailcard.secondCardHolder && (
        <>
          <TitleField
            control={control}
            name="secondaryTitle"
            label={formatMessage('drc.cardholderInfo.secondaryTitle')}
            required={isSecondRequired}
          />
          <FirstNamesField
            control={control}
            name="secondaryFirstName"
            label={formatMessage('drc.cardholderInfo.secondaryFirstName')}
            required={isSecondRequired}
            maxLength={MAX_NAME_LENGTH}
            autoComplete="off"
          />
          <SurnameField
            control={control}
            name="secondaryLastName"
            label={formatMessage('drc.cardholderInfo.secondaryLastName')}
            required={isSecondRequired}
            maxLength={MAX_NAME_LENGTH}
            autoComplete="off"
          />
        </>
      )}
    </RailcardStep>
  );
};
