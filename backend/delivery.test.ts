import { orderJourney } from '@/app/testing/orderJourney';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { OrderDeliveryType } from '@/config/orders';
import { fetchDeliveryOptions } from '@/features/delivery/deliveryMachine';
import { fetchPhotocardsTemp, putOrder } from '@/features/delivery/requests';
import { getOrderDetails } from '@/features/order/openOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { getNowDate, toLondonClockDate } from '@/model/londonTime';
import { store } from '@/store/handle';

const backend = startBackend();
const { QORB, SMARTCARD, STATION, ETICKET } = OrderDeliveryType;

const getOptions = () => fetchDeliveryOptions(getOrderDetails());

test.each<[string, () => Promise<unknown>, string[]]>([
  ['a day ticket of the network', () => orderJourney(), [ETICKET, SMARTCARD, STATION]],
  [
    'an advance ticket beyond it',
    () => orderJourney({ from: 'LON', to: 'EDB', ticket: 'AVS' }),
    [ETICKET, STATION],
  ],
  ['a season ticket', () => orderToPay(), [QORB, SMARTCARD, STATION]],
])('%s can be delivered in its own ways', async (_ticket, order, expected) => {
  await order();
  expect((await getOptions()).map(({ internalName }) => internalName)).toEqual(expected);
});

test('the options know the customer and the time', async () => {
  await orderJourney();
  const readSmartcard = async () => (await getOptions()).find((option) => option.isSmartcard());
  expect((await readSmartcard())?.errors).toEqual([{ NotLoggedInError: expect.anything() }]);
  await signIn('new@passenger.example');
  expect((await readSmartcard())?.hasError('SmartcardCantBeDeliveredInTimeError')).toBe(true);
  await signIn('tickets@passenger.example');
  await orderJourney();
  expect((await readSmartcard())?.errors).toEqual([]);

  const [trip] = getOrderState(store.getState()).trips;
  const departure = trip?.fares.outwardSingle?.getDepartureTime()?.minus({ minutes: 10 });
  backend.world.clock.set(departure?.formatISOForAPI() ?? '');
  expect((await getOptions()).some((option) => option.isStationCollection())).toBe(false);
});

test('an order takes a delivery that is complete, and saves the photocard', async () => {
  const { id } = await signIn('new@passenger.example');
  const { orderId = '', deviceToken = '' } = await orderToPay().then(getOrderDetails);
  const { trips } = getOrderState(store.getState());
  const options = await getOptions();
  const put = (kind: string, more: Partial<Parameters<typeof putOrder>[0]> = {}) => {
    const option = options.find(({ internalName }) => internalName === kind);
    return putOrder({
      orderId: orderId ?? '',
      deviceToken: deviceToken ?? '',
      customerId: id,
      trips,
      option: option as (typeof options)[number],
      ...more,
    }).then(
      ({ delivery }) => delivery,
      ({ response }) => response.status,
    );
  };
  const photocardData = {
    title: 'Ms',
    firstNames: 'Nora',
    surname: 'Newell',
    addressLine1: '1 High Street',
    addressLine2: '',
    addressLine3: '',
    town: 'Tonbridge',
    county: '',
    postCode: 'TN9 1AB',
    isOver16: false,
    birthdate: toLondonClockDate(Date.UTC(getNowDate().getFullYear() - 12, 5, 1, 12)),
    photocardNumber: 'XY77',
    savePhotocard: true,
    nickName: 'My card',
  };
  const [collectionStation] = options.flatMap((option) => option.suggestedCollectionPoint ?? []);

  expect(await put(QORB)).toBe(400);
  expect(await put(STATION, { collection: { collectionStation, isSeason: false } })).toBe(400);
  expect(await put(SMARTCARD, { deviceToken: 'other' })).toBe(403);
  expect(
    await put(STATION, { collection: { collectionStation, isSeason: true, photocardData } }),
  ).toMatchObject({ internalName: STATION, collectionLocation: { name: 'Tonbridge' } });
  expect(await fetchPhotocardsTemp(id)).toMatchObject([
    { number: 'XY77', nickname: 'My card', cardHolder: { firstName: 'Nora', isOver16: false } },
  ]);
});
