import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { Journey } from '@/model/journeyPlan/Journey';
import { aLeg, aStop } from '@/model/journeyPlan/journeyPlanFixtures';
import { createUP3Journey } from './booking/createUP3Journey';
import {
  deleteAccessibilityProfile,
  deleteAssistedBooking,
  getAccessibilityProfile,
  getAssistedBooking,
  getAssistedBookings,
  getTravelAssistPreviousJourneys,
  getUP3Station,
  postAccessibilityProfile,
  postAssistedBooking,
  putAccessibilityProfile,
  putAssistedBooking,
} from './requests';

const backend = startBackend();
const [tonbridge, london] = [{ nlc: '5229' }, { nlc: '5143' }];

const convert = (legs: readonly object[], more: object = {}) =>
  createUP3Journey({ journey: new Journey({ legs }), ...more });

test('a profile and a booking can be saved, changed and ended', async () => {
  const { id, email } = await signIn('tickets@passenger.example');
  const profile = await getAccessibilityProfile(id);
  expect(profile).toMatchObject({ surname: 'Tickner', email });
  await putAccessibilityProfile({ ...profile, town: 'Kent', isWheelchairUser: false });
  const [{ body } = { body: {} }] = backend.received(/^PUT .*profile/);
  expect(Object.keys(body as object)).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/^(id|customerId|email|isWheelchairUser)$/)]),
  );
  await deleteAccessibilityProfile(id, profile?.id ?? '');
  expect(await getAccessibilityProfile(id)).toBeNull();
  await postAccessibilityProfile(id, profile ?? {});

  const legs = [
    aLeg({
      origin: [aStop(tonbridge, '2026-12-31T23:45:00')],
      destination: [aStop(london, '2027-01-01T00:30:00')],
      serviceDetails: { mode: 'Train', trainUid: 'C1' },
    }),
  ];
  const { firstNames: firstName, surname: lastName, ...details } = profile ?? {};
  const made = await postAssistedBooking(id, {
    personalDetails: { ...details, firstName, lastName },
    caseDetails: details,
    journeyDetails: { outwardJourney: (await convert(legs)) ?? [], returnJourney: [] },
  });
  if (!made) {
    throw new Error('The answer holds no booking.');
  }
  expect(made.journeyDetails.outwardJourney[0]).toMatchObject({
    departureDate: '31/12/2026',
    departureHour: '23',
    arrivalDate: '01/01/2027',
  });
  await putAssistedBooking(id, {
    ...made,
    caseDetails: { ...made.caseDetails, contactMethod: 'email' },
  });
  await deleteAssistedBooking(id, made.sysId);
  const [listed] = await getAssistedBookings(id);
  expect(listed).toEqual(await getAssistedBooking(id, made.sysId));
  expect(listed).toMatchObject({
    caseDetails: { contactMethod: 'email' },
    journeyDetails: { outwardJourneyState: 'Cancelled' },
  });
  expect(await getTravelAssistPreviousJourneys(id, '2024-03-05')).toMatchObject([
    { origin: tonbridge, legs: [{ trainUid: 'C1' }] },
  ]);
  expect(backend.received(/previous/)[0]?.query).toEqual({ size: '5', date: '05/03/2024' });
});

test('nothing is asked for without an id', async () => {
  const answers = [
    getAccessibilityProfile(null),
    getAssistedBookings(null),
    getAssistedBooking(1, null),
    getTravelAssistPreviousJourneys(null, ''),
    getUP3Station(''),
  ];
  expect(await Promise.all(answers)).toEqual([null, [], null, null, {}]);
  expect(backend.received()).toEqual([]);
});

test('a leg that cannot be converted is reported', async () => {
  const timed = [aStop(tonbridge, '2026-07-01T10:00:00')];
  const onError = jest.fn();
  backend.faults.add({ path: /location$/, status: 500, times: 1 });
  const legs = [
    aLeg({ origin: timed, destination: timed }),
    aLeg({ origin: [aStop(tonbridge)], destination: timed }),
    aLeg({ origin: timed, destination: [aStop({}, '2026-07-01T11:00:00')] }),
  ];
  expect(await convert(legs, { onError })).toMatchObject([{ arrival: {}, arrivalHour: '11' }]);
  expect(onError.mock.calls).toEqual([[expect.objectContaining({ status: 500 })], ['skip']]);
  expect(await createUP3Journey({ journey: null })).toBeNull();
});
