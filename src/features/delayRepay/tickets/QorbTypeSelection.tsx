import { DRJourneyType } from '@/config/delayRepay';
import { QorbType } from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { TypeSelection } from './TypeSelection';

const types = Object.values(QorbType).map(
  (type) => [type, `drClaim.qorbTypeSelection.${type}`] as const,
);
const seasons = types.filter(([type]) => type !== QorbType.QORB_FLEXI);

type QorbTypeSelectionProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_QORB_TYPE_SELECTION>;

export const QorbTypeSelection = ({ navigation, route }: QorbTypeSelectionProps) => (
  <TypeSelection
    title="drClaim.qorbTypeSelection.title"
    subtitle="drClaim.qorbTypeSelection.subtitle"
    types={route.params?.selectedJourneyType === DRJourneyType.SEASON ? seasons : types}
    onSelect={(selectedQorbType) =>
      navigation.navigate(Routes.DELAY_REPAY_QORB_DETAILS, { selectedQorbType })
    }
  />
);
