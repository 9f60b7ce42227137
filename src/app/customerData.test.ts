import { createAsyncThunk } from '@reduxjs/toolkit';
import { ColorSchemaOptions } from '@/config/appearance';
import { setShouldUseA11yProfile } from '@/features/assistedTravel/checkout/passengerAssistSlice';
import {
  setCustomerTickets,
  setDelayRepayDetails,
} from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { setRailcardId } from '@/features/digitalRailcards/digitalRailcardsSlice';
import { toggleLine } from '@/features/home/tflWidgetSlice';
import { setViewedAlertsIds } from '@/features/journeyAlerts/alertsSlice';
import { setBasket } from '@/features/order/basketSlice';
import { lockOrder, setOrder, setPaidOrder, unlockOrder } from '@/features/order/orderSlice';
import { setInitialPage } from '@/features/orderHistory/orderHistorySlice';
import { fetchSavedCardsSteps } from '@/features/payment/saved/paymentInfoSlice';
import { anOrder } from '@/model/order/orderFixtures';
import { apiGateway } from '@/services/gateway/apiGateway';
import { logout } from '@/services/session/logout';
import { updateSession } from '@/services/session/updateSession';
import { setColorSchema } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import type { RootState } from '@/store/state';
import { persistor } from './persistence/persistor';
import { createAppStore } from './store';
import { getStore } from './testing/startStore';

const signIn = (id: number) => dispatch(updateSession({ id, accessToken: `token of ${id}` }));
const expire = () => dispatch(logout(true));
const signOut = () => dispatch(logout());
const nothing = async () => {};

beforeEach(() => persistor.follow(getStore()));
const restart = async () => {
  await new Promise((resolve) => setTimeout(resolve));
  createAppStore(persistor.restore());
};

/** What a customer has chosen, and whether the app still holds it. */
const choices: Readonly<Record<string, [() => unknown, (state: RootState) => unknown]>> = {
  basket: [() => dispatch(setBasket(anOrder())), ({ basket }) => basket.orderId],
  claim: [
    () => dispatch(setDelayRepayDetails({ id: 5 })),
    ({ delayRepayDetails }) => delayRepayDetails.delayRepayDetails[0]?.id,
  ],
  railcard: [
    () => dispatch(setRailcardId({ railcardId: 6, railcardAmount: 3000 })),
    ({ digitalRailcards }) => digitalRailcards.railcardId,
  ],
  assistance: [
    () => dispatch(setShouldUseA11yProfile(true)),
    ({ passengerAssist }) => passengerAssist.shouldUseA11yProfile,
  ],
  lines: [() => dispatch(toggleLine('central')), ({ tflWidget }) => tflWidget.pinnedLines[0]],
  alerts: [() => dispatch(setViewedAlertsIds([9])), ({ alerts }) => alerts.viewedAlertsIds[0]],
  colours: [
    () => dispatch(setColorSchema(ColorSchemaOptions.DARK)),
    ({ settings }) => settings.colorSchema === ColorSchemaOptions.DARK,
  ],
};
const choose = (names = Object.keys(choices)) => {
  for (const name of names) {
    choices[name]?.[0]();
  }
};
const held = () =>
  Object.keys(choices)
    .filter((name) => choices[name]?.[1](store.getState()))
    .join(' ');

const all = 'basket claim railcard assistance lines alerts colours';

it.each<[string, () => Promise<unknown>, () => Promise<unknown>, string]>([
  ['a guest has chosen, when somebody signs in', nothing, () => signIn(7), all],
  ['somebody has chosen whose sign-in has expired', () => signIn(7), expire, all],
  ['… who signs in again', () => signIn(7), () => expire().then(() => signIn(7)), all],
  ['… when another signs in', () => signIn(7), () => expire().then(() => signIn(8)), 'colours'],
  ['somebody has chosen who signs out', () => signIn(7), signOut, 'lines alerts colours'],
  ['… when another signs in', () => signIn(7), () => signOut().then(() => signIn(8)), 'colours'],
  ['… without a sign-out in between', () => signIn(7), () => signIn(8), 'colours'],
])('keeps of what %s', async (_case, before, change, expected) => {
  await before();
  choose();
  await change();
  expect(held()).toBe(expected);
});

it.each([
  [7, all],
  [8, 'colours'],
])('knows after a restart whose it was when %s signs in', async (id, expected) => {
  await signIn(7);
  choose();
  await expire();
  await restart();
  await signIn(id);
  expect(held()).toBe(expected);
});

it.each([
  ['a sign-out', signOut],
  ['an expired sign-in', expire],
])('hands over the basket that a guest has begun after %s', async (_case, leave) => {
  await signIn(7);
  choose(['claim', 'lines']);
  await leave();
  choose(['basket']);
  await signIn(8);
  expect(held()).toBe('basket');
});

it.each([
  ['the payment has ended', async () => dispatch(unlockOrder())],
  ['the app has been closed', restart],
])("forgets a former customer's order only when %s", async (_case, release) => {
  await signIn(7);
  dispatch(setOrder(anOrder()));
  dispatch(setPaidOrder({ paidOrder: anOrder() }));
  choose(['basket', 'railcard']);
  dispatch(lockOrder());
  await signOut();
  expect(store.getState().order.orderId).toBe('12');
  expect(held()).toBe('basket');
  await release();
  expect(held()).not.toContain('basket');
  expect(store.getState().order).toMatchObject({ orderId: null, paidOrder: { id: '' } });
});

const fetchCards = createAsyncThunk(fetchSavedCardsSteps.type, async () => {
  const { data } = await apiGateway.get('/cards');
  return data.result;
});

it.each<[string, () => Promise<unknown>, (state: RootState) => readonly unknown[]]>([
  [
    'orders',
    () => dispatch(setInitialPage({ customerId: 7 })),
    ({ orderHistory }) => orderHistory.orders,
  ],
  ['cards', () => dispatch(fetchCards()), ({ paymentInfo }) => paymentInfo.savedCards],
  [
    'claim tickets',
    () => dispatch(setCustomerTickets(7)),
    ({ delayRepayDetails }) => delayRepayDetails.customerTickets,
  ],
])('gives %s that arrive late to nobody else', async (_what, load, getLoaded) => {
  const answer = { status: 200, headers: {}, data: { result: [{ id: '1' }], results: [{}] } };
  for (const [id, count] of [
    [7, 1],
    [8, 0],
  ] as const) {
    await signIn(7);
    let arrive = () => {};
    const late = new Promise<typeof answer>((resolve) => {
      arrive = () => resolve(answer);
    });
    const get = jest.spyOn(apiGateway, 'get').mockReturnValue(late);
    const loading = load();
    get.mockRestore();
    await expire();
    await signIn(id);
    arrive();
    await loading;
    expect(getLoaded(store.getState())).toHaveLength(count);
  }
});
