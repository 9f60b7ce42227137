import { renderHook } from '@testing-library/react';
import { LogoApplePay, LogoMaestro, LogoMastercard, LogoVisa } from '@/theme/pictures/pictures';
import { settle } from './settlingRule';
import { usePaymentInfo } from './usePaymentInfo';

test.each([
  [-1000, 500, true, 500],
  [-300, 500, false, 200],
  [1500, 500, false, 2000],
  [-1000, undefined, true, 1000],
  [-500, 500, false, 0],
])('a difference of %p and a fee of %p: refund %p, %p pence', (...row) => {
  const [difference, adminFee, isRefund, amount] = row;
  expect(settle({ difference, adminFee })).toEqual({ isRefund, amount });
});

test.each([
  ['card', 'MC_DEBIT', 1234, LogoMastercard, undefined, '1234'],
  ['hosted-card', 'Maestro', '999', LogoMaestro, undefined, '999'],
  ['apple-pay', 'VISA_CREDIT', '4000123', LogoVisa, LogoApplePay, '0123'],
  ['voucher', undefined, undefined, undefined, undefined, undefined],
] as const)('a payment by %s with %p %p', (type, cardType, cardPan, card, wallet, lastFour) => {
  const { result } = renderHook(() => usePaymentInfo({ type, cardType, cardPan }));
  expect(result.current).toEqual({
    lastFour,
    hiddenPan: lastFour && `**** **** **** ${lastFour}`,
    CardTypeImage: card,
    PaymentMethodImage: wallet,
  });
});
