import { type ComponentProps, memo, type ReactNode, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { Card } from '@/components/layout/Card';
import { CallingPointsRows } from '@/features/commonJourneys/callingPoints/CallingPointsList';
import type { LiveCallingPoint } from '@/model/live/records';
import { styled } from '@/theme/styled';
import { CallingPointsItemWithSplitStation } from './CallingPointsItemWithSplitStation';
import type { NamedHalf } from './trainHalves';

type RowsProps = Omit<ComponentProps<typeof CallingPointsRows>, 'renderItem'>;

interface CallingPointsListWithSplitStationsProps extends RowsProps {
  headerNode: ReactNode;
  footerNode: ReactNode;
  /** Below the frame around the stops. */
  sharingSection: ReactNode;
  scrollViewRef: RefObject<ScrollView | null>;
  /** The train whose banner stands at the stop. */
  getSplitStation: (stop: LiveCallingPoint) => NamedHalf | undefined;
  onSplitPress: (serviceId: string) => void;
}

export const CallingPointsListWithSplitStations = memo(
  ({
    headerNode,
    footerNode,
    sharingSection,
    scrollViewRef,
    getSplitStation,
    onSplitPress,
    ...rows
  }: CallingPointsListWithSplitStationsProps) => (
    <Scroll ref={scrollViewRef}>
      <Card>
        {headerNode}
        <CallingPointsRows
          {...rows}
          renderItem={(item) => (
            <CallingPointsItemWithSplitStation
              {...item}
              association={getSplitStation(item.callingPoint)}
              onSplitPress={onSplitPress}
            />
          )}
        />
        {footerNode}
      </Card>
      {sharingSection}
    </Scroll>
  ),
);

const Scroll = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });
