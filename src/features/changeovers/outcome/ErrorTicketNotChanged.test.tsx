import { screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { Routes } from '@/config/routes';
import { ErrorTicketNotChanged } from './ErrorTicketNotChanged';

startBackend();

test.each([
  [{ isRefund: true }, /hasn’t been changed, and your refund has not/],
  [{ isRefund: false }, /hasn’t been changed, and your payment has not/],
  [undefined, /hasn’t been changed, and your payment\/refund has not/],
  [{ isRefund: true, isUnknown: true }, /^We lost the connection before we could confirm/],
  [{ isUnknown: true, isEarlier: true }, /^Another change of a season ticket is still being paid/],
])('after %p the customer reads %p', async (params, text) => {
  await openScreen(
    Routes.CHANGEOVERS_ERROR_TICKET_HAS_NOT_BEEN_CHANGED,
    ErrorTicketNotChanged,
    params,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
