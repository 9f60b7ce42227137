import { format } from 'date-fns';
import { takeOverOrder } from '@/features/order/openOrder';
import { getOrder } from '@/features/order/requests';
import { getNowDate } from '@/model/londonTime';
import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { seasonOffers } from '../../../backend/world/fares/seasonFares';
import { type DeliveryName, deliveries } from '../../../backend/world/orders/deliveries';
import { requireStation } from '../../../backend/world/stations';
import { getBackend } from './startBackend';
import './startStore';

const noJourney = { reserve: false, legs: [] };

/**
 * Puts an order with a delivery into the basket of the guest or signed-in customer, ready to be
 * paid. It holds a week's season ticket.
 */
export const orderToPay = async (delivery: DeliveryName = 'eTicket') => {
  const { offers, orders } = getBackend().world;
  const sale = {
    origin: requireStation('TON'),
    destination: requireStation('LON'),
    daysPerWeek: 5,
  };
  const start = format(getNowDate(), 'yyyy-MM-dd');
  const [offer] = seasonOffers({ ...sale, start, isAdult: true }, 'P7D');
  if (!offer) {
    throw new Error('No season ticket is sold.');
  }
  offers.keep(offer);
  const { customerId, email } = getSession(store.getState());
  const { id, deviceToken } = orders.create(
    { fares: { season: offer.id }, outwardJourney: noJourney, returnJourney: noJourney },
    {
      customerId: customerId ? Number(customerId) : undefined,
      email: email ?? null,
      tenant: 'kelvora',
    },
  );
  Object.assign(orders.byId(id) ?? {}, { delivery: deliveries[delivery] });
  const order = await getOrder(String(id), deviceToken);
  takeOverOrder(order);
  return order;
};
