/*
 * Draws the coloured band on top of a product's card, with the date and time at which its flexi
 * pass was activated. It does not check that a pass is active: ProductItem decides that before
 * showing it.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { VexoCircleColored } from '@/theme/icons/smartcard';
import { styled } from '@/theme/styled';
import { getFlexiActivationDate, getFlexiActivationTime } from '../productRules';

/** Says that a pass of the flexi ticket can be used now. */
export const ActivePassBanner = ({ product }: { product: SmartcardProduct }) => {
  const formatMessage = useFormatMessage();
  // The sentence is pieced together from two messages and two bold values. JSX drops the line
  // breaks between them, so a space around a value has to be part of the message.
  return (
    <Banner>
      <Row>
        <VexoCircleColored width={24} height={24} />
        <Heading>{formatMessage('ticketsScreen.product.flexi.active.header')}</Heading>
      </Row>
      <Text>
        {formatMessage('ticketsScreen.product.flexi.active.text')}
        <Bold>{getFlexiActivationDate(product)}</Bold>
        {formatMessage('ticketsScreen.product.flexi.active.time')}
        <Bold>{getFlexiActivationTime(product)}</Bold>
      </Text>
    </Banner>
  );
};

/**
 * Rounds the top corners alone; the card below squares its own, so the two join into one shape.
 */
const Banner = styled.View(({ theme }) => ({
  gap: theme.margins.xs,
  padding: theme.paddings.md,
  borderTopLeftRadius: theme.semantic.radius.l,
  borderTopRightRadius: theme.semantic.radius.l,
  backgroundColor: theme.semantic.background.brand,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
}));

/**
 * Extends Text, so it keeps the white and changes just size and weight.
 */
const Heading = styled(Text)(({ theme }) => ({
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Bold = styled(BaseText)({ fontWeight: 700 });
