import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { QorbStatus, QorbsClassType } from '@/config/qorbs';
import { MenuRoutes, Routes } from '@/config/routes';
import { getPaymentAttempts } from '@/features/paymentAttempt/storedAttempts';
import { getQorbs } from '@/features/tickets/requests';
import { backupCoupons } from '@/features/tickets/storedCoupons';
import { setQorbs } from '@/features/tickets/ticketsSlice';
import { navigate } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../../backend/world/stations';
import { createDraftChangeoverAction, fetchChangeoversTicketsAction } from '../draftOperations';
import { ResultsNewJourney } from '../results/ResultsNewJourney';
import { getChangeoversDraft, getChangeoversOptions } from '../selectors';
import { PaymentChangeover } from './PaymentChangeover';

const backend = startBackend();
const { STANDARD, FIRST_CLASS } = QorbsClassType;

/** Opens the payment for a ticket to London from Ashford (dearer), Tonbridge (cheaper) or the same. */
const open = async (from: string, classType: QorbsClassType = STANDARD) => {
  const { id } = await signIn('tickets@passenger.example');
  const qorbs = await getQorbs(id);
  const currentTicket = qorbs.find(
    ({ canBeChangedOver, validityPeriod }) => canBeChangedOver && validityPeriod === '0100',
  );
  const orderId = currentTicket?.orderId;
  const destination = requireStation('LON').nlc;
  const journey = { origin: requireStation(from).nlc, destination };
  await act(async () => {
    dispatch(setQorbs(qorbs));
    await dispatch(fetchChangeoversTicketsAction({ orderId, ...journey }));
  });
  const [option] = getChangeoversOptions(store.getState());
  const offer = option?.classOptions.find((one) => one.classType === classType);
  if (!currentTicket || !option || !offer) {
    throw new Error('There is no such ticket.');
  }
  await act(() =>
    dispatch(
      createDraftChangeoverAction({
        orderId,
        fromOrigin: currentTicket.origin?.nlc,
        fromDestination: currentTicket.destination?.nlc,
        fromRouteCode: currentTicket.routeCode,
        toOrigin: option.origin,
        toDestination: option.destination,
        toRouteCode: option.routeCode,
        daysRemaining: offer.changeoverCalculation.daysRemaining,
        newPrice: offer.price,
        oldPrice: currentTicket.price,
      }),
    ),
  );
  const choice = { customId: option.customId, classType, isRefund: false };
  await openScreen(Routes.CHANGEOVERS_PAYMENT, PaymentChangeover, { currentTicket, ...choice });
  return { currentTicket, changeoverId: getChangeoversDraft(store.getState())?.id ?? 0 };
};

const readHeld = ({ id }: { id: string | number }) =>
  store.getState().tickets.qorbs.find((qorb) => qorb.id === id)?.status;
const getCharges = () => backend.world.payments.charges.map(({ amount }) => amount);
const loseAnswer = (path: RegExp) => backend.faults.add({ path, loseAnswer: true, times: 1 });
const refundCheckout = /checkout\/refund$/;
const voucherCheckout = /^\/changeover\/\d+\/checkout$/;
const walletCheckout = /changeovers\/paypal\/checkout$/;
const failure = Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED;

test('a refund whose answer is lost is found in the order, and the old ticket cannot be shown', async () => {
  const { currentTicket } = await open('TON');
  await backupCoupons.change(() => [
    { id: 1, ticketId: currentTicket.id, customerId: 100002 } as never,
  ]);
  expect(screen.getByText('Total Refund Amount')).toBeTruthy();
  expect(screen.queryByText('Payment')).toBeNull();
  loseAnswer(refundCheckout);
  // The new tickets cannot be read, either.
  backend.faults.add({ path: /\/wallet$/, drop: true });
  await press('Confirm Refund');
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
  await waitFor(() => expect(readHeld(currentTicket)).toBe(QorbStatus.CHANGED_OVER));
  await waitFor(async () => expect(await backupCoupons.read()).toEqual([]));
  expect(getPaymentAttempts()).toEqual([]);
});

test('a change that costs the fee alone is paid with eVouchers, without other means', async () => {
  const { currentTicket } = await open('AFK');
  await screen.findByRole('button', { name: 'Pay with eVouchers £5.00' });
  expect(screen.queryByText('Pay by card')).toBeNull();
  await press('Pay with eVouchers £5.00');
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
  await waitFor(() => expect(readHeld(currentTicket)).toBe(QorbStatus.REPLACED));
});

test('a change that costs nothing is only confirmed', async () => {
  Object.assign(backend.world.changeovers, { fee: 0 });
  await open('AFK');
  expect(screen.queryByText('Pay with eVouchers')).toBeNull();
  await press('Confirm');
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
});

test.each([
  { what: 'refused', fault: { status: 400 }, isUnknown: false, attempts: 0 },
  { what: 'never answered', fault: { drop: true }, isUnknown: true, attempts: 1 },
  {
    what: 'answered by a web page',
    fault: { body: '<html></html>' },
    isUnknown: true,
    attempts: 1,
  },
])('a refund that is $what', async ({ fault, isUnknown, attempts }) => {
  const { currentTicket } = await open('TON');
  backend.faults.add({ path: refundCheckout, ...fault });
  await press('Confirm Refund');
  expect(await waitForScreen(failure)).toEqual({ isRefund: true, isUnknown });
  expect(getPaymentAttempts()).toHaveLength(attempts);
  expect(readHeld(currentTicket)).toBe(QorbStatus.ACTIVE);
});

test('a wallet pays what eVouchers leave; closing it costs nothing and frees them', async () => {
  const { changeoverId } = await open('AFK', FIRST_CLASS);
  await press('Pay with PayPal');
  await findAlert('PayPal');
  expect(backend.world.vouchers.heldFor(changeoverId)).toBeGreaterThan(0);
  await press('Cancel');
  await waitFor(() => expect(getPaymentAttempts()).toEqual([]));
  expect(backend.world.vouchers.heldFor(changeoverId)).toBe(0);

  loseAnswer(walletCheckout);
  await press('Pay with PayPal');
  await findAlert('PayPal');
  await press('Pay');
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
  expect(getCharges()).toHaveLength(1);
});

test('a wallet that may have been charged blocks other means and drafts until that is known', async () => {
  const { changeoverId, currentTicket } = await open('AFK', FIRST_CLASS);
  backend.faults.add({ path: walletCheckout, drop: true });
  await press('Pay with PayPal');
  await findAlert('PayPal');
  await press('Pay');
  expect(await waitForScreen(failure)).toMatchObject({ isUnknown: true });
  expect(backend.world.vouchers.heldFor(changeoverId)).toBeGreaterThan(0);

  const results = Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY;
  await openScreen(results, ResultsNewJourney, { currentTicket });
  await press(/^First class ticket/);
  expect(await waitForScreen(failure)).toMatchObject({ isUnknown: true });
  expect(backend.received(/^POST .*customer\/\d+$/)).toHaveLength(1);
});

test('a change of which nobody has heard is found before the next one is drafted', async () => {
  const { currentTicket } = await open('TON');
  backend.faults.add({ path: refundCheckout, loseAnswer: true, delayMs: 300, times: 1 });
  await press('Confirm Refund');
  await waitFor(() => expect(backend.received(/checkout\/refund$/)).toHaveLength(1));
  backend.faults.add({ path: /^\/qorbs/, drop: true });
  expect(await waitForScreen(failure)).toEqual({ isRefund: true, isUnknown: true });
  backend.faults.clear();

  const results = Routes.CHANGEOVERS_RESULTS_NEW_JOURNEY;
  await openScreen(results, ResultsNewJourney, { currentTicket });
  await press(/^First class ticket/);
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
  expect(backend.received(/^POST .*customer\/\d+$/)).toHaveLength(1);
  await waitFor(() => expect(readHeld(currentTicket)).toBe(QorbStatus.REPLACED));
});

test('a lost answer to eVouchers is found in the order', async () => {
  await open('AFK');
  loseAnswer(voucherCheckout);
  await press('Pay with eVouchers £5.00');
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
});

test('a card is not sent when nobody can say whether it was charged before', async () => {
  const { changeoverId } = await open('AFK', FIRST_CLASS);
  await screen.findByRole('button', { name: 'Pay with PayPal' });
  await fillIn(/CVV, Everyday card/, '123');
  backend.faults.add({ path: /hosted\/validate/, status: 500, times: 1 });
  await press(/^Pay £/);
  await findAlert('Error');
  await screen.findByText('There was an unknown error');
  await press('OK');
  expect(getCharges()).toEqual([]);
  expect(backend.world.vouchers.heldFor(changeoverId)).toBe(0);
  await press(/^Pay £/);
  await waitForScreen(Routes.CHANGEOVERS_SUCCESS);
  expect(getCharges()).toHaveLength(1);
});

test('a payment that another exchange has overtaken gives way to the tickets', async () => {
  const { id } = await signIn('tickets@passenger.example');
  const [first, second] = (await getQorbs(id)).filter(({ canBeChangedOver }) => canBeChangedOver);
  await openApp(Routes.TICKETS);
  const exchange = async (currentTicket: typeof first, tab: Routes, flow: Routes | MenuRoutes) => {
    const search = { screen: Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY, params: { currentTicket } };
    await act(async () => navigate(tab, { screen: flow, params: search }));
    await press('Find tickets');
    await press(/^First class ticket/);
    await waitForScreen(Routes.CHANGEOVERS_PAYMENT);
  };
  await exchange(first, Routes.TICKETS, Routes.CHANGEOVERS_NAVIGATION);
  await exchange(second, Routes.MENU, MenuRoutes.CHANGEOVERS_NAVIGATION);
  await act(async () => navigate(Routes.TICKETS));
  await waitForScreen(Routes.ACTIVE_TICKETS_TAB);
});
