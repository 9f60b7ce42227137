import { render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createAppStore } from '@/app/store';
import { setTicketType } from '@/features/planner/journeyPlannerOperations';
import { PlanResults } from './PlanResults';

jest.mock('./PointToPointResults', () => ({ PointToPointResults: () => 'trains' }));
jest.mock('./season/SeasonResults', () => ({ SeasonResults: () => 'season tickets' }));

test.each([
  ['Single', undefined, 'trains'],
  ['Open return', {}, 'trains'],
  ['Season & Flexi', undefined, 'season tickets'],
  ['Single', { reorderSeasonTicket: [] }, 'season tickets'],
])('%s with the parameters %j shows %s', (ticketType, params, shown) => {
  const store = createAppStore();
  store.dispatch(setTicketType(ticketType));
  const props = { route: { params }, navigation: {} } as unknown as ComponentProps<
    typeof PlanResults
  >;
  render(
    <Provider store={store}>
      <PlanResults {...props} />
    </Provider>,
  );
  expect(screen.getByText(shown)).toBeTruthy();
});
