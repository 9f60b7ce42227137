import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { DisabilityCardSchemes } from './DisabilityCardSchemes';

const address = 'https://cards.example/priority';
const withoutCards = {
  enablePrioritySchemeCard: false,
  enableJamSchemeCard: false,
  enableSunflowerSchemeCard: false,
};

test('a brand with a web page for the card asks before it leaves the app', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  jest.replaceProperty(Config, 'assistedTravelPriorityCardUrl', address);
  startStore({}, { ...withoutCards, enablePrioritySchemeCard: true });
  await openScreen(Routes.DISABILITY_CARD_SCHEMES, DisabilityCardSchemes);
  await press(/Priority Seat Card/, 'link');
  expect(open).not.toHaveBeenCalled();
  await press(/^Yes/);
  await waitFor(() => expect(`${open.mock.lastCall?.[0]}`).toContain(address));
});

test.each([
  [undefined, 0],
  ['https://help.example', 1],
])('with the support page %s there are %i links to it', async (url, count) => {
  jest.replaceProperty(Config, 'assistedTravelSupportUrl', url);
  startStore({}, { ...withoutCards, enableAssistanceSchemesSupportLink: true });
  await openScreen(Routes.DISABILITY_CARD_SCHEMES, DisabilityCardSchemes);
  expect(screen.queryAllByRole('link')).toHaveLength(count);
});
