/*
 * Makes the shopping and payment icons. Nearly all wrap one library glyph; the one with a dot is
 * composed, with a hole cut in the glyph before the dot is painted.
 */
import basket from '@mdi/svg/svg/basket.svg';
import cart from '@mdi/svg/svg/cart.svg';
import cashRefund from '@mdi/svg/svg/cash-refund.svg';
import creditCardOutline from '@mdi/svg/svg/credit-card-outline.svg';
import gift from '@mdi/svg/svg/gift.svg';
import receiptTextClockOutline from '@mdi/svg/svg/receipt-text-clock-outline.svg';
import repeat from '@mdi/svg/svg/repeat.svg';
import wallet from '@mdi/svg/svg/wallet.svg';
import { disc, place } from './compose';
import { toStyledIcon } from './toStyledIcon';

/**
 * Shared middle of the hole and the dot in RefundDot, so that they stay concentric.
 */
const dot = { x: 19.5, y: 5 };

export const Basket = toStyledIcon(basket);
export const Cart = toStyledIcon(cart);
export const Card = toStyledIcon(creditCardOutline);
export const Wallet = toStyledIcon(wallet);
export const Gift = toStyledIcon(gift);
export const Refund = toStyledIcon(cashRefund);
/**
 * The hole's radius of 4.8 against the dot's 3.3 leaves a clear ring 1.5 units wide. The dot
 * belongs in above, because the hole would remove it from parts.
 */
export const RefundDot = toStyledIcon({
  parts: [place(cashRefund, 0.95, { x: 11, y: 12.6 })],
  hole: { d: disc(4.8, dot) },
  above: [{ d: disc(3.3, dot) }],
});
export const Reorder = toStyledIcon(repeat);
export const OrderHistory = toStyledIcon(receiptTextClockOutline);
