import { memo, useState } from 'react';
import { LiveTabs } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ArrivalsListItem } from './ArrivalsListItem';
import { BoardArea, type BoardListProps } from './BoardArea';
import { getMinutesToGo } from './describeRow';
import { useArrivals } from './useLiveBoard';

/** The trains that arrive at `stationTo`; with `stationFrom`, those that come from there. */
export const ArrivalsList = memo((props: BoardListProps) => {
  const { stationFrom, stationTo } = props;
  const [refreshStamp, setRefreshStamp] = useState('');
  return (
    <BoardArea
      {...props}
      board={useArrivals(stationFrom, stationTo, refreshStamp)}
      station={stationTo}
      searchLabel={useFormatMessage()('liveTab.search.arrivals')}
      onRefresh={() => setRefreshStamp(`${Date.now()}`)}
      renderRow={(service, place) => (
        <ArrivalsListItem
          departure={service}
          stationFromCRS={stationFrom?.crs}
          stationToCRS={stationTo?.crs}
          listPosition={place}
          minutesToGo={getMinutesToGo(service, LiveTabs.ARRIVALS)}
        />
      )}
    />
  );
});
