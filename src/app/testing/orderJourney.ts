import { addDays, format } from 'date-fns';
import { TicketTypes } from '@/config/journeyPlanner';
import { invokeOrderOrTrip } from '@/features/order/ordering';
import { getServices } from '@/features/results/search/requests';
import { Search } from '@/model/journeyPlan/Search';
import { Services } from '@/model/journeyPlan/Services';
import { getNowDate } from '@/model/londonTime';
import './startStore';
import { requireStation } from '../../../backend/world/stations';

interface Journey {
  readonly from?: string;
  readonly to?: string;
  /** The code of a ticket type. */
  readonly ticket?: string;
  readonly isReturn?: boolean;
  readonly isOpenReturn?: boolean;
  readonly promoCode?: string;
  readonly adults?: number;
  readonly children?: number;
  /** In days from today. */
  readonly travels?: number;
}

/** Puts a ticket for a particular train into the basket, as the results do. Returns the order. */
export const orderJourney = async ({
  from = 'TON',
  to = 'LON',
  ticket = 'SDS',
  isReturn = false,
  isOpenReturn = false,
  promoCode,
  adults = 1,
  children = 0,
  travels = 1,
}: Journey = {}) => {
  const day = format(addDays(getNowDate(), travels), 'yyyy-MM-dd');
  const between = (start: string, end: string) => ({
    rangeStart: `${day}T${start}:00`,
    rangeEnd: `${day}T${end}:00`,
    arriveDepart: 'Depart',
  });
  const plan = new Services(
    await getServices({
      origin: requireStation(from).nlc,
      destination: requireStation(to).nlc,
      outward: between('10:00', '12:00'),
      return: isReturn ? between('18:00', '20:00') : undefined,
      openReturn: isOpenReturn,
      adults,
      children,
      disableGroupSavings: false,
      numJourneys: 5,
      doRealTime: false,
      preferences: { avoid: null, via: null },
      promoCode,
    } as never),
  );
  const [outward] = plan.outward;
  const [inward] = plan.inward;
  const fare = outward?.fares?.getAllFares().find(({ ticketType }) => ticketType?.code === ticket);
  if (!outward || !fare) {
    throw new Error(`There is no ticket "${ticket}" from ${from} to ${to}.`);
  }
  const { order, failure } = await invokeOrderOrTrip({
    search: new Search({
      promoCode,
      ticketType: isOpenReturn ? TicketTypes.OPEN_RETURN : TicketTypes.SINGLE,
    }),
    outboundService: { journey: outward.journey, fare },
    returnService: isReturn && inward ? { journey: inward.journey, fare } : null,
  });
  if (!order) {
    throw new Error(`The ticket was not added: ${failure?.reason}`);
  }
  return order;
};
