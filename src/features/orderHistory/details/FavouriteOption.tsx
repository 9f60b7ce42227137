import { useConfig } from '@/config/Config';
import { matchFare } from '@/features/planner/favourites/fareRecord';
import { useFavouriteTickets } from '@/features/planner/favourites/useFavouriteTickets';
import { useToggleFavourite } from '@/features/planner/favourites/useToggleFavourite';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import { useSession } from '@/services/session/useSession';
import { HeartFilled, HeartOutline } from '@/theme/icons/controls';
import { OptionItem } from '../OptionItem';
import { WhileFree } from './WhileFree';

/** Adds the fare to the favourite tickets or removes it. */
export const FavouriteOption = ({ order, fare }: { order: Order; fare?: FareOrder }) => {
  const { enableFavouriteTicketsFeature } = useConfig();
  return enableFavouriteTicketsFeature && fare ? <Heart order={order} fare={fare} /> : null;
};

const Heart = ({ order, fare }: { order: Order; fare: FareOrder }) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { favouriteTickets, isLoading } = useFavouriteTickets(customerId);
  const { isToggling, toggle } = useToggleFavourite(fare, order);
  const favourite = favouriteTickets?.find((ticket) => matchFare(ticket, fare));
  return (
    <WhileFree isBusy={isToggling || isLoading}>
      <OptionItem
        label={formatMessage('menuScreen.journeyDetails.favouriteTicket')}
        srLabel={favourite && formatMessage('favouriteTickets.addedToFavourites')}
        rightIcon={favourite ? HeartFilled : HeartOutline}
        onPress={() => toggle(favourite)}
      />
    </WhileFree>
  );
};
