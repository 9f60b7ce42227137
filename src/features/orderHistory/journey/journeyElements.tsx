import { ServiceType } from '@/components/journeys/ServiceType';
import { useIsCramped } from '@/components/text/useIsCramped';
import { CardText } from '@/components/tickets/cardElements';
import { ServiceMode } from '@/config/journeys';
import type { FormatMessage } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ArrowShort } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { DescribedJourney } from './describeJourney';

type JourneyProps = { journey: DescribedJourney };

const getDurationValues = ({ hours, minutes }: DescribedJourney) => ({
  hasHours: hours !== 0,
  hours,
  hasMinutes: minutes !== 0,
  minutes,
});

export const getSpokenJourney = (formatMessage: FormatMessage, journey: DescribedJourney) => {
  const { isForAnyTrain, origin, destination, departureTime, arrivalTime } = journey;
  return isForAnyTrain
    ? formatMessage('menuScreen.orderHistory.journey.season.sr', { origin, destination })
    : formatMessage('menuScreen.orderHistory.journey.single.sr', {
        std: departureTime,
        origin,
        destination,
        sta: arrivalTime,
        ...getDurationValues(journey),
      });
};

/** The ends stand in a frame within a card. */
const ENDS_WIDTH = 360;

/** From where to where, with the times of a ticket that is for one train. */
export const JourneyEnds = ({ journey }: JourneyProps) => {
  const { primary } = useTheme().semantic.icon;
  const isCramped = useIsCramped(ENDS_WIDTH);
  const { isForAnyTrain, origin, destination, departureTime, arrivalTime } = journey;
  return (
    <Ends $isStacked={isCramped}>
      <End $isStacked={isCramped}>
        {!isForAnyTrain && <StrongText>{departureTime}</StrongText>}
        <CardText>{origin}</CardText>
      </End>
      {!isCramped && <Direction width={18} height={18} color={primary} />}
      <End $isStacked={isCramped}>
        {!isForAnyTrain && <StrongText>{arrivalTime}</StrongText>}
        <CardText>{destination}</CardText>
      </End>
    </Ends>
  );
};

export const JourneyBadges = ({ journey }: JourneyProps) => {
  const formatMessage = useFormatMessage();
  const { hours, minutes, changes } = journey;
  return (
    <>
      {(hours !== 0 || minutes !== 0) && (
        <Chip>
          <ChipText>
            {formatMessage('menuScreen.orderHistory.duration', getDurationValues(journey)).trim()}
          </ChipText>
        </Chip>
      )}
      {changes > 0 && (
        <Chip>
          <ChipText>
            {formatMessage('menuScreen.orderHistory.changes', { numberOfChanges: changes })}
          </ChipText>
        </Chip>
      )}
    </>
  );
};

/** Who runs the trains, one logo for each leg. */
export const JourneyOperators = ({ journey: { legs } }: JourneyProps) =>
  legs.length > 0 && (
    <Facts>
      {legs.map(({ id, tuid, toc }) => (
        <ServiceType key={id ?? tuid} legMode={ServiceMode.TRAIN} operatorCode={toc?.code ?? ''} />
      ))}
    </Facts>
  );

export const Facts = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

export const StrongText = styled(CardText)({ fontWeight: 700 });

const Ends = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flexDirection: $isStacked ? 'column' : 'row',
  gap: theme.margins.sm,
}));

const Direction = styled(ArrowShort)({ alignSelf: 'center' });

const End = styled.View<{ $isStacked: boolean }>(({ $isStacked }) => ({
  flexShrink: 1,
  maxWidth: $isStacked ? undefined : '50%',
}));

const Chip = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.info,
}));

const ChipText = styled(CardText)(({ theme }) => ({ fontSize: theme.fontSizes.sm3 }));
