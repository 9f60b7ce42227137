import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { getQorbs } from '@/features/tickets/requests';
import { dispatch, store } from '@/store/handle';
import { updateQorb } from './updateQorb';

startBackend();

const customerId = 100002;

test('the tickets of the changed order are read again, if there are any', async () => {
  await signIn('tickets@passenger.example');
  const [qorb] = await getQorbs(customerId);
  const draftChangeover = { id: 1, customerId, orderId: Number(qorb?.orderId) };
  startStore({ changeovers: { draftChangeover } });
  await signIn('tickets@passenger.example');
  expect(await dispatch(updateQorb()).unwrap()).toBe(true);
  expect(store.getState().tickets.qorbs).toContainEqual(qorb);

  startStore({ changeovers: { draftChangeover: { ...draftChangeover, orderId: 1 } } });
  await signIn('tickets@passenger.example');
  expect(await dispatch(updateQorb()).unwrap()).toBe(false);
  expect(store.getState().tickets.qorbs).toEqual([]);
});
