import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface PagingButtonsProps {
  disableEarlier: boolean;
  /** Whether "Later" leads to the journey planner. */
  limitReached: boolean;
  onEarlier: () => void;
  onLater: () => void;
}

export const PagingButtons = ({
  disableEarlier,
  limitReached,
  onEarlier,
  onLater,
}: PagingButtonsProps) => {
  const formatMessage = useFormatMessage();
  const look = {
    fullWidth: false,
    height: 30,
    paddingVertical: 4,
    iconSize: 16,
    labelFontSize: useTheme().fontSizes.md,
    hitSlop: { top: 7, bottom: 7 },
  };
  const laterLabel = limitReached
    ? formatMessage('commonJourneyCollapsible.laterButtonLabelLimit')
    : formatMessage('commonJourneyCollapsible.sr.laterButtonLabel');
  return (
    <Row>
      <SecondaryButton
        {...look}
        icon={BackCaret}
        disabled={disableEarlier}
        aria-label={formatMessage('commonJourneyCollapsible.sr.earlierButtonLabel', {
          disableEarlier,
        })}
        onPress={onEarlier}
      >
        {formatMessage('commonJourneyCollapsible.earlierButtonLabel')}
      </SecondaryButton>
      <SecondaryButton {...look} iconEnd={Caret} aria-label={laterLabel} onPress={onLater}>
        {limitReached ? laterLabel : formatMessage('commonJourneyCollapsible.laterButtonLabel')}
      </SecondaryButton>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const BackCaret = styled(Caret)({ transform: [{ scaleX: -1 }] });
