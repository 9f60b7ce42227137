import { Config } from '@/config/Config';
import {
  ETicketType,
  PaperSeasonTicketType,
  PaperTicketSingleType,
  TicketType,
  TicketTypesDR,
} from '@/config/delayRepayTickets';
import type { Routes } from '@/config/routes';
import type { ClaimParameters, TypedTicket } from '../wizard/claimParameters';
import { createClaimTicket, padNumber, toPrice } from './claimTicket';

const eTicketTypes: Readonly<Record<ETicketType, TicketTypesDR>> = {
  [ETicketType.SINGLE]: TicketTypesDR.ETICKET_SINGLE,
  [ETicketType.RETURN]: TicketTypesDR.ETICKET_RETURN,
};

const paperTypes: Readonly<Record<string, TicketTypesDR>> = {
  [PaperTicketSingleType.SINGLE]: TicketTypesDR.SINGLE,
  [PaperTicketSingleType.RETURN]: TicketTypesDR.RETURN,
  [PaperSeasonTicketType.ANNUAL]: TicketTypesDR.SEASON_ANNUAL,
  [PaperSeasonTicketType.QUARTERLY]: TicketTypesDR.SEASON_QUARTERLY,
  [PaperSeasonTicketType.MONTHLY]: TicketTypesDR.SEASON_MONTHLY,
  [PaperSeasonTicketType.WEEK]: TicketTypesDR.SEASON_WEEKLY,
  [PaperSeasonTicketType.SIX_MONTHLY]: TicketTypesDR.SEASON_SIX_MONTHLY,
  [PaperSeasonTicketType.OTHER]: TicketTypesDR.SEASON_OTHER,
};

/** Where and when the ticket was valid, if its form asked for all of that. */
const getTicketJourney = ({
  ticketOriginStation: origin,
  ticketDestinationStation: destination,
  ticketIssueDate,
}: TypedTicket) =>
  origin?.crs && destination?.crs && ticketIssueDate
    ? {
        originStationCrs: origin.crs,
        originStationNlc: origin.nlc,
        destinationStationCrs: destination.crs,
        destinationStationNlc: destination.nlc,
        issueDate: `${ticketIssueDate.split('/').reverse().join('-')}T23:00:00.000Z`,
      }
    : {};

export type PhotoParameters = ClaimParameters[typeof Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE];

/** The claim's ticket from what the customer has typed. */
export const toTypedTicket = ({
  ticketType: medium,
  ticketDetails: details = { ticketNumber: '', ticketCost: '' },
  selectedETicketType,
  selectedQorbType,
}: PhotoParameters) => {
  const { ticketNumber, ticketCost, ticketType = '', photocardNumber } = details;
  const none = Config.isHVL ? '' : null;
  return createClaimTicket({
    number: medium === TicketType.PAPER_TICKET ? ticketNumber : padNumber(ticketNumber),
    type:
      selectedQorbType ??
      (selectedETicketType ? eTicketTypes[selectedETicketType] : paperTypes[ticketType]) ??
      '',
    price: toPrice(ticketCost),
    photocardNumber: photocardNumber || none,
    smartcardNumber: none,
    ...getTicketJourney(details),
  });
};
