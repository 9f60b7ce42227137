import { ticketsSlice, updateTicketsAndQorbsAfterChangeover } from './ticketsSlice';
import { emptyWalletPage } from './WalletPage';

test('a changed ticket keeps its position, and a new one is appended', () => {
  const before = {
    ...ticketsSlice.getInitialState(),
    qorbs: [
      { id: 1, ticketId: 10 },
      { id: 2, ticketId: 20 },
    ],
    tickets: { ...emptyWalletPage, result: [{ id: 'a' }, { id: 'b' }] },
  };
  const walletTicketItem = { id: 'a', ticketState: 'EXPIRED' };
  const state = ticketsSlice.reducer(
    before,
    updateTicketsAndQorbsAfterChangeover({
      walletTicketItem,
      qorbs: [
        { id: 3, ticketId: 30 },
        { id: 1, ticketId: 10, status: 'changeovered' },
      ],
    }),
  );
  expect(state.qorbs).toEqual([
    { id: 1, ticketId: 10, status: 'changeovered' },
    { id: 2, ticketId: 20 },
    { id: 3, ticketId: 30 },
  ]);
  expect(state.tickets.result).toEqual([walletTicketItem, { id: 'b' }]);
});

test('a changeover that the wallet does not show yet changes the Qorb tickets alone', () => {
  const tickets = { ...emptyWalletPage, result: [{ id: 'a' }] };
  const state = ticketsSlice.reducer(
    { ...ticketsSlice.getInitialState(), tickets },
    updateTicketsAndQorbsAfterChangeover({ qorbs: [{ id: 1, ticketId: 10 }] }),
  );
  expect(state).toMatchObject({ tickets, qorbs: [{ id: 1 }] });
});
