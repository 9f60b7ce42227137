/*
 * Shows a ticket's journey, either as plain content or, when `onPress` is given, as a framed
 * button with a caret. Both forms draw the same journey and the same optional line about live
 * updates; they differ in what a screen reader gets.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { JourneyInfo } from '../JourneyInfo';
import { LiveUpdates } from '../LiveUpdates';
import { useJourneyLabel } from '../useJourneyLabel';

type JourneyRowProps = ComponentProps<typeof JourneyInfo> & {
  hasLiveUpdates: boolean;
  /** Without it the row only informs. */
  onPress?: () => void;
};

/** The journey of a ticket, which may lead to live information. */
export const JourneyRow = ({ hasLiveUpdates, onPress, ...journey }: JourneyRowProps) => {
  const label = useJourneyLabel(journey);
  // A season ticket counts as having no times even if some are given. For other tickets one of the
  // two times is enough.
  const hasTimes = !journey.isSeason && Boolean(journey.departureTime || journey.arrivalTime);
  const { secondary } = useTheme().semantic.icon;
  // `hasLiveUpdates` and `onPress` are independent: the live line can also appear in a row that
  // cannot be pressed.
  if (!onPress) {
    return (
      <View>
        <JourneyInfo {...journey} />
        {hasLiveUpdates && <LiveLine />}
      </View>
    );
  }
  // The button has a label of its own, so its content is hidden from screen readers to avoid
  // reading the journey twice.
  return (
    <Frame
      role="button"
      // The text for journeys without times names no stations.
      aria-label={hasTimes ? label : [label, journey.origin, journey.destination].join(', ')}
      onPress={onPress}
    >
      <Content aria-hidden>
        <JourneyInfo {...journey} />
        {hasLiveUpdates && <LiveLine />}
      </Content>
      <Caret width={18} height={18} color={secondary} />
    </Frame>
  );
};

const LiveLine = () => (
  <Line>
    <LiveUpdates />
    <SecondaryText>{useFormatMessage()('tickets.checkLiveUpdates')}</SecondaryText>
  </Line>
);

const Frame = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
}));

/**
 * Fills the width left by the caret, which thus stays at the right edge.
 */
const Content = styled.View({ flex: 1 });

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  marginTop: theme.margins.xs,
}));
