import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useTask } from '@/services/tasks/useTask';
import { dispatch, store } from '@/store/handle';
import type { DelayRepayDetailsItem } from '../drafts/claimDraft';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { getCustomerPreviousClaimsJourneys } from '../requests';
import type { ClaimParameters } from '../wizard/claimParameters';

type Evidence = Pick<DelayRepayDetailsItem, 'ticket' | 'filesAttached'>;

/** A photo of an earlier ticket does not go with the new one. */
const keepTicket = async ({ ticket, filesAttached = [] }: Evidence) => {
  dispatch(setDelayRepayDetails({ ticket, filesAttached }));
  const customerId = getCustomerId(store.getState());
  // Without an answer the customer enters the journey by hand.
  return customerId ? getCustomerPreviousClaimsJourneys(customerId).catch(() => []) : [];
};

/**
 * How every ticket step ends: `run({ ticket, filesAttached })` keeps the ticket and goes on to the journey.
 * Show `isRunning` as busy.
 */
export const useTicketEnd = () => {
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  return useTask(keepTicket, {
    isStep: true,
    onDone: (previousClaimJourneys) =>
      previousClaimJourneys.length > 0
        ? navigation.navigate(Routes.DELAY_REPAY_CLAIMS_HISTORY, { previousClaimJourneys })
        : navigation.navigate(Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT),
  });
};
