/*
 * Runs the edit screen against a real store and checks that a row stays after unpinning, that the
 * offer to pin another journey follows the limit, and that repinning can be refused. Rows are
 * found by their accessible label, which ends in the pinned state.
 */
import { act, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { dispatch, store } from '@/store/handle';
import { addCommonJourney } from '../commonJourneysWidgetSlice';
import { getPinnedCommonJourneys } from '../selectors';
import { EditCommonJourneys } from './EditCommonJourneys';

startBackend();

/**
 * The codes are the first three letters: ASH, BEX and CRA.
 */
const [a, b, c] = ['Ashford', 'Bexley', 'Crayford'].map((name) => ({
  name,
  crs: name.slice(0, 3).toUpperCase(),
  nlc: name,
})) as [object, object, object];
const pinned = () => getPinnedCommonJourneys(store.getState());

test('a journey can be unpinned and pinned again, unless it would be there twice', async () => {
  // Two journeys fill a limit of two, so the button is absent until one is unpinned.
  jest.replaceProperty(Config, 'maxPinCommonJourneys', 2);
  const commonJourneys = [
    { from: a, to: b, directOnly: true, kelvoraOnly: true },
    { from: b, to: c },
  ];
  startStore({ commonJourneysWidget: { pinnedCommonJourneys: commonJourneys } });
  await openScreen(Routes.HOME_COMMON_JOURNEYS_EDIT, EditCommonJourneys, { commonJourneys });
  expect(screen.queryByText('Pin another journey')).toBeNull();
  expect(screen.getByText('Kelvora services only')).toBeTruthy();

  await press(/from Ashford to Bexley.* is pinned/);
  expect(await screen.findByText('Pin another journey')).toBeTruthy();
  await press(/from Ashford to Bexley.* is unpinned/);
  // The repinned journey comes last, so the order is now the reverse of the start.
  expect(pinned()).toEqual([commonJourneys[1], commonJourneys[0]]);

  await press(/from Ashford to Bexley.* is pinned/);
  // The opposite direction is added while Ashford to Bexley is unpinned. The press that follows
  // must leave that row unpinned.
  await act(async () => {
    dispatch(addCommonJourney({ from: b, to: a }, true));
  });
  await press(/from Ashford to Bexley.* is unpinned/);
  expect(screen.getByRole('button', { name: /from Ashford to Bexley.* is unpinned/ })).toBeTruthy();
});
