import { zodResolver } from '@hookform/resolvers/zod';
import { type Resolver, useForm } from 'react-hook-form';
import { z } from 'zod';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { CompensationMethod } from '@/config/delayRepay';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import { useTask } from '@/services/tasks/useTask';
import type { DelayRepayReimbursement } from '../drafts/claimDraft';
import { getBacsValidation } from './requests';

export interface RepaymentValues {
  readonly sortCode: string;
  readonly accountNumber: string;
  readonly paypalEmail: string;
}

/** The values of the chosen way only. */
export type RepaymentDetails = Partial<RepaymentValues>;

const createNumberRule = (length: number, wrongLength: MessageId) =>
  requiredText
    .regex(/^\d+$/, 'forms.error.checkDetails' satisfies MessageId)
    .length(length, wrongLength);

const bankRules = z.object({
  sortCode: createNumberRule(6, 'forms.error.sortCodeLength'),
  accountNumber: createNumberRule(8, 'forms.error.accountNumberLength'),
});
const payPalRules = z.object({ paypalEmail: emailAddress });

const rules: Readonly<Record<string, z.ZodObject>> = {
  [CompensationMethod.BANK_TRANSFER]: bankRules,
  [CompensationMethod.PAY_PAL]: payPalRules,
};
const nothingAsked = z.object({});

const checkBank = async ({ sortCode, accountNumber }: RepaymentDetails) => {
  if (sortCode && accountNumber) {
    await getBacsValidation(sortCode, accountNumber);
  }
};

interface RepaymentFormOptions {
  /** The chosen way. What was typed for another is kept. */
  readonly method: string;
  /** The details to begin with. */
  readonly initial?: DelayRepayReimbursement | null;
  /** Called once the details have been checked, by the bank too. */
  readonly onDone: (details: RepaymentDetails) => void;
}

/** The form of `RepaymentFields`: `submit` when the customer goes on. */
export const useRepaymentForm = ({ method, initial, onDone }: RepaymentFormOptions) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const { sortCode = '', accountNumber = '', paypalEmail = '' } = initial ?? {};
  const form = useForm<RepaymentValues>({
    defaultValues: { sortCode, accountNumber, paypalEmail },
    resolver: zodResolver(rules[method] ?? nothingAsked) as unknown as Resolver<RepaymentValues>,
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert({
    getValues: form.getValues,
    setFocus: () => {},
  });
  const { run, isRunning } = useTask(checkBank, {
    isStep: true,
    onDone: (_checked, [details]) => onDone(details),
    onFailed: async (failure) => {
      if (await signInAgain(failure)) {
        return;
      }
      if (isRefusedForGood(failure)) {
        showSystemAlert(
          formatMessage('forms.alert.validationErrorTitle'),
          formatMessage('forms.alert.bankDetailsError'),
          [{ text: formatMessage('forms.alert.close') }],
        );
      } else {
        showFailure('network-fail');
      }
    },
  });
  const submit = form.handleSubmit((details: RepaymentDetails) => run(details), showInvalidFields);
  return { control: form.control, isRunning, submit };
};
