/*
 * Draws one kind of season ticket as a card that can be pressed when it has a fare. Price,
 * validity and price per day are also joined into one label, so that a screen reader speaks them
 * together. A flexi season differs in two ways: it carries an extra text about its passes, and
 * without a fare it says that it is not available.
 */
import type { ReactNode } from 'react';
import { JPResultsType } from '@/config/seasonTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { formatValidityDate } from '../fares/fareConditions';
import type { SeasonTicket } from './SeasonTicket';
import { LowestPrice, PerDay, SeasonCard, SeasonRow, SeasonTitle, Text } from './seasonElements';

interface SeasonGroupCardProps {
  /** The group's name. */
  ticketType: string;
  /** The cheapest fare of the group. Without one, the card says that there is none. */
  fare?: SeasonTicket;
  /**
   * Has no effect without a fare, because the card is disabled then.
   */
  onSelect?: () => void;
  /** Rendered below the pressable part of the card. */
  children?: ReactNode;
}

/** One kind of season ticket with its lowest price. */
export const SeasonGroupCard = ({ ticketType, fare, onSelect, children }: SeasonGroupCardProps) => {
  const formatMessage = useFormatMessage();
  const { background } = useTheme().semantic;
  const isFlexi = ticketType === JPResultsType.FS;
  const passes = isFlexi ? formatMessage('planScreen.results.season.passesText') : '';
  // False for the other kinds and for a flexi season with a fare, so it serves both as the text
  // and as the condition for showing it.
  const notAvailable = isFlexi && !fare && formatMessage('planScreen.results.noFlexiDescription');
  const until = fare?.outwardValidity?.until;
  // An empty string here drops the validity text from the card.
  const validUntil = formatValidityDate(until);
  const costPerDay = fare?.bestValueInfo?.costPerDay;

  const label = notAvailable
    ? `${notAvailable}. ${passes}`
    : formatMessage('planScreen.results.seasonGroupCard.accessibilityLabel', {
        ticketType,
        price: fare && getFormattedPrice(fare.totalPrice),
        validUntil: formatValidityDate(until, 'cccc d LLLL yyyy') || undefined,
        pricePerDay: fare && getFormattedPrice(costPerDay),
        flexiAdditionalText: passes,
      });

  // The children stay outside the pressable part, so that using the date picker does not also
  // select the group.
  return (
    <SeasonCard>
      <Choice role="button" aria-label={label} disabled={!fare} onPress={onSelect}>
        <SeasonRow>
          <SeasonTitle>{ticketType}</SeasonTitle>
          {fare && <LowestPrice price={fare.totalPrice} />}
        </SeasonRow>
        {fare && (
          <SeasonRow>
            {validUntil !== '' && (
              <Text>
                {formatMessage('planScreen.results.season.validUntil')} {validUntil}
              </Text>
            )}
            <PerDay price={costPerDay} color={background.badge.info} />
          </SeasonRow>
        )}
        {notAvailable && <Text>{notAvailable}</Text>}
        {isFlexi && <Text>{passes}</Text>}
      </Choice>
      {children}
    </SeasonCard>
  );
};

const Choice = styled.Pressable(({ theme }) => ({ gap: theme.margins.sm }));
