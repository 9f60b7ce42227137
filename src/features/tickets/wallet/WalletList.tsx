import type { ReactElement, Ref } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { TICKETS_WALLET_LIMIT } from '@/config/orders';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { CaretNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { TicketWallet } from '../TicketWallet';
import type { useWalletPages } from './useWalletPages';

interface WalletListProps {
  ref?: Ref<FlatList<TicketWallet>>;
  pages: ReturnType<typeof useWalletPages>;
  /** Whether the list's own tab is in front. */
  isFocused: boolean;
  /** `order` is the position in the list, from 1. */
  renderTicket: (ticket: TicketWallet, order: number) => ReactElement;
  header?: ReactElement | null;
  /** Shown when the customer has no such tickets. */
  emptyState: ReactElement;
  onRefresh: () => void;
}

/** Tickets of the wallet: at once what the phone holds, then what has changed since. */
export const WalletList = ({
  ref,
  pages,
  isFocused,
  renderTicket,
  header = null,
  emptyState,
  onRefresh,
}: WalletListProps) => (
  <List
    ref={ref}
    data={pages.tickets}
    keyExtractor={({ id }) => id}
    renderItem={({ item, index }) => renderTicket(item, index + 1)}
    initialNumToRender={TICKETS_WALLET_LIMIT}
    ListHeaderComponent={
      <>
        {header}
        {pages.readAt && <Age readAt={pages.readAt} />}
      </>
    }
    ListFooterComponent={<Footer pages={pages} isFocused={isFocused} emptyState={emptyState} />}
    refreshControl={
      <RefreshControl refreshing={pages.isLoading && isFocused} onRefresh={onRefresh} />
    }
  />
);

const Age = ({ readAt }: { readAt: string | Date }) => {
  const time = new ServiceTime(readAt);
  return (
    <AgeText>
      {useFormatMessage()('tickets.lastUpdated', {
        date: time.formatLongDate(),
        time: time.formatTime(),
      })}
    </AgeText>
  );
};

const Footer = ({
  pages: { tickets, pagination, readAt, isLoading, isError, loadMore, refresh },
  isFocused,
  emptyState,
}: Pick<WalletListProps, 'pages' | 'isFocused' | 'emptyState'>) => {
  const formatMessage = useFormatMessage();
  if (isLoading || !isFocused) {
    return <Space>{isLoading && <ScreenLoading />}</Space>;
  }
  if (pagination.moreResultsAvailable) {
    return (
      <SecondaryButton
        aria-label={formatMessage('tickets.loadMore.sr')}
        iconEnd={CaretDown}
        onPress={loadMore}
      >
        {formatMessage('tickets.loadMore')}
      </SecondaryButton>
    );
  }
  if (isError && !readAt) {
    // The phone may hold a ticket that was just bought, but not the others.
    return <ScreenError errorMsg="api.error.network-fail" onRetry={refresh} />;
  }
  return tickets.length > 0 ? <Space /> : emptyState;
};

export const EmptyText = styled(BaseText)(({ theme }) => ({
  marginVertical: theme.margins.md,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  textAlign: 'center',
}));

const List = styled(FlatList).attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))(({ theme }) => ({ flex: 1, backgroundColor: theme.semantic.background.app }));

const Space = styled.View({ height: 36 });

const AgeText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
}));

const CaretDown = styled(CaretNew)({ transform: [{ rotate: '90deg' }] });
