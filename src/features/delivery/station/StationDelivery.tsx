/*
 * Renders the card for collecting tickets at a station and gathers what checkout needs for it. The
 * station is kept in local state, starting from the suggested one, while the photocard of a season
 * ticket stays inside SeasonPhotocard and is fetched through a ref. The parent calls
 * onSubmitStationCollection, which checks the station first and then the photocard, and gives
 * undefined if either is missing. If a smartcard is enforced, the header turns into a notice
 * without a checkbox.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StationPicker } from '@/components/stations/StationPicker';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { StationRecord } from '@/model/Station';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { usePreloadedStations } from '@/services/stations';
import { CollectFromStation } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { DeliveryCardHeader } from '../DeliveryCardHeader';
import type { DeliveryOption } from '../DeliveryOption';
import { CardText, DeliveryCard, DiscountWarning } from '../deliveryCard';
import { type DeliveryOptionDiscount, useDeliveryPrice } from '../deliveryPrice';
import type { Photocard } from '../Photocard';
import type { TypedPhotocard } from '../photocardDetails';
import type { StationCard } from '../useDeliveryCheckout';
import { hasSeasonTickets, isForOver16 } from './orderHolder';
import { SeasonPhotocard, type SeasonPhotocardHandle } from './SeasonPhotocard';
import { useMissingInputAlert } from './useMissingInputAlert';

interface StationDeliveryProps {
  isSelected: boolean;
  onStationOptionSelected: () => void;
  /** Whether the order can only be loaded onto a smartcard. */
  isSmartcardEnforced: boolean;
  isTopCard: boolean;
  /** Those saved in the customer's account. */
  photocards?: readonly Photocard[];
  /**
   * Passed on to SeasonPhotocard, which is unmounted whenever this card is not selected; the
   * holder brings the typed values back afterwards.
   */
  typedPhotocard?: TypedPhotocard;
  order: Order;
  /** Missing for guests. */
  customer?: CustomerProfile | null;
  stationDeliveryOption: DeliveryOption;
  deliveryOptionDiscount: DeliveryOptionDiscount;
  onQuestionPress: () => void;
  ref?: Ref<StationCard>;
}

/** Tickets that the customer collects at a station. */
export const StationDelivery = ({
  isSelected,
  onStationOptionSelected,
  isSmartcardEnforced,
  isTopCard,
  photocards = [],
  typedPhotocard,
  order,
  customer,
  stationDeliveryOption: { suggestedCollectionPoint, collectionPoints },
  deliveryOptionDiscount,
  onQuestionPress,
  ref,
}: StationDeliveryProps) => {
  const formatMessage = useFormatMessage();
  const { primary } = useTheme().semantic.icon;
  const { isFree } = useDeliveryPrice(deliveryOptionDiscount);
  const showMissingInput = useMissingInputAlert();
  const { preloadedStations } = usePreloadedStations(Config.todCollectionStations);
  // The suggestion is only the starting value: if it changes later, the station stays as it is.
  const [station, setStation] = useState<StationRecord | undefined>(suggestedCollectionPoint);
  const photocard = useRef<SeasonPhotocardHandle>(null);
  const isSeason = hasSeasonTickets(order);

  // Renewed on every render, so that submitting uses the station picked last and not the one from
  // the first render.
  useImperativeHandle(ref, () => ({
    onSubmitStationCollection: () => {
      // Returning here keeps the customer from getting a second alert about the photocard at the
      // same time.
      if (!station) {
        showMissingInput('plan.delivery.station.picker.label');
        return undefined;
      }
      if (!isSeason) {
        return { collectionStation: station, isSeason };
      }
      // SeasonPhotocard exists only while this card is selected; otherwise the ref is null and the
      // result is undefined. For incomplete input it has already told the customer, so no further
      // alert is raised here.
      const photocardData = photocard.current?.getPhotocard();
      return photocardData && { collectionStation: station, isSeason, photocardData };
    },
  }));

  const collectionMethod = formatMessage('planScreen.fulfilment.collection');
  const name = station?.name ?? '';
  // An empty preloaded list counts as none, and the option's own collection points are used
  // instead.
  const isListFixed = Boolean(preloadedStations?.length);
  const stations = isListFixed ? preloadedStations : collectionPoints;

  // The picker gets undefined instead of an empty list, and it previews the stations only when
  // they come from the preloaded list. The notice about a different station compares the crs codes
  // and not the records, because the same station may come from either list as a separate object.
  // The discount warning is left out when a smartcard is enforced, as collection cannot be chosen
  // then.
  return (
    <DeliveryCard $isTopCard={isTopCard}>
      <DeliveryCardHeader
        icon={<CollectFromStation width={32} height={32} color={primary} />}
        textCardTitle={formatMessage('plan.delivery.station.title')}
        priceTitle={formatMessage(
          isSmartcardEnforced
            ? 'plan.delivery.station.unavailable.price'
            : 'plan.delivery.station.price',
        )}
        isSelected={isSelected}
        handlePress={onStationOptionSelected}
        handleCheck={onStationOptionSelected}
        isCheckBoxVisible={!isSmartcardEnforced}
        onQuestionPress={onQuestionPress}
        disableQuestionIcon={isSmartcardEnforced}
        textAdditional={
          isSmartcardEnforced ? formatMessage('plan.delivery.station.unavailable.info') : undefined
        }
        accessibilityLabel={
          isSmartcardEnforced
            ? formatMessage('plan.delivery.collectionNotAvailableDueSmartcard.sr', {
                collectionMethod,
              })
            : formatMessage('plan.delivery.collectionMethod.sr', {
                collectionMethod,
                isFree: true,
                selected: isSelected,
              })
        }
      />
      {!isSmartcardEnforced && !isFree && <DiscountWarning />}
      {isSelected && (
        <>
          <Picker>
            <StationPicker
              label={formatMessage('plan.delivery.station.picker.label')}
              searchButtonSRLabel={formatMessage('plan.delivery.station.picker.srLabel', {
                isStationSelected: name !== '',
                station: name,
              })}
              placeholder={formatMessage('plan.delivery.stationPlaceholder')}
              noStationFoundLabelKey={null}
              value={name}
              hardcodedStations={stations?.length ? stations : undefined}
              previewHardcodedStations={isListFixed}
              onSelectStation={setStation}
            />
          </Picker>
          {station?.crs !== suggestedCollectionPoint?.crs && (
            <CardText>{formatMessage('delivery.station.differs')}</CardText>
          )}
          {isSeason && (
            <SeasonPhotocard
              ref={photocard}
              photocards={photocards}
              typedPhotocard={typedPhotocard}
              isOver16={isForOver16(order, customer)}
            />
          )}
        </>
      )}
    </DeliveryCard>
  );
};

/**
 * Sets the picker apart from the header above it.
 */
const Picker = styled.View(({ theme }) => ({ marginTop: theme.margins.md }));
