import { CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LegOrder } from '@/model/order/LegOrder';
import { Change, Origin, OriginFilled } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getClockTime } from './describeJourney';
import { StrongText } from './journeyElements';

interface JourneyDetailsLegProps {
  leg: LegOrder;
  /** Whether the customer changes to another train after it. */
  isChangeAvailable?: boolean;
}

/** One train of a past journey, as a line between its two stations. */
export const JourneyDetailsLeg = ({ leg, isChangeAvailable = false }: JourneyDetailsLegProps) => {
  const { secondary } = useTheme().semantic.icon;
  const marker = { width: MARKER, height: MARKER, color: secondary };
  return (
    <>
      <Leg>
        <Row>
          <Route>
            <Origin {...marker} />
            <Line />
          </Route>
          <Departure>
            <StrongText>{getClockTime(leg.departure)}</StrongText>
            <Station>{leg.origin?.name}</Station>
          </Departure>
        </Row>
        <Row>
          <OriginFilled {...marker} />
          <StrongText>{getClockTime(leg.arrival)}</StrongText>
          <Station>{leg.destination?.name}</Station>
        </Row>
      </Leg>
      {isChangeAvailable && <ChangeMarker />}
    </>
  );
};

const ChangeMarker = () => {
  const text = useFormatMessage()('menuScreen.journeyDetails.change');
  const { primary } = useTheme().semantic.icon;
  return (
    <Box accessible role="group" aria-label={text}>
      <Change width={20} height={20} color={primary} />
      <StrongText aria-hidden>{text}</StrongText>
    </Box>
  );
};

const MARKER = 22;
/** From the top of the first marker to the bottom of the second, if the first station's name is short. */
const ROUTE_HEIGHT = 85;

const Leg = styled.View({ minHeight: 90 });

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Route = styled.View({ alignItems: 'center', minHeight: ROUTE_HEIGHT - MARKER });

const Line = styled.View(({ theme }) => ({
  flex: 1,
  width: 2,
  backgroundColor: theme.semantic.line.primary,
}));

const Departure = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  gap: theme.margins.sm,
  paddingBottom: theme.paddings.md,
}));

const Station = styled(CardText)({ flex: 1, fontWeight: 700 });

const Box = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));
