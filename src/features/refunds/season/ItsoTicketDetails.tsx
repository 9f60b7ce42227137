import type { ReactNode } from 'react';
import { Badge } from '@/components/layout/Badge';
import { VariantText } from '@/components/text/VariantText';
import { Card, CardPart } from '@/components/tickets/cardElements';
import { TicketTear } from '@/components/tickets/TicketTear';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { TicketRailcard } from '@/model/order/TicketOrder';
import type { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import { AmountRow, ClassBadge } from '../refundElements';
import { TicketAmountPriceDetails } from '../TicketAmountPriceDetails';

interface ItsoTicketDetailsProps {
  title?: string;
  originName?: string;
  destinationName?: string;
  customerName?: string;
  vexoCardNumber?: string;
  isFirstClass: boolean;
  isFlexi: boolean;
  route?: string;
  validFrom?: ServiceTime;
  validUntil?: ServiceTime;
  railcard?: TicketRailcard;
  adultsCount: number;
  childrenCount: number;
  footer?: ReactNode;
  /** The colour behind the card. */
  circlesBackground?: string;
}

/** The card of a season ticket; the footer stands on its stub. */
const ItsoTicketDetails = ({
  title,
  originName,
  destinationName,
  customerName = '',
  vexoCardNumber,
  isFirstClass,
  isFlexi,
  route,
  validFrom,
  validUntil,
  railcard,
  adultsCount,
  childrenCount,
  footer,
  circlesBackground,
}: ItsoTicketDetailsProps) => {
  const formatMessage = useFormatMessage();
  const texts = 'menuScreen.refunds.ticket';
  return (
    <Card>
      <CardPart>
        {title && <VariantText variant="headerSmall">{title}</VariantText>}
        <VariantText variant="titleMedium">
          {originName}
          {formatMessage('menuScreen.orderDetails.to')}
          {destinationName}
        </VariantText>
        <AmountRow label={formatMessage(`${texts}.label.customerName`)} amount={customerName} />
        {vexoCardNumber && (
          <AmountRow
            label={formatMessage(`${texts}.label.vexoCardNumber`)}
            amount={vexoCardNumber}
          />
        )}
        <Row>
          <VariantText variant="bodyMedium">{formatMessage(`${texts}.label.class`)}</VariantText>
          <ClassBadge isFirstClass={isFirstClass} />
        </Row>
        {route && <AmountRow label={formatMessage(`${texts}.label.route`)} amount={route} />}
        <AmountRow
          label={formatMessage(`${texts}.label.validFrom`, { isFlexi })}
          amount={validFrom?.formatLongDate() ?? ''}
        />
        <AmountRow
          label={formatMessage(`${texts}.label.validUntil`, { isFlexi })}
          amount={validUntil?.formatLongDate() ?? ''}
        />
        {railcard && (
          <Row>
            <TicketAmountPriceDetails adults={adultsCount} railCard={railcard}>
              {childrenCount}
            </TicketAmountPriceDetails>
            <Badge
              variant="notice"
              fontSize={14}
              label={formatMessage('menuScreen.refunds.summary.badge.nonRefundable')}
            />
          </Row>
        )}
      </CardPart>
      {footer && (
        <>
          <TicketTear background={circlesBackground} />
          <CardPart>{footer}</CardPart>
        </>
      )}
    </Card>
  );
};

const describeSeason = (order: Order) => {
  const fare = order.trips[0]?.getSeasonFare();
  const [ticket] = fare?.tickets ?? [];
  return {
    fare,
    details: {
      originName: fare?.origin?.name,
      destinationName: fare?.destination?.name,
      customerName: ticket?.passenger?.name,
      vexoCardNumber: ticket?.passenger?.smartcardNumber,
      isFirstClass: fare?.isFirstClass() ?? false,
      isFlexi: fare?.isFlexi() ?? false,
      validFrom: fare?.getValidFrom(),
      validUntil: fare?.getValidTo(),
      railcard: ticket?.railcard,
      adultsCount: ticket?.adults ?? 0,
      childrenCount: ticket?.children ?? 0,
    },
  };
};

interface ItsoRefundTicketProps {
  order: Order;
  /** The footer. */
  children: ReactNode;
  circlesBackground?: string;
}

/** The season ticket of an order. */
export const ItsoRefundTicket = ({ order, children }: ItsoRefundTicketProps) => {
  const { fare, details } = describeSeason(order);
  return (
    <ItsoTicketDetails
      {...details}
      title={fare?.ticketTypeCode?.name}
      route={fare?.routeCode?.name}
      footer={children}
    />
  );
};

/** The same without the names of ticket type and route. */
export const ItsoRefundTicketBrief = ({
  order,
  children,
  circlesBackground,
}: ItsoRefundTicketProps) => (
  <ItsoTicketDetails
    {...describeSeason(order).details}
    footer={children}
    circlesBackground={circlesBackground}
  />
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));
