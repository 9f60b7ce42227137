/*
 * Checks which of the two result screens opens for a ticket type and route parameters. The last
 * row shows that a season ticket to reorder outweighs the type 'Single', and the second that empty
 * parameters change nothing.
 */
import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { Routes } from '@/config/routes';
import { setTicketType } from '@/features/planner/journeyPlannerOperations';
import { dispatch } from '@/store/handle';
import { PlanResults } from './PlanResults';

// Each screen is reduced to a word, so only the choice between them is tested.
jest.mock('./PointToPointResults', () => ({ PointToPointResults: () => 'trains' }));
jest.mock('./season/SeasonResults', () => ({ SeasonResults: () => 'season tickets' }));

test.each([
  ['Single', undefined, 'trains'],
  ['Open return', {}, 'trains'],
  ['Season & Flexi', undefined, 'season tickets'],
  ['Single', { reorderSeasonTicket: [] }, 'season tickets'],
])('%s with the parameters %j shows %s', async (ticketType, params, shown) => {
  dispatch(setTicketType(ticketType));
  await openScreen(Routes.PLAN_RESULTS, PlanResults, params);
  expect(screen.getByText(shown)).toBeTruthy();
});
