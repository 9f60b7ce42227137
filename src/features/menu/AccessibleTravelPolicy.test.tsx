/*
 * Opens the screen of the accessibility documents and checks two things: that its links follow the
 * configuration in the store, and that a document that fails to load offers the web page instead.
 * The second test replaces the platform's address functions and fetch, so it needs neither a
 * browser nor a network.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import * as system from '@/platform/system';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch } from '@/store/handle';
import { AccessibleTravelPolicy } from './AccessibleTravelPolicy';

const open = () => openScreen(Routes.ACCESSIBLE_TRAVEL_DOCUMENTS, AccessibleTravelPolicy);
/**
 * Waits inside act, so that the screen has rendered the new configuration before the next check.
 */
const configure = (documents: object) =>
  act(async () => dispatch(setFeatureFlags({ config: { documents } })));
/**
 * Several links have the same text, so the tests tell them apart by their order on the screen.
 */
const links = () => screen.queryAllByRole('link').map(({ textContent }) => textContent);

test('the documents follow the configuration of the back end', async () => {
  const otherVersions = 'Word, large print and audio versions are available here';
  await open();
  expect(links()).toEqual([
    'PDF version',
    'Easy read version',
    otherVersions,
    'PDF version',
    'Easy read version',
    'PDF version',
  ]);

  await configure({
    accessibleDocumentPolicyPdfEasyReadUrl: '',
    accessibleDocumentRollingStockUrl: null,
  });
  // Six links have become four: one easy read version and one PDF are gone, and the rest keep
  // their order.
  expect(links()).toEqual(['PDF version', 'Easy read version', otherVersions, 'PDF version']);
  expect(screen.getByRole('heading', { name: 'Accessibility on our trains' })).toBeTruthy();
});

test('a document that does not load leads to the web page', async () => {
  jest.spyOn(system, 'canOpenAddress').mockResolvedValue(true);
  const openAddress = jest.spyOn(system, 'openAddress').mockResolvedValue();
  // Makes the loading of the document fail, which brings up the apology and the link to the
  // website.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  await open();
  await press('Tap to open the guide to accessibility on our trains', 'link');
  await screen.findByText('Sorry, we couldn’t open the guide to accessibility on our trains.');

  await press('Tap to read this document on our website', 'link');
  // The link only asks first. The address may be opened after the customer has agreed, not before.
  expect(openAddress).not.toHaveBeenCalled();
  await press('Yes, open');
  await waitFor(() =>
    expect(openAddress).toHaveBeenCalledWith(Config.accessibleDocumentFallbackUrl),
  );
});
