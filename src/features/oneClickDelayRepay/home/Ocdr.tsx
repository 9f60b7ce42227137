import { useNavigation } from '@react-navigation/native';
import { useConfig } from '@/config/Config';
import { AccountWebPage } from '@/features/tickets/webPages/AccountWebPage';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** One Click Delay Repay on the operator's web site, for the brands that have no screens of their own. */
export const Ocdr = () => {
  const { OCDRUrl } = useConfig();
  return (
    <AccountWebPage
      title={useFormatMessage()('myAccountScreen.title')}
      address={OCDRUrl}
      onLeave={useNavigation().goBack}
    />
  );
};
