import { useRef, useState } from 'react';
import { InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { useLinkHint } from '@/components/modals/useLinkHint';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { getPriceParts } from '@/model/price';
import { ServiceTime } from '@/model/ServiceTime';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';

type DescribedTicket = Pick<
  QorbRecord,
  | 'ticketNumber'
  | 'price'
  | 'purchaseDateTime'
  | 'nrsBookingReference'
  | 'orderId'
  | 'extra'
  | 'changeoverOldTicketId'
>;

export type TicketInfoParameters = { ticket: DescribedTicket; eTicket?: boolean };

/** With commas between thousands, as amounts in running text have. */
const formatPrice = (pence?: number) => {
  const { whole, decimal } = getPriceParts(pence);
  return `£${Number(whole).toLocaleString('en-GB')}.${`${decimal}`.padStart(2, '0')}`;
};

const comma = ', ';

interface TicketInfoProps {
  route: { params: TicketInfoParameters };
}

/** Conditions, number and price of a Qorb ticket or an e-ticket, and where to get help. */
export const TicketInfo = ({ route }: TicketInfoProps) => {
  const { ticket, eTicket = false } = route.params;
  const formatMessage = useFormatMessage();
  const { ticketsCompensationLink, ticketsTermsLink, NRCLink, ticketsHelpLink } = useConfig();
  const confirmation = useRef<ActionModalHandle>(null);
  const [page, setPage] = useState('');

  const ask = (url: string) => () => {
    setPage(url);
    confirmation.current?.setModalVisible(true);
  };
  const { ticketNumber, purchaseDateTime, nrsBookingReference, extra } = ticket;
  const price = formatPrice(ticket.price);
  const purchasedDate = purchaseDateTime
    ? new ServiceTime(purchaseDateTime).customFormatLongDate('dd MMMM y')
    : '';
  const nrc = nrsBookingReference || formatMessage('tickets.details.nrsNA');
  const title = formatMessage('tickets.details.title');

  const changeover = ticket.changeoverOldTicketId && formatMessage('tickets.details.changeover');
  const heading = changeover ? `${title}\n ${changeover}\n` : `${title}\n`;
  const refunds = `.${formatMessage('tickets.details.info_3')}`;

  return (
    <Screen title="" titleSRLabel={title}>
      <InformationText>
        <Bold>{heading}</Bold>
        {formatMessage('tickets.details.info_1')}
        <TextLink
          label={formatMessage('tickets.details.hereLink')}
          destination={formatMessage('tickets.details.info_1.link.sr.hintDestination')}
          url={ticketsCompensationLink}
          onPress={ask(ticketsCompensationLink)}
        />
        {formatMessage('tickets.details.info_2')}
        <TextLink
          label={formatMessage('tickets.details.t&cLink')}
          destination={formatMessage('tickets.details.t&cLink.sr.hintDestination')}
          url={ticketsTermsLink}
          onPress={ask(ticketsTermsLink)}
        />
        {comma}
        <TextLink label={formatMessage('tickets.details.t&cNational')} onPress={ask(NRCLink)} />
        {refunds}
        {eTicket
          ? formatMessage('tickets.details.info_4.eticket', { ticketNumber, price })
          : formatMessage('tickets.details.info_4.qorb', {
              ticketNumber,
              price,
              purchasedDate,
              nrc,
            })}
        {extra ? `${extra}\n\n` : null}
        {formatMessage('tickets.details.info_5')}
        <TextLink
          label={ticketsHelpLink}
          destination={formatMessage('tickets.details.info_5.sr.hintDestination')}
          onPress={ask(ticketsHelpLink)}
        />
        {formatMessage('tickets.details.info_6', { orderId: ticket.orderId })}
      </InformationText>
      <ActionModal ref={confirmation} onAgree={() => openUrl(page)} />
    </Screen>
  );
};

interface TextLinkProps {
  label: string;
  destination?: string;
  url?: string;
  onPress: () => void;
}

/** A link within a text. */
const TextLink = ({ label, destination, url, onPress }: TextLinkProps) => {
  const hint = useLinkHint(url, destination);
  return (
    <Link role="link" accessibilityHint={destination && hint} onPress={onPress}>
      {label}
    </Link>
  );
};

const Bold = styled(BaseText)({ fontWeight: 700 });

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
