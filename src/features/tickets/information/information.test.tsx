import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { FareOrder } from '@/model/order/FareOrder';
import * as links from '@/services/links';
import { TicketInfo } from './TicketInfo';
import { TicketMoreInfo } from './TicketMoreInfo';

startBackend();

const qorb = { ticketNumber: 'KVQ1', orderId: '200', purchaseDateTime: '2026-07-01T23:30:00' };

test.each([
  [{ ticket: { ...qorb, price: 5 } }, ['Price £0.05', '01 July 2026', 'Reference N/A']],
  [
    { ticket: { ...qorb, price: 123456, nrsBookingReference: 'R7', changeoverOldTicketId: 3 } },
    ['Price £1,234.56', 'Reference R7', 'Changeover'],
  ],
  [{ ticket: { ...qorb, extra: '10:00 to Ashford' }, eTicket: true }, ['10:00 to Ashford']],
])('the information on ticket %#', async (parameters, texts) => {
  await openScreen(Routes.TICKET_DETAILS, TicketInfo, parameters);
  for (const text of [...texts, 'Ticket Number KVQ1', 'Order ID: 200']) {
    expect(document.body.textContent).toContain(text);
  }
  expect(document.body.textContent?.includes('Purchased on')).toBe(!('eTicket' in parameters));
});

test('a link opens its page only once the customer agrees to leave', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
  await openScreen(Routes.TICKET_DETAILS, TicketInfo, { ticket: qorb });
  await press('Terms & Conditions', 'link');
  await press('No, go back', 'link');
  await press('here.', 'link');
  await press('Yes, open');
  await waitFor(() => expect(openUrl.mock.calls).toEqual([[Config.ticketsCompensationLink]]));
});

test('a bought fare shows its passengers, dates and conditions', async () => {
  const fare = new FareOrder({
    origin: { name: 'Tonbridge', nlc: '5230' },
    destination: { name: 'Ashford', crs: 'AFK' },
    ticketTypeCode: { code: 'ADV', name: 'Advance', isAdvance: true, isFirstClass: true },
    outwardJourney: { validFrom: '2026-07-01T00:00:00' },
    tickets: [{ adults: 2, price: 2000, railcard: { code: 'NEW', name: 'Network Railcard' } }],
  });
  await openScreen(Routes.TICKET_MORE_INFO, TicketMoreInfo, { fare });
  for (const text of ['1st Advance', '1 July 2026', 'Network Railcard']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.getByText(/^Advance fares are valid only/)).toBeTruthy();
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
  await press('Details', 'link');
  await press('Yes, open');
  const page = `${Config.ticketLinkNRE}/5230/AFK/1-Jul-26/2000/First/Adult?railCard=NEW`;
  await waitFor(() => expect(openUrl.mock.calls).toEqual([[page]]));
});
