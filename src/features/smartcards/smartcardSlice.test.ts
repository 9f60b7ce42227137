/*
 * Runs the reducer on plain actions to check how products are merged when tickets are loaded,
 * activated or read from another card.
 */
import {
  setProducts,
  setProductsAndLoadedProducts,
  setSmartcard,
  smartcardSlice,
} from './smartcardSlice';

const product = (isamSeqNum: string, originNlc = '5148', more = {}) => ({
  isamSeqNum,
  originNlc,
  ...more,
});

test('loading replaces the products on the card and lists the new ones', () => {
  const loadedAgain = product('2', '5148', { priceText: '£5' });
  const [elsewhere, fresh] = [product('1', '9999'), product('3')];
  const loaded = smartcardSlice.reducer(
    undefined,
    setProductsAndLoadedProducts({
      products: [product('1'), product('2')],
      loadedProducts: [fresh, loadedAgain, elsewhere],
    }),
  );
  // Number 1 appears first and last in the joined list, so the later data takes the first
  // position. Number 2 is not listed as loaded because its stations match too, while number 1 has
  // another origin and counts as new.
  expect(loaded.products).toEqual([elsewhere, loadedAgain, fresh]);
  expect(loaded.loadedProducts).toEqual([fresh, elsewhere]);

  const activated = product('3', '5148', { remainingPasses: 7 });
  const state = smartcardSlice.reducer(loaded, setProducts({ products: [activated] }));
  // The activated product replaces its match in place; the other has no match and stays.
  expect(state.loadedProducts).toEqual([activated, elsewhere]);
});

test('another card that is not read to its end shows none of the tickets of the first', () => {
  const read = [
    setSmartcard({ isrn: '1' }),
    setProductsAndLoadedProducts({ products: [product('1')], loadedProducts: [product('2')] }),
    setSmartcard({ isrn: '1' }),
  ].reduce(smartcardSlice.reducer, undefined);
  expect(read).toMatchObject({ products: { length: 2 }, loadedProducts: { length: 1 } });
  const other = smartcardSlice.reducer(read, setSmartcard({ isrn: '2' }));
  expect(other).toMatchObject({ isrn: '2', products: [], loadedProducts: [] });
});
