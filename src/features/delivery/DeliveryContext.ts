import { createContext } from 'react';
import type { ActorRefFrom } from 'xstate';
import type { deliveryMachine } from './deliveryMachine';

interface Delivery {
  readonly deliveryService?: ActorRefFrom<typeof deliveryMachine>;
}

/** The delivery options, which outlive the delivery screen. Empty outside the Plan stack. */
export const DeliveryContext = createContext<Delivery>({});
