import { Pressable } from 'react-native';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Chevron } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { TMJIcon, TMJLabelIcon } from './icons';
import { TrackingCard } from './TrackingCard';

const texts = 'homeScreen.widgets.trackMyJourney.nonTrackingState';

/** Looks for the customer's train. */
export const TrackMyJourneyUnpinned = ({ onPress }: { onPress: () => void }) => {
  const formatMessage = useFormatMessage();
  const { background, icon, text } = useTheme().semantic;
  return (
    <Pressable
      role="button"
      accessibilityLabel={formatMessage(`${texts}.accessibility.label`)}
      accessibilityHint={formatMessage(`${texts}.accessibility.onPressAction`)}
      onPress={onPress}
    >
      <TrackingCard>
        <Row>
          <Texts>
            <TMJLabelIcon color={text.brand} />
            <SecondaryText>{formatMessage(`${texts}.subtitle`)}</SecondaryText>
          </Texts>
          <TMJIcon fillColor={text.brand} backgroundColor={background.component} />
          <End>
            <Chevron width={24} height={24} color={icon.secondary} />
          </End>
        </Row>
      </TrackingCard>
    </Pressable>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Texts = styled.View(({ theme }) => ({ flexShrink: 1, rowGap: theme.margins.xs }));

const End = styled.View({ flexGrow: 1, alignItems: 'flex-end' });
