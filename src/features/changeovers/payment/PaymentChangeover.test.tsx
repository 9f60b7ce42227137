import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { QorbStatus, QorbsClassType } from '@/config/qorbs';
import { MenuRoutes, Routes } from '@/config/routes';
import { getPaymentAttempts } from '@/features/paymentAttempt/storedAttempts';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { getQorbs } from '@/features/tickets/requests';
import { backupCoupons } from '@/features/tickets/storedCoupons';
import { setQorbs } from '@/features/tickets/ticketsSlice';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { navigate } from '@/services/navigation';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../../backend/world/stations';
import { createDraftChangeoverAction, fetchChangeoversTicketsAction } from '../draftOperations';
import { ResultsNewJourney } from '../results/ResultsNewJourney';
import * as selectors from '../selectors';
import { PaymentChangeover } from './PaymentChangeover';

const backend = startBackend();
const { getChangeoversDraft, getChangeoversOptions } = selectors;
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
        ticketId: currentTicket.id,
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
  const changeoverId = getChangeoversDraft(store.getState())?.id ?? 0;
  const choice = { customId: option.customId, classType, isRefund: false, changeoverId };
  await openScreen(Routes.CHANGEOVERS_PAYMENT, PaymentChangeover, { currentTicket, ...choice });
  return { currentTicket, changeoverId: Number(changeoverId) };
};

type Changeover = ReturnType<typeof backend.world.changeovers.draft>;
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

test('a change that costs nothing is only confirmed, whatever old price the back end counts with', async () => {
  Object.assign(backend.world.changeovers, { fee: 0 });
  await open('AFK');
  const draft = getChangeoversDraft(store.getState());
  jest.spyOn(selectors, 'getChangeoversDraft').mockReturnValue(draft && { ...draft, oldPrice: 1 });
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
  expect(await waitForScreen(Routes.CHANGEOVERS_SUCCESS)).toMatchObject({
    formerJourney: { origin: currentTicket.origin?.name },
  });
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

test('a ticket that was exchanged on another phone meanwhile is not paid for', async () => {
  const { changeoverId } = await open('AFK', FIRST_CLASS);
  const { changeovers } = backend.world;
  const { order, customerId } = changeovers.byId(`${changeoverId}`) as Changeover;
  // For one of the same price.
  changeovers.payByVouchers(changeovers.draft(customerId, 0, order.id), []);
  await press('Pay with PayPal');
  expect(await waitForScreen(failure)).toMatchObject({ isUnknown: false });
  expect(getPaymentAttempts()).toEqual([]);
});

test('after an expired sign-in the refund is still to be confirmed', async () => {
  await open('TON');
  backend.world.tokens.expireSignIns();
  await press('Confirm Refund');
  await findAlert('Please log in again');
  screen.getByText('Total Refund Amount');
});

test('a sign-in that expires while the wallet is open is told, too', async () => {
  await open('AFK', FIRST_CLASS);
  await press('Pay with PayPal');
  await findAlert('PayPal');
  backend.world.tokens.expireSignIns();
  await press('Pay');
  await findAlert('Please log in again');
});

describe('season tickets that are exchanged in two tabs', () => {
  const openTickets = async () => {
    const { id } = await signIn('tickets@passenger.example');
    const tickets = (await getQorbs(id)).filter(({ canBeChangedOver }) => canBeChangedOver);
    await openApp(Routes.TICKETS);
    return tickets;
  };
  const exchange = async (currentTicket?: QorbRecord, isInMenu = false, offer = /^First class/) => {
    const search = { screen: Routes.CHANGEOVERS_SEARCH_NEW_JOURNEY, params: { currentTicket } };
    const [tab, flow] = isInMenu
      ? [Routes.MENU, MenuRoutes.CHANGEOVERS_NAVIGATION]
      : [Routes.TICKETS, Routes.CHANGEOVERS_NAVIGATION];
    await act(async () => navigate(tab, { screen: flow, params: search }));
    await press('Find tickets');
    await press(offer);
  };

  test.each([0, 1])('the earlier payment gives way to the draft for ticket %i', async (at) => {
    const tickets = await openTickets();
    await exchange(tickets[0]);
    await waitForScreen(Routes.CHANGEOVERS_PAYMENT);
    await exchange(tickets[at], true, /^Standart class/);
    await waitForScreen(Routes.CHANGEOVERS_PAYMENT);
    await act(async () => navigate(Routes.TICKETS));
    await waitForScreen(Routes.ACTIVE_TICKETS_TAB);
  });

  test('nothing is drafted while the other ticket is being paid for', async () => {
    const [first, second] = await openTickets();
    await exchange(first);
    backend.faults.add({ path: walletCheckout, delayMs: 60_000 });
    await press('Pay with PayPal');
    await findAlert('PayPal');
    await press('Pay');
    await waitFor(() => expect(backend.received(walletCheckout)).toHaveLength(1));
    await exchange(second, true);
    await screen.findByText(/^Another change of a season ticket is still being paid for/);
    expect(backend.received(/^POST .*customer\/\d+$/)).toHaveLength(1);
  });
});

test('a customer who has gone hears of the new ticket when they are back', async () => {
  await open('TON');
  backend.faults.add({ path: refundCheckout, delayMs: 800 });
  await press('Confirm Refund');
  await waitFor(() => expect(backend.received(refundCheckout)).toHaveLength(1));
  await act(async () => dispatch(resetSessionState()));
  await signIn('new@passenger.example');
  // Until the answer has come.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  await showElement(<UnsettledPayment />);
  expect(getPaymentAttempts()).toHaveLength(1);
  // The form stays in front.
  await act(async () => navigate(Routes.DRC_FORM));
  await signIn('tickets@passenger.example');
  const told = await findAlert('Your new season ticket is now ready');
  expect(told.textContent).toContain('It replaces your season ticket from Ashford');
  expect(getPaymentAttempts()).toEqual([]);
});
