import type { Ref } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SelectModal } from '@/components/select/SelectModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch, useSelector } from '@/store/hooks';
import { InvalidRefundReason } from '../InvalidRefundReason';
import type { RefundSheetHandle } from '../RefundSheet';
import { RefundsMoreInformationLink } from '../RefundsMoreInformationLink';
import { RefundReasons } from '../refundRecords';
import {
  createGetRefundUniqueReasonsSelector,
  getIsRefundUnsettled,
  getOrderToRefund,
  getRefundDetails,
  getRefundIsValidRequest,
  getRefundRequestReason,
  getRefundRequestSelectedTickets,
  getRefundRequestSummary,
  getRefundValidationError,
} from '../refundSelectors';
import { changeReason } from '../refundsSlice';
import { useHVL } from '../useHVL';
import type { OnTicketChange } from '../useTicketChange';
import { RefundRequestSummary } from './RefundRequestSummary';
import type { SelectTicket } from './RefundTicket';
import { RefundTrips } from './RefundTrips';
import { Summary } from './Summary';
import { useIsRefundedOnline } from './useIsRefundedOnline';

interface RefundDetailsProps {
  ref?: Ref<RefundSheetHandle>;
  order: Order;
  isLoading: boolean;
  isRefunded: boolean | null;
  openModal: () => void;
  onSubmit: () => void;
  onCheck: () => void;
  onErrorPress: () => void;
  onSuccessPress: () => void;
  onTicketChange: OnTicketChange;
}

/** The refund of everything but season tickets on a smartcard or Qorb. */
export const RefundDetails = ({ order, ...rest }: RefundDetailsProps) => (
  <>
    {useIsRefundedOnline(order) ? (
      <RefundForm order={order} {...rest} />
    ) : (
      <InvalidRefundReason order={order} />
    )}
    <RefundsMoreInformationLink />
  </>
);

const RefundForm = ({
  ref,
  order,
  isLoading,
  isRefunded,
  openModal,
  onSubmit,
  onCheck,
  onErrorPress,
  onSuccessPress,
  onTicketChange,
}: RefundDetailsProps) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { isHVL } = useHVL();
  const { enableETicketRefundAdminFee, enableDayTicketsAdminFee } = useFeatureFlags();
  const { config, utnDetails } = useSelector(getRefundDetails);
  const reason = useSelector(getRefundRequestReason);
  const figures = useSelector(getRefundRequestSummary);
  const orderToRefund = useSelector(getOrderToRefund) ?? order;
  const isUnsettled = useSelector(getIsRefundUnsettled);
  const reasons = useSelector(
    createGetRefundUniqueReasonsSelector({
      hasSeasonTrip: order.hasSeasonTrip(),
      isHVL,
      isETicketOrder: order.isETicket(),
      enableETicketRefundAdminFee,
      enableDayTicketsAdminFee,
    }),
  );

  const isFeeApplied = isHVL && reason?.code === RefundReasons.UNUSED_TICKETS;
  const selectTicket =
    (fare: FareOrder): SelectTicket =>
    (ticket, isSelected) =>
      onTicketChange(fare, ticket, isSelected, isFeeApplied);

  return (
    <>
      <RefundRequestSummary
        ref={ref}
        isLoading={isLoading}
        isRefunded={isRefunded}
        isUnsettled={isUnsettled}
        onSubmit={onSubmit}
        onCheck={onCheck}
        onErrorPress={onErrorPress}
        onSuccessPress={onSuccessPress}
      >
        <Summary type="confirm" figures={figures} order={orderToRefund} />
      </RefundRequestSummary>
      <SelectModal
        fieldLabel={formatMessage('menuScreen.refunds.details.reason')}
        inputTriggerPlaceholder={formatMessage('menuScreen.refunds.details.reason.selection.title')}
        options={reasons.map((offered) => ({
          value: offered.code,
          label: offered.name,
          reason: offered,
        }))}
        value={reason?.code}
        onSelect={(_, option) => dispatch(changeReason(option.reason))}
        testId="REFUND_DAY_SELECT_REASON"
      />
      {reason && !reason.availableOnline() && <InvalidRefundReason order={order} />}
      {reason?.availableOnline() && (
        <RefundTrips
          trips={order.trips}
          refundValidityDays={config?.refundValidityDays ?? 0}
          utnDetails={utnDetails}
          selectedReason={reason}
          selectTicket={selectTicket}
        />
      )}
      {reason?.availableOnline() && order.canRefundOnline() && !order.isRefundsLocked && (
        <Application openModal={openModal} />
      )}
    </>
  );
};

/** What the chosen tickets are worth, and the button to ask for their refund. */
const Application = ({ openModal }: { openModal: () => void }) => {
  const formatMessage = useFormatMessage();
  const figures = useSelector(getRefundRequestSummary);
  const error = useSelector(getRefundValidationError);
  const tickets = useSelector(getRefundRequestSelectedTickets);
  const isValid = useSelector(getRefundIsValidRequest);
  return (
    <>
      <Summary type="calculation" figures={figures} error={error} ticketsCount={tickets.length} />
      {!error && (
        <PrimaryButton disabled={!isValid} onPress={openModal} testId="REFUNDS_DAY_APPLY_BUTTON">
          {formatMessage('menuScreen.refunds.summary.button.apply')}
        </PrimaryButton>
      )}
    </>
  );
};
