import { memo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { StepFree } from '@/components/stations/StepFree';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { useIsCramped } from '@/components/text/useIsCramped';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveCallingPoint } from '@/model/live/records';
import { getTextColorBySeverity } from '@/theme/getTextColorBySeverity';
import { CallingPoint, Origin, OriginFilled } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import { SeatingInfoWithoutDescription } from '../legs/SeatingInfo';
import { describeCallingPoint } from './callingPointTexts';

/** For the timetable's time and the new one. */
const TIMES_WIDTH = 105;

export interface CallingPointsItemProps {
  callingPoint: LiveCallingPoint;
  originCrs?: string;
  destinationCrs?: string;
  isFirstOfLine: boolean;
  isEndOfLine: boolean;
  isUnknownDelay: boolean;
  /** The passenger is on the train from here to the next stop. */
  isLegSegment: boolean;
  trainLocation?: string;
  isTrainAtStation?: boolean;
  useDepartedTime?: boolean;
  /** Puts the line before the times. */
  isLineFirst?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  onTrainLineLayout?: (event: LayoutChangeEvent) => void;
}

export const CallingPointsItem = memo(
  ({
    callingPoint,
    originCrs,
    destinationCrs,
    isFirstOfLine,
    isEndOfLine,
    isUnknownDelay,
    isLegSegment,
    trainLocation,
    isTrainAtStation,
    useDepartedTime = true,
    isLineFirst = false,
    onLayout,
    onTrainLineLayout,
  }: CallingPointsItemProps) => {
    const formatMessage = useFormatMessage();
    const { fontScale } = useFontScale();
    const isCramped = useIsCramped();
    const theme = useTheme();
    const { crs, locationName, avgLoading, stepFreeAccessCoverage, stepFreeAccessNote } =
      callingPoint;
    const isOrigin = crs === originCrs;
    const isDestination = crs === destinationCrs;
    const isOwnStop = isOrigin || isDestination;
    const isDeparture = useDepartedTime
      ? !isDestination && !isEndOfLine
      : isOrigin || isFirstOfLine;
    const { label, status, realTime, missedTime, platform, isCancelled, severity } =
      describeCallingPoint(
        callingPoint,
        { isDeparture, isUnknownDelay, trainLocation, isTrainAtStation },
        formatMessage,
      );
    const colour = getTextColorBySeverity(theme, severity, isCancelled);

    const line = (
      <Line onLayout={isFirstOfLine ? onTrainLineLayout : undefined}>
        <StopMark
          isBoarding={isLegSegment && isOrigin}
          isAlighting={!isFirstOfLine && isDestination}
          isHighlighted={isLegSegment}
          isFirst={isFirstOfLine}
          isLast={isEndOfLine}
        />
        {!isEndOfLine && <Track $isHighlighted={isLegSegment} />}
      </Line>
    );

    const isAfterLine = isLineFirst || isCramped;
    return (
      <Row accessible role="listitem" aria-label={label} onLayout={onLayout}>
        {isAfterLine && line}
        <Stop $isStacked={isCramped}>
          <Times
            $isAfterLine={isAfterLine}
            $width={isCramped ? undefined : TIMES_WIDTH * Math.max(fontScale, 1)}
          >
            <TimeLine>
              {missedTime && <MissedTime>{missedTime}</MissedTime>}
              <Time $colour={colour} $isStrong={isOwnStop} $isStruck={isCancelled}>
                {realTime}
              </Time>
            </TimeLine>
            <Status $colour={colour} $isAfterLine={isAfterLine}>
              {status}
            </Status>
          </Times>
          {!isAfterLine && line}
          <Place>
            <Name $isStrong={isOwnStop}>{locationName}</Name>
            <Facts>
              <SeatingInfoWithoutDescription trainLoad={avgLoading} small />
              <StepFree
                accessCoverage={stepFreeAccessCoverage}
                accessNote={stepFreeAccessNote}
                small
              />
              {platform !== '' && (
                <Platform>
                  {formatMessage('commonJourneysCallingPoints.screen.platform', { platform })}
                </Platform>
              )}
            </Facts>
          </Place>
        </Stop>
      </Row>
    );
  },
);

interface StopMarkProps {
  isBoarding: boolean;
  isAlighting: boolean;
  isHighlighted: boolean;
  isFirst: boolean;
  isLast: boolean;
}

const StopMark = ({ isBoarding, isAlighting, isHighlighted, isFirst, isLast }: StopMarkProps) => {
  const { icon } = useTheme().semantic;
  if (isBoarding) {
    return <Origin width={25} height={25} color={icon.primary} />;
  }
  return isAlighting ? (
    <OriginFilled width={25} height={25} color={icon.primary} />
  ) : (
    <Dot>
      <Passing $isHighlighted={isHighlighted} $isFirst={isFirst} $isLast={isLast} />
      <CallingPoint width={14} height={14} color={isHighlighted ? icon.primary : icon.disabled} />
    </Dot>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  columnGap: theme.margins.sm,
  minHeight: 60,
}));

const Stop = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flex: 1,
  flexDirection: $isStacked ? 'column' : 'row',
  columnGap: theme.margins.sm,
}));

const Times = styled.View<{ $isAfterLine: boolean; $width?: number }>(
  ({ $isAfterLine, $width }) => ({
    width: $width,
    alignItems: $isAfterLine ? 'flex-start' : 'flex-end',
  }),
);

const TimeLine = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'baseline',
  columnGap: theme.margins.xs,
}));

const Time = styled(BaseText)<{ $colour: string; $isStrong: boolean; $isStruck: boolean }>(
  ({ theme, $colour, $isStrong, $isStruck }) => ({
    color: $colour,
    fontSize: theme.fontSizes.md,
    fontWeight: $isStrong ? 700 : 400,
    textDecorationLine: $isStruck ? 'line-through' : 'none',
  }),
);

const MissedTime = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textDecorationLine: 'line-through',
}));

const Status = styled(BaseText)<{ $colour: string; $isAfterLine: boolean }>(
  ({ theme, $colour, $isAfterLine }) => ({
    color: $colour,
    fontSize: theme.fontSizes.sm3,
    textAlign: $isAfterLine ? 'left' : 'right',
  }),
);

const Line = styled.View({ width: 25, alignItems: 'center' });

const Dot = styled.View({ height: 25, alignItems: 'center', justifyContent: 'center' });

interface StrokeProps {
  $isHighlighted: boolean;
}

const drawStroke = ({ theme, $isHighlighted }: StrokeProps & { theme: Theme }) => ({
  width: $isHighlighted ? 2 : 3,
  backgroundColor: $isHighlighted ? theme.semantic.icon.primary : theme.semantic.icon.disabled,
});

const Track = styled.View<StrokeProps>((props) => ({
  ...drawStroke(props),
  flexGrow: 1,
  minHeight: 65,
}));

const Passing = styled.View<StrokeProps & { $isFirst: boolean; $isLast: boolean }>((props) => ({
  ...drawStroke(props),
  position: 'absolute',
  top: props.$isFirst ? '50%' : 0,
  bottom: props.$isLast ? '50%' : 0,
}));

const Place = styled.View(({ theme }) => ({
  flexGrow: 1,
  flexShrink: 1,
  paddingBottom: theme.paddings.sm,
}));

const Name = styled(BaseText)<{ $isStrong: boolean }>(({ theme, $isStrong }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: $isStrong ? 700 : 400,
}));

const Facts = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.xs1,
}));

const Platform = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));
