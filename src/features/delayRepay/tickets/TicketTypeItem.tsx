import type { ComponentType } from 'react';
import { ChoiceTile } from '@/components/forms/ChoiceTile';
import { DRJourneyType } from '@/config/delayRepay';
import { TicketType } from '@/config/delayRepayTickets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Eticket, QorbWidgetItem } from '@/theme/icons/tickets';
import {
  OysterContactless,
  OysterContactlessSeason,
  PaperTicket,
  SmartcardOther,
  VexoSmartcard,
} from '@/theme/pictures/pictures';
import type { PictureProps } from '@/theme/ThemeImage';

const toDrawing = (Picture: ComponentType<PictureProps>) => () => (
  <Picture resizeMode="contain" style={{ width: '100%', height: 60 }} />
);

const drawings: Readonly<Record<TicketType, ComponentType>> = {
  [TicketType.VEXO_SMARTCARD]: toDrawing(VexoSmartcard),
  [TicketType.SMARTCARD_OTHER]: toDrawing(SmartcardOther),
  [TicketType.PAPER_TICKET]: toDrawing(PaperTicket),
  [TicketType.OYSTER_CONTACTLESS]: toDrawing(OysterContactless),
  [TicketType.E_TICKET]: () => <Eticket width={60} height={60} />,
  [TicketType.QORB]: () => <QorbWidgetItem width={60} height={60} />,
};
const OysterSeason = toDrawing(OysterContactlessSeason);

interface TicketTypeItemProps {
  type: TicketType;
  journeyType: DRJourneyType;
  onPress: (type: TicketType) => void;
}

/** What a ticket can be stored on, as a tile to choose. */
export const TicketTypeItem = ({ type, journeyType, onPress }: TicketTypeItemProps) => {
  const isOysterSeason =
    type === TicketType.OYSTER_CONTACTLESS && journeyType !== DRJourneyType.SINGLE_RETURN;
  const Drawing = isOysterSeason ? OysterSeason : drawings[type];
  const label = useFormatMessage()(`drClaim.ticketTypeSelection.type.${type}`);
  return (
    <ChoiceTile label={label} onPress={() => onPress(type)}>
      <Drawing />
    </ChoiceTile>
  );
};
