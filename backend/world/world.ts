import { createAppConfigurations } from './appConfig';
import { Clock, timeText } from './clock';
import { Customers } from './customers';
import { Offers } from './fares/offers';
import { Favourites } from './favourites';
import { Orders } from './orders/orders';
import { addReadyOrders } from './orders/readyOrders';
import { PushMessages } from './pushMessages';
import { createRemoteConfig } from './remoteConfig';
import { SavedRailcards } from './savedRailcards';
import { Running } from './timetable/running';
import { Tokens } from './tokens';

/** Everything that one running back end knows and that requests can change. Each kind of thing has a file of its own. */
export const createWorld = () => {
  const clock = new Clock();
  const tokens = new Tokens(clock);
  let lastId = 200_000;
  /** Digits only, never given twice, whatever the kind of thing. */
  const newId = () => {
    lastId += 1;
    return lastId;
  };
  const offers = new Offers();
  return {
    clock,
    newId,
    /** How the trains run: late, cancelled or as the timetable says. */
    running: new Running(clock),
    /** The fares that searches have listed. */
    offers,
    orders: new Orders(clock, newId, offers, (orders) => addReadyOrders(orders, offers, clock)),
    favourites: new Favourites(newId),
    savedRailcards: new SavedRailcards(),
    tokens,
    customers: new Customers(newId, () => timeText(clock.now())),
    appConfig: createAppConfigurations(),
    remoteConfig: createRemoteConfig(),
    /** Newer code for the app than the code it runs. */
    update: { isAvailable: false },
    push: new PushMessages(),
  };
};

export type World = ReturnType<typeof createWorld>;
