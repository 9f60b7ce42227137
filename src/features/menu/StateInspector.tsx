import { forgetOrder } from '@/features/order/openOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { useOrder } from '@/features/order/useOrder';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { store } from '@/store/handle';
import { DevButton, DevCard, DevHeading, DevValue } from './DevCard';
import { toMaskedText } from './maskTokens';

const printOrder = () => showSystemAlert('Order', toMaskedText(getOrderState(store.getState())));

/** Shows developers the open order. */
export const StateInspector = () => {
  const formatMessage = useFormatMessage();
  const { orderId } = useOrder();
  return (
    <DevCard
      title={formatMessage('settingsScreen.stateInspector.title')}
      subtitle={formatMessage('settingsScreen.stateInspector.subTitle')}
    >
      <DevHeading text="Order" />
      <DevValue label="ID:" value={orderId} />
      <DevButton label="Print order" onPress={printOrder} />
      <DevButton label="Reset order" onPress={forgetOrder} />
    </DevCard>
  );
};
