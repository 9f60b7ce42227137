import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import type { Text } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormPage } from '@/components/forms/FormPage';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { SectionHeader } from '@/components/text/SectionHeader';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useOrder } from '@/features/order/useOrder';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { BookingDetails } from './BookingDetails';
import { getDestinationName, isOneClickDelayRepayPossible } from './confirmationRules';
import { OCDRItem, RewardEarn } from './offers';
import { QorbHints } from './QorbHints';
import { useConfirmationVisit } from './useConfirmationVisit';
import { useLeaveWithoutOrder } from './useLeaveWithoutOrder';
import { usePurchase } from './usePurchase';

type ConfirmationPaymentProps = NativeStackScreenProps<
  PlanParameters,
  typeof Routes.PLAN_PAYMENT_CONFIRMATION
>;

/** Shows what was bought, and what to do next. */
export const ConfirmationPayment = (props: ConfirmationPaymentProps) => {
  const { paidOrder } = useOrder();
  useLeaveWithoutOrder(props.navigation, paidOrder.id);
  return paidOrder.id ? <Confirmation key={paidOrder.id} {...props} /> : null;
};

const Confirmation = ({ navigation, route }: ConfirmationPaymentProps) => {
  const formatMessage = useFormatMessage();
  const { delayRepayTOCService } = useConfig();
  const { enableRewards, enableOCDR } = useFeatureFlags();
  const { isAuthenticated } = useSession();
  const { positive } = useTheme().semantic.icon;
  const heading = useRef<Text>(null);
  useOnLoadFocus(heading);
  useConfirmationVisit(navigation, route.key);
  const { order, ...purchase } = usePurchase(route.params);
  const station = getDestinationName(order);

  return (
    <DefaultSafeAreaView edges={['top']}>
      <FormPage>
        <Thanks>
          <TickCircle width={64} height={64} color={positive} />
          <Heading ref={heading} role="heading">
            {station
              ? formatMessage('planScreen.paymentConfirmation.heading', { station })
              : formatMessage('planScreen.paymentConfirmation.confirmed')}
          </Heading>
          {order.email !== '' && (
            <Words>
              {formatMessage('planScreen.paymentConfirmation.subheading.1', {
                numTrips: order.trips.length,
              })}
              <Strong>{order.email}</Strong>
              {formatMessage('planScreen.paymentConfirmation.subheading.2')}
            </Words>
          )}
        </Thanks>
        {order.isQorb() && <QorbHints />}
        <SectionHeader role="heading">
          {formatMessage('planScreen.paymentConfirmation.details')}
        </SectionHeader>
        <BookingDetails order={order} {...purchase} />
        {enableRewards && order.rewardName && <RewardEarn />}
        {isAuthenticated &&
          enableOCDR &&
          isOneClickDelayRepayPossible(order, delayRepayTOCService) && <OCDRItem />}
        <PrimaryButton
          onPress={() => navigation.navigate(Routes.PLAN_JOURNEY_PLANNER, undefined, { pop: true })}
        >
          {formatMessage('planScreen.paymentConfirmation.goBack')}
        </PrimaryButton>
      </FormPage>
    </DefaultSafeAreaView>
  );
};

const Thanks = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.md }));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.xl,
  fontWeight: 700,
  textAlign: 'center',
}));

const Words = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

const Strong = styled(BaseText)({ fontWeight: 700 });
