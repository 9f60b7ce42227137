import { useState } from 'react';
import { RadioRow } from '@/components/forms/RadioRow';
import { SecondaryText } from '@/components/text/presets';
import {
  CompensationMethod,
  CompensationType,
  SecondaryCompensationMethod,
  SecondaryCompensationType,
} from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import type { DelayRepayReimbursement } from '../drafts/claimDraft';
import {
  getDelayRepayDetailsItem,
  getDelayRepayDetailsReimbursement,
  setReimbursement,
} from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { RadioGroup } from '../wizard/RadioGroup';
import { useOpenReview } from '../wizard/useOpenReview';
import { getCompensationTypeByMethod } from './compensationType';
import { RepaymentButton } from './RepaymentButton';
import { RepaymentFields } from './RepaymentFields';
import { type RepaymentDetails, useRepaymentForm } from './useRepaymentForm';

const { BANK_TRANSFER, E_VOUCHER, PAY_PAL, CHARITY } = CompensationType;
const { VOUCHER } = SecondaryCompensationType;
type Option = CompensationType | SecondaryCompensationType;

const methods: Readonly<Record<Option, string>> = {
  [BANK_TRANSFER]: CompensationMethod.BANK_TRANSFER,
  [E_VOUCHER]: CompensationMethod.E_VOUCHER,
  [PAY_PAL]: CompensationMethod.PAY_PAL,
  [CHARITY]: CompensationMethod.CHARITY,
  [VOUCHER]: SecondaryCompensationMethod.VOUCHER,
};

const useOffered = (): readonly Option[] => {
  const { email } = useSession();
  const { enableDelayRepayCharityDonations } = useFeatureFlags();
  return Object.values(CompensationType).filter(
    (option) =>
      (option !== E_VOUCHER || email) && (option !== CHARITY || enableDelayRepayCharityDonations),
  );
};

type CompensationProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_COMPENSATION>;

/** Asks how the compensation is to be paid: as last time, unless the customer chooses anew. */
export const Compensation = (props: CompensationProps) => {
  const present = useSelector(getDelayRepayDetailsReimbursement);
  // One step back from the review, "Next" would pay to the account that was corrected there.
  return <Repayment key={JSON.stringify(present)} {...props} />;
};

const Repayment = ({ navigation, route }: CompensationProps) => {
  const { isEdit, previousClaimReimbursement } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const openReview = useOpenReview();
  const { email } = useSession();
  const { customer } = useSelector(getDelayRepayDetailsItem);
  const present = useSelector(getDelayRepayDetailsReimbursement);
  const [initial] = useState<DelayRepayReimbursement>(
    present.method ? present : (previousClaimReimbursement ?? {}),
  );
  const offered = useOffered();
  const [isMoreShown, setIsMoreShown] = useState(false);
  const [chosen, setChosen] = useState<Option>(() =>
    present.method === methods[VOUCHER] ? VOUCHER : getCompensationTypeByMethod(initial.method),
  );
  const selected = chosen === VOUCHER || offered.includes(chosen) ? chosen : BANK_TRANSFER;

  const keep = (details: RepaymentDetails) => {
    const accountEmail = email ?? '';
    const quavEmail = selected === PAY_PAL ? accountEmail || customer.email : accountEmail;
    const method = methods[selected];
    dispatch(
      setReimbursement({ method, ...(selected !== BANK_TRANSFER && { quavEmail }), ...details }),
    );
    openReview();
  };
  const { control, submit, isRunning } = useRepaymentForm({
    method: methods[selected],
    initial,
    onDone: keep,
  });

  const goOn = () =>
    selected === CHARITY ? navigation.navigate(Routes.DELAY_REPAY_CHARITY, route.params) : submit();

  const showOption = (option: Option) => (
    <RadioRow
      key={option}
      label={formatMessage(`drClaim.compensation.form.${option}`)}
      isSelected={option === selected}
      onSelect={() => setChosen(option)}
    >
      <RepaymentFields method={methods[option]} control={control} />
    </RadioRow>
  );

  const title = formatMessage('drClaim.compensation.title');
  return (
    <ClaimStep
      title={title}
      heading={formatMessage('drClaim.compensation.subtitle')}
      button={
        <RepaymentButton isEdit={isEdit} disabled={isRunning} loading={isRunning} onPress={goOn} />
      }
    >
      <RadioGroup label={title}>
        {offered.map(showOption)}
        <Toggle
          role="button"
          aria-expanded={isMoreShown}
          hitSlop={10}
          onPress={() => setIsMoreShown(!isMoreShown)}
        >
          <ToggleText>
            {formatMessage('drClaim.compensation.toggle', { toggled: isMoreShown })}
          </ToggleText>
        </Toggle>
        {/* What is chosen stays in sight. */}
        {(isMoreShown || selected === VOUCHER) && showOption(VOUCHER)}
      </RadioGroup>
    </ClaimStep>
  );
};

const Toggle = styled.Pressable({ alignSelf: 'flex-start' });

const ToggleText = styled(SecondaryText)({ textDecorationLine: 'underline' });
