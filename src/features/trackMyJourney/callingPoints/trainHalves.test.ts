import type { LiveCallingPoint } from '@/model/live/records';
import {
  chooseHalf,
  cutStops,
  findAssociation,
  findRide,
  findSplitStations,
  joinStops,
  type Train,
} from './trainHalves';

/** "VIC 10:00, LWS 11:00 Divide B": where the train stops, and which train leaves or joins it there. */
const aTrain = (id: string, stops: string): Train => ({
  id,
  stops: stops.split(', ').map((text): LiveCallingPoint => {
    const [crs, time, category, serviceId] = text.split(' ');
    return {
      crs,
      std: `2026-07-01T${time}:00`,
      associations: serviceId ? [{ category, serviceId }] : undefined,
    };
  }),
});

const list = (stops: readonly LiveCallingPoint[]) => stops.map(({ crs }) => crs).join(' ');
const meet = (own: Train, other: Train) => ({
  own,
  other,
  association: findAssociation(own.stops),
});

// To Eastbourne and to Seaford: one train as far as Lewes.
const eastbourne = aTrain('E', 'VIC 10:00, GTW 10:30, LWS 11:00 Divide S, EBN 11:20');
const seaford = aTrain('S', 'LWS 11:05 Divide E, NWN 11:12, SEF 11:20');
// From both: one train from Lewes on.
const fromSeaford = aTrain('SV', 'SEF 12:00, NWN 12:08, LWS 12:20 Join EV');
const fromEastbourne = aTrain('EV', 'EBN 12:05, LWS 12:25 Join SV, GTW 12:55, VIC 13:25');

test.each([
  ['the train that runs through', eastbourne, seaford, 'EBN', 'VIC GTW LWS EBN'],
  ['the half that starts where they part', seaford, eastbourne, 'SEF', 'VIC GTW LWS NWN SEF'],
  ['a half that starts first', fromSeaford, fromEastbourne, undefined, 'SEF NWN LWS GTW VIC'],
  ['a half that starts last', fromEastbourne, fromSeaford, undefined, 'EBN LWS GTW VIC'],
  [
    'a half whose other half is not known',
    eastbourne,
    { id: 'S', stops: [] },
    'EBN',
    'VIC GTW LWS EBN',
  ],
])('the stops of %s', (_, own, other, destination, stops) => {
  expect(list(joinStops(meet(own, other), destination))).toBe(stops);
});

test('a half that starts last goes on with the other one if the customer does', () => {
  const late = aTrain('SV', 'NWN 12:08, LWS 12:20 Join EV');
  expect(list(joinStops(meet(late, fromEastbourne)))).toBe('NWN LWS');
  expect(list(joinStops(meet(late, fromEastbourne), 'VIC'))).toBe('NWN LWS GTW VIC');
});

test('of several other halves the last counts, with its own kind', () => {
  const { stops } = aTrain('X', 'AAA 10:00, BBB 10:10 Join J, CCC 10:20 Divide D, DDD 10:30');
  expect(findAssociation(stops)).toEqual({ category: 'Divide', serviceId: 'D', crs: 'CCC' });
  const other = { id: 'D', stops: [{ locationName: 'Start' }, { locationName: 'End' }] };
  const banners = findSplitStations(stops, { own: { id: 'X', stops }, other }, stops[0]);
  expect(Array.from(banners.values(), ({ serviceId, station }) => [serviceId, station])).toEqual([
    ['J', undefined],
    ['D', 'End'],
  ]);
  expect(findSplitStations(stops, { own: { id: 'D', stops } }, stops[2]).size).toBe(0);
});

test.each([
  ['both stations', eastbourne, seaford, 'GTW', 'EBN', ['E', 'GTW', 'EBN']],
  ['a destination on the other half', eastbourne, seaford, 'VIC', 'NWN', ['S', 'LWS', 'NWN']],
  [
    'a destination beyond the join',
    fromSeaford,
    fromEastbourne,
    'SEF',
    'VIC',
    ['EV', 'LWS', 'VIC'],
  ],
  ['no stations', eastbourne, seaford, undefined, undefined, ['E', 'VIC', 'EBN']],
])('the ride with %s', (_, own, other, from, to, [trainId, start, end]) => {
  const halves = chooseHalf(meet(own, other), to);
  expect(findRide(halves, from, to)).toEqual({ trainId, from: start, to: end });
});

test('a half that the customer asks for has stations of its own', () => {
  const ride = findRide(meet(seaford, eastbourne), 'VIC', 'EBN');
  expect(ride).toEqual({ trainId: 'S', from: 'LWS', to: 'SEF' });
});

test.each([
  ['GTW', 'LWS', 'GTW LWS'],
  ['XXX', 'GTW', 'VIC GTW'],
  ['LWS', 'XXX', 'LWS EBN'],
  ['LWS', 'VIC', 'LWS EBN'],
])('the part from %s to %s', (from, to, stops) => {
  expect(list(cutStops(eastbourne.stops, from, to))).toBe(stops);
});

test('a train that calls at the destination before and after the customer boards', () => {
  const loop = aTrain('L', 'AAA 10:00, BBB 10:10, CCC 10:20, AAA 10:30, DDD 10:40');
  expect(list(cutStops(loop.stops, 'BBB', 'AAA'))).toBe('BBB CCC AAA');
});
