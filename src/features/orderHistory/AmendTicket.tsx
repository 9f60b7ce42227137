/*
 * Opens the configured amendment page for the order named in the route, and goes back in the
 * navigation when the customer leaves it.
 */
import { useNavigation } from '@react-navigation/native';
import { useConfig } from '@/config/Config';
import { AccountWebPage } from '@/features/tickets/webPages/AccountWebPage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useOrderAfterVisit } from './useOrderAfterVisit';

/** The operator's page on which a ticket is changed to another train. */
export const AmendTicket = ({ route }: { route: { params: { orderId: string } } }) => {
  const { orderId } = route.params;
  useOrderAfterVisit(orderId);
  // The id is encoded so that it stays a single path segment: a slash in it becomes %2F.
  return (
    <AccountWebPage
      title={useFormatMessage()('menuScreen.amendTicket.title')}
      address={`${useConfig().amendURL}/${encodeURIComponent(orderId)}`}
      onLeave={useNavigation().goBack}
    />
  );
};
