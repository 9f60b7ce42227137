/*
 * Shows one fare as a card that can be chosen, with its price, any discount and, for a return, the
 * overall price. The fare calculator combines the fare with the outward fare already selected and
 * the cheapest prices, and its result feeds both the display and the choice passed to the parent.
 * A second button, outside the area that chooses the fare, opens the ticket conditions. Both
 * actions record an event before they go on.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { BoldText, SmallText } from '@/components/text/presets';
import type { JourneyDirections } from '@/config/journeyPlanner';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Fare } from '@/model/journeyPlan/Fare';
import { getFormattedPrice, getPriceUtil } from '@/model/price';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { CheapestBadge } from './CheapestBadge';
import { useFareCalculator } from './calculateFare';
import type { FareChoice } from './chooseFare';
import DiscountPrice from './DiscountPrice';
import { hasGroupDiscount } from './fareRailcards';
import { OverallPrice } from './OverallPrice';
import { PriceChip } from './PriceChip';

interface FareCardProps {
  fare: Fare;
  /**
   * Called on a press with the fare, whether it is the cheapest, and its overall price.
   */
  handleAddToBasket: (choice: FareChoice) => void;
  direction: JourneyDirections;
  isReturn: boolean;
  /** In pence, the cheapest of all services listed. */
  cheapestInwardPrice?: number;
  /**
   * Reaches the calculator as `cheapestOverallPrice`, to compare whole journeys.
   */
  cheapestJourneyPrice?: number;
  /**
   * Set once the outward fare has been chosen. It changes the label of the overall price and marks
   * that price as a total.
   */
  selectedOutwardFare?: Fare;
}

/**
 * `memo` compares props by identity, so a parent that passes a new `handleAddToBasket` on each
 * render makes all its cards render again.
 */
export const FareCard = memo(
  ({
    fare,
    handleAddToBasket,
    direction,
    isReturn,
    cheapestInwardPrice,
    cheapestJourneyPrice,
    selectedOutwardFare,
  }: FareCardProps) => {
    const formatMessage = useFormatMessage();
    const navigation = useNavigation<NavigationProp<PlanParameters>>();
    const { mixpanelTrackEvent } = useMixpanel();
    const { overallPrice, isCheapest } = useFareCalculator({
      fare,
      selectedOutwardFare,
      isReturn,
      direction,
      cheapestInwardPrice,
      cheapestOverallPrice: cheapestJourneyPrice,
    });
    const { ticketType, route, tickets, discountName, originalTotalPrice, totalPrice } = fare;
    // A fare without a ticket type gets an empty name, which is then also used in the events and
    // the spoken label.
    const fareName = ticketType?.name ?? '';
    // Undefined for a single journey, and also when the overall price is missing or 0. The card
    // and the spoken label both test this value, so they agree on whether an overall price is
    // given.
    const shownOverallPrice = isReturn && overallPrice ? overallPrice : undefined;

    // The handler gets a number in any case: an unknown overall price is passed as 0, and a known
    // one goes through `getPriceUtil` first. It takes the calculator's value, not the shown one,
    // so a price hidden for a single journey is still passed on.
    const choose = () => {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.OTHER_FARES_SELECTED, { fare: fareName });
      handleAddToBasket({
        fare,
        isCheapest,
        overallPrice: overallPrice === undefined ? 0 : getPriceUtil(overallPrice),
      });
    };

    // The whole fare travels as a route parameter, so the conditions screen receives it without a
    // lookup.
    const openConditions = () => {
      mixpanelTrackEvent(MIXPANEL_PROPERTY.MORE_INFO_VIEWED, { fare: fareName });
      navigation.navigate(Routes.FARE_MORE_INFO, { fare, overallPrice: totalPrice });
    };

    // The spoken label gathers name, route, prices and discount into one message, as the button is
    // read as a whole. The conditions button is a sibling of `Choice` and not its child, so
    // pressing it does not choose the fare. The badge comes last and is drawn over the card's
    // edge.
    return (
      <Card>
        <Choice
          role="button"
          hitSlop={20}
          aria-label={formatMessage('planScreen.fare.sr', {
            fareName,
            fareDescription: route?.description ?? '',
            isDiscountApplied:
              originalTotalPrice !== undefined && totalPrice !== originalTotalPrice,
            originalPrice: getFormattedPrice(originalTotalPrice),
            price: getFormattedPrice(totalPrice),
            isOverallPrice: shownOverallPrice !== undefined,
            overallPrice: getFormattedPrice(overallPrice),
          })}
          onPress={choose}
        >
          <Description>
            <BoldText>{fareName}</BoldText>
            <SmallText>{route?.description}</SmallText>
          </Description>
          <Prices>
            <PriceChip price={totalPrice} />
            <DiscountPrice
              {...{ originalTotalPrice, totalPrice, tickets, discountName }}
              isGroupDiscountApplied={hasGroupDiscount(tickets)}
            />
            {shownOverallPrice !== undefined && (
              <OverallPrice
                label={formatMessage(
                  selectedOutwardFare
                    ? 'planScreen.results.returnPrice.inward'
                    : 'planScreen.results.returnPrice.outward.exact',
                )}
                price={shownOverallPrice}
                isTotal={selectedOutwardFare !== undefined}
              />
            )}
          </Prices>
        </Choice>
        <Conditions>
          <SecondaryButton
            fullWidth={false}
            height={32}
            labelFontSize={16}
            paddingVertical={4}
            iconEnd={Caret}
            iconSize={18}
            hitSlop={6}
            accessibilityLabel={formatMessage('moreInfo.button.title.sr')}
            onPress={openConditions}
          >
            {formatMessage('moreInfo.button.title')}
          </SecondaryButton>
        </Conditions>
        {isCheapest && <CheapestBadge />}
      </Card>
    );
  },
);

/**
 * The cheapest badge is positioned against this view and reaches 10 above its top edge; the margin
 * leaves space between cards for it.
 */
const Card = styled.View(({ theme }) => ({
  marginTop: theme.margins.md,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

/**
 * Wrapping moves the prices below the description when both do not fit on one line.
 */
const Choice = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.sm,
}));

/**
 * The basis of 140 is the width used to decide on wrapping. From there the column grows into free
 * space or shrinks if it has to.
 */
const Description = styled.View(({ theme }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 140,
  gap: theme.margins.xxs2,
}));

/**
 * The automatic margin keeps the prices on the right, even after they have wrapped to a line of
 * their own.
 */
const Prices = styled.View({ flexShrink: 1, alignItems: 'flex-end', marginLeft: 'auto' });

/**
 * Aligning to the start keeps the button at its own width, and the top border separates it from
 * the area that chooses the fare.
 */
const Conditions = styled.View(({ theme }) => ({
  alignItems: 'flex-start',
  marginTop: theme.margins.sm,
  paddingTop: theme.paddings.sm,
  borderTopWidth: 1,
  borderColor: theme.semantic.line.primary,
}));
