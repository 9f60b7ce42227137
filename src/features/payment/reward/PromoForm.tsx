import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { InformationButton } from '@/components/buttons/InformationButton';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { ViewRow } from '@/components/layout/ViewRow';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import type { Flow } from '@/config/routeParameters';
import { Routes } from '@/config/routes';
import type { LoginParameters } from '@/features/account/authParameters';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { useRewardCode } from './useRewardCode';

interface PromoFormProps {
  /** The payment screen's, to which a sign-in returns. */
  route: { readonly params?: PlanParameters[typeof Routes.PLAN_PAYMENT] };
}

/** Adds a reward code to the open order. Only customers can use one. */
export const PromoForm = ({ route }: PromoFormProps) => {
  const { isAuthenticated } = useSession();
  return isAuthenticated ? <RewardCode /> : <SignInFirst params={route.params} />;
};

const SignInFirst = ({ params }: PromoFormProps['route']) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<Record<typeof Routes.AUTH_NAVIGATION, Flow>>>();
  const signIn = () => {
    const login: LoginParameters = {
      redirectData: [Routes.PLAN, { screen: Routes.PLAN_PAYMENT, params }],
    };
    navigation.navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN, params: login });
  };
  return (
    <SecondaryText>
      {formatMessage('planScreen.payment.promo.haveRewardCode')}
      <Link accessibilityRole="link" onPress={signIn}>
        {formatMessage('planScreen.payment.promo.login')}
      </Link>
      {formatMessage('planScreen.payment.promo.toApplyToOrder')}
    </SecondaryText>
  );
};

const RewardCode = () => {
  const formatMessage = useFormatMessage();
  const { positive } = useTheme().semantic.icon;
  const { code, type, error, isBusy, isAnswered, isApplied, apply, remove } = useRewardCode();
  return (
    <Column>
      <SecondaryText>{formatMessage('planScreen.payment.promo.info')}</SecondaryText>
      <Row>
        <Field>
          <FormTextInput
            value={code}
            onChangeText={type}
            accessibilityLabel={formatMessage('planScreen.payment.promo.sr.input')}
            editable={!isBusy}
            errorMessage={error}
            autoCapitalize="none"
            autoCorrect={false}
          />
          {isApplied && !error && (
            <TickPlace pointerEvents="none">
              <TickCircle width={24} height={24} color={positive} />
            </TickPlace>
          )}
        </Field>
        <ButtonPlace>
          {isBusy ? (
            <ScreenLoading size="small" />
          ) : isAnswered ? (
            <InformationButton
              title={formatMessage('planScreen.payment.promo.remove')}
              onPress={remove}
            />
          ) : (
            <InformationButton
              title={formatMessage('planScreen.payment.promo.apply')}
              onPress={apply}
              disabled={!code}
              testId="APPLY_CODE_BTN"
            />
          )}
        </ButtonPlace>
      </Row>
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled(ViewRow)(({ theme }) => ({ alignItems: 'flex-start', gap: theme.margins.sm }));

const Field = styled.View({ flex: 1 });

const TickPlace = styled.View({
  position: 'absolute',
  top: 0,
  right: 10,
  height: 44,
  justifyContent: 'center',
});

const ButtonPlace = styled.View({ minWidth: 110, minHeight: 44, justifyContent: 'center' });

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  textDecorationLine: 'underline',
}));
