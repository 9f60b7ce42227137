import { act, screen, waitFor, within } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, user } from '@/app/testing/user';
import { setOrder } from '@/features/order/orderSlice';
import { OrderPromotionalDiscount } from '@/model/order/OrderPromotionalDiscount';
import { TripOrder } from '@/model/order/TripOrder';
import { apiGateway } from '@/services/gateway/apiGateway';
import { setSession } from '@/services/session/sessionSlice';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { setDiscount, setDiscountCode, setFocusedDiscount } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import { DiscountField } from './DiscountField';

const path = '/jp/promotional-discounts';
const conditions = 'Takes 10% off every ticket but Advance tickets.';
const NO_NETWORK = 'There was an error with the network, please try again';

const backend = startBackend();
let lookUp: jest.SpyInstance;
beforeEach(() => {
  lookUp = jest.spyOn(apiGateway, 'get');
});

type Flags = {
  promoDiscountFeatureEnabled?: boolean;
  enablePromoDiscountValidationErrors?: boolean;
};

const show = (flags: Flags = {}) => {
  dispatch(setFeatureFlags({ features: { promoDiscountFeatureEnabled: true, ...flags } }));
  return showElement(<DiscountField />);
};
const apply = async (code: string) => {
  await press('Tap to add discount');
  if (code) await user.type(input(), code);
  await press('Apply code');
};
const ticket = () => getGeneralTicket(store.getState());
const applied = () => ticket().discount;
const button = (name: string) => screen.getByRole('button', { name });
const shownError = () => screen.queryByTestId('FORM_TEXT_INPUT_ERROR_MESSAGE')?.textContent;
const input = () => screen.getByLabelText<HTMLInputElement>(/^Type your discount code/);

test('a code is checked as typed, shown with its conditions, and removed', async () => {
  backend.faults.add({ path, delayMs: 50 });
  await show();
  await apply(' train10');
  expect(button('Apply code').getAttribute('aria-busy')).toBe('true');
  await screen.findByText('Discount code applied: TRAIN10');
  expect(applied()).toMatchObject({ promoCode: 'TRAIN10', limitationsCopy: conditions });
  expect(lookUp).toHaveBeenCalledTimes(1);
  const params = { channel: 'app', promoCode: ' train10' };
  expect(lookUp).toHaveBeenCalledWith(path, expect.objectContaining({ params }));

  await press('Tap to get more information about discount');
  expect(
    within(screen.getByRole('dialog', { name: 'Discount code' })).getByText(conditions),
  ).toBeTruthy();
  await press('Close');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  await press('Tap to remove discount');
  expect(applied()).toBeNull();
  await press('Tap to add discount');
  expect(input().value).toBe('');
});

test.each([
  ['an expired code', {}, 'This discount code has expired.'],
  ['no network', { drop: true }, NO_NETWORK],
  ['a failing back end', { status: 500 }, NO_NETWORK],
  ['an answer without sense', { body: {} }, NO_NETWORK],
])('%s shows an error and keeps the code for correction', async (_case, fault, error) => {
  backend.faults.add({ path, ...fault });
  await show();
  await apply('SPRING25');
  await waitFor(() => expect(shownError()).toBe(error));
  expect(input().value).toBe('SPRING25');
  expect(button('Apply code').getAttribute('aria-busy')).toBe('false');
  expect(applied()).toBeNull();
});

test('the search gets the code as typed for brands that do not check it', async () => {
  await show({ enablePromoDiscountValidationErrors: false });
  await apply('SPRING25');
  await screen.findByText('Discount code applied: SPRING25');
  expect(applied()).toEqual({ promoCode: 'SPRING25' });
  expect(screen.queryByRole('button', { name: /more information/ })).toBeNull();
});

test.each([
  { trips: 1, code: ' train10 ', isSent: true },
  { trips: 1, code: 'WELCOME15', isSent: false },
  { trips: 0, code: 'WELCOME15', isSent: true },
])('"$code" with an order of $trips trips that used "Train10"', async ({ trips, code, isSent }) => {
  dispatch(
    setOrder({
      id: '1',
      deviceToken: 'token',
      totalPrice: 0,
      trips: Array.from({ length: trips }, () => new TripOrder()),
      promotionalDiscount: new OrderPromotionalDiscount({ promoCode: 'Train10' }),
    }),
  );
  dispatch(setSession({ id: 100001 }));
  await show();
  await apply(code);
  if (isSent) {
    await screen.findByText(`Discount code applied: ${code.trim().toUpperCase()}`);
    const params = { channel: 'app', promoCode: code, customerId: 100001 };
    expect(lookUp).toHaveBeenCalledWith(path, expect.objectContaining({ params }));
  } else {
    expect(shownError()).toBe('Only one discount can be used per order');
    expect(lookUp).not.toHaveBeenCalled();
  }
});

test('a link fills in the code, and the results screen can open the field', async () => {
  dispatch(setDiscountCode('LINKED'));
  await show();
  expect(screen.queryByRole('textbox')).toBeNull();
  act(() => void dispatch(setFocusedDiscount(true)));
  expect(input().value).toBe('LINKED');
  expect(ticket().discountShouldBeFocused).toBe(false);
});

test('a brand without discounts has no such field', async () => {
  dispatch(setDiscount({ promoCode: 'TRAIN10' }));
  await show({ promoDiscountFeatureEnabled: false });
  expect(screen.queryByText(/^Discount code/)).toBeNull();
});
