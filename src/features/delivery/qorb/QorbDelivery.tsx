import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { JPResultsType } from '@/config/seasonTickets';
import { SmartcardPassengerType, SmartcardStatus } from '@/config/smartcards';
import { useSmartcard } from '@/features/smartcards/useSmartcard';
import { getQorbType } from '@/features/tickets/getQorbType';
import { useQorbs } from '@/features/tickets/useQorbs';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import { toPickerDate } from '@/model/pickerDate';
import { showSystemAlert } from '@/platform/systemAlert';
import { useSession } from '@/services/session/useSession';
import { Warning } from '@/theme/icons/alerts';
import { QorbDelivery as QorbIcon } from '@/theme/icons/tickets';
import { useTheme } from '@/theme/ThemeProvider';
import { DeliveryCardHeader } from '../DeliveryCardHeader';
import { CardText, DeliveryCard } from '../deliveryCard';
import { CustomerDetailsForm, type CustomerDetailsFormHandle } from '../holder/CustomerDetailsForm';
import { isValidationError, type PhotocardDetails } from '../photocardDetails';
import type { QorbCard } from '../useDeliveryCheckout';
import { QorbPhoto } from './QorbPhoto';
import { QorbBenefits, QorbUnavailable } from './qorbExplanations';
import { describeAddress, describeName } from './qorbHolder';
import type { QorbPhotocard } from './requests';
import { type UpdateOrderWithPassengers, useQorbHolder } from './useQorbHolder';
import { useQorbPhoto } from './useQorbPhoto';

interface QorbDeliveryProps {
  isSelected: boolean;
  onQorbSelected: () => void;
  isUnavailable: boolean;
  isLastCard: boolean;
  order: Order;
  /** The stored photo, as a data address. */
  qorbImage?: string;
  qorbPhotocard?: QorbPhotocard;
  /** Why the tickets cannot be delivered in this way; the name of each record's field is the reason. */
  errors?: readonly Readonly<Record<string, unknown>>[];
  updateOrderWithPassengers: UpdateOrderWithPassengers;
  ref?: Ref<QorbCard>;
}

/** A season ticket on the customer's phone, with a photo of its holder. */
export const QorbDelivery = ({ order, ...props }: QorbDeliveryProps) =>
  order.hasSeasonTrip() ? <SeasonQorbDelivery order={order} {...props} /> : null;

const SeasonQorbDelivery = ({
  isSelected,
  onQorbSelected,
  isUnavailable,
  isLastCard,
  order,
  qorbImage,
  qorbPhotocard,
  errors = [],
  updateOrderWithPassengers,
  ref,
}: QorbDeliveryProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const { isAuthenticated } = useSession();
  const photo = useQorbPhoto(qorbImage);
  const { holder, isSaving, save, toPassenger } = useQorbHolder(
    qorbPhotocard,
    updateOrderWithPassengers,
  );
  const { isAdult, childDOB } = useTicketHolder(order);
  const isPhotoNeeded = !order.trips.every((trip) => trip.isFlexi());
  const isPhotoLocked = useIsPhotoLocked();

  const { title, firstName, lastName } = qorbPhotocard?.cardHolder ?? {};
  const isComplete = Boolean(title && firstName && lastName && (qorbImage || !isPhotoNeeded));
  const [isEditing, setIsEditing] = useState(!isComplete);
  const isAgeUnknown = !isAdult && !childDOB;
  useEffect(() => {
    if (isAgeUnknown) setIsEditing(true);
  }, [isAgeUnknown]);

  const checkPhoto = () => {
    // A locked photo is in use, so the back end has it, even if it could not be read.
    const hasPhoto = !isPhotoNeeded || isPhotoLocked || Boolean(photo.photo);
    if (!hasPhoto) {
      showSystemAlert('', formatMessage('qorbs.photoRequired'));
    }
    return hasPhoto;
  };

  const form = useRef<CustomerDetailsFormHandle>(null);
  const saving = useRef<Promise<PhotocardDetails | undefined>>(undefined);
  const saveHolder = async (details: PhotocardDetails) => {
    const saved = checkPhoto() ? await save(details) : undefined;
    if (saved) {
      setIsEditing(false);
    }
    return saved;
  };

  useImperativeHandle(ref, () => ({
    onSubmitQorbDelivery: async () => {
      if (!checkPhoto() || !form.current) {
        return undefined;
      }
      const answer = form.current.onSubmitPhotocardForm();
      if (isValidationError(answer)) {
        return undefined;
      }
      const details = answer ? await saving.current : holder;
      return (
        details &&
        toPassenger({
          ...details,
          isOver16: isAdult,
          birthdate: details.birthdate ?? toPickerDate(childDOB),
        })
      );
    },
  }));

  const select = isUnavailable ? undefined : onQorbSelected;
  return (
    <DeliveryCard $spaceBelow={isLastCard ? 0 : 30}>
      <DeliveryCardHeader
        icon={
          isUnavailable ? (
            <Warning width={32} height={32} color={icon.notice} />
          ) : (
            <QorbIcon width={32} height={32} color={icon.primary} />
          )
        }
        textCardTitle={formatMessage(
          isUnavailable
            ? 'plan.delivery.qorb.title.unavailable'
            : 'plan.delivery.qorb.title.available',
        )}
        priceTitle={isUnavailable ? undefined : formatMessage('plan.delivery.free')}
        isSelected={isSelected}
        isUnavailable={isUnavailable}
        handlePress={select}
        handleCheck={select}
        isCheckBoxVisible={!isUnavailable}
        accessibilityLabel={
          isUnavailable
            ? ''
            : formatMessage('plan.delivery.collectionMethod.sr', {
                collectionMethod: formatMessage('planScreen.fulfilment.qorb'),
                isFree: true,
                selected: isSelected,
              })
        }
      />
      {isUnavailable && <QorbUnavailable errors={errors} />}
      {isSelected && !isUnavailable && (
        <>
          <CardText>{formatMessage('plan.delivery.qorb.info')}</CardText>
          {(isPhotoNeeded || !isAuthenticated) && <QorbBenefits />}
          {isPhotoNeeded && isAuthenticated && (
            <QorbPhoto
              photo={photo.photo}
              uploading={photo.uploading}
              canChange={isEditing && !isPhotoLocked}
              onAdd={photo.upload}
              onRemove={photo.remove}
            />
          )}
          {isAuthenticated && (
            <CustomerDetailsForm
              ref={form}
              isAdult={isAdult}
              childDOB={childDOB}
              customerInfo={{ ...holder, isOver16: isAdult }}
              fullUserName={describeName(holder, formatMessage)}
              fullUserAddress={describeAddress(holder)}
              isEditingInfo={isEditing}
              onToggleEdit={() => setIsEditing(!isEditing)}
              loading={isSaving}
              onEdit={(answer) => {
                saving.current = isValidationError(answer) ? undefined : saveHolder(answer);
              }}
            />
          )}
        </>
      )}
    </DeliveryCard>
  );
};

/** Whom the ticket is for. A child's date of birth is known from their smartcard. */
const useTicketHolder = (order: Order) => {
  const { dateOfBirth } = useSession();
  const { smartcard } = useSmartcard();
  const isAdult = (order.trips[0]?.getTickets()[0]?.adults ?? 0) > 0;
  const isChildCard =
    smartcard?.cardStatus === SmartcardStatus.ACTIVE &&
    smartcard.passengerType === SmartcardPassengerType.CHILD;
  return { isAdult, childDOB: (!isAdult && isChildCard && dateOfBirth) || undefined };
};

/** Tickets in use keep the photo with which they were bought, except flexi seasons. */
const useIsPhotoLocked = () => {
  const { customerId } = useSession();
  const { qorbs } = useQorbs(customerId, useIsFocused());
  return qorbs.some((qorb) => getQorbType(qorb) !== JPResultsType.FS);
};
