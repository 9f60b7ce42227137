import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BulletPoint } from '@/components/layout/BulletPoint';
import { BannerPanel } from '@/components/status/BannerPanel';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { InfoPanel } from './refundElements';

const texts = 'menuScreen.refunds.details.blockedRefunds.exception.online';

/** Tells that the customer's refunds are held back, and whom to ask. */
export const LockedRefunds = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<MenuParameters>>();
  return (
    <>
      <InfoPanel testID="REFUNDS_LOCKED_REFUNDS">
        <BannerPanel bannerState={BannerState.INFO} title={formatMessage(`${texts}.message`)} />
        <BulletPoint noMargin>{formatMessage(`${texts}.description`)}</BulletPoint>
      </InfoPanel>
      <PrimaryButton onPress={() => navigation.navigate(Routes.CUSTOMER_SERVICE)}>
        {formatMessage('menuScreen.refund.contactUs')}
      </PrimaryButton>
    </>
  );
};
