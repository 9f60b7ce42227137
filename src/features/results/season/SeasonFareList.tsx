/*
 * Lists season fares as a scrolling column of cards and hands each card the callback that puts its
 * fare into the basket. When there are no fares, an element from the caller takes their place.
 */
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { styled } from '@/theme/styled';
import { SeasonServiceCard } from './SeasonServiceCard';
import type { SeasonTicket } from './SeasonTicket';

interface SeasonFareListProps {
  fares: readonly SeasonTicket[];
  handleAddToBasket: (fare: SeasonTicket, index: number, isFirstClass: boolean) => void;
  /** Shown instead of an empty list. */
  noResults: ReactElement;
  paddingBottom: number;
}

export const SeasonFareList = ({
  fares,
  handleAddToBasket,
  noResults,
  paddingBottom,
}: SeasonFareListProps) => (
  <List
    data={fares}
    keyExtractor={({ id }, index) => id ?? `${index}`}
    renderItem={({ item, index }) => (
      <SeasonServiceCard
        fare={item}
        index={index}
        isFirstClassEnabled
        handleAddToBasket={handleAddToBasket}
      />
    )}
    ListEmptyComponent={noResults}
    $paddingBottom={paddingBottom}
  />
);

/**
 * The padding goes into contentContainerStyle, which is a prop and not a style, so it has to be
 * set through attrs.
 */
const List = styled(FlatList).attrs<{ $paddingBottom: number }>(({ theme, $paddingBottom }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingBottom: $paddingBottom },
}))<{ $paddingBottom: number }>({ flex: 1 });
