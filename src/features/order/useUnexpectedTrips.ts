import { useEffect, useEffectEvent } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { useDispatch, useSelector } from '@/store/hooks';
import { setTickets } from './basketSlice';

/** Tells the customer of trips that are in the basket although they seemed not to have been added. */
export const useUnexpectedTrips = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const tickets = useSelector(({ basket }) => basket.tickets);

  const tell = useEffectEvent(() => {
    const surprises = tickets?.flatMap(({ surprise }) => surprise ?? []) ?? [];
    if (surprises.length > 0) {
      dispatch(setTickets(tickets?.map((ticket) => ({ ...ticket, surprise: undefined }))));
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
