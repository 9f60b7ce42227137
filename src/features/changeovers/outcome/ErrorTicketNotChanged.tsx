import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes } from '@/config/routes';
import { ErrorWrapper } from '@/features/refunds/season/OutcomePage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ChangeoversParameters } from '../changeoverParameters';
import { AlertInfo, AlertText, FailureScreen, NoticeWrapper } from './outcomeElements';

type ErrorTicketNotChangedProps = NativeStackScreenProps<
  ChangeoversParameters,
  typeof Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED
>;

/** Says that the old ticket stays valid, that nobody knows yet, or that an earlier payment has to end first. */
export const ErrorTicketNotChanged = ({ route }: ErrorTicketNotChangedProps) => {
  const formatMessage = useFormatMessage();
  const { isRefund, isUnknown = false, isEarlier = false } = route.params ?? {};
  const Wrapper = isUnknown ? NoticeWrapper : ErrorWrapper;
  const title = formatMessage(
    isUnknown && !isEarlier
      ? 'planScreen.results.paymentModal.error.timeout.heading'
      : 'changeover.results.ticketNotChanged.title',
  );
  return (
    <FailureScreen title={title}>
      <Wrapper title={title}>
        <AlertInfo>
          <AlertText>
            {isUnknown
              ? formatMessage(`changeover.results.${isEarlier ? 'earlier' : 'unknown'}.message`)
              : formatMessage('changeover.results.ticketNotChanged.message', { isRefund })}
          </AlertText>
        </AlertInfo>
      </Wrapper>
    </FailureScreen>
  );
};
