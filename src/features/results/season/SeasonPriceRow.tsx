/*
 * Shows a season fare as one pressable row, with its class and price per day on the left and the
 * total price with any discount on the right. The fare itself says whether it is first class, and
 * that one answer selects the colour, the visible class name and the wording for screen readers.
 */
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import DiscountPrice from '../fares/DiscountPrice';
import { PriceChip } from '../fares/PriceChip';
import type { SeasonTicket } from './SeasonTicket';
import { PerDay, Pill, PillText } from './seasonElements';

interface SeasonPriceRowProps {
  fare: SeasonTicket;
  onPress: () => void;
}

/** The price for one class; a press buys the ticket. */
export const SeasonPriceRow = ({ fare, onPress }: SeasonPriceRowProps) => {
  const formatMessage = useFormatMessage();
  const classColours = useTheme().semantic.background.badge.class;
  const isFirstClass = fare.isFirstClass();
  // Used for the class badge and the price per day alike, so that the two are seen to belong
  // together.
  const colour = isFirstClass ? classColours.first : classColours.standard;
  const { discountName, originalTotalPrice, totalPrice, tickets, bestValueInfo } = fare;

  return (
    <Row
      role="button"
      aria-label={formatMessage(
        isFirstClass
          ? 'planScreen.results.seasonServiceCard.priceInfo.1st.sr'
          : 'planScreen.results.seasonServiceCard.priceInfo.std.sr',
        {
          price: getFormattedPrice(totalPrice),
          pricePerDay: getFormattedPrice(bestValueInfo?.costPerDay),
        },
      )}
      onPress={onPress}
    >
      <Badges>
        <Pill $color={colour}>
          <PillText>
            {formatMessage(
              isFirstClass
                ? 'planScreen.results.season.class.1st'
                : 'planScreen.results.season.class.std',
            )}
          </PillText>
        </Pill>
        <PerDay price={bestValueInfo?.costPerDay} color={colour} />
      </Badges>
      <Price>
        <PriceChip price={totalPrice} />
        <DiscountPrice {...{ discountName, originalTotalPrice, totalPrice, tickets }} />
      </Price>
    </Row>
  );
};

/**
 * Wraps when badges and price do not fit side by side, as with a narrow screen or enlarged text.
 */
const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
  alignContent: 'center',
  minHeight: 44,
}));

const Badges = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.xs1,
}));

/**
 * The automatic margin pushes the price to the right edge, also after it has wrapped onto a line
 * of its own.
 */
const Price = styled.View({ flexShrink: 1, marginLeft: 'auto', alignItems: 'flex-end' });
