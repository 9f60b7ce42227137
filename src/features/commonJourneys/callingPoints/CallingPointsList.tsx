import { Fragment, type ReactNode, type RefObject } from 'react';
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
import { CallingPointsItem, type CallingPointsItemProps } from './CallingPointsItem';
import type { ShownTrain } from './useCallingPointsTrain';

interface CallingPointsRowsProps {
  callingPoints?: readonly LiveCallingPoint[];
  /** Where the passenger boards and alights; the line between is highlighted. */
  originCrs?: string;
  destinationCrs?: string;
  /** False: the stops between show when the train arrives, not when it leaves. */
  useDepartedTime?: boolean;
  /** Around the stops. */
  listContentStyle?: StyleProp<ViewStyle>;
  renderItem?: (stop: CallingPointsItemProps) => ReactNode;

  // From `useCallingPointsTrain`:
  train?: ShownTrain;
  trainNode?: ReactNode;
  handleTrainLineLayout?: (event: LayoutChangeEvent) => void;
  getCallingPointsItemLayoutHandler?: (
    stop: LiveCallingPoint,
    index: number,
  ) => (event: LayoutChangeEvent) => void;
}

interface CallingPointsListProps extends CallingPointsRowsProps {
  headerNode?: ReactNode;
  footerNode?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Around the stops, the header and the footer. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** From `useCallingPointsTrain`. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

const noStops: readonly LiveCallingPoint[] = [];

/** The stops one below the other, and the train. */
export const CallingPointsRows = ({
  callingPoints = noStops,
  originCrs,
  destinationCrs,
  useDepartedTime,
  listContentStyle,
  renderItem = (stop) => <CallingPointsItem {...stop} />,
  train,
  trainNode,
  handleTrainLineLayout,
  getCallingPointsItemLayoutHandler,
}: CallingPointsRowsProps) => {
  const start = callingPoints.findIndex(({ crs }) => crs === originCrs);
  const end = callingPoints.findLastIndex(({ crs }) => crs === destinationCrs);
  return (
    <Stops style={listContentStyle}>
      <View role="list">
        {callingPoints.map((stop, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a train may call twice at a station.
          <Fragment key={`${stop.crs}-${index}`}>
            {renderItem({
              callingPoint: stop,
              originCrs,
              destinationCrs,
              isFirstOfLine: index === 0,
              isEndOfLine: index === callingPoints.length - 1,
              isUnknownDelay: isInUnknownDelay(stop),
              isLegSegment: start >= 0 && index >= start && index < end,
              trainLocation: train?.location,
              isTrainAtStation: train?.isAtStation,
              useDepartedTime,
              onLayout: getCallingPointsItemLayoutHandler?.(stop, index),
              onTrainLineLayout: handleTrainLineLayout,
            })}
          </Fragment>
        ))}
      </View>
      {trainNode}
    </Stops>
  );
};

export const CallingPointsList = ({
  headerNode,
  footerNode,
  style,
  contentContainerStyle,
  scrollViewRef,
  ...rows
}: CallingPointsListProps) => (
  <Scroll ref={scrollViewRef} style={style} contentContainerStyle={contentContainerStyle}>
    {headerNode}
    <CallingPointsRows {...rows} />
    {footerNode}
  </Scroll>
);

const Scroll = styled.ScrollView({ flex: 1 });

const Stops = styled.View({ position: 'relative' });
