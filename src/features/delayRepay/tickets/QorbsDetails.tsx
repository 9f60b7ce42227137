import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import {
  JPTicketTypeMapQorbsType,
  QORB_SEASON,
  QorbType,
  TicketType,
} from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { getQorbType } from '@/features/tickets/getQorbType';
import { useQorbs } from '@/features/tickets/useQorbs';
import type { MomentDate } from '@/model/londonTime';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { QorbExample } from '@/theme/pictures/pictures';
import { getDelayRepayDetailsItem } from '../drafts/delayRepayDetailsSlice';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { createClaimTicket, findFlexiPass } from './claimTicket';
import { TicketChoice } from './TicketChoice';
import { TicketForm } from './TicketForm';
import { CostField, LongNumberField } from './ticketFields';
import { longNumberRules } from './ticketRules';
import { useTicketEnd } from './useTicketEnd';

const wasValidOn = ({ validFromDate, validToDate }: QorbRecord, delayedDate?: MomentDate) =>
  delayedDate !== undefined &&
  new ServiceTime(validFromDate) < new ServiceTime(delayedDate) &&
  new ServiceTime(delayedDate) < new ServiceTime(validToDate);

/** Held tickets have dates in place of texts after a restart. */
const toText = (time?: string | Date) => new ServiceTime(time).formatISOForAPI();

const toShownTicket = (qorb: QorbRecord) => ({
  ...qorb,
  ticketType: QORB_SEASON,
  startDate: toText(qorb.validFromDate),
  expiryDate: toText(qorb.validToDate),
  cost: qorb.price ?? 0,
});

type QorbsDetailsProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_QORB_DETAILS>;

/** Offers the customer's Qorbs of one kind, or asks for the details of another. */
export const QorbsDetails = ({ navigation, route }: QorbsDetailsProps) => {
  const { selectedQorbType } = route.params;
  const { customerId, isAuthenticated } = useSession();
  const { qorbs } = useQorbs(customerId, useIsFocused() && isAuthenticated);
  const { delayedDate } = useSelector(getDelayRepayDetailsItem);
  const [isNotListed, setIsNotListed] = useState(false);
  const { run: end, isRunning } = useTicketEnd();

  const tickets = qorbs
    .filter((qorb) => getQorbType(qorb) === JPTicketTypeMapQorbsType[selectedQorbType])
    .filter((qorb) => wasValidOn(qorb, delayedDate))
    .map(toShownTicket);

  const choose = ({ ticketNumber, cost, flexiActivations = [] }: (typeof tickets)[number]) => {
    const activations = flexiActivations.flatMap(({ validFromDate }) =>
      validFromDate ? toText(validFromDate) : [],
    );
    end({
      ticket: createClaimTicket({
        number: ticketNumber ?? null,
        type: selectedQorbType,
        price: cost,
        autofilled: true,
        ...(selectedQorbType === QorbType.QORB_FLEXI && findFlexiPass(activations, delayedDate)),
      }),
    });
  };

  return isAuthenticated && tickets.length > 0 && !isNotListed ? (
    <TicketChoice
      title="drClaim.qorbDetails.title"
      tickets={tickets}
      onChoose={choose}
      onNotListed={() => setIsNotListed(true)}
      isBusy={isRunning}
    />
  ) : (
    <TicketForm
      title="drClaim.qorbDetails.title"
      rules={longNumberRules}
      initial={{ ticketNumber: '', ticketCost: '' }}
      onDone={(ticketDetails) =>
        navigation.navigate(Routes.DELAY_REPAY_TICKET_UPLOAD_IMAGE, {
          ticketType: TicketType.QORB,
          ticketDetails,
          selectedQorbType,
        })
      }
    >
      <LongNumberField Example={QorbExample} />
      <CostField />
    </TicketForm>
  );
};
