import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { anOrder } from '@/model/order/orderFixtures';
import { getOrderById } from '../requests';
import { PaymentDetails } from './PaymentDetails';

const backend = startBackend();

test('a paid order names each payment as the customer knows it', async () => {
  const order = anOrder({
    totalPrice: 905,
    delivery: { displayName: '1st Class Mail', price: 250 },
    payments: {
      cards: [{ id: 1, amount: 100, pan: '4000 **** 0606', cardType: 'VISA_DEBIT' }],
      hostedCards: [{ id: 2, amount: 200, cardPan: '4242', cardType: 'JCB' }],
      paypal: [{ id: 3, amount: 300 }],
      amazonPay: [{ id: 4, amount: 5 }],
      warrants: [{ id: 5, amount: 300 }, { id: 6 }],
    },
  });
  await showElement(<PaymentDetails order={order} />);
  expect(document.body.textContent).toBe(
    [
      'Payment details',
      '£0.05',
      '4000 **** 0606£1.00',
      '**** **** **** 4242£2.00',
      'PayPal£3.00',
      'eVouchers£3.00eVouchers£0.00',
      '1st Class Mail£2.50',
      'Order Total£9.05',
    ].join(''),
  );
  expect(backend.received()).toEqual([]);
});

const card = '\\*\\*\\*\\* \\*\\*\\*\\* \\*\\*\\*\\* 0006';

test.each([
  [
    'what came back to which payment',
    /none/,
    `^Refund details${card}£15.55eVouchers£5.00eTicketFreeOrder Total£25.55Admin Fee£5.00Amount Refunded£20.55$`,
  ],
  [
    'no fee that could not be read',
    /calculations$/,
    `^Refund details${card}£15.55eVouchers£5.00eTicketFreeOrder Total£25.55Amount Refunded£20.55$`,
  ],
  ['no sums that could not be read', /refund/, '^Refund detailseTicketFreeOrder Total£25.55$'],
])('a refunded order shows %s', async (_what, path, text) => {
  await signIn('claims@passenger.example');
  const refunded = backend.world.orders.boughtBy(100003).find(({ refunds }) => refunds);
  const order = await getOrderById(`${refunded?.id}`);
  backend.faults.add({ path, status: 500 });
  await showElement(order && <PaymentDetails order={order} />);
  await screen.findByText('Refund details');
  expect(document.body.textContent).toMatch(new RegExp(text));
});
