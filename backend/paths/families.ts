import type { Family } from '../http';
import { appConfig } from './appConfig';
import { attachments } from './attachments';
import { bannerMessages } from './bannerMessages';
import { cardSchemes } from './cardSchemes';
import { changeovers } from './changeovers';
import { connectivity } from './connectivity';
import { customerAccount } from './customerAccount';
import { customers } from './customers';
import { delayRepay } from './delayRepay';
import { delivery } from './delivery';
import { departureBoards } from './departureBoards';
import { digitalRailcards } from './digitalRailcards';
import { fareFinder } from './fareFinder';
import { faultReports } from './faultReports';
import { journeyAlerts } from './journeyAlerts';
import { journeyPlanner } from './journeyPlanner';
import { knownFares } from './knownFares';
import { liveJourneys } from './liveJourneys';
import { oneClickDelayRepay } from './oneClickDelayRepay';
import { orders } from './orders';
import { cardProvider } from './outside/cardProvider';
import { cardReader } from './outside/cardReader';
import { carParks } from './outside/carParks';
import { documents } from './outside/documents';
import { documentViewer } from './outside/documentViewer';
import { nationalRail } from './outside/nationalRail';
import { operatorDocumentPages } from './outside/operatorDocuments';
import { pictures } from './outside/pictures';
import { push } from './outside/push';
import { remoteConfig } from './outside/remoteConfig';
import { shareLinks } from './outside/shareLinks';
import { smartcardActivation } from './outside/smartcardActivation';
import { trainLocation } from './outside/trainLocation';
import { updates } from './outside/updates';
import { webPages } from './outside/webPages';
import { payments } from './payments';
import { postcodes } from './postcodes';
import { qorbs } from './qorbs';
import { railcardPayments } from './railcardPayments';
import { rainbow } from './rainbow';
import { refunds } from './refunds';
import { reviews } from './reviews';
import { rewards } from './rewards';
import { savedMeans } from './savedMeans';
import { savedTickets } from './savedTickets';
import { smartcards } from './smartcards';
import { stations } from './stations';
import { travelAssist } from './travelAssist';
import { wallet } from './wallet';

/** If several match a request, the first one answers. */
export const families: readonly Family[] = [
  appConfig,
  postcodes,
  customers,
  customerAccount,
  stations,
  journeyPlanner,
  knownFares,
  refunds,
  orders,
  delivery,
  changeovers,
  payments,
  savedMeans,
  rewards,
  savedTickets,
  liveJourneys,
  departureBoards,
  wallet,
  qorbs,
  delayRepay,
  oneClickDelayRepay,
  smartcards,
  digitalRailcards,
  railcardPayments,
  travelAssist,
  cardSchemes,
  faultReports,
  attachments,
  reviews,
  bannerMessages,
  rainbow,
  fareFinder,
  journeyAlerts,
];

/**
 * Other companies' services that the app uses. Requests to them carry none of our headers, so none
 * are checked.
 */
export const outsideFamilies: readonly Family[] = [
  connectivity,
  cardProvider,
  cardReader,
  smartcardActivation,
  trainLocation,
  shareLinks,
  remoteConfig,
  updates,
  push,
  documents,
  documentViewer,
  pictures,
  operatorDocumentPages,
  nationalRail,
  carParks,
  webPages,
];
