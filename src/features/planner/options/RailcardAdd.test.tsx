/*
 * Tests the railcard field together with the store, from the button through the sheet to the
 * stored selection. A connected component derives the error and the limit from the stored counts,
 * so a press goes through the operations and comes back as new props. Changes need no
 * confirmation, which is why the store is checked while the sheet is still open. The last group
 * covers the offer to buy a digital railcard, which depends on a feature flag and on the railcards
 * the customer already has.
 */
import { act, screen, waitFor, within } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { press } from '@/app/testing/user';
import { DRC_STATE } from '@/config/digitalRailcards';
import { RailcardCodes, Railcards, RailcardTypes } from '@/config/railcards';
import { Routes } from '@/config/routes';
import { setCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { navigationReference } from '@/services/navigation';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import { setAdultQuantity, setRailcard, setRailcards } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import { RailcardAdd } from './RailcardAdd';

const RailcardField = () => {
  const dispatch = useDispatch();
  const { adults, children, railcards } = useSelector(getGeneralTicket);
  // Adds up quantities, not kinds: two of the same railcard count as 2.
  const held = railcards.reduce((sum, { quantity }) => sum + quantity, 0);
  // The leading undefined checks that empty values are skipped. The error needs more railcards
  // than passengers, while increasing already stops when they are equal: 1 railcard for 1
  // passenger is no error, but cannot grow.
  return (
    <RailcardAdd
      values={[undefined, ...railcards]}
      onSelect={(railcard) => dispatch(setRailcard(railcard))}
      showError={held > adults + children}
      disableItemIncrement={held >= adults + children}
    />
  );
};

type Held = Readonly<Record<string, number | undefined>>;

/**
 * Builds the selection from the config, so the keys of held must be railcard codes, and a code
 * with 0 is left out. The customer's digital railcards can be partial because the offer to buy one
 * looks only at their state.
 */
const show = (adults: number, held: Held, ...railcards: Partial<CustomerDRC>[]) => {
  dispatch(setAdultQuantity(adults));
  dispatch(
    setRailcards(
      Railcards.filter(({ code }) => held[code]).map((railcard) => ({
        ...railcard,
        quantity: held[railcard.code] ?? 0,
      })),
    ),
  );
  dispatch(setCustomerDRCs(railcards as CustomerDRC[]));
  return showElement(<RailcardField />);
};
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const open = () => press(/^Tap to add a railcard/);
/**
 * Maps each stored code to its quantity, so a comparison also fails on a railcard that should be
 * gone.
 */
const held = () =>
  Object.fromEntries(
    getGeneralTicket(store.getState()).railcards.map((one) => [one.code, one.quantity]),
  );

const error = () => screen.queryByRole('alert')?.textContent;
const TOO_MANY = 'You cannot have more railcards than passengers';
const { SIXTEEN_TWENTY_FIVE: YOUNG, SENIOR } = RailcardCodes;

// The last column compares the new quantity with the passengers: 2 railcards can grow with 3
// passengers but not with 2. The last case starts with an error, 2 railcards for 1 passenger, and
// shows that decreasing still works and clears it.
test.each([
  {
    passengers: 1,
    before: {},
    pressed: 'Press to add 16-25 Railcard',
    after: { YNG: 1 },
    canGrow: false,
  },
  {
    passengers: 2,
    before: { YNG: 1 },
    pressed: /^Increase number/,
    after: { YNG: 2 },
    canGrow: false,
  },
  {
    passengers: 3,
    before: { YNG: 1 },
    pressed: /^Increase number/,
    after: { YNG: 2 },
    canGrow: true,
  },
  {
    passengers: 1,
    before: { YNG: 2 },
    pressed: /^Decrease number/,
    after: { YNG: 1 },
    canGrow: false,
  },
])(
  '$passengers passengers with $before, after "$pressed"',
  async ({ passengers, before, pressed, after, canGrow }) => {
    await show(passengers, before);
    await open();
    await press(pressed);
    expect(held()).toEqual(after);
    // A held railcard has a counter in place of its add button, so this button exists in the first
    // case too, where the press was on the add button.
    const increase = button(/^Increase number/);
    expect(increase.getAttribute('aria-disabled') !== 'true').toBe(canGrow);
    expect(error()).toBeUndefined();
  },
);

test('one railcard more than passengers can be added, and is an error', async () => {
  await show(1, { [YOUNG]: 1 });
  await open();
  // The limit blocks only the counters of railcards already held. The other add buttons stay
  // enabled, so 1 passenger can get a second railcard, and 2 > 1 shows the error.
  await press('Press to add Senior Railcard');
  expect(held()).toEqual({ [YOUNG]: 1, [SENIOR]: 1 });
  expect(error()).toBe(TOO_MANY);
  // The error does not hold the sheet open, and both railcards stay selected.
  await press('Confirm');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(button('Tap to add a railcard. 16-25 Railcard, Senior Railcard added')).toBeTruthy();
});

test('a railcard with a count of 0 is removed', async () => {
  await show(1, { [YOUNG]: 1 });
  await open();
  await press(/^Decrease number/);
  // An entry left in the store with a quantity of 0 would fail here.
  expect(held()).toEqual({});
  expect(await screen.findByText('16-25 Railcard removed')).toBeTruthy();
  expect(button('Press to add 16-25 Railcard')).toBeTruthy();
});

test('the list has all railcards in order, and the row shows how many were added', async () => {
  await show(1, { [YOUNG]: 2 });
  expect(screen.getByText('16-25 Railcard (2)')).toBeTruthy();
  expect(error()).toBe(TOO_MANY);
  await open();
  // The search is limited to the dialog because the chosen railcards in the row behind it are
  // groups too.
  const lines = within(screen.getByRole('dialog', { name: 'Railcard' })).getAllByRole('group');
  const names = Railcards.map(({ label }) => label);
  // The virtualised list renders the rest when it is scrolled.
  expect(lines.map(({ textContent }) => textContent)).toEqual(names.slice(0, lines.length));
  expect(lines[0]?.getAttribute('aria-label')).toBe(
    `${RailcardTypes.SIXTEEN_TWENTY_FIVE}. 2 added`,
  );
});

// After the name come the feature flag, the customer's digital railcards and whether the offer
// shows. Only an active railcard or a flag that is off hides it.
test.each([
  ['no digital railcard', true, [], true],
  ['an expired one', true, [{ state: DRC_STATE.EXPIRED }], true],
  ['an active one', true, [{ state: DRC_STATE.ACTIVE }], false],
  ['no digital railcards on offer', false, [], false],
])('buying one with %s', async (_case, enableDigitalRailcards, railcards, isOffered) => {
  await show(1, {}, ...railcards);
  // The flag changes after the field has rendered, so act makes sure the field has taken it in
  // before the sheet opens.
  act(() => void dispatch(setFeatureFlags({ features: { enableDigitalRailcards } })));
  await open();
  const offer = screen.queryByRole('button', { name: 'Tap to buy a Digital Railcard' });
  expect(offer !== null).toBe(isOffered);
  if (isOffered) {
    await press('Tap to buy a Digital Railcard');
    // Checks the route that was really reached, so the navigation must be running and not only be
    // called.
    expect(navigationReference.getCurrentRoute()?.params).toMatchObject({
      screen: Routes.MENU,
      params: { screen: Routes.MENU_MAIN, params: { openDRC: true } },
    });
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  }
});
