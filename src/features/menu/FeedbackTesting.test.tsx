import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { storeAskedVersion } from '@/features/rating/ratingRecord';
import { FeedbackTesting } from './FeedbackTesting';

const open = () => openScreen(Routes.FEEDBACK_TESTING, FeedbackTesting);

test.each([
  ['Purchase a ticket', 'TICKET_PURCHASED'],
  ['Submit a PA request', 'PASSENGER_ASSIST_BOOKED'],
  ['Submit a priority card', 'PRIORITY_SEAT_CARD_REQUESTED'],
  ['Force showing modal', 'TICKET_PURCHASED'],
])('"%s" asks, and a no leads to the feedback for %s', async (name, event) => {
  await open();
  await press('Arm the rating data');
  await press(name);
  await press('No, send feedback');
  expect(await waitForScreen(Routes.FEEDBACK_MODAL)).toEqual({ event });
});

test('shows the rating data and what the back end allows', async () => {
  startStore({}, { enableRatingsAndReview: false });
  await storeAskedVersion('1.2.0');
  await open();
  await screen.findByText('1.2.0');
  expect(screen.getByText('false')).toBeTruthy();
  await press('Reset rating data');
  await open();
  await screen.findByText('Never shown');
});
