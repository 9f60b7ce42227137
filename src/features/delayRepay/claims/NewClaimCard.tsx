import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LinkSentence } from '@/components/modals/LinkSentence';
import { SecondaryText } from '@/components/text/presets';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getClaimExpiryTime } from '@/model/live/railTime';
import { getPriceUtil } from '@/model/price';
import { ServiceTime } from '@/model/ServiceTime';
import { Cross, Edit } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { toDelayedDate } from '../drafts/claimDay';
import type { DelayRepayClaim } from '../drafts/claimDraft';
import { ClaimCard, Divider } from './ClaimCard';
import type { StationNames } from './useClaimActions';

interface NewClaimCardProps {
  claim: DelayRepayClaim;
  names: StationNames;
  isProcessing: boolean;
  /** Whether this claim or another is being submitted or rejected. */
  isDisabled: boolean;
  onEdit: () => void;
  onReject: () => void;
  onSubmit: () => void;
}

/** An automatic claim that waits for the customer's decision. */
export const NewClaimCard = ({
  claim,
  names,
  isProcessing,
  isDisabled,
  onEdit,
  onReject,
  onSubmit,
}: NewClaimCardProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const day = claim.journey?.departureDate.slice(0, 10);

  const control = (
    label: 'drClaimsScreen.edit' | 'drClaimsScreen.reject',
    Icon: typeof Edit,
    color: string,
    onPress: () => void,
  ) => (
    <Control
      role="button"
      aria-label={formatMessage(label)}
      aria-disabled={isDisabled}
      disabled={isDisabled}
      hitSlop={15}
      onPress={onPress}
    >
      <Icon width={24} height={24} color={isDisabled ? icon.disabled : color} />
    </Control>
  );

  return (
    <ClaimCard
      claim={claim}
      names={names}
      controls={
        <>
          {control('drClaimsScreen.edit', Edit, icon.primary, onEdit)}
          {control('drClaimsScreen.reject', Cross, icon.negative, onReject)}
        </>
      }
    >
      <Divider />
      <LinkSentence
        parts={[
          formatMessage('drClaimsScreen.verifyClaimText'),
          {
            label: formatMessage('drClaimsScreen.verifyClaimTextLink'),
            url: Config.policyUrl,
            destination: formatMessage('drClaimsScreen.verifyClaimTextLink.sr.hintDestination'),
          },
        ]}
      />
      <PrimaryButton loading={isProcessing} disabled={isDisabled} onPress={onSubmit}>
        {formatMessage('drClaimsScreen.submitClaim', {
          amount: getPriceUtil(claim.reimbursement?.refundAmount ?? 0),
        })}
      </PrimaryButton>
      {day && (
        <SecondaryText>
          {formatMessage('drClaimsScreen.claimExpires', {
            days: getClaimExpiryTime(new ServiceTime(toDelayedDate(day))),
          })}
        </SecondaryText>
      )}
    </ClaimCard>
  );
};

const Control = styled.Pressable({ marginLeft: 20 });
