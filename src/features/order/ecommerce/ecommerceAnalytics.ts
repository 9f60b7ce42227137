import * as railcards from './ecommerceRailcards';
import * as tickets from './ecommerceTickets';

/** The payloads of all e-commerce events; `useAnalytics` sends them. */
export const ecommerceAnalytics = { ...tickets, ...railcards };
