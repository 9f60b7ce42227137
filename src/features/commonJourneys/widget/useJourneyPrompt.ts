import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getDashboard } from '@/features/home/dashboardSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import { clearPinnedNewJourneyStations } from '../commonJourneysWidgetSlice';
import { getDuplicateJourneys, getNewJourneyStations } from '../selectors';

const DELAY_MS = 1000;

/** The question about the last pinned journey that Home asks a moment after it has come to the front. */
export const useJourneyPrompt = () => {
  const dispatch = useDispatch();
  const [prompt, setPrompt] = useState<'duplicate' | 'pinStations'>();
  const { showStationsWidget } = useSelector(getDashboard);
  const duplicateJourneys = useSelector(getDuplicateJourneys);
  const newStation = useSelector(getNewJourneyStations).from;
  const isDuplicate = duplicateJourneys.length > 0;

  useFocusEffect(
    useCallback(() => {
      const areStationsOffered = newStation && showStationsWidget && !isDuplicate;
      if (!areStationsOffered) {
        setPrompt((open) => (open === 'pinStations' ? undefined : open));
        if (newStation) {
          dispatch(clearPinnedNewJourneyStations());
        }
        if (duplicateJourneys.length === 0) {
          return;
        }
      }
      const timer = setTimeout(
        () => setPrompt(areStationsOffered ? 'pinStations' : 'duplicate'),
        DELAY_MS,
      );
      return () => clearTimeout(timer);
    }, [newStation, showStationsWidget, isDuplicate, duplicateJourneys, dispatch]),
  );

  return { prompt, closePrompt: () => setPrompt(undefined) };
};
