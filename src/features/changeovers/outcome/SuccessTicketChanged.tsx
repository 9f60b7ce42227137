import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { Screen } from '@/components/layout/Screen';
import type { Routes } from '@/config/routes';
import { SuccessWrapper } from '@/features/refunds/season/OutcomePage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onBackButton } from '@/platform/backButton';
import { useDispatch, useSelector } from '@/store/hooks';
import type { ChangeoversParameters } from '../changeoverParameters';
import { resetChangeoversState, resetChangeoversUpdateQorbState } from '../changeoversSlice';
import { getSuccessText } from '../openChangeoverSuccess';
import { getChangeoversIsUpdateQorbLoading } from '../selectors';
import { useLeaveChangeovers } from '../useLeaveChangeovers';
import { AlertInfo, AlertText, ReturnButton } from './outcomeElements';

type SuccessTicketChangedProps = NativeStackScreenProps<
  ChangeoversParameters,
  typeof Routes.CHANGEOVERS_SUCCESS
>;

/** Says that the new ticket is valid. Whatever way back the customer takes, it leaves the exchange. */
export const SuccessTicketChanged = ({ route }: SuccessTicketChangedProps) => {
  const formatMessage = useFormatMessage();
  const { formerJourney } = route.params ?? {};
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
          <AlertText>{getSuccessText(formatMessage, formerJourney)}</AlertText>
        </AlertInfo>
      </SuccessWrapper>
      <ReturnButton isLoading={isUpdating} onPress={leave} />
    </Screen>
  );
};
