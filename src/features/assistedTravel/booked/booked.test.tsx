/*
 * Tests how booked assistance is shown, cancelled and amended, by driving the real screens against
 * a back end that runs in the same process. A test signs in, places a booking directly in the back
 * end's world, opens a screen and then presses what a customer would press. Faults that drop,
 * delay or refuse requests are added at the moment they should strike. The outcome is checked on
 * the screen, in the requests received and in the stored booking.
 */
import { CommonActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { setConnected } from '@/app/testing/setConnected';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, type RouteName, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { navigationReference } from '@/services/navigation';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';
import { EditAssistRequest } from '../amendment/EditAssistRequest';
import { EditOutwardDetails } from '../amendment/EditOutwardDetails';
import { makeBooking, makeLeg } from '../assistanceFixtures';
import { AssistedTravel } from '../home/AssistedTravel';
import { AssistRequest } from './AssistRequest';
import { AssistRequests } from './AssistRequests';

const backend = startBackend();

// The time stands still, a day before the trains of the bookings below, so that these can still be
// changed.
beforeEach(() => {
  const now = '2026-07-01T08:00:00';
  jest.spyOn(Date, 'now').mockReturnValue(new ServiceTime(now).getTimestamp());
  // The back end runs in the same process, by the same clock.
  backend.world.clock.set(now);
});

/**
 * Declared constant so that the pair keeps its length and can be spread into makeLeg, ahead of the
 * time.
 */
const tonbridge = ['Tonbridge', '5229'] as const;
const londonBridge = ['London Bridge', '5148'] as const;
/**
 * Arrives at 10:24, and the return leaves at 10:55 on the same day. The tests that choose another
 * train depend on this gap.
 */
const there = makeLeg([...tonbridge, '10:00'], [...londonBridge, '10:24'], '02/07/2026');
const back = makeLeg([...londonBridge, '10:55'], [...tonbridge, '11:20'], '02/07/2026');

/**
 * Places the booking without going through the screens. What it returns is the back end's own
 * object: tests read later changes from it, and can change it to act as another device.
 */
const book = async () => {
  const { id } = await signIn('new@passenger.example');
  return backend.world.assistance.book(id, makeBooking([there], [back]));
};

/**
 * The save handler that an edit screen receives among its route parameters.
 */
type Save = (...answers: readonly string[]) => Promise<unknown>;

/**
 * The list is registered as well, because the request screen leads there after a cancellation or
 * without a sysId.
 */
const openRequest = (sysId?: string) =>
  openScreen(
    Routes.ASSIST_BOOKING_REQUEST,
    AssistRequest,
    { sysId },
    { screens: { [Routes.ASSIST_BOOKING_REQUESTS]: AssistRequests } },
  );

/**
 * Presses the button and then agrees to the question; the first press alone cancels nothing.
 */
const cancel = async () => {
  await press('Cancel your assisted travel request');
  await press('Yes, cancel');
};

test('a cancellation whose answer is lost is looked up, and shows in the list', async () => {
  const booking = await book();
  await openRequest(booking.sysId);
  backend.faults.add({ path: /cancel$/, loseAnswer: true });
  await cancel();
  await screen.findByText('Your Passenger Assist request has been cancelled');
  await press('OK');
  await waitForScreen(Routes.ASSIST_BOOKING_REQUESTS);
  await screen.findByText('Cancelled');
  // One request only: the app has to find out by reading what became of it, not by sending it
  // again.
  expect(backend.received(/^PUT .*cancel$/)).toHaveLength(1);
});

test('an accepted cancellation counts although nothing can be read after it', async () => {
  const booking = await book();
  await openRequest(booking.sysId);
  await screen.findByText('Pending');
  backend.faults.add({ method: 'GET', path: /assisted-travel/, drop: true });
  await cancel();
  await screen.findByText('Your Passenger Assist request has been cancelled');
  // Read at once, without waiting: the new status has to be there by the time the confirmation is.
  expect(screen.getByText('Cancelled')).toBeTruthy();
});

// A refusal is a definite answer, so a plain error will do. A dropped request leaves open whether
// the cancellation was made, so the text has to send the customer to look.
test.each([
  ['refused', { path: /assist-\d+/, status: 404 }, 'There was an unknown error'],
  [
    'unknown',
    { path: /assist-\d+/, drop: true },
    'There was an error with the network. It may have been done all the same. Please look at your booked assistance before you travel.',
  ],
])('a cancellation that is %s can be tried again', async (_, fault, text) => {
  const booking = await book();
  await openRequest(booking.sysId);
  // The booking must have been read before the fault is added, since the fault also matches the
  // reading of it.
  await screen.findByText('Pending');
  backend.faults.add(fault);
  await cancel();
  await findAlert('Error');
  screen.getByText(text);
  await press('OK');
  backend.faults.clear();
  await cancel();
  await screen.findByText('Your Passenger Assist request has been cancelled');
  expect(booking.isCancelled).toBe(true);
});

// The question is opened for the first booking and left unanswered while the second takes its
// place. It has to vanish, or agreeing would seem to concern a booking that the customer was not
// asked about.
test('a question about one booking is not answered for another, which a message opens', async () => {
  const { id } = await signIn('new@passenger.example');
  const first = backend.world.assistance.book(id, makeBooking([there]));
  const second = backend.world.assistance.book(id, makeBooking([back]));
  // Navigating to the route that is already on top changes its parameters instead of adding a
  // screen, so it is the key on sysId that makes the component start anew.
  const open = ({ sysId }: { sysId: string }) =>
    act(async () =>
      navigationReference.dispatch(
        CommonActions.navigate(Routes.ASSIST_BOOKING_REQUEST, { sysId }),
      ),
    );
  await openRequest(second.sysId);
  await screen.findByText(second.number);
  await open(first);
  await screen.findByText(first.number);
  await press('Cancel your assisted travel request');
  await screen.findByRole('button', { name: 'Yes, cancel' });
  await open(second);
  await screen.findByText(second.number);
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Yes, cancel' })).toBeNull());
});

test('a sign-in that has expired is asked for again before a cancellation', async () => {
  const { sysId } = await book();
  await openRequest(sysId);
  await screen.findByText('Pending');
  // Only now, after the booking has been read, so that the cancellation is what meets the expired
  // sign-in.
  backend.world.tokens.expireSignIns();
  await cancel();
  await findAlert('Please log in again');
});

/** The change is made, but its answer is lost, and so are the next reads: all of them, or so many. */
const loseOutcome = async (change: RegExp, save: () => Promise<unknown>, times?: number) => {
  // The delay leaves time to add the read fault below after the change has arrived but before its
  // answer is lost. Added any earlier, that fault could also hit reads that come before the
  // change.
  backend.faults.add({ path: change, loseAnswer: true, delayMs: 50 });
  await save();
  await waitFor(() => expect(backend.received(change)).toHaveLength(1));
  backend.faults.add({ method: 'GET', path: /travel-assist/, drop: true, times });
  expect((await findAlert('Error')).textContent).toContain('look at your booked assistance');
  await press('OK');
};

// The list lies below the edit screen, which lies below the choice of trains. Going back step by
// step shows that both screens learn of the new train, although the reads right after the change
// had failed.
test('a train changed without an answer shows wherever the customer looks for it', async () => {
  const { sysId } = await book();
  await openScreen(
    Routes.EDIT_ASSIST_BOOKING,
    EditAssistRequest,
    { sysId },
    {
      below: [Routes.ASSIST_BOOKING_REQUESTS],
      screens: {
        [Routes.ASSIST_BOOKING_REQUESTS]: AssistRequests,
        [Routes.EDIT_ASSIST_BOOKING_OUTWARD]: EditOutwardDetails,
      },
    },
  );
  await press('Edit Outward journey');
  await press(/^10:04/, 'radio');
  await loseOutcome(/update$/, () => press('Save outward details'));
  await goBack();
  // Several mounted screens may show this note at once, hence the search for all of them.
  await screen.findAllByText(/This may be out of date/);
  backend.faults.clear();
  await press('Try again');
  await screen.findByText(/10:04/);
  await goBack();
  await screen.findByText(/at 10:04/);
});

// Only one read is lost here, so a later one succeeds without the customer asking for it. The
// amend button must go as well, since the booking is no longer open.
test('a booking cancelled without an answer is read again', async () => {
  const { sysId } = await book();
  await openRequest(sysId);
  await loseOutcome(/cancel$/, cancel, 1);
  await screen.findByText('Cancelled');
  expect(screen.queryByRole('button', { name: 'Amend request' })).toBeNull();
});

// The first and the last attempt are both made offline and differ only in what went before. The
// dropped one in between may have reached the back end, so from then on the app can no longer
// promise that nothing was done.
test('without a signal a cancellation has certainly not been made, unless an earlier one may have been', async () => {
  const booking = await book();
  await openRequest(booking.sysId);
  await screen.findByText('Pending');
  const cancelInVain = async () => {
    await cancel();
    const { textContent } = await findAlert('Error');
    await press('OK');
    // Restores the connection after each attempt, so the next one chooses its own conditions.
    await setConnected(true);
    return textContent;
  };
  await setConnected(false);
  expect(await cancelInVain()).not.toContain('may have been done');
  backend.faults.add({ path: /./, drop: true });
  expect(await cancelInVain()).toContain('may have been done');
  await setConnected(false);
  expect(await cancelInVain()).toContain('may have been done');
});

// The request screen sends the customer on as soon as it has the focus.
test('a message that names no booking opens the list', async () => {
  await book();
  await openRequest();
  await waitForScreen(Routes.ASSIST_BOOKING_REQUESTS);
  await screen.findByText(/Tonbridge to London Bridge/);
});

// Nobody is signed in and no such booking is made: what counts is that its id travels along to the
// login screen.
test('who is signed out comes back to the booking after the sign-in', async () => {
  await openRequest('assist-7');
  await press('Log in');
  expect(await waitForScreen(Routes.LOGIN)).toMatchObject({
    redirectData: [
      Routes.MENU,
      {
        screen: Routes.ASSISTED_TRAVEL,
        params: { screen: Routes.ASSIST_BOOKING_REQUEST, params: { sysId: 'assist-7' } },
      },
    ],
  });
});

// Both handlers are fetched before either is called, so the two changes start from the same
// booking. A save that wrote its whole earlier copy back would undo the other one. The journey is
// checked too, as neither change concerns it.
test('of two changes saved at once neither undoes the other', async () => {
  const booking = await book();
  await openScreen(Routes.EDIT_ASSIST_BOOKING, EditAssistRequest, { sysId: booking.sysId });
  // Opens a section, takes the handler from the parameters of its screen and goes back, so that a
  // test can call it whenever it likes.
  const getSave = async (section: RegExp, screenName: RouteName) => {
    await press(section);
    const { onSavePress } = (await waitForScreen(screenName)) as { onSavePress: Save };
    await goBack();
    return onSavePress;
  };
  const savePoints = await getSave(/^Edit At which points/, Routes.EDIT_ASSISTANCE_POINTS);
  const saveContact = await getSave(/^Edit Contact pref/, Routes.EDIT_CONTACT_PREFERENCES);
  await act(() =>
    Promise.all([savePoints('arrival_station_only', ''), saveContact('no', 'no', 'no')]),
  );
  expect(booking).toMatchObject({
    caseDetails: { assistanceLocation: 'arrival_station_only', participateSurvey: 'no' },
    journeyDetails: { pushNotify: false, outwardJourney: [there] },
  });
});

test('a sign-in that ends during an amendment is asked for again', async () => {
  const { sysId } = await book();
  await openScreen(Routes.EDIT_ASSIST_BOOKING, EditAssistRequest, { sysId });
  await screen.findByText('Outward journey');
  // Ends the session from within the app while the edit screen is already open.
  await act(async () => dispatch(resetSessionState({ isRefreshTokenExpired: true })));
  await press('Log in');
  await waitForScreen(Routes.LOGIN);
});

// A server error must not pass for an answer: the home screen may not offer to create a profile
// that may well exist, and the list has to offer another try.
test('what cannot be read is neither an empty list nor a missing profile', async () => {
  await book();
  backend.faults.add({ path: /travel-assist/, status: 500 });
  await openScreen(Routes.ASSISTED_TRAVEL, AssistedTravel);
  await screen.findByText(/We couldn’t load your accessibility profile/);
  expect(screen.queryByText('Create an accessibility profile')).toBeNull();

  await openScreen(Routes.ASSIST_BOOKING_REQUESTS, AssistRequests);
  await screen.findByText(/We couldn’t load this/);
  backend.faults.clear();
  await press('Try again');
  await screen.findByText(/Tonbridge to London Bridge/);
});

describe('another train', () => {
  // Opens the choice of outward trains for a fresh booking and hands back the stored object to
  // compare with.
  const openTrains = async () => {
    const booking = await book();
    await openScreen(Routes.EDIT_ASSIST_BOOKING_OUTWARD, EditOutwardDetails, {
      sysId: booking.sysId,
    });
    return booking;
  };
  const choose = async (name: RegExp) => {
    await press(name, 'radio');
    await press('Save outward details');
  };

  // If the 10:34 takes 24 minutes like the booked train, it arrives at 10:58, three minutes after
  // the return has left. The booked train has to stay.
  test('has to arrive before the return leaves', async () => {
    const booking = await openTrains();
    await choose(/^10:34/);
    expect((await findAlert('Error')).textContent).toContain('edit return journey first');
    expect(booking.journeyDetails.outwardJourney).toEqual([there]);
  });

  test('is not saved for a booking that has been cancelled elsewhere', async () => {
    const booking = await openTrains();
    // Changes the stored booking behind the app's back, after the screen has been opened. The app
    // has to notice before it sends an update, as none may arrive.
    booking.isCancelled = true;
    await choose(/^10:04/);
    expect((await findAlert('Error')).textContent).toContain('This request has been cancelled');
    expect(backend.received(/update$/)).toHaveLength(0);
  });

  // The delays keep the save going while the customer leaves the screen. The refusal then has to
  // be told wherever the customer is by that time.
  test('is saved, or told not to be, although the customer has gone on', async () => {
    const booking = await openTrains();
    backend.faults.add({ path: /location$/, delayMs: 200 });
    backend.faults.add({ path: /update$/, status: 400, delayMs: 200, times: 1 });
    await choose(/^10:04/);
    await goBack();
    await findAlert('Your Passenger Assist request');
    expect(booking.journeyDetails.outwardJourney).toEqual([there]);
  });

  // The delay holds up two lookups, so the stations of the first choice arrive long after the
  // second choice was made. The 10:00 is also the train booked at the start, so the final state
  // alone would prove little; the two updates show that both saves went through and that the later
  // one won.
  test('is the one saved last, although the stations of an earlier one come late', async () => {
    const booking = await openTrains();
    backend.faults.add({ path: /location$/, delayMs: 2000, times: 2 });
    await choose(/^10:04/);
    await openScreen(Routes.EDIT_ASSIST_BOOKING_OUTWARD, EditOutwardDetails, {
      sysId: booking.sysId,
    });
    await choose(/^10:00/);
    await waitFor(() => expect(backend.received(/update$/)).toHaveLength(2));
    await waitForScreen(Routes.TABS_NAVIGATION);
    expect(booking.journeyDetails.outwardJourney).toMatchObject([{ departureMinutes: '00' }]);
  });

  // The stations are looked up before the update, so a failed lookup has to stop the save
  // altogether.
  test('is not saved without all of its stations', async () => {
    await openTrains();
    backend.faults.add({ path: /location$/, drop: true });
    await choose(/^10:04/);
    expect((await findAlert('Error')).textContent).toContain('error while fetching your journey');
    expect(backend.received(/update$/)).toHaveLength(0);
  });

  test('stays chosen while the customer logs in again, and is gone for another one', async () => {
    const booking = await openTrains();
    await press(/^10:04/, 'radio');
    backend.world.tokens.expireSignIns();
    // Nobody signs in during these two rounds: the customer goes back from the login screen each
    // time, and the chosen train has to be there still for the next press.
    for (const _ of ['the stations are read', 'the train is saved']) {
      await press('Save outward details');
      await findAlert('Please log in again');
      await press('Log in');
      await waitForScreen(Routes.LOGIN);
      await goBack();
    }
    // The same customer signs in again, and the train is saved without being chosen anew.
    await signIn('new@passenger.example');
    await press('Save outward details');
    await waitForScreen(Routes.TABS_NAVIGATION);
    expect(booking.journeyDetails.outwardJourney).toMatchObject([{ departureMinutes: '04' }]);

    await openScreen(Routes.EDIT_ASSIST_BOOKING_OUTWARD, EditOutwardDetails, {
      sysId: booking.sysId,
    });
    await screen.findByRole('radio', { name: /^10:04/ });
    // For another customer nothing of the first one's booking may stay on the screen.
    await signIn('claims@passenger.example');
    expect(screen.queryByRole('radio', { name: /^10:04/ })).toBeNull();
  });

  // The update is made although its answer is lost, and the app has to recognise that and go on as
  // after a success. The return journey and the push answer are checked because a change of the
  // outward train must leave them alone.
  test('is saved once, though the answer is lost, with all else as it was', async () => {
    const booking = await openTrains();
    backend.faults.add({ path: /update$/, loseAnswer: true });
    await choose(/^10:04/);
    await waitForScreen(Routes.TABS_NAVIGATION);
    expect(booking.journeyDetails).toMatchObject({
      outwardJourney: [{ departureHour: '10', departureMinutes: '04' }],
      returnJourney: [back],
      pushNotify: true,
    });
    await waitFor(() => expect(backend.received(/update$/)).toHaveLength(1));
  });
});
