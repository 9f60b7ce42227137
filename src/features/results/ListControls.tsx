import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const CONTROL_HEIGHT = 40;
/** How much of the list's header is visible at first. */
export const HEADER_REST = 8;
/** The initial scroll offset when the header has only the button for earlier services. */
export const FIRST_OFFSET = CONTROL_HEIGHT - HEADER_REST;

interface ControlProps {
  text: string;
  /** The text is a warning that there are no more services in this direction. */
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
      <Label $isWarning={isWarning} numberOfLines={2} maxFontSizeMultiplier={1.2}>
        {text}
      </Label>
    </Place>
  );
};

interface EarlierProps {
  /** Earlier return journeys would start before the outward journey ends. */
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

/** The upper button is scrolled out of view at first, except for its bottom padding. */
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
