import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTheme } from '@/theme/ThemeProvider';

interface PinnedTrackMyJourneyActionButtonProps {
  isAlreadyPinnedCurrentTrain: boolean;
  isEnabledTrackMyJourney: boolean;
  isDisabled: boolean;
  pinTrackJourney: () => void;
  unpinTrackJourney: () => void;
}

/** While a journey is tracked: ends that, or tracks this train instead. */
export const PinnedTrackMyJourneyActionButton = ({
  isAlreadyPinnedCurrentTrain,
  isEnabledTrackMyJourney,
  isDisabled,
  pinTrackJourney,
  unpinTrackJourney,
}: PinnedTrackMyJourneyActionButtonProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  return isEnabledTrackMyJourney && !isAlreadyPinnedCurrentTrain ? (
    <PrimaryButton
      disabled={isDisabled}
      onPress={pinTrackJourney}
      testId="PIN_TMJ_FOR_ANOTHER_TRAIN"
    >
      {formatMessage('trackMyJourney.pinButton.title')}
    </PrimaryButton>
  ) : (
    <SecondaryButton
      labelColor={text.negative}
      labelFontWeight={600}
      onPress={unpinTrackJourney}
      testId="UNPIN_TMJ"
    >
      {formatMessage('trackMyJourney.selectJourney.stopTracking')}
    </SecondaryButton>
  );
};
