import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { FlatList, RefreshControl } from 'react-native';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { MenuRoutes } from '@/config/routes';
import type { MenuParameters } from '@/features/menu/menuParameters';
import type { Order } from '@/model/order/Order';
import { styled } from '@/theme/styled';
import { OrderHistoryListItem } from './OrderHistoryListItem';
import { useJourneyPress } from './useJourneyPress';
import { useOrderHistory } from './useOrderHistory';

/** The customer's past orders, newest first. */
export const OrderHistory = () => {
  const { orders, isLoading, refresh, loadMore, retry } = useOrderHistory();
  const height = useRef(0);
  return (
    <List
      // An empty list is slow to notice its first orders: whoever scrolls at once would never get the next ones.
      key={orders.length > 0 ? 'orders' : 'empty'}
      data={orders}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <HistoryItem order={item} />}
      initialNumToRender={10}
      maxToRenderPerBatch={20}
      updateCellsBatchingPeriod={200}
      windowSize={7}
      removeClippedSubviews
      scrollEventThrottle={100}
      onEndReachedThreshold={0.8}
      onEndReached={loadMore}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
      // Orders that leave room on a tall screen cannot be scrolled to their end.
      onContentSizeChange={(_width, contentHeight) => contentHeight <= height.current && loadMore()}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refresh} />}
      ListFooterComponent={<ListEnd isLoading={isLoading} retry={retry} />}
    />
  );
};

type ListEndProps = Pick<ReturnType<typeof useOrderHistory>, 'isLoading' | 'retry'>;

const ListEnd = ({ isLoading, retry }: ListEndProps) => {
  if (isLoading) {
    return <ScreenLoading size="small" />;
  }
  return retry && <ScreenError errorMsg="general.badInternet" onRetry={retry} />;
};

const HistoryItem = ({ order }: { order: Order }) => {
  const { navigate } = useNavigation<NavigationProp<MenuParameters>>();
  const onJourneyPress = useJourneyPress();
  const { id: orderId } = order;
  return (
    <OrderHistoryListItem
      order={order}
      navigateToOrderDetails={useCallback(
        () => navigate(MenuRoutes.ORDER_DETAILS, { orderId }),
        [navigate, orderId],
      )}
      navigateToRefunds={useCallback(
        () => navigate(MenuRoutes.REFUNDS, { orderId }),
        [navigate, orderId],
      )}
      onJourneyPress={onJourneyPress}
    />
  );
};

const List = styled(FlatList).attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))(({ theme }) => ({ flex: 1, backgroundColor: theme.semantic.background.app }));
