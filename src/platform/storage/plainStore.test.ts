import { plainStore } from './plainStore';

const useStore = async () => {
  await plainStore.setItem('a', 'first');
  await plainStore.setItem('a', 'second');
  await plainStore.setItem('b', '');
  await plainStore.setItem('c', 'removed');
  await plainStore.removeItem('c');
  return Promise.all(['a', 'b', 'c', 'missing'].map(plainStore.getItem));
};

test('texts are kept where earlier versions of the app put them', async () => {
  expect(await useStore()).toEqual(['second', '', null, null]);
  expect({ ...localStorage }).toEqual({ 'plain\\a': 'second', 'plain\\b': '' });
});

test('without browser storage, texts are kept in memory', async () => {
  localStorage.clear();
  // Newer versions of Node.js swallow what a getter of the global object throws, so another one stands in.
  const page = Object.create(window, {
    localStorage: {
      get: () => {
        throw new DOMException('Access is denied for this document.', 'SecurityError');
      },
    },
  });
  jest.spyOn(window, 'window', 'get').mockReturnValue(page);
  expect(await useStore()).toEqual(['second', '', null, null]);
  expect(localStorage).toHaveLength(0);
});
