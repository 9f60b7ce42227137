/** What becomes of an order that turns out to be paid while its customer is doing something else. */
import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getOrder } from '@/features/order/requests';
import { getTickets } from '@/features/tickets/ticketsSlice';
import { store } from '@/store/handle';
import { finishPayment } from './finishPayment';

const backend = startBackend();

const pay = async () => {
  const { id, deviceToken } = await orderToPay('eTicket');
  backend.world.orders.pay(id);
  const order = await getOrder(id, deviceToken);
  await act(async () => finishPayment(order));
};

test('a form that is being typed stays, and its end opens the confirmation', async () => {
  await signIn('tickets@passenger.example');
  await openApp(Routes.REPORT_FAULT_NAVIGATION, { screen: Routes.REPORT_FAULT_CATEGORY });
  await pay();
  await findAlert('Order complete');
  await press('OK');
  await waitForScreen(Routes.REPORT_FAULT_CATEGORY);
  await goBack();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});

test('a ticket that is being shown stays in sight', async () => {
  await signIn('tickets@passenger.example');
  await openApp(Routes.E_TICKET_PRESENTATION);
  await pay();
  await waitForScreen(Routes.E_TICKET_PRESENTATION);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // The app may be closed before the confirmation opens.
  await waitFor(() => expect(getTickets(store.getState()).tickets.further).toHaveLength(1));
  await goBack();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});
