import type { ComponentType } from 'react';
import { ChoiceTile } from '@/components/forms/ChoiceTile';
import { DelayReason } from '@/config/delayRepay';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  IndustrialAction,
  ReasonAbandonedJourney,
  ReasonMissedConnection,
  ReasonOther,
  ReasonTrainCancelled,
  ReasonTrainDelayed,
  ReasonTrainDiverted,
} from '@/theme/icons/delayRepay';
import { useTheme } from '@/theme/ThemeProvider';

type Icon = ComponentType<{ width: number; height: number; color: string }>;

const icons: Readonly<Record<DelayReason, Icon>> = {
  [DelayReason.RESUBMIT_CLAIM]: ReasonOther,
  [DelayReason.TRAIN_DELAYED]: ReasonTrainDelayed,
  [DelayReason.TRAIN_DIVERTED]: ReasonTrainDiverted,
  [DelayReason.TRAIN_CANCELLED]: ReasonTrainCancelled,
  [DelayReason.MISSED_CONNECTION]: ReasonMissedConnection,
  [DelayReason.ABANDONED_JOURNEY]: ReasonAbandonedJourney,
  [DelayReason.INDUSTRIAL_ACTION]: IndustrialAction,
  [DelayReason.OTHER]: ReasonOther,
};

interface DelayReasonItemProps {
  reason: DelayReason;
  onPress: () => void;
}

/** A reason as a tile to choose. */
export const DelayReasonItem = ({ reason, onPress }: DelayReasonItemProps) => {
  const { icon } = useTheme().semantic;
  const Picture = icons[reason];
  const label = useFormatMessage()(`drClaim.delayReason.reason.${reason}`);
  return (
    <ChoiceTile label={label} onPress={onPress}>
      <Picture width={48} height={48} color={icon.primary} />
    </ChoiceTile>
  );
};
