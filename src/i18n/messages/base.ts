/*
 * Gathers the shared texts of the app into one lookup by id and derives the type of its ids from
 * the same list. Each table is wrapped in a function, so building the list reads none of them;
 * `joinTables` calls the functions in list order on every lookup and stops at the first table that
 * has the id. Moving an entry therefore changes both how many tables a lookup touches and which
 * text is used when two tables share an id. A new table needs its import and an entry in
 * `baseTables`; the type and the joined object then follow by themselves.
 */
import { type IdOfAny, joinTables } from '../joinTables';
import { accountMessages } from './account';
import { assistedTravelMessages } from './assistedTravel';
import { changeoversMessages } from './changeovers';
import { checkoutMessages } from './checkout';
import { commonJourneysMessages } from './commonJourneys';
import { componentsMessages } from './components';
import { delayRepayMessages } from './delayRepay';
import { delayRepayClaimsMessages } from './delayRepayClaims';
import { deliveryMessages } from './delivery';
import { digitalRailcardsMessages } from './digitalRailcards';
import { disabilityCardsMessages } from './disabilityCards';
import { fareConditionsMessages } from './fareConditions';
import { faultReportingMessages } from './faultReporting';
import { favouriteTicketsMessages } from './favouriteTickets';
import { formsMessages } from './forms';
import { homeMessages } from './home';
import { informationPagesMessages } from './informationPages';
import { journeyAlertsMessages } from './journeyAlerts';
import { liveMessages } from './live';
import { menuMessages } from './menu';
import { oneClickDelayRepayMessages } from './oneClickDelayRepay';
import { plannerMessages } from './planner';
import { smartcardsMessages } from './smartcards';
import { startUpMessages } from './startUp';
import { ticketsMessages } from './tickets';
import { ticketTypesMessages } from './ticketTypes';
import { trackMyJourneyMessages } from './trackMyJourney';

/**
 * The texts that all tenants share. Tables are searched in this order, so those of the first
 * screens come first.
 */
export const baseTables = [
  () => startUpMessages,
  () => homeMessages,
  () => componentsMessages,
  () => formsMessages,
  () => accountMessages,
  () => assistedTravelMessages,
  () => changeoversMessages,
  () => checkoutMessages,
  () => commonJourneysMessages,
  () => delayRepayMessages,
  () => delayRepayClaimsMessages,
  () => deliveryMessages,
  () => digitalRailcardsMessages,
  () => disabilityCardsMessages,
  () => fareConditionsMessages,
  () => faultReportingMessages,
  () => favouriteTicketsMessages,
  () => informationPagesMessages,
  () => journeyAlertsMessages,
  () => liveMessages,
  () => menuMessages,
  () => oneClickDelayRepayMessages,
  () => plannerMessages,
  () => smartcardsMessages,
  () => ticketTypesMessages,
  () => ticketsMessages,
  () => trackMyJourneyMessages,
] as const;

/**
 * `ReturnType` turns the union of functions into a union of tables, and `IdOfAny` takes the keys
 * of one table at a time. A plain `keyof` on that union would keep just the ids that all the
 * tables have in common. This way 'plan.delivery.free' from the checkout table and
 * 'changeover.options.payment.total' from the changeover table are both valid ids.
 */
export type BaseId = IdOfAny<ReturnType<(typeof baseTables)[number]>>;

/**
 * The cast narrows the string-keyed result of `joinTables` to the known ids; nothing checks it at
 * run time, so an id forced in by a cast reads as undefined if no table has it. Found tables are
 * not remembered by id: an id found first in `checkoutMessages`, the eighth entry, calls eight
 * functions at each read. Listing the keys or spreading the object calls all the functions. The
 * tables must stay unfrozen, because a proxy over an empty target throws when it reports a
 * property that is not configurable, which listing or spreading would trigger.
 */
export const baseMessages = joinTables(baseTables) as Readonly<Record<BaseId, string>>;
