import { Config } from '@/config/Config';
import { TicketType } from '@/config/delayRepayTickets';
import { toDelayedDate } from '../drafts/claimDay';
import { findFlexiPass, toListedTicket } from './claimTicket';
import { type PhotoParameters, toTypedTicket } from './typedTicket';

const listed = {
  ticketType: 'PAPER_SEASON',
  fiveDigitNumber: '123',
  cost: 1250,
  validityPeriod: '0100',
  startDate: '2026-05-01',
  expiryDate: '2026-05-31',
};

test.each([
  [{}, { number: '00123', type: 'season-monthly', price: 1250, autofilled: true }],
  [{ validityPeriod: '0028' }, { type: 'qorb-flexi' }],
  [{ validityPeriod: '0200' }, { type: 'season-other' }],
  [{ smartcardNumber: '633597' }, { type: 'contactless-vexo', smartcardNumber: '633597' }],
  [{ ticketType: 'SMARTCARD_FLEXI', smartcardNumber: '633597' }, { type: 'smart-flexi' }],
  [
    { ticketType: 'QORB_SEASON', utn: 'AB1', validityPeriod: '0007' },
    { number: 'AB1', type: 'qorb-weekly' },
  ],
  [
    { ticketType: 'QORB_SEASON', validityPeriod: '0500' },
    { number: null, type: 'qorb-custom' },
  ],
])('of a known ticket with %j the claim says %j', (fields, expected) => {
  expect(toListedTicket({ ...listed, ...fields })).toMatchObject(expected);
});

const tonbridge = { crs: 'TON', nlc: '5230', name: 'Tonbridge' };
const hastings = { crs: 'HGS', nlc: '5022', name: 'Hastings' };
const single = {
  ticketNumber: '123',
  ticketCost: '12.50',
  ticketType: 'single',
  ticketOriginStation: tonbridge,
  ticketDestinationStation: hastings,
  ticketIssueDate: '01/02/2026',
};

test.each<[PhotoParameters, object]>([
  [
    { ticketType: TicketType.PAPER_TICKET, ticketDetails: single },
    {
      number: '123',
      type: 'single',
      price: 1250,
      photocardNumber: null,
      smartcardNumber: null,
      autofilled: false,
      originStationCrs: 'TON',
      originStationNlc: '5230',
      destinationStationCrs: 'HGS',
      destinationStationNlc: '5022',
      issueDate: '2026-02-01T23:00:00.000Z',
    },
  ],
  [
    {
      ticketType: TicketType.PAPER_TICKET,
      ticketDetails: { ...single, ticketType: 'sixMonthly', photocardNumber: 'AB12' },
    },
    { type: 'season-six-monthly', photocardNumber: 'AB12' },
  ],
  [
    { ticketType: TicketType.E_TICKET, ticketDetails: single, selectedETicketType: 'return' },
    { number: '00123', type: 'selfprint-return' },
  ],
  [
    { ticketType: TicketType.QORB, ticketDetails: single, selectedQorbType: 'qorb-annual' },
    { type: 'qorb-annual' },
  ],
])('of %j the claim says %j', (typed, expected) => {
  expect(toTypedTicket(typed)).toMatchObject(expected);
});

test('brands of the other group name smartcards and missing numbers in their own way', () => {
  jest.replaceProperty(Config, 'isHVL', true);
  expect(toListedTicket({ ...listed, smartcardNumber: '633597' }).type).toBe('contactless-other');
  const { ticketIssueDate, ...details } = single;
  const ticket = toTypedTicket({ ticketType: TicketType.PAPER_TICKET, ticketDetails: details });
  expect(ticket).toMatchObject({ photocardNumber: '', smartcardNumber: '' });
  expect(ticket).not.toHaveProperty('originStationCrs');
});

test('a flexi pass counts on the London day of its activation', () => {
  const activations = ['2026-07-01T23:30:00Z', '2026-07-02T10:00:00', '2026-07-03T00:00:00'];
  expect(findFlexiPass(activations, toDelayedDate('2026-07-02'))).toEqual({
    isFlexiPassActivated: true,
    flexiPassActivatedDate: '2026-07-02T10:00:00',
  });
  expect(findFlexiPass(activations.slice(0, 1), toDelayedDate('2026-07-02'))).toBeDefined();
  expect(findFlexiPass(activations, toDelayedDate('2026-07-01'))).toBeUndefined();
});
