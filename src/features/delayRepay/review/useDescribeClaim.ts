import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { DelayRepayDetailsItem } from '../drafts/claimDraft';

/** "HH:mm", or nothing before the journey is known. */
export const getDepartureTime = ({ journey }: Pick<DelayRepayDetailsItem, 'journey'>) =>
  journey?.departureTime.slice(0, 5) ?? '';

/** Returns a function that names a claim by its train: "4th Mar at 08:15". */
export const useDescribeClaim = () => {
  const formatMessage = useFormatMessage();
  return (claim: Pick<DelayRepayDetailsItem, 'journey' | 'delayedDate'>) =>
    formatMessage('drClaim.claimDetails.collapsedTitle', {
      date: claim.delayedDate && new ServiceTime(claim.delayedDate).format('do MMM'),
      time: getDepartureTime(claim),
    });
};
