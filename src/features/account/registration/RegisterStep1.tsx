import { zodResolver } from '@hookform/resolvers/zod';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useForm, useWatch } from 'react-hook-form';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormStep } from '@/components/forms/FormStep';
import { FormText } from '@/components/forms/FormText';
import { PasswordInfo } from '@/components/forms/PasswordInfo';
import { EmailField, FirstNamesField, SurnameField } from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { AuthHeading } from '../AuthFrame';
import type { AuthParameters, IdentityForm } from '../authParameters';
import { checkPassword } from '../passwordRules';
import { identityRules } from './identityRules';

type RegisterStep1Props = NativeStackScreenProps<AuthParameters, typeof Routes.REGISTER_STEP_1>;

/** Asks who registers. */
export const RegisterStep1 = ({ navigation, route }: RegisterStep1Props) => {
  const formatMessage = useFormatMessage();
  const { enableSmartcard } = useFeatureFlags();
  const form = useForm<IdentityForm>({
    defaultValues: { title: '', firstName: '', surname: '', email: '', password: '' },
    resolver: zodResolver(identityRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { control } = form;
  const password = useWatch({ control, name: 'password' });
  const showInvalidFields = useInvalidFieldsAlert(form);

  const proceed = form.handleSubmit((identityForm) => {
    const next = enableSmartcard ? Routes.REGISTER_STEP_2 : Routes.REGISTER_STEP_3;
    navigation.navigate(next, { ...route.params, identityForm });
  }, showInvalidFields);

  const leave = () => {
    sendEvent(AnalyticsContentTypes.REGISTER, EventsAnalytics.REGISTRATION_NOT_COMPLETE_PRECESS);
    navigation.goBack();
  };

  return (
    <FormStep
      spokenTitle={formatMessage('screens.register.sr.title')}
      progress={enableSmartcard ? 1 / 3 : 1 / 2}
      hideBackButton
      onClose={leave}
      closeQuestion="leave"
    >
      <AuthHeading>{formatMessage('screens.register.header')}</AuthHeading>
      <InformationButton
        informationText={formatMessage('screens.register.loginInfo.label')}
        title={formatMessage('screens.register.loginButton.title')}
        onPress={() => navigation.navigate(Routes.LOGIN, undefined, { pop: true })}
      />
      <TitleField control={control} name="title" />
      <FirstNamesField control={control} name="firstName" />
      <SurnameField control={control} name="surname" />
      <EmailField control={control} name="email" autoComplete="username" />
      <FormText
        control={control}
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
      <PrimaryButton onPress={() => proceed()}>
        {formatMessage('screens.register.continueButton.title')}
      </PrimaryButton>
    </FormStep>
  );
};
