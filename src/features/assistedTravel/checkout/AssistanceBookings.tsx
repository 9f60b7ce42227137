import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorModal } from '@/components/modals/ErrorModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onReturnToForeground } from '@/platform/appState';
import { showSystemAlert } from '@/platform/systemAlert';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useSelector } from '@/store/hooks';
import { forgetWish, noteDelay } from './assistanceWishes';
import { assistanceTimes, type BookingOutcome, bookWishes } from './bookWishes';
import { useKeptEnteredProfile } from './enteredProfile';

/** The orders whose help could not be booked. */
const useFailedBookings = () => {
  const formatMessage = useFormatMessage();
  const customerId = useSelector(getCustomerId);
  const paidOrderId = useSelector(({ order }) => order.paidOrder.id);
  const [failed, setFailed] = useState<readonly string[]>([]);

  // The next tries need the app, which may stay closed until the train leaves.
  const tellDelay = useEffectEvent(async (orderIds: readonly string[]) => {
    const news = await Promise.all(orderIds.map((id) => noteDelay(id).catch(() => false)));
    if (news.includes(true)) {
      showSystemAlert(
        formatMessage('passengerAssist.booking.error.title'),
        formatMessage('passengerAssist.booking.delayed'),
      );
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a paid order may bring another wish
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isStopped = false;
    const book = async () => {
      clearTimeout(timer);
      const bookings = await bookWishes(customerId);
      if (isStopped) {
        return;
      }
      const find = (wanted: BookingOutcome) =>
        bookings.filter(({ outcome }) => outcome === wanted).map(({ orderId }) => orderId);
      setFailed(find('failed'));
      const delayed = find('unknown');
      if (delayed.length > 0) {
        tellDelay(delayed);
        clearTimeout(timer);
        timer = setTimeout(book, assistanceTimes.retry);
      }
    };
    book();
    const stopListening = onReturnToForeground(book);
    return () => {
      isStopped = true;
      clearTimeout(timer);
      stopListening();
    };
  }, [customerId, paidOrderId]);

  return { failed, forget: () => setFailed([]) };
};

/**
 * Books the help that was asked for with tickets as soon as these are paid, or when the app is next opened,
 * and tells on whatever screen if that has failed.
 */
export const AssistanceBookings = () => {
  const formatMessage = useFormatMessage();
  useKeptEnteredProfile();
  const { failed, forget } = useFailedBookings();

  return (
    <ErrorModal
      isVisible={failed.length > 0}
      showWarningIcon
      title={formatMessage('passengerAssist.booking.error.title')}
      text={formatMessage('passengerAssist.booking.error.text')}
      dismissTitle={formatMessage('forms.alert.ok')}
      onDismiss={() => {
        // The customer now books the help in another way; a later try would book it twice.
        failed.map(forgetWish);
        forget();
      }}
    />
  );
};
