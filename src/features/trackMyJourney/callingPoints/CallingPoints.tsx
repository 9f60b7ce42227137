import { CommonActions } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Screen } from '@/components/layout/Screen';
import { CALLING_POINTS_FLOW_NAME } from '@/config/liveBoards';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigationReference } from '@/services/navigation';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { styled } from '@/theme/styled';
import { CallingPointsContent } from './CallingPointsContent';
import type { FollowedTrainParameters } from './followedTrainParameters';
import { useFollowedTrain } from './useFollowedTrain';

interface CallingPointsProps {
  navigation: {
    goBack: () => void;
    setParams: (params: Partial<FollowedTrainParameters>) => void;
  };
  route: { params: FollowedTrainParameters };
  isHeaderVisible?: boolean;
  /** Shows only the customer's part of the train's journey. */
  isPartiallyVisible?: boolean;
  flowName?: CALLING_POINTS_FLOW_NAME;
}

/** Longer than the slide to another half's stops, so that the change is seen. */
const SWITCH_MS = 300;

/** Follows one train along its stops. */
export const CallingPoints = ({
  navigation,
  route: { params },
  isHeaderVisible = true,
  isPartiallyVisible = false,
  flowName = CALLING_POINTS_FLOW_NAME.LDB,
}: CallingPointsProps) => {
  const { departure, listPosition } = params;
  const formatMessage = useFormatMessage();
  const { mixpanelTrackEvent } = useMixpanel();
  const train = useFollowedTrain(params, isPartiallyVisible);
  const [isSwitching, setIsSwitching] = useState(false);
  const origin = train.departureRow?.locationName ?? '';
  const destination = train.arrivalRow?.locationName;

  useEffect(() => {
    if (!isSwitching) return;
    const timer = setTimeout(() => setIsSwitching(false), SWITCH_MS);
    return () => clearTimeout(timer);
  }, [isSwitching]);

  const isViewed = useRef(false);
  useEffect(() => {
    if (!isViewed.current && listPosition !== undefined && origin && destination) {
      isViewed.current = true;
      mixpanelTrackEvent(MIXPANEL_PROPERTY.LDB_CALLING_POINTS_VIEWED, {
        origin,
        destination,
        list_position: listPosition + 1,
      });
    }
  }, [listPosition, origin, destination, mixpanelTrackEvent]);

  const followOtherHalf = useCallback(
    (id: string) => {
      setIsSwitching(true);
      navigation.setParams({ departure: { ...departure, id }, isHalfChosen: true });
    },
    [navigation, departure],
  );

  const goBack = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.BACK, { screen_title: 'LDB Calling points' });
    if (params.fromDeepLink) {
      navigationReference.dispatch(
        CommonActions.reset({ index: 0, routes: [{ name: Routes.TABS_NAVIGATION }] }),
      );
    } else {
      navigation.goBack();
    }
  };

  const content = (
    <CallingPointsContent
      params={params}
      train={train}
      isSwitching={isSwitching}
      flowName={flowName}
      onSplitPress={followOtherHalf}
    />
  );
  return isHeaderVisible ? (
    <Screen
      title={
        destination
          ? `${origin}\n${formatMessage('liveTab.callingPoints.to')}${destination}`
          : formatMessage('trackMyJourney.title')
      }
      titleSRLabel={
        destination && formatMessage('liveTab.callingPoints.title.sr', { origin, destination })
      }
      onGoBack={goBack}
      hasOwnScroll
    >
      {content}
    </Screen>
  ) : (
    <Plain>{content}</Plain>
  );
};

const Plain = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));
