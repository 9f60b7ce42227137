import { act, screen, waitFor } from '@testing-library/react';
import type { createAppStore } from '@/app/store';
import { Config } from '@/config/Config';
import { setOrder } from '@/features/order/orderSlice';
import { OrderPromotionalDiscount } from '@/model/order/OrderPromotionalDiscount';
import { TripOrder } from '@/model/order/TripOrder';
import { apiGateway } from '@/services/gateway/apiGateway';
import { setSession } from '@/services/session/sessionSlice';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { type Backend, startBackend } from '../../../../backend/server';
import { setDiscount, setDiscountCode, setFocusedDiscount } from '../journeyPlannerOperations';
import { DiscountField } from './DiscountField';
import { showOptions } from './showOptions';

const path = '/jp/promotional-discounts';
const conditions = 'Takes 10% off every ticket but Advance tickets.';
const NO_NETWORK = 'There was an error with the network, please try again';

let backend: Backend;
let lookUp: jest.SpyInstance;
beforeEach(async () => {
  // The page's own report of a lost connection.
  jest.spyOn(console, 'error').mockImplementation();
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  lookUp = jest.spyOn(apiGateway, 'get');
});
afterEach(async () => {
  jest.restoreAllMocks();
  await backend.close();
});

type Store = ReturnType<typeof createAppStore>;
type Flags = {
  promoDiscountFeatureEnabled?: boolean;
  enablePromoDiscountValidationErrors?: boolean;
};

const show = (flags: Flags = {}, prepare?: (store: Store) => void) => {
  const shown = showOptions(<DiscountField />, (store) => {
    store.dispatch(setFeatureFlags({ features: { promoDiscountFeatureEnabled: true, ...flags } }));
    prepare?.(store);
  });
  return {
    ...shown,
    apply: async (code: string) => {
      await shown.press('Tap to add discount');
      if (code) await shown.user.type(input(), code);
      await shown.press('Apply code');
    },
    discount: () => shown.planner().generalTicket.discount,
  };
};
const shownError = () => screen.queryByTestId('FORM_TEXT_INPUT_ERROR_MESSAGE')?.textContent;
const input = () => screen.getByLabelText<HTMLInputElement>(/^Type your discount code/);

test('a code is checked as typed, shown with its conditions, and removed', async () => {
  backend.faults.add({ path, delayMs: 50 });
  const { apply, button, press, sheet, discount: applied } = show();
  await apply(' train10');
  expect(button('Apply code').getAttribute('aria-busy')).toBe('true');
  await screen.findByText('Discount code applied: TRAIN10');
  expect(applied()).toMatchObject({ promoCode: 'TRAIN10', limitationsCopy: conditions });
  expect(lookUp).toHaveBeenCalledTimes(1);
  expect(lookUp).toHaveBeenCalledWith(path, { params: { channel: 'app', promoCode: ' train10' } });

  await press('Tap to get more information about discount');
  expect(sheet('Discount code').getByText(conditions)).toBeTruthy();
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
])('%s is told, and the code stays to be corrected', async (_case, fault, error) => {
  backend.faults.add({ path, ...fault });
  const { apply, button, discount: applied } = show();
  await apply('SPRING25');
  await waitFor(() => expect(shownError()).toBe(error));
  expect(input().value).toBe('SPRING25');
  expect(button('Apply code').getAttribute('aria-busy')).toBe('false');
  expect(applied()).toBeNull();
});

test('where refusals are not shown, the search gets the code as typed', async () => {
  const { apply, discount: applied } = show({ enablePromoDiscountValidationErrors: false });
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
  const { apply } = show({}, ({ dispatch }) => {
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
  });
  await apply(code);
  if (isSent) {
    await screen.findByText(`Discount code applied: ${code.trim().toUpperCase()}`);
    expect(lookUp).toHaveBeenCalledWith(path, {
      params: { channel: 'app', promoCode: code, customerId: 100001 },
    });
  } else {
    expect(shownError()).toBe('Only one discount can be used per order');
    expect(lookUp).not.toHaveBeenCalled();
  }
});

test('a link brings a code, the results ask for the input', async () => {
  const { store, planner } = show({}, ({ dispatch }) => dispatch(setDiscountCode('LINKED')));
  expect(screen.queryByRole('textbox')).toBeNull();
  act(() => void store.dispatch(setFocusedDiscount(true)));
  expect(input().value).toBe('LINKED');
  expect(planner().generalTicket.discountShouldBeFocused).toBe(false);
});

test('a brand without discounts has no such field', () => {
  show({ promoDiscountFeatureEnabled: false }, ({ dispatch }) =>
    dispatch(setDiscount({ promoCode: 'TRAIN10' })),
  );
  expect(screen.queryByText(/^Discount code/)).toBeNull();
});
