import { CompensationMethod } from '@/config/delayRepay';
import { asMessageId, type FormatMessage } from '@/i18n/formatMessage';
import type { DelayRepayReimbursement } from '../drafts/claimDraft';

type BankText = 'drClaim.claimDetails.detailsItem.bacs' | 'oneClickDR.home.bacs';

/** How a compensation is paid; an empty text for a way that the app does not know. */
export const describeRepayment = (
  { method, ...account }: DelayRepayReimbursement,
  bankText: BankText,
  formatMessage: FormatMessage,
) => {
  const { charity = '' } = account;
  switch (method) {
    case CompensationMethod.BANK_TRANSFER:
      return formatMessage(bankText, {
        sortCode: account.sortCode ?? '',
        accountNumber: account.accountNumber ? `****${account.accountNumber.slice(4)}` : '',
      });
    case CompensationMethod.PAY_PAL:
      return formatMessage('oneClickDR.home.paypal', { value: account.paypalEmail ?? '' });
    case CompensationMethod.CHARITY:
      return formatMessage('oneClickDR.home.rail-charity', {
        value: formatMessage(
          asMessageId(`oneClickDR.home.charity.option.${charity}`),
          undefined,
          charity ?? '',
        ),
      });
    case 'e-vouchers':
    case 'credit/debit card':
    case 'cashable voucher':
      return formatMessage(`oneClickDR.home.${method}`);
    default:
      return '';
  }
};
