import { useEffect, useEffectEvent, useRef } from 'react';
import { useSession } from '@/services/session/useSession';
import { giveOrderToCustomer } from './orderOfCustomer';
import type { PaymentActor } from './usePaymentMachine';

/** Follows a sign-in or sign-out while the payment screen is open. */
export const usePaymentCustomer = (actor: PaymentActor) => {
  const { customerId } = useSession();
  const shownCustomer = useRef(customerId);

  const tellMachine = useEffectEvent((current: typeof customerId) => {
    const former = shownCustomer.current;
    shownCustomer.current = current;
    if (Boolean(current) !== Boolean(former)) {
      actor.send({ type: current ? 'userLoggedIn' : 'userLoggedOut' });
      // If this fails, the payment tries again.
      giveOrderToCustomer().catch(() => {});
    }
  });
  useEffect(() => tellMachine(customerId), [customerId]);
};
