import { InformationButton } from '@/components/buttons/InformationButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { PaymentContext, PaymentEvent } from '../machine/paymentMachineEvents';
import type { StoredPaymentCard } from '../saved/StoredPaymentCard';
import { SavedCardForm } from './SavedCardForm';

export type SavedCardEvent = Extract<
  PaymentEvent,
  { type: 'changeSavedCard' | 'updateCVV' | 'toggleSavedCards' }
>;

interface SavedCardsPaymentProps {
  savedCards: readonly StoredPaymentCard[];
  /** Of a payment machine that takes these events. */
  send: (event: SavedCardEvent) => void;
  state: { readonly context: Pick<PaymentContext, 'selectedSavedCardId'> };
}

/** The customer's cards to choose from, and the way to a new one. */
export const SavedCardsPayment = ({ savedCards, send, state }: SavedCardsPaymentProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Column>
      <InformationButton
        title={formatMessage('planScreen.payment.savedCard.another')}
        onPress={() => send({ type: 'toggleSavedCards' })}
      />
      <Column role="radiogroup" aria-label={formatMessage('planScreen.payment.payByCard')}>
        {savedCards.map((card) => (
          <SavedCardForm
            key={card.id}
            card={card}
            isSelected={state.context.selectedSavedCardId === card.id}
            onCardSelect={(savedCardId) => send({ type: 'changeSavedCard', savedCardId })}
            onUpdateCVV={(_, cvv) => send({ type: 'updateCVV', cvv })}
          />
        ))}
      </Column>
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));
