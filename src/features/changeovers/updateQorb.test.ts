import { act, waitFor } from '@testing-library/react';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { getQorbs } from '@/features/tickets/requests';
import { dispatch, store } from '@/store/handle';
import { updateQorb } from './updateQorb';

const backend = startBackend();

const customerId = 100002;

test('the tickets of the changed order are read again, if there are any', async () => {
  await signIn('tickets@passenger.example');
  const [qorb] = await getQorbs(customerId);
  const draftChangeover = { id: 1, customerId, ticketId: 1, orderId: Number(qorb?.orderId) };
  startStore({ changeovers: { draftChangeover } });
  await signIn('tickets@passenger.example');
  expect(await dispatch(updateQorb()).unwrap()).toBe(true);
  expect(store.getState().tickets.qorbs).toContainEqual(qorb);

  startStore({ changeovers: { draftChangeover: { ...draftChangeover, orderId: 1 } } });
  await signIn('tickets@passenger.example');
  expect(await dispatch(updateQorb()).unwrap()).toBe(false);
  expect(store.getState().tickets.qorbs).toEqual([]);
});

test('tickets that could not be read come as soon as there is a connection', async () => {
  await signIn('tickets@passenger.example');
  const [qorb] = await getQorbs(customerId);
  const order = { customerId, orderId: qorb?.orderId ?? '' };
  const isOnline = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  backend.faults.add({ path: /tickets$/, drop: true });
  expect(await dispatch(updateQorb(order)).unwrap()).toBe(false);
  backend.faults.clear();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  isOnline.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  await waitFor(() => expect(store.getState().tickets.qorbs).toContainEqual(qorb));
});
