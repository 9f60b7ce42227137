import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { assistedTravelSlice } from '@/features/assistedTravel/assistedTravelSlice';
import { passengerAssistSlice } from '@/features/assistedTravel/checkout/passengerAssistSlice';
import { changeoversSlice } from '@/features/changeovers/changeoversSlice';
import { commonJourneysWidgetSlice } from '@/features/commonJourneys/commonJourneysWidgetSlice';
import { delayRepayDetailsSlice } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { digitalRailcardsSlice } from '@/features/digitalRailcards/digitalRailcardsSlice';
import { dashboardSlice } from '@/features/home/dashboardSlice';
import { messagesWidgetSlice } from '@/features/home/messagesWidgetSlice';
import { routesWidgetSlice } from '@/features/home/routesWidgetSlice';
import { stationsWidgetSlice } from '@/features/home/stationsWidgetSlice';
import { tflWidgetSlice } from '@/features/home/tflWidgetSlice';
import { unsentPreferencesSlice } from '@/features/home/unsentPreferencesSlice';
import { alertsSlice } from '@/features/journeyAlerts/alertsSlice';
import { liveDepartureBoardsSlice } from '@/features/live/liveDepartureBoardsSlice';
import { basketReducer } from '@/features/order/basketSlice';
import { orderReducer } from '@/features/order/orderSlice';
import { orderHistorySlice } from '@/features/orderHistory/orderHistorySlice';
import { paymentInfoSlice } from '@/features/payment/saved/paymentInfoSlice';
import { journeyPlannerSlice } from '@/features/planner/journeyPlannerSlice';
import { refundsSlice } from '@/features/refunds/refundsSlice';
import { deviceSlice } from '@/features/smartcards/deviceSlice';
import { smartcardSlice } from '@/features/smartcards/smartcardSlice';
import { ticketsSlice } from '@/features/tickets/ticketsSlice';
import { trackMyJourneySlice } from '@/features/trackMyJourney/trackMyJourneySlice';
import { easUpdateSlice } from '@/features/versioning/easUpdateSlice';
import { welcomeSlice } from '@/features/welcome/welcomeSlice';
import { sessionSlice } from '@/services/session/sessionSlice';
import { settingsSlice } from '@/services/settings/settingsSlice';
import { analyticsSlice } from '@/services/telemetry/analyticsSlice';
import { dropLateAnswer, forgetFormerCustomer } from './customerData';

const reduceSlices = combineReducers({
  dashboard: dashboardSlice.reducer,
  messagesWidget: messagesWidgetSlice.reducer,
  tflWidget: tflWidgetSlice.reducer,
  routesWidget: routesWidgetSlice.reducer,
  stationsWidget: stationsWidgetSlice.reducer,
  device: deviceSlice.reducer,
  session: sessionSlice.reducer,
  settings: settingsSlice.reducer,
  smartcard: smartcardSlice.reducer,
  assistedTravel: assistedTravelSlice.reducer,
  welcome: welcomeSlice.reducer,
  commonJourneysWidget: commonJourneysWidgetSlice.reducer,
  journeyPlanner: journeyPlannerSlice.reducer,
  order: orderReducer,
  basket: basketReducer,
  delayRepayDetails: delayRepayDetailsSlice.reducer,
  trackMyJourney: trackMyJourneySlice.reducer,
  alerts: alertsSlice.reducer,
  easUpdate: easUpdateSlice.reducer,
  digitalRailcards: digitalRailcardsSlice.reducer,
  tickets: ticketsSlice.reducer,
  analytics: analyticsSlice.reducer,
  passengerAssist: passengerAssistSlice.reducer,
  liveDepartureBoards: liveDepartureBoardsSlice.reducer,
  changeovers: changeoversSlice.reducer,
  paymentInfo: paymentInfoSlice.reducer,
  orderHistory: orderHistorySlice.reducer,
  refunds: refundsSlice.reducer,
  unsentPreferences: unsentPreferencesSlice.reducer,
});

type State = ReturnType<typeof reduceSlices>;

const empty = reduceSlices(undefined, { type: 'empty' });

/** A new slice also takes a line in `customerData.ts`, which says whose its data is. */
export const rootReducer = (before: State | undefined, action: UnknownAction): State => {
  const after = reduceSlices(before, action);
  return before
    ? forgetFormerCustomer(before, dropLateAnswer(before, after, action), empty)
    : after;
};
