import type { ReactNode } from 'react';
import { FallbackStationCrsByNlc } from '@/config/stations';
import type { StationRecord } from '@/model/Station';
import { styled } from '@/theme/styled';
import { scaled, TicketRow, TicketText } from './ticketFace';

/** "London Terminals" has no code of its own; other groups of stations have none at all. */
export const getPrintedCode = (station?: StationRecord) =>
  station?.crs || (FallbackStationCrsByNlc[station?.nlc ?? ''] ?? '');

interface StationCodesProps {
  origin?: StationRecord;
  destination?: StationRecord;
  /** The design's font size. */
  size: number;
  arrow: ReactNode;
}

/** The largest texts on a ticket, by which staff see where it is valid. */
export const StationCodes = ({ origin, destination, size, arrow }: StationCodesProps) => (
  <TicketRow>
    <Code $size={size}>{getPrintedCode(origin)}</Code>
    {arrow}
    <Code $size={size} $align="right">
      {getPrintedCode(destination)}
    </Code>
  </TicketRow>
);

const Code = styled(TicketText)<{ $size: number; $align?: 'right' }>(({ $size, $align }) => ({
  flex: 1,
  fontSize: scaled($size),
  textAlign: $align,
}));
