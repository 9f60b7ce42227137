/*
 * Renders the step-free display through the app's test helpers and checks its text for several
 * coverage values, then opens the legend and checks which paragraph about booking help the feature
 * flags bring up.
 */
import { screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { StepFree } from './StepFree';

test.each([
  ['wholeStation', 'Step-free access. '],
  ['partialStation', 'Some step-free access. '],
  ['noPartOfStation', 'No step-free access. '],
  ['someday', 'No step-free access. '],
])('a coverage of %s reads "%s"', async (coverage, text) => {
  await showElement(<StepFree accessCoverage={coverage} showDescription />);
  // The default normalizer trims the rendered text, so the blank at the end of each label would
  // never match; the identity function keeps it.
  expect(screen.getByText(text, { normalizer: (given) => given })).toBeTruthy();
  await showElement(<StepFree accessCoverage={coverage} showDescription collapsible />);
  expect(screen.queryByText('More info')).toBeNull();
});

const booking = /^If you need help on your journey/;
const channels = /^If you require assistance on your journey/;

test.each([
  [true, true, true, booking],
  [false, false, true, channels],
  [true, false, true, undefined],
])('the legend tells how to book help: %s %s %s', async (booked, native, info, text) => {
  startStore(
    {},
    {
      enablePassengerAssist: booked,
      enableNativePassengerAssist: native,
      enablePassengerAssistInfo: info,
    },
  );
  await showElement(<StepFree accessCoverage="wholeStation" showDescription />);
  await press('Step-free access', 'link');
  // Waits for the legend itself, since the next check could otherwise find neither paragraph
  // simply because nothing has opened yet.
  await screen.findByText(/^Category C station/);
  // Collects the paragraphs on screen, so it proves both that the expected one is there and that
  // the other is not. With `undefined`, neither may appear.
  expect([booking, channels].filter((one) => screen.queryByText(one))).toEqual(text ? [text] : []);
  if (text === booking) {
    await press('Passenger Assist form', 'link');
    await waitForScreen(Routes.ASSISTED_TRAVEL);
    await waitFor(() => expect(screen.queryByText(/^Category C station/)).toBeNull());
  }
});
