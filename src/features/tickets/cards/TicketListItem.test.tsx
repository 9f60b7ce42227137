import { act, screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import * as appState from '@/platform/appState';
import { getWalletTickets } from '../requests';
import { TicketWallet } from '../TicketWallet';
import { TicketListItem } from './TicketListItem';

startBackend();

test('a ticket that was left open shows its way back once the way there is over', async () => {
  const listen = jest.spyOn(appState, 'onReturnToForeground');
  await signIn('tickets@passenger.example');
  const { result } = await getWalletTickets(100002, { expired: false });
  const ticket = result
    .map((item) => new TicketWallet(item))
    .find(({ fares }) => fares[0]?.isReturn());
  const { outwardJourney, returnJourney } = ticket?.fares[0] ?? {};
  const end = outwardJourney?.validTo?.getTimestamp() ?? 0;
  Object.assign(returnJourney ?? {}, { validTo: outwardJourney?.validTo?.plus({ days: 30 }) });

  await showElement(<TicketListItem item={ticket as TicketWallet} order={1} totalCount={1} />);
  screen.getByRole('button', { name: 'Outbound, Selected' });
  jest.spyOn(Date, 'now').mockReturnValue(end + 1000);
  act(() => {
    for (const [listener] of listen.mock.calls) {
      listener();
    }
  });
  screen.getByRole('button', { name: 'Return, Selected' });
});
