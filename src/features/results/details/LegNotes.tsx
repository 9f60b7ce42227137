import { getLegMode } from '@/components/journeys/serviceIcon';
import { ServiceMode, TransitModes } from '@/config/journeys';
import { LegNotesView } from '@/features/commonJourneys/legs/LegNotesView';
import type { Leg } from '@/model/journeyPlan/Leg';

interface LegNotesProps {
  leg: Leg;
  onCallingPointsPress: () => void;
}

export const LegNotes = ({ leg, onCallingPointsPress }: LegNotesProps) => {
  const { serviceDetails, undergroundTravelInformation } = leg;
  const isReplacementBus = serviceDetails?.mode === TransitModes.REPLACEMENT_BUS;
  const mode = isReplacementBus
    ? ServiceMode.REPLACEMENT_BUS
    : (getLegMode(leg)?.toUpperCase() ?? '');
  return (
    <LegNotesView
      mode={mode}
      operatorName={serviceDetails?.toc?.name}
      undergroundTravelInformation={undergroundTravelInformation}
      onCallingPointsPress={
        mode === ServiceMode.TRAIN || isReplacementBus ? onCallingPointsPress : undefined
      }
    />
  );
};
