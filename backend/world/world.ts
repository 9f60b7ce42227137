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

export const createWorld = () => {
  const clock = new Clock();
  const tokens = new Tokens(clock);
  let lastId = 200_000;
  /** Digits only, and unique across all kinds of data. */
  const newId = () => {
    lastId += 1;
    return lastId;
  };
  const offers = new Offers();
  return {
    clock,
    newId,
    running: new Running(clock),
    offers,
    orders: new Orders(clock, newId, offers, (orders) => addReadyOrders(orders, offers, clock)),
    favourites: new Favourites(newId),
    savedRailcards: new SavedRailcards(),
    tokens,
    customers: new Customers(newId, () => timeText(clock.now())),
    appConfig: createAppConfigurations(),
    remoteConfig: createRemoteConfig(),
    /** Whether there is a newer version of the app's code. */
    update: { isAvailable: false },
    push: new PushMessages(),
  };
};

export type World = ReturnType<typeof createWorld>;
