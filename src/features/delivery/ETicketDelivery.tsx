/*
 * Shows the e-ticket as one of the delivery cards, with a header to select it and texts that
 * unfold once it is selected. The card keeps no state of its own: the parent says whether it is
 * selected, and a press goes back through onETicketOptionSelected, so nothing changes until the
 * parent renders again. The price title comes from the discount by way of useDeliveryPrice.
 */
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ETicketDelivery as ETicketIcon } from '@/theme/icons/tickets';
import { useTheme } from '@/theme/ThemeProvider';
import { DeliveryCardHeader } from './DeliveryCardHeader';
import { CardText, DeliveryCard, DiscountWarning, ExpandableSection } from './deliveryCard';
import { type DeliveryOptionDiscount, useDeliveryPrice } from './deliveryPrice';

interface ETicketDeliveryProps {
  isSelected: boolean;
  /**
   * Handed to the header both as its press and as its check handler, so it may be called when the
   * card is already selected and must bear that.
   */
  onETicketOptionSelected: () => void;
  isTopCard: boolean;
  deliveryOptionDiscount: DeliveryOptionDiscount;
  onQuestionPress: () => void;
}

export const ETicketDelivery = ({
  isSelected,
  onETicketOptionSelected,
  isTopCard,
  deliveryOptionDiscount,
  onQuestionPress,
}: ETicketDeliveryProps) => {
  const formatMessage = useFormatMessage();
  const { primary } = useTheme().semantic.icon;
  // isFree decides here whether the discount warning shows, and does so whether or not the card is
  // selected; priceTitle goes to the header unchanged.
  const { isFree, priceTitle } = useDeliveryPrice(deliveryOptionDiscount);

  return (
    <DeliveryCard $isTopCard={isTopCard} $spaceBelow={15}>
      <DeliveryCardHeader
        icon={<ETicketIcon width={32} height={32} color={primary} />}
        textCardTitle={formatMessage('plan.delivery.eticket.title')}
        priceTitle={priceTitle}
        isSelected={isSelected}
        handlePress={onETicketOptionSelected}
        handleCheck={onETicketOptionSelected}
        onQuestionPress={onQuestionPress}
        accessibilityLabel={formatMessage('plan.delivery.collectionMethod.sr', {
          collectionMethod: formatMessage('planScreen.fulfilment.eticket'),
          isFree: true,
          selected: isSelected,
        })}
      />
      {!isFree && <DiscountWarning />}
      {isSelected && (
        <>
          <CardText>{formatMessage('delivery.eticket.info')}</CardText>
          <ExpandableSection title={formatMessage('delivery.moreInformation')}>
            <CardText>{formatMessage('delivery.eticket.moreInfo.1')}</CardText>
            <CardText>{formatMessage('delivery.eticket.moreInfo.2')}</CardText>
            <CardText>{formatMessage('delivery.eticket.moreInfo.3')}</CardText>
            <CardText>{formatMessage('delivery.eticket.moreInfo.4')}</CardText>
          </ExpandableSection>
        </>
      )}
    </DeliveryCard>
  );
};
