import { memo } from 'react';
import { LiveTabs } from '@/config/liveBoards';
import { BoardRow, isSameRow, type ListItemProps } from './BoardRow';
import { describeArrival } from './describeRow';

export const ArrivalsListItem = memo(
  (props: ListItemProps) => (
    <BoardRow {...props} tab={LiveTabs.ARRIVALS} row={describeArrival(props.departure)} />
  ),
  isSameRow,
);
