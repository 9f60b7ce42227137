import type { ComponentType } from 'react';
import { BodyText } from '@/components/text/presets';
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
import { styled } from '@/theme/styled';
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
    <Tile role="button" aria-label={label} onPress={onPress}>
      <Picture width={48} height={48} color={icon.primary} />
      <Label>{label}</Label>
    </Tile>
  );
};

const Tile = styled.Pressable(({ theme: { semantic, margins, paddings } }) => ({
  width: '48%',
  minHeight: 130,
  alignItems: 'center',
  justifyContent: 'center',
  gap: margins.sm,
  padding: paddings.sm,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Label = styled(BodyText)({ textAlign: 'center' });
