import { BannerPanel } from '@/components/status/BannerPanel';
import { TypeScaleKey } from '@/components/text/typesScale';
import { BannerState } from '@/config/home';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useTheme } from '@/theme/ThemeProvider';
import { ConfirmSummary } from '../ConfirmSummary';
import { AmountRow, RefundCard, ViewItemBorder } from '../refundElements';
import type { RefundSummary } from '../refundFigures';

type SummaryProps = { figures: RefundSummary } & (
  | { type: 'confirm'; order: Order }
  | { type: 'calculation'; error: MessageId | null; ticketsCount: number }
);

const texts = 'menuScreen.refunds.summary';

/** What a refund is worth: while tickets are chosen, and once more for the confirmation. */
export const Summary = ({ figures, ...rest }: SummaryProps) => {
  const formatMessage = useFormatMessage();
  const { enableBookingFeeRefunds } = useFeatureFlags();
  const { title } = useTheme().semantic.text;
  const { subTotal, fee, bookingFee, total, amount, voucherAmount } = figures;
  return (
    <>
      <RefundCard>
        <AmountRow
          label={formatMessage(`${texts}.subTotal`)}
          amount={subTotal}
          variant={TypeScaleKey.titleMedium}
          testId="REFUNDS_DAY_SUMMARY_SUB_TOTAL"
        />
        {fee !== 0 && (
          <AmountRow
            label={formatMessage(`${texts}.administrationFee`)}
            amount={fee}
            testId="REFUNDS_DAY_SUMMARY_ADMIN_FEE"
          />
        )}
        {enableBookingFeeRefunds && (
          <AmountRow
            label={formatMessage(`${texts}.bookingFee`)}
            amount={bookingFee}
            testId="REFUNDS_DAY_SUMMARY_BOOKING_FEE"
          />
        )}
        <ViewItemBorder />
        {rest.type === 'confirm' && (
          <>
            <ConfirmSummary order={rest.order} amount={amount} voucherAmount={voucherAmount} />
            <ViewItemBorder />
          </>
        )}
        <AmountRow
          label={formatMessage(`${texts}.total`)}
          amount={Math.max(total, 0)}
          variant={TypeScaleKey.titleLarge}
          color={title}
          testId="REFUNDS_DAY_SUMMARY_TOTAL"
        />
      </RefundCard>
      {rest.type === 'calculation' && rest.error && (
        <BannerPanel
          withoutIcon
          bannerState={BannerState.ATTENTION}
          title={formatMessage(rest.error, { count: rest.ticketsCount })}
          testId={`REFUNDS_DAY_SUMMARY_ERROR_${rest.error}`}
        />
      )}
    </>
  );
};
