import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BodyText } from '@/components/text/presets';
import { useIsCramped } from '@/components/text/useIsCramped';
import { ChangeoverPaymentType } from '@/config/changeovers';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import type { ChangeoverRefundCalculationItem } from '../changeoverRecords';
import { usePaymentInfo } from './usePaymentInfo';

interface RefundCalculationDetailsProps {
  refundCalculations: readonly ChangeoverRefundCalculationItem[];
  style?: StyleProp<ViewStyle>;
}

/** Where the money of a refund goes. */
export const RefundCalculationDetails = ({
  refundCalculations,
  style,
}: RefundCalculationDetailsProps) => (
  <View style={style}>
    {refundCalculations.map((line, index) => (
      <RefundCalculationDetailsItem
        key={line.uniqueKey}
        refundCalculation={line}
        indexSR={index}
        countSR={refundCalculations.length}
      />
    ))}
  </View>
);

const { VOUCHER, HOSTED_CARD, CARD, APPLE_PAY, GOOGLE_PAY } = ChangeoverPaymentType;
const typesWithCard: readonly ChangeoverPaymentType[] = [HOSTED_CARD, CARD, APPLE_PAY, GOOGLE_PAY];

interface RefundCalculationDetailsItemProps {
  refundCalculation: ChangeoverRefundCalculationItem;
  /** Its position, from 0. */
  indexSR: number;
  countSR: number;
}

const RefundCalculationDetailsItem = ({
  refundCalculation,
  indexSR,
  countSR,
}: RefundCalculationDetailsItemProps) => {
  const formatMessage = useFormatMessage();
  const isCramped = useIsCramped();
  const { type, cardType, accountEmail, amountToRefund } = refundCalculation;
  const { lastFour, hiddenPan, CardTypeImage, PaymentMethodImage } =
    usePaymentInfo(refundCalculation);
  const isVoucher = type === VOUCHER;
  const amount = getFormattedPrice(amountToRefund);
  return (
    <Row
      accessible
      role="group"
      aria-label={formatMessage('changeover.options.payment.refundDestination.sr', {
        isVoucher,
        type: type === HOSTED_CARD ? CARD : type,
        withAccount: Boolean(accountEmail),
        accountEmail,
        withCard: typesWithCard.includes(type),
        cardType,
        lastFour,
        index: indexSR + 1,
        count: countSR,
        amount,
      })}
      $isFirst={indexSR === 0}
    >
      {PaymentMethodImage ? (
        <PaymentMethodImage resizeMode="contain" style={{ width: 42, height: 24 }} />
      ) : (
        CardTypeImage && <CardTypeImage resizeMode="contain" style={{ width: 24, height: 24 }} />
      )}
      {/* The last digits tell one card from another. */}
      <Destination numberOfLines={isCramped ? undefined : 1}>
        {isVoucher
          ? formatMessage('changeover.options.payment.refundDestination.eVouchers')
          : (hiddenPan ?? accountEmail)}
      </Destination>
      <BodyText>{amount}</BodyText>
    </Row>
  );
};

const Row = styled.View<{ $isFirst: boolean }>(({ theme, $isFirst }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  marginTop: $isFirst ? 0 : theme.margins.sm,
}));

const Destination = styled(BodyText)({ flex: 1 });
