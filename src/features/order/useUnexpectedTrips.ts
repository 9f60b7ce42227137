import { useEffect, useEffectEvent } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch, useSelector } from '@/store/hooks';
import { forgetSurprises } from './basketSlice';

/** Tells the customer of trips in the basket that nobody has put there on this phone, or that seemed not to be added. */
export const useUnexpectedTrips = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const tickets = useSelector(({ basket }) => basket.tickets);

  const tell = useEffectEvent(() => {
    const surprises = tickets?.flatMap(({ surprise }) => surprise ?? []) ?? [];
    if (surprises.length > 0) {
      dispatch(forgetSurprises());
    }
    for (const { origin, destination } of surprises) {
      showSystemAlert(
        formatMessage('basket.addedAfterAll.title'),
        formatMessage('basket.addedAfterAll.text', { origin, destination }),
      );
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list is told once
  useEffect(() => tell(), [tickets]);
};
