/*
 * Renders the departure and arrival times of a journey with an arrow between them, and the station
 * names in a second row below. Both rows use the same three columns, so a name sits under its
 * time. Whether an end counts as cancelled is worked out here, while ServiceTimeText turns that
 * and the delay into text and colour.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import type { Service } from '@/model/journeyPlan/Service';
import { Arrow } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { ServiceTimeText } from './ServiceTimeText';

export const CardTimes = ({ service }: { service: Service }) => {
  // Scales below 1 are raised to 1 for the block's basis: 0.8 still gives 180, while 1.5 gives
  // 270.
  const { fontScale } = useFontScale();
  const { origin, destination } = service.journey;
  const isSeverelyDelayed = service.isSeverelyDelayed();
  // Picks the check that strikes out a time: a journey of one leg asks whether the service is
  // cancelled at that end, one with changes whether it is partially cancelled there.
  const isDirect = service.journey.isSingleLeg();

  return (
    <Block $fontScale={Math.max(fontScale, 1)}>
      <Times>
        <End>
          <ServiceTimeText
            time={origin?.time}
            isCancelled={
              isDirect ? service.isCancelledAtOrigin() : service.isPartiallyCancelledAtOrigin()
            }
            isSeverelyDelayed={isSeverelyDelayed}
            testID="SERVICE_TIME_ORIGIN_TEXT"
          />
        </End>
        <Direction>
          <Mirrored width={16} height={16} />
        </Direction>
        <End>
          <ServiceTimeText
            time={destination?.time}
            isCancelled={
              isDirect
                ? service.isCancelledAtDestination()
                : service.isPartiallyCancelledAtDestination()
            }
            isSeverelyDelayed={isSeverelyDelayed}
            testID="SERVICE_TIME_DESTINATION_TEXT"
          />
        </End>
      </Times>
      <Stations>
        <End>
          <StationName>{origin?.station?.name}</StationName>
        </End>
        <Direction />
        <End>
          <StationName>{destination?.station?.name}</StationName>
        </End>
      </Stations>
    </Block>
  );
};

/** The price wraps when it would leave too little room for the station names. */
const Block = styled.View<{ $fontScale: number }>(({ $fontScale }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 180 * $fontScale,
}));

/** Aligns times at the bottom, as a delayed one has the timetable's time above it. */
const Times = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'flex-end',
  gap: theme.margins.xs,
}));

/**
 * Needs the same gap as Times, or the names would drift from the times above them.
 */
const Stations = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.xs }));

const End = styled.View({ flex: 1 });

/**
 * As wide as the arrow. Left empty in the station row, it keeps the middle column open.
 */
const Direction = styled.View({ width: 16, height: 20 });

const Mirrored = styled(Arrow)({ transform: [{ scaleX: -1 }] });

const StationName = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
}));
