import { EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { openOneClickDelayRepay } from '@/services/openOneClickDelayRepay';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { Ocdr } from '@/theme/icons/delayRepay';
import { OrderHistory, Refund } from '@/theme/icons/payment';
import { VexoHistory } from '@/theme/icons/smartcard';
import { type MenuRow, MenuRows, SectionTitle } from './MenuRows';

const openClaimHistory = () =>
  navigate(Routes.DELAY_REPAY_CLAIM_NAVIGATION, {
    screen: Routes.DELAY_REPAY_CLAIMS,
    // Without the first step of a new claim below.
    initial: true,
  });

export const DelayRepayRows = () => {
  const { isAuthenticated } = useSession();
  const { enableDelayRepay, enableDelayRepayInfo } = useFeatureFlags();

  const information: MenuRow = {
    label: 'menuScreen.title.delayRepay.info',
    icon: Refund,
    isShown: enableDelayRepayInfo,
    opens: openInMenu(Routes.DELAY_REPAY_INFORMATION),
  };
  const claim: MenuRow = {
    label: 'menuScreen.ocdrSection.claim.text',
    icon: Refund,
    event: EventsAnalytics.TAP_MAKE_CLAIM_ITEM,
    ...(Config.enableNativeDR
      ? { showBorder: false, opens: navigateToDRClaim }
      : {
          opens: {
            address: Config.ocdrClaimUrl,
            destination: 'menuScreen.ocdrSection.claim.text.sr.hintDestination',
          },
        }),
  };
  const oneClick: MenuRow = {
    label: 'menuScreen.ocdrSection.main.text',
    icon: Ocdr,
    isShown: isAuthenticated && !Config.isHVL,
    event: EventsAnalytics.TAP_DELAY_REPAY_ITEM,
    opens: openOneClickDelayRepay,
  };
  const history: MenuRow = {
    label: 'menuScreen.ocdrSection.history.text',
    event: EventsAnalytics.TAP_CLAIM_HISTORY_ITEM,
    ...(Config.enableNativeDR
      ? { icon: OrderHistory, opens: openClaimHistory }
      : {
          icon: VexoHistory,
          opens: {
            address: Config.ocdrHistoryUrl,
            destination: 'menuScreen.ocdrSection.history.text.sr.hintDestination',
          },
        }),
  };

  return (
    <>
      <MenuRows color="delayRepaySectionColor" rows={[information]} />
      {enableDelayRepay && (
        <>
          <SectionTitle title="menuScreen.title.delayRepay" />
          <MenuRows color="delayRepaySectionColor" rows={[claim, oneClick, history]} />
        </>
      )}
    </>
  );
};
