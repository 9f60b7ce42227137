import { Pressable } from 'react-native';
import { ActionModal } from '@/components/modals/ActionModal';
import { useConfig } from '@/config/Config';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { navigate } from '@/services/navigation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { CaretRow } from '../CaretRow';

/** The ways to book assistance that the tenant offers. */
export const AssistanceRows = () => {
  const label = useFormatMessage()('stationDetailsScreen.tab.accessibility.assistedTravel');
  const { assistedTravelUrl } = useConfig();
  const { enablePassengerAssist, enableNativePassengerAssist, enablePassengerAssistInfo } =
    useFeatureFlags();
  const row = <CaretRow label={label} />;
  const renderMenuLink = (screen: Routes) => (
    <Pressable role="link" aria-label={label} onPress={() => navigate(Routes.MENU, { screen })}>
      {row}
    </Pressable>
  );
  return (
    <>
      {enablePassengerAssist &&
        enableNativePassengerAssist &&
        renderMenuLink(Routes.ASSISTED_TRAVEL)}
      {enablePassengerAssist && !enableNativePassengerAssist && (
        <ActionModal
          accessibilityLabel={label}
          accessibilityHintUrl={assistedTravelUrl}
          onAgree={() => openUrl(assistedTravelUrl)}
        >
          {row}
        </ActionModal>
      )}
      {enablePassengerAssistInfo && renderMenuLink(Routes.PASSENGER_ASSIST_INFO)}
    </>
  );
};
