import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { useTask } from '@/services/tasks/useTask';
import { useTheme } from '@/theme/ThemeProvider';

interface PauseControlProps {
  label: string;
  /** Asked before the action begins. */
  question: string;
  agreement: string;
  /** Whether it is about all alerts, not only the one on the screen. */
  isForAll?: boolean;
  action: () => Promise<unknown>;
}

/** A button that asks first, and is busy until its action has ended. */
export const PauseControl = ({
  label,
  question,
  agreement,
  isForAll = false,
  action,
}: PauseControlProps) => {
  const { text } = useTheme().semantic;
  const { run, isRunning } = useTask(action);
  return (
    <ActionModal
      accessibilityRole="button"
      accessibilityLabel={label}
      text={question}
      rightButton={agreement}
      onAgree={isRunning ? undefined : run}
    >
      {isForAll ? (
        <SecondaryButton labelColor={text.negative} loading={isRunning}>
          {label}
        </SecondaryButton>
      ) : (
        <PrimaryButton loading={isRunning}>{label}</PrimaryButton>
      )}
    </ActionModal>
  );
};
