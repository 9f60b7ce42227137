import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getQorbs } from '@/features/tickets/requests';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../backend/world/stations';
import { resetChangeoversState } from './changeoversSlice';
import { createDraftChangeoverAction, fetchChangeoversTicketsAction } from './draftOperations';
import { getChangeoversDraft, getChangeoversOptions } from './selectors';

const backend = startBackend();
const london = requireStation('LON').nlc;
const ashford = requireStation('AFK').nlc;
const tonbridge = requireStation('TON').nlc;

const findTicket = async () => {
  const { id } = await signIn('tickets@passenger.example');
  const ticket = (await getQorbs(id)).find(({ canBeChangedOver }) => canBeChangedOver);
  if (!ticket) {
    throw new Error('No ticket can be exchanged.');
  }
  return ticket;
};

const search = (orderId?: string, origin = ashford) =>
  dispatch(fetchChangeoversTicketsAction({ orderId, origin, destination: london }));

const getErrors = () => store.getState().changeovers.error;

test('without a customer nothing is sent', async () => {
  await search('1');
  await dispatch(createDraftChangeoverAction({ orderId: '1' } as never));
  expect(getErrors()).toEqual({ search: 'FareNotFoundError', create: 'AuthError' });
  expect(backend.received(/changeover/)).toEqual([]);
});

test.each([
  [{ status: 500 }, 'UnexpectedError'],
  [
    { status: 400, body: { errors: { errorType: 'CannotBeFulfilledAsQorbError' } } },
    'CannotBeFulfilledAsQorbError',
  ],
])('a search that is answered with %p has failed with %s', async (fault, errorType) => {
  const { orderId } = await findTicket();
  backend.faults.add({ path: /calculate$/, ...fault });
  await search(orderId);
  expect(getErrors().search).toBe(errorType);
});

test('only the search and the draft that were started last count', async () => {
  const ticket = await findTicket();
  backend.faults.add({ path: /calculate$/, delayMs: 100, times: 1 });
  const late = search(ticket.orderId, tonbridge);
  await search(ticket.orderId);
  await late;
  const [option] = getChangeoversOptions(store.getState());
  expect(option?.origin).toBe(ashford);

  const offers = option?.classOptions ?? [];
  const draft = (at: number) =>
    dispatch(
      createDraftChangeoverAction({
        orderId: ticket.orderId,
        ticketId: ticket.id,
        fromOrigin: ticket.origin?.nlc,
        fromDestination: ticket.destination?.nlc,
        fromRouteCode: ticket.routeCode,
        toOrigin: ashford,
        toDestination: london,
        toRouteCode: option?.routeCode ?? '',
        daysRemaining: offers[at]?.changeoverCalculation.daysRemaining ?? 0,
        newPrice: offers[at]?.price ?? 0,
        oldPrice: ticket.price,
      }),
    );
  backend.faults.add({ path: /customer\/\d+$/, delayMs: 100, times: 1 });
  const lateDraft = draft(0);
  await draft(1);
  await lateDraft;
  expect(getChangeoversDraft(store.getState())?.newPrice).toBe(offers[1]?.price);

  const abandoned = draft(0);
  dispatch(resetChangeoversState());
  await abandoned;
  expect(getChangeoversDraft(store.getState())).toBeUndefined();
});
