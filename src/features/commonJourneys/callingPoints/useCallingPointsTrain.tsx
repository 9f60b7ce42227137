import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { getCallingPointInformation } from '@/model/live/callingPoints';
import type { LiveCallingPoint } from '@/model/live/records';
import { isTrainLost, placeTrain, type TrainPosition } from '@/model/live/trainPosition';
import { CallingPointsTrain } from './CallingPointsTrain';

export type ShownTrain = Pick<TrainPosition, 'isAtStation'> & {
  /** The stop where the train is, or which it left last; empty while that is not known. */
  location: string;
};

interface Ride {
  originCrs?: string;
  destinationCrs?: string;
}

const noStops: readonly LiveCallingPoint[] = [];
const TICK = 2000;

/** Moves the train's marker down a `CallingPointsList`, which takes all of the results. */
export const useCallingPointsTrain = (
  stops: readonly LiveCallingPoint[] = noStops,
  { originCrs, destinationCrs }: Ride = {},
  interval = TICK,
) => {
  const scrollViewRef = useRef<ScrollView>(null);
  const rows = useRef<number[]>([]);
  const isScrolled = useRef(false);
  const [isMeasured, setIsMeasured] = useState(false);
  const [lineOffset, setLineOffset] = useState<number>();
  const [animatedYPosition] = useState(() => new Animated.Value(0));
  const [train, setTrain] = useState<ShownTrain>({ location: '', isAtStation: false });

  const tick = useEffectEvent(() => {
    const positions = stops.map((stop, index) => {
      const position = rows.current[index];
      const { realTimestamp } = getCallingPointInformation(stop, stop.crs !== destinationCrs);
      return position === undefined
        ? undefined
        : { name: stop.locationName, position, realTimestamp };
    });
    const place = placeTrain(positions, stops);
    if (place) {
      const { position, location = '', isAtStation } = place;
      animatedYPosition.setValue(position);
      setTrain((shown) =>
        shown.location === location && shown.isAtStation === isAtStation
          ? shown
          : { location, isAtStation },
      );
    }
  });

  const scrollToOrigin = useEffectEvent(() => {
    const origin = rows.current[stops.findIndex(({ crs }) => crs === originCrs)];
    if (origin !== undefined && !isScrolled.current) {
      isScrolled.current = true;
      scrollViewRef.current?.scrollTo({ y: origin });
    }
  });

  // A train that has not left yet, or is not known for a while, appears later.
  useEffect(() => {
    if (!isMeasured) return;
    scrollToOrigin();
    tick();
    const timer = setInterval(tick, interval);
    return () => clearInterval(timer);
  }, [isMeasured, interval]);

  const { length } = stops;
  const getCallingPointsItemLayoutHandler = useMemo(() => {
    const handlers: ((event: LayoutChangeEvent) => void)[] = [];
    return (_stop: LiveCallingPoint, index: number) => {
      handlers[index] ??= ({ nativeEvent }) => {
        rows.current[index] = nativeEvent.layout.y;
        if (index === length - 1) {
          setIsMeasured(true);
        }
      };
      return handlers[index];
    };
  }, [length]);

  const handleTrainLineLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setLineOffset(nativeEvent.layout.x),
    [],
  );

  const isTrainVisible = train.location !== '' && lineOffset !== undefined && !isTrainLost(stops);
  return {
    scrollViewRef,
    train,
    isTrainVisible,
    trainNode: isTrainVisible ? (
      <CallingPointsTrain offset={{ x: lineOffset, y: 0 }} animatedYPosition={animatedYPosition} />
    ) : null,
    handleTrainLineLayout,
    getCallingPointsItemLayoutHandler,
  };
};
