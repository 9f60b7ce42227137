import { EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { openInMenu } from '@/services/openInMenu';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { AccessibilityFilled, AssistedSchemes } from '@/theme/icons/accessibility';
import { Policy } from '@/theme/icons/menu';
import { type MenuRow, MenuRows, SectionTitle } from './MenuRows';

export const AccessibilityRows = () => {
  const flags = useFeatureFlags();

  const information: MenuRow = {
    label: 'menuScreen.assistButton.text',
    icon: AccessibilityFilled,
    isShown: flags.enablePassengerAssistInfo,
    opens: openInMenu(Routes.PASSENGER_ASSIST_INFO),
  };
  const assistance: MenuRow = {
    label: 'menuScreen.assistButton.text',
    icon: AccessibilityFilled,
    isShown: flags.enablePassengerAssist,
    showBorder: false,
    ...(flags.enableNativePassengerAssist
      ? {
          event: EventsAnalytics.TAP_PASSENGER_ASSIST_ITEM,
          opens: openInMenu(Routes.ASSISTED_TRAVEL),
        }
      : {
          srLabel: 'menuScreen.assistedTravel.text',
          opens: { address: Config.assistedTravelUrl },
        }),
  };
  const schemes: MenuRow = {
    label: 'menuScreen.disabilityCardSchemes.text',
    icon: AssistedSchemes,
    isShown: flags.enableAssistanceSchemes,
    event: EventsAnalytics.TAP_ASSISTANCE_SCHEMES_MENU_ITEM,
    opens: openInMenu(Routes.DISABILITY_CARD_SCHEMES),
  };
  const travelPolicy: MenuRow = {
    label: 'menuScreen.accessibleTravelPolicy.text',
    icon: Policy,
    ...(Config.isHVL
      ? { opens: { address: Config.accessibleDocumentFallbackUrl } }
      : {
          event: EventsAnalytics.TAP_ACCESSIBLE_TRAVEL_POLICY_ITEM,
          opens: openInMenu(Routes.ACCESSIBLE_TRAVEL_DOCUMENTS),
        }),
  };

  return (
    <>
      <MenuRows color="accessibilitySectionColor" rows={[information]} />
      {flags.enableAccessibilityMenuSection && (
        <>
          <SectionTitle title="menuScreen.title.accessibility" />
          <MenuRows color="accessibilitySectionColor" rows={[assistance, schemes, travelPolicy]} />
        </>
      )}
    </>
  );
};
