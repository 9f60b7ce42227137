/*
 * Lays out the ways to pay: wallet buttons first, then the card part if card payments are enabled.
 * The card part shows either the saved cards or a form for a new one, as the payment's context
 * says. Presses go up through `onWalletPress` or as events sent to the payment, whose next context
 * then decides what is shown.
 */
import type { RefObject } from 'react';
import { InformationButton } from '@/components/buttons/InformationButton';
import { SectionHeader } from '@/components/text/SectionHeader';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { PaymentCards } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { CardPaymentForm } from './card/CardPaymentForm';
import type { CardFormHandle } from './card/cardFormValues';
import { type SavedCardEvent, SavedCardsPayment } from './card/SavedCardsPayment';
import type { PaymentContext } from './machine/paymentMachineEvents';
import type { WalletTokens } from './wallets/useWalletTokens';
import { WalletButtons } from './wallets/WalletButtons';

/**
 * Asks for no more of the context than the card choice reads, so that more than one payment
 * machine can fit.
 */
type CardChoice = Pick<PaymentContext, 'savedCards' | 'savedCardsEnabled' | 'selectedSavedCardId'>;

interface PaymentOptionsProps {
  /** Of a payment machine that takes these events. */
  payment: {
    readonly state: { readonly context: CardChoice };
    readonly send: (event: SavedCardEvent) => void;
    /**
     * Attached to `CardPaymentForm`, which is not rendered while the saved cards are shown.
     * Whoever reads the handle has to allow for null.
     */
    readonly cardForm: RefObject<CardFormHandle | null>;
    readonly walletTokens: WalletTokens;
  };
  onWalletPress: (wallet: keyof WalletTokens) => void;
}

/**
 * `savedCardsEnabled` alone picks the branch, even if the list is empty. With it off and two cards
 * stored, the new-card form appears below a button that sends `toggleSavedCards`; with none stored
 * there is no button.
 */
const CardPart = ({ payment: { state, send, cardForm } }: Pick<PaymentOptionsProps, 'payment'>) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { savedCards, savedCardsEnabled } = state.context;
  return (
    <>
      <SectionHeader role="heading">{formatMessage('planScreen.payment.payByCard')}</SectionHeader>
      <PaymentCards resizeMode="contain" style={{ width: 255, height: 40 }} />
      {savedCardsEnabled ? (
        <SavedCardsPayment savedCards={savedCards} send={send} state={state} />
      ) : (
        <>
          {savedCards.length > 0 && (
            <InformationButton
              title={formatMessage('planScreen.payment.savedCard.existing')}
              onPress={() => send({ type: 'toggleSavedCards' })}
            />
          )}
          <CardPaymentForm ref={cardForm} customerId={customerId} />
        </>
      )}
    </>
  );
};

/** Every means of payment but eVouchers. */
export const PaymentOptions = ({ payment, onWalletPress }: PaymentOptionsProps) => {
  // The flag takes away the whole card part, saved cards included, while the wallet buttons are
  // rendered either way.
  const { enableCardPayments } = useFeatureFlags();
  return (
    <Column>
      <WalletButtons tokens={payment.walletTokens} onPress={onWalletPress} />
      {enableCardPayments && <CardPart payment={payment} />}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));
