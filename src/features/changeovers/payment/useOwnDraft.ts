import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import type { DraftChangeover } from '../changeoverRecords';
import { resetChangeoversPaymentState } from '../changeoversSlice';
import { getChangeoversDraft } from '../selectors';
import { useLeaveChangeovers } from '../useLeaveChangeovers';
import { getChangeoverPurchase } from './changeoverPurchase';

/**
 * The draft that the payment screen was opened for. After the way back from the success, a new start of the app or
 * another draft in the other tab, there is nothing to pay for, and the screen leaves.
 */
export const useOwnDraft = (changeoverId: DraftChangeover['id']) => {
  const dispatch = useDispatch();
  const leave = useLeaveChangeovers();
  const draft = useSelector(getChangeoversDraft);
  const own = draft?.id === changeoverId ? draft : undefined;
  const isGone = own === undefined;
  useFocusEffect(
    useCallback(() => {
      if (isGone) {
        leave();
      }
    }, [isGone, leave]),
  );

  useEffect(
    () => () => {
      leavePaymentAttempt(getChangeoverPurchase(changeoverId));
      if (getChangeoversDraft(store.getState())?.id === changeoverId) {
        dispatch(resetChangeoversPaymentState());
      }
    },
    [changeoverId, dispatch],
  );
  return own;
};
