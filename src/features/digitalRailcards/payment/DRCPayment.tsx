import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormPage } from '@/components/forms/FormPage';
import { Screen } from '@/components/layout/Screen';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { SectionHeader } from '@/components/text/SectionHeader';
import { Routes } from '@/config/routes';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { Hidable } from '@/features/payment/Hidable';
import { PaymentModal } from '@/features/payment/PaymentModal';
import { PaymentOptions } from '@/features/payment/PaymentOptions';
import { SummaryBox } from '@/features/payment/summary/summaryElements';
import { useForceAppUpdate } from '@/features/versioning/useForceAppUpdate';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { openInMenu } from '@/services/openInMenu';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useSelector } from '@/store/hooks';
import { Locked } from '@/theme/icons/menu';
import { styled } from '@/theme/styled';
import { CloseRailcards } from '../CloseRailcards';
import { getDRC } from '../digitalRailcardsSlice';
import { DRCOrderSummary } from './DRCOrderSummary';
import { DRCOrderTotal } from './DRCOrderTotal';
import { DRCPaymentTerms } from './DRCPaymentTerms';
import { useDrcPayment } from './useDrcPayment';
import { useWayBack } from './useWayBack';

const CVV_LENGTH = 3;

const openCatalogue = openInMenu(Routes.DRC_NAVIGATION, { screen: Routes.DRC_ORDERING });

/** Pays for a new or renewed railcard. */
export const DRCPayment = () => {
  const formatMessage = useFormatMessage();
  const isInFront = useIsFocused();
  const isCheckingVersion = useForceAppUpdate();
  const { sendDrcRemoveFromCart } = useAnalytics();
  const { enableCardPayments } = useFeatureFlags();
  const { railcardAmount, orderDRCDetails } = useSelector(getDRC);
  const [isReminded, setIsReminded] = useState(Boolean(orderDRCDetails.oldRenewalNotification));
  const payment = useDrcPayment();
  useWayBack(payment);
  const { state, mode } = payment;
  const { railcard, savedCardsEnabled, cvv } = state.context;
  const isCreating = state.hasTag('creating');
  const isLoading = state.hasTag('loadingPaymentOptions');
  const isCardReady = !savedCardsEnabled || cvv.length >= CVV_LENGTH;

  const close = () => {
    if (railcard) {
      sendDrcRemoveFromCart(
        ecommerceAnalytics.customerDrcRemoveFromCart({ railcard, price: railcardAmount }),
      );
    }
    openCatalogue();
  };

  return (
    <Screen
      title={formatMessage('drc.cardholderInfo.title', {
        drcName: orderDRCDetails.selectedRailcard.railcardName,
      })}
      rightSection={<CloseRailcards onClose={close} />}
      hasOwnScroll
    >
      <PaymentModal
        isVisible={isInFront && mode !== undefined}
        mode={mode ?? 'loading'}
        error={state.context.errorDetails}
        unknownText={formatMessage('drc.payment.unknown')}
        onDismiss={() => payment.send({ type: 'errorDismiss' })}
      />
      <FormPage>
        <Section>
          <SectionHeader role="heading">{formatMessage('drc.payment.summary')}</SectionHeader>
          <DRCOrderSummary isLoading={isCreating} railcard={railcard} />
        </Section>
        <Section>
          <SectionHeader role="heading">{formatMessage('drc.payment.terms.title')}</SectionHeader>
          <FormCheckboxInput
            label={formatMessage('drc.payment.terms.remindEmail')}
            labelSize={16}
            value={isReminded}
            onValueChange={setIsReminded}
          />
          <DRCPaymentTerms />
        </Section>
        {/* What was typed stays while the railcard is made anew, as another day has begun. */}
        {(railcardAmount > 0 || (isCreating && railcard)) && (
          <Section>
            <SectionHeader role="heading">
              {formatMessage('planScreen.payment.section')}
            </SectionHeader>
            <SummaryBox>
              <DRCOrderTotal deliveryPrice={0} totalPrice={isCreating ? -1 : railcardAmount} />
            </SummaryBox>
            <Hidable $isHidden={isCheckingVersion || isLoading}>
              <PaymentOptions
                payment={payment}
                onWalletPress={(wallet) => payment.payByWallet(wallet, isReminded)}
              />
            </Hidable>
            {enableCardPayments && !isCheckingVersion && (
              <PrimaryButton
                icon={Locked}
                iconSize={20}
                disabled={isLoading || isCreating || !isCardReady}
                onPress={() => payment.payByCard(isReminded)}
              >
                {formatMessage('planScreen.payment.payWithCard', {
                  amount: getFormattedPrice(railcardAmount),
                })}
              </PrimaryButton>
            )}
          </Section>
        )}
      </FormPage>
      {/* The header stays free: an upload may take long. */}
      {isCreating && (
        <Cover>
          <ScreenLoading />
        </Cover>
      )}
    </Screen>
  );
};

const Section = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Cover = styled.View(({ theme }) => ({
  ...StyleSheet.absoluteFill,
  backgroundColor: `${theme.semantic.background.app}b3`,
}));
