import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { removeTrip } from '@/features/order/basketChanges';
import { useBasketChange } from '@/features/order/useBasketChange';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TripOrder } from '@/model/order/TripOrder';
import { showSystemAlert } from '@/platform/systemAlert';

interface RemovedTrip {
  readonly isSmartcardServiceDown: boolean;
  /** The order could not be read since, and still shows the trip. */
  readonly isStillShown?: boolean;
}

/** Removes a trip that cannot be delivered, and remembers it until the customer has seen why. */
export const useTripRemoval = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { isChanging, run } = useBasketChange();
  const tried = useRef(new Set<string>());
  const [removed, setRemoved] = useState<RemovedTrip>();

  const tell = (reason: RemovedTrip) => {
    if (navigation.isFocused()) {
      setRemoved(reason);
    } else {
      showSystemAlert(
        formatMessage('deliveryScreen.noDeliveryOptions.title'),
        formatMessage('deliveryScreen.noDeliveryOptions.removed'),
      );
    }
  };

  const remove = async (trip: TripOrder, reason: RemovedTrip) => {
    if (tried.current.has(trip.id)) {
      return;
    }
    tried.current.add(trip.id);
    await run(async () => {
      const change = await removeTrip(trip);
      if (change === 'done' || change === 'unseen') {
        tell({ ...reason, isStillShown: change === 'unseen' });
      }
      return change;
    });
  };

  return { remove, isRemoving: isChanging, removed, forget: () => setRemoved(undefined) };
};
