import { requireStation } from '../backend/world/stations';
import { makeBooking, makeLeg } from '../src/features/assistedTravel/assistanceFixtures';
import { assemble } from '../src/model/build';
import type { LegStop } from '../src/model/journeyPlan/Leg';
import { Services } from '../src/model/journeyPlan/Services';
import { expect, type RunningApp, test } from './journey';
import { startClock } from './planner';
import { pressBy, waysToPress } from './pressBy';

const customerId = 100002;

/** Finds a train as the planner offers it, and makes it a leg of a booking. */
const findLeg = async ({ backend }: RunningApp, from: string, to: string, time: string) => {
  const [origin, destination] = [requireStation(from), requireStation(to)];
  const answer = await fetch(`${backend.url}/jp/journey-plan`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      'x-access-token': 'dev-access-token',
      'x-brand-id': 'kelvora',
    },
    body: JSON.stringify({
      origin: origin.nlc,
      destination: destination.nlc,
      outward: {
        rangeStart: time,
        rangeEnd: `${time.slice(0, 11)}23:00:00`,
        arriveDepart: 'Depart',
      },
      openReturn: false,
      adults: 1,
      children: 0,
      disableGroupSavings: true,
      numJourneys: 5,
      doRealTime: false,
    }),
  });
  const { result, links } = await answer.json();
  const { outward } = new Services({ result: assemble(result, links) as object });
  const leg = outward.find(({ journey }) => journey.isSingleLeg())?.journey.getFirstLeg();
  const clockOf = (stop?: LegStop) => `${stop?.time?.scheduledTime}`.slice(11, 16);
  return makeLeg(
    [origin.name, origin.nlc, clockOf(leg?.origin[0])],
    [destination.name, destination.nlc, clockOf(leg?.destination[0])],
    time.slice(0, 10).split('-').reverse().join('/'),
    leg?.serviceDetails?.trainUid,
  );
};

for (const means of waysToPress) {
  test(`help is booked from an earlier journey, moved to another train and cancelled, by ${means}`, async ({
    app,
  }) => {
    test.slow(means === 'keyboard', 'Each control is reached with the Tab key.');
    const { page, backend } = app;
    const press = pressBy(means, page);
    const getBooking = () => backend.world.assistance.bookedBy(customerId)[0];

    await startClock(app, '2026-07-01T07:30:00');
    const there = await findLeg(app, 'TON', 'LBG', '2026-06-30T10:00:00');
    const back = await findLeg(app, 'LBG', 'TON', '2026-06-30T16:00:00');
    backend.world.assistance.book(customerId, makeBooking([there], [back]));
    await app.signIn();
    await page.getByRole('menuitem', { name: /Menu/ }).click();
    await press(/^Passenger Assist/);

    await press('Book Passenger Assist');
    await press('Tap to book with your accessibility profile');
    await press(/^Tomorrow/);
    await expect(page.getByText('2 July 2026')).toBeVisible();
    await app.checkAccessibility();
    await app.screenshot('previousJourneys');
    await press(/Tonbridge.*London Bridge/);
    await press('yes');
    await press(/^Tomorrow/);
    await press(/London Bridge.*Tonbridge/);
    await press('no', page.getByRole('radiogroup', { name: /after your journey/ }));
    await press('Next');
    await press('Submit passenger assist request');
    await press('Tap to view your booked assistance');
    expect(getBooking()?.journeyDetails).toMatchObject({
      outwardJourney: [{ ...there, departureDate: '02/07/2026', arrivalDate: '02/07/2026' }],
      returnJourney: [{ ...back, departureDate: '02/07/2026', arrivalDate: '02/07/2026' }],
    });

    await press('Amend request');
    await press('Edit Outward journey');
    await press(/to London Bridge/);
    await app.checkAccessibility();
    await app.screenshot('otherTrain');
    await press('Save outward details');
    await expect(page.getByText('Amend your Passenger Assist request')).toBeVisible();
    expect(getBooking()?.journeyDetails.outwardJourney[0]?.trainUid).not.toBe(there.trainUid);

    await press(/^Edit At which points/);
    await press('Arrival station');
    await press('Save assistance points');
    await expect(page.getByText('Arrival station only').last()).toBeVisible();
    expect(getBooking()?.caseDetails.assistanceLocation).toBe('arrival_station_only');

    await press('Navigate back');
    await press('Cancel your assisted travel request');
    await press('Yes, cancel');
    await press('OK');
    await expect(page.getByRole('heading', { name: 'Booked Assistance' })).toBeVisible();
    await expect(page.getByText('Cancelled', { exact: true })).toBeVisible();
    expect(getBooking()?.isCancelled).toBe(true);
  });
}
