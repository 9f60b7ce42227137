/*
 * Lists the recent searches from the store, in the order they are kept there, and passes a pressed
 * one to the caller.
 */
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { shallowEqual, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { getLiveDepartureBoardsState, type LiveBoardSearch } from './liveDepartureBoardsSlice';
import { SearchHistoryItem } from './SearchHistoryItem';

interface SearchHistoryListProps {
  onLDBHistoryItemPress: (search: LiveBoardSearch) => void;
}

export const SearchHistoryList = ({ onLDBHistoryItemPress }: SearchHistoryListProps) => {
  // Shallow comparison redraws the list when a field of this state is replaced, and not for
  // changes elsewhere in the store.
  const { lastFiveSearches } = useSelector(getLiveDepartureBoardsState, shallowEqual);
  // The key joins tab and station codes, as in `departures 5230 5143`, so the same stations under
  // the other tab get another key. It relies on the store keeping each search once.
  return (
    <List>
      <Heading role="heading">{useFormatMessage()('liveTab.results.RecentSearches')}</Heading>
      {lastFiveSearches.map((item) => (
        <SearchHistoryItem
          key={`${item.searchTab} ${item.origin?.nlc} ${item.destination?.nlc}`}
          item={item}
          onLDBHistoryItemPress={onLDBHistoryItemPress}
        />
      ))}
    </List>
  );
};

/**
 * The heading scrolls with the cards, since it is part of the same content.
 */
const List = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.sm, padding: theme.paddings.md },
}))({ flex: 1 });

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));
