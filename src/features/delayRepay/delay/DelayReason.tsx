import { ChoiceTiles } from '@/components/forms/ChoiceTile';
import { useConfig } from '@/config/Config';
import { DelayReason as Reason } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { DelayReasonItem } from './DelayReasonItem';

const getNextStep = (reason: Reason, isHVL: boolean) => {
  if (reason === Reason.RESUBMIT_CLAIM) {
    return Routes.DELAY_REPAY_DELAY_REASON_RESUBMIT;
  }
  return reason === Reason.OTHER || (reason === Reason.ABANDONED_JOURNEY && isHVL)
    ? Routes.DELAY_REPAY_DELAY_REASON_DETAILS
    : Routes.DELAY_REPAY_DELAY_LENGTH;
};

type DelayReasonProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_DELAY_REASON>;

/** Asks what has delayed the customer. */
export const DelayReason = ({ navigation, route }: DelayReasonProps) => {
  const formatMessage = useFormatMessage();
  const { isHVL } = useConfig();
  const notOffered = isHVL ? Reason.INDUSTRIAL_ACTION : Reason.RESUBMIT_CLAIM;
  return (
    <ClaimStep
      title={formatMessage('drClaim.delayReason.title')}
      heading={formatMessage('drClaim.delayReason.subtitle')}
    >
      <ChoiceTiles>
        {Object.values(Reason)
          .filter((reason) => reason !== notOffered)
          .map((delayReason) => (
            <DelayReasonItem
              key={delayReason}
              reason={delayReason}
              onPress={() =>
                navigation.navigate(getNextStep(delayReason, isHVL), {
                  delayReason,
                  isEdit: route.params?.isEdit,
                })
              }
            />
          ))}
      </ChoiceTiles>
    </ClaimStep>
  );
};
