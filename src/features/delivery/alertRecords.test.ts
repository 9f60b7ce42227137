/*
 * Checks how many alerts an order yields for different customers, choices and days, and what a
 * single alert contains. Days are counted from the current one, so the cases hold whenever the
 * tests run.
 */
import { aFare, aJourney, anOrder, aTicket, aTrip } from '@/model/order/orderFixtures';
import { ServiceTime } from '@/model/ServiceTime';
import { getAlertRecords } from './alertRecords';
import type { AlertChoice } from './deliveryParameters';

const dayIn = (days: number) => ServiceTime.now().plus({ days }).formatDate();
const travel = (day: string, hour: string) =>
  aJourney(`${day}T${hour}:00:00`, `${day}T${hour}:30:00`);

/**
 * A return with both ways on the same day, at 10 and at 18 o'clock, hence two journeys per order.
 */
const returning = (days: number) =>
  anOrder({
    trips: [
      aTrip({
        return: aFare({
          outwardJourney: travel(dayIn(days), '10'),
          returnJourney: travel(dayIn(days), '18'),
          tickets: [aTicket({ id: 77 })],
        }),
      }),
    ],
  });
const customer = { customerId: 7, email: 'tom@example.com' };
const all: AlertChoice = { enabled: true, preferences: ['delays', 'timetable', 'email'] };

// The numbers are the days until travel, then the expected disruption and timetable alerts.
// Travelling today, 0 days ahead, still gives two disruption alerts but no timetable ones. The
// guest gets two timetable alerts without having asked for that kind.
it.each([
  ['a customer travelling tomorrow', customer, all, 1, 2, 2],
  ['a customer travelling today', customer, all, 0, 2, 0],
  [
    'a customer who only wants to hear of delays',
    customer,
    { ...all, preferences: ['delays'] },
    1,
    2,
    0,
  ],
  ['a guest', {}, { ...all, preferences: ['email'] }, 1, 0, 2],
  ['a customer without alerts', customer, { ...all, enabled: false }, 1, 0, 0],
] as const)('creates alerts for %s', (_who, person, choice, days, disruptions, timetables) => {
  const records = getAlertRecords(returning(days), choice, person);
  expect(records.disruptionAlerts).toHaveLength(disruptions);
  expect(records.timetableAlerts).toHaveLength(timetables);
});

// The way back has no legs, so one journey remains of the two.
it('describes the trains, and leaves out the way back of an open return', () => {
  const order = anOrder({
    trips: [
      aTrip({
        return: aFare({ outwardJourney: travel(dayIn(1), '10'), returnJourney: { legs: [] } }),
      }),
    ],
  });
  const { journeyCount, disruptionAlerts, timetableAlerts } = getAlertRecords(order, all, customer);
  expect(journeyCount).toBe(1);
  expect(disruptionAlerts).toMatchObject([
    {
      tripId: '34',
      disruptionsOnly: true,
      isEmailNotification: true,
      alertFrom: dayIn(1),
      departureTime: '10:00:00',
      origin: 'GLD',
      destination: 'WAT',
      legs: [{ legOrder: 1, groupId: 1, arrivalTime: '10:30:00', departureDate: dayIn(1) }],
    },
  ]);
  // The group belongs to the legs of disruption alerts alone.
  expect(timetableAlerts[0]?.legs[0]).not.toHaveProperty('groupId');
});
