import { BaseText } from '@/components/text/BaseText';
import { BodyText, SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import { toDelayedDate } from '../drafts/claimDay';

interface DateSelectionItemProps {
  /** "yyyy-MM-dd" */
  day: string;
  onPress: (day: string) => void;
}

/** One of the last days, as the leaf of a calendar and by its name. */
export const DateSelectionItem = ({ day, onPress }: DateSelectionItemProps) => {
  const formatMessage = useFormatMessage();
  const date = new ServiceTime(toDelayedDate(day));
  const names = {
    [ServiceTime.now().formatDate()]: formatMessage('drClaim.dateSelection.today'),
    [ServiceTime.now().minus({ days: 1 }).formatDate()]: formatMessage(
      'drClaim.dateSelection.yesterday',
    ),
  };
  const name = names[day] ?? date.format('EEEE');
  return (
    <Row
      role="button"
      aria-label={`${name}, ${date.format('d MMMM')}`}
      onPress={() => onPress(day)}
    >
      <Leaf>
        <Month>{date.format('MMM').toUpperCase()}</Month>
        <Day>{date.format('dd')}</Day>
      </Leaf>
      <BodyText>{name}</BodyText>
    </Row>
  );
};

export const AnotherDayItem = ({ onPress }: { onPress: () => void }) => {
  const formatMessage = useFormatMessage();
  return (
    <Row role="button" onPress={onPress}>
      <Texts>
        <BodyText>{formatMessage('drClaim.dateSelection.anotherTitle')}</BodyText>
        <SmallText>{formatMessage('drClaim.dateSelection.anotherSubtitle')}</SmallText>
      </Texts>
    </Row>
  );
};

const Row = styled.Pressable(({ theme: { semantic, margins, paddings } }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: margins.md,
  minHeight: 64,
  padding: paddings.sm,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Texts = styled.View({ flex: 1 });

const Leaf = styled.View(({ theme: { semantic, paddings } }) => ({
  alignItems: 'center',
  minWidth: 48,
  padding: paddings.xs,
  borderRadius: semantic.radius.s,
  backgroundColor: semantic.background.picker.primary,
}));

const Month = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));

const Day = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));
