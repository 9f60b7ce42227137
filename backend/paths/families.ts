import type { Family } from '../http';
import { appConfig } from './appConfig';
import { connectivity } from './connectivity';
import { customers } from './customers';
import { delayRepay } from './delayRepay';
import { departureBoards } from './departureBoards';
import { journeyPlanner } from './journeyPlanner';
import { knownFares } from './knownFares';
import { liveJourneys } from './liveJourneys';
import { orders } from './orders';
import { documents } from './outside/documents';
import { nationalRail } from './outside/nationalRail';
import { push } from './outside/push';
import { remoteConfig } from './outside/remoteConfig';
import { updates } from './outside/updates';
import { webPages } from './outside/webPages';
import { postcodes } from './postcodes';
import { qorbs } from './qorbs';
import { savedTickets } from './savedTickets';
import { stations } from './stations';

/** If several match a request, the first one answers. */
export const families: readonly Family[] = [
  appConfig,
  postcodes,
  customers,
  stations,
  journeyPlanner,
  knownFares,
  orders,
  savedTickets,
  liveJourneys,
  departureBoards,
  qorbs,
  delayRepay,
];

/**
 * Other companies' services that the app uses. Requests to them carry none of our headers, so none
 * are checked.
 */
export const outsideFamilies: readonly Family[] = [
  connectivity,
  remoteConfig,
  updates,
  push,
  documents,
  nationalRail,
  webPages,
];
