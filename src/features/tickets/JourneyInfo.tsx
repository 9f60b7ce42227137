/*
 * Shows where a ticket leads in one of two layouts. A season ticket, or one with neither time,
 * gets the two names with an arrow between them; otherwise each end has its time above its
 * station. Both layouts sit in `Spoken`, which hides the drawn parts from screen readers and
 * offers the label from `useJourneyLabel` instead.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { DirectionArrow } from '@/components/journeys/DirectionArrow';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { AccessibilityCircle } from '@/theme/icons/accessibility';
import { Arrow } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { type SpokenJourney, useJourneyLabel } from './useJourneyLabel';

interface JourneyInfoProps extends SpokenJourney {
  /**
   * Counts in the layout with times alone; the one with just the names shows no icon.
   */
  hasAssistedTravel?: boolean;
}

/** From where to where a ticket is valid, with the times of its train if it is for one. */
export const JourneyInfo = ({
  isSeason = false,
  origin,
  destination,
  departureTime,
  arrivalTime,
  hasAssistedTravel = false,
}: JourneyInfoProps) => {
  const { primary } = useTheme().semantic.icon;
  // When text is cramped, the two ends are stacked and the arrow between them is dropped.
  const isCramped = useIsCramped();
  const label = useJourneyLabel({ isSeason, origin, destination, departureTime, arrivalTime });
  // One time is enough for the other layout: an arrival at 11:00 alone shows there with an empty
  // departure. A season ticket keeps to the names even if it has both times.
  if (isSeason || !(departureTime || arrivalTime)) {
    return (
      <Spoken label={label}>
        <Names>
          <Station>{origin}</Station>
          <Mirrored width={16} height={16} />
          <Station>{destination}</Station>
        </Names>
      </Spoken>
    );
  }
  return (
    <Spoken label={label}>
      <Columns $isStacked={isCramped}>
        <End $isStacked={isCramped}>
          <TimeRow>
            <Time>{departureTime}</Time>
            {!isCramped && (
              <Middle>
                <DirectionArrow length={60} />
              </Middle>
            )}
          </TimeRow>
          <Station>{origin}</Station>
        </End>
        <End $isStacked={isCramped}>
          <Time>{arrivalTime}</Time>
          <Station>{destination}</Station>
        </End>
      </Columns>
      {hasAssistedTravel && (
        <Assisted testID="ASSISTED_TRAVEL">
          <AccessibilityCircle width={20} height={20} color={primary} />
        </Assisted>
      )}
    </Spoken>
  );
};

/**
 * The outer view is a single element that reads the label. The inner one is hidden, or the names
 * and times could be read a second time.
 */
const Spoken = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View accessible role="group" aria-label={label}>
    <View aria-hidden>{children}</View>
  </View>
);

const Columns = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flexDirection: $isStacked ? 'column' : 'row',
  gap: theme.margins.sm,
}));

/**
 * Side by side, the ends share the width equally. In a column the same flex would act on the
 * height, so it is left out and the content decides.
 */
const End = styled.View<{ $isStacked: boolean }>(({ $isStacked }) => ({
  flex: $isStacked ? undefined : 1,
}));

const TimeRow = styled.View({ flexDirection: 'row', alignItems: 'center' });

const Middle = styled.View({ flex: 1, alignItems: 'center' });

const Time = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

const Station = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm5,
}));

const Assisted = styled.View({ alignSelf: 'flex-end' });

const Names = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.xs,
}));

/**
 * Flips the icon from left to right without changing its size.
 */
const Mirrored = styled(Arrow)({ transform: [{ scaleX: -1 }] });
