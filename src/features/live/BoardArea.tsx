import type { ReactElement } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import type { StationRecord } from '@/model/Station';
import { styled } from '@/theme/styled';
import { BoardNotices } from './BoardNotices';
import type { LiveBoardService } from './liveBoard';
import type { LiveBoardSearch } from './liveDepartureBoardsSlice';
import { SearchHistoryList } from './SearchHistoryList';
import type { useDepartures } from './useLiveBoard';

/** For `DeparturesList` and `ArrivalsList`; the stations are in the direction of travel. */
export interface BoardListProps {
  stationFrom?: StationRecord;
  stationTo?: StationRecord;
  onSearchPress: () => void;
  onLDBHistoryItemPress: (search: LiveBoardSearch) => void;
}

interface BoardAreaProps extends BoardListProps {
  board: ReturnType<typeof useDepartures>;
  /** The station that the board needs. */
  station?: StationRecord;
  searchLabel: string;
  /** Asks for the board anew. */
  onRefresh: () => void;
  renderRow: (service: LiveBoardService, place: number) => ReactElement;
}

const getRowKey = ({ id, origin, destination, category }: LiveBoardService) =>
  `${id}-${origin.crs}-${destination.crs}-${category}`;

/** A board with its notices or, before a station is chosen, the recent searches. */
export const BoardArea = ({
  stationFrom,
  stationTo,
  onSearchPress,
  onLDBHistoryItemPress,
  board,
  station,
  searchLabel,
  onRefresh,
  renderRow,
}: BoardAreaProps) => {
  useRedrawAfterAMinute();
  const services = board.departuresResponse.departures;
  const refresh = () => {
    if (station?.crs) {
      onRefresh();
    }
  };

  const renderBody = () => {
    if (board.isLoading) {
      return <ScreenLoading />;
    }
    if (services.length === 0 && !stationFrom?.crs && !stationTo?.crs) {
      return <SearchHistoryList onLDBHistoryItemPress={onLDBHistoryItemPress} />;
    }
    return (
      <Rows
        data={services}
        keyExtractor={getRowKey}
        renderItem={({ item, index }) => renderRow(item, index)}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        // Trains that leave the board do not move the ones that are being read.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        initialNumToRender={10}
        maxToRenderPerBatch={20}
        updateCellsBatchingPeriod={200}
        windowSize={7}
        removeClippedSubviews
        scrollEventThrottle={100}
      />
    );
  };

  return (
    <Area>
      <Top>
        <PrimaryButton
          onPress={() => {
            onSearchPress();
            refresh();
          }}
        >
          {searchLabel}
        </PrimaryButton>
        {station?.crs && (
          <BoardNotices board={board} isSameStation={stationFrom?.crs === stationTo?.crs} />
        )}
      </Top>
      {renderBody()}
    </Area>
  );
};

const Area = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

const Top = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderBottomWidth: 1,
  borderBottomColor: theme.semantic.line.primary,
}));

const Rows = styled(FlatList)({ flex: 1 });
