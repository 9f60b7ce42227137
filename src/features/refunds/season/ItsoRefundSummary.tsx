import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActionModal } from '@/components/modals/ActionModal';
import { TypeScaleKey } from '@/components/text/typesScale';
import { VariantText } from '@/components/text/VariantText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { InfoCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { AmountRow, useFormatAmount, ViewItemBorder } from '../refundElements';

const labels = 'menuScreen.refunds.ticket.itsoSummary.label';

interface ItsoRefundSummaryProps {
  /** In pence, as are the other amounts. Those that are missing are not shown. */
  subTotal?: number;
  totalUsed?: number;
  /** The same for one ticket of several. */
  valueUsed?: number;
  fee?: number;
  bookingFee?: number;
  /** The days or passes used. */
  durationUsed?: number;
  total?: number;
  useSubTotalLabel?: boolean;
  useAvailableForRefund?: boolean;
  isMultiSmartcardOrder?: boolean;
  hasFlexiFare?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shown above the total. */
  children?: ReactNode;
}

/** What was paid and used of season tickets, and what is left to refund. */
export const ItsoRefundSummary = ({
  subTotal = 0,
  totalUsed,
  valueUsed,
  fee,
  bookingFee,
  durationUsed,
  total = 0,
  useSubTotalLabel = false,
  useAvailableForRefund = false,
  isMultiSmartcardOrder = false,
  hasFlexiFare = false,
  style,
  children,
}: ItsoRefundSummaryProps) => {
  const formatMessage = useFormatMessage();
  const { enableSeasonRefundsZeroAdminFee, enableBookingFeeRefunds } = useFeatureFlags();
  const isFeeShown = fee !== undefined && (fee > 0 || enableSeasonRefundsZeroAdminFee);
  const texts = 'menuScreen.refunds.summary';
  return (
    <Rows style={style}>
      <AmountRow
        label={formatMessage(useSubTotalLabel ? `${texts}.subTotal` : `${labels}.totalPaid`)}
        amount={subTotal}
      />
      {!isMultiSmartcardOrder && totalUsed !== undefined && (
        <AmountRow label={formatMessage(`${labels}.totalUsed`)} amount={totalUsed} />
      )}
      {(totalUsed ?? valueUsed) !== undefined && <ValueUsed amount={totalUsed || valueUsed || 0} />}
      {hasFlexiFare && durationUsed !== undefined && (
        <AmountRow label={formatMessage(`${labels}.durationUsed`)} amount={`${durationUsed}`} />
      )}
      {isFeeShown && <AmountRow label={formatMessage(`${labels}.fee`)} amount={fee} />}
      {enableBookingFeeRefunds && bookingFee !== undefined && (
        <AmountRow label={formatMessage(`${labels}.bookingFee`)} amount={bookingFee} />
      )}
      <ViewItemBorder />
      {children && (
        <>
          {children}
          <ViewItemBorder />
        </>
      )}
      <AmountRow
        label={formatMessage(
          useAvailableForRefund ? `${texts}.availableForRefund` : `${texts}.total`,
        )}
        amount={Math.max(total, 0)}
        variant={useAvailableForRefund ? TypeScaleKey.titleMedium : TypeScaleKey.titleLarge}
        color={useTheme().semantic.text.title}
      />
    </Rows>
  );
};

/** Some brands explain on a web page how the value is worked out. */
const ValueUsed = ({ amount }: { amount: number }) => {
  const label = useFormatMessage()(`${labels}.valueUsed`);
  const formatAmount = useFormatAmount();
  const { enableSeasonRefundsMoreInfo } = useFeatureFlags();
  const { smartcardRefundInformationUrl: url } = useConfig();
  const { primary } = useTheme().semantic.icon;
  return (
    <Row>
      <VariantText variant="bodyMedium">{label}</VariantText>
      {enableSeasonRefundsMoreInfo && (
        <ActionModal
          accessibilityLabel={label}
          accessibilityHintUrl={url}
          onAgree={() => openUrl(url)}
        >
          <InfoCircle width={20} height={20} color={primary} />
        </ActionModal>
      )}
      <Value variant="titleMedium">{formatAmount(amount)}</Value>
    </Row>
  );
};

const Rows = styled.View(({ theme }) => ({ gap: theme.margins.sm2 }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Value = styled(VariantText)({ marginLeft: 'auto' });
