import { FareClass } from '@/config/journeyPlanner';
import { QorbsClassType } from '@/config/qorbs';
import { SeasonTicketsCode } from '@/config/seasonTickets';
import type { FareRecord } from '@/features/planner/favourites/fareRecord';
import type { QorbRecord } from '@/model/order/QorbRecord';

/** "0115", a month and 15 days, becomes "P1M15D". */
const getDuration = (period = '') => {
  const months = Number(period.slice(0, 2));
  const days = Number(period.slice(2));
  return `P${months ? `${months}M` : ''}${days ? `${days}D` : ''}`;
};

/** The ticket in the codes with which it can be bought again. */
export const describeQorbFare = (qorb: QorbRecord): FareRecord => ({
  origin: qorb.origin?.nlc,
  destination: qorb.destination?.nlc,
  via: null,
  avoid: null,
  adults: qorb.isAdult ? 1 : 0,
  children: qorb.isAdult ? 0 : 1,
  route: qorb.routeCode,
  ticketType: qorb.ticketTypeCode,
  railcards: qorb.railcards ?? [],
  isSmartcard: false,
  isFlexi: qorb.isFlexi ?? false,
  isSeason: true,
  isOpenReturn: false,
  fareClass:
    qorb.ticketClass === QorbsClassType.FIRST_CLASS ? FareClass.FIRST_CLASS : FareClass.STANDARD,
  duration: [qorb.isFlexi ? SeasonTicketsCode.FLEXI : getDuration(qorb.validityPeriod)],
  photocard: null,
  delivery: {},
});
