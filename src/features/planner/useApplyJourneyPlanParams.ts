import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from '@/store/hooks';
import { type LinkValues, readJourneyPlanParams } from './journeyPlanParams';
import { setLinkStations } from './linkStations';

/** Lets the form render the new values first. */
const APPLIED_AFTER_MS = 1;

/**
 * Applies a link's journey to the planner. If the link asks for results, `onJourneySearch` runs
 * once its stations are set; if they cannot be loaded, the customer stays on the form.
 */
export const useApplyJourneyPlanParams = (
  { params = {} }: { readonly params?: LinkValues },
  onApplied: () => void,
  onJourneySearch: () => void,
) => {
  const dispatch = useDispatch();
  const { adults, children, railcards, promoCode, outward, openReturn } = params;
  const { return: inward, isJourneySearch, triggerDate } = params;
  const choices = [adults, children, railcards, promoCode, outward, inward, openReturn];
  const link = [...choices, isJourneySearch, triggerDate];
  const isOpen = useRef(false);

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
    // The tab's button opens the form again without a link: what was chosen stays.
    if (isOpen.current && link.every((value) => value === undefined)) {
      return;
    }
    isOpen.current = true;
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
  }, [...link]);
};
