import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Screen } from '@/components/layout/Screen';
import { SuccessWrapper } from '@/features/refunds/season/OutcomePage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onBackButton } from '@/platform/backButton';
import { useDispatch, useSelector } from '@/store/hooks';
import { resetChangeoversState, resetChangeoversUpdateQorbState } from '../changeoversSlice';
import { getChangeoversIsUpdateQorbLoading } from '../selectors';
import { useLeaveChangeovers } from '../useLeaveChangeovers';
import { AlertInfo, AlertText, ReturnButton } from './outcomeElements';

/** Says that the new ticket is valid. Whatever way back the customer takes, it leaves the exchange. */
export const SuccessTicketChanged = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const leaveFlow = useLeaveChangeovers();
  const isUpdating = useSelector(getChangeoversIsUpdateQorbLoading);
  const leave = useCallback(() => {
    dispatch(resetChangeoversUpdateQorbState());
    leaveFlow();
  }, [dispatch, leaveFlow]);

  useFocusEffect(
    useCallback(() => {
      const stop = onBackButton(() => {
        leave();
        return true;
      });
      return () => {
        stop();
        dispatch(resetChangeoversState());
      };
    }, [dispatch, leave]),
  );

  return (
    <Screen titleSRLabel={formatMessage('changeover.results.success.title')} hideBackButton>
      <SuccessWrapper title={formatMessage('changeover.results.success.title')}>
        <AlertInfo>
          <AlertText>{formatMessage('changeover.results.success.message')}</AlertText>
        </AlertInfo>
      </SuccessWrapper>
      <ReturnButton isLoading={isUpdating} onPress={leave} />
    </Screen>
  );
};
