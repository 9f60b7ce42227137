import { screen } from '@testing-library/react';
import { showInPlanStack } from '@/app/testing/showInPlanStack';
import { PlanOysterInfo } from './PlanOysterInfo';

test.each([
  ['both prices', { oysterPrice: 1230, ticketPrice: 1560 }, true],
  ['a season search', { oysterPrice: 1230, ticketPrice: 1560, isSeason: true }, false],
  ['one price', { oysterPrice: 1230, ticketPrice: 0 }, false],
  ['nothing', undefined, false],
])('prices are compared only when both are known: %s', async (_, params, isCompared) => {
  await showInPlanStack(<PlanOysterInfo route={{ params }} />);
  expect(screen.queryByText(/the pay as you go fare is £12.30/) !== null).toBe(isCompared);
  expect(screen.queryByText('£15.60') !== null).toBe(isCompared);
  expect(
    screen.getAllByRole('link', { name: /^(Use contactless|You can use Oyster)/ }),
  ).toHaveLength(2);
});
