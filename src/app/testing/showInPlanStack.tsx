import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { PropsWithChildren, ReactNode } from 'react';
import { createActor, fromPromise } from 'xstate';
import { Routes } from '@/config/routes';
import type { Addition } from '@/features/order/addToOrder';
import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { SearchInput, SearchResult } from '@/features/results/search/journeySearch';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { pointToPointMachine } from '@/features/results/search/pointToPointMachine';
import { Search } from '@/model/journeyPlan/Search';
import { Services } from '@/model/journeyPlan/Services';
import { navigationReference } from '@/services/navigation';
import { openScreen } from './openScreen';
import { goBack } from './user';

const findNothing = fromPromise<SearchResult, SearchInput>(async () => ({
  services: new Services(),
  noEarlierResults: false,
}));
/** Waits for the cards' entrance animation. */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 5)));

interface Situation {
  readonly isReturn?: boolean;
  /** The service already chosen for the outward journey. */
  readonly outboundService?: ServiceSelection;
}

/** For tests: renders part of the Plan tab after a search. Orders stay pending. */
export const showInPlanStack = async (
  content: ReactNode,
  { isReturn = false, outboundService }: Situation = {},
) => {
  const order = jest.fn(() => new Promise<Addition>(() => {}));
  const search = createActor(
    pointToPointMachine.provide({
      actors: {
        fetchServices: findNothing,
        refreshServices: findNothing,
        invokeOrder: fromPromise(order),
      },
    }),
  ).start();
  search.send({
    type: isReturn ? 'RETURN_SERVICES_REQUESTED' : 'SINGLE_SERVICES_REQUESTED',
    search: new Search(),
  });
  await settle();
  if (outboundService) {
    search.send({ type: 'OUTBOUND_SERVICE_SELECTED', outboundService });
  }

  const around = ({ children }: PropsWithChildren) => (
    <PointToPointContext value={{ pointToPointService: search }}>{children}</PointToPointContext>
  );
  await openScreen(Routes.PLAN_RESULTS, () => content, undefined, { below: [], around });
  await settle();
  // Tests press disabled buttons, too.
  const user = userEvent.setup({ delay: null, pointerEventsCheck: 0 });
  return {
    order,
    chosen: () => search.getSnapshot().context,
    state: () => search.getSnapshot().value,
    press: (name: string | RegExp) => user.click(screen.getByRole('button', { name })),
    route: () => navigationReference.getCurrentRoute(),
    goBack,
  };
};
