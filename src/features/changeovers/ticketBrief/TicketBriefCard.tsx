import { Card } from '@/components/layout/Card';
import { TicketBriefInfo, type TicketBriefInfoProps } from './TicketBriefInfo';

/** A season ticket in short, in a frame. */
export const TicketBriefCard = ({ style, ...info }: TicketBriefInfoProps) => (
  <Card style={style}>
    <TicketBriefInfo {...info} />
  </Card>
);
