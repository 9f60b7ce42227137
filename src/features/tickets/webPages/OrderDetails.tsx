import { useNavigation } from '@react-navigation/native';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AccountWebPage } from './AccountWebPage';

/** The operator's page of all orders, where tickets are sold that the app does not sell. */
export const OrderDetails = () => (
  <AccountWebPage
    title={useFormatMessage()('ticketsScreen.main.orderDetails.title')}
    address={useConfig().ordersURL}
    onLeave={useNavigation().goBack}
  />
);
