import type { RefObject } from 'react';
import { View } from 'react-native';
import { OrderDeliveryType } from '@/config/orders';
import type { Order } from '@/model/order/Order';
import { getOptionDiscount } from './deliveryPrice';
import { ETicketDelivery } from './ETicketDelivery';
import { QorbDelivery } from './qorb/QorbDelivery';
import { SmartcardDelivery } from './smartcard/SmartcardDelivery';
import { StationDelivery } from './station/StationDelivery';
import type { DeliveryState } from './useDelivery';
import type { QorbCard, StationCard, useDeliveryCheckout } from './useDeliveryCheckout';

const { QORB, SMARTCARD, STATION, ETICKET } = OrderDeliveryType;

interface DeliveryCardsProps
  extends Pick<ReturnType<typeof useDeliveryCheckout>, 'updateOrderWithPassengers'> {
  delivery: DeliveryState;
  order: Order;
  qorbCard: RefObject<QorbCard | null>;
  stationCard: RefObject<StationCard | null>;
  /** Explains what becomes of the order's discount. */
  onQuestionPress: () => void;
}

/** The delivery methods that the back end offers for the order. */
export const DeliveryCards = ({
  delivery,
  order,
  qorbCard,
  stationCard,
  updateOrderWithPassengers,
  onQuestionPress,
}: DeliveryCardsProps) => {
  const { method, setMethod, qorb, eTicket, smartcard, station, customer } = delivery;
  return (
    <View>
      {qorb && (
        <QorbDelivery
          ref={qorbCard}
          isSelected={method === QORB}
          onQorbSelected={() => setMethod(QORB)}
          isLastCard={!eTicket && !smartcard && !station}
          isUnavailable={!delivery.isQorbUsable}
          qorbImage={delivery.qorbImage}
          qorbPhotocard={delivery.qorbPhotocard}
          order={order}
          errors={qorb.errors}
          updateOrderWithPassengers={updateOrderWithPassengers}
        />
      )}
      {eTicket && (
        <ETicketDelivery
          isSelected={method === ETICKET && !delivery.isSmartcardEnforced}
          onETicketOptionSelected={() => setMethod(ETICKET)}
          isTopCard={!qorb}
          deliveryOptionDiscount={getOptionDiscount(eTicket)}
          onQuestionPress={onQuestionPress}
        />
      )}
      {smartcard && (
        <SmartcardDelivery
          isSelected={method === SMARTCARD}
          onSmartcardSelected={() => delivery.isSmartcardAvailable && setMethod(SMARTCARD)}
          customer={customer}
          smartcard={delivery.customerSmartcard}
          isUnavailable={!delivery.isSmartcardAvailable}
          disabled={!delivery.isSmartcardAvailable}
          disableSmartCollection={delivery.disableSmartCollection}
          collectionPoints={smartcard.collectionPoints}
          suggestedCollectionPoint={station?.suggestedCollectionPoint}
          loadingStation={delivery.loadingStation}
          setLoadingStation={delivery.setLoadingStation}
          isTopCard={!eTicket && !qorb}
          deliveryOptionDiscount={getOptionDiscount(smartcard)}
          onQuestionPress={onQuestionPress}
        />
      )}
      {station && (
        <StationDelivery
          ref={stationCard}
          isSelected={method === STATION && !delivery.isSmartcardEnforced}
          onStationOptionSelected={() => delivery.isSmartcardEnforced || setMethod(STATION)}
          isSmartcardEnforced={delivery.isSmartcardEnforced}
          isTopCard={!smartcard && !eTicket && !qorb}
          photocards={delivery.photocards}
          typedPhotocard={delivery.typedPhotocard}
          order={order}
          customer={customer}
          stationDeliveryOption={station}
          deliveryOptionDiscount={getOptionDiscount(station)}
          onQuestionPress={onQuestionPress}
        />
      )}
    </View>
  );
};
