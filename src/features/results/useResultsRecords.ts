import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { MIXPANEL_FLOW_STEP, MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import type { SearchState } from './search/useSearch';

/**
 * Reports each list once when the customer sees it, and every search for earlier or later services.
 */
export const useResultsRecords = (
  { isLoading, isOrdering, isInward, services }: SearchState,
  isReturn: boolean,
  count: number,
) => {
  const { mixpanelTrackEvent, mixpanelTimeEvent } = useMixpanel();
  const seen = useRef({ outward: false, inward: false });
  const searched = useRef<'earlier' | 'later' | null>(null);

  useFocusEffect(
    useCallback(() => {
      mixpanelTimeEvent(MIXPANEL_PROPERTY.TICKET_ADDED_TO_BASKET);
    }, [mixpanelTimeEvent]),
  );

  const record = useEffectEvent(() => {
    const list = { search_results_count: count };
    const view = { flow_step: MIXPANEL_FLOW_STEP.SEARCH_RESULTS, ...list };
    if (!isInward && !seen.current.outward) {
      seen.current.outward = true;
      mixpanelTrackEvent(MIXPANEL_PROPERTY.OUTBOUND_JOURNEYS_VIEWED, view);
    }
    if (isInward && isReturn && !seen.current.inward) {
      seen.current.inward = true;
      mixpanelTrackEvent(MIXPANEL_PROPERTY.RETURN_JOURNEYS_VIEWED, view);
    }
    if (searched.current) {
      const { SEARCHES_EARLIER, SEARCHES_LATER } = MIXPANEL_PROPERTY;
      mixpanelTrackEvent(searched.current === 'earlier' ? SEARCHES_EARLIER : SEARCHES_LATER, list);
      searched.current = null;
    }
  });
  const isShown = !isLoading && !isOrdering;
  // biome-ignore lint/correctness/useExhaustiveDependencies: other services are another list
  useEffect(() => {
    if (isShown) record();
  }, [isShown, isInward, services]);

  return {
    markSearch: (search: 'earlier' | 'later') => {
      searched.current = search;
    },
    forgetReturnList: () => {
      seen.current.inward = false;
    },
  };
};
