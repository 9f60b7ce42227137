import { createContext } from 'react';
import type { ActorRefFrom } from 'xstate';
import type { pointToPointMachine } from './pointToPointMachine';

interface PointToPoint {
  readonly pointToPointService?: ActorRefFrom<typeof pointToPointMachine>;
}

/** The search that the screens of the Plan stack share; elsewhere there is none. */
export const PointToPointContext = createContext<PointToPoint>({});
