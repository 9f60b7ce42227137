import { type PropsWithChildren, useEffect, useState } from 'react';
import { lazyLayer } from '@/components/lazyLayer';
import { setInboundDate, setOutboundDate } from '@/features/planner/journeyPlannerOperations';
import { getWelcomeShow } from '@/features/welcome/welcomeSlice';
import { addMinutesToDateTime, getNowDate } from '@/model/londonTime';
import { whenIdle } from '@/platform/idle';
import { store } from '@/store/handle';
import { useDispatch } from '@/store/hooks';
import { useAttributionLinks } from './useAttributionLinks';

const RETURN_AFTER_MINUTES = 120;

/** Nobody waits for it, so the first screen is drawn before. */
const BackgroundWork = lazyLayer(async () => {
  await new Promise<void>(whenIdle);
  return (await import('./BackgroundWork')).BackgroundWork;
});

/** A planner restored from the last run would offer times that are over. */
const usePlannerDates = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    const now = getNowDate();
    const back = addMinutesToDateTime(now, RETURN_AFTER_MINUTES);
    dispatch(setOutboundDate({ isArriveBy: false, selectedDate: now }));
    dispatch(setInboundDate({ isArriveBy: false, selectedDate: back }));
  }, [dispatch]);
};

/** Around every screen: what the app does without one. */
export const AppInitializer = ({ children }: PropsWithChildren) => {
  useAttributionLinks();
  usePlannerDates();
  // Asked now: by the time the code below is there the customer may have left the welcome.
  const [isWelcomeDue] = useState(() => getWelcomeShow(store.getState()).show);
  return (
    <>
      <BackgroundWork isWelcomeDue={isWelcomeDue} />
      {children}
    </>
  );
};
