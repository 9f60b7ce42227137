import { createAppConfigurations } from './appConfig';
import { Assistance } from './assistance';
import { CardProducts } from './cardProducts';
import { Cases } from './cases';
import { Changeovers } from './changeovers';
import { Claims } from './claims/claims';
import { Clock, timeText } from './clock';
import { Customers } from './customers';
import { DigitalRailcards } from './digitalRailcards';
import { Offers } from './fares/offers';
import { Favourites } from './favourites';
import { HolderPhotos } from './holderPhotos';
import { JourneyAlerts } from './journeyAlerts';
import { LondonLines } from './londonLines';
import { Orders } from './orders/orders';
import { addReadyOrders } from './orders/readyOrders';
import { Payments } from './payments/payments';
import { SavedCards } from './payments/savedCards';
import { Vouchers } from './payments/vouchers';
import { Photocards } from './photocards';
import { PushMessages } from './pushMessages';
import { RegularJourneys } from './regularJourneys';
import { createRemoteConfig } from './remoteConfig';
import { type AutomaticRepayment, readyRepayments } from './repayments';
import type { Review } from './reviews';
import { SavedRailcards } from './savedRailcards';
import { ServiceMessages } from './serviceMessages';
import { Smartcards } from './smartcards';
import { Running } from './timetable/running';
import { Tokens } from './tokens';

/** Ready data, such as past orders, belongs to the time at which the world begins: now, if none is given. */
export const createWorld = (begin?: string) => {
  const clock = new Clock(begin);
  const tokens = new Tokens(clock);
  let lastId = 200_000;
  /** Digits only, and unique across all kinds of data. */
  const newId = () => {
    lastId += 1;
    return lastId;
  };
  const offers = new Offers();
  const orders = new Orders(clock, newId, offers, (made) => addReadyOrders(made, offers, clock));
  const smartcards = new Smartcards(clock);
  const vouchers = new Vouchers(clock);
  const payments = new Payments(clock, newId, orders, vouchers);
  return {
    clock,
    newId,
    running: new Running(clock),
    offers,
    orders,
    vouchers,
    payments,
    changeovers: new Changeovers(clock, newId, payments, vouchers, orders),
    savedCards: new SavedCards(clock, newId),
    favourites: new Favourites(newId),
    savedRailcards: new SavedRailcards(),
    photocards: new Photocards(newId),
    claims: new Claims(clock, newId),
    regularJourneys: new RegularJourneys(newId),
    /** How automatic claims are paid, by customer. */
    repayments: new Map<number, AutomaticRepayment>(readyRepayments),
    holderPhotos: new HolderPhotos(),
    assistance: new Assistance(clock, newId),
    cases: new Cases(newId),
    reviews: [] as Review[],
    journeyAlerts: new JourneyAlerts(clock, newId),
    smartcards,
    cardProducts: new CardProducts(clock, orders, smartcards),
    digitalRailcards: new DigitalRailcards(clock, newId),
    tokens,
    customers: new Customers(newId, () => timeText(clock.now())),
    appConfig: createAppConfigurations(),
    remoteConfig: createRemoteConfig(),
    serviceMessages: new ServiceMessages(clock),
    londonLines: new LondonLines(),
    /** Whether there is a newer version of the app's code. */
    update: { isAvailable: false },
    push: new PushMessages(),
  };
};

export type World = ReturnType<typeof createWorld>;
