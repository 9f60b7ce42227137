import { Spacer } from '@/components/layout/Spacer';
import { SectionHeader } from '@/components/text/SectionHeader';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PaymentCardList } from './PaymentCardList';
import { VouchersList } from './VouchersList';

/** The cards and eVouchers in the customer's account. */
export const PaymentAndVouchers = () => {
  const formatMessage = useFormatMessage();
  const texts = 'menuScreen.paymentAndVoucherScreen.section';
  return (
    <VouchersList>
      <SectionHeader role="heading">{formatMessage(`${texts}.paymentCards.title`)}</SectionHeader>
      <Spacer />
      <PaymentCardList />
      <Spacer height={32} />
      <SectionHeader role="heading">{formatMessage(`${texts}.eVoucher.title`)}</SectionHeader>
      <Spacer />
    </VouchersList>
  );
};
