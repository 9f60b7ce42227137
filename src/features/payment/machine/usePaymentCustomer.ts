import { useEffect, useEffectEvent, useRef } from 'react';
import { forgetOrder } from '@/features/order/openOrder';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { giveOrderToCustomer } from './orderOfCustomer';
import type { PaymentActor } from './usePaymentMachine';

/**
 * Follows a sign-in or sign-out while the payment screen is open. Somebody who signs out leaves no
 * order behind, but a payment that is under way ends first.
 */
export const usePaymentCustomer = (actor: PaymentActor) => {
  const { customerId } = useSession();
  const isLocked = useSelector(({ order }) => order.isLocked);
  const shownCustomer = useRef(customerId);
  const hasSignedOut = useRef(false);

  const tellMachine = useEffectEvent((current: typeof customerId) => {
    const former = shownCustomer.current;
    shownCustomer.current = current;
    if (Boolean(current) !== Boolean(former)) {
      hasSignedOut.current = !current;
      actor.send({ type: current ? 'userLoggedIn' : 'userLoggedOut' });
      // If this fails, the payment tries again.
      giveOrderToCustomer().catch(() => {});
    }
  });

  useEffect(() => {
    tellMachine(customerId);
    if (hasSignedOut.current && !isLocked) {
      hasSignedOut.current = false;
      forgetOrder();
    }
  }, [customerId, isLocked]);
};
