import { zodResolver } from '@hookform/resolvers/zod';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useReducer } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormText } from '@/components/forms/FormText';
import { requiredText } from '@/components/forms/formRules';
import { PasswordInfo } from '@/components/forms/PasswordInfo';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { BoldText, SecondaryText, SmallText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { checkPassword, newPassword } from '@/features/account/passwordRules';
import { ConsentFields } from '@/features/account/registration/ConsentFields';
import { changeConsents, startConsents } from '@/features/account/registration/emailConsents';
import { TermsSentence } from '@/features/account/registration/TermsSentence';
import { useAgeCheck } from '@/features/account/registration/useAgeCheck';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getIsAuthenticated } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { useClaimantAccount } from './useClaimantAccount';

const rules = z.object({ password: requiredText.pipe(newPassword) });

type CreateAccountStepProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIM_CREATE_ACCOUNT_STEP>;

/** Makes an account of what the claimant has already told. */
export const CreateAccountStep = ({ navigation, route }: CreateAccountStepProps) => {
  const { details } = route.params;
  const formatMessage = useFormatMessage();
  const form = useForm({
    defaultValues: { password: '' },
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const password = useWatch({ control: form.control, name: 'password' });
  const showInvalidFields = useInvalidFieldsAlert(form);
  const [consents, dispatch] = useReducer(changeConsents, startConsents(false, false));
  const hasAge = useAgeCheck(consents, dispatch);

  const goOn = useCallback(
    () => navigation.navigate(Routes.DELAY_REPAY_CLAIM_ADDRESS_SELECTION),
    [navigation],
  );
  const { register, isRegistering } = useClaimantAccount(details, goOn);

  useFocusEffect(
    useCallback(() => {
      // Nobody makes a second account on the way back.
      if (getIsAuthenticated(store.getState())) {
        goOn();
      }
    }, [goOn]),
  );

  const submit = form.handleSubmit((values) => {
    if (hasAge()) {
      register(values.password, consents);
    }
  }, showInvalidFields);

  return (
    <ClaimStep title={formatMessage('drClaim.createAccount.title')}>
      <FormText
        control={form.control}
        name="password"
        label={formatMessage('screens.register.password.label')}
        accessibilityLabel={formatMessage('screens.register.password.sr')}
        required
        secureTextEntry
        showPasswordEnabled
        autoComplete="new-password"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <PasswordInfo passwordValidation={checkPassword(password)} />
      <BoldText role="heading">{formatMessage('screens.register3.contentTitle')}</BoldText>
      <ConsentFields consents={consents} dispatch={dispatch} hasSeparateOffers />
      <SecondaryText>{formatMessage('screens.register3.preferencesInfo')}</SecondaryText>
      <TermsSentence />
      <PrimaryButton
        accessibilityLabel={formatMessage('screens.register3.createAccount.accessibilityLabel')}
        disabled={isRegistering}
        loading={isRegistering}
        onPress={() => submit()}
      >
        {formatMessage('screens.register3.buttons.createAccount')}
      </PrimaryButton>
      <SmallText>{formatMessage('screens.register3.dataInfo')}</SmallText>
    </ClaimStep>
  );
};
