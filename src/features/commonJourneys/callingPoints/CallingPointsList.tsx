import type { ReactNode, RefObject } from 'react';
import {
  type LayoutChangeEvent,
  type ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { isInUnknownDelay } from '@/model/live/callingPoints';
import type { LiveCallingPoint } from '@/model/live/records';
import { styled } from '@/theme/styled';
import { CallingPointsItem } from './CallingPointsItem';
import type { ShownTrain } from './useCallingPointsTrain';

interface CallingPointsListProps {
  callingPoints?: readonly LiveCallingPoint[];
  /** Where the passenger boards and alights; the line between is highlighted. */
  originCrs?: string;
  destinationCrs?: string;
  headerNode?: ReactNode;
  footerNode?: ReactNode;
  /** False: the stops between show when the train arrives, not when it leaves. */
  useDepartedTime?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Around the stops. */
  listContentStyle?: StyleProp<ViewStyle>;
  /** Around the stops, the header and the footer. */
  contentContainerStyle?: StyleProp<ViewStyle>;

  // From `useCallingPointsTrain`:
  scrollViewRef?: RefObject<ScrollView | null>;
  train?: ShownTrain;
  trainNode?: ReactNode;
  handleTrainLineLayout?: (event: LayoutChangeEvent) => void;
  getCallingPointsItemLayoutHandler?: (
    stop: LiveCallingPoint,
    index: number,
  ) => (event: LayoutChangeEvent) => void;
}

const noStops: readonly LiveCallingPoint[] = [];

export const CallingPointsList = ({
  callingPoints = noStops,
  originCrs,
  destinationCrs,
  headerNode,
  footerNode,
  useDepartedTime,
  style,
  listContentStyle,
  contentContainerStyle,
  scrollViewRef,
  train,
  trainNode,
  handleTrainLineLayout,
  getCallingPointsItemLayoutHandler,
}: CallingPointsListProps) => {
  const start = callingPoints.findIndex(({ crs }) => crs === originCrs);
  const end = callingPoints.findLastIndex(({ crs }) => crs === destinationCrs);
  return (
    <Scroll ref={scrollViewRef} style={style} contentContainerStyle={contentContainerStyle}>
      {headerNode}
      <Stops style={listContentStyle}>
        <View role="list">
          {callingPoints.map((stop, index) => (
            <CallingPointsItem
              // biome-ignore lint/suspicious/noArrayIndexKey: a train may call twice at a station.
              key={`${stop.crs}-${index}`}
              callingPoint={stop}
              originCrs={originCrs}
              destinationCrs={destinationCrs}
              isFirstOfLine={index === 0}
              isEndOfLine={index === callingPoints.length - 1}
              isUnknownDelay={isInUnknownDelay(stop)}
              isLegSegment={start >= 0 && index >= start && index < end}
              trainLocation={train?.location}
              isTrainAtStation={train?.isAtStation}
              useDepartedTime={useDepartedTime}
              onLayout={getCallingPointsItemLayoutHandler?.(stop, index)}
              onTrainLineLayout={handleTrainLineLayout}
            />
          ))}
        </View>
        {trainNode}
      </Stops>
      {footerNode}
    </Scroll>
  );
};

const Scroll = styled.ScrollView({ flex: 1 });

const Stops = styled.View({ position: 'relative' });
