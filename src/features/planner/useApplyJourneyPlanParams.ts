import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from '@/store/hooks';
import { type LinkValues, readJourneyPlanParams } from './journeyPlanParams';
import { setLinkStations } from './linkStations';

/** Lets the form take over what was written. */
const APPLIED_AFTER_MS = 1;

/**
 * Writes the journey of a link into the planner. `onJourneySearch` then runs for a link to results, as
 * soon as the stations it names are set; if they cannot be, the customer stays on the form.
 */
export const useApplyJourneyPlanParams = (
  { params = {} }: { readonly params?: LinkValues },
  onApplied: () => void,
  onJourneySearch: () => void,
) => {
  const dispatch = useDispatch();
  const { adults, children, railcards, promoCode, outward, openReturn } = params;
  const { return: inward, isJourneySearch, triggerDate } = params;

  const apply = useEffectEvent(async () => {
    for (const action of readJourneyPlanParams(params)) {
      dispatch(action);
    }
    return isJourneySearch === true ? setLinkStations(params) : false;
  });
  const finish = useEffectEvent((isSearch: boolean) =>
    isSearch ? onJourneySearch() : onApplied(),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link opened again carries a new `triggerDate`
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isCurrent = true;
    const finishSoon = (isSearch: boolean) => {
      if (isCurrent) {
        timer = setTimeout(() => finish(isSearch), APPLIED_AFTER_MS);
      }
    };
    apply().then(finishSoon, () => finishSoon(false));
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [
    adults,
    children,
    railcards,
    promoCode,
    outward,
    inward,
    openReturn,
    isJourneySearch,
    triggerDate,
  ]);
};
