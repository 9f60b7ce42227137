import type { ReactNode } from 'react';
import { useIsCramped } from '@/components/text/useIsCramped';
import { styled } from '@/theme/styled';
import { DirectionArrow } from './DirectionArrow';

interface JourneyEndsProps {
  /** Of departure and arrival, as are the places. */
  times: readonly [ReactNode, ReactNode];
  places: readonly [ReactNode, ReactNode];
  arrowLength: number;
}

/** Departure and arrival side by side, or one below the other where there is no room for whole words. */
export const JourneyEnds = ({ times, places, arrowLength }: JourneyEndsProps) =>
  useIsCramped() ? (
    <>
      <Row>{times[0]}</Row>
      <Row>{places[0]}</Row>
      <Row>{times[1]}</Row>
      <Row>{places[1]}</Row>
    </>
  ) : (
    <>
      <Row>
        {times[0]}
        <DirectionArrow length={arrowLength} />
        {times[1]}
      </Row>
      <Places>{places}</Places>
    </>
  );

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
}));

const Places = styled(Row)({ alignItems: 'flex-end' });
