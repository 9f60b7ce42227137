import { DRJourneyType } from '@/config/delayRepay';
import { Routes } from '@/config/routes';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { TypeSelection } from './TypeSelection';

const types = Object.values(DRJourneyType).map(
  (type) => [type, `drClaim.journey.type.${type}`] as const,
);

type JourneyTypeSelectionProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION>;

export const JourneyTypeSelection = ({ navigation }: JourneyTypeSelectionProps) => (
  <TypeSelection
    title="drClaim.journey.type.title"
    subtitle="drClaim.journey.type.subtitle"
    types={types}
    onSelect={(selectedJourneyType) =>
      navigation.navigate(Routes.DELAY_REPAY_TICKET_TYPE_SELECTION, { selectedJourneyType })
    }
  />
);
