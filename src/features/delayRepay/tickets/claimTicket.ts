import { Config } from '@/config/Config';
import {
  FastTrackTicketType,
  QORB_SEASON,
  QorbType,
  QorbTypeMap,
  TicketTypeMap,
  TicketTypesDR,
} from '@/config/delayRepayTickets';
import type { MomentDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';
import { getDelayedDay } from '../drafts/claimDay';
import { type DRClaimTicket, unknownTicket } from '../drafts/claimDraft';
import type { DRCustomerTicket } from '../requests';

type KnownFields = Partial<DRClaimTicket> & Pick<DRClaimTicket, 'type' | 'price'>;

/** Adds the fields that this kind of ticket does not have. */
export const createClaimTicket = (known: KnownFields): DRClaimTicket => ({
  ...unknownTicket,
  ...known,
});

/** Turns typed pounds into pence. They are rounded when the claim is sent. */
export const toPrice = (pounds: string) => Number(pounds) * 100;

export const padNumber = (number: string) => number.padStart(5, '0');

export const getSmartcardType = () =>
  Config.isHVL ? TicketTypesDR.SMART_OTHER : TicketTypesDR.SMART_VEXO;

const getListedType = ({ ticketType, smartcardNumber, validityPeriod }: DRCustomerTicket) => {
  if (ticketType === FastTrackTicketType.SMARTCARD_FLEXI) {
    return TicketTypesDR.SMART_FLEXI;
  }
  if (smartcardNumber) {
    return getSmartcardType();
  }
  return ticketType === QORB_SEASON
    ? (QorbTypeMap[validityPeriod] ?? QorbType.QORB_CUSTOM)
    : (TicketTypeMap[validityPeriod] ?? TicketTypesDR.SEASON_OTHER);
};

/** For a ticket that the back end knows. */
export const toListedTicket = (ticket: DRCustomerTicket) => {
  const { ticketType, utn, fiveDigitNumber, cost, photocardNumber, smartcardNumber } = ticket;
  const number = ticketType === QORB_SEASON ? utn : fiveDigitNumber && padNumber(fiveDigitNumber);
  return createClaimTicket({
    number: number ?? null,
    type: getListedType(ticket),
    price: cost,
    photocardNumber: photocardNumber ?? null,
    smartcardNumber: smartcardNumber ?? null,
    autofilled: true,
  });
};

/** The pass of a flexi season that was activated for the delayed day. */
export const findFlexiPass = (activations: readonly string[] = [], delayedDate?: MomentDate) => {
  const day = delayedDate && getDelayedDay(delayedDate);
  const flexiPassActivatedDate = activations.findLast(
    (activation) => new ServiceTime(activation).formatDate() === day,
  );
  return flexiPassActivatedDate
    ? ({ isFlexiPassActivated: true, flexiPassActivatedDate } as const)
    : undefined;
};
