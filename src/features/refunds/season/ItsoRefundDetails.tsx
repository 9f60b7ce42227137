import { type Ref, useEffect, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BannerPanel } from '@/components/status/BannerPanel';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useSelector } from '@/store/hooks';
import { ConfirmSummary } from '../ConfirmSummary';
import { InvalidRefundReason } from '../InvalidRefundReason';
import type { RefundSheetHandle } from '../RefundSheet';
import { RefundsMoreInformationLink } from '../RefundsMoreInformationLink';
import {
  getOrderToRefund,
  getRefundDetailsItsoOrderFare,
  getRefundIsValidRequest,
  getRefundRequestSelectedTickets,
  getRefundRequestSummary,
  getRefundValidationError,
} from '../refundSelectors';
import type { OnTicketChange } from '../useTicketChange';
import { ItsoRefundChecks } from './ItsoRefundChecks';
import { ItsoRefundMultiSmartcardDetails, useSeasonOrder } from './ItsoRefundMultiSmartcardDetails';
import { ItsoRefundRequestSummary } from './ItsoRefundRequestSummary';
import { ItsoRefundSummary } from './ItsoRefundSummary';
import { ItsoRefundTicket } from './ItsoTicketDetails';

interface ItsoRefundDetailsProps {
  ref?: Ref<RefundSheetHandle>;
  order: Order;
  isLoading: boolean;
  openModal: () => void;
  onSubmit: () => void;
  onCheck: () => void;
  onTicketChange: OnTicketChange;
}

const useIsSeasonRefundedOnline = (order: Order) => {
  const flags = useFeatureFlags();
  return (
    flags.enableAppRefunds &&
    flags.enableItsoSeasonRefunds &&
    (!order.isQorb() || flags.enableQorbsRefunds) &&
    !order.hasAmazonPayment() &&
    (!order.isMultiSmartcard() || flags.enableSmartcardAssociations) &&
    !order.isFullRefund
  );
};

/** The refund of season tickets on a smartcard or Qorb. */
export const ItsoRefundDetails = (props: ItsoRefundDetailsProps) => (
  <>
    {useIsSeasonRefundedOnline(props.order) ? (
      <RefundForm {...props} />
    ) : (
      <InvalidRefundReason order={props.order} />
    )}
    <RefundsMoreInformationLink isItso />
  </>
);

/** Chooses the only ticket for the customer. */
const useTicketChosen = (isChoice: boolean, onTicketChange: OnTicketChange) => {
  const fare = useSelector(getRefundDetailsItsoOrderFare);
  const [ticket] = fare?.tickets ?? [];
  const isChosen = useSelector(getRefundRequestSelectedTickets).some(({ id }) => id === ticket?.id);
  useEffect(() => {
    if (fare && ticket && !isChoice && !isChosen) {
      onTicketChange(fare, ticket, true);
    }
  }, [fare, ticket, isChoice, isChosen, onTicketChange]);
};

const RefundForm = ({
  ref,
  order,
  isLoading,
  openModal,
  onSubmit,
  onCheck,
  onTicketChange,
}: ItsoRefundDetailsProps) => {
  const kind = useSeasonOrder(order);
  const figures = useSelector(getRefundRequestSummary);
  const orderToRefund = useSelector(getOrderToRefund) ?? order;
  useTicketChosen(kind.isMultiSmartcardOrder, onTicketChange);
  return (
    <>
      <ItsoRefundRequestSummary
        ref={ref}
        order={order}
        isLoading={isLoading}
        isMultiSmartcardOrder={kind.isMultiSmartcardOrder}
        onSubmit={onSubmit}
        onCheck={onCheck}
      >
        <ItsoRefundSummary {...figures} {...kind} useSubTotalLabel>
          <ConfirmSummary order={orderToRefund} {...figures} />
        </ItsoRefundSummary>
      </ItsoRefundRequestSummary>
      {kind.isMultiSmartcardOrder ? (
        <ItsoRefundMultiSmartcardDetails order={order} onTicketChange={onTicketChange} />
      ) : (
        <ItsoRefundTicket order={order}>
          <ItsoRefundSummary {...figures} {...kind} />
        </ItsoRefundTicket>
      )}
      {!order.isRefundsLocked && <Application openModal={openModal} />}
    </>
  );
};

/** What the customer has to agree to, and the button to ask for the refund. */
const Application = ({ openModal }: { openModal: () => void }) => {
  const formatMessage = useFormatMessage();
  const [isChecked, setIsChecked] = useState(false);
  const error = useSelector(getRefundValidationError);
  const isValid = useSelector(getRefundIsValidRequest);
  const count = useSelector(getRefundRequestSelectedTickets).length;
  if (error) {
    return (
      <BannerPanel
        withoutIcon
        bannerState={BannerState.ATTENTION}
        title={formatMessage(error, { count })}
      />
    );
  }
  return (
    <>
      <ItsoRefundChecks isChecked={isChecked} onChange={setIsChecked} />
      <PrimaryButton disabled={!isChecked || !isValid} onPress={openModal}>
        {formatMessage('menuScreen.refunds.summary.button.apply')}
      </PrimaryButton>
    </>
  );
};
