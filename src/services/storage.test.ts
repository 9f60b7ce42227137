import { plainStore } from '@/platform/storage/plainStore';
import { deleteItem, getItem, setItem } from './storage';

beforeEach(() => localStorage.clear());

it('keeps the text of a value, and the earlier one where there is none', async () => {
  expect(await getItem('visits')).toBeNull();
  await setItem('visits', 3);
  await setItem('visits', null);
  expect(await getItem('visits')).toBe('3');
  await deleteItem('visits');
  expect(await getItem('visits')).toBeNull();
});

it('never fails', async () => {
  for (const operation of ['getItem', 'setItem', 'removeItem'] as const) {
    jest.spyOn(plainStore, operation).mockRejectedValue(new Error('broken'));
  }
  await setItem('visits', 3);
  await deleteItem('visits');
  expect(await getItem('visits')).toBeNull();
});
