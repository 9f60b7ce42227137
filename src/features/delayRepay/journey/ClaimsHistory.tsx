import { CaretButton } from '@/components/buttons/CaretButton';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch, useSelector } from '@/store/hooks';
import { getDayKind } from '../drafts/claimDay';
import { parseJourneyToDRJourney } from '../drafts/claimJourney';
import { getDelayRepayDetailsItem, setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import type { DRPreviousClaimJourney } from '../requests';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { ClaimHistoryItem } from './ClaimHistoryItem';

type ClaimsHistoryProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIMS_HISTORY>;

/** Offers the journeys of earlier claims that ran on the same kind of day. */
export const ClaimsHistory = ({ navigation, route }: ClaimsHistoryProps) => {
  const { previousClaimJourneys = [] } = route.params ?? {};
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { delayedDate } = useSelector(getDelayRepayDetailsItem);

  const choose = (claim: DRPreviousClaimJourney) => {
    if (delayedDate) {
      dispatch(setDelayRepayDetails({ journey: parseJourneyToDRJourney(claim, delayedDate) }));
      navigation.navigate(Routes.DELAY_REPAY_DELAY_REASON);
    }
  };

  return (
    <ClaimStep
      title={formatMessage('drClaim.previousClaimsList.title')}
      heading={formatMessage('drClaim.previousClaimsList.subtitle')}
      button={
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          label={formatMessage('drClaim.previousClaimsList.nextButton')}
          onPress={() => navigation.navigate(Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT)}
        />
      }
    >
      {previousClaimJourneys
        .filter(({ travel }) => delayedDate && travel.day === getDayKind(delayedDate))
        .map((claim) => (
          <ClaimHistoryItem key={claim.travel.id} claim={claim} onPress={() => choose(claim)} />
        ))}
    </ClaimStep>
  );
};
