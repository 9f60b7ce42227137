import { useFontScale } from '@/components/text/useFontScale';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Fare } from '@/model/journeyPlan/Fare';
import { styled } from '@/theme/styled';
import DiscountPrice from '../fares/DiscountPrice';
import { getFareRailcards, hasGroupDiscount } from '../fares/fareRailcards';
import { OverallPrice } from '../fares/OverallPrice';
import { PriceChip } from '../fares/PriceChip';

interface CardPriceProps {
  fare: Fare;
  /** The fare chosen for the outward journey. */
  outwardFare?: Fare;
  /** Whether the outward fare includes this journey back. */
  isCovered: boolean;
  /** The price of both journeys in pence, if it is to be shown. */
  overallPrice?: number;
  isBookable: boolean;
  isDisabled: boolean;
  isDiscountShown: boolean;
}

/** The price of the service. One that cannot be booked shows its discount at most. */
export const CardPrice = ({
  fare,
  outwardFare,
  isCovered,
  overallPrice,
  isBookable,
  isDisabled,
  isDiscountShown,
}: CardPriceProps) => {
  const formatMessage = useFormatMessage();
  const { fontScale } = useFontScale();
  const { discountName, originalTotalPrice, totalPrice, tickets } = fare;
  return (
    <Column $fontScale={Math.max(fontScale, 1)}>
      {isBookable && (
        <PriceChip price={totalPrice} isIncluded={isCovered} isDisabled={isDisabled} />
      )}
      {isDiscountShown && (
        <DiscountPrice
          {...{ discountName, originalTotalPrice, totalPrice, tickets, isDisabled }}
          isGroupDiscountApplied={hasGroupDiscount(tickets)}
          isRailcardDiscountAvailable={
            !outwardFare || getFareRailcards(outwardFare.tickets).length > 0
          }
        />
      )}
      {isBookable && Boolean(overallPrice) && (
        <OverallPrice
          label={formatMessage(
            outwardFare
              ? 'planScreen.results.returnPrice.inward'
              : 'planScreen.results.returnPrice.outward',
          )}
          price={overallPrice ?? 0}
          isTotal={outwardFare !== undefined}
        />
      )}
    </Column>
  );
};

/** Wide enough for the price of both journeys on one line. */
const Column = styled.View<{ $fontScale: number }>(({ $fontScale }) => ({
  maxWidth: 160 * $fontScale,
  marginLeft: 'auto',
  alignItems: 'flex-end',
}));
