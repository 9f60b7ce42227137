/*
 * Reads the departures for the chosen stations and hands them to `BoardArea`, together with a way
 * to refresh and a way to draw each train.
 */
import { memo, useState } from 'react';
import { LiveTabs } from '@/config/liveBoards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { BoardArea, type BoardListProps } from './BoardArea';
import { DepartureListItem } from './DepartureListItem';
import { getMinutesToGo } from './describeRow';
import { useDepartures } from './useLiveBoard';

/** The trains that leave `stationFrom`; with `stationTo`, those that call there. */
export const DeparturesList = memo((props: BoardListProps) => {
  const { stationFrom, stationTo } = props;
  // A refresh stores the current milliseconds as text, which gives `useDepartures` a changed
  // argument although the stations are the same.
  const [refreshStamp, setRefreshStamp] = useState('');
  const board = useDepartures(stationFrom, stationTo, refreshStamp);
  // The first train decides for the whole list, so the rows agree on showing one time or two.
  // Without a second station, or with no trains, it is false.
  const hasArrival = Boolean(stationTo && board.departuresResponse.departures[0]?.sta);
  return (
    <BoardArea
      {...props}
      board={board}
      station={stationFrom}
      searchLabel={useFormatMessage()('liveTab.search.departures')}
      onRefresh={() => setRefreshStamp(`${Date.now()}`)}
      renderRow={(service, place) => (
        <DepartureListItem
          departure={service}
          stationFromCRS={stationFrom?.crs}
          stationToCRS={stationTo?.crs}
          listPosition={place}
          minutesToGo={getMinutesToGo(service, LiveTabs.DEPARTURES)}
          isDestinationAndSTAPresent={hasArrival}
        />
      )}
    />
  );
});
