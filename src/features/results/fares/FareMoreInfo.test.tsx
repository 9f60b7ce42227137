import { screen } from '@testing-library/react';
import { showInPlanStack } from '@/app/testing/showInPlanStack';
import { Config } from '@/config/Config';
import { aFare, aReturnFare } from '@/model/journeyPlan/journeyPlanFixtures';
import { FareMoreInfo } from './FareMoreInfo';
import { getTicketPage } from './fareConditions';
import type { FareMoreInfoParameters } from './fareParameters';

const railcard = { code: 'YNG', name: '16-25 Railcard' };
const groupSave = { code: 'GS3', name: 'GroupSave' };
const ticket = { adults: 1, price: 2350 };
const single = {
  origin: { name: 'Haywards Heath', nlc: '5490' },
  destination: { name: 'Sway', crs: 'SWY' },
  tickets: [{ ...ticket, railcard }],
  outwardValidity: { from: '2024-02-05' },
};
const PAGE = '/5490/SWY/5-Feb-24/2350';

test.each([
  ['one railcard', {}, `${PAGE}/Standard/Adult?railCard=YNG`],
  ['no railcard', { tickets: [ticket] }, `${PAGE}/Standard/Adult?`],
  [
    'several railcards',
    { tickets: [...single.tickets, ...single.tickets] },
    `${PAGE}/Standard/Adult?`,
  ],
  ['first class', { tickets: [{ ...ticket, isFirstClass: true }] }, `${PAGE}/First/Adult?`],
  ['a group discount', { tickets: [{ ...ticket, railcard: groupSave }] }, undefined],
  ['a season ticket', { ticketType: { isSeason: true } }, undefined],
  ['a day pass', { ticketType: { code: 'SD4' } }, undefined],
  ['no date', { outwardValidity: {} }, undefined],
])('the national page on a ticket with %s', (_, fields, expected) => {
  const page = getTicketPage(aFare({ ...single, ...fields }), 'Adult');
  expect(page).toBe(expected && `${Config.ticketLinkNRE}${expected}`);
});

const show = (parameters: FareMoreInfoParameters) =>
  showInPlanStack(<FareMoreInfo route={{ params: parameters }} />);
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

test('a return fare shows its prices, dates and conditions', async () => {
  const fare = aReturnFare({
    ...single,
    tickets: [{ ...ticket, railcard }, ticket],
    totalPrice: 4700,
    originalTotalPrice: 5900,
    returnValidity: { from: '2024-02-05', until: '2024-03-04', break: true },
  });
  await show({ fare, overallPrice: 4700 });
  for (const text of [
    'Std Anytime Day Return',
    'Flexible ticket valid for travel at any time of day',
    '2 Adults at £23.50',
    '£59.00',
    'Mon 5 Feb 2024 - Mon 4 Mar 2024',
    'You must bring your Railcard(s) with you on your journey',
  ]) {
    expect(isShown(text)).toBe(true);
  }
  expect(screen.getAllByText('£47.00')).toHaveLength(2);
  expect(isShown('Break of journey')).toBe(false);
});

test('a season ticket is one passenger’s and has no class', async () => {
  const ticketType = { code: 'XXX', name: 'Flexi Season', isSeason: true };
  await show({ fare: aFare({ ...single, ticketType, tickets: [{ ...ticket, adults: 8 }] }) });
  expect(isShown('Flexi Season')).toBe(true);
  expect(isShown('1 Adult')).toBe(true);
  expect(isShown('Details')).toBe(false);
  expect(isShown(/^This ticket is refundable.* 28 days of the ticket expiry date/)).toBe(true);
});

test('the fare for the return journey does not repeat the passengers', async () => {
  const fare = aFare({ ...single, tickets: [{ ...ticket, railcard: groupSave }] });
  await show({ fare, returnFare: fare });
  expect(screen.getAllByText('Haywards Heath')).toHaveLength(2);
  expect(screen.getAllByText('1 Adult')).toHaveLength(1);
  expect(screen.getAllByText(/only valid if all passengers travel together/)).toHaveLength(2);
});
