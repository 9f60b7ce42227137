import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type LayoutChangeEvent,
  useWindowDimensions,
  View,
} from 'react-native';
import { NUM_JOURNEYS_PER_SCREEN } from '@/config/journeyPlanner';
import type { Service } from '@/model/journeyPlan/Service';
import { isIOS } from '@/platform/system';
import { useTheme } from '@/theme/ThemeProvider';
import { RealTimeBanner } from './banners/RealTimeBanner';
import { ServiceCard } from './cards/ServiceCard';
import { EarlierControl, FIRST_OFFSET, HEADER_REST, LaterControl } from './ListControls';
import { NoServices } from './NoServices';
import type { SearchState } from './search/useSearch';
import { STRIP_HEIGHT, type useCollapse } from './useCollapse';
import type { ServiceListState } from './useServiceList';
import { useSteadyList } from './useSteadyList';

interface ServiceListProps {
  state: SearchState;
  list: ServiceListState;
  blockHeight: number;
  collapse: ReturnType<typeof useCollapse>;
  onHeaderHeight: (height: number) => void;
  onEarlier: () => void;
  onLater: () => void;
  onRealTime: () => void;
}

/**
 * The list of services. Its top padding leaves room for the header above it. While it is shown, a
 * refresh may update the services, but no card may move from under the customer's finger.
 */
export const ServiceList = ({
  state,
  list: { listed: latest, fastest, isReturn, isOysterCheaper, cheapestPrice, cheapestInwardPrice },
  blockHeight,
  collapse,
  onHeaderHeight,
  onEarlier,
  onLater,
  onRealTime,
}: ServiceListProps) => {
  const { md } = useTheme().paddings;
  const { height } = useWindowDimensions();
  const view = useRef<FlatList<Service>>(null);
  const listed = useSteadyList(latest);
  const { planner, search, services, outboundService, isError } = state;
  const hasBanner = search.realTime || services.hasDisruptedServices();
  // A banner that comes with a refresh goes to the end.
  const [isBannerFirst] = useState(hasBanner);
  const banner = <RealTimeBanner isRealTime={search.realTime} onPress={onRealTime} />;
  const isOverlapping = isReturn && services.isEarliestReturn();

  const [firstOffset] = useState({ x: 0, y: isBannerFirst ? 0 : FIRST_OFFSET });
  const showStart = useEffectEvent(() => {
    collapse.expand();
    view.current?.scrollToOffset({ offset: firstOffset.y, animated: false });
  });
  const [isVisible, setIsVisible] = useState(false);
  // A browser does not scroll the list before its screen is visible.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once before the first paint, and then
  useLayoutEffect(() => showStart(), [isVisible]);

  const outwardArrival = outboundService?.journey?.getArrivalDateTime();
  const leavesBeforeArrival = ({ journey }: Service) => {
    const departure = journey.getDepartureDateTime();
    return isReturn && !!outwardArrival && !!departure && outwardArrival > departure;
  };

  const measureHeader = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height > 0) {
      onHeaderHeight(height - HEADER_REST);
      setIsVisible(true);
    }
  };

  return (
    <Animated.FlatList
      ref={view}
      data={listed}
      keyExtractor={({ journey }) => `${journey.id}`}
      renderItem={({ item, index }) => (
        <ServiceCard
          service={item}
          serviceNumber={index + 1}
          index={index}
          itemKey={index}
          isLast={index === listed.length - 1}
          isLaterOutward={leavesBeforeArrival(item)}
          isReturn={isReturn}
          isFastest={item.journey.id === fastest?.journey.id}
          cheapestInwardPrice={cheapestInwardPrice}
          cheapestJourneyPrice={isOysterCheaper ? 0 : cheapestPrice}
          viaAvoid={planner.stations.viaAvoid}
        />
      )}
      ListHeaderComponent={
        isError ? null : (
          <View onLayout={measureHeader}>
            {isBannerFirst && banner}
            <EarlierControl
              isOverlapping={isOverlapping}
              hasNone={state.noEarlierResults}
              onPress={onEarlier}
            />
          </View>
        )
      }
      ListFooterComponent={
        isError ? null : (
          <>
            {listed.length === 0 && <NoServices />}
            <LaterControl isAvailable={state.isLaterAvailable} onPress={onLater} />
            {hasBanner && !isBannerFirst && banner}
          </>
        )
      }
      initialNumToRender={NUM_JOURNEYS_PER_SCREEN}
      // Small batches keep scrolling smooth.
      maxToRenderPerBatch={2}
      windowSize={7}
      // Has no effect in browsers, where `showStart` scrolls the list before the first paint.
      contentOffset={firstOffset}
      // A bouncing list would move the header with it.
      alwaysBounceVertical={false}
      onScroll={collapse.onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={{
        // Even a short list must scroll far enough to hide its header.
        minHeight: listed.length > 0 ? height : undefined,
        paddingTop: blockHeight,
        paddingHorizontal: md,
        paddingBottom: isIOS() ? STRIP_HEIGHT : blockHeight,
      }}
    />
  );
};
