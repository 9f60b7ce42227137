import { changeoverPurchase } from '@/features/changeovers/payment/changeoverPurchase';
import { railcardPurchase } from '@/features/digitalRailcards/payment/railcardPurchase';
import { orderPurchase } from '@/features/payment/orderPurchase';
import { setPurchaseRules } from '@/features/paymentAttempt/purchaseRules';

/** Says how each kind of purchase is paid for. Whatever settles a payment comes with the later code. */
export const connectPayments = () =>
  setPurchaseRules({
    order: orderPurchase,
    changeover: changeoverPurchase,
    railcard: railcardPurchase,
  });
