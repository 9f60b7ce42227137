import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { HomeParameters } from '@/features/home/homeParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import type { LiveService } from '@/model/live/records';
import type { StationRecord } from '@/model/Station';
import { navigate } from '@/services/navigation';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { shallowEqual, useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import type { CommonJourney } from '../CommonJourney';
import { swapCommonJourneyStations } from '../commonJourneysWidgetSlice';
import { identifyService } from '../details/identifyService';
import { fetchCommonJourney } from '../fetchCommonJourney';
import { JourneyStations } from '../JourneyStations';
import { LoadingSkeleton } from '../LoadingSkeleton';
import { getCommonJourneyJourneysItemLoading, getCommonJourneysItem } from '../selectors';
import { showJourney } from '../shownJourneys';
import { CommonJourneyCollapsible } from './CommonJourneyCollapsible';
import { SwapButton } from './SwapButton';
import { useServicePages } from './useServicePages';

const noServices: readonly LiveService[] = [];

/** A group of stations has no CRS code; the planner takes both kinds. */
const getCode = ({ crs, nlc }: StationRecord) => crs || nlc;

/** A pinned journey with its next services. */
export const CommonJourneyItem = ({ realtimeJourney }: { realtimeJourney: CommonJourney }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const navigation = useNavigation<NavigationProp<HomeParameters>>();
  const { mixpanelTrackEvent } = useMixpanel();
  const { from, to, via, swapped } = realtimeJourney;
  const uniqueKey = getRealTimeJourneyUniqueKey(realtimeJourney);
  const { outwardJourney: services, generatedTime } = useSelector(
    (state) => getCommonJourneysItem(state, uniqueKey),
    shallowEqual,
  );
  const isLoading = useSelector((state) => getCommonJourneyJourneysItemLoading(state, uniqueKey));
  const [stayOpen, setStayOpen] = useState(false);
  const pages = useServicePages(services ?? noServices);
  const { departureTime } = pages;

  useFocusEffect(useCallback(() => showJourney(uniqueKey), [uniqueKey]));
  useEffect(() => {
    dispatch(
      fetchCommonJourney({
        uniqueKey,
        journey: realtimeJourney,
        departTime: departureTime,
        adult: 1,
        child: 0,
      }),
    );
  }, [dispatch, uniqueKey, realtimeJourney, departureTime]);

  const swap = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.STATION_ORIENTATION_SWITCHER);
    dispatch(swapCommonJourneyStations({ ...realtimeJourney, swapped: !swapped }));
  };
  const trackPaging = (action: 'Earlier' | 'Later') =>
    mixpanelTrackEvent(MIXPANEL_PROPERTY.COMMON_JOURNEY_SEARCH_TIME_CHANGED, { action });
  const showEarlier = () => {
    trackPaging('Earlier');
    pages.showEarlier();
  };
  const showLater = () => {
    trackPaging('Later');
    if (pages.isLimitReached) {
      navigate(Routes.PLAN, {
        screen: Routes.PLAN_JOURNEY_PLANNER,
        params: { origin: getCode(from), destination: getCode(to) },
      });
    } else {
      pages.showLater();
    }
  };

  return (
    <Item>
      <Header>
        <SwapButton journey={realtimeJourney} onPress={swap} />
        <Stations
          accessible
          aria-label={formatMessage('commonJourneyItem.sr', {
            from: from.name,
            to: to.name,
            via: Boolean(via?.name),
            viaName: via?.name,
          })}
          role="group"
        >
          <JourneyStations {...realtimeJourney} />
        </Stations>
      </Header>
      {isLoading ? (
        <LoadingSkeleton numberOfItems={stayOpen ? 5 : 1} />
      ) : (
        <CommonJourneyCollapsible
          services={services}
          generatedTime={generatedTime}
          realtimeJourney={realtimeJourney}
          disableEarlier={pages.isEarlierDisabled}
          limitReached={pages.isLimitReached}
          stayOpen={stayOpen}
          setStayOpen={setStayOpen}
          onEarlier={showEarlier}
          onLater={showLater}
          onServiceSelect={(service, itemKey) =>
            navigation.navigate(Routes.HOME_COMMON_JOURNEY_DETAILS, {
              realtimeJourney: { ...realtimeJourney, departureTime },
              realtimeJourneyUniqueKey: uniqueKey,
              itemKey,
              serviceIdentity: identifyService(service),
              canBuyTickets: true,
            })
          }
        />
      )}
    </Item>
  );
};

const Item = styled.View(({ theme }) => ({ rowGap: theme.margins.sm }));

const Header = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Stations = styled.View({ flex: 1 });
