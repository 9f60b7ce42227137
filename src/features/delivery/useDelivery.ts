import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { OrderDeliveryType } from '@/config/orders';
import { useOrder } from '@/features/order/useOrder';
import type { StationRecord } from '@/model/Station';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { judgeOptions } from './deliveryRules';
import { judgeSmartcard } from './smartcard/judgeSmartcard';
import { useDeliveryCustomer } from './useDeliveryCustomer';
import { useDeliveryOptions } from './useDeliveryOptions';
import { useDeliveryRecords } from './useDeliveryRecords';
import { useTripRemoval } from './useTripRemoval';

/** What the delivery screen knows and what the customer has chosen there. */
export const useDelivery = () => {
  const { orderId, trips, isLocked } = useOrder();
  const { isAuthenticated } = useSession();
  const { enableQorbs, qorbsInactive, disableSmartCollection } = useFeatureFlags();
  const isInFront = useIsFocused();
  const [isCheckingOut, setIsCheckingOut] = useState(false);
  const [method, setMethod] = useState<OrderDeliveryType>();
  const [loadingStation, setLoadingStation] = useState<StationRecord | null>(null);

  const { options, order, ...reading } = useDeliveryOptions(isCheckingOut);
  const person = useDeliveryCustomer(options);
  const { isAvailable: isSmartcardAvailable, isBlocked: isSmartcardBlocked } = judgeSmartcard({
    order,
    option: options.find((option) => option.isSmartcard()),
    smartcard: person.customerSmartcard,
    isSignedIn: isAuthenticated,
    disableSmartCollection,
  });
  const judged = judgeOptions(options, {
    order,
    enableQorbs,
    qorbsInactive,
    isSmartcardAvailable,
    isSmartcardBlocked,
  });
  const { defaultMethod, hasUsableOption, isEnforcedAndBlocked, isSmartcardServiceDown } = judged;
  const removal = useTripRemoval();

  const isLoading =
    !reading.isReady || reading.isOrderLoading || person.isLoading || removal.isRemoving;
  useDeliveryRecords({ isLoading, isReady: reading.isReady }, order, judged, isSmartcardAvailable);

  useEffect(() => {
    if (options.length > 0) setMethod(defaultMethod);
  }, [options, defaultMethod]);

  const lastTrip = order?.trips.at(-1);
  const isForEarlierGuest = isAuthenticated && judged.isForGuest;
  const isUndeliverable =
    !isLoading &&
    !reading.failure &&
    !person.isSmartcardUnknown &&
    (isEnforcedAndBlocked || (!hasUsableOption && !isForEarlierGuest));
  const removeUndeliverable = useEffectEvent(() => {
    if (lastTrip) {
      removal.remove(lastTrip, { isSmartcardServiceDown });
    }
  });
  const mayRemove = isInFront && !isCheckingOut && !isLocked && !removal.removed;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list judges the next trip
  useEffect(() => {
    if (isUndeliverable && mayRemove) removeUndeliverable();
  }, [isUndeliverable, mayRemove, options]);

  return {
    ...reading,
    ...person,
    ...judged,
    order,
    options,
    isLoading,
    isBasketEmpty: !orderId || (order !== undefined && trips.length === 0),
    undeliverable: removal.removed,
    forgetRemovedTrip: () => {
      removal.forget();
      if (removal.removed?.isStillShown) {
        reading.askAgain();
      }
    },
    isSmartcardAvailable,
    disableSmartCollection,
    method,
    setMethod,
    loadingStation,
    setLoadingStation,
    isCheckingOut,
    setIsCheckingOut,
  };
};

export type DeliveryState = ReturnType<typeof useDelivery>;
