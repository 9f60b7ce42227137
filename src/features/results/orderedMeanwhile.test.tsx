/** A ticket that is put into the basket while its customer has opened something else. */
import { act, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, waitForScreen } from '@/app/testing/user';
import { TicketTypes } from '@/config/journeyPlanner';
import { Routes } from '@/config/routes';
import { getOrderState } from '@/features/order/orderSlice';
import * as planner from '@/features/planner/journeyPlannerOperations';
import { navigate } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../backend/world/stations';

const backend = startBackend();

// The season ticket takes two presses to reach the order, the single just one.
test.each([
  [TicketTypes.SINGLE, [/^Service 2,/]],
  [TicketTypes.SEASON_FLEXI, [/^Weekly Season/, /^Standard ticket/]],
])('after %s was ordered, a form that was opened meanwhile stays', async (ticketType, buttons) => {
  await openApp(Routes.PLAN);
  await act(async () => {
    dispatch(planner.setTicketType(ticketType));
    dispatch(planner.setStationFrom(requireStation('AFK')));
    dispatch(planner.setStationTo(requireStation('LON')));
    navigate(Routes.PLAN, { screen: Routes.PLAN_RESULTS });
  });
  // The delay keeps the order request pending long enough for another form to be opened before the
  // answer arrives.
  backend.faults.add({ method: 'POST', path: '/orders', delayMs: 500 });
  for (const button of buttons) {
    await press(button);
  }
  await act(async () =>
    navigate(Routes.REPORT_FAULT_NAVIGATION, { screen: Routes.REPORT_FAULT_CATEGORY }),
  );
  // An order id in the store shows that the delayed answer has been handled.
  await waitFor(() => expect(getOrderState(store.getState()).orderId).not.toBeNull());
  // Navigation triggered by the order could come slightly after the id. Without this pause, the
  // next check could pass before the form was replaced.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await waitForScreen(Routes.REPORT_FAULT_CATEGORY);
  // Going back must reveal the delivery screen, which shows that the order did move on, but
  // underneath the open form.
  await goBack();
  await waitForScreen(Routes.PLAN_DELIVERY);
});
