import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { groupRailcards } from '@/model/order/ticketGroups';
import { styled } from '@/theme/styled';
import { SummaryText } from './summaryElements';

interface RailcardsProps {
  tickets: readonly TicketOrder[];
  /** Renders nothing without railcards and discount, instead of saying so. */
  isSilentWithout?: boolean;
}

/** The railcards and the discount of a fare. */
export const Railcards = ({ tickets, isSilentWithout = false }: RailcardsProps) => {
  const formatMessage = useFormatMessage();
  const railcards = groupRailcards(tickets);
  // The back end also names a railcard as the discount that it gives.
  const isRailcard = (name: string) => railcards.some((railcard) => railcard.name === name);
  const discount = tickets
    .map((ticket) => ticket.discount?.name)
    .find((name) => name && !isRailcard(name));
  if (railcards.length === 0 && !discount && isSilentWithout) {
    return null;
  }
  return (
    <List>
      {railcards.map(({ code, name }) => (
        <Row key={code}>
          <RailcardIcon railcard={{ label: name }} width={20} />
          <SummaryText>{name}</SummaryText>
        </Row>
      ))}
      {discount ? (
        <SummaryText>{discount}</SummaryText>
      ) : (
        railcards.length === 0 && (
          <SummaryText>{formatMessage('plan.fareCard.noRailcards')}</SummaryText>
        )
      )}
    </List>
  );
};

const List = styled.View(({ theme }) => ({ flexShrink: 1, gap: theme.margins.xxs2 }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));
