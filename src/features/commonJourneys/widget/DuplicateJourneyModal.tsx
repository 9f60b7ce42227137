import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { useTheme } from '@/theme/ThemeProvider';
import type { CommonJourneyStations } from '../CommonJourney';
import { PromptSheet, Strong } from './PromptSheet';
import { SwapDemonstration } from './SwapDemonstration';

interface DuplicateJourneyModalProps {
  isVisible?: boolean;
  loading?: boolean;
  /** The pinned journeys that the new one repeats. */
  duplicateJourneys: readonly CommonJourneyStations[];
  onAgree: () => void;
}

/** Tells that the journey is pinned already, and that a pinned journey can be turned round. */
export const DuplicateJourneyModal = ({
  isVisible = false,
  loading,
  duplicateJourneys: [duplicate],
  onAgree,
}: DuplicateJourneyModalProps) => {
  const formatMessage = useFormatMessage();
  const { notice } = useTheme().semantic.icon;
  const heading = formatMessage('duplicateJourneyModal.heading');
  return (
    <PromptSheet
      isVisible={isVisible}
      icon={<Warning width={50} height={50} color={notice} />}
      heading={<Strong>{heading}</Strong>}
      headingLabel={heading}
      text={formatMessage('duplicateJourneyModal.text')}
      buttonText={formatMessage('duplicateJourneyModal.doneButtonText')}
      loading={loading}
      onAgree={onAgree}
    >
      {duplicate && <SwapDemonstration {...duplicate} />}
    </PromptSheet>
  );
};
