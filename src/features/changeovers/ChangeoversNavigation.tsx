import type { NavigatorScreenParams } from '@react-navigation/native';
import { createStack } from '@/components/layout/createStack';
import { Routes } from '@/config/routes';
import { useOrderAfterVisit } from '@/features/orderHistory/useOrderAfterVisit';
import type { ChangeoversParameters } from './changeoverParameters';
import { ErrorCannotBeFilled } from './outcome/ErrorCannotBeFilled';
import { ErrorRouteNotAvailable } from './outcome/ErrorRouteNotAvailable';
import { ErrorTicketNotChanged } from './outcome/ErrorTicketNotChanged';
import { SuccessTicketChanged } from './outcome/SuccessTicketChanged';
import { PaymentChangeover } from './payment/PaymentChangeover';
import { ResultsNewJourney } from './results/ResultsNewJourney';
import { SearchNewJourney } from './search/SearchNewJourney';

const ChangeoversStack = createStack<ChangeoversParameters>(
  {
    [Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY]: SearchNewJourney,
    [Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY]: ResultsNewJourney,
    [Routes.CHANGEOVERS_PAYMENT]: PaymentChangeover,
    [Routes.CHANGEOVERS_ERROR_CANNOT_BE_FULFILLED]: ErrorCannotBeFilled,
    [Routes.CHANGEOVERS_ERROR_ROUTE_IS_NOT_AVAILABLE]: ErrorRouteNotAvailable,
    [Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED]: ErrorTicketNotChanged,
    [Routes.CHANGEOVERS_SUCCESS]: SuccessTicketChanged,
  },
  { [Routes.CHANGEOVERS_SUCCESS]: { gestureEnabled: false } },
);

interface ChangeoversNavigationProps {
  route: { readonly params?: NavigatorScreenParams<ChangeoversParameters> };
}

/** Exchanges a season ticket for one between other stations or in another class. */
export const ChangeoversNavigation = ({ route: { params } }: ChangeoversNavigationProps) => {
  const inner = params && 'params' in params ? params.params : undefined;
  const ticket = inner && 'currentTicket' in inner ? inner.currentTicket : undefined;
  useOrderAfterVisit(ticket?.orderId);
  return <ChangeoversStack />;
};
