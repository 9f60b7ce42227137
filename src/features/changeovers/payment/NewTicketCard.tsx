import { SmallText } from '@/components/text/presets';
import { Card, CardPart } from '@/components/tickets/cardElements';
import { TicketTear } from '@/components/tickets/TicketTear';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { ChangeoverOption, DraftChangeover } from '../changeoverRecords';
import { TicketChangeoverCalculation } from '../money/TicketChangeoverCalculation';
import { Subheading } from '../Section';
import { TicketBriefInfo } from '../ticketBrief/TicketBriefInfo';

interface NewTicketCardProps {
  currentTicket: QorbRecord;
  option: ChangeoverOption;
  classType: string;
  draft: DraftChangeover;
  /** In pence. */
  adminFee?: number;
}

/** The chosen ticket, and how its price comes about. */
export const NewTicketCard = ({
  currentTicket,
  option: { originName, destinationName, routeDescription },
  classType,
  draft,
  adminFee,
}: NewTicketCardProps) => (
  <Card>
    <CardPart>
      <TicketBriefInfo
        qorb={currentTicket}
        customOriginName={originName}
        customDestinationName={destinationName}
        customClassType={classType}
        withTicketClass
      />
      {routeDescription ? <SmallText>{routeDescription}</SmallText> : null}
    </CardPart>
    <TicketTear />
    <CardPart>
      <Subheading role="heading">
        {useFormatMessage()('changeover.options.results.title.calculation')}
      </Subheading>
      <TicketChangeoverCalculation
        payDifference={draft.difference}
        originalSeasonTicketPrice={draft.oldPrice}
        newSeasonTicketPrice={draft.newPrice}
        daysRemaining={draft.daysRemaining}
        credit={draft.credit}
        amountDue={draft.amountDue}
        adminFee={adminFee}
      />
    </CardPart>
  </Card>
);
