/*
 * Builds the card of one product: status, type and route, with the remaining passes and activation
 * control for flexi tickets. Whether a flexi pass is in use decides between the banner on top and
 * the control at the bottom, so the two do not appear together. The same card serves lists and a
 * stand-alone view, which drops what can be acted on in a list. Beside the drawing, a product that
 * lacks a station code is reported.
 */
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type PropsWithChildren, useEffect } from 'react';
import { BaseText } from '@/components/text/BaseText';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { TubeColored } from '@/theme/icons/networks';
import { VexoCircleColored } from '@/theme/icons/smartcard';
import { styled } from '@/theme/styled';
import { getIsFlexiActivated } from '../productRules';
import { ActivePassBanner } from './ActivePassBanner';
import { FlexiActivationControl } from './FlexiActivationControl';
import { ProductRoute } from './ProductRoute';
import { ProductStatus } from './ProductStatus';
import { RemainingPasses } from './RemainingPasses';

interface ProductItemProps {
  product: SmartcardProduct;
  /** The card's number, given in lists. */
  isrn?: string;
  navigation: NativeStackNavigationProp<TicketsParameters>;
  /** Whether the product is shown by itself, and only informs. */
  isStandAlone?: boolean;
  /**
   * Removes the margin below the card in lists; a stand-alone card has none in either case.
   */
  withoutPaddingBottom?: boolean;
  /** Opens more information, in lists. */
  onPress?: () => void;
}

/** A ticket on the customer's smartcard. */
export const ProductItem = ({
  product,
  isrn,
  navigation,
  isStandAlone = false,
  withoutPaddingBottom = false,
  onPress,
}: ProductItemProps) => {
  const { isCancelled, isFlexi, isTravelcard, ticketType = '' } = product;
  // The flexi flag is asked first, so the activation rule is not consulted for other tickets.
  // Boolean turns a missing flag into false for the style props.
  const isPassActive = Boolean(isFlexi) && getIsFlexiActivated(product);
  useStationCodeCheck(product, isrn);

  // Standing alone switches off the gap below, the cancelled colour, the caret and the activation
  // control, and gives the card more vertical padding.
  return (
    <Place $hasGap={!isStandAlone && !withoutPaddingBottom}>
      {isPassActive && <ActivePassBanner product={product} />}
      <Card
        $isStandAlone={isStandAlone}
        $isBelowBanner={isPassActive}
        $isCancelled={!isStandAlone && Boolean(isCancelled)}
      >
        <Information onPress={onPress}>
          <Header>
            {!isPassActive && <VexoCircleColored width={24} height={24} />}
            {isTravelcard && <TubeColored width={24} height={24} />}
            <ProductStatus product={product} />
            <TicketType>{ticketType}</TicketType>
          </Header>
          <ProductRoute product={product} hasCaret={!isStandAlone} />
          {isFlexi && <RemainingPasses product={product} />}
        </Information>
        {isFlexi && !isStandAlone && !isPassActive && (
          <FlexiActivationControl product={product} isrn={isrn ?? ''} navigation={navigation} />
        )}
      </Card>
    </Place>
  );
};

/** A button of its own, so that screen readers also find the one that activates a pass. */
const Information = ({ onPress, children }: PropsWithChildren<{ onPress?: () => void }>) =>
  onPress ? (
    <Pressed role="button" onPress={onPress}>
      {children}
    </Pressed>
  ) : (
    <Block>{children}</Block>
  );

/**
 * Reports a product with a missing station code, while the card is drawn all the same. The effect
 * compares the product by identity: rendering again with the same object stays silent, but a new
 * object with equal content is reported again.
 */
const useStationCodeCheck = (product: SmartcardProduct, isrn?: string) => {
  useEffect(() => {
    const { originNlc, destinationNlc } = product;
    // One missing end is enough, and an empty code counts as missing just like an undefined one.
    if (!originNlc || !destinationNlc) {
      captureMessage(
        'Part11 Error: "originNlc" or "destinationNlc" is missing in the part11 response (product body)',
        { level: 'error', extra: { originNlc, destinationNlc, product, isrn } },
      );
    }
  }, [product, isrn]);
};

const Place = styled.View<{ $hasGap: boolean }>(({ theme, $hasGap }) => ({
  marginBottom: $hasGap ? theme.margins.sm : 0,
}));

interface CardProps {
  $isStandAlone: boolean;
  $isBelowBanner: boolean;
  /**
   * False for a stand-alone card even if its product is cancelled.
   */
  $isCancelled: boolean;
}

const Card = styled.View<CardProps>(({ theme, $isStandAlone, $isBelowBanner, $isCancelled }) => {
  const { background, border, radius } = theme.semantic;
  // The shadow is spread first, so the values after it win. Below a banner the two top corners
  // become 0 and just the bottom ones stay round; without a banner, spreading false adds nothing.
  return {
    ...theme.shadow,
    gap: theme.margins.sm2,
    paddingHorizontal: theme.paddings.md,
    paddingVertical: $isStandAlone ? theme.paddings.xl : theme.paddings.md,
    borderWidth: 1,
    borderColor: border.primary,
    borderRadius: radius.l,
    ...($isBelowBanner && { borderTopLeftRadius: 0, borderTopRightRadius: 0 }),
    backgroundColor: $isCancelled
      ? theme.ticketsScreen.product.cancelledBackgroundColor
      : background.component,
  };
});

const Block = styled.View(({ theme }) => ({ gap: theme.margins.sm2 }));

/**
 * Has the same gap as Block, so the information is spaced alike whether or not it can be pressed.
 */
const Pressed = styled.Pressable(({ theme }) => ({ gap: theme.margins.sm2 }));

const Header = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs3,
}));

/**
 * Fills the rest of the header, which pushes the type to the right edge.
 */
const TicketType = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'right',
}));
