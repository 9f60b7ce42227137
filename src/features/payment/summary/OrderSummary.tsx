import { View } from 'react-native';
import { useOrder } from '@/features/order/useOrder';
import type { FavouriteTicket } from '@/features/planner/favourites/requests';
import { CarbonInfo } from '@/features/results/carbon/CarbonInfo';
import type { TripOrder } from '@/model/order/TripOrder';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { EmptyBasket, type SummaryNavigation } from './EmptyBasket';
import { TripCard } from './TripCard';

interface OrderSummaryProps {
  /** Draws the cards as framed boxes, which the caller's column keeps apart; otherwise lines do. */
  hasMargins?: boolean;
  navigation?: SummaryNavigation;
  /** By default those of the open order. */
  trips?: readonly TripOrder[];
  deleteTripAvailable?: boolean;
  showFavouriteButton?: boolean;
  favouriteTickets?: readonly FavouriteTicket[];
}

/** The trips of an order, each with its carbon saving. */
export const OrderSummary = ({
  hasMargins = true,
  navigation,
  trips,
  ...options
}: OrderSummaryProps) => {
  const { enableCarbonCalculator } = useFeatureFlags();
  const { trips: openTrips } = useOrder();
  const shown = trips ?? openTrips;
  if (!trips && openTrips.length === 0) {
    return <EmptyBasket navigation={navigation} />;
  }
  const getCarbonFrame = (index: number) => {
    if (hasMargins) {
      return 'box';
    }
    return index < shown.length - 1 ? 'lineBelow' : 'none';
  };
  return shown.map((trip, index) => (
    <View key={trip.id}>
      <TripCard
        {...options}
        trip={trip}
        hasMargins={hasMargins}
        isLast={!enableCarbonCalculator && index === shown.length - 1}
      />
      {enableCarbonCalculator && (
        <CarbonInfo
          navigation={navigation}
          trips={[trip]}
          hasLink
          hasMarginTop
          frame={getCarbonFrame(index)}
        />
      )}
    </View>
  ));
};
