import type { ServiceNotice } from '@/components/bulletins/bulletinRules';
import { TrainExtras } from '@/features/commonJourneys/legs/TrainExtras';
import type { ServiceOutlook } from '@/features/commonJourneys/useServiceOutlook';
import { ServiceBulletin } from './ServiceBulletin';

interface LiveExtrasProps {
  bulletin?: ServiceNotice | null;
  outlook?: ServiceOutlook;
}

/** A train's bulletin, facilities and usual seating. */
export const LiveExtras = ({ bulletin, outlook }: LiveExtrasProps) => (
  <>
    <ServiceBulletin bulletin={bulletin} />
    <TrainExtras outlook={outlook} />
  </>
);
