import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import { Pressable } from 'react-native';
import { CaretButton } from '@/components/buttons/CaretButton';
import { BannerComponent } from '@/components/status/BannerComponent';
import { CaretButtonVariants } from '@/config/appearance';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useOrder } from '@/features/order/useOrder';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isSameId } from '@/model/build';
import { navigate } from '@/services/navigation';
import { usePushNotifications } from '@/services/push/usePushNotifications';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { QorbListItem } from '../cards/QorbListItem';
import { TicketListItem } from '../cards/TicketListItem';
import { delayedSendingQorbsEvents } from '../couponEvents';
import { storeQorbImage } from '../couponKeeping';
import type { TicketWallet } from '../TicketWallet';
import { useQorbs } from '../useQorbs';
import { useAwaitedETickets } from './useAwaitedETickets';
import { useMissingCoupons } from './useMissingCoupons';
import { useQorbOperations } from './useQorbOperations';
import { useWalletPages } from './useWalletPages';
import { EmptyText, WalletList } from './WalletList';

interface ActiveTicketsTabProps {
  /** Whether the screen that holds the tab is in front. */
  isFocused: boolean;
  /** Shows only what belongs to this order, as part of a page that scrolls itself. */
  orderId?: string;
  /** Whether the order is delivered as e-tickets, which the back end has yet to issue. */
  isETicket?: boolean;
}

/** The tickets that the customer can use now or later. */
export const ActiveTicketsTab = ({
  isFocused,
  orderId,
  isETicket = false,
}: ActiveTicketsTabProps) => {
  const isTabFocused = useIsFocused();
  const { customerId } = useSession();
  const pages = useWalletPages({ expired: false, isFocused, orderId });
  const qorbList = useQorbs(customerId, isTabFocused);
  const operations = useQorbOperations(qorbList);
  useMissingCoupons(qorbList);
  const { paidOrder } = useOrder();
  // Whoever leaves the confirmation early finds the last purchase here before its e-tickets are issued.
  const isAwaited = (ticket: TicketWallet) =>
    orderId ? isETicket : paidOrder.isETicket() && isSameId(ticket.orderId, paidOrder.id);
  const awaited = pages.tickets.filter(isAwaited);
  useAwaitedETickets(
    awaited,
    { isExpected: awaited.length > 0 || (isETicket && orderId !== undefined), isFocused },
    pages.fetchTickets,
  );
  const list = useRef<FlatList<TicketWallet>>(null);
  useFocusEffect(
    useCallback(() => {
      storeQorbImage();
    }, []),
  );

  const refresh = (isToTop = false) => {
    pages.refresh();
    if (isToTop) {
      list.current?.scrollToOffset({ offset: 0, animated: false });
    }
    delayedSendingQorbsEvents();
  };

  const renderTicket = (ticket: TicketWallet, order: number) => {
    const position = {
      order,
      totalCount: pages.pagination.totalCount,
      isConfirmationPage: orderId !== undefined,
    };
    const { id, qorbData } = ticket;
    return qorbData ? (
      <QorbListItem
        key={id}
        {...position}
        {...operations}
        // The list of barcode tickets also knows what this phone has stored and done.
        item={qorbList.qorbs.find((qorb) => isSameId(qorb.id, qorbData.id)) ?? qorbData}
        isQorbsLoading={qorbList.isLoading}
      />
    ) : (
      <TicketListItem
        key={id}
        {...position}
        item={ticket}
        isETicket={isAwaited(ticket)}
        onRefresh={orderId ? undefined : refresh}
      />
    );
  };

  return orderId ? (
    <OrderTickets>
      {pages.tickets.map((ticket, index) => renderTicket(ticket, index + 1))}
    </OrderTickets>
  ) : (
    <WalletList
      ref={list}
      pages={pages}
      isFocused={isTabFocused}
      renderTicket={renderTicket}
      header={<PushBanner />}
      emptyState={<NoTickets />}
      onRefresh={refresh}
    />
  );
};

const openSettings = () =>
  navigate(Routes.MENU, { screen: Routes.MENU_MAIN, params: { openSettings: true } });

/** Push messages bring new coupons. */
const PushBanner = () => {
  const formatMessage = useFormatMessage();
  const { isPushNotificationsDisabled } = usePushNotifications();
  const text = [
    formatMessage('qorbs.pushNotificationAlert'),
    formatMessage('qorbs.pushNotificationAlertLink'),
  ].join(' ');
  return isPushNotificationsDisabled ? (
    <Pressable role="link" onPress={openSettings}>
      <BannerComponent state={BannerState.WARNING} title={text} />
    </Pressable>
  ) : null;
};

const NoTickets = () => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <EmptyText>{formatMessage('tickets.noActiveTicketsText')}</EmptyText>
      <CaretButton
        variant={CaretButtonVariants.PRIMARY}
        isCentered
        label={formatMessage('tickets.buyTickets')}
        aria-label={formatMessage('tickets.buyTickets.sr')}
        onPress={() => navigate(Routes.PLAN)}
      />
    </>
  );
};

const OrderTickets = styled.View(({ theme }) => ({ gap: theme.margins.md }));
