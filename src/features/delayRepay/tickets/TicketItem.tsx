import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import { FastTrackTicketType, QORB_SEASON } from '@/config/delayRepayTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getPriceUtil } from '@/model/price';
import { ServiceTime } from '@/model/ServiceTime';
import { QorbWidgetItem } from '@/theme/icons/tickets';
import { PaperTicket, VexoSmartcard } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import type { DRCustomerTicket } from '../requests';

export const isOnSmartcard = (ticketType: string) =>
  (Object.values(FastTrackTicketType) as string[]).includes(ticketType);

/** What of a ticket is shown. */
export type ShownTicket = Pick<
  DRCustomerTicket,
  'ticketType' | 'origin' | 'destination' | 'startDate' | 'expiryDate' | 'cost'
>;

const TicketPicture = ({ ticketType }: Pick<ShownTicket, 'ticketType'>) => {
  if (ticketType === QORB_SEASON) {
    return <QorbWidgetItem width={60} height={60} />;
  }
  const Picture = isOnSmartcard(ticketType) ? VexoSmartcard : PaperTicket;
  return <Picture resizeMode="contain" style={{ width: 57, height: 35 }} />;
};

const formatDay = (date: string) => new ServiceTime(date).format('EEE d MMM yyyy');

interface TicketItemProps {
  ticket: ShownTicket;
  onPress: () => void;
}

/** A ticket to claim for. */
export const TicketItem = ({ ticket, onPress }: TicketItemProps) => {
  const { ticketType, origin, destination, startDate, expiryDate, cost } = ticket;
  const way = [origin?.name, destination?.name].join(useFormatMessage()('drClaim.ticketItem.to'));
  const validity = `${formatDay(startDate)} - ${formatDay(expiryDate)}`;
  const price = `£ ${getPriceUtil(cost)}`;
  return (
    <Card role="button" aria-label={[way, validity, price].join(', ')} onPress={onPress}>
      <PictureBox>
        <TicketPicture ticketType={ticketType} />
      </PictureBox>
      <Details>
        <BoldText>{way}</BoldText>
        <SecondaryText>{validity}</SecondaryText>
        <BodyText>{price}</BodyText>
      </Details>
    </Card>
  );
};

const Card = styled.Pressable(({ theme: { semantic, paddings } }) => ({
  flexDirection: 'row',
  minHeight: 107,
  paddingVertical: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const PictureBox = styled.View(({ theme }) => ({
  width: 84,
  alignItems: 'center',
  justifyContent: 'center',
  borderRightWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Details = styled.View(({ theme }) => ({
  flex: 1,
  justifyContent: 'center',
  gap: theme.margins.xs,
  paddingHorizontal: theme.paddings.md,
}));
