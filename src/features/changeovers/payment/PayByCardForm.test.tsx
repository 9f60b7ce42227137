import { act, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { fillIn, press } from '@/app/testing/user';
import { fetchVouchers } from '@/features/payment/saved/paymentInfoOperations';
import { getChangeoverTransactionMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { getQorbs } from '@/features/tickets/requests';
import { dispatch, store } from '@/store/handle';
import { changeoverSteps } from '../operationSteps';
import { PayByCardForm } from './PayByCardForm';

const backend = startBackend();
const PRICE = 2000;
const onPayWithVouchers = jest.fn();

beforeEach(() => onPayWithVouchers.mockReset());

const open = async (props: Partial<ComponentProps<typeof PayByCardForm>> = {}) => {
  const customer = await signIn('tickets@passenger.example');
  await act(() => dispatch(fetchVouchers()));
  const qorb = (await getQorbs(customer.id)).find(({ canBeChangedOver }) => canBeChangedOver);
  const orderId = Number(qorb?.orderId);
  const ticketId = qorb?.id ?? 0;
  const changeover = backend.world.changeovers.draft(customer.id, PRICE, orderId);
  const draft = { id: changeover.id, orderId, customerId: customer.id, ticketId };
  dispatch(changeoverSteps.create.fulfilled({ draft, adminFee: 0, refundCalculations: [] }));
  await showElement(
    <PayByCardForm
      amountToPay={PRICE}
      isVouchersOnly={false}
      isNothingToPay={false}
      changeoverId={changeover.id}
      onPayWithVouchers={onPayWithVouchers}
      {...props}
    />,
  );
  return changeover;
};

const enterNewCard = async (cardNumber: string) => {
  await press('Use another card', 'link');
  await fillIn(/^Enter Card holder name/, 'Tom Tickner');
  await fillIn(/^Enter Card number/, cardNumber);
  await fillIn(/^Enter Expiry/, '1230');
  await fillIn(/^Enter CVV/, '123');
  await press('Or enter address manually', 'link');
  await fillIn(/^Enter Address line 1/, '1 Mill Lane');
  await fillIn(/^Enter Town/, 'Ashford');
  await fillIn(/^Enter Postcode/, 'TN23 1PP');
};

const getState = () => store.getState().changeovers;
const getCharges = () => backend.world.payments.charges.map(({ amount }) => amount);
const isIdle = () => {
  const { pay, payment, paymentValidation } = getState().loading;
  return ![pay, payment, paymentValidation].includes(true);
};

test('eVouchers are held for their part before the card pays the rest', async () => {
  const changeover = await open({ vouchersAmount: 500 });
  await enterNewCard('4000000000000606');
  await press('Pay £15.00');
  await waitFor(() => expect(getState().payment).toEqual({ success: true }));
  expect(getCharges()).toEqual([1500]);
  expect(changeover.isDone).toBe(true);
  expect(backend.received(/changeover/).map(({ method }) => method)).toEqual([
    'POST',
    'DELETE',
    'POST',
    'POST',
  ]);
});

test('a saved card pays with its own code only', async () => {
  await open();
  const isPayDisabled = () =>
    screen.getByRole('button', { name: 'Pay £20.00' }).getAttribute('aria-disabled') === 'true';
  await fillIn(/CVV, Everyday card/, '12');
  expect(isPayDisabled()).toBe(true);
  await fillIn(/CVV, Everyday card/, '123');
  expect(isPayDisabled()).toBe(false);
  await press(/^Work/, 'radio');
  expect(isPayDisabled()).toBe(true);
  await press(/^Everyday card/, 'radio');
  expect(isPayDisabled()).toBe(true);
  await fillIn(/CVV, Everyday card/, '123');
  await press('Pay £20.00');
  await waitFor(() => expect(getState().payment).toEqual({ success: true }));
  expect(getCharges()).toEqual([PRICE]);
});

const refused = '4000000000000002';
const chargedAndFailed = '4000000000000309';
const validation = /hosted\/validate/;
const fulfilment = /hosted\/fulfil/;

test.each([
  { what: 'refused', card: refused, pay: 'UnexpectedError', held: 0 },
  { what: 'charged, but reported as failed', card: chargedAndFailed, isPaid: true, held: 0 },
  {
    what: 'charged only after it was reported as failed',
    card: chargedAndFailed,
    fault: { path: validation, status: 204, times: 1 },
    isPaid: true,
    held: 0,
  },
  {
    what: 'reported as failed, and nobody can be asked',
    card: refused,
    fault: { path: validation, drop: true },
    paymentValidation: 'TimeoutError',
    held: 500,
  },
  {
    what: 'charged, but the fulfilment gets no answer',
    card: '4000000000000606',
    fault: { path: fulfilment, drop: true },
    payment: 'TimeoutError',
    held: 500,
  },
  {
    what: 'charged, but the answer is that nothing was bought',
    card: '4000000000000606',
    fault: { path: fulfilment, body: { success: false } },
    payment: 'TimeoutError',
    held: 500,
  },
])('a card that is $what', async ({ what: _, card, fault, isPaid, held, ...errors }) => {
  jest.replaceProperty(paymentTimes, 'chargeLook', 50);
  const changeover = await open({ vouchersAmount: 500 });
  await enterNewCard(card);
  // The first check, before the card is sent, is answered.
  const hold = `POST /changeover/${changeover.id}/vouchers/pre-auth`;
  await press('Pay £15.00');
  await waitFor(() => expect(backend.received(hold)).toHaveLength(1));
  if (fault) backend.faults.add(fault);
  await waitFor(() => {
    const { payment, error } = getState();
    expect(isIdle()).toBe(true);
    expect({ isPaid: payment?.success, ...error }).toMatchObject({ isPaid, ...errors });
  });
  expect(backend.world.vouchers.heldFor(changeover.id)).toBe(held);
});

test('a charge of which the provider says nothing is found, and nobody pays twice', async () => {
  jest.replaceProperty(paymentTimes, 'chargeLook', 50);
  backend.faults.add({ path: fulfilment, drop: true, times: 1 });
  const changeover = await open();
  await enterNewCard('4000000000000200');
  await press('Pay £20.00');
  await waitFor(() => expect(getState().error.payment).toBe('TimeoutError'));
  await press('Pay £20.00');
  await waitFor(() => expect(getState().payment).toEqual({ success: true }));
  expect(getCharges()).toEqual([PRICE]);
  expect(backend.world.payments.charges[0]?.reference).toBe(
    getChangeoverTransactionMerchantRef({ changeoverId: `${changeover.id}` }),
  );
});

test.each([
  [{ isVouchersOnly: true, vouchersAmount: PRICE }, 'Pay with eVouchers £20.00'],
  [{ isNothingToPay: true, amountToPay: 0 }, 'Confirm'],
])('with %p there is only one button', async (props, name) => {
  await open(props);
  expect(screen.queryByText('Pay by card')).toBeNull();
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await press(name);
  expect(onPayWithVouchers).toHaveBeenCalledTimes(1);
});

test('without card payments only eVouchers show, and cannot be used', async () => {
  startStore({}, { enableCardPayments: false });
  await open();
  expect(screen.queryAllByRole('button')).toEqual([]);
  await open({ isVouchersOnly: true });
  expect(screen.getByRole('button').getAttribute('aria-disabled')).toBe('true');
});
