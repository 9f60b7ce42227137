import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormText } from '@/components/forms/FormText';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

const rules = z.object({ email: emailAddress, password: requiredText });
export type Credentials = z.infer<typeof rules>;

type LoginFormProps = {
  loading: boolean;
  onLogin: (credentials: Credentials) => void;
  onForgotten: (email: string) => void;
};

export const LoginForm = ({ loading, onLogin, onForgotten }: LoginFormProps) => {
  const formatMessage = useFormatMessage();
  const form = useForm<Credentials>({
    defaultValues: { email: '', password: '' },
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { control, getValues, setFocus } = form;
  const showInvalidFields = useInvalidFieldsAlert(form);
  const submit = form.handleSubmit(onLogin, showInvalidFields);

  // The password is already there when a password manager has filled in both fields.
  const submitEmail = () => (getValues('password') ? submit() : setFocus('password'));

  return (
    <Fields role="form">
      <FormText
        control={control}
        name="email"
        label={formatMessage('screens.login.email.label')}
        accessibilityLabel={formatMessage('screens.login.email.sr')}
        required
        keyboardType="email-address"
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={submitEmail}
      />
      <FormText
        control={control}
        name="password"
        label={formatMessage('screens.login.password.label')}
        accessibilityLabel={formatMessage('screens.login.password.sr')}
        required
        secureTextEntry
        showPasswordEnabled
        autoComplete="current-password"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={() => submit()}
      />
      <InformationButton
        title={formatMessage('screens.login.forgotButton.title')}
        onPress={() => onForgotten(getValues('email'))}
      />
      <PrimaryButton
        accessibilityLabel={formatMessage('screens.login.header')}
        disabled={loading}
        loading={loading}
        onPress={() => submit()}
      >
        {formatMessage('screens.login.loginButton.title')}
      </PrimaryButton>
    </Fields>
  );
};

const Fields = styled(View)(({ theme }) => ({ gap: theme.margins.lg }));
