import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useReducer } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormStep } from '@/components/forms/FormStep';
import type { Routes } from '@/config/routes';
import { checkMinimumAge } from '@/features/smartcards/application/applicationRules';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { toPickerDate } from '@/model/pickerDate';
import { AuthHeading, AuthNote, AuthText } from '../AuthFrame';
import type { AuthParameters, LastStepParameters } from '../authParameters';
import { leaveSignIn } from '../leaveSignIn';
import { ConsentFields } from './ConsentFields';
import { changeConsents, startConsents } from './emailConsents';
import { getNewCustomer } from './newCustomer';
import { TermsSentence } from './TermsSentence';
import { useAgeCheck } from './useAgeCheck';
import { useRegistration } from './useRegistration';

const getFirstConsents = ({ smartcardForm, isOver16 = false }: LastStepParameters) => {
  const born = toPickerDate(smartcardForm?.birthdate);
  return startConsents(Boolean(smartcardForm), born ? checkMinimumAge(born) : isOver16);
};

type RegisterStep3Props = NativeStackScreenProps<AuthParameters, typeof Routes.REGISTER_STEP_3>;

/** Asks which e-mails the customer wants, and creates the account. */
export const RegisterStep3 = ({ route: { params } }: RegisterStep3Props) => {
  const formatMessage = useFormatMessage();
  const [consents, dispatch] = useReducer(changeConsents, params, getFirstConsents);
  const hasAge = useAgeCheck(consents, dispatch);
  const { register, loading } = useRegistration(params.redirectData);

  const submit = () => {
    if (hasAge()) {
      register(getNewCustomer(params, consents));
    }
  };

  return (
    <FormStep
      spokenTitle={formatMessage('screens.register3.sr.title')}
      progress={1}
      onClose={() => leaveSignIn(params.redirectData)}
      closeQuestion="leave"
    >
      <AuthHeading>{formatMessage('screens.register3.header')}</AuthHeading>
      <AuthText>{formatMessage('screens.register3.contentTitle')}</AuthText>
      <ConsentFields consents={consents} dispatch={dispatch} />
      <AuthNote>{formatMessage('screens.register3.preferencesInfo')}</AuthNote>
      <TermsSentence />
      <PrimaryButton
        accessibilityLabel={formatMessage('screens.register3.createAccount.accessibilityLabel')}
        disabled={loading}
        loading={loading}
        onPress={submit}
      >
        {formatMessage('screens.register3.buttons.createAccount')}
      </PrimaryButton>
      <AuthNote>{formatMessage('screens.register3.dataInfo')}</AuthNote>
    </FormStep>
  );
};
