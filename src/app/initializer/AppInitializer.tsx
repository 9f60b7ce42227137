import { type PropsWithChildren, useEffect, useState } from 'react';
import { setInboundDate, setOutboundDate } from '@/features/planner/journeyPlannerOperations';
import { getWelcomeShow } from '@/features/welcome/welcomeSlice';
import { addMinutesToDateTime, getNowDate } from '@/model/londonTime';
import { whenIdle } from '@/platform/idle';
import { store } from '@/store/handle';
import { useDispatch } from '@/store/hooks';
import { loadLaterCode, useLaterCode } from '../useLaterCode';
import { useAttributionLinks } from './useAttributionLinks';

const RETURN_AFTER_MINUTES = 120;
const RETRY_MS = 5000;

/**
 * The code that comes later is loaded as soon as the first screen is drawn. A browser that has lost the
 * network asks for it again.
 */
const useBackgroundWork = () => {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const load = () => {
      loadLaterCode().catch(() => {
        timer = setTimeout(load, RETRY_MS);
      });
    };
    whenIdle(load);
    return () => clearTimeout(timer);
  }, []);
  return useLaterCode()?.BackgroundWork;
};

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
  const BackgroundWork = useBackgroundWork();
  usePlannerDates();
  // Asked now: by the time the code below is there the customer may have left the welcome.
  const [isWelcomeDue] = useState(() => getWelcomeShow(store.getState()).show);
  return (
    <>
      {BackgroundWork && <BackgroundWork isWelcomeDue={isWelcomeDue} />}
      {children}
    </>
  );
};
