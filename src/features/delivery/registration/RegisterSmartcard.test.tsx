import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { orderJourney } from '@/app/testing/orderJourney';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getOrderDetails } from '@/features/order/openOrder';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { getSession } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { createAlerts } from '../createAlerts';
import { DeliveryOption } from '../DeliveryOption';
import type { AlertChoice } from '../deliveryParameters';
import { getDeliveryOptions } from '../requests';
import { RegisterSmartcard } from './RegisterSmartcard';

jest.mock('../createAlerts', () => ({ createAlerts: jest.fn() }));

const backend = startBackend();
const APPLICATION = { method: 'POST', path: /smartcard$/ };

const notifications: AlertChoice = { enabled: true, preferences: ['delays', 'app'] };

const open = async () => {
  const customer = await signIn('new@passenger.example');
  await orderJourney({ travels: 10 });
  const { orderId, deviceToken } = getOrderDetails();
  const { result = [] } = await getDeliveryOptions(orderId, deviceToken);
  const smartcardOption = result
    .map((record) => new DeliveryOption(record))
    .find((option) => option.isSmartcard());
  if (!smartcardOption) throw new Error('The order cannot be loaded onto a smartcard.');
  await openScreen(Routes.PLAN_DELIVERY_REGISTER_SMARTCARD, RegisterSmartcard as never, {
    smartcardOption,
    reservationPreferences: ['NONE', 'NONE', 'NONE'],
    notifications,
    isJourneyAlertAdded: true,
    isTimetableAlertSelected: false,
    isPassengerAssistAdded: false,
  });
  return customer;
};

const enterAddress = async () => {
  await press('Or enter address manually', 'link');
  await fillIn(/Address line 1/, '1 Mill Lane');
  await fillIn(/Town/, 'York');
  await fillIn(/Enter Postcode/, 'YO24 1AB');
};

test('a registration on the way to the payment keeps the seats and alerts', async () => {
  // The local back end has no train that takes both seat requests and smartcards.
  jest.spyOn(SelectedService.prototype, 'checkIsSeatReservationPossible').mockReturnValue(true);
  const customer = await open();
  await press('Proceed to checkout');
  expect((await findAlert('Invalid information')).textContent).toContain('check your address');
  await press('OK');
  await enterAddress();
  await press('Proceed to checkout');
  expect((await findAlert('Invalid information')).textContent).toContain('date of birth');
  await press('OK');
  await press('I am 16 or over', 'checkbox');
  await press('Proceed to checkout');
  await press('Proceed to checkout');

  expect(await waitForScreen(Routes.PLAN_PAYMENT)).toEqual({
    isJourneyAlertAdded: true,
    isTimetableAlertSelected: false,
    isPassengerAssistAdded: false,
  });
  const applications = backend.received(/^POST .*smartcard$/);
  expect(applications.map(({ body }) => body)).toEqual([
    {
      contactName: 'Nora Newell',
      line1: '1 Mill Lane',
      town: 'York',
      postCode: 'YO24 1AB',
      country: 'GBR',
      autoDrOptedIn: 'false',
    },
  ]);
  expect(backend.received(/^POST \/orders\/.*trips$/).at(-1)?.body).toMatchObject({
    outwardJourney: { reservationPreferences: ['NONE', 'NONE', 'NONE'] },
  });
  expect(backend.received(/^PUT \/orders/)[0]?.body).toMatchObject({
    email: null,
    delivery: { collectionStartDate: null, collectionWindowDays: 9 },
    passengers: [{ smartcardDetails: { smartcardNumber: null } }],
  });
  expect(createAlerts).toHaveBeenCalledWith(
    expect.objectContaining({ id: getOrderDetails().orderId }),
    notifications,
    expect.objectContaining({ customerId: customer.id }),
  );
  expect(getSession(store.getState()).smartcardRegistered).toBe(true);
});

test('an unknown outcome is told, and so is a corrected address that came too late', async () => {
  await open();
  await enterAddress();
  await press('I am 16 or over', 'checkbox');
  const applications = () => backend.received(/^POST .*smartcard$/);
  backend.faults.add({ ...APPLICATION, delayMs: 100, loseAnswer: true, times: 1 });
  await press('Proceed to checkout');
  await waitFor(() => expect(applications()).toHaveLength(1));
  backend.faults.add({ method: 'GET', path: /^\/customers\/\d+$/, status: 500 });
  await findAlert("Couldn't register a smartcard");
  expect(backend.received(/^PUT/)).toEqual([]);
  await press('OK');
  backend.faults.clear();

  await fillIn(/Address line 1/, '2 Mill Lane');
  backend.faults.add({ method: 'PUT', path: /^\/orders/, status: 500, times: 1 });
  await press('Proceed to checkout');
  await findAlert('Your Vexo smartcard had already been ordered');
  await press('OK');
  await findAlert('Error');
  await press('OK');
  await press('Proceed to checkout');
  await waitForScreen(Routes.PLAN_PAYMENT);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(applications()).toHaveLength(1);
});

test('a customer whose sign-in has expired learns why no smartcard is ordered', async () => {
  await open();
  await enterAddress();
  await press('I am 16 or over', 'checkbox');
  backend.world.tokens.expireSignIns();
  await press('Proceed to checkout');
  await findAlert('Please log in again');
  expect(screen.getByDisplayValue('1 Mill Lane')).toBeTruthy();
});
