/*
 * Shows what a fare cost before its discount, with a label or a railcard icon as the reason. Three
 * possible reasons are counted first: a group, a railcard and a named promotion. The count decides
 * the form: a lone railcard gets an icon, another lone reason its own name, and anything else a
 * general label. Nothing is rendered if the price has not changed.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareTicket } from '@/model/journeyPlan/Fare';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { getFareRailcards, hasRailcardDiscount } from './fareRailcards';

interface DiscountPriceProps {
  /** In pence. */
  originalTotalPrice?: number;
  /**
   * Also in pence; it is compared with the original price but not shown here.
   */
  totalPrice?: number;
  tickets?: readonly FareTicket[];
  discountName?: string;
  isGroupDiscountApplied?: boolean;
  /** False if the outward fare was chosen without a railcard. */
  isRailcardDiscountAvailable?: boolean;
  isDisabled?: boolean;
  /**
   * Turning this off removes the icon only: a lone railcard still gets no label.
   */
  isRailCardIcon?: boolean;
  /**
   * Hides just the general label. A lone promotion or group discount is still named.
   */
  isLabelHidden?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The original price struck through, and the name of the discount. */
const DiscountPrice = ({
  originalTotalPrice,
  totalPrice,
  tickets,
  discountName,
  isGroupDiscountApplied = false,
  isRailcardDiscountAvailable = true,
  isDisabled = false,
  isRailCardIcon = true,
  isLabelHidden = false,
  containerStyles,
}: DiscountPriceProps) => {
  const formatMessage = useFormatMessage();
  const railcards = getFareRailcards(tickets);
  const isRailcardApplied = hasRailcardDiscount(tickets);
  // A railcard together with 'Summer Saver' gives 2, so neither is named and the label is the
  // general one. `Boolean` also drops an empty or missing name.
  const reasons = [isGroupDiscountApplied, isRailcardApplied, discountName].filter(Boolean).length;
  const isRailcardAlone = isRailcardApplied && reasons === 1;

  // A missing original price and one of 0 both mean that there is no discount to show.
  const isDiscounted = Boolean(originalTotalPrice) && originalTotalPrice !== totalPrice;
  // An unavailable railcard hides the price only if it is the sole reason; with a promotion beside
  // it the price stays.
  if (!isDiscounted || (isRailcardAlone && !isRailcardDiscountAvailable)) {
    return null;
  }

  // A count of 0 also ends in the general label: the price differs but no reason is known.
  const getLabel = () => {
    if (reasons === 1 && discountName) return discountName;
    if (reasons === 1 && isGroupDiscountApplied) {
      return formatMessage('planScreen.booking.journey.groupSaveDiscounted');
    }
    return isLabelHidden ? '' : formatMessage('planScreen.booking.journey.discounted');
  };
  const label = isRailcardAlone ? '' : getLabel();
  // Several different railcards still share one icon, labelled with the first one's name, but it
  // is slightly smaller and the row is underlined.
  const isOneRailcard = isRailcardAlone && railcards.length === 1;

  return (
    <Block $isDisabled={isDisabled} style={containerStyles}>
      {label !== '' && <Label>{label}</Label>}
      <Row $isUnderlined={!isOneRailcard}>
        {isRailcardAlone && isRailCardIcon && (
          <RailcardIcon railcard={{ label: railcards[0]?.name }} width={isOneRailcard ? 20 : 18} />
        )}
        <OldPrice>{getFormattedPrice(originalTotalPrice)}</OldPrice>
      </Row>
    </Block>
  );
};

export default DiscountPrice;

const Block = styled.View<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  alignItems: 'flex-end',
  alignSelf: 'flex-end',
  marginTop: theme.margins.xs,
  opacity: $isDisabled ? 0.5 : 1,
}));

/**
 * The underline is a border as thin as the screen can draw, and a width of 0 removes it.
 */
const Row = styled.View<{ $isUnderlined: boolean }>(({ theme, $isUnderlined }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  borderBottomWidth: $isUnderlined ? StyleSheet.hairlineWidth : 0,
  borderColor: theme.semantic.border.primary,
}));

const Label = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm2,
  textAlign: 'right',
}));

const OldPrice = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  textDecorationLine: 'line-through',
}));
