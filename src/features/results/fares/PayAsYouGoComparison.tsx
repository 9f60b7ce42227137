import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { TicketFilled } from '@/theme/icons/tabs';
import { OysterCardImage } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { CheapestBadge } from './CheapestBadge';
import { BoldTerms, Terms } from './conditionsLayout';

interface PayAsYouGoComparisonProps {
  /** In pence. */
  oysterPrice?: number;
  ticketPrice?: number;
}

export const PayAsYouGoComparison = ({ oysterPrice, ticketPrice }: PayAsYouGoComparisonProps) => {
  const formatMessage = useFormatMessage();
  const price = getFormattedPrice(oysterPrice);
  return (
    <>
      <BoldTerms>{formatMessage('planScreen.results.oyster.journeyPrice', { price })}</BoldTerms>
      <Tiles>
        <OysterTile>
          <OysterCardImage style={{ width: 64, height: 24 }} />
          <WhiteText>{formatMessage('planScreen.results.oyster.oysterOption')}</WhiteText>
          <WhitePrice>{price}</WhitePrice>
          <CheapestBadge />
        </OysterTile>
        <TicketTile>
          <TicketFilled width={31} height={31} />
          <TicketText>{formatMessage('planScreen.results.oyster.ticketOption')}</TicketText>
          <TicketText>
            {formatMessage('planScreen.results.oyster.ticketOption.from')}
            <Price>{getFormattedPrice(ticketPrice)}</Price>
          </TicketText>
        </TicketTile>
      </Tiles>
    </>
  );
};

const Tiles = styled.View(({ theme }) => ({
  flexDirection: 'row',
  gap: theme.margins.sm,
  marginTop: theme.margins.sm,
}));

const Tile = styled.View(({ theme }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.xs3,
  padding: theme.paddings.sm2,
  paddingTop: theme.paddings.lg,
  borderRadius: theme.semantic.radius.m,
}));

const OysterTile = styled(Tile)(({ theme }) => ({
  backgroundColor: theme.semantic.background.banner.oyster,
}));

const TicketTile = styled(Tile)(({ theme }) => ({
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  backgroundColor: theme.semantic.background.component,
}));

const TicketText = styled(Terms)({ textAlign: 'center' });

const Price = styled(BaseText)(({ theme }) => ({
  fontSize: theme.fontSizes.lg5,
  fontWeight: 700,
}));

const WhiteText = styled(BoldTerms)(({ theme }) => ({
  color: theme.semantic.text.white,
  textAlign: 'center',
}));

const WhitePrice = styled(Price)(({ theme }) => ({ color: theme.semantic.text.white }));
