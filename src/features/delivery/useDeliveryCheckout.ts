import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type RefObject, useRef } from 'react';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { OrderDeliveryType } from '@/config/orders';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import type { PlanParameters } from '@/features/planner/planParameters';
import type { CustomerSmartcard } from '@/features/smartcards/CustomerSmartcard';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { StationRecord } from '@/model/Station';
import { showSystemAlert } from '@/platform/systemAlert';
import { useGeoLocation } from '@/services/position/useGeoLocation';
import { useSession } from '@/services/session/useSession';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { type Checkout, checkOut } from './checkOut';
import type { DeliveryOption } from './DeliveryOption';
import type { CollectionDetails } from './deliveryBody';
import { type AlertChoice, getExtras } from './deliveryParameters';
import { findPosition } from './findPosition';
import type { PhotocardDetails } from './photocardDetails';
import { useCheckoutAlert } from './useCheckoutAlert';

/** What the cards give to the checkout. Nothing means that they have told the customer what is missing. */
export interface QorbCard {
  readonly onSubmitQorbDelivery: () => Promise<PhotocardDetails | undefined>;
}
export interface StationCard {
  readonly onSubmitStationCollection: () => CollectionDetails | undefined;
}

interface DeliveryCheckoutInput {
  readonly navigation: NativeStackNavigationProp<PlanParameters>;
  readonly method?: OrderDeliveryType;
  readonly options: readonly DeliveryOption[];
  readonly smartcard?: CustomerSmartcard;
  readonly loadingStation?: StationRecord | null;
  /** Missing if the customer wants no seats. */
  readonly reservationPreferences?: readonly string[];
  readonly notifications: AlertChoice;
  readonly isBookingAssistance: boolean;
  /** Whether the choices for assistance are complete; if not, the customer sees what is missing. */
  readonly checkAssistance: () => boolean;
  readonly qorbCard: RefObject<QorbCard | null>;
  readonly stationCard: RefObject<StationCard | null>;
  readonly onStart: () => void;
  /** Called with the order each time that the checkout has changed it. */
  readonly onOrderChanged: (order: Order) => void;
  readonly onAlertsStored: () => void;
  readonly onEnd: () => void;
}

const { QORB, SMARTCARD, STATION } = OrderDeliveryType;

/** Puts the order with the chosen delivery, and goes on to the payment. */
export const useDeliveryCheckout = ({
  navigation,
  method,
  options,
  smartcard,
  loadingStation,
  reservationPreferences,
  notifications,
  isBookingAssistance,
  checkAssistance,
  qorbCard,
  stationCard,
  onStart,
  onOrderChanged,
  onAlertsStored,
  onEnd,
}: DeliveryCheckoutInput) => {
  const formatMessage = useFormatMessage();
  const showFailure = useCheckoutAlert();
  const { email } = useSession();
  const { getLocation } = useGeoLocation({ withGrantedError: true });
  const { sendAddShippingInfo, sendEvent } = useAnalytics();
  const { mixpanelTrackEvent } = useMixpanel();
  const step = useRef<'none' | 'holder' | 'order'>('none');
  const option = options.find(({ internalName }) => internalName === method);

  const getCollection = (order: Order): CollectionDetails | null | undefined => {
    switch (method) {
      case SMARTCARD:
        return {
          collectionStation: loadingStation,
          collectionStartDate: order.getEarliestCollectionDate(),
        };
      case STATION:
        return stationCard.current?.onSubmitStationCollection();
      default:
        return null;
    }
  };

  const put = async (
    passengerPhotocard: PhotocardDetails | undefined,
    wishes: Pick<Checkout, 'reservationPreferences' | 'notifications'>,
  ) => {
    const { order, failure } = await checkOut({
      ...wishes,
      hasLeft: () => !navigation.isFocused(),
      choose: async (current) => {
        onOrderChanged(current);
        const collection = getCollection(current);
        return option && collection !== undefined
          ? {
              option,
              collection,
              passengerPhotocard,
              smartcardNumber: smartcard?.isrn,
              email,
              isHVL: Config.isHVL,
              position: await findPosition(getLocation),
            }
          : undefined;
      },
    });
    if (failure) {
      showFailure(failure);
    }
    if (order) {
      onOrderChanged(order);
    }
    return order;
  };

  /** Ignores presses while a checkout runs: each of them would request the seats once more. */
  const runOnce = async <Result>(task: () => Promise<Result>) => {
    if (step.current !== 'none') {
      return undefined;
    }
    step.current = 'order';
    onStart();
    try {
      return await task();
    } finally {
      step.current = 'none';
      onEnd();
    }
  };

  const askHolder = async (card: QorbCard) => {
    step.current = 'holder';
    const holder = await card.onSubmitQorbDelivery();
    step.current = 'order';
    return holder;
  };

  const openPayment = (order: Order) => {
    sendAddShippingInfo(ecommerceAnalytics.addShippingInfo(order));
    if (isBookingAssistance) {
      sendEvent(
        AnalyticsContentTypes.PASSENGER_ASSIST,
        EventsAnalytics.BOOK_ASSISTANCE_WIDGET_USED,
      );
    }
    mixpanelTrackEvent(MIXPANEL_PROPERTY.DELIVERY_OPTIONS_SELECTED, { collection_method: method });
    navigation.navigate(Routes.PLAN_PAYMENT, getExtras(notifications, isBookingAssistance));
  };

  return {
    submit: () =>
      runOnce(async () => {
        if (!option) {
          showSystemAlert(
            formatMessage('deliveryScreen.noDeliveryOptions.title'),
            formatMessage('deliveryScreen.noDeliveryOptions.text'),
          );
          return;
        }
        const card = method === QORB ? qorbCard.current : null;
        const holder = card ? await askHolder(card) : undefined;
        if ((card && !holder) || !checkAssistance()) {
          return;
        }
        const order = await put(holder, { reservationPreferences, notifications });
        if (order) {
          onAlertsStored();
          openPayment(order);
        }
      }),
    /** Stores the holder of the tickets in the order, also while the checkout waits for them. */
    updateOrderWithPassengers: async (_isUpdate: boolean, holder: PhotocardDetails) => {
      if (!checkAssistance()) {
        return undefined;
      }
      return step.current === 'holder' ? put(holder, {}) : runOnce(() => put(holder, {}));
    },
  };
};
