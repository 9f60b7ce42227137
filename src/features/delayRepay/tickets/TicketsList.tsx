import { useState } from 'react';
import { PaperTicketType, QORB_SEASON, QorbType, TicketType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { useDispatch, useSelector } from '@/store/hooks';
import { getTicketsOfDay } from '../claimant/ticketsOfDay';
import { getDelayedDay } from '../drafts/claimDay';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import type { DRCustomerTicket } from '../requests';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { findFlexiPass, toListedTicket } from './claimTicket';
import { filterChangedOverQorbs } from './filterChangedOverQorbs';
import { TicketChoice } from './TicketChoice';
import { isOnSmartcard } from './TicketItem';
import { useTicketEnd } from './useTicketEnd';

const noPass = { isFlexiPassActivated: null, flexiPassActivatedDate: null };

type TicketsListProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_TICKET_LIST>;

/** Offers the customer's own tickets of the delayed day. */
export const TicketsList = ({ navigation, route }: TicketsListProps) => {
  const dispatch = useDispatch();
  const { run: end, isRunning } = useTicketEnd();
  const { delayedDate } = useSelector(getDelayRepayDetailsItem);
  const [firstDate] = useState(delayedDate);
  // Whoever comes back from the review may have changed the day there.
  const { customerTickets = [] } =
    delayedDate === firstDate ? (route.params ?? {}) : { customerTickets: getTicketsOfDay() };
  const tickets = delayedDate
    ? filterChangedOverQorbs(customerTickets, getDelayedDay(delayedDate))
    : customerTickets;

  const choose = (chosen: DRCustomerTicket) => {
    const { ticketType, flexiActivationDates } = chosen;
    const listed = toListedTicket(chosen);
    const pass =
      listed.type === QorbType.QORB_FLEXI && findFlexiPass(flexiActivationDates, delayedDate);
    const ticket = { ...listed, ...(pass || noPass) };
    if (ticketType === QORB_SEASON || isOnSmartcard(ticketType)) {
      end({ ticket });
      return;
    }
    dispatch(setDelayRepayDetails({ ticket }));
    if (ticketType === PaperTicketType.SEASON) {
      navigation.navigate(Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE, {
        ticketType: TicketType.PAPER_TICKET,
        selectedTicket: ticket,
      });
    }
  };

  return (
    <TicketChoice
      tickets={tickets}
      onChoose={choose}
      onNotListed={() => navigation.navigate(Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION)}
      isBusy={isRunning}
    />
  );
};
