import { zodResolver } from '@hookform/resolvers/zod';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { View } from 'react-native';
import { z } from 'zod';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormPage } from '@/components/forms/FormPage';
import { FormText } from '@/components/forms/FormText';
import { emailAddress } from '@/components/forms/formRules';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { AuthFrame, AuthHeading, AuthText } from '../AuthFrame';
import type { AuthParameters } from '../authParameters';
import { useResetRequest } from './useResetRequest';

const rules = z.object({ email: emailAddress });

type ForgotPasswordProps = NativeStackScreenProps<AuthParameters, typeof Routes.FORGOT_PASSWORD>;

export const ForgotPassword = ({ navigation, route }: ForgotPasswordProps) => {
  const formatMessage = useFormatMessage();
  const { requestReset, loading } = useResetRequest(navigation);
  const { control, formState, handleSubmit } = useForm({
    defaultValues: { email: route.params?.email ?? '' },
    resolver: zodResolver(rules),
    mode: 'onTouched',
  });
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  useEffect(() => {
    sendEvent(AnalyticsContentTypes.RESET_PASSWORD, EventsAnalytics.OPEN_RESET_PASSWORD_FORM);
  }, []);

  const submit = handleSubmit(({ email }) => requestReset(email));
  const isReady = formState.isValid && !loading;

  return (
    <AuthFrame edges={['top']} onAccessibilityEscape={navigation.popToTop}>
      <NavigationHeader
        focusRef={header}
        titleSRLabel={formatMessage('forgotPasswordScreen.sr.title')}
        goBackSRLabel={formatMessage('forgotPasswordScreen.sr.back')}
        onGoBackPressed={navigation.goBack}
      />
      <FormPage>
        <AuthHeading>{formatMessage('forgotPasswordScreen.headerInstructions')}</AuthHeading>
        <AuthText>{formatMessage('forgotPasswordScreen.contentIntructions')}</AuthText>
        <FormText
          control={control}
          name="email"
          label={formatMessage('forgotPasswordScreen.email.label')}
          placeholder={formatMessage('forgotPasswordScreen.email.placeholder')}
          required
          keyboardType="email-address"
          autoComplete="username"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={() => isReady && submit()}
        />
        <PrimaryButton disabled={!isReady} loading={loading} onPress={() => submit()}>
          {formatMessage('forgotPasswordScreen.button.title')}
        </PrimaryButton>
      </FormPage>
    </AuthFrame>
  );
};
