import { ActionModal } from '@/components/modals/ActionModal';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ArrowShort, Chevron, Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { DelayRepayDetailsItem } from '../drafts/claimDraft';
import { getClaimStations } from './claimStations';
import { getDepartureTime, useDescribeClaim } from './useDescribeClaim';

interface ClaimCollapsedProps {
  claim: DelayRepayDetailsItem;
  isExpanded?: boolean;
  isDeleteAvailable: boolean;
  onCaretPress: () => void;
  onItemDelete: () => void;
}

/** Names one of the claims of the review, which its caret shows or hides. */
export const ClaimCollapsed = ({
  claim,
  isExpanded = false,
  isDeleteAvailable,
  onCaretPress,
  onItemDelete,
}: ClaimCollapsedProps) => {
  const formatMessage = useFormatMessage();
  const name = useDescribeClaim()(claim);
  const { icon } = useTheme().semantic;
  const { origin, destination } = getClaimStations(claim);
  const caretLabel = isExpanded
    ? 'drClaim.claimDetails.collapse.sr'
    : 'drClaim.claimDetails.expand.sr';

  return (
    <Row>
      <Texts>
        <BoldText>{name}</BoldText>
        <Stations>
          <BodyText>{origin}</BodyText>
          <ArrowShort width={18} height={18} color={icon.secondary} />
          <BodyText>{destination}</BodyText>
        </Stations>
      </Texts>
      {isDeleteAvailable && (
        <ActionModal
          accessibilityRole="button"
          accessibilityLabel={formatMessage('drClaim.claimDetails.remove.sr')}
          text={formatMessage('drClaim.claimDetails.removeClaim.text', {
            departureTime: getDepartureTime(claim),
            origin,
            destination,
          })}
          leftButton={formatMessage('drClaim.claimDetails.removeClaim.cancel')}
          rightButton={formatMessage('drClaim.claimDetails.removeClaim.confirm')}
          onAgree={onItemDelete}
        >
          <Control>
            <Delete width={24} height={24} color={icon.secondary} />
          </Control>
        </ActionModal>
      )}
      <Caret
        role="button"
        aria-expanded={isExpanded}
        aria-label={formatMessage(caretLabel, { claim: name })}
        hitSlop={15}
        onPress={onCaretPress}
      >
        <Turned $isUp={isExpanded}>
          <Chevron width={24} height={24} color={icon.secondary} />
        </Turned>
      </Caret>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.md,
}));

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Stations = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const Control = styled.View({ padding: 10 });

const Caret = styled.Pressable({ padding: 10 });

const Turned = styled.View<{ $isUp: boolean }>(({ $isUp }) => ({
  transform: [{ rotate: $isUp ? '-90deg' : '90deg' }],
}));
