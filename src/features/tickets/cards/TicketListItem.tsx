import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { ToggleButton } from '@/components/buttons/ToggleButton';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { Card, CardPart, CardText, TicketTypeLink } from '@/components/tickets/cardElements';
import { TicketTear } from '@/components/tickets/TicketTear';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { WalletTicketStatus } from '@/config/orders';
import { Routes } from '@/config/routes';
import { prepareFare } from '@/features/planner/favourites/fareRecord';
import { TravelDatePicker } from '@/features/planner/favourites/TravelDatePicker';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { ReturnNew, SeasonNew, SingleNew } from '@/theme/icons/tickets';
import { useTheme } from '@/theme/ThemeProvider';
import type { TicketWallet } from '../TicketWallet';
import type { TicketsParameters } from '../ticketsParameters';
import { CollectionReference } from './CollectionReference';
import { StatusBadge } from './StatusBadge';
import { TicketPassengers } from './TicketPassengers';
import { TicketSummary } from './TicketSummary';
import { useReorder } from './useReorder';
import { WalletJourneyRow } from './WalletJourneyRow';
import { WalletMainAction } from './WalletMainAction';
import { WalletOptions } from './WalletOptions';
import { describeWalletTicket, getWalletAction, type WalletTicketDetails } from './walletTicket';

interface TicketListItemProps {
  item: TicketWallet;
  /** The position in the list, from 1. */
  order: number;
  totalCount: number;
  isConfirmationPage?: boolean;
  /** Whether the order on the confirmation page is delivered as e-tickets. */
  isETicket?: boolean;
  /** Reads the list again; true also returns to its top. */
  onRefresh?: (isToTop: boolean) => void;
}

/** The card of any ticket but a barcode ticket. */
export const TicketListItem = memo((props: TicketListItemProps) => {
  useRedrawAfterAMinute();
  const details = describeWalletTicket(props.item);
  return details ? <TicketCard {...props} details={details} /> : null;
});

/** From the edge of the screen to the card's content. */
const CARD_INSET = 32;

const TicketCard = ({
  item,
  details,
  order,
  totalCount,
  isConfirmationPage = false,
  isETicket = false,
  onRefresh,
}: TicketListItemProps & { details: WalletTicketDetails }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<TicketsParameters>>();
  const { fare, secondFare, isReturn, validTo } = details;
  const isRoversAndRangers = fare.ticketTypeCode?.isRoversAndRangers() ?? false;
  const isReturnNext = details.isOutwardExpired && !details.isReturnExpired;
  const [isReturnChosen, setIsReturnChosen] = useState<boolean>();
  const isReturnShown = isReturnChosen ?? isReturnNext;
  const { datePicker, pickDate, reorder, isReordering } = useReorder({
    ticket: prepareFare(fare, { delivery: null }),
    trigger: AnalyticsPurchaseTrigger.REORDER_TICKET,
    isRoversAndRangers,
  });
  const reorderText = formatMessage(
    isRoversAndRangers ? 'qorbs.ticketItem.reorderRR' : 'qorbs.ticketItem.reorder',
  );
  const viewETicket = () =>
    navigate(Routes.E_TICKET_PRESENTATION, {
      ticket: item,
      isReturn: isReturnShown,
      returnFareId: secondFare?.fareId,
    });

  return (
    <Card testID={`TICKET_${item.id}`}>
      <CardPart>
        <Heading item={item} details={details} order={order} totalCount={totalCount} />
        {isReturn && (
          <ToggleButton
            key={`${isReturnNext}`}
            value={isReturnShown}
            marginHorizontal={CARD_INSET}
            labelLeft={formatMessage('ticket.outbound')}
            labelRight={formatMessage('ticket.return')}
            onToggle={setIsReturnChosen}
          />
        )}
        <WalletJourneyRow
          details={details}
          ticketState={item.ticketState}
          isReturnShown={isReturnShown}
        />
        <TicketPassengers fare={fare} plusBusFares={details.plusBusFares} />
        <TicketTypeLink
          ticketType={fare.ticketTypeCode?.name}
          onPress={() =>
            navigation.navigate(Routes.TICKET_MORE_INFO, {
              fare: (isReturnShown && secondFare) || fare,
            })
          }
        />
        {fare.isOpenReturn() && validTo && (
          <CardText>
            {formatMessage('tickets.returnValidUntil', { date: validTo.formatLongDate() })}
          </CardText>
        )}
        {item.todCollectionReference ? (
          <CollectionReference
            reference={item.todCollectionReference}
            station={item.todCollectionLocation?.name}
          />
        ) : null}
      </CardPart>
      <TicketTear />
      <CardPart>
        <WalletMainAction
          action={getWalletAction(item, details, isETicket)}
          direction={isReturn ? (isReturnShown ? 'return' : 'outbound') : undefined}
          areETicketsMissing={item.eticketData.length === 0}
          isReordering={isReordering}
          reorderText={reorderText}
          onReorder={pickDate}
          onViewETicket={viewETicket}
        />
        <WalletOptions
          ticket={item}
          details={details}
          reorderText={reorderText}
          onReorder={pickDate}
          onViewETicket={viewETicket}
          onRefresh={onRefresh}
          isConfirmationPage={isConfirmationPage}
        />
      </CardPart>
      <TravelDatePicker ref={datePicker} onConfirm={reorder} />
    </Card>
  );
};

type HeadingProps = Pick<TicketListItemProps, 'item' | 'order' | 'totalCount'> & {
  details: WalletTicketDetails;
};

const Heading = ({ item: { ticketState }, details, order, totalCount }: HeadingProps) => {
  const formatMessage = useFormatMessage();
  const { background, text } = useTheme().semantic;
  const { fare, isReturn, isShort, start, end } = details;
  const isRefunded = ticketState === WalletTicketStatus.REFUNDED;
  const status = {
    [WalletTicketStatus.ACTIVE]: 'active',
    [WalletTicketStatus.EXPIRED]: 'expired',
    [WalletTicketStatus.REFUNDED]: 'refunded',
  } as const;
  return (
    <TicketSummary
      label={formatMessage('tickets.ticketItem.sr', {
        ticketStatus: formatMessage(`qorbs.expireStatus.${status[ticketState ?? 'ACTIVE']}`),
        currentTicket: order,
        totalCount,
        ticketType: fare.ticketTypeCode?.name,
        destination: fare.destination?.name,
        validFrom: start?.formatLongDate(),
        validTo: end?.formatLongDate(),
      })}
      Icon={fare.isSeason() ? SeasonNew : isReturn ? ReturnNew : SingleNew}
      destination={fare.destination?.name}
      badge={
        <StatusBadge
          status={ticketState}
          badgeColor={isRefunded ? background.badge.info : background.badge.negative}
          badgeTextColor={isRefunded ? text.title : text.negativeBold}
        />
      }
      validFrom={(fare.isSeason() || isReturn) && !isShort ? start : undefined}
      validTo={end}
      isFirstClass={fare.isFirstClass()}
    />
  );
};
