import { OrderDeliveryType } from '@/config/orders';
import { SmartcardErrorBlocking, SmartcardErrorNonBlocking } from '@/config/smartcards';
import type { Order } from '@/model/order/Order';
import type { DeliveryOption } from './DeliveryOption';

const { QORB, SMARTCARD, STATION, ETICKET } = OrderDeliveryType;

interface Circumstances {
  readonly order?: Order;
  readonly enableQorbs?: boolean;
  readonly qorbsInactive?: boolean;
  /** Whether the tickets can be loaded onto the customer's smartcard. */
  readonly isSmartcardAvailable: boolean;
  /** Whether something prevents that for good. */
  readonly isSmartcardBlocked: boolean;
}

/** What the delivery options mean for the customer and the order. */
export const judgeOptions = (
  options: readonly DeliveryOption[],
  { order, enableQorbs, qorbsInactive, isSmartcardAvailable, isSmartcardBlocked }: Circumstances,
) => {
  const find = (kind: OrderDeliveryType) =>
    options.find(({ internalName }) => internalName === kind);
  // Mobile tickets are season tickets; without its card, the option does not exist for the customer.
  const qorb = enableQorbs && order?.hasSeasonTrip() ? find(QORB) : undefined;
  const eTicket = find(ETICKET);
  const smartcard = find(SMARTCARD);
  const station = find(STATION);

  const isQorbUsable = Boolean(qorb && qorb.errors.length === 0 && !qorbsInactive);
  const isSmartcardUsable = Boolean(smartcard && isSmartcardAvailable);
  const isSmartcardEnforced = Boolean(smartcard?.isEnforced);

  const methods: readonly [OrderDeliveryType, boolean][] = [
    [QORB, isQorbUsable],
    [ETICKET, Boolean(eTicket) && !isSmartcardEnforced],
    [SMARTCARD, isSmartcardUsable],
    [STATION, Boolean(station) && !isSmartcardEnforced],
  ];
  const usableMethods = methods.filter(([, isUsable]) => isUsable).map(([method]) => method);

  return {
    qorb,
    eTicket,
    smartcard,
    station,
    isQorbUsable,
    isSmartcardEnforced,
    isSmartcardServiceDown: Boolean(
      smartcard?.hasError(SmartcardErrorBlocking.SERVICE_NOT_AVAILABLE),
    ),
    /** The options were asked for before the customer signed in. */
    isForGuest: Boolean(
      smartcard?.errors.some(
        (error) => Object.keys(error)[0] === SmartcardErrorNonBlocking.NOT_LOGGED,
      ),
    ),
    hasUsableOption: isQorbUsable || isSmartcardUsable || Boolean(eTicket) || Boolean(station),
    isEnforcedAndBlocked: isSmartcardEnforced && isSmartcardBlocked && !qorb,
    usableMethods,
    defaultMethod: usableMethods[0],
  };
};

export type JudgedOptions = ReturnType<typeof judgeOptions>;
