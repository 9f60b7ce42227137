import { Fragment } from 'react';
import { ActivityIndicator } from 'react-native';
import { ActionModal } from '@/components/modals/ActionModal';
import { TripOrderTypes } from '@/config/ticketTypes';
import { removeTrip } from '@/features/order/basketChanges';
import { useBasketChange } from '@/features/order/useBasketChange';
import { useOrder } from '@/features/order/useOrder';
import { FavouriteButton } from '@/features/planner/favourites/FavouriteButton';
import type { FavouriteTicket } from '@/features/planner/favourites/requests';
import { CheapestBadge } from '@/features/results/fares/CheapestBadge';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TripOrder } from '@/model/order/TripOrder';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getTripAccessibilityLabels } from './accessibilityLabels';
import { FareCard } from './FareCard';
import { SeasonCard } from './SeasonCard';
import { SeatsSection } from './SeatsSection';
import { SummaryBox, SummaryLine } from './summaryElements';

interface TripCardProps {
  trip: TripOrder;
  /** Draws a framed box; otherwise a line separates the card from the next one. */
  hasMargins?: boolean;
  isLast?: boolean;
  deleteTripAvailable?: boolean;
  showFavouriteButton?: boolean;
  favouriteTickets?: readonly FavouriteTicket[];
}

/** One trip of an order. */
export const TripCard = ({
  trip,
  hasMargins = true,
  isLast = false,
  deleteTripAvailable = true,
  showFavouriteButton = false,
  favouriteTickets,
}: TripCardProps) => {
  const isCheapest = useOrder().services[trip.id]?.isCheapest ?? false;
  // What was saved as a plain record cannot be shown.
  if (!(trip instanceof TripOrder)) {
    return null;
  }
  const fares = trip.getJourneyFares();
  const [firstFare] = fares;
  return (
    <>
      <SummaryBox $isFramed={hasMargins}>
        {fares.map((fare, index) => (
          <Fragment key={fare.id ?? index}>
            {trip.getType() === TripOrderTypes.SEASON ? (
              <SeasonCard fare={fare} isCheapest={isCheapest} />
            ) : (
              <FareCard
                fare={fare}
                tripId={trip.id}
                isCheapest={isCheapest && index === 0}
                isWayBack={index > 0}
              />
            )}
            {/* Below the way back, they would seem to be on its train. */}
            {index === 0 && <SeatsSection trip={trip} />}
          </Fragment>
        ))}
        {deleteTripAvailable && <RemoveControl trip={trip} />}
        {showFavouriteButton && firstFare && (
          <FavouriteButton
            fare={firstFare}
            favouriteTickets={favouriteTickets}
            withSeparator
            hasMargins={hasMargins}
          />
        )}
        {isCheapest && <CheapestBadge />}
      </SummaryBox>
      {!hasMargins && !isLast && <SummaryLine />}
    </>
  );
};

const RemoveControl = ({ trip }: { trip: TripOrder }) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const { isChanging, run } = useBasketChange();
  const labels = getTripAccessibilityLabels(trip);
  return (
    <>
      <SummaryLine />
      <AtTheRight>
        {isChanging ? (
          <ActivityIndicator
            size="small"
            color={secondary}
            accessible
            accessibilityLabel={formatMessage('general.loading.sr')}
          />
        ) : (
          <ActionModal
            modalType="removeTrip"
            accessibilityRole="button"
            accessibilityLabel={formatMessage('plan.tripCard.removeTrip', {
              ...labels,
              ticketType: formatMessage(labels.ticketType),
            })}
            onAgree={() => run(() => removeTrip(trip))}
          >
            <Bin>
              <Delete width={24} height={24} color={secondary} />
            </Bin>
          </ActionModal>
        )}
      </AtTheRight>
    </>
  );
};

const AtTheRight = styled.View({ alignItems: 'flex-end' });

/** Large enough for a finger. */
const Bin = styled.View(({ theme }) => ({ padding: theme.paddings.sm, margin: -theme.margins.sm }));
