import type { ReactNode } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { CaretButtonVariants } from '@/config/appearance';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ClaimStep } from '../wizard/ClaimStep';
import { type ShownTicket, TicketItem } from './TicketItem';

interface TicketChoiceProps<Ticket extends ShownTicket> {
  title?: MessageId;
  tickets: readonly Ticket[];
  onChoose: (ticket: Ticket) => void;
  /** For customers who have to type the details of another ticket. */
  onNotListed: () => void;
  isBusy: boolean;
  /** Shown in place of missing tickets. */
  children?: ReactNode;
}

/** A step that lists known tickets to claim for. */
export const TicketChoice = <Ticket extends ShownTicket>({
  title = 'drClaim.ticketsList.title',
  tickets,
  onChoose,
  onNotListed,
  isBusy,
  children,
}: TicketChoiceProps<Ticket>) => {
  const formatMessage = useFormatMessage();
  return (
    <ClaimStep
      title={formatMessage(title)}
      button={
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          caretIconVisible={false}
          disabled={isBusy}
          label={formatMessage('drClaim.ticketsList.nextButton')}
          onPress={onNotListed}
        />
      }
    >
      {isBusy ? (
        <LoadingIndicator />
      ) : (
        tickets.map((ticket, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: tickets have no id in common
          <TicketItem key={index} ticket={ticket} onPress={() => onChoose(ticket)} />
        ))
      )}
      {children}
    </ClaimStep>
  );
};
