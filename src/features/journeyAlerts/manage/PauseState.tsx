import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import type { AlertMute } from '../records';
import { Fact } from './AlertFacts';

interface PauseStateProps {
  /** The pause that is shown, if the alert has any. */
  mute?: AlertMute;
  /** Asked before the pause ends. */
  question: string;
  isDisabled: boolean;
  onPause: () => void;
  onReactivate: (mute: AlertMute) => void;
}

/** Whether the alert runs, and the way to change that. */
export const PauseState = ({
  mute,
  question,
  isDisabled,
  onPause,
  onReactivate,
}: PauseStateProps) => {
  const formatMessage = useFormatMessage();

  const describe = ({ muteUntil }: AlertMute) =>
    muteUntil
      ? formatMessage('manageAlert.pausedUntil', {
          date: new ServiceTime(muteUntil).format('ccc dd LLL yyyy'),
        })
      : formatMessage('manageAlert.deactivated');

  return (
    <Fact label={formatMessage('manageAlert.alertDuration')}>
      <Row>
        <BodyText>{mute ? describe(mute) : formatMessage('manageAlert.ongoing')}</BodyText>
        {mute ? (
          <ActionModal
            accessibilityRole="button"
            accessibilityLabel={formatMessage('manageAlert.reactivateAlert.sr')}
            text={question}
            rightButton={formatMessage('manageAlert.reactivate')}
            onAgree={isDisabled ? undefined : () => onReactivate(mute)}
          >
            <SecondaryButton fullWidth={false}>
              {formatMessage('manageAlert.reactivateAlert')}
            </SecondaryButton>
          </ActionModal>
        ) : (
          <SecondaryButton
            fullWidth={false}
            accessibilityLabel={formatMessage('manageAlert.pauseAlert.sr')}
            disabled={isDisabled}
            onPress={onPause}
          >
            {formatMessage('manageAlert.pauseAlert')}
          </SecondaryButton>
        )}
      </Row>
    </Fact>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));
