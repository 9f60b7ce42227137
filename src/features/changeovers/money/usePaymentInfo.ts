import { useMemo } from 'react';
import { ChangeoverPaymentType } from '@/config/changeovers';
import {
  LogoAmex,
  LogoApplePay,
  LogoGooglePay,
  LogoMaestro,
  LogoMastercard,
  LogoPayPal,
  LogoVisa,
} from '@/theme/pictures/pictures';

/** The first whose name is part of what the back end calls the card counts. */
const cardLogos = [
  ['amex', LogoAmex],
  ['visa', LogoVisa],
  ['maestro', LogoMaestro],
  ['mc', LogoMastercard],
  ['mastercard', LogoMastercard],
] as const;

const walletLogos: Readonly<Partial<Record<ChangeoverPaymentType, typeof LogoVisa>>> = {
  [ChangeoverPaymentType.APPLE_PAY]: LogoApplePay,
  [ChangeoverPaymentType.GOOGLE_PAY]: LogoGooglePay,
  [ChangeoverPaymentType.PAY_PAL]: LogoPayPal,
};

interface UsedPayment {
  readonly type: ChangeoverPaymentType;
  readonly cardType?: string;
  /** Masked or not: only its last four digits are shown. */
  readonly cardPan?: string | number;
}

/** How a payment that the customer made is shown. */
export const usePaymentInfo = ({ type, cardType, cardPan }: UsedPayment) =>
  useMemo(() => {
    const lastFour = cardPan ? `${cardPan}`.slice(-4) : undefined;
    const name = cardType?.toLowerCase() ?? '';
    return {
      lastFour,
      hiddenPan: lastFour && `**** **** **** ${lastFour}`,
      CardTypeImage: cardLogos.find(([part]) => name.includes(part))?.[1],
      PaymentMethodImage: walletLogos[type],
    };
  }, [type, cardType, cardPan]);
