/*
 * Drives the last step of an assistance booking against a test backend, and checks both what the
 * customer is told and what was really booked. Most tests sign in, open the confirmation alone,
 * add faults and then submit, in this order, as a fault must be there before the request that it
 * is to hit. Where a second try follows, the faults are cleared first, so that its outcome shows
 * what was remembered of the first. One test walks through the whole navigation instead, to see
 * how edited answers travel between the steps.
 */
import { screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { setConnected } from '@/app/testing/setConnected';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { dispatch } from '@/store/handle';
import { makeBooking, makeLeg } from '../assistanceFixtures';
import { setTravelAssistSelectedDay } from '../assistedTravelSlice';
import { convertAssistedBookingFormToProfile } from '../conversions';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { ChoosePoints } from '../steps/ChoosePoints';
import { AssistBookingNavigation } from './AssistBookingNavigation';
import { Confirmation } from './Confirmation';

const backend = startBackend();

const leg = makeLeg(
  ['Tonbridge', '5229', '10:00'],
  ['London Bridge', '5148', '10:24'],
  '02/07/2026',
);
const booking = makeBooking([leg]);
/**
 * Derived from the booking, so what the form sends and what a test puts into the backend agree in
 * everything that the test does not change on purpose.
 */
const profile: AccessibilityProfile = convertAssistedBookingFormToProfile(booking);
const answers = { a11yProfile: profile, outwardJourney: [leg], returnJourney: [] };

/**
 * The app reads `Date.now` and the backend has a clock of its own, so both are set to the same
 * moment. The app's time then stands still until the next call.
 */
const setClock = (now: string) => {
  jest.spyOn(Date, 'now').mockReturnValue(new ServiceTime(now).getTimestamp());
  backend.world.clock.set(now);
};

/**
 * The parameters given here win over the common answers. The screen for choosing the points is
 * registered too, as some tests edit that answer and come back.
 */
const open = (parameters?: object) =>
  openScreen(
    Routes.ASSIST_BOOKING_CONFIRMATION,
    Confirmation,
    { ...answers, ...parameters },
    { screens: { [Routes.ASSIST_BOOKING_CHOOSE_POINTS]: ChoosePoints } },
  );
const submit = () => press(/^Submit/);

test('a booking whose answer is lost is found, and not made twice', async () => {
  const { id } = await signIn('new@passenger.example');
  await open();
  // The backend makes the booking, but the app never hears of it and has to look for it in the
  // customer's list.
  backend.faults.add({ path: /create$/, loseAnswer: true });
  await submit();
  const [made] = await waitFor(() => {
    const bookings = backend.world.assistance.bookedBy(id);
    expect(bookings).toHaveLength(1);
    return bookings;
  });
  // The number can only come from that list, as the answer which carried it was lost.
  expect(await waitForScreen(Routes.ASSIST_BOOKING_SUBMITTED)).toEqual({ sysId: made?.sysId });
});

test('help for other needs on the same train is not taken for a request that was lost', async () => {
  const { id } = await signIn('new@passenger.example');
  // The reason is all that differs from the wanted help. Trains, passenger and place are the same,
  // so a comparison by train alone would take this booking for the new one.
  const caseDetails = { ...booking.caseDetails, reasonForAssistance: ['Elderly' as const] };
  backend.world.assistance.book(id, { ...booking, caseDetails });
  await open();
  backend.faults.add({ path: /create$/, drop: true });
  await submit();
  await findAlert('Error');
  await press('OK');
  backend.faults.clear();
  await submit();
  await waitForScreen(Routes.ASSIST_BOOKING_SUBMITTED);
  // One was there from the start and one comes from the second try. Had the first been mistaken
  // for the request, no error would have appeared and the count would have stayed at one.
  expect(backend.world.assistance.bookedBy(id)).toHaveLength(2);
});

test('the steps below the review know what was changed there', async () => {
  // A day before the journey, so the trains at 10:00 and 10:04 can still be chosen.
  setClock('2026-07-01T08:00:00');
  const saveNothing = async () => {
    await press('no', 'radio');
    return waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION);
  };
  dispatch(setTravelAssistSelectedDay({ selectedDay: '2026-07-02' }));
  const selectedJourney = {
    ...{ origin: leg.departure, destination: leg.arrival },
    ...{ departureHour: '10', departureMinutes: '00' },
  };
  await openScreen(Routes.ASSIST_BOOKING_NAVIGATION, AssistBookingNavigation, {
    screen: Routes.ASSIST_BOOKING_OUTWARD_DETAILS,
    params: { a11yProfile: profile, selectedJourney },
  });
  await press(/^10:00/, 'radio');
  await press(/^Next/);
  await waitForScreen(Routes.ASSIST_BOOKING_RETURN_JOURNEY);
  await press('no', 'radio');
  await waitForScreen(Routes.ASSIST_BOOKING_CONTACT_PREFERENCES);
  // Each of these questions is answered with "no", so the "yes" to the reminder further down is a
  // real change that can be followed.
  for (const question of screen.getAllByRole('radiogroup', {
    name: /reminded|agree|contact you/,
  })) {
    await user.click(within(question).getByRole('radio', { name: 'no' }));
  }
  await press(/^Next/);
  await waitForScreen(Routes.ASSIST_BOOKING_CREATE_PROFILE);
  await saveNothing();

  await press(/^Edit Reason/);
  await press(/^Next/);
  await waitForScreen(Routes.ASSIST_BOOKING_RAMP);
  // Here the "no" answers the question about the ramp, which is why "Mobility Impaired - no ramp"
  // is among the reasons expected below.
  await saveNothing();
  await press('Edit Outward journey');
  await press(/^10:04/, 'radio');
  await press('Save');
  await waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION);
  await press(/^Edit Contact/);
  await user.click(
    within(await screen.findByRole('radiogroup', { name: /reminded/ })).getByRole('radio', {
      name: 'yes',
    }),
  );
  await press('Save');
  await waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION);

  // Back past the profile question to the contact preferences, a step that was filled in before
  // the three edits. Going forward from it must pass on the edited answers, not those it was first
  // given.
  await goBack();
  await goBack();
  await waitForScreen(Routes.ASSIST_BOOKING_CONTACT_PREFERENCES);
  await press(/^Next/);
  await waitForScreen(Routes.ASSIST_BOOKING_CREATE_PROFILE);
  // Each edit leaves one trace: the ramp answer in the reasons, the "yes" to the reminder in
  // `pushNotify`, and the train at 10:04 in the minutes "04".
  expect(await saveNothing()).toMatchObject({
    a11yProfile: {
      reasonForAssistance: ['Visually Impaired', 'Mobility Impaired - no ramp'],
      pushNotify: true,
    },
    outwardJourney: [{ departureMinutes: '04' }],
  });

  // Going back meets the steps in reverse order, one press each, so the edits have left no further
  // screens in between.
  for (const step of [
    Routes.ASSIST_BOOKING_CREATE_PROFILE,
    Routes.ASSIST_BOOKING_CONTACT_PREFERENCES,
    Routes.ASSIST_BOOKING_RETURN_JOURNEY,
    Routes.ASSIST_BOOKING_OUTWARD_DETAILS,
  ]) {
    await goBack();
    await waitForScreen(step);
  }
  // The train that was chosen here first is not taken by another "Next".
  await screen.findByRole('radio', { name: /^10:04/ });
  expect(screen.getByRole('button', { name: /^Next/ })).toHaveProperty('disabled', true);
});

test('while it is unknown whether help is booked, the next try looks before it books', async () => {
  const { id } = await signIn('new@passenger.example');
  await open();
  backend.faults.add({ path: /create$/, loseAnswer: true });
  // This second fault makes the outcome unknown: the booking exists, but the look into the list,
  // which would have found it, fails as well.
  backend.faults.add({ method: 'GET', path: /requests$/, drop: true });
  await submit();
  await findAlert('Error');
  await screen.findByText(/may have been done all the same/);
  await press('OK');
  backend.faults.clear();
  await submit();
  await waitForScreen(Routes.ASSIST_BOOKING_SUBMITTED);
  // The second press finds the booking of the first one in the list. Sending without a look would
  // have made two.
  expect(backend.world.assistance.bookedBy(id)).toHaveLength(1);
});

test('a request that was changed while the first one may have arrived is not sent unasked', async () => {
  const { id } = await signIn('new@passenger.example');
  await open();
  backend.faults.add({ path: /create$/, loseAnswer: true });
  backend.faults.add({ method: 'GET', path: /requests$/, drop: true });
  await submit();
  await findAlert('Error');
  await press('OK');
  backend.faults.clear();
  // With another place of help the request no longer equals the one that may have arrived. A
  // search for it would not find the first booking, and sending would add a second, so the
  // customer is asked.
  await press(/^Edit At which points/);
  await press('Arrival station', 'radio');
  await press('Save');
  await waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION);
  await submit();
  await findAlert('Send the request again?');
  expect(backend.world.assistance.bookedBy(id)).toHaveLength(1);
});

test('the wish to save the answers outlives a change of them', async () => {
  const { id } = await signIn('new@passenger.example');
  await open({ shouldSaveProfile: true });
  await press(/^Edit At which points/);
  await press('Arrival station', 'radio');
  await press('Save');
  await waitForScreen(Routes.ASSIST_BOOKING_CONFIRMATION);
  await submit();
  await waitForScreen(Routes.ASSIST_BOOKING_SUBMITTED);
  // The value is the edited one, so both the wish and the new answer came back from the other
  // screen.
  expect(backend.world.assistance.profileOf(id)?.assistanceLocation).toBe('arrival_station_only');
});

test('a saved profile is not replaced by the answers for one booking', async () => {
  // This customer already has a profile in the test backend, so the wish to save must change
  // nothing.
  const { id } = await signIn('tickets@passenger.example');
  await open({ shouldSaveProfile: true });
  await submit();
  await waitForScreen(Routes.ASSIST_BOOKING_SUBMITTED);
  expect(backend.world.assistance.profileOf(id)?.surname).toBe('Tickner');
});

// The train leaves at 10:00. At 08:30 that is 90 minutes away, so the warning shows; at 07:59 it
// is 121 minutes away, just outside the two hours.
test.each([
  ['2026-07-02T08:30:00', true],
  ['2026-07-02T07:59:00', false],
])('at %s it is %s that the train leaves too soon', async (now, isWarned) => {
  setClock(now);
  await open();
  expect(screen.queryAllByText(/2 hours/)).toHaveLength(isWarned ? 1 : 0);
  expect(screen.getByText('No return')).toBeTruthy();
});

test('a customer whose sign-in expires at the last step books no help as a guest', async () => {
  await signIn('new@passenger.example');
  await open({ shouldSaveProfile: true });
  // Expires only after the form is open, so the app still takes the customer for signed in when
  // they submit.
  backend.world.tokens.expireSignIns();
  await submit();
  await findAlert('Please log in again');
  expect(screen.getAllByRole('alertdialog')).toHaveLength(1);
  // Saving the profile comes first and fails, which must stop the booking before it is sent.
  expect(backend.received(/create$/)).toHaveLength(0);
});

test('no help is booked for a train that has left while the form was open', async () => {
  const { id } = await signIn('new@passenger.example');
  await open();
  // The form was opened before this, so only a check at the time of sending can notice that the
  // 10:00 train has gone.
  setClock('2026-07-02T14:30:00');
  await submit();
  expect((await findAlert('Error')).textContent).toContain('This train has already left');
  expect(backend.world.assistance.bookedBy(id)).toHaveLength(0);
});

test.each([
  ['guest', undefined],
  ['customer', 'new@passenger.example'],
])('without a signal a %s learns that, and the next press sends the request', async (_, email) => {
  if (email) {
    await signIn(email);
  }
  await open({ shouldSaveProfile: true });
  await setConnected(false);
  await submit();
  // The end of the pattern matters: no hint that the request may have arrived is allowed to
  // follow, as nothing was sent. "OK" is optional because the button's label may be part of the
  // text.
  expect((await findAlert('Error')).textContent).toMatch(
    /There was an error with the network(OK)?$/,
  );
  await press('OK');
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await setConnected(true);
  await submit();
  await waitForScreen(Routes.ASSIST_BOOKING_SUBMITTED);
});
