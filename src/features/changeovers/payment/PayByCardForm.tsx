import { useEffect, useRef } from 'react';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SectionHeader } from '@/components/text/SectionHeader';
import { CardPaymentForm } from '@/features/payment/card/CardPaymentForm';
import type { CardFormHandle } from '@/features/payment/card/cardFormValues';
import { SavedCardsPayment } from '@/features/payment/card/SavedCardsPayment';
import { fetchSavedCards } from '@/features/payment/saved/paymentInfoOperations';
import {
  getPaymentInfoSaveCardLoading,
  getPaymentInfoSavedCardsLoading,
  getPaymentInfoVouchersLoading,
} from '@/features/payment/saved/paymentInfoSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch, useSelector } from '@/store/hooks';
import { Locked } from '@/theme/icons/menu';
import { PaymentCards } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { resetChangeoversPaymentErrors } from '../changeoversSlice';
import {
  getChangeoversIsPaymentValidationLoading,
  getChangeoversPayLoading,
  getChangeoversPaymentLoading,
} from '../selectors';
import { useCardChoice } from './useCardChoice';
import { useChangeoverCard } from './useChangeoverCard';

interface PayByCardFormProps {
  /** What the changeover costs, in pence like the part of it that eVouchers pay. */
  amountToPay: number;
  vouchersAmount?: number;
  isVouchersOnly: boolean;
  isNothingToPay: boolean;
  changeoverId?: string | number;
  /** Also confirms a changeover that costs nothing. */
  onPayWithVouchers: () => void;
}

/** The card part of a changeover's payment, with the button that pays in whatever way. */
export const PayByCardForm = ({
  amountToPay,
  vouchersAmount = 0,
  isVouchersOnly,
  isNothingToPay,
  changeoverId,
  onPayWithVouchers,
}: PayByCardFormProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { enableCardPayments } = useFeatureFlags();
  const { customerId } = useSession();
  const cards = useCardChoice();
  const form = useRef<CardFormHandle>(null);
  const payByCard = useChangeoverCard({ changeoverId, amountToPay, vouchersAmount });

  const isVouchersLoading = useSelector(getPaymentInfoVouchersLoading);
  const isSavedCardsLoading = useSelector(getPaymentInfoSavedCardsLoading);
  const isCardBeingSaved = useSelector(getPaymentInfoSaveCardLoading);
  const isPaying = [
    useSelector(getChangeoversPayLoading),
    useSelector(getChangeoversPaymentLoading),
    useSelector(getChangeoversIsPaymentValidationLoading),
  ].includes(true);

  useEffect(() => {
    dispatch(fetchSavedCards());
    return () => {
      dispatch(resetChangeoversPaymentErrors());
    };
  }, [dispatch]);

  const payWithCard = () => {
    if (cards.isCardSaved) {
      if (cards.selectedCard) {
        payByCard({ savedCard: cards.selectedCard, cvv: cards.cvv });
      }
      return;
    }
    form.current?.handleSubmit();
    if (form.current?.isValid) {
      payByCard({ form: form.current.values });
    }
  };

  const renderCards = () =>
    cards.isCardSaved ? (
      <SavedCardsPayment
        savedCards={cards.savedCards}
        state={{ context: { selectedSavedCardId: cards.selectedId } }}
        send={(event) => {
          if (event.type === 'changeSavedCard') cards.select(event.savedCardId);
          if (event.type === 'updateCVV') cards.enterCvv(event.cvv);
          if (event.type === 'toggleSavedCards') cards.toggle();
        }}
      />
    ) : (
      <>
        {cards.savedCards.length > 0 && (
          <InformationButton
            title={formatMessage('planScreen.payment.savedCard.existing')}
            onPress={cards.toggle}
          />
        )}
        <CardPaymentForm ref={form} customerId={customerId} />
      </>
    );

  const renderButton = () => {
    if (isNothingToPay) {
      return (
        <PrimaryButton onPress={onPayWithVouchers}>
          {formatMessage('planScreen.payment.payConfirm')}
        </PrimaryButton>
      );
    }
    const isBusy = isPaying || isVouchersLoading;
    if (isVouchersOnly) {
      return (
        <PrimaryButton
          loading={isBusy}
          disabled={!enableCardPayments || isBusy}
          onPress={onPayWithVouchers}
        >
          {formatMessage('planScreen.payment.payWithVouchers', {
            amount: getFormattedPrice(vouchersAmount),
          })}
        </PrimaryButton>
      );
    }
    return enableCardPayments ? (
      <PrimaryButton
        icon={Locked}
        iconSize={20}
        loading={isBusy || isSavedCardsLoading}
        disabled={isBusy || isSavedCardsLoading || isCardBeingSaved || !cards.isReady}
        onPress={payWithCard}
      >
        {formatMessage('planScreen.payment.payWithCard', {
          amount: getFormattedPrice(amountToPay - vouchersAmount),
        })}
      </PrimaryButton>
    ) : null;
  };

  const isCardShown = enableCardPayments && changeoverId && !isVouchersOnly && !isNothingToPay;
  return (
    <Column>
      {isCardShown ? (
        <>
          <SectionHeader role="heading">
            {formatMessage('planScreen.payment.payByCard')}
          </SectionHeader>
          <Brands>
            <PaymentCards resizeMode="contain" style={{ width: 153, height: 24 }} />
          </Brands>
          {renderCards()}
        </>
      ) : null}
      {renderButton()}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Brands = styled.View({ alignItems: 'center' });
