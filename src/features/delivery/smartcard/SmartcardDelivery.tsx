/*
 * Renders the delivery card that offers loading tickets onto a smartcard. From the session, the
 * customer and the smartcard it derives a few flags, and these decide the title, the icon, the
 * spoken label and which sections show. The chosen loading station lives in the parent: this
 * component puts the suggestion into it on mount, and LoadingStation reports later changes through
 * the same setter. Whether the card is selected or unavailable is decided outside and comes in
 * through props.
 */
import { useEffect, useEffectEvent } from 'react';
import { BulletPoint } from '@/components/layout/BulletPoint';
import { ColorSchemas } from '@/config/appearance';
import { SmartcardStatus } from '@/config/smartcards';
import type { CustomerSmartcard } from '@/features/smartcards/CustomerSmartcard';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { StationRecord } from '@/model/Station';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { useSession } from '@/services/session/useSession';
import { Warning } from '@/theme/icons/alerts';
import { VexoCircleColored, VexoCircleColoredDark } from '@/theme/icons/smartcard';
import { useTheme } from '@/theme/ThemeProvider';
import { DeliveryCardHeader } from '../DeliveryCardHeader';
import { CardText, DeliveryCard, DiscountWarning, ExpandableSection } from '../deliveryCard';
import { type DeliveryOptionDiscount, useDeliveryPrice } from '../deliveryPrice';
import { LoadingStation } from './LoadingStation';
import { HeldSmartcard, SmartcardBenefits } from './smartcardSections';

interface SmartcardDeliveryProps {
  isSelected: boolean;
  onSmartcardSelected: () => void;
  /** Keeps the radio button from being pressed. */
  disabled: boolean;
  /**
   * Hides the price and the checkbox and turns the icon into a warning, but a selected card that
   * awaits its product still opens.
   */
  isUnavailable: boolean;
  /** Whether no tickets can be loaded at all for now. */
  disableSmartCollection?: boolean;
  isTopCard: boolean;
  /** Missing for guests and for customers without a card. */
  smartcard?: CustomerSmartcard | null;
  /** Missing for guests. */
  customer?: CustomerProfile | null;
  collectionPoints?: readonly StationRecord[] | null;
  suggestedCollectionPoint?: StationRecord;
  /**
   * Owned by the parent; null stands for no station.
   */
  loadingStation: StationRecord | null;
  setLoadingStation: (station: StationRecord | null) => void;
  deliveryOptionDiscount: DeliveryOptionDiscount;
  onQuestionPress: () => void;
}

/**
 * Each entry is also the React key of its bullet point, so no two may be the same.
 */
const reasons = [
  'plan.delivery.smart.unavailable.bullet.1',
  'plan.delivery.smart.unavailable.bullet.2',
  'plan.delivery.smart.unavailable.bullet.3',
  'plan.delivery.smart.unavailable.bullet.4',
] as const;

/** Tickets that are loaded onto the customer's smartcard, or onto a new one. */
export const SmartcardDelivery = ({
  isSelected,
  onSmartcardSelected,
  disabled,
  isUnavailable,
  disableSmartCollection = false,
  isTopCard,
  smartcard,
  customer,
  collectionPoints,
  suggestedCollectionPoint,
  loadingStation,
  setLoadingStation,
  deliveryOptionDiscount,
  onQuestionPress,
}: SmartcardDeliveryProps) => {
  const formatMessage = useFormatMessage();
  const { colorSchema, semantic } = useTheme();
  const { isAuthenticated } = useSession();
  const { isFree, priceTitle } = useDeliveryPrice(deliveryOptionDiscount);

  // Overwrites whatever station the parent held, with null if there is no suggestion. As an effect
  // event it reads the current props without being a dependency, so it runs on mount only and a
  // suggestion that changes later does not replace the customer's choice.
  const suggestStation = useEffectEvent(() => setLoadingStation(suggestedCollectionPoint ?? null));
  useEffect(() => suggestStation(), []);

  const isAwaitingTicket = smartcard?.cardStatus === SmartcardStatus.AWAITING_PRODUCT;
  const hasCard = Boolean(customer?.hasSmartcard);
  // This is not the opposite of hasCard. With hasSmartcard set and a card in AWAITING_PRODUCT both
  // are true; for a signed-in customer who is registered, has no hasSmartcard and awaits nothing,
  // both are false and the card stays closed.
  const needsCard = !isAuthenticated || !customer?.smartcardRegistered || isAwaitingTicket;
  // A card in AWAITING_PRODUCT opens even when the option is unavailable, so the reasons and the
  // details can show together.
  const isOpen = isSelected && (!isUnavailable || isAwaitingTicket) && (hasCard || needsCard);

  const getTitle = () => {
    // Comes before the session check, so guests and signed-in customers get the same title here.
    if (isUnavailable) {
      return 'plan.delivery.smart.title.unavailable';
    }
    return isAuthenticated
      ? 'plan.delivery.smart.title.available'
      : 'plan.delivery.smart.title.notAuthenticated';
  };

  // The full sentence is for an available option only, and then for guests and for customers with
  // hasSmartcard. The wording differs between those two.
  const getSpokenLabel = () =>
    isUnavailable || (isAuthenticated && !hasCard)
      ? ''
      : formatMessage('plan.delivery.collectionMethod.sr', {
          collectionMethod: formatMessage(
            hasCard ? 'planScreen.fulfilment.smartcard' : 'planScreen.fulfilment.smartcardGuest',
          ),
          isFree: true,
          selected: isSelected,
        });

  const showIcon = () => {
    if (isUnavailable) {
      return <Warning width={32} height={32} color={semantic.icon.notice} />;
    }
    // JSX needs the capital letter: a lowercase name would be taken for a built-in element.
    const Icon = colorSchema === ColorSchemas.DARK ? VexoCircleColoredDark : VexoCircleColored;
    return <Icon width={32} height={32} />;
  };

  // With disableSmartCollection the general notice takes the place of the list of reasons, even if
  // isUnavailable is set too. In the open part hasCard chooses between the held card with its
  // station picker and the list of benefits.
  return (
    <DeliveryCard $isTopCard={isTopCard} $spaceBelow={15}>
      <DeliveryCardHeader
        icon={showIcon()}
        textCardTitle={formatMessage(getTitle())}
        priceTitle={isUnavailable ? undefined : priceTitle}
        isSelected={isSelected}
        isUnavailable={isUnavailable}
        handlePress={onSmartcardSelected}
        handleCheck={onSmartcardSelected}
        isCheckBoxVisible={!isUnavailable}
        isCheckBoxDisabled={disabled}
        onQuestionPress={onQuestionPress}
        accessibilityLabel={getSpokenLabel()}
      />
      {!isFree && <DiscountWarning />}
      {disableSmartCollection && (
        <CardText>{formatMessage('plan.delivery.smart.disabled')}</CardText>
      )}
      {isUnavailable && !disableSmartCollection && (
        <ExpandableSection
          title={formatMessage('plan.delivery.smart.unavailable.title')}
          accessibilityLabel={(isExpanded) =>
            formatMessage('plan.delivery.smart.unavailable.title.sr', { isExpanded })
          }
        >
          {reasons.map((reason) => (
            <BulletPoint key={reason}>{formatMessage(reason)}</BulletPoint>
          ))}
        </ExpandableSection>
      )}
      {isOpen && (
        <>
          {hasCard && <HeldSmartcard isrn={smartcard?.isrn} />}
          <CardText>{formatMessage('plan.delivery.smart.info')}</CardText>
          <ExpandableSection title={formatMessage('plan.delivery.smart.moreInfoTitle')}>
            <CardText>{formatMessage('plan.delivery.smart.moreInfo')}</CardText>
          </ExpandableSection>
          {hasCard ? (
            <LoadingStation
              stations={collectionPoints}
              suggested={suggestedCollectionPoint}
              station={loadingStation}
              onChange={setLoadingStation}
            />
          ) : (
            <SmartcardBenefits />
          )}
        </>
      )}
    </DeliveryCard>
  );
};
