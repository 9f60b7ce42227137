import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { ScreenError } from '@/components/status/ScreenError';
import { PaperTicketType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { useDispatch } from '@/store/hooks';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import type { DRCustomerTicket } from '../requests';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { toListedTicket } from './claimTicket';
import { TicketChoice } from './TicketChoice';
import { isOnSmartcard } from './TicketItem';
import { usePaperSeasonTickets } from './usePaperSeasonTickets';
import { useTicketEnd } from './useTicketEnd';

type PaperSeasonTicketsListProps = ClaimScreenProps<
  typeof Routes.DELAY_REPAY_PAPER_SEASON_TICKETS_LIST
>;

/** Offers the season tickets that were found. */
export const PaperSeasonTicketsList = ({ navigation, route }: PaperSeasonTicketsListProps) => {
  const { photocardNumber, postcode } = route.params;
  const dispatch = useDispatch();
  const found = usePaperSeasonTickets(photocardNumber, postcode);
  const { tickets = [], isLoading, isError, searchAgain } = found;
  const { run: end, isRunning } = useTicketEnd();

  const choose = (chosen: DRCustomerTicket) => {
    const ticket = toListedTicket(chosen);
    if (chosen.ticketType === PaperTicketType.SEASON || isOnSmartcard(chosen.ticketType)) {
      end({ ticket });
    } else {
      dispatch(setDelayRepayDetails({ ticket }));
    }
  };

  const isEmpty = !isLoading && !isError && tickets.length === 0;
  return (
    <TicketChoice
      title={isEmpty ? 'drClaim.ticketsList.noticketsTitle' : undefined}
      tickets={tickets}
      onChoose={choose}
      onNotListed={() => navigation.navigate(Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT)}
      isBusy={isRunning}
    >
      {isLoading && <LoadingIndicator />}
      {isError && !isLoading && (
        <ScreenError errorMsg="api.error.network-fail" onRetry={searchAgain} />
      )}
    </TicketChoice>
  );
};
