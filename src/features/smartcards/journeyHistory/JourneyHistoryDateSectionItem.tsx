/*
 * Draws one day: its date in a coloured band, then a row per touch in the order the grouping gave
 * them. The last row is told its place, so that it leaves out its bottom line. Rows are keyed by
 * time and type together, which keeps a touch in and a touch out at the same moment apart.
 */
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import type { JourneyHistoryDateSection } from './groupJourneyHistoryByDate';
import { JourneyHistoryItem } from './JourneyHistoryItem';

export const JourneyHistoryDateSectionItem = ({ item }: { item: JourneyHistoryDateSection }) => (
  <View>
    <Band>
      <Day role="heading">{item.date}</Day>
    </Band>
    {item.items.map((event, index) => (
      <JourneyHistoryItem
        key={`${event.dateTime} ${event.type}`}
        item={event}
        isLast={index === item.items.length - 1}
      />
    ))}
  </View>
);

const Band = styled.View(({ theme }) => ({
  justifyContent: 'center',
  minHeight: 49,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.brand,
}));

const Day = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));
