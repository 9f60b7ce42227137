import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { MIXPANEL_FLOW_STEP, MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import type { SeasonSearchResult } from './getSeasonTickets';
import type { SeasonTicket } from './SeasonTicket';

/** Reports the results, and each group that is opened, to product analytics. */
export const useSeasonRecords = (
  found: SeasonSearchResult | undefined,
  list: readonly SeasonTicket[] | undefined,
) => {
  const { mixpanelTimeEvent, mixpanelTrackEvent } = useMixpanel();

  useFocusEffect(
    useCallback(
      () => mixpanelTimeEvent(MIXPANEL_PROPERTY.SEASON_FARE_SELECTED),
      [mixpanelTimeEvent],
    ),
  );

  const isFoundRecorded = useRef(false);
  useEffect(() => {
    if (found && !isFoundRecorded.current) {
      isFoundRecorded.current = true;
      mixpanelTrackEvent(MIXPANEL_PROPERTY.SEASON_TICKET_TYPES_VIEWED, {
        flow_step: MIXPANEL_FLOW_STEP.SEARCH_RESULTS,
        search_results_count: found.allFares.length,
      });
    }
  }, [found, mixpanelTrackEvent]);

  useEffect(() => {
    if (list) {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.SEASON_FARES_VIEWED, {
        search_results_count: list.length,
      });
    }
  }, [list, mixpanelTrackEvent]);
};
