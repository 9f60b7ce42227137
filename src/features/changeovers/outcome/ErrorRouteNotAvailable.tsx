import { useFormatMessage } from '@/i18n/useFormatMessage';
import { NoResults } from './NoResults';

/** Says that the search for a new ticket has failed. */
export const ErrorRouteNotAvailable = () => (
  <NoResults
    reason={useFormatMessage()(
      'changeover.results.routeIsNotAvailable.message.unfortunatelyNotAvailable',
    )}
    help={[
      'changeover.results.routeIsNotAvailable.message.moreInfo.beforeLink',
      'changeover.results.routeIsNotAvailable.message.moreInfo.link',
      'changeover.results.routeIsNotAvailable.message.moreInfo.afterLink',
    ]}
  />
);
