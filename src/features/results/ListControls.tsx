import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const CONTROL_HEIGHT = 40;
/** What remains in view of the list's header when the list is first shown. */
export const HEADER_REST = 8;
/** How far the list is scrolled then, if there is nothing but the control for earlier services above it. */
export const FIRST_OFFSET = CONTROL_HEIGHT - HEADER_REST;

interface ControlProps {
  text: string;
  /** There is nothing more that way: tells why. */
  isWarning: boolean;
  isUp?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

const Control = ({ text, isWarning, isUp = false, disabled, onPress }: ControlProps) => {
  const { notice, primary } = useTheme().semantic.icon;
  return (
    <Place role="button" disabled={disabled} onPress={onPress} $isUp={isUp}>
      {isWarning ? (
        <Warning width={18} height={18} color={notice} />
      ) : (
        <Turned $isUp={isUp}>
          <Caret width={22} height={22} color={primary} />
        </Turned>
      )}
      <Label $isWarning={isWarning} numberOfLines={2}>
        {text}
      </Label>
    </Place>
  );
};

interface EarlierProps {
  /** The ways back would begin before the way out ends. */
  isOverlapping: boolean;
  hasNone: boolean;
  onPress: () => void;
}

export const EarlierControl = ({ isOverlapping, hasNone, onPress }: EarlierProps) => {
  const formatMessage = useFormatMessage();
  const text = isOverlapping
    ? 'planScreen.results.invalidEarlierReturnOverlap'
    : hasNone
      ? 'planScreen.results.earlier.noResults'
      : 'planScreen.results.earlier';
  return (
    <Control
      isUp
      text={formatMessage(text)}
      isWarning={isOverlapping || hasNone}
      disabled={hasNone}
      onPress={onPress}
    />
  );
};

interface LaterProps {
  isAvailable: boolean;
  onPress: () => void;
}

export const LaterControl = ({ isAvailable, onPress }: LaterProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Control
      text={formatMessage(
        isAvailable ? 'planScreen.results.later' : 'planScreen.results.invalidLaterOverlap',
      )}
      isWarning={!isAvailable}
      onPress={onPress}
    />
  );
};

/** All but the lowest part of the upper one is scrolled out of view at first. */
const Place = styled.Pressable<{ $isUp: boolean }>(({ theme, $isUp }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.margins.xs,
  height: CONTROL_HEIGHT,
  paddingBottom: $isUp ? HEADER_REST : 0,
}));

const Turned = styled.View<{ $isUp: boolean }>(({ $isUp }) => ({
  transform: [{ rotate: $isUp ? '-90deg' : '90deg' }],
}));

const Label = styled(BaseText)<{ $isWarning: boolean }>(({ theme, $isWarning }) => ({
  flexShrink: 1,
  color: $isWarning ? theme.semantic.text.noticeBold : theme.semantic.text.primary,
  fontSize: $isWarning ? theme.fontSizes.sm2 : theme.fontSizes.md,
  fontWeight: 600,
}));
