import { act } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { sendEachPostTwice } from '@/app/testing/sendEachPostTwice';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { JourneyAlertPreference } from '@/config/journeyAlerts';
import { aLeg, aStop } from '@/model/journeyPlan/journeyPlanFixtures';
import { useSession } from '@/services/session/useSession';
import { getChangedAlertBody, getNewAlertBody } from './alertBodies';
import { changeChannels, createMissingAlert } from './alertChanges';
import type { AlertJourney, DisruptionAlert, NewJourneyAlert } from './records';
import {
  useCreateJourneyAlert,
  useCreateJourneyAlertMute,
  useDeleteJourneyAlert,
} from './useAlertChanges';
import { useJourneyAlerts } from './useAlerts';

const backend = startBackend();

const train = aLeg({
  origin: [aStop({ crs: 'TON' }, '2026-07-01T10:00:00')],
  destination: [aStop({ crs: 'LBG' }, '2026-07-01T10:30:00')],
  serviceDetails: { mode: 'Train', trainUid: 'C1' },
});
const walk = aLeg({ serviceDetails: { mode: 'Walk' } });
const journeys = [{ legs: [train, walk, train] }, { legs: [walk] }, { legs: [train] }];

const alert: NewJourneyAlert = {
  origin: 'TON',
  destination: 'LBG',
  departureTime: '10:00',
  alertFrom: null,
  alertTo: null,
  daysOfWeek: ['SATURDAY'],
  isEmailNotification: true,
  isCloudMessageNotification: false,
  journeys: journeys as readonly AlertJourney[],
};

test('trains are numbered within their journeys, and walks are left out', () => {
  const places = getNewAlertBody(alert).legs.map(({ groupId, legOrder }) => [groupId, legOrder]);
  expect(places).toEqual([
    [1, 1],
    [1, 2],
    [3, 1],
  ]);
  expect(getNewAlertBody(alert).legs[0]).toMatchObject({
    trainUid: 'C1',
    departureTime: '10:00:00',
    arrivalTime: '10:30:00',
  });
  const changed = { ...alert, disruptionAlertId: 5 } as DisruptionAlert;
  expect(getChangedAlertBody({ ...changed, legs: [] }).legs).toEqual([]);
  expect(getChangedAlertBody({ ...changed, legs: undefined }).legs).toHaveLength(3);
});

const { APP_NOTIFICATIONS, EMAIL, APP_NOTIFICATIONS_AND_EMAIL } = JourneyAlertPreference;

test.each([
  [{}, [false, true, true, true]],
  [{ preference: APP_NOTIFICATIONS }, [true, false, true, true]],
  [{ preference: EMAIL, disruptionsOnly: true }, [false, true, false, true]],
  [{ preference: APP_NOTIFICATIONS_AND_EMAIL, alertForever: null }, [true, true, true, null]],
])('the choices %j are sent as flags', (choices, expected) => {
  const body = getNewAlertBody({ ...alert, ...choices });
  expect([
    body.isCloudMessageNotification,
    body.isEmailNotification,
    body.isStationAlert,
    body.alertForever,
  ]).toEqual(expected);
});

type Changes = ReturnType<typeof useCreateJourneyAlert> &
  ReturnType<typeof useDeleteJourneyAlert> &
  ReturnType<typeof useCreateJourneyAlertMute> &
  ReturnType<typeof useJourneyAlerts>;

const latest = { current: {} as Changes };

const Alerts = () => {
  const { customerId } = useSession();
  latest.current = {
    ...useCreateJourneyAlert(),
    ...useDeleteJourneyAlert(),
    ...useCreateJourneyAlertMute(),
    ...useJourneyAlerts(customerId),
  };
  return null;
};

test('a customer creates, pauses and deletes alerts up to the limit', async () => {
  await signIn('new@passenger.example');
  await showElement(<Alerts />);
  for (let count = 0; count < 10; count += 1) {
    await act(() => latest.current.createJourneyAlert(alert));
  }
  await act(() =>
    expect(latest.current.createJourneyAlert(alert)).rejects.toThrow('ddm-max-reached'),
  );
  const [first] = latest.current.alerts ?? [];
  const alertId = first?.disruptionAlertId ?? 0;
  await act(() =>
    latest.current.muteJourneyAlert(alertId, { muteFrom: '2026-07-01', muteUntil: null }),
  );
  expect(latest.current.alerts?.[0]?.mutes).toHaveLength(1);
  await act(() => latest.current.removeJourneyAlert(alertId));
  expect(latest.current.alerts).toHaveLength(9);
});

test('an alert is made once, whatever the gateway answers, also beside an equal one', async () => {
  await signIn('new@passenger.example');
  await showElement(<Alerts />);
  const path = /disruption-alerts$/;
  await act(() => latest.current.createJourneyAlert(alert));
  backend.faults.add({ method: 'POST', path, loseAnswer: true, status: 504, times: 1 });
  await act(() => latest.current.createJourneyAlert(alert));
  expect(latest.current.alerts).toHaveLength(2);

  backend.faults.add({ method: 'POST', path, status: 504, times: 1 });
  await act(() => expect(latest.current.createJourneyAlert(alert)).rejects.toThrow('unknown'));
  await act(() => latest.current.createJourneyAlert(alert));
  expect(latest.current.alerts).toHaveLength(3);
});

test('a change whose answer was lost is done if the back end has made it', async () => {
  await signIn('new@passenger.example');
  await showElement(<Alerts />);
  backend.faults.add({ method: 'POST', path: /ddm-alerts/, loseAnswer: true });
  backend.faults.add({ method: 'DELETE', path: /ddm-alerts/, loseAnswer: true });

  await act(() => latest.current.createJourneyAlert(alert));
  expect(latest.current.alerts).toHaveLength(1);
  const alertId = latest.current.alerts?.[0]?.disruptionAlertId ?? 0;
  const pause = { muteFrom: '2026-07-01', muteUntil: null };
  await act(() => latest.current.muteJourneyAlert(alertId, pause));
  expect(latest.current.alerts?.[0]?.mutes).toHaveLength(1);
  await act(() => latest.current.removeJourneyAlert(alertId));
  expect(latest.current.alerts).toEqual([]);
});

test('what the browser has sent twice is there once, also beside an equal alert', async () => {
  await signIn('new@passenger.example');
  await showElement(<Alerts />);
  await act(() => latest.current.createJourneyAlert(alert));
  sendEachPostTwice();
  await act(() => latest.current.createJourneyAlert(alert));
  expect(latest.current.alerts).toHaveLength(2);
  const alertId = latest.current.alerts?.[0]?.disruptionAlertId ?? 0;
  const pause = { muteFrom: '2026-07-01', muteUntil: null };
  await act(() => latest.current.muteJourneyAlert(alertId, pause));
  expect(latest.current.alerts?.[0]?.mutes).toHaveLength(1);

  for (let count = 2; count < 10; count += 1) {
    await act(() => latest.current.createJourneyAlert(alert));
  }
  expect(latest.current.alerts).toHaveLength(10);
});

test.each([{ status: 404 }, { body: null }])(
  'channels that were never set are sent again after a failure, though reading them gives %j',
  async (unset) => {
    const { id } = await signIn('new@passenger.example');
    backend.faults.add({ method: 'GET', path: /preference$/, ...unset });
    backend.faults.add({ method: 'PUT', path: /preference$/, status: 500, times: 1 });
    const channels = { isEmailNotification: true, isCloudMessageNotification: false };
    await expect(changeChannels(id, channels)).rejects.toMatchObject({ status: 500 });
    await changeChannels(id, channels);
    expect(backend.world.journeyAlerts.of(id).channels).toMatchObject(channels);
  },
);

test.each([{ status: 404 }, { body: null }, { body: { 'disruption-alerts': null } }])(
  'a first alert can be made where %j says that there is none',
  async (none) => {
    const { id } = await signIn('new@passenger.example');
    backend.faults.add({ method: 'GET', path: /disruption-alerts$/, ...none });
    await createMissingAlert(id, alert);
    expect(backend.world.journeyAlerts.of(id).disruption).toHaveLength(1);
  },
);

test('without a customer nothing is sent, and the screen hears of it', async () => {
  await showElement(<Alerts />);
  await act(() => expect(latest.current.createJourneyAlert(alert)).rejects.toThrow('unknown'));
  await act(() => expect(latest.current.removeJourneyAlert(1)).rejects.toThrow('unknown'));
  expect(backend.received(/ddm-alerts/)).toEqual([]);
});
