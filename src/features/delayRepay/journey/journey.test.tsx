import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { dispatch, store } from '@/store/handle';
import { toDelayedDate } from '../drafts/claimDay';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimsHistory } from './ClaimsHistory';
import { JourneyDetailsManualInput } from './JourneyDetailsManualInput';
import { JourneyManualInput } from './JourneyManualInput';

const backend = startBackend();

const {
  DELAY_REPAY_CLAIMS_HISTORY,
  DELAY_REPAY_JOURNEY_MANUAL_INPUT,
  DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT,
  DELAY_REPAY_DELAY_REASON,
} = Routes;

const wednesday = toDelayedDate('2026-07-01');
const getJourney = () => getDelayRepayDetailsItem(store.getState()).journey;

beforeEach(() => {
  dispatch(setDelayRepayDetails({ delayedDate: wednesday }));
});

const leg = (from: string, departureTime: string, to: string, arrivalTime: string) => ({
  departureStation: { crs: from, name: from.toLowerCase() },
  arrivalStation: { crs: to, name: to.toLowerCase() },
  departureTime,
  arrivalTime,
});

test('a journey of an earlier claim is offered on the same kind of day', async () => {
  const direct = [leg('TON', '07:05:00', 'HGS', '08:00:00')];
  const changing = [...direct, leg('HGS', '08:10:00', 'EBN', '08:40:00')];
  await openScreen(DELAY_REPAY_CLAIMS_HISTORY, ClaimsHistory, {
    previousClaimJourneys: [
      { travel: { id: 1, day: 'SATURDAY', legs: direct } },
      { travel: { id: 2, day: 'WEEKDAY', legs: changing } },
      { travel: { id: 3, day: 'WEEKDAY', legs: [...changing, ...changing] } },
    ],
  });
  expect(screen.queryByRole('button', { name: /DIRECT/ })).toBeNull();
  screen.getByRole('button', { name: '7 : 5 3 CHANGES ton to ebn' });
  await press('7 : 5 1 CHANGE ton to ebn');
  await waitForScreen(DELAY_REPAY_DELAY_REASON);
  expect(getJourney()).toMatchObject({
    autofilled: true,
    travelId: 2,
    changeStation: ['HGS'],
    departureDate: '2026-07-01',
    legs: changing,
  });
});

describe('leg by leg', () => {
  const timers = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'setImmediate'];
  const others = ['clearImmediate', 'nextTick', 'queueMicrotask', 'performance', 'hrtime'];

  beforeEach(async () => {
    // The time picker begins at the present time.
    jest.useFakeTimers({
      now: Date.parse('2026-07-03T09:30:00+01:00'),
      doNotFake: [...timers, ...others] as never,
    });
    await openScreen(DELAY_REPAY_JOURNEY_MANUAL_INPUT, JourneyManualInput);
  });

  const chooseStation = async (field: RegExp, name: string) => {
    await press(field, 'link');
    await user.type(await screen.findByRole('textbox'), name.slice(0, 4));
    await press(RegExp(`^${name},`));
  };
  const chooseTime = async () => {
    await press(/^Enter Departing around/, 'link');
    await press('Confirm');
  };
  const fillInLeg = async (from: string, to: string) => {
    await chooseStation(/Journey origin/, from);
    await chooseStation(/Journey departure/, to);
    await chooseTime();
  };

  test('the trains chosen make the journey', async () => {
    await press('Confirm journey');
    const alert = await findAlert('Invalid information');
    expect(alert.textContent).toContain('Leaving from, Going to, Departing around');
    await press('OK');

    await fillInLeg('Tonbridge', 'Hastings');
    await press(/^09:48 to Hastings, Operator: Kelvora/, 'radio');
    await press('+ Add another leg');
    await chooseStation(/Journey departure/, 'Tonbridge');
    screen.getByText(/^You are entering a return journey/);
    expect(screen.getByRole('button', { name: 'Confirm journey' })).toHaveProperty(
      'disabled',
      true,
    );
    await press('Remove 2nd leg');
    await screen.findByRole('radio', { name: /^09:48/, checked: true });

    await press('Confirm journey');
    await waitForScreen(DELAY_REPAY_DELAY_REASON);
    expect(getJourney()).toMatchObject({
      autofilled: false,
      travelId: null,
      originStation: 'TON',
      destinationStation: 'HGS',
      departureDate: '2026-07-01',
      departureTime: '09:48:00',
    });
    expect(backend.received(/^GET .*service$/).at(-1)?.query).toMatchObject({
      departure: '2026-07-01T09:30:00',
    });
    await goBack();
    await screen.findByRole('radio', { name: /^09:48/, checked: true });
  });

  test('a journey without a train of the brand needs another leg', async () => {
    await fillInLeg('Leeds', 'York');
    await screen.findAllByRole('radio');
    await press('Confirm journey');
    await screen.findByText(/does not include any Kelvora services/);
    await press('OK');
    await screen.findByText('2nd leg');
    expect(getJourney()).toBeUndefined();
  });

  test('a journey whose trains are not found can be described', async () => {
    backend.faults.add({ path: /service$/, drop: true });
    await fillInLeg('Tonbridge', 'Hastings');
    await press('Manually enter your journey details');
    const params = await waitForScreen(DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT);
    await openScreen(
      DELAY_REPAY_JOURNEY_DETAILS_MANUAL_INPUT,
      JourneyDetailsManualInput,
      params as object,
    );
    await chooseStation(/going via/, 'Tunbridge Wells');
    await press('Confirm journey');
    await waitForScreen(DELAY_REPAY_DELAY_REASON);
    expect(getDelayRepayDetailsItem(store.getState())).toMatchObject({
      journey: {
        originStation: 'TON',
        destinationStation: 'HGS',
        changeStation: ['TBW'],
        departureTime: '09:30:00',
      },
      journeyDetails: { via: { name: 'Tunbridge Wells' } },
    });
  });

  test('the answer for an earlier search is dropped', async () => {
    await chooseStation(/Journey origin/, 'Tonbridge');
    await chooseStation(/Journey departure/, 'Hastings');
    backend.faults.add({ path: /service$/, delayMs: 300, times: 1 });
    await chooseTime();
    expect(screen.getByRole('button', { name: 'Confirm journey' })).toHaveProperty(
      'disabled',
      true,
    );
    await chooseStation(/Journey departure/, 'Ashford International');
    await waitFor(() => expect(backend.received(/service$/)).toHaveLength(2));
    await new Promise((resolve) => setTimeout(resolve, 400));
    expect(screen.queryByText(/to Hastings/)).toBeNull();
  });
});
