/*
 * Tests the station search as a customer meets it, through roles, spoken names and visible texts.
 * One test back end serves the whole file, and single tests add faults to it by path. `open`
 * renders the modal, opens the search and returns a spy for the selection; `button` and `rows`
 * then find things in the list. The last test covers the form field built on the same modal. A
 * changed label or message can therefore fail a test although the logic is the same.
 */
import { screen, waitFor, within } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, user } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { SelectStationModal } from './SelectStationModal';
import { StationPicker } from './StationPicker';

/**
 * Faults added to it change the answer for one path: they delay it, drop the request or replace
 * the body.
 */
const backend = startBackend();

/** Puts the phone in York, or refuses to tell its position. */
const setPosition = (isGranted: boolean) => {
  // Answers at once, within the call, through one of the two callbacks. Code 1 is the Geolocation
  // API's code for a denied permission.
  const getCurrentPosition = (
    onPosition: (position: object) => void,
    onError: (e: object) => void,
  ) =>
    isGranted
      ? onPosition({ coords: { latitude: 53.958, longitude: -1.093, accuracy: 5 } })
      : onError({ code: 1, message: 'User denied Geolocation' });
  // Without `configurable`, a second call of `setPosition` in this file would throw, since the
  // property could not be defined again.
  Object.defineProperty(navigator, 'geolocation', {
    configurable: true,
    value: { getCurrentPosition },
  });
};

/**
 * The props are spread last, so a test can override the defaults. One that passes its own
 * `onSelectStation` gets back a spy that is not called.
 */
const open = async (props: Partial<ComponentProps<typeof SelectStationModal>> = {}) => {
  const onSelectStation = jest.fn();
  await showElement(
    <SelectStationModal searchButtonSRLabel="From" onSelectStation={onSelectStation} {...props}>
      <Text>From</Text>
    </SelectStationModal>,
  );
  const openSearch = () => press('From', 'link');
  await openSearch();
  return { onSelectStation, openSearch };
};

/**
 * Waits for the button to appear, so it also serves to wait for an answer.
 */
const button = (name: RegExp | string) => screen.findByRole('button', { name });
/**
 * Does not wait: it reads the rows that are there now, so wait for something else first if they
 * are still to come. Rows are found by their spoken name, but the result holds their visible text,
 * name and code run together as in 'HaverfordwestHVF'.
 */
const rows = () =>
  screen.queryAllByRole('button', { name: /tap to select/ }).map((row) => row.textContent);

test('a station found by name can be selected, and is offered next time', async () => {
  const { onSelectStation, openSearch } = await open();
  // The field gets the focus shortly after the page is shown, and `user.keyboard` types into
  // whatever has the focus. Without this wait the first letters could be lost.
  await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('textbox')));
  // The name is typed in two parts, 'ha' and 'verfordwest', to check in between that two letters
  // still leave the suggestions in place.
  await user.keyboard('ha');
  expect(screen.getByText('Nearest stations')).toBeTruthy();

  await user.keyboard('verfordwest');
  await user.click(await button('Haverfordwest, 1 of 1, tap to select'));
  // `via` and `avoid` are added at the press. Without the toggle the station counts as one to
  // travel via.
  expect(onSelectStation).toHaveBeenCalledWith(
    expect.objectContaining({ crs: 'HVF', operator: 'AW', via: true, avoid: false }),
  );
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  await openSearch();
  expect(await screen.findByText('Recent stations')).toBeTruthy();
  // The press above also stored the station as a recent one, which is why it is listed here before
  // anything is typed.
  expect(rows()).toEqual(['HaverfordwestHVF']);
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
});

test('the number of stations found is announced', async () => {
  await open();
  await user.type(screen.getByRole('textbox'), 'haverfordwest');
  // The text is set a second after the results come to rest, so it has to be waited for.
  expect(await screen.findByText('1 result found')).toBeTruthy();
});

test('Enter moves the focus from the search field to the first station', async () => {
  await open();
  await user.type(screen.getByRole('textbox'), 'haverfordwest');
  // The row must be there before Enter is pressed, as there is nothing to move the focus to until
  // then.
  const row = await button(/Haverfordwest/);
  await user.keyboard('{Enter}');
  expect(document.activeElement).toBe(row);
});

test('typing on filters the results before the back end responds', async () => {
  await open();
  await user.type(screen.getByRole('textbox'), 'haver');
  await button(/Haverfordwest/);
  // Added after the first answer has arrived, so that just the next request is slow. `rows` does
  // not wait, so the check below can pass only if the stations already held are filtered for
  // 'haverf' on the spot.
  backend.faults.add({ path: '/config/stations', delayMs: 400 });
  await user.keyboard('f');
  expect(rows()).toEqual(['HaverfordwestHVF']);
});

test('the nearest stations are offered', async () => {
  setPosition(true);
  await open();
  await user.click(await button(/nearest to your location/));
  // 'York, 1 of 5' is the first row, index 0 plus 1, in a list of five.
  await button('York, 1 of 5, tap to select');
  // Once the position is known, the button gives way to the stations.
  expect(screen.queryByRole('button', { name: /nearest to your location/ })).toBeNull();
});

test('without permission for the position an alert explains how to allow it, and the customer can retry', async () => {
  setPosition(false);
  await open();
  await user.click(await button(/nearest to your location/));
  const alert = await screen.findByRole('dialog', { name: 'Location is not provided' });
  // Looked up within the alert, because the search behind it is a dialog too.
  await user.click(within(alert).getByRole('button', { name: 'Cancel' }));
  await waitFor(() => expect(screen.queryByText('Location is not provided')).toBeNull());
  expect(await button(/nearest to your location/)).toBeTruthy();
});

// Both cases drop the station request. The second also drops the probe at '/generate_204', and
// that alone turns the message from a failed load into a missing connection.
test.each([
  ['a poor connection', undefined, /something went wrong while loading/],
  ['no connection', { path: '/generate_204', drop: true }, /You seem to be offline/],
])('%s is shown instead of stations', async (_what, probe, text) => {
  jest.replaceProperty(Config, 'stationRequestTimeout', 1000);
  backend.faults.add({ path: '/config/stations', drop: true });
  if (probe) backend.faults.add(probe);
  await open();
  await user.type(screen.getByRole('textbox'), 'york');
  expect(await screen.findByText(text)).toBeTruthy();
  expect(rows()).toEqual([]);
  // The heading shows that the suggestions are still in place: a failed search leaves `results`
  // undefined and does not count as an empty result.
  expect(screen.getByText('Nearest stations')).toBeTruthy();
});

// A body of null and a null `result` both have to be read as an empty list, not as a failed
// request.
test.each([null, { result: null }])('no match, answered with %j, is no failure', async (body) => {
  await open();
  backend.faults.add({ path: '/config/stations', body });
  await user.type(screen.getByRole('textbox'), 'qqq');
  await screen.findByText(/couldn't find any stations/);
  expect(screen.queryByText(/offline/)).toBeNull();
});

test('the toggle selects a station to avoid', async () => {
  const { onSelectStation } = await open({
    showViaAvoidToggle: true,
    viaAvoidToggleLabelLeft: 'Via',
    viaAvoidToggleLabelRight: 'Avoid',
  });
  await user.click(await button('Avoid, Unselected'));
  // The field's spoken label follows the toggle, so finding it under a name that starts with
  // 'Avoid' also checks that the choice has arrived.
  await user.type(screen.getByRole('textbox', { name: /^Avoid/ }), 'haverfordwest');
  await user.click(await button(/Haverfordwest/));
  expect(onSelectStation.mock.calls[0][0]).toMatchObject({ via: false, avoid: true });
});

/**
 * Gives 'Park 0' to 'Park 17'. The search for 'park 1' below matches 'Park 1' and 'Park 10' to
 * 'Park 17', so 1 + 8 = 9 rows.
 */
const fixed = Array.from({ length: 18 }, (_, index) => ({
  name: `Park ${index}`,
  crs: `P${index}`,
  nlc: `${index}`,
}));

test('hardcoded stations are searched without the back end', async () => {
  await open({ hardcodedStations: fixed });
  // With hardcoded stations the results are an empty list before any text is typed, not undefined.
  // So the text for no match shows, and the suggestions do not.
  expect(screen.getByText(/couldn't find any/)).toBeTruthy();
  await user.type(screen.getByRole('textbox'), 'park 1');
  expect(rows()).toHaveLength(9);
  expect(screen.queryByText('Nearest stations')).toBeNull();
});

test('hardcoded stations can be listed without a search', async () => {
  // Twelve stations stay below the 15 rows that the list renders at first, so each has its row
  // without scrolling.
  await open({ hardcodedStations: fixed.slice(0, 12), previewHardcodedStations: true });
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(rows()).toHaveLength(12);
});

// The cases follow the order in which the spoken name is chosen: label with value or placeholder,
// then a label given as text, then the value with a message. In the second case `StationPicker`
// makes 'Home station, Choose one' and the modal adds 'required'.
test.each([
  [{ value: 'York' }, 'Home station, York'],
  [{ placeholder: 'Choose one', required: true }, 'Home station, Choose one required'],
  [{ value: 'York', searchButtonSRLabel: 'Change York' }, 'Change York'],
  [
    { value: 'York', searchButtonSRLabelKey: 'stationPicker.search.arrival.sr' as const },
    'York. Tap to search for arrival station',
  ],
])('a form field with %j is announced as "%s"', async (props, name) => {
  await showElement(<StationPicker label="Home station" onSelectStation={() => {}} {...props} />);
  expect(screen.getByRole('link', { name })).toBeTruthy();
});
