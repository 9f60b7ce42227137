import { screen } from '@testing-library/react';
import { useContext } from 'react';
import { Text } from 'react-native';
import { showInPlanStack } from '@/app/testing/showInPlanStack';
import { aFare, aJourney, aReturnFare, aService } from '@/model/journeyPlan/journeyPlanFixtures';
import { Search } from '@/model/journeyPlan/Search';
import { PointToPointContext } from '../search/PointToPointContext';
import { OtherFares } from './OtherFares';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-07-01T09:00:00+01:00'), advanceTimers: true });
});
afterEach(() => {
  jest.useRealTimers();
});

const service = aService({
  fares: {
    singles: [aFare({ totalPrice: 825, originalTotalPrice: 1250 })],
    returns: [aReturnFare()],
  },
});
const page = (parameters: object = {}) => (
  <OtherFares route={{ params: { service, fares: service.fares, ...parameters } }} />
);
const single = 'Anytime Day Single. . Discounted price £8.25, original price £12.50.';

test('a single is ordered once, on the fare that was pressed', async () => {
  const { press, order, chosen } = await showInPlanStack(page());
  expect(screen.getByRole('button', { name: `${single} Tap to add to basket.` })).toBeTruthy();
  await press(/^Anytime Day Return\./);
  await press(/^Anytime Day Return\./);
  expect(order).toHaveBeenCalledTimes(1);
  expect(chosen().outboundService).toMatchObject({
    fare: { totalPrice: 2200 },
    journey: service.journey,
  });
});

test('a double press on the outward fare does not order it for the return journey', async () => {
  const { press, order, chosen, state } = await showInPlanStack(
    page({ cheapestInwardPrice: 900 }),
    { isReturn: true },
  );
  const name = `${single} Total price for both journeys £17.25. Tap to add to basket.`;
  await press(name);
  await press(name);
  expect(state()).toEqual({ return: 'inwardServicesReady' });
  expect(chosen().outboundService?.fare?.totalPrice).toBe(825);
  expect(order).not.toHaveBeenCalled();
});

test('the return journey is offered with single fares only', async () => {
  const selectedOutwardFare = aFare();
  const { press, order, chosen } = await showInPlanStack(page({ selectedOutwardFare }), {
    isReturn: true,
    outboundService: { fare: selectedOutwardFare, journey: aJourney() },
  });
  expect(screen.queryByRole('button', { name: /Return/ })).toBeNull();
  expect(screen.getByText('Total £20.75')).toBeTruthy();
  await press(/^Anytime Day Single/);
  expect(order).toHaveBeenCalledTimes(1);
  expect(chosen().returnService).toMatchObject({ fare: { totalPrice: 825 } });
});

test('first class may have no fares', async () => {
  const { press } = await showInPlanStack(page());
  await press(/^First class/);
  expect(screen.getByText('There are no First class tickets for this service')).toBeTruthy();
});

const SearchAnew = () => {
  const { pointToPointService } = useContext(PointToPointContext);
  const search = () => {
    pointToPointService?.send({ type: 'RESET_TICKET_TYPE' });
    pointToPointService?.send({ type: 'SINGLE_SERVICES_REQUESTED', search: new Search() });
  };
  return <Text role="button" aria-label="Search anew" onPress={search} />;
};

test.each([
  ['10:01', undefined, 'the train has left'],
  ['09:00', 'Search anew', 'the list was searched anew'],
])('at %s, after %j, nothing is sold from here: %s', async (time, before, _why) => {
  const { press, order } = await showInPlanStack(
    <>
      {page()}
      <SearchAnew />
    </>,
  );
  jest.setSystemTime(new Date(`2026-07-01T${time}:00+01:00`));
  if (before) {
    await press(before);
  }
  const fare = /^Anytime Day Return\./;
  await screen.findByRole('button', { name: fare });
  await press(fare);
  expect(order).not.toHaveBeenCalled();
});
