import { useIsFocused } from '@react-navigation/native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { QorbListItem } from '../cards/QorbListItem';
import { TicketListItem } from '../cards/TicketListItem';
import { useWalletPages } from './useWalletPages';
import { EmptyText, WalletList } from './WalletList';

/** `isFocused` tells whether the screen that holds the tab is in front. */
export const ExpiredTicketsTab = ({ isFocused }: { isFocused: boolean }) => {
  const formatMessage = useFormatMessage();
  const isTabFocused = useIsFocused();
  const pages = useWalletPages({ expired: true, isFocused });
  const { totalCount } = pages.pagination;
  return (
    <WalletList
      pages={pages}
      isFocused={isTabFocused}
      renderTicket={(ticket, order) =>
        ticket.qorbData ? (
          <QorbListItem item={ticket.qorbData} order={order} totalCount={totalCount} />
        ) : (
          <TicketListItem item={ticket} order={order} totalCount={totalCount} />
        )
      }
      emptyState={<EmptyText>{formatMessage('tickets.noExpiredTicketsText')}</EmptyText>}
      onRefresh={pages.refresh}
    />
  );
};
