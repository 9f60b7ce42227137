import { plainStore } from '@/platform/storage/plainStore';
import { createStoredList } from './storedList';

const list = createStoredList<{ id: number }>(plainStore, 'list');

beforeEach(() => localStorage.clear());

test('of overlapping changes none is lost', async () => {
  await Promise.all([1, 2, 3].map((id) => list.change((held) => [...held, { id }])));
  expect(await list.read()).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }]);
});

test.each(['not JSON', '{"id": 1}', '[null]'])('%s counts as empty', async (text) => {
  await plainStore.setItem('list', text);
  expect(await list.read()).toEqual([]);
  await list.change((held) => [...held, { id: 1 }]);
  expect(await list.read()).toEqual([{ id: 1 }]);
});

test('a failed write leaves the old list and stops no later one', async () => {
  await list.change(() => [{ id: 1 }]);
  jest.spyOn(plainStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full.'));
  await list.change(() => [{ id: 2 }]);
  expect(await list.read()).toEqual([{ id: 1 }]);
  await list.change(() => [{ id: 3 }]);
  expect(await list.read()).toEqual([{ id: 3 }]);
});
