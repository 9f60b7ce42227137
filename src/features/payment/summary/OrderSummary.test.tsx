import { screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { FulfilmentType } from '@/config/orders';
import { Routes } from '@/config/routes';
import { setPaidServices } from '@/features/order/basketSlice';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { aFare, aJourney, aTicket, aTrip, guildford, waterloo } from '@/model/order/orderFixtures';
import type { TripOrder } from '@/model/order/TripOrder';
import { dispatch } from '@/store/handle';
import { OrderSummary } from './OrderSummary';
import { OrderTotal } from './OrderTotal';

test.each([
  [FulfilmentType.SMARTCARD, 250, 995, 'The Vexo smartcard£2.50Total£9.95'],
  [FulfilmentType.COLLECTION, 0, 123400, 'Collect from stationFreeTotal£1234.00'],
  [FulfilmentType.POSTAL, undefined, 0, 'OtherFreeTotal£0.00'],
  [undefined, 5, 5, 'Other£0.05Total£0.05'],
])('the total with delivery %s at %s pence', async (method, price, totalPrice, text) => {
  startStore({ order: { totalPrice } });
  await showElement(<OrderTotal fulfilmentMethod={method} price={price} />);
  expect(document.body.textContent).toBe(text);
});

const railcard = { code: 'YNG', name: '16-25 Railcard' };
const there = aJourney('2026-07-02T09:00:00', '2026-07-02T10:05:00');
const back = aJourney('2026-07-03T17:00:00', '2026-07-03T17:45:00');
const openReturn = { validFrom: '2026-07-02T00:00:00', validTo: '2026-08-01T00:00:00' };
const returnType = { code: 'XXX', name: 'Return', isReturn: true };
const flexiType = { code: 'FL1', name: 'Flexi', isSeason: true, isFlexi: true, isFirstClass: true };
const seats = [{ coach: 'B', seat: '12', attributes: ['WIND', 'QUIE', 'ODD'] }];
const leg = { mode: 'Train', origin: guildford, destination: waterloo };

test.each<[string, TripOrder, string[], string[]]>([
  [
    'a return with a railcard',
    aTrip({
      return: aFare({
        ticketTypeCode: returnType,
        outwardJourney: there,
        returnJourney: back,
        tickets: [
          aTicket({ railcard, discount: railcard }),
          aTicket({ adults: 0, children: 2, discount: { name: 'Summer' } }),
        ],
      }),
    }),
    [
      'Outbound: 2 July 2026',
      '1h 5m',
      'Return: 3 July 2026',
      '45m',
      '1 Adult2 Children16-25 RailcardSummer£25.00',
    ],
    ['No railcards'],
  ],
  [
    'an open return',
    aTrip({ return: aFare({ ticketTypeCode: returnType, returnJourney: openReturn }) }),
    ['Origin:\u00a0London Waterloo', 'Valid to:\u00a01 August 2026', 'No railcards'],
    [],
  ],
  [
    'a flexi season',
    aTrip({ season: aFare({ ticketTypeCode: flexiType, tickets: [aTicket({ adults: 8 })] }) }),
    ['Guildfordto London Waterloo', 'Flexi1st', '1 Adult'],
    ['No railcards', 'Adults'],
  ],
  [
    'reserved seats on two trains',
    aTrip({
      outwardSingle: aFare({
        outwardJourney: {
          legs: [
            { ...leg, id: '1', seats },
            { ...leg, id: '2', seats: [{ coach: '***', seat: '***' }] },
            { ...leg, id: '3', seats },
          ],
        },
      }),
    }),
    [
      '--:--',
      'changes 2',
      'Seat reservationCoach B. Seat 12Window seat, Quiet coach',
      'Seat reservation (2)',
    ],
    ['***'],
  ],
  [
    'reserved seats on the first of two singles',
    aTrip({
      outwardSingle: aFare({ outwardJourney: { legs: [{ ...leg, id: '1', seats }] } }),
      returnSingle: aFare({ id: 'back' }),
    }),
    ['Window seat, Quiet coachOrigin:\u00a0Guildford'],
    [],
  ],
])('%s', async (_, trip, texts, others) => {
  startStore({}, { enableCarbonCalculator: false });
  await showElement(<OrderSummary trips={[trip]} />);
  const { textContent } = document.body;
  for (const text of texts) {
    expect(textContent).toContain(text);
  }
  for (const text of others) {
    expect(textContent).not.toContain(text);
  }
});

test('each of two singles opens its own conditions, also after the payment', async () => {
  const trip = aTrip({
    outwardSingle: aFare({ ticketTypeCode: { code: 'SDS', name: 'Anytime' }, id: 'one' }),
    returnSingle: aFare({ ticketTypeCode: { code: 'XXX', name: 'Advance' }, id: 'other' }),
  });
  const choose = (id: string) => new SelectedService({ fare: { id } });
  const services = { outboundService: choose('there'), returnService: choose('back') };
  dispatch(setPaidServices({ paidServices: { [trip.id]: services } }));
  const show = () => showElement(<OrderSummary trips={[trip]} deleteTripAvailable={false} />);
  await show();
  await press(/^Anytime, Flexible ticket/);
  expect(await waitForScreen(Routes.FARE_MORE_INFO)).toMatchObject({
    fare: { id: 'there' },
    returnFare: { id: 'back' },
    overallPrice: 1250,
  });
  await show();
  await press(/^Advance/);
  expect(await waitForScreen(Routes.FARE_MORE_INFO)).toMatchObject({ fare: { id: 'back' } });
  expect(screen.queryByRole('button', { name: /^Remove/ })).toBeNull();
});
