import { useMemo } from 'react';
import {
  getJourneyStatus,
  getSeverity,
  type LiveTimeRow,
} from '@/components/journeys/journeyStatus';
import type { LiveTabs } from '@/config/liveBoards';

/** How a train runs at one station; `tab` tells whether its departure or its arrival counts. */
export const useLiveJourneyDetails = (row: LiveTimeRow, tab: LiveTabs) =>
  useMemo(() => {
    const { severity, diff } = getSeverity(row, tab);
    return { journeyStatus: getJourneyStatus(row, tab), severity, differenceInMinutes: diff };
  }, [row, tab]);
