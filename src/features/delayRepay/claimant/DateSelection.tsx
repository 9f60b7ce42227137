import { useState } from 'react';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { dispatch, store } from '@/store/handle';
import { toDelayedDate } from '../drafts/claimDay';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { getClaimant } from './claimant';
import { AnotherDayItem, DateSelectionItem } from './DateSelectionItem';
import { readTickets, untilTicketsRead, useOpenTickets } from './ticketsOfDay';

/** Today and the six days before, "yyyy-MM-dd". */
const getLastDays = () =>
  Array.from({ length: 7 }, (_, days) => ServiceTime.now().minus({ days }).formatDate());

type DateSelectionProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIM_DATE_SELECTION>;

/** Asks on which day the train was late. */
export const DateSelection = ({ navigation, route }: DateSelectionProps) => {
  const { address, isEdit, backNavigateScreen } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const [days] = useState(getLastDays);
  // A night may pass while they are shown, and "Today" is "Yesterday" then.
  useRedrawAfterAMinute();
  const openTickets = useOpenTickets();

  /** The address steps, which name the claimant as well, may have been skipped. */
  const keepClaimant = () => {
    const claimant = getClaimant(store.getState());
    dispatch(setDelayRepayDetails({ customer: address ? { ...claimant, address } : claimant }));
  };

  const { run: choose, isRunning } = useTask(
    async (day: string) => {
      readTickets();
      keepClaimant();
      dispatch(setDelayRepayDetails({ delayedDate: toDelayedDate(day) }));
      await untilTicketsRead();
    },
    { isStep: true, onDone: openTickets },
  );

  const chooseAnother = () => {
    keepClaimant();
    navigation.navigate(Routes.DELAY_REPAY_DATE_CUSTOM_SELECTION);
  };

  const isOpenedByReview = isEdit || backNavigateScreen !== undefined;
  return (
    <ClaimStep
      title={formatMessage('drClaim.dateSelection.title')}
      onGoBack={
        isOpenedByReview || isAuthenticated
          ? navigation.goBack
          : () => navigate(Routes.TABS_NAVIGATION)
      }
    >
      {isRunning ? (
        <LoadingIndicator />
      ) : (
        <>
          {days.map((day) => (
            <DateSelectionItem key={day} day={day} onPress={choose} />
          ))}
          <AnotherDayItem onPress={chooseAnother} />
        </>
      )}
    </ClaimStep>
  );
};
