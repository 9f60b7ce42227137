import { Pressable, View } from 'react-native';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { Card } from '@/components/layout/Card';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BodyText, BoldText, SecondaryText } from '@/components/text/presets';
import { APIErrorMessage } from '@/config/apiErrors';
import { TimeChips } from '@/features/journeyAlerts/trains/TimeChips';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTask } from '@/services/tasks/useTask';
import { Delete, Edit } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { OCDRFavoriteJourney } from './requests';

interface JourneyCardProps {
  journey: OCDRFavoriteJourney;
  /** Resolves when the list has been read again. */
  onDelete: (journeyId: OCDRFavoriteJourney['journeyId']) => Promise<void>;
  onEdit: (journeyId: OCDRFavoriteJourney['journeyId']) => void;
}

export const JourneyCard = ({ journey, onDelete, onEdit }: JourneyCardProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const showFailure = useFailureAlert();
  const { run: remove, isRunning } = useTask(onDelete, {
    onFailed: () => showFailure(APIErrorMessage.UNKNOWN),
  });
  const { journeyId, origin, destination, serviceTimes, daysOfWeek } = journey;
  const to = `${formatMessage('oneClickDR.regularJourneys.to')}${destination.name}`;
  const deleteText = formatMessage('oneClickDR.regularJourneys.deleteJourney');
  const editText = formatMessage('oneClickDR.regularJourneys.editJourney');
  const name = `${origin.name} ${to}`;
  return (
    <Card>
      <View>
        <BoldText>{origin.name}</BoldText>
        <BodyText>{to}</BodyText>
      </View>
      <SecondaryText>{formatMessage('oneClickDR.regularJourneys.savedJourneys')}</SecondaryText>
      <TimeChips times={[...serviceTimes].sort()} />
      <BodyText>
        {daysOfWeek.map((day) => formatMessage(`oneClickDR.days.${day}`)).join(', ')}
      </BodyText>
      <Actions>
        <Pressable
          role="button"
          aria-label={`${deleteText}, ${name}`}
          aria-disabled={isRunning}
          hitSlop={10}
          onPress={() => remove(journeyId)}
        >
          <Action>
            {isRunning ? (
              <LoadingIndicator showMargin={false} />
            ) : (
              <Delete width={20} height={20} color={icon.negative} />
            )}
            <DeleteText>{deleteText}</DeleteText>
          </Action>
        </Pressable>
        <Pressable
          role="button"
          aria-label={`${editText}, ${name}`}
          hitSlop={10}
          onPress={() => onEdit(journeyId)}
        >
          <Action>
            <Edit width={20} height={20} color={icon.primary} />
            <BoldText>{editText}</BoldText>
          </Action>
        </Pressable>
      </Actions>
    </Card>
  );
};

const Actions = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: theme.margins.md,
  paddingTop: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Action = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

const DeleteText = styled(BoldText)(({ theme }) => ({ color: theme.semantic.text.negativeBold }));
