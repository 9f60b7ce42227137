import { journeyPlannerSlice } from './journeyPlannerSlice';
import { type LinkValues, readJourneyPlanParams } from './journeyPlanParams';

const { reducer, getInitialState } = journeyPlannerSlice;
const after = (values?: LinkValues) =>
  readJourneyPlanParams(values).reduce(reducer, getInitialState());

const initial = getInitialState();
const young = { code: 'YNG', label: '16-25 Railcard', isSeason: false, quantity: 1 };
const at = (text: string) => ({ rangeStart: text });
const date = (text: string) => new Date(text);

it.each<[LinkValues | undefined, object]>([
  [undefined, {}],
  [
    { adults: 2, children: 1, railcards: ['YNG', 'ZZZ'], promoCode: 'SAVE' },
    { generalTicket: { adults: 2, children: 1, railcards: [young], discountCode: 'SAVE' } },
  ],
  [
    { outward: { ...at('2099-06-01T08:30:00'), arriveDepart: 'Arrive' } },
    {
      generalTicket: {
        outboundDate: { isArriveBy: true, selectedDate: date('2099-06-01T08:30:00') },
      },
    },
  ],
  [
    { return: at('2099-06-02T18:00:00') },
    {
      ticketType: 'Return',
      generalTicket: { inboundDate: { selectedDate: date('2099-06-02T18:00:00') } },
    },
  ],
  [
    { outward: at('2099-06-01T08:30:00'), return: at('2099-05-01T18:00:00') },
    {
      ticketType: 'Return',
      generalTicket: { inboundDate: { selectedDate: date('2099-06-01T08:45:00') } },
    },
  ],
  [{ return: {}, openReturn: true }, { ticketType: 'Open return' }],
  [
    {
      season: { startDate: '2099-01-15', endDate: '2099-03-20T00:00:00', demographic: 'Child' },
      railcard: 'TSU',
    },
    {
      ticketType: 'Season & Flexi',
      seasonFlexiTicket: {
        startDate: { selectedDate: date('2099-01-15T00:00:00') },
        endDate: { selectedDate: date('2099-03-20T00:00:00') },
        demographic: 'Child',
        railcard: { code: 'TSU', isSeason: true },
      },
    },
  ],
])('takes over %j', (values, expected) => {
  expect(after(values)).toMatchObject({ ticketType: 'Single', ...expected });
});

it.each<[LinkValues, object]>([
  [{ adults: '2', children: -1, railcards: 'YNG', promoCode: {} }, {}],
  [{ adults: 2.5, children: 5000, outward: 'tomorrow', return: null, season: 7 }, {}],
  [
    { outward: at('2099-13-41'), adults: 3 },
    { generalTicket: { ...initial.generalTicket, adults: 3 } },
  ],
  [{ return: at('soon') }, { ticketType: 'Return' }],
  [
    { season: { startDate: 'soon', endDate: 5, demographic: 'Dog' }, railcard: ['TSU'] },
    { ticketType: 'Season & Flexi' },
  ],
])('ignores only the invalid values in %j', (values, expected) => {
  expect(after(values)).toEqual({ ...initial, ...expected });
});
