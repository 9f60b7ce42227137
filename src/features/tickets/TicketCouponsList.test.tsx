/*
 * Runs the coupon list against a test back end, from the sign-in to the screen that presents a
 * coupon. The answers are set for paths that end in `/surfaced`, and each has to be in place
 * before the screen opens or asks again.
 */
import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { TicketCouponsList } from './TicketCouponsList';

const backend = startBackend();

const ticket = { id: 31, origin: { name: 'Tonbridge' }, destination: { name: 'Ashford' } };
const coupon = { id: 5, ticketId: 31, customerId: 1, createdDate: '2026-07-01T08:05:00' };
const answer = (fault: object) => backend.faults.add({ path: /\/surfaced$/, ...fault });

/**
 * Half past midnight on 1 July in London is still 30 June in UTC, so a day taken from UTC would
 * fail the check of the query.
 */
const open = async () => {
  await signIn('tickets@passenger.example');
  await openScreen(Routes.TICKETS_COUPONS_LIST, TicketCouponsList, {
    ticket,
    delayRepayDate: new ServiceTime('2026-07-01T00:30:00'),
  });
};

test('a day without coupons says so', async () => {
  answer({ body: [] });
  await open();
  await screen.findByText('No ticket was used on this day');
  expect(backend.received(/surfaced/)[0]).toMatchObject({ query: { date: '2026-07-01' } });
});

test('a failure is not taken for an unused ticket; a later answer leads to the coupon', async () => {
  answer({ status: 503 });
  await open();
  await screen.findByText('Something went wrong');
  // A failure brings no coupons either, so the message for an empty day has to be ruled out too.
  expect(screen.queryByText('No ticket was used on this day')).toBeNull();

  answer({ body: [coupon, { ...coupon, id: 6, createdDate: '2026-07-01T17:40:00' }] });
  await press('Try again');
  await screen.findByRole('heading', {
    name: '2 coupons available from Tonbridge to Ashford on 1 July 2026.',
  });
  // 17:40 belongs to the second coupon, so id 6 below proves that the pressed row is passed on and
  // not simply the first.
  await press(/17:40/);
  expect(await waitForScreen(Routes.QORB_DELAY_REPAY_COUPON_PRESENTATION)).toMatchObject({
    ticket,
    coupon: { id: 6 },
  });
});
