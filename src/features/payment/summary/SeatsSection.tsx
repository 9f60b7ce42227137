import { View } from 'react-native';
import { type SeatingPrefs, SeatingPrefsToMessagesMapping } from '@/config/seatPreferences';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TripOrder } from '@/model/order/TripOrder';
import { Seat as SeatIcon } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { SummaryText } from './summaryElements';

const isKnown = (code: string): code is SeatingPrefs =>
  Object.hasOwn(SeatingPrefsToMessagesMapping, code);

/** The seats reserved for the outward journey. */
export const SeatsSection = ({ trip }: { trip: TripOrder }) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const legs = trip.getOutwardJourney()?.getLegsWithSeats() ?? [];
  const describe = (attributes: readonly string[]) =>
    attributes
      .filter(isKnown)
      .map((code) =>
        formatMessage(`deliveryScreen.seatPreferences.${SeatingPrefsToMessagesMapping[code]}`),
      )
      .join(', ');

  return legs.map((leg, index) => (
    <Leg key={leg.id ?? leg.tuid ?? leg.departure?.getTimestamp()}>
      <SummaryText $isStrong>
        {formatMessage('plan.tripCard.seatReservation', { legIndex: index + 1 })}
      </SummaryText>
      {leg.seats.map(({ coach, seat, attributes }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: counted places have no number
        <Seat key={place}>
          <SeatIcon width={20} height={20} color={secondary} />
          <View style={{ flexShrink: 1 }}>
            <SummaryText>{formatMessage('plan.tripCard.seats', { coach, seat })}</SummaryText>
            <Attributes>{describe(attributes)}</Attributes>
          </View>
        </Seat>
      ))}
    </Leg>
  ));
};

const Leg = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Seat = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Attributes = styled(SummaryText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));
