import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ViewProps } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ConfigureLink, WidgetCard } from '@/components/layout/WidgetCard';
import { useConfig } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { getDashboard } from '@/features/home/dashboardSlice';
import type { HomeParameters } from '@/features/home/homeParameters';
import { getStationWidgetPinnedStations } from '@/features/home/stationsWidgetSlice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch, useSelector } from '@/store/hooks';
import { PinFilled } from '@/theme/icons/controls';
import { AddCommonJourneyModal } from '../AddCommonJourneyModal';
import {
  clearPinnedNewJourneyStations,
  removeDuplicateCommonJourney,
} from '../commonJourneysWidgetSlice';
import { getDuplicateJourneys, getNewJourneyStations, getPinnedCommonJourneys } from '../selectors';
import { CommonJourneyItem } from './CommonJourneyItem';
import { DuplicateJourneyModal } from './DuplicateJourneyModal';
import { PinStationModal } from './PinStationModal';
import { useCommonJourneysWidgetInitialPinDefaultPinnedJourneys } from './useCommonJourneysWidgetInitialPinDefaultPinnedJourneys';
import { useJourneyPrompt } from './useJourneyPrompt';

/** The pinned journeys with their next trains. */
export const CommonJourneysWidget = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  useCommonJourneysWidgetInitialPinDefaultPinnedJourneys();
  const { prompt, closePrompt } = useJourneyPrompt();
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { maxPinCommonJourneys } = useConfig();
  const { enableCommonJourneysWidgetEdit } = useFeatureFlags();
  const { showCommonJourneysWidget } = useSelector(getDashboard);
  const journeys = useSelector(getPinnedCommonJourneys);
  const duplicateJourneys = useSelector(getDuplicateJourneys);
  const newJourneyStations = useSelector(getNewJourneyStations);
  const pinnedStations = useSelector(getStationWidgetPinnedStations);
  const hasJourneys = journeys.length > 0;
  if (!showCommonJourneysWidget) {
    return null;
  }

  const leaveDuplicate = () => {
    const [duplicate] = duplicateJourneys;
    if (duplicate) {
      dispatch(removeDuplicateCommonJourney(duplicate));
    }
    closePrompt();
  };
  const leaveStations = () => {
    closePrompt();
    dispatch(clearPinnedNewJourneyStations());
  };
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.commonJourneys.title')}
      isDivided={hasJourneys}
      end={hasJourneys && enableCommonJourneysWidgetEdit && <EditLink />}
      onLayout={onLayout}
    >
      <DuplicateJourneyModal
        isVisible={prompt === 'duplicate'}
        duplicateJourneys={duplicateJourneys}
        onAgree={leaveDuplicate}
      />
      <PinStationModal
        isVisible={prompt === 'pinStations'}
        newJourneyStations={newJourneyStations}
        pinedStations={pinnedStations}
        pinnedStationsLength={pinnedStations.length}
        onAgree={leaveStations}
      />
      {journeys.slice(0, maxPinCommonJourneys).map((journey) => (
        <CommonJourneyItem key={getRealTimeJourneyUniqueKey(journey)} realtimeJourney={journey} />
      ))}
      {!hasJourneys && enableCommonJourneysWidgetEdit && (
        <AddCommonJourneyModal>
          <PrimaryButton icon={PinFilled}>
            {formatMessage('homeScreen.widgets.commonJourneys.pinJourney')}
          </PrimaryButton>
        </AddCommonJourneyModal>
      )}
    </WidgetCard>
  );
};

const EditLink = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<HomeParameters>>();
  const { mixpanelTrackEvent } = useMixpanel();
  const commonJourneys = useSelector(getPinnedCommonJourneys);
  const open = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.COMMON_JOURNEY_MANAGEMENT_VIEWED);
    navigation.navigate(Routes.HOME_COMMON_JOURNEYS_EDIT, { commonJourneys });
  };
  return (
    <ConfigureLink
      label={formatMessage('homeScreen.widgets.commonJourney.sr.configure')}
      onPress={open}
    />
  );
};
