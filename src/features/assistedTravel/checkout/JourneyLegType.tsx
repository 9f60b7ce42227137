import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Direct, MultiLeg } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Says whether the passenger has to change trains. */
export const JourneyLegType = ({ isMultileg }: { isMultileg: boolean }) => {
  const formatMessage = useFormatMessage();
  const { text, background } = useTheme().semantic;
  const Icon = isMultileg ? MultiLeg : Direct;
  const kind = isMultileg ? 'notice' : 'positive';
  const color = text[`${kind}Bold`];
  return (
    <Chip $color={background.badge[kind]}>
      <Icon width={16} height={16} color={color} />
      <Label $color={color}>
        {formatMessage(`assistedTravel.journeys.${isMultileg ? 'multileg' : 'direct'}`)}
      </Label>
    </Chip>
  );
};

const Chip = styled.View<{ $color: string }>(({ theme, $color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: theme.margins.xs,
  paddingHorizontal: theme.paddings.sm,
  paddingVertical: theme.paddings.xxs,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: $color,
}));

const Label = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.sm3,
  fontWeight: 500,
}));
