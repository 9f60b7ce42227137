import { useNavigation } from '@react-navigation/native';
import { MyAccountSections } from '@/config/account';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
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

const openMenu = () => navigate(Routes.MENU, { screen: Routes.MENU_MAIN });

/** The customer's account on the operator's web site. */
export const MyAccount = ({ route }: { route: { params?: MyAccountParameters } }) => {
  const { section = MyAccountSections.MAIN, navigateBack = false } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { myAccountUrl, bookingEngineUrl } = useConfig();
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
