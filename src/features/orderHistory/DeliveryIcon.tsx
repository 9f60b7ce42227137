/*
 * Chooses a small icon for the way an order is delivered, by looking up the display name of its
 * delivery in a fixed table.
 */
import { OrderDeliveryName } from '@/config/orders';
import type { Order } from '@/model/order/Order';
import { VexoCircleColored } from '@/theme/icons/smartcard';
import { CollectFromStation, ETicketDelivery, QorbWidgetItem } from '@/theme/icons/tickets';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { useTheme } from '@/theme/ThemeProvider';

/**
 * The keys must equal the display names in the order exactly. The value type includes undefined,
 * so the compiler insists that a missing icon is handled.
 */
const deliveryIcons: Readonly<Record<string, Icon | undefined>> = {
  [OrderDeliveryName['Collect from station']]: CollectFromStation,
  [OrderDeliveryName.eTicket]: ETicketDelivery,
  [OrderDeliveryName.qorb]: QorbWidgetItem,
  [OrderDeliveryName['the vexo smartcard']]: VexoCircleColored,
};

/** Post has no icon. */
export const DeliveryIcon = ({ order }: { order: Order }) => {
  const { primary } = useTheme().semantic.icon;
  // The name starts with a capital because JSX would take a lower-case one for a built-in element.
  const DeliveryMethod = deliveryIcons[order.delivery?.displayName ?? ''];
  return DeliveryMethod ? <DeliveryMethod width={18} height={18} color={primary} /> : null;
};
