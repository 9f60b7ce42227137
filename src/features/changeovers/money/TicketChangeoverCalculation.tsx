import type { StyleProp, ViewStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import type { ChangeoverCalculation } from '../changeoverRecords';
import { settle } from './settlingRule';

type TicketChangeoverCalculationProps = Partial<ChangeoverCalculation> & {
  /** In pence. */
  adminFee?: number;
  style?: StyleProp<ViewStyle>;
};

/** How the price of a changeover comes about. */
export const TicketChangeoverCalculation = ({
  originalSeasonTicketPrice,
  newSeasonTicketPrice,
  daysRemaining,
  credit,
  amountDue,
  payDifference,
  adminFee,
  style,
}: TicketChangeoverCalculationProps) => {
  const formatMessage = useFormatMessage();
  const { isRefund, amount } = settle({ difference: payDifference, adminFee });
  const label = (row: RowName) =>
    formatMessage(`changeover.options.results.calculation.label.${row}`);
  return (
    <Table
      accessible
      role="group"
      aria-label={formatMessage('changeover.options.results.ticket.calculation.table.sr', {
        originSeasonTicket: getFormattedPrice(originalSeasonTicketPrice),
        newSeasonTicket: getFormattedPrice(newSeasonTicketPrice),
        daysRemaining,
        credit: getFormattedPrice(credit),
        amountDue: getFormattedPrice(amountDue),
        isRefund,
        totalAmount: getFormattedPrice(amount),
      })}
      style={style}
    >
      <Row
        label={label('originalSeasonTicketPrice')}
        value={getFormattedPrice(originalSeasonTicketPrice)}
      />
      <Row label={label('newSeasonTicketPrice')} value={getFormattedPrice(newSeasonTicketPrice)} />
      <Line />
      <Row label={label('daysRemaining')} value={`${daysRemaining ?? ''}`} />
      <Line />
      <Row label={label('credit')} value={getFormattedPrice(credit)} />
      <Row label={label('amountDue')} value={getFormattedPrice(amountDue)} />
      {typeof adminFee === 'number' && (
        <Row label={label('adminFee')} value={getFormattedPrice(adminFee)} />
      )}
      <Line />
      <Row
        isTotal
        label={formatMessage('changeover.options.results.calculation.label.totalAmount', {
          isRefund,
        })}
        value={getFormattedPrice(amount)}
      />
    </Table>
  );
};

type RowName =
  | 'originalSeasonTicketPrice'
  | 'newSeasonTicketPrice'
  | 'daysRemaining'
  | 'credit'
  | 'amountDue'
  | 'adminFee';

interface RowProps {
  label: string;
  value: string;
  isTotal?: boolean;
}

const Row = ({ label, value, isTotal = false }: RowProps) => (
  <RowFrame aria-hidden>
    <Text $isTotal={isTotal} style={{ flex: 1 }}>
      {label}
    </Text>
    <Text $isTotal={isTotal} style={{ flexShrink: 0, minWidth: '33%', textAlign: 'right' }}>
      {value}
    </Text>
  </RowFrame>
);

const Table = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

const Line = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

const RowFrame = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Text = styled(BaseText)<{ $isTotal: boolean }>(({ theme, $isTotal }) => ({
  color: $isTotal ? theme.semantic.text.title : theme.semantic.text.primary,
  fontSize: $isTotal ? theme.fontSizes.md2 : theme.fontSizes.md,
  fontWeight: $isTotal ? 700 : 400,
}));
