import { useState } from 'react';
import { RadioRow } from '@/components/forms/RadioRow';
import { OCDRCompensationMethods } from '@/config/oneClickDelayRepay';
import { Routes } from '@/config/routes';
import { CharityItem } from '@/features/delayRepay/compensation/CharityItem';
import { RepaymentFields } from '@/features/delayRepay/compensation/RepaymentFields';
import { useCharity } from '@/features/delayRepay/compensation/useCharity';
import {
  type RepaymentDetails,
  useRepaymentForm,
} from '@/features/delayRepay/compensation/useRepaymentForm';
import type { DelayRepayReimbursement } from '@/features/delayRepay/drafts/claimDraft';
import { RadioGroup } from '@/features/delayRepay/wizard/RadioGroup';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { OneClickStep } from '../OneClickStep';
import type { SetUpScreenProps } from '../oneClickParameters';
import { setupReimbursement } from './setupOCDR';
import { useStoredSetting } from './useStoredSetting';

const { E_VOUCHER, PAYPAL, BANK_TRANSFER, CHARITY } = OCDRCompensationMethods;

type Props = SetUpScreenProps<typeof Routes.OCDR_SETUP_COMPENSATION_METHODS>;

/** Asks how automatic claims are to be paid. Stored account details are never shown again. */
export const OCDRSetupCompensationMethods = ({ navigation, route }: Props) => {
  const { isEdit = false, repaymentMethod, ocdrSetupForm } = route.params;
  const formatMessage = useFormatMessage();
  const { customerId, email } = useSession();
  const [method, setMethod] = useState<string>(repaymentMethod?.method ?? E_VOUCHER);
  const [charity, setCharity] = useState(repaymentMethod?.charity);
  const { charityArr = [] } = useCharity();
  const { run: store, isRunning: isStoring } = useStoredSetting(setupReimbursement);

  // Vouchers come by e-mail.
  const offered = email ? [E_VOUCHER, PAYPAL, BANK_TRANSFER] : [PAYPAL, BANK_TRANSFER];
  const isKnown = method === CHARITY || offered.some((option) => option === method);
  const selected = isKnown ? method : (offered[0] ?? PAYPAL);

  const keep = (details: RepaymentDetails) => {
    const quavEmail = email ?? '';
    const reimbursement: DelayRepayReimbursement = {
      method: selected,
      ...(selected === CHARITY && { charity }),
      ...((selected === E_VOUCHER || selected === PAYPAL) && { quavEmail }),
      ...details,
    };
    if (isEdit) {
      store(reimbursement);
    } else {
      navigation.navigate(Routes.OCDR_SETUP_ADDRESS_SELECTION, {
        ocdrSetupForm: { ...ocdrSetupForm, customerId, reimbursement },
      });
    }
  };
  const {
    control,
    submit,
    isRunning: isChecking,
  } = useRepaymentForm({
    method: selected,
    onDone: keep,
  });

  const title = formatMessage('oneClickDR.setup..compensation.title');
  return (
    <OneClickStep
      title={title}
      spokenTitle={formatMessage('oneClickDR.setup..compensation.title.sr')}
      heading={formatMessage('oneClickDR.setup.compensation.subtitle')}
      hideBackButton={isEdit}
      isEdit={isEdit}
      isBusy={isChecking || isStoring}
      onNext={submit}
    >
      <RadioGroup label={title}>
        {offered.map((option) => {
          const label = formatMessage(`oneClickDR.setup.compensation.option.${option}`);
          const isSelected = option === selected;
          return (
            <RadioRow
              key={option}
              label={label}
              srLabel={formatMessage('oneClickDR.setup.compensation.option.sr', {
                optionName: label,
                isCharity: false,
                isSelected,
              })}
              isSelected={isSelected}
              onSelect={() => setMethod(option)}
            >
              <RepaymentFields method={option} control={control} />
            </RadioRow>
          );
        })}
        {charityArr.map((one) => (
          <CharityItem
            key={one.name}
            charity={one}
            linkText={formatMessage(
              asMessageId(`oneClickDR.setup.compensation.option.charity.${one.name}.linkText`),
              undefined,
              one.url,
            )}
            isSelected={selected === CHARITY && one.name === charity}
            onPress={() => {
              setMethod(CHARITY);
              setCharity(one.name);
            }}
          />
        ))}
      </RadioGroup>
    </OneClickStep>
  );
};
