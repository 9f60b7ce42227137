import { Fragment, memo } from 'react';
import { Card } from '@/components/tickets/cardElements';
import { TicketTear } from '@/components/tickets/TicketTear';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { InfoCircle } from '@/theme/icons/alerts';
import { Refund } from '@/theme/icons/payment';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { OptionItem } from './OptionItem';
import { TripItem } from './TripItem';

interface OrderHistoryListItemProps {
  order: Order;
  navigateToOrderDetails: () => void;
  navigateToRefunds: () => void;
  onJourneyPress: (trip: TripOrder) => void;
}

export const OrderHistoryListItem = memo(
  ({
    order,
    navigateToOrderDetails,
    navigateToRefunds,
    onJourneyPress,
  }: OrderHistoryListItemProps) => {
    const formatMessage = useFormatMessage();
    const { enableAppRefunds } = useFeatureFlags();
    const { primary } = useTheme().semantic.icon;
    return (
      <Card testID={`ORDER_${order.id}`}>
        {order.trips.map((trip, index) => (
          <Fragment key={trip.id}>
            <TripItem
              order={order}
              trip={trip}
              itemNumber={index}
              onJourneyPress={onJourneyPress}
            />
            <TicketTear />
          </Fragment>
        ))}
        <Options>
          <OptionItem
            disableBorder
            icon={<InfoCircle width={24} height={24} color={primary} />}
            label={formatMessage('menuScreen.orderHistory.orderDetails')}
            onPress={navigateToOrderDetails}
          />
          {enableAppRefunds && order.getIsOrderHasRefundableTicket() && (
            <OptionItem
              icon={<Refund width={24} height={24} color={primary} />}
              label={formatMessage('menuScreen.refunds.title')}
              onPress={navigateToRefunds}
            />
          )}
        </Options>
      </Card>
    );
  },
);

const Options = styled.View(({ theme }) => ({ paddingHorizontal: theme.paddings.md }));
