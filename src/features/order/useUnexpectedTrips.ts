import { useEffect, useEffectEvent } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch, useSelector } from '@/store/hooks';
import { setUnexpectedTrips } from './basketSlice';

/** Tells the customer of trips that are in the basket although they seemed not to have been added. */
export const useUnexpectedTrips = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const trips = useSelector(({ basket }) => basket.unexpectedTrips);

  const tell = useEffectEvent(() => {
    if (trips) {
      dispatch(setUnexpectedTrips());
      for (const { origin, destination } of trips) {
        showSystemAlert(
          formatMessage('basket.addedAfterAll.title'),
          formatMessage('basket.addedAfterAll.text', { origin, destination }),
        );
      }
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list is told once
  useEffect(() => tell(), [trips]);
};
