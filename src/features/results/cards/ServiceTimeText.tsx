/*
 * Prints one end of a journey as a clock time, coloured by how the train is doing. A delayed train
 * gets two texts, the timetable's time struck through and the expected one after it; a cancelled
 * train gets only the latter, struck through itself.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import type { AdjustedTime } from '@/model/journeyPlan/AdjustedTime';
import type { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';

/**
 * A missing or invalid time becomes dashes, so callers can pass on whatever they have.
 */
export const formatClockTime = (time?: ServiceTime) =>
  time?.isValid ? time.formatTime() : '--:--';

interface ServiceTimeTextProps {
  time?: AdjustedTime;
  isCancelled?: boolean;
  isSeverelyDelayed?: boolean;
  testID?: string;
}

/** The expected time, with the timetable's above it if that differs. */
export const ServiceTimeText = ({
  time,
  isCancelled = false,
  isSeverelyDelayed = false,
  testID,
}: ServiceTimeTextProps) => {
  const { fontScale } = useFontScale();
  // A missing time counts as not adjusted and gives dashes in the primary colour.
  const isDelayed = time?.isAdjusted() ?? false;
  const delayed = isSeverelyDelayed ? 'negative' : 'notice';
  // Cancellation outranks any delay, and a severe delay gets the same negative colour as a
  // cancellation.
  const colour = isCancelled ? 'negative' : isDelayed ? delayed : 'primary';

  return (
    <>
      {isDelayed && !isCancelled && <Scheduled>{formatClockTime(time?.getTime(false))}</Scheduled>}
      <Expected testID={testID} $colour={colour} $isStruck={isCancelled} $isSmall={fontScale > 1.5}>
        {formatClockTime(time?.getTime())}
      </Expected>
    </>
  );
};

const Scheduled = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textDecorationLine: 'line-through',
  textDecorationColor: theme.semantic.text.primary,
}));

/**
 * The size changes only above a font scale of 1.5, not at 1.5 itself.
 */
const Expected = styled(BaseText)<{
  $colour: 'primary' | 'notice' | 'negative';
  $isStruck: boolean;
  $isSmall: boolean;
}>(({ theme, $colour, $isStruck, $isSmall }) => ({
  color: theme.semantic.text[$colour],
  fontSize: $isSmall ? theme.fontSizes.md2 : theme.fontSizes.md4,
  fontWeight: 700,
  textDecorationLine: $isStruck ? 'line-through' : 'none',
  textDecorationColor: theme.semantic.text[$colour],
}));
