import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import type { DRJourneyType } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { dispatch, store } from '@/store/handle';
import { toDelayedDate } from '../drafts/claimDay';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { getCustomerTickets } from '../requests';
import { ETicketDetails } from './ETicketDetails';
import { PaperSeasonLookup } from './PaperSeasonLookup';
import { PaperSeasonTicketsList } from './PaperSeasonTicketsList';
import { QorbsDetails } from './QorbsDetails';
import { TicketImageUpload } from './TicketImageUpload';
import { TicketOysterDetails } from './TicketOysterDetails';
import { TicketOysterImageUpload } from './TicketOysterImageUpload';
import { TicketPaperSeasonDetails } from './TicketPaperSeasonDetails';
import { TicketParerManualInput } from './TicketParerManualInput';
import { TicketSmartcardDetails } from './TicketSmartcardDetails';
import { TicketsList } from './TicketsList';
import { TicketTypeSelection } from './TicketTypeSelection';

const backend = startBackend();

const {
  DELAY_REPAY_CLAIMS_HISTORY: EARLIER_JOURNEYS,
  DELAY_REPAY_JOURNEY_MANUAL_INPUT: JOURNEY,
  DELAY_REPAY_TICKET_UPLOAD_IMAGE: PHOTO,
} = Routes;

const getDraft = () => getDelayRepayDetailsItem(store.getState());

/** Answers the alert after a press of Next, and returns its text. */
const readAlert = async () => {
  const { textContent } = await findAlert('Invalid information');
  await press('OK');
  return textContent;
};

const setToday = () =>
  act(() => {
    const delayedDate = toDelayedDate(ServiceTime.now().formatDate());
    dispatch(setDelayRepayDetails({ delayedDate }));
  });

test.each<[DRJourneyType, string, Parameters<typeof waitForScreen>[0]]>([
  ['SINGLE_RETURN', 'Paper ticket', Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT],
  ['SINGLE_RETURN', 'eTicket', Routes.DELAY_REPAY_ETICKET_TYPE_SELECTION],
  ['SINGLE_RETURN', 'Oyster / Contactless', Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD],
  ['SEASON', 'Paper ticket', Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP],
  ['SEASON', 'qorb', Routes.DELAY_REPAY_QORB_TYPE_SELECTION],
  ['FLEXI', 'qorb', Routes.DELAY_REPAY_QORB_DETAILS],
])('for a ticket of the kind %s, "%s" opens %s', async (selectedJourneyType, medium, next) => {
  const { ticket } = getDraft();
  dispatch(setDelayRepayDetails({ ticket: { ...ticket, number: '12345' } }));
  const parameters = { selectedJourneyType };
  await openScreen(Routes.DELAY_REPAY_TICKET_TYPE_SELECTION, TicketTypeSelection, parameters);
  await press(medium);
  await waitForScreen(next);
  expect(getDraft().ticket.number).toBeNull();
});

test('the customer’s own smartcard is filled in', async () => {
  await signIn('tickets@passenger.example');
  await openScreen(
    Routes.DELAY_REPAY_TICKET_TYPE_SELECTION,
    TicketTypeSelection,
    { selectedJourneyType: 'FLEXI' },
    { screens: { [Routes.DELAY_REPAY_SMARTCARD_DETAILS]: TicketSmartcardDetails } },
  );
  await waitFor(() => expect(backend.received(/smartcard/)).not.toHaveLength(0));
  // The answer changes nothing that can be seen here.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  await press('Other smartcard');
  await screen.findByDisplayValue('633597-0123-4567-8901');
  await fillIn(/enter Cost/, '5,432');
  await press('Next');
  expect(await readAlert()).toContain('Cost of ticket');
  await fillIn(/enter Cost/, '12,5');
  await press('Next');
  await waitForScreen(JOURNEY);
  expect(getDraft().ticket).toMatchObject({
    number: null,
    type: 'smart-flexi',
    price: 1250,
    smartcardNumber: '633597012345678901',
  });
});

test('a smartcard needs its whole number', async () => {
  const parameters = { smartcard: '', selectedTicketType: 'ALL' } as const;
  await openScreen(Routes.DELAY_REPAY_SMARTCARD_DETAILS, TicketSmartcardDetails, parameters);
  await fillIn(/^Enter Smartcard number/, '01234567');
  await press('Next');
  expect(await readAlert()).toContain('Smartcard number, Cost of ticket');
  await fillIn(/^Enter Smartcard number/, '633597-0123-4567-8901');
  await fillIn(/enter Cost/, '3');
  await press('Next');
  await waitForScreen(JOURNEY);
  expect(getDraft().ticket).toMatchObject({
    type: 'contactless-vexo',
    smartcardNumber: '633597012345678901',
  });
});

test.each([
  [false, 'Cost of ticket, Ticket number, Ticket origin, Ticket destination, Ticket issue date'],
  [true, 'Cost of ticket, Ticket numberOK'],
])('a paper ticket in the group %s asks for %s', async (isHVL, names) => {
  jest.replaceProperty(Config, 'isHVL', isHVL);
  await openScreen(Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT, TicketParerManualInput);
  await press('Next');
  expect(await readAlert()).toContain(names);
  expect(screen.queryAllByText(/^Ticket origin/)).toHaveLength(isHVL ? 0 : 1);
});

test('only a weekly paper season asks for its journey', async () => {
  const route = Routes.DELAY_REPAY_TICKET_PAPER_SEASON_MANUAL_INPUT;
  await openScreen(route, TicketPaperSeasonDetails);
  await fillIn(/enter Cost/, '0');
  await fillIn(/enter 5-digit/, '1234');
  await fillIn(/enter Photocard/, 'AB-12');
  await press(/Ticket type/, 'radiogroup');
  await press('Week', 'radio');
  await press('Next');
  expect(await readAlert()).toContain(
    'Cost of ticket, Ticket number, Photocard number, Ticket origin, Ticket destination, Ticket issue date',
  );
  screen.getByText('Price should be a number');
  screen.getByText('Ticket number should be 5 digits');
  screen.getByText('Only letters and numbers required');

  await press(/Ticket type/, 'radiogroup');
  await press('Monthly', 'radio');
  await fillIn(/enter Cost/, '100');
  await fillIn(/enter 5-digit/, '12345');
  await fillIn(/enter Photocard/, ' AB12 ');
  await press('Next');
  expect(await waitForScreen(PHOTO)).toMatchObject({
    ticketType: 'paperTicket',
    paperTicketType: 'PAPER_SEASON',
    ticketDetails: { ticketType: 'monthly', photocardNumber: 'AB12' },
  });
});

test('an e-ticket has eleven letters and digits', async () => {
  const parameters = { selectedETicketType: 'single' } as const;
  await openScreen(Routes.DELAY_REPAY_ETICKET_DETAILS, ETicketDetails, parameters);
  await fillIn(/enter Ticket number/, 'TTK8M4XQ2');
  await press('Next');
  await readAlert();
  screen.getByText('Ticket number must be exactly 11 characters');
  await fillIn(/enter Ticket number/, ' TTK8M4XQ2RS');
  await fillIn(/enter Cost/, '20');
  await press('Next');
  const ticketDetails = { ticketNumber: 'TTK8M4XQ2RS', ticketCost: '20' };
  expect(await waitForScreen(PHOTO)).toMatchObject({ ...parameters, ticketDetails });
});

const season = { ticketType: 'paperTicket', paperTicketType: 'PAPER_SEASON' } as const;
const week = { ticketNumber: '12345', ticketCost: '30', ticketType: 'week' };

test('a season’s photo may have been sent before', async () => {
  const parameters = { ...season, ticketDetails: week };
  await openScreen(PHOTO, TicketImageUpload, parameters);
  const next = screen.getByRole('button', { name: 'Next' });
  expect(next.getAttribute('aria-disabled')).toBe('true');
  await press(/^I have previously provided/, 'checkbox');
  await press('Next');
  await waitForScreen(JOURNEY);
  expect(getDraft()).toMatchObject({
    ticket: { type: 'season-weekly', previousUpload: true },
    filesAttached: [],
  });
});

test.each([
  [TicketImageUpload, PHOTO, { ...season, ticketDetails: week }],
  [
    TicketOysterImageUpload,
    Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD,
    { selectedJourneyType: 'SINGLE_RETURN' },
  ],
] as const)('some brands always need a photo: %p', async (component, route, parameters) => {
  jest.replaceProperty(Config, 'isHVL', true);
  await openScreen(route, component as typeof TicketImageUpload, parameters as never);
  await screen.findByRole('button', { name: 'Next' });
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('an Oyster statement goes with the claim', async () => {
  const attachedFiles = [{ name: 'a.png', type: 'image/png', uri: 'blob:1' }];
  const parameters = { attachedFiles, selectedJourneyType: 'SINGLE_RETURN' } as const;
  await openScreen(Routes.DELAY_REPAY_OYSTER_DETALES, TicketOysterDetails, parameters);
  await fillIn(/enter Cost/, '2.80');
  await press('Next');
  await waitForScreen(JOURNEY);
  expect(getDraft()).toMatchObject({
    ticket: { type: 'contactless-paygo', price: 280, previousUpload: true },
    filesAttached: attachedFiles,
  });
});

test('a known ticket leads to the journeys of earlier claims, or to a new one', async () => {
  const { id } = await signIn('claims@passenger.example');
  setToday();
  const customerTickets = await getCustomerTickets(id);
  const open = () => openScreen(Routes.DELAY_REPAY_TICKET_LIST, TicketsList, { customerTickets });
  await open();
  await press(/^Tonbridge to London/);
  expect(await waitForScreen(EARLIER_JOURNEYS)).toHaveProperty('previousClaimJourneys.0.travel');
  expect(getDraft().ticket).toMatchObject({
    type: 'qorb-monthly',
    autofilled: true,
    isFlexiPassActivated: null,
  });
  await open();
  backend.faults.add({ path: /journeys$/, status: 500 });
  await press(/^Tonbridge to London/);
  await waitForScreen(JOURNEY);
});

test('a day that was changed at the review has its own tickets on the way back', async () => {
  const { id } = await signIn('claims@passenger.example');
  setToday();
  const customerTickets = await getCustomerTickets(id);
  await openScreen(Routes.DELAY_REPAY_TICKET_LIST, TicketsList, { customerTickets });
  await screen.findByText(/^Tonbridge to London/);
  // No ticket was valid then.
  act(() => dispatch(setDelayRepayDetails({ delayedDate: toDelayedDate('2020-01-01') })));
  expect(screen.queryByText(/^Tonbridge to London/)).toBeNull();
});

test('the customer’s Qorbs of the chosen kind are offered', async () => {
  await signIn('claims@passenger.example');
  setToday();
  const route = Routes.DELAY_REPAY_QORB_DETAILS;
  await openScreen(route, QorbsDetails, { selectedQorbType: 'qorb-monthly' });
  await press(/^Tonbridge to London/);
  await waitForScreen(EARLIER_JOURNEYS);
  const { number, type, ...ticket } = getDraft().ticket;
  expect([number, type]).toEqual([expect.any(String), 'qorb-monthly']);
  expect(ticket).not.toHaveProperty('isFlexiPassActivated');

  await openScreen(route, QorbsDetails, { selectedQorbType: 'qorb-weekly' });
  await screen.findByLabelText(/enter Ticket number/);
  expect(screen.queryByText(/^Tonbridge to London/)).toBeNull();
});

test('season tickets are found by photocard, also after a failure', async () => {
  await signIn('tickets@passenger.example');
  await openScreen(Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP, PaperSeasonLookup, undefined, {
    screens: { [Routes.DELAY_REPAY_PAPER_SEASON_TICKETS_LIST]: PaperSeasonTicketsList },
  });
  await screen.findByDisplayValue('AB1234');
  await fillIn(/^Enter Postcode/, 'TN23 1PP');
  backend.faults.add({ path: /photocard\/AB1234/, drop: true, times: 1 });
  await press('Next');
  await screen.findByText('There was an error with the network');
  await press('Try again');
  await press(/215\.40/);
  await waitForScreen(JOURNEY);
  expect(getDraft().ticket).toMatchObject({
    number: '04711',
    type: 'season-monthly',
    photocardNumber: 'AB1234',
    autofilled: true,
  });
});
