import { useNavigation } from '@react-navigation/native';
import { MyAccountSections } from '@/config/account';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useOrderAfterVisit } from '@/features/orderHistory/useOrderAfterVisit';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { AccountWebPage } from './AccountWebPage';

export type MyAccountParameters =
  | {
      /** One of `MyAccountSections`, with the order's id filled in. */
      section?: string;
      /** Set by screens to which the customer returns; otherwise the menu follows. */
      navigateBack?: boolean;
    }
  | undefined;

/** The order of a page such as "account/refunds/7". */
const getOrderId = (section: string) => section.split('/')[2];

const openMenu = () => navigate(Routes.MENU, { screen: Routes.MENU_MAIN });

/** The customer's account on the operator's web site. */
export const MyAccount = ({ route }: { route: { params?: MyAccountParameters } }) => {
  const { section = MyAccountSections.MAIN, navigateBack = false } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { myAccountUrl, bookingEngineUrl } = useConfig();
  useOrderAfterVisit(getOrderId(section));
  return (
    <AccountWebPage
      title={formatMessage(
        section === MyAccountSections.QORBS ? 'menu.qorbs.title' : 'myAccountScreen.title',
      )}
      address={section ? `${bookingEngineUrl}/in-app/redirect/${section}` : myAccountUrl}
      onLeave={navigateBack ? navigation.goBack : openMenu}
    />
  );
};
