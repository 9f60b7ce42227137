import type { LondonClockDate } from '@/model/londonTime';
import * as planner from './journeyPlannerOperations';
import { journeyPlannerSlice } from './journeyPlannerSlice';

const { reducer, getInitialState } = journeyPlannerSlice;
const at = (time: string) => new Date(`2027-${time}`) as LondonClockDate;

type Action = Parameters<typeof reducer>[1];
const after = (...actions: Action[]) => actions.reduce(reducer, getInitialState());

test.each([
  ['10:10', '10:15', true],
  ['10:15', '10:15', false],
  ['11:00', '11:00', false],
])('with a return at %s, leaving at 10:00 makes it %s', (before, expected, isArriveBy) => {
  const { generalTicket } = after(
    planner.setOutboundDate({ selectedDate: at('01-15T08:00') }),
    planner.setInboundDate({ selectedDate: at(`01-15T${before}`), isArriveBy: false }),
    planner.setOutboundDate({ selectedDate: at('01-15T10:00'), isArriveBy: true }),
  );
  expect(generalTicket.inboundDate).toEqual({
    selectedDate: at(`01-15T${expected}`),
    isArriveBy,
  });
});

test.each([
  ['02-14', '02-15'],
  ['02-15', '02-15'],
  ['01-01', '02-15'],
])('a season from 15 January that ended on %s ends on %s', (before, expected) => {
  const { seasonFlexiTicket } = after(
    planner.setSeasonFlexiEndDate({ selectedDate: at(`${before}T00:00`) }),
    planner.setSeasonFlexiStartDate({ selectedDate: at('01-15T00:00') }),
  );
  expect(seasonFlexiTicket.endDate.selectedDate).toEqual(at(`${expected}T00:00`));
});

test('a railcard is listed once, and signing out keeps only the stations and the ticket type', () => {
  const young = { code: 'YNG', label: '16-25', quantity: 1 };
  const chosen = [
    planner.setTicketType('Return'),
    planner.setStationFrom({ crs: 'BTN' }),
    planner.setStationTo({ crs: 'VIC' }),
    planner.setRailcard(young),
    planner.setRailcard({ ...young, quantity: 5 }),
    planner.setRailcardQuantity({ code: 'YNG', quantity: 2 }),
    planner.swapFromToStations(),
  ];
  expect(after(...chosen).generalTicket.railcards).toEqual([{ ...young, quantity: 2 }]);
  expect(after(...chosen, planner.resetJPToInitialState())).toEqual({
    ...getInitialState(),
    ticketType: 'Return',
    stations: { from: { crs: 'VIC' }, to: { crs: 'BTN' } },
  });
});
