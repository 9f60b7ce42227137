import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, useCallback } from 'react';
import { CALLING_POINTS_FLOW_NAME } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import type { Routes } from '@/config/routes';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { CallingPoints } from './CallingPoints';
import type { TrackMyJourneyParameters } from './followedTrainParameters';

interface TMJCallingPointsScreenProps {
  navigation: ComponentProps<typeof CallingPoints>['navigation'];
  route: { params: TrackMyJourneyParameters[typeof Routes.TMJ_CALLING_POINTS] };
}

/** The train that the customer is on. */
export const TMJCallingPointsScreen = ({ navigation, route }: TMJCallingPointsScreenProps) => {
  const { mixpanelTrackEvent } = useMixpanel();
  useFocusEffect(
    useCallback(
      () => mixpanelTrackEvent(MIXPANEL_PROPERTY.TMJ_CALLING_POINTS_VIEWED),
      [mixpanelTrackEvent],
    ),
  );
  return (
    <CallingPoints
      navigation={navigation}
      route={route}
      isHeaderVisible={false}
      isPartiallyVisible={route.params.isPartiallyVisible}
      flowName={CALLING_POINTS_FLOW_NAME.TMJ}
    />
  );
};
