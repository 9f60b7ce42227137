import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { API_FORMAT } from '@/config/dates';
import { SummaryBox, SummaryText } from '@/features/payment/summary/summaryElements';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import type { CustomerDRC } from '../railcardRecords';

const getValidity = (railcard: CustomerDRC | null) =>
  railcard?.validUntil
    ? new ServiceTime(railcard.validUntil, API_FORMAT).format('dd MMM yyyy')
    : '';

interface DRCOrderSummaryProps {
  /** Whether the railcard is still being made. */
  isLoading: boolean;
  railcard: CustomerDRC | null;
}

/** The railcard as the back end has made it. */
export const DRCOrderSummary = ({ isLoading, railcard }: DRCOrderSummaryProps) => {
  const formatMessage = useFormatMessage();
  const isCramped = useIsCramped();
  const rows: readonly (readonly [MessageId, string | null | undefined, boolean?])[] = [
    ['drc.payment.summary.firstName', railcard?.primaryFirstName],
    ['drc.payment.summary.surname', railcard?.primaryLastName],
    ['drc.payment.summary.secondaryFirstName', railcard?.secondaryFirstName, true],
    ['drc.payment.summary.secondarySurname', railcard?.secondaryLastName, true],
    ['drc.payment.summary.railcard', railcard?.railcardName],
    ['drc.payment.summary.validUntil', isLoading ? '' : getValidity(railcard)],
  ];
  return (
    <SummaryBox>
      <SummaryText $isStrong>{formatMessage('drc.payment.railcardDetails')}</SummaryText>
      {rows
        .filter(([, value, isOptional]) => value || !isOptional)
        .map(([id, value]) => {
          const label = `${formatMessage(id)}:`;
          return (
            <Row key={id} accessible $isStacked={isCramped}>
              <Label $isStacked={isCramped}>{label}</Label>
              <Value $isStacked={isCramped}>{value}</Value>
            </Row>
          );
        })}
    </SummaryBox>
  );
};

const Row = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) =>
  $isStacked ? {} : { flexDirection: 'row', gap: theme.margins.sm },
);

const Label = styled(SummaryText)<{ $isStacked: boolean }>(({ $isStacked }) =>
  $isStacked ? {} : { flexBasis: 140, flexShrink: 1 },
);

const Value = styled(BaseText)<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flex: $isStacked ? undefined : 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm5,
  fontWeight: 700,
}));
