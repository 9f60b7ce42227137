import { useRef, useState } from 'react';
import { DateTimePicker, type DateTimePickerHandle } from '@/components/forms/DateTimePicker';
import { CardText } from '@/components/tickets/cardElements';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addDaysToDate, getNowDate } from '@/model/londonTime';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { navigate } from '@/services/navigation';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { InfoCircle } from '@/theme/icons/alerts';
import { Refund, Reorder } from '@/theme/icons/payment';
import { Ticket } from '@/theme/icons/tabs';
import { Calendar } from '@/theme/icons/time';
import { styled } from '@/theme/styled';
import type { useQorbsDetails } from '../useQorbsDetails';
import { type CardOption, CardOptions } from './CardOptions';
import { openOrderDetails, openRefund } from './openFromCard';
import { getQorbOptions, type QorbOption } from './qorbActions';

/** How far back a day's coupons can be had for a claim. */
const COUPON_DAYS = 28;

interface QorbOptionsProps {
  qorb: QorbRecord;
  details: ReturnType<typeof useQorbsDetails>;
  reorderText: string;
  onReorder: () => void;
  isConfirmationPage: boolean;
}

export const QorbOptions = ({
  qorb,
  details,
  reorderText,
  onReorder,
  isConfirmationPage,
}: QorbOptionsProps) => {
  const formatMessage = useFormatMessage();
  const { enableQorbChangeovers } = useFeatureFlags();
  const couponDay = useRef<DateTimePickerHandle>(null);
  const [today, setToday] = useState(getNowDate);
  const [arePassesShown, setArePassesShown] = useState(false);

  const rows: Readonly<Record<QorbOption, CardOption>> = {
    orderDetails: {
      text: formatMessage('qorbs.orderDetails'),
      Icon: InfoCircle,
      onPress: () => {
        sendEvent(AnalyticsContentTypes.QORB, EventsAnalytics.QORB_WALLET_ORDER_DETAILS);
        openOrderDetails(qorb.orderId);
      },
    },
    refund: {
      text: formatMessage('tickets.refund'),
      Icon: Refund,
      onPress: () => openRefund(qorb.orderId),
    },
    delayRepay: {
      text: formatMessage('tickets.delayRepay'),
      Icon: Refund,
      onPress: navigateToDRClaim,
    },
    delayRepayCoupons: {
      text: formatMessage('qorbs.delayRepay'),
      spokenText: formatMessage('qorbs.delayRepay.sr'),
      Icon: Refund,
      onPress: () => couponDay.current?.open(),
    },
    reorder: {
      text: reorderText,
      Icon: Reorder,
      hasCaret: !details.isRoversAndRangers,
      onPress: onReorder,
    },
    changeover: {
      text: formatMessage('qorbs.changeover'),
      Icon: Ticket,
      onPress: () =>
        navigate(Routes.TICKETS, {
          screen: Routes.CHANGEOVERS_NAVIGATION,
          params: {
            screen: Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY,
            initial: true,
            params: { currentTicket: qorb },
          },
        }),
    },
    activatedPasses: {
      text: formatMessage('qorbs.ticketItem.activatedPasses'),
      Icon: Calendar,
      onPress: () => setArePassesShown(!arePassesShown),
      isOpen: arePassesShown,
      below: <ActivatedPasses activations={qorb.flexiActivations} />,
    },
  };

  return (
    <>
      <CardOptions
        options={getQorbOptions(qorb, details, enableQorbChangeovers).map((option) => rows[option])}
        isConfirmationPage={isConfirmationPage}
      />
      <DateTimePicker
        ref={couponDay}
        mode="date"
        title={formatMessage('forms.datepicker.header')}
        value={{ selectedDate: today }}
        minimumDate={addDaysToDate(today, -COUPON_DAYS)}
        maximumDate={today}
        onDateTimePickerOpen={() => setToday(getNowDate())}
        onConfirm={({ selectedDate }) =>
          navigate(Routes.TICKETS, {
            screen: Routes.TICKETS_COUPONS_LIST,
            params: { ticket: qorb, delayRepayDate: ServiceTime.fromDate(selectedDate, true) },
          })
        }
      />
    </>
  );
};

const ActivatedPasses = ({
  activations = [],
}: {
  activations?: QorbRecord['flexiActivations'];
}) => {
  const formatMessage = useFormatMessage();
  if (activations.length === 0) {
    return <CardText>{formatMessage('qorbs.ticketItem.noActivations')}</CardText>;
  }
  return (
    <Passes>
      <CardText>{formatMessage('qorbs.ticketItem.activatedPassesTitle')}</CardText>
      {activations.map(({ validFromDate }) => {
        const start = new ServiceTime(validFromDate);
        return (
          <CardText key={start.getTimestamp()}>
            {formatMessage('qorbs.ticketItem.activatedPassItem', {
              date: start.formatLongDate(),
              time: start.formatTime(),
            })}
          </CardText>
        );
      })}
    </Passes>
  );
};

const Passes = styled.View(({ theme }) => ({ gap: theme.margins.xs }));
