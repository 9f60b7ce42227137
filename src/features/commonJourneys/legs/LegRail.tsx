import type { ReactElement } from 'react';
import { CallingPoint, Origin, OriginFilled } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';

const MARKER = 14;
/** Aligns a marker with the first line of text beside it. */
const TOP = 5;

/** The vertical line beside a leg. It has three parts, so that each stays next to its own row. */
export const RailStart = ({ isStartOfJourney }: { isStartOfJourney: boolean }) => {
  const Marker = isStartOfJourney ? Origin : CallingPoint;
  return (
    <Rail>
      <Gap />
      <Marker width={MARKER} height={MARKER} />
      <Line />
    </Rail>
  );
};

export const RailMiddle = ({ children }: { children: ReactElement }) => (
  <Rail>
    <Line />
    {children}
    <Line />
  </Rail>
);

export const RailEnd = ({ isEndOfJourney }: { isEndOfJourney: boolean }) => {
  const Marker = isEndOfJourney ? OriginFilled : CallingPoint;
  return (
    <Rail>
      <ShortLine />
      <Marker width={MARKER} height={MARKER} />
    </Rail>
  );
};

const Rail = styled.View({ width: 25, alignItems: 'center' });

const Gap = styled.View({ height: TOP });

const Line = styled.View(({ theme }) => ({
  flexGrow: 1,
  width: 2,
  minHeight: 4,
  backgroundColor: theme.semantic.icon.secondary,
}));

const ShortLine = styled(Line)({ flexGrow: 0, height: TOP });
