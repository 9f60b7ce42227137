/*
 * Tests collection at a station, mostly through the whole delivery screen against a simulated
 * backend. The season ticket tests open an order, choose the station card, press checkout and then
 * look at the alert or at the body of the order request. The remaining tests render
 * StationDelivery alone or call isForOver16 directly.
 */
import { act, screen } from '@testing-library/react';
import { subYears } from 'date-fns';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { aFare, anOrder, aTicket, aTrip } from '@/model/order/orderFixtures';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { Delivery } from '../Delivery';
import { DeliveryOption } from '../DeliveryOption';
import { isForOver16 } from './orderHolder';
import { StationDelivery } from './StationDelivery';

// Jest moves this call above the imports, so the screen already gets the mock when it loads.
jest.mock('../createAlerts', () => ({ createAlerts: jest.fn() }));

const backend = startBackend();
const checkout = /^Proceed to checkout/;

describe('a season ticket', () => {
  // The radio has to be pressed because the photocard section is rendered only inside the selected
  // card.
  const open = async () => {
    await orderToPay('qorb');
    await openScreen(Routes.PLAN_DELIVERY, Delivery, undefined, { around: PlanStack });
    await press('Collect from station', 'radio');
  };
  // Gives undefined if no order was sent, and the match then fails. The tests wait for the payment
  // screen before they read it.
  const getPut = () => backend.received(/^PUT \/orders/)[0]?.body;

  // No photocard is pressed here: with a single saved one, SeasonPhotocard takes it as chosen.
  test("takes the customer's only photocard by itself", async () => {
    await signIn('tickets@passenger.example');
    await open();
    await press(checkout);
    await waitForScreen(Routes.PLAN_PAYMENT);
    expect(getPut()).toMatchObject({
      delivery: { collectionLocation: expect.any(String) },
      passengers: [{ photocardDetails: { id: 4001, photocardNumber: 'AB1234', linkCard: false } }],
    });
  });

  test('asks which of several photocards to use', async () => {
    const { id } = await signIn('tickets@passenger.example');
    // The second photocard copies the first with another number. It is saved before the screen
    // opens, so two are there from the start and neither is preselected.
    const known = backend.world.photocards.find(id, 'AB1234');
    if (!known) throw new Error('There is no photocard.');
    backend.world.photocards.save(id, { ...known, number: 'CD5678' });
    await open();
    await press(checkout);
    expect((await findAlert('Invalid information')).textContent).toContain('Saved photocard');
    // The alert has to be closed before the select list can be used.
    await press('OK');
    await press(/^Select photocard/, 'radiogroup');
    await press(/CD5678/, 'radio');
    await press(checkout);
    await waitForScreen(Routes.PLAN_PAYMENT);
    expect(getPut()).toMatchObject({
      passengers: [{ photocardDetails: { photocardNumber: 'CD5678' } }],
    });
  });

  test('keeps the new photocard that was entered before the saved ones could be read', async () => {
    await signIn('tickets@passenger.example');
    // Only the first read fails, so the screen starts with no saved photocards and shows the form.
    // The online event then leads to a second read, which succeeds.
    backend.faults.add({ path: /photocards/, status: 500, times: 1 });
    await open();
    await fillIn(/Photocard number/, 'ZZ99');
    await act(async () => window.dispatchEvent(new Event('online')));
    // The saved radio has to appear unchecked: the choice made at mount holds, and the typed
    // number stays in the form.
    await screen.findByRole('radio', { name: /saved photocard/, checked: false });
    expect(screen.getByDisplayValue('ZZ99')).toBeTruthy();
  });

  // Both rows start as a guest, where only the form shows, and sign in afterwards. Only a press
  // changes the radio choice within one mount, so a saved radio that comes up checked means the
  // section was mounted anew, with nothing kept from the form.
  test.each([
    ['stays', 'ZZ99'],
    ['gives way to the saved one if nothing was typed', ''],
  ])('of a guest needs a new photocard, which %s when they sign in', async (_rule, typed) => {
    await open();
    await press(checkout);
    expect((await findAlert('Invalid information')).textContent).toContain('Photocard number');
    expect(screen.queryByText('Save this photocard')).toBeNull();
    await press('OK');
    if (typed) {
      await fillIn(/Photocard number/, typed);
    }
    // Signing in updates the screen that is already open, hence the act around it.
    await act(() => signIn('tickets@passenger.example'));
    await screen.findByRole('radio', { name: /saved photocard/, checked: !typed });
    expect(screen.queryAllByDisplayValue('ZZ99')).toHaveLength(typed ? 1 : 0);
  });
});

test('tickets that belong on a smartcard cannot be collected', async () => {
  await showElement(
    <StationDelivery
      isSelected={false}
      isSmartcardEnforced
      onStationOptionSelected={() => {}}
      isTopCard
      order={anOrder()}
      stationDeliveryOption={new DeliveryOption()}
      deliveryOptionDiscount={{ isApplicable: false, value: 250 }}
      onQuestionPress={() => {}}
    />,
  );
  expect(screen.getByText('Unavailable')).toBeTruthy();
  expect(screen.getByText(/won't be able to pick up this Season ticket/)).toBeTruthy();
  // The radio is gone because an enforced smartcard hides the checkbox, and the discount warning
  // is held back by the same flag.
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.queryByText(/discount code cannot be applied/)).toBeNull();
});

/**
 * Keeps the first ten characters, the plain date. That date is in UTC and may be a day off, which
 * does not matter with ages as far from 16 as 15 and 40. The cast is enough because isForOver16
 * reads nothing but the birth date.
 */
const bornYearsAgo = (years: number) =>
  ({ birthdate: subYears(new Date(), years).toISOString().slice(0, 10) }) as CustomerProfile;
const adults = anOrder();
const withChild = anOrder({
  trips: [aTrip({ outwardSingle: aFare({ tickets: [aTicket({ adults: 0, children: 1 })] }) })],
});

// An unknown age counts as 16 or over. A child's ticket outweighs the age of the buyer, as the
// last row shows with a customer of 40.
test.each([
  ['a guest', adults, undefined, true],
  ['a customer of unknown age', adults, {} as CustomerProfile, true],
  ['an adult', adults, bornYearsAgo(40), true],
  ['a child', adults, bornYearsAgo(15), false],
  ['an adult who buys for a child', withChild, bornYearsAgo(40), false],
])('whether the holder is probably 16 or over: %s', (_who, order, customer, expected) => {
  expect(isForOver16(order, customer)).toBe(expected);
});
