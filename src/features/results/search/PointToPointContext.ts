import { createContext } from 'react';
import type { ActorRefFrom } from 'xstate';
import type { pointToPointMachine } from './pointToPointMachine';

interface PointToPoint {
  readonly pointToPointService?: ActorRefFrom<typeof pointToPointMachine>;
}

/** The search shared by the screens of the Plan stack. Empty outside it. */
export const PointToPointContext = createContext<PointToPoint>({});
