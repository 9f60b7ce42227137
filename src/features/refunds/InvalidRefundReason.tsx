import { BannerPanel } from '@/components/status/BannerPanel';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { BannerState } from '@/config/home';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { InfoPanel, RefundPageLink } from './refundElements';

const texts = 'menuScreen.refunds.details.blockedRefunds.exception';

const explain = (order: Order) => {
  const isToCollect = order.isCollectAtStation() && !order.isCollected();
  const reasons: readonly (readonly [MessageId, boolean | undefined])[] = [
    [`${texts}.alreadyCollected`, order.isCollected()],
    [`${texts}.unavailable`, isToCollect && !order.hasRefundableTicket()],
    [`${texts}.nonRefundablePayment`, isToCollect && !order.hasRefundablePaymentType()],
    [`${texts}.online.description`, order.isRefundsLocked],
  ];
  return reasons.filter(([, holds]) => holds).map(([id]) => id);
};

/** Why an order cannot be refunded online, and where to ask for the refund instead. */
export const InvalidRefundReason = ({ order }: { order: Order }) => {
  const formatMessage = useFormatMessage();
  return (
    <InfoPanel testID="REFUNDS_INVALID_REASON">
      <BannerPanel
        bannerState={BannerState.INFO}
        title={formatMessage(`${texts}.online.message`)}
      />
      {explain(order).map((id) => (
        <BodyText key={id}>{formatMessage(id)}</BodyText>
      ))}
      {order.canRefundOffline() && !order.isRefundsLocked && <RefundForms />}
    </InfoPanel>
  );
};

/** The sentences already end with the words of their link. */
const cutEnd = (sentence: string, end: string) =>
  sentence.endsWith(end) ? sentence.slice(0, -end.length) : `${sentence} `;

const RefundForms = () => {
  const formatMessage = useFormatMessage();
  const { isKelvora, refundUrl, smartcardRefundUrl, eTicketRefundsUrl, paperTicketRefundsUrl } =
    useConfig();
  if (!isKelvora) {
    return (
      <RefundPageLink
        before={formatMessage(`${texts}.manualRefund.beforeLink`)}
        link={formatMessage(`${texts}.manualRefund.link`)}
        after={` ${formatMessage(`${texts}.manualRefund.afterLink`)}`}
        url={refundUrl}
      />
    );
  }
  const link = formatMessage(`${texts}.reason.sentenceEnd`).trim();
  const forms = [
    ['smartcard', smartcardRefundUrl],
    ['eTicket', eTicketRefundsUrl],
    ['paperTicket', paperTicketRefundsUrl],
  ] as const;
  return forms.map(([kind, url]) => (
    <RefundPageLink
      key={kind}
      hasBullet
      before={cutEnd(formatMessage(`${texts}.reason.${kind}`).trim(), link)}
      link={link}
      url={url}
    />
  ));
};
