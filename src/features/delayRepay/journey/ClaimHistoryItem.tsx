import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { getHoursMinutes } from '../drafts/claimJourney';
import type { DRPreviousClaimJourney } from '../requests';

interface ClaimHistoryItemProps {
  claim: DRPreviousClaimJourney;
  onPress: () => void;
}

/** A journey of an earlier claim. */
export const ClaimHistoryItem = ({ claim, onPress }: ClaimHistoryItemProps) => {
  const formatMessage = useFormatMessage();
  const { legs } = claim.travel;
  const time = legs[0]?.departureTime ?? '';
  const { hours, minutes } = getHoursMinutes(time);
  const num = legs.length - 1;
  const changes =
    num > 1
      ? formatMessage('drClaim.previousClaimsList.changes', { num })
      : formatMessage(`drClaim.previousClaimsList.${num === 1 ? 'change' : 'direct'}`);
  const ends = [legs[0]?.departureStation.name, legs.at(-1)?.arrivalStation.name];
  return (
    <Card
      role="button"
      aria-label={`${hours} : ${minutes} ${changes} ${ends.join(' to ')}`}
      onPress={onPress}
    >
      <Row>
        <BoldText>{time.slice(0, 5)}</BoldText>
        <SecondaryText>{changes}</SecondaryText>
      </Row>
      <BodyText>{ends.join(formatMessage('drClaim.previousClaimsList.to'))}</BodyText>
    </Card>
  );
};

const Card = styled.Pressable(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.xs,
  padding: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Row = styled.View({ flexDirection: 'row', justifyContent: 'space-between' });
