import { assign, fromPromise, setup } from 'xstate';
import { DeliveryOption } from './DeliveryOption';
import { getDeliveryOptions } from './requests';

interface OrderKey {
  readonly orderId: string | null;
  readonly deviceToken: string | null;
}

interface DeliveryState extends OrderKey {
  readonly deliveryOptions: readonly DeliveryOption[];
  /** Set if there are no options because the back end did not answer with any list. */
  readonly hasFailed: boolean;
}

type DeliveryEvent = (
  | { readonly type: 'ORDER_DETAILS_SET' }
  /** Fetches again for the order that is already known. */
  | { readonly type: 'FETCH_DELIVERY_OPTIONS' }
) &
  OrderKey;

export const fetchDeliveryOptions = async ({ orderId, deviceToken }: OrderKey) => {
  const { result } = await getDeliveryOptions(orderId, deviceToken);
  return (result ?? []).map((record) => new DeliveryOption(record));
};

const setOrderDetails = { target: 'deliveryOptionsPending', actions: 'setOrderDetails' } as const;

/** Fetches how the open order can be delivered. Events that come meanwhile are dropped. */
export const deliveryMachine = setup({
  types: {
    context: {} as DeliveryState,
    events: {} as DeliveryEvent,
    tags: {} as 'loading',
  },
  actors: {
    fetchDeliveryOptions: fromPromise<readonly DeliveryOption[], OrderKey>(({ input }) =>
      fetchDeliveryOptions(input),
    ),
  },
  actions: {
    setOrderDetails: assign(({ event: { orderId, deviceToken } }) => ({ orderId, deviceToken })),
  },
}).createMachine({
  id: 'delivery',
  context: { deliveryOptions: [], hasFailed: false, orderId: null, deviceToken: null },
  initial: 'awaitingOrderDetails',
  states: {
    awaitingOrderDetails: { on: { ORDER_DETAILS_SET: setOrderDetails } },
    deliveryOptionsPending: {
      tags: 'loading',
      invoke: {
        id: 'fetchDeliveryOptions',
        src: 'fetchDeliveryOptions',
        input: ({ context: { orderId, deviceToken } }) => ({ orderId, deviceToken }),
        onDone: {
          target: 'deliveryOptionsReady',
          actions: assign(({ event }) => ({ deliveryOptions: event.output, hasFailed: false })),
        },
        onError: {
          target: 'deliveryOptionsReady',
          actions: assign({ deliveryOptions: [], hasFailed: true }),
        },
      },
    },
    deliveryOptionsReady: {
      on: {
        ORDER_DETAILS_SET: setOrderDetails,
        FETCH_DELIVERY_OPTIONS: 'deliveryOptionsPending',
      },
    },
  },
});
