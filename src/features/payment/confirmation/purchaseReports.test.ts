import { startStore } from '@/app/testing/startStore';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import type { Order } from '@/model/order/Order';
import { aFare, aJourney, anOrder, aTicket, aTrip } from '@/model/order/orderFixtures';
import { analytics } from '@/platform/vendors/analytics';
import { appEvents } from '@/platform/vendors/appEvents';
import { attribution } from '@/platform/vendors/attribution';
import { crashReporting } from '@/platform/vendors/crashReporting';
import { setPurchaseTicketsWithTriggers } from '@/services/telemetry/analyticsSlice';
import {
  setIsFacebookTrackingAllowed,
  setIsFirebaseTrackingAllowed,
  setIsTrackingAllowed,
} from '@/services/telemetry/trackingSwitches';
import * as productAnalytics from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { getMostExpensiveTicketTypeCode, reportOnce } from './purchaseReports';

const formatMessage = createFormatMessage(generateDictionary('kelvora'));

const watch = () => ({
  social: jest.spyOn(appEvents, 'logEvent'),
  product: jest.spyOn(productAnalytics, 'mixpanelTrackEvent'),
  reorders: jest.spyOn(productAnalytics, 'mixpanelSendIncrementProperty'),
  attribution: jest.spyOn(attribution, 'logEvent'),
  analytics: jest.spyOn(analytics, 'logEvent'),
  crashes: jest.spyOn(crashReporting, 'captureMessage'),
});
let reports: ReturnType<typeof watch>;

beforeEach(() => {
  setIsTrackingAllowed(true);
  setIsFacebookTrackingAllowed(true);
  setIsFirebaseTrackingAllowed(true);
  reports = watch();
});

const report = (order: Order) =>
  reportOnce({
    order,
    extras: { isJourneyAlertAdded: true },
    triggers: store.getState().analytics.purchaseTicketsWithTriggers,
    appTenant: 'kelvora',
    formatMessage,
  });

const stations = {
  origin: { nlc: '5631', crs: 'GLD', name: 'Guildford' },
  destination: { nlc: '5598', crs: 'WAT', name: 'London Waterloo' },
  routeCode: { code: '00000', description: 'Any Permitted' },
};
const railcard = { code: 'YNG', name: '16-25 Railcard' };
const personal = {
  email: 'gina@passenger.example',
  customerName: 'Gina Guest',
  delivery: {
    displayName: 'eTicket',
    fulfilmentMethod: '00006',
    address: { contactName: 'Gina Guest', line1: '1 Station Road' },
  },
  payments: { paypal: [{ amount: 1, paypalAccount: 'gina@passenger.example' }] },
};
const single = aTrip({
  fareOnly: aFare({
    ...stations,
    ticketTypeCode: { code: 'SDS', name: 'Anytime' },
    outwardJourney: aJourney('2026-07-02T09:00:00', '2026-07-02T10:05:00'),
    tickets: [
      aTicket({ id: 1, adults: 2, railcard, passenger: { name: 'Gina Guest' } }),
      aTicket({ id: 2, adults: 0, children: 1, price: 600 }),
    ],
  }),
});
const season = aTrip({
  season: aFare({
    ...stations,
    ticketTypeCode: { code: 'P7D', name: 'Weekly', isSeason: true },
    outwardJourney: { validFrom: '2026-07-02T00:00:00', validTo: '2026-07-09T04:29:00' },
    tickets: [aTicket({ id: 3 })],
  }),
});
const order = anOrder({ ...personal, totalPrice: 3100, trips: [single, season] });

test('a purchase is reported once to every service, also after a restart', async () => {
  dispatch(setPurchaseTicketsWithTriggers({ 1: AnalyticsPurchaseTrigger.JOURNEY_PLANNER }));
  report(order);
  report(order);
  startStore();
  report(order);

  expect(reports.social.mock.calls).toEqual([
    [
      'order purchase',
      {
        orderId: '12',
        totalOrderAmount: 3100,
        deliveryMethod: 'eTicket',
        mostExpensiveTicketTypeCode: 'SDS',
      },
    ],
  ]);
  expect(reports.reorders.mock.calls).toEqual([['Reorders', 1]]);
  expect(reports.product).toHaveBeenCalledTimes(1);
  expect(reports.product.mock.calls[0]).toMatchObject([
    'Purchase',
    {
      order_id: '12',
      revenue: '31.00',
      ticket_count: 3,
      reward_code: null,
      added_journey_alert: true,
      added_passenger_assist: false,
      basket: [
        { railcards: '16-25 Railcard', railcard_applied: true, return_datetime: null },
        { price: '6.00', railcards: null, railcard_applied: false, ticket_type: 'Single/Return' },
        {
          ticket_type: 'Season',
          outbound_datetime: '2026-07-02T00:00:00',
          return_datetime: '2026-07-09T04:29:00',
        },
      ],
    },
  ]);
  expect(reports.attribution.mock.calls).toMatchObject([
    [
      'PURCHASE',
      { customData: { Quantity: '2,1', Variant: 'adult,child', Price: '3100' } },
      [{ contentMetadata: { customMetadata: { Railcard: railcard.name } } }, {}, {}],
    ],
  ]);
  expect(reports.analytics.mock.calls).toMatchObject([['purchase', { transaction_id: '12' }]]);
  expect(store.getState().analytics.purchaseTicketsWithTriggers).toBeNull();
  expect(reports.crashes).not.toHaveBeenCalled();
});

test('what cannot be reported is told to the developers, without anything personal', () => {
  report(anOrder({ ...personal, delivery: { address: personal.delivery.address } }));
  expect(reports.product).not.toHaveBeenCalled();

  dispatch(setPurchaseTicketsWithTriggers({ 1: AnalyticsPurchaseTrigger.JOURNEY_PLANNER }));
  jest.spyOn(ecommerceAnalytics, 'purchase').mockReturnValue(undefined);
  reports.social.mockImplementation(() => {
    throw new Error('not started');
  });
  report(order);
  expect(store.getState().analytics.purchaseTicketsWithTriggers).not.toBeNull();
  return Promise.resolve().then(() => {
    const texts = reports.crashes.mock.calls.map(([text]) => text);
    const missing = 'Missing required parameter for facebook analytics';
    expect(texts.sort()).toEqual(['Issue in google analytics', missing, missing]);
    const sent = JSON.stringify(Object.values(reports).map(({ mock }) => mock.calls));
    expect(sent).toContain('"paidOrder":{"id":"12"');
    expect(sent).not.toMatch(/Gina|gina|Station Road|"device"/);
  });
});

test('of two equally dear tickets the first names the type', () => {
  const cheap = aTrip({ outwardSingle: aFare({ ticketTypeCode: { code: 'SVS' } }) });
  const same = aTrip({ return: aFare({ ticketTypeCode: { code: 'SVR' } }) });
  expect(getMostExpensiveTicketTypeCode({ trips: [cheap, same] })).toBe('SVS');
  expect(getMostExpensiveTicketTypeCode({ trips: [] })).toBe('');
});
