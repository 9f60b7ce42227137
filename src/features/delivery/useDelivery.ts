import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { OrderDeliveryType } from '@/config/orders';
import { useOrder } from '@/features/order/useOrder';
import type { StationRecord } from '@/model/Station';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { judgeOptions } from './deliveryRules';
import type { TypedPhotocard } from './photocardDetails';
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
  const [chosen, setChosen] = useState<{ orderId: string | null; method: OrderDeliveryType }>();
  const [loadingStation, setLoadingStation] = useState<StationRecord | null>(null);

  const tickets = JSON.stringify([orderId, ...trips.map(({ id }) => id).sort()]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other tickets may be for somebody else
  const typedPhotocard = useMemo((): TypedPhotocard => ({}), [tickets]);

  const { options, order, ...reading } = useDeliveryOptions(isCheckingOut);
  const person = useDeliveryCustomer(options);
  const { isSmartcardUnknown } = person;
  const { isAvailable, isBlocked: isSmartcardBlocked } = judgeSmartcard({
    order,
    option: options.find((option) => option.isSmartcard()),
    smartcard: person.customerSmartcard,
    isSignedIn: isAuthenticated,
    disableSmartCollection,
  });
  const isSmartcardAvailable = isAvailable && !isSmartcardUnknown;
  const judged = judgeOptions(options, {
    order,
    enableQorbs,
    qorbsInactive,
    isSmartcardAvailable,
    isSmartcardBlocked,
  });
  const {
    usableMethods,
    defaultMethod,
    hasUsableOption,
    isEnforcedAndBlocked,
    isSmartcardServiceDown,
  } = judged;
  const removal = useTripRemoval();

  const isLoading =
    !reading.isReady || reading.isOrderLoading || person.isLoading || removal.isRemoving;
  useDeliveryRecords({ isLoading, isReady: reading.isReady }, order, judged, isSmartcardAvailable);

  // What the customer has ticked stays, also when they sign in or more becomes known about their smartcard.
  const isChosenUsable = chosen?.orderId === orderId && usableMethods.includes(chosen.method);

  const isWithoutMethod = isSmartcardUnknown && !defaultMethod && !isLoading;

  const lastTrip = order?.trips.at(-1);
  const isForEarlierGuest = isAuthenticated && judged.isForGuest;
  const isUndeliverable =
    !isLoading &&
    !reading.failure &&
    !isSmartcardUnknown &&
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
    smartcard: isSmartcardUnknown ? undefined : judged.smartcard,
    failure: reading.failure ?? (isWithoutMethod ? 'api.error.network-fail' : undefined),
    askAgain: () => {
      reading.askAgain();
      person.readSmartcardAgain();
    },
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
    method: isChosenUsable ? chosen.method : defaultMethod,
    setMethod: (method: OrderDeliveryType) => {
      // The checkout has already taken the method from before.
      if (!isCheckingOut) {
        setChosen({ orderId, method });
      }
    },
    typedPhotocard,
    loadingStation,
    setLoadingStation,
    isCheckingOut,
    setIsCheckingOut,
  };
};

export type DeliveryState = ReturnType<typeof useDelivery>;
