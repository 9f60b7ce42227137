/*
 * Tests the passenger field together with the store: counts go in through the planner's
 * operations, a small connected component renders the field, and the assertions read the screen or
 * the store. Each test starts with show, which sets both counts, so nothing carries over from the
 * test before. The sheet has counts of its own, so the tests look at the store to see what was
 * applied and at the buttons to see what is still pending.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { press } from '@/app/testing/user';
import { dispatch, store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { setAdultQuantity, setChildQuantity } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import { PassengerQuantitySelect } from './PassengerQuantitySelect';

/**
 * Plays the part of the search form. The error depends on the sum of both counts, so it appears at
 * 0 + 0 and goes away with the first passenger of either kind.
 */
const Passengers = () => {
  const dispatch = useDispatch();
  const ticket = useSelector(getGeneralTicket);
  return (
    <PassengerQuantitySelect
      value={ticket}
      title="Passengers"
      error={ticket.adults + ticket.children ? undefined : 'Please add a passenger'}
      onCount={(adults, children) => {
        dispatch(setAdultQuantity(adults));
        dispatch(setChildQuantity(children));
      }}
    />
  );
};

/**
 * The store is set before rendering, so the sheet starts from the given counts.
 */
const show = (adults: number, children: number) => {
  dispatch(setAdultQuantity(adults));
  dispatch(setChildQuantity(children));
  return showElement(<Passengers />);
};
const button = (name: RegExp) => screen.getByRole('button', { name });
/**
 * The counts stand between the title and the hint, so this matches whatever they are, and also
 * when there are none.
 */
const open = () => press(/^Passengers .*Tap to edit$/);
const counts = () => {
  const { adults, children } = getGeneralTicket(store.getState());
  return [adults, children];
};
/**
 * Retries, because the dialog need not be gone as soon as the press has finished.
 */
const isClosed = () => waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

/** Whether another adult and another child can be added to the current counts. */
const increases = () =>
  ['adult', 'child'].map((who) => {
    // Reads the count from the last digit of the button's label, which is enough while counts stay
    // below 10. A disabled button with a label ending in 5 gives "5 full".
    const button = screen.getByRole('button', { name: RegExp(`^Increase number of ${who}`) });
    const [count] = /\d$/.exec(button.getAttribute('aria-label') ?? '') ?? [];
    return `${count} ${button.getAttribute('aria-disabled') === 'true' ? 'full' : 'more'}`;
  });

// Both 5 + 4 and 9 + 0 come to 9 and leave no room in either row, even where the count is 0. The
// last case is already above that: 8 and 3 are shown as they are, not cut down, and neither can
// grow.
test.each([
  [1, 0, 'Passengers 1 x Adult Tap to edit', '1 x Adult', ['1 more', '0 more']],
  [
    1,
    2,
    'Passengers 1 x Adult 2 x Children Tap to edit',
    '1 x Adult, 2 x Children',
    ['1 more', '2 more'],
  ],
  [0, 1, 'Passengers 1 x Child Tap to edit', '1 x Child', ['0 more', '1 more']],
  [
    5,
    4,
    'Passengers 5 x Adults 4 x Children Tap to edit',
    '5 x Adults, 4 x Children',
    ['5 full', '4 full'],
  ],
  [9, 0, 'Passengers 9 x Adults Tap to edit', '9 x Adults', ['9 full', '0 full']],
  [
    8,
    3,
    'Passengers 8 x Adults 3 x Children Tap to edit',
    '8 x Adults, 3 x Children',
    ['8 full', '3 full'],
  ],
])('%i adults and %i children', async (adults, children, label, summary, expected) => {
  await show(adults, children);
  expect(button(/^Passengers/).getAttribute('aria-label')).toBe(label);
  expect(screen.getByText(summary)).toBeTruthy();
  await open();
  expect(increases()).toEqual(expected);
});

test('the counts apply to the search when confirmed, and are kept until then', async () => {
  await show(1, 0);
  await open();
  await press(/^Increase number of child/);
  await press('Return to the form');
  await isClosed();
  expect(counts()).toEqual([1, 0]);

  // The child added before is still on the sheet, although the store never got it.
  await open();
  expect(increases()).toEqual(['1 more', '1 more']);
  await press('Confirm');
  await isClosed();
  expect(counts()).toEqual([1, 1]);
  expect(screen.getByText('1 x Adult, 1 x Child')).toBeTruthy();
});

test('counts that change elsewhere replace those on the sheet', async () => {
  await show(1, 0);
  await open();
  await press(/^Increase number of child/);
  // The sheet holds 1 adult and 1 unconfirmed child at this point. The new pair replaces both
  // counts, so the child is lost as well. The void keeps the callback from returning a value to
  // act.
  act(() => void dispatch(setAdultQuantity(3)));
  expect(increases()).toEqual(['3 more', '0 more']);
  await press('Confirm');
  expect(counts()).toEqual([3, 0]);
});

test('the last passenger can be removed, which shows and announces an error', async () => {
  await show(1, 0);
  await open();
  await press(/^Decrease number of adult/);
  expect(await screen.findByText('Adult removed, for a total of 0 adults')).toBeTruthy();
  await press('Confirm');
  expect(counts()).toEqual([0, 0]);
  expect(screen.getByRole('alert').textContent).toBe('Please add a passenger');
  // Counts of 0 are left out of the label, so only the title and the hint remain.
  expect(button(/^Passengers/).getAttribute('aria-label')).toBe('Passengers Tap to edit');
});
