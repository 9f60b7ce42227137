import { useState } from 'react';
import useSWR from 'swr';
import { CaretButton } from '@/components/buttons/CaretButton';
import { DelayLengthDR } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useDispatch, useSelector } from '@/store/hooks';
import { SandTimer } from '@/theme/pictures/pictures';
import {
  getDelayRepayDetailsEditItemNum,
  getDelayRepayDetailsItem,
  setDelayRepayDetails,
} from '../drafts/delayRepayDetailsSlice';
import { getPreviousClaims } from '../requests';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { useOpenReview } from '../wizard/useOpenReview';

type Band = keyof typeof DelayLengthDR;

/** How the customer's last claim was paid; null while that is unknown. */
const usePreviousReimbursement = () => {
  const { isAuthenticated, customerId } = useSession();
  const { data } = useSWR(
    isAuthenticated && customerId ? (['delay-repay/latest-claim', customerId] as const) : null,
    ([, id]) => getPreviousClaims(id),
  );
  return data?.result?.[0]?.reimbursement ?? null;
};

interface DelayLengthItemProps {
  timerVersion: Band;
  number: number;
  onPress: (lengthTitle: string) => void;
}

const DelayLengthItem = ({ timerVersion, number, onPress }: DelayLengthItemProps) => {
  const label = useFormatMessage()(`drClaim.delayLength.length.${timerVersion}`);
  return (
    <CaretButton
      label={label}
      accessibilityLabel={label.replace('-', 'to')}
      icon={
        <SandTimer timerVersion={number} resizeMode="contain" style={{ width: 32, height: 32 }} />
      }
      onPress={() => onPress(label)}
    />
  );
};

type DelayLengthProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_DELAY_LENGTH>;

/** Asks how late the customer was, which completes what the claim says of the delay. */
export const DelayLength = ({ navigation, route }: DelayLengthProps) => {
  const { delayReason, isEdit } = route.params;
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const openReview = useOpenReview();
  const isFirstClaim = useSelector(getDelayRepayDetailsEditItemNum) === 0;
  const previousClaimReimbursement = usePreviousReimbursement();
  const { delay } = useSelector(getDelayRepayDetailsItem);
  const [isAnswered, setIsAnswered] = useState(false);
  // Whoever comes back from the review may have changed the reason there.
  const { reason, additionalInformation } = isAnswered
    ? delay
    : { ...route.params, reason: delayReason };

  const choose = (band: Band, lengthTitle: string) => {
    const length = DelayLengthDR[band];
    dispatch(
      setDelayRepayDetails({ delay: { additionalInformation, length, lengthTitle, reason } }),
    );
    setIsAnswered(true);
    if (isEdit) {
      openReview();
    } else if (isFirstClaim) {
      navigation.navigate(Routes.DELAY_REPAY_COMPENSATION, { previousClaimReimbursement });
    } else {
      // All claims are paid in the way that was chosen for the first.
      openReview({ previousClaimReimbursement });
    }
  };

  return (
    <ClaimStep
      title={formatMessage('drClaim.delayLength.title')}
      heading={formatMessage('drClaim.delayLength.subtitle')}
    >
      {(Object.keys(DelayLengthDR) as Band[]).map((band, index) => (
        <DelayLengthItem
          key={band}
          timerVersion={band}
          number={index}
          onPress={(lengthTitle) => choose(band, lengthTitle)}
        />
      ))}
    </ClaimStep>
  );
};
