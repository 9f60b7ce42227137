/*
 * Tests the grouping by itself, then the whole screen against a test backend with a chosen answer.
 * The screen cases sign in first, because the history is requested only with a customer id, and
 * set the answer before opening the screen, so that the first load meets it.
 */
import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { Routes } from '@/config/routes';
import { groupJourneyHistoryByDate } from './groupJourneyHistoryByDate';
import { JourneyHistory } from './JourneyHistory';
import type { SmartcardJourneyHistoryEvent } from './useSmartcardJourneyHistory';

const backend = startBackend();
/**
 * Matches the end of the path, whatever customer id comes before it.
 */
const PATH = /smartcard\/journeys$/;

const touch = (dateTime: string, isIn = false): SmartcardJourneyHistoryEvent => ({
  dateTime,
  type: isIn ? 'Journey record - Check in' : 'Journey record - Check out',
  attributes: { LocationName: 'ST PANCRAS INTERNATIONAL' },
});

test('days follow the order of the touches, each from morning to evening', () => {
  // The touches of 22 March are not neighbours, so the second has to join a day already begun; "no
  // time" must drop out without starting a day.
  const days = groupJourneyHistoryByDate(
    [
      '2024-03-31T23:30:00Z',
      '2024-03-22T18:05:00Z',
      '2024-03-11T09:10:00Z',
      '2024-03-22T17:40:00Z',
      'no time',
      '2024-03-03T08:30:00Z',
    ].map((time) => touch(time)),
  );
  // A day keeps the place of its first touch and later ones go in front: 18:05 is read before
  // 17:40 but stands after it.
  expect(days.map(({ date, items }) => [date, ...items.map(({ dateTime }) => dateTime)])).toEqual([
    // London is an hour ahead by then.
    ['1st April 2024', '2024-03-31T23:30:00Z'],
    ['22nd March 2024', '2024-03-22T17:40:00Z', '2024-03-22T18:05:00Z'],
    ['11th March 2024', '2024-03-11T09:10:00Z'],
    ['3rd March 2024', '2024-03-03T08:30:00Z'],
  ]);
});

const information = 'Your journey details are available for a maximum of 8 weeks.';

// The touch of type "?" has no attributes and must still appear, as a touch out. A body without a
// list reads as an empty history.
test.each<{ answer: object; shows: string[] }>([
  {
    answer: {
      status: 200,
      body: [touch('2024-07-01T07:00:00Z', true), { dateTime: '2024-07-01T06:00:00Z', type: '?' }],
    },
    shows: [
      information,
      '1st July 2024',
      '08:00',
      'Touch in',
      'St Pancras International',
      '07:00',
      'Touch out',
    ],
  },
  { answer: { status: 200, body: {} }, shows: ['There are no journeys to display.'] },
  { answer: { status: 500 }, shows: [/^The was an error loading your Journey history/.source] },
])('for $answer it shows $shows', async ({ answer, shows }) => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ path: PATH, ...answer });
  await openScreen(Routes.JOURNEY_HISTORY, JourneyHistory);
  for (const text of shows) {
    // Waits until loading is over, and throws unless exactly one element matches; part of its text
    // is enough.
    await screen.findByText(new RegExp(text));
  }
});
