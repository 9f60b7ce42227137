/*
 * Joins a departing train to the common row, skipping the work while its props read the same.
 */
import { memo } from 'react';
import { LiveTabs } from '@/config/liveBoards';
import { BoardRow, isSameRow, type ListItemProps } from './BoardRow';
import { describeDeparture } from './describeRow';

interface DepartureListItemProps extends ListItemProps {
  /** Whether to show when the trains arrive at the second station. */
  isDestinationAndSTAPresent: boolean;
}

/**
 * `isSameRow` turns the whole props object into text, so a change of `isDestinationAndSTAPresent`
 * also redraws the row. `describeDeparture` runs inside, after that check.
 */
export const DepartureListItem = memo(
  ({ isDestinationAndSTAPresent, ...props }: DepartureListItemProps) => (
    <BoardRow
      {...props}
      tab={LiveTabs.DEPARTURES}
      row={describeDeparture(props.departure, isDestinationAndSTAPresent)}
    />
  ),
  isSameRow,
);
