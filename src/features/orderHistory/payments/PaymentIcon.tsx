import { ORDER_PAYMENT_KEY, PAYMENT_CARD_TYPE } from '@/config/payments';
import type { PaymentEntry } from '@/model/order/Payments';
import {
  LogoAmex,
  LogoApplePay,
  LogoGooglePay,
  LogoMaestro,
  LogoMastercard,
  LogoPayPal,
  LogoVisa,
} from '@/theme/pictures/pictures';

type Logo = typeof LogoVisa;

const walletLogos: Readonly<Record<string, Logo | undefined>> = {
  [ORDER_PAYMENT_KEY.PAY_PAL]: LogoPayPal,
  [ORDER_PAYMENT_KEY.APPLE_PAY]: LogoApplePay,
  [ORDER_PAYMENT_KEY.GOOGLE_PAY]: LogoGooglePay,
};

const cardLogos: Readonly<Record<string, Logo | undefined>> = {
  [PAYMENT_CARD_TYPE.AMEX]: LogoAmex,
  [PAYMENT_CARD_TYPE.MAESTRO]: LogoMaestro,
  [PAYMENT_CARD_TYPE.MASTERCARD]: LogoMastercard,
  [PAYMENT_CARD_TYPE.MC_CREDIT]: LogoMastercard,
  [PAYMENT_CARD_TYPE.MC_DEBIT]: LogoMastercard,
  [PAYMENT_CARD_TYPE.VISA_CREDIT]: LogoVisa,
  [PAYMENT_CARD_TYPE.VISA_DEBIT]: LogoVisa,
};

export const isCardPayment = (paymentMethodName: ORDER_PAYMENT_KEY) =>
  paymentMethodName === ORDER_PAYMENT_KEY.CARDS ||
  paymentMethodName === ORDER_PAYMENT_KEY.HOSTED_CARDS;

interface PaymentIconProps {
  paymentMethod: Pick<PaymentEntry, 'cardType'>;
  paymentMethodName: ORDER_PAYMENT_KEY;
}

/** The logo of a wallet or card brand, if it has one. */
export const PaymentIcon = ({ paymentMethod, paymentMethodName }: PaymentIconProps) => {
  const WalletLogo = walletLogos[paymentMethodName];
  const CardLogo = isCardPayment(paymentMethodName)
    ? cardLogos[paymentMethod.cardType ?? '']
    : undefined;
  if (WalletLogo) {
    return <WalletLogo resizeMode="cover" style={{ width: 42, height: 24 }} />;
  }
  return CardLogo ? <CardLogo resizeMode="cover" style={{ width: 24, height: 24 }} /> : null;
};
