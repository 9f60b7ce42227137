/*
 * Builds the line of text under the times from the prepared view. Which parts appear depends on
 * whether the service is cancelled, has an unknown delay or has already left, and the commas are
 * placed to match.
 */
import { BaseText } from '@/components/text/BaseText';
import { Classification } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { ServiceView } from './ServiceTimes';

/** In words: how soon the service leaves, its status, changes and coaches. */
export const ServiceStatus = ({ view, coaches }: { view: ServiceView; coaches: string }) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  // A countdown or "departed" needs a time to rely on, which a cancelled service or one with an
  // unknown delay lacks.
  const isTimed = !view.isCancelled && !view.hasUnknownDelay;
  const statusColour = getTextColorBySeverity(
    theme,
    view.statusSeverity,
    view.status === Classification.CANCELLED,
  );
  // A timed service reads as countdown or "departed", status, changes, coaches. An unknown delay
  // starts at the status, and a cancelled service shows nothing but the status. The comma before
  // `changesCopy` has no space after it, so any gap has to come from that text itself.
  return (
    <Text>
      {isTimed && view.isDeparted && formatMessage('commonJourneyCollapsibleItem.departed')}
      {isTimed && !view.isDeparted && (
        <>
          {formatMessage('commonJourneyCollapsibleItem.in')}
          <Coloured $isStrong $colour={getTextColorBySeverity(theme, view.countdownSeverity)}>
            {view.estimatedTimeToDepart}
          </Coloured>
        </>
      )}
      {isTimed && ', '}
      <Coloured $colour={statusColour}>{view.status}</Coloured>
      {!view.isCancelled && `,${view.changesCopy}`}
      {!view.isCancelled && coaches !== '' && `, ${coaches}`}
    </Text>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));

/**
 * The weight is set in both cases, so the status stays at 400 next to the bold countdown.
 */
const Coloured = styled(BaseText)<{ $colour: string; $isStrong?: boolean }>(
  ({ $colour, $isStrong }) => ({ color: $colour, fontWeight: $isStrong ? 700 : 400 }),
);
