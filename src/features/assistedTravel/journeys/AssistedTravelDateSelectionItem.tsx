import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';

interface AssistedTravelDateSelectionItemProps {
  /** Any moment of the day. */
  date: ServiceTime;
  onPress: (date: ServiceTime) => void;
}

/** A day to travel, as a leaf of a calendar with its name. */
export const AssistedTravelDateSelectionItem = ({
  date,
  onPress,
}: AssistedTravelDateSelectionItemProps) => {
  const formatMessage = useFormatMessage();
  const getName = () => {
    if (date.isToday()) {
      return formatMessage('assistedTravel.dateSelection.today');
    }
    return date.minus({ days: 1 }).isToday()
      ? formatMessage('assistedTravel.dateSelection.tomorrow')
      : date.format('EEEE');
  };
  const name = getName();
  return (
    <Card
      role="button"
      aria-label={`${name}, ${date.format('d MMMM')}`}
      onPress={() => onPress(date)}
      style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
    >
      <Leaf>
        <Month>{date.format('MMM').toUpperCase()}</Month>
        <Day>{date.format('dd')}</Day>
      </Leaf>
      <Name>{name}</Name>
    </Card>
  );
};

const Card = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.md,
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Leaf = styled.View(({ theme }) => ({
  minWidth: 48,
  alignItems: 'center',
  paddingHorizontal: theme.paddings.xs,
  borderWidth: 1,
  borderTopWidth: 4,
  borderColor: theme.semantic.icon.primary,
  borderRadius: theme.semantic.radius.xs,
}));

const Month = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm3,
}));

const Day = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
}));
