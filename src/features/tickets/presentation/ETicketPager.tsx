/*
 * Lays the e-tickets out side by side, one to a window width, and reports which one is in view.
 * The parent owns the current index: scrolling works out an index and passes it up, and it comes
 * back as a prop for the dots. In the other direction the parent moves the list through
 * scrollToPage, which also causes scroll events, so the index follows in the same way.
 */
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type ListRenderItemInfo, useWindowDimensions, View } from 'react-native';
import { styled } from '@/theme/styled';
import type { ETicket } from '../ETicket';
import { scaled } from './ticketFace';

export type ETicketPagerHandle = { scrollToPage: (index: number) => void };

interface ETicketPagerProps {
  ref?: Ref<ETicketPagerHandle>;
  eTickets: readonly ETicket[];
  startPage: number;
  currentIndex: number;
  onIndexChange: (index: number) => void;
  /** Swiping, and the dots that tell how far there is to swipe. */
  isSwipeable: boolean;
  renderPage: (eTicket: ETicket, index: number) => ReactElement;
}

export const ETicketPager = ({
  ref,
  eTickets,
  startPage,
  currentIndex,
  onIndexChange,
  isSwipeable,
  renderPage,
}: ETicketPagerProps) => {
  const { width } = useWindowDimensions();
  // In browsers, pages do not stretch by themselves.
  const [height, setHeight] = useState<number>();
  const list = useRef<FlatList<ETicket>>(null);
  // The list ref is read at the time of the call, so the handle can be made once with no
  // dependencies. scrollEnabled stops touch only, so scrollToPage works while swiping is off.
  useImperativeHandle(
    ref,
    () => ({ scrollToPage: (index) => list.current?.scrollToIndex({ index, animated: true }) }),
    [],
  );

  return (
    <Space>
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        scrollEnabled={isSwipeable}
        showsHorizontalScrollIndicator={false}
        data={eTickets}
        keyExtractor={(_, index) => `${index}`}
        initialScrollIndex={startPage}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        renderItem={({ item, index }: ListRenderItemInfo<ETicket>) => (
          <Page style={{ width, height }}>{renderPage(item, index)}</Page>
        )}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // The page changes halfway: at a width of 400, an offset of 190 gives 0 and 210 gives 1.
          const index = Math.round(nativeEvent.contentOffset.x / width);
          // Many scroll events fall on the same page, so an unchanged index is skipped. Pulling
          // past the ends can give -1 or the list's length, and neither is a key of the array.
          if (index !== currentIndex && index in eTickets) {
            onIndexChange(index);
          }
        }}
      />
      {isSwipeable && (
        <Dots aria-hidden>
          {eTickets.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
            <Dot key={index} $isCurrent={index === currentIndex} />
          ))}
        </Dots>
      )}
    </Space>
  );
};

const Space = styled.View({ flex: 1 });

/**
 * The padding lies inside the window width, so a page stays as long as getItemLayout states; a
 * margin would put later pages out of step.
 */
const Page = styled(View)({ paddingHorizontal: scaled(16) });

const Dots = styled.View({
  flexDirection: 'row',
  justifyContent: 'center',
  gap: scaled(8),
  paddingVertical: scaled(8),
});

const Dot = styled.View<{ $isCurrent: boolean }>(({ theme, $isCurrent }) => ({
  width: scaled(12),
  height: scaled(12),
  borderRadius: scaled(6),
  backgroundColor: theme.semantic.icon[$isCurrent ? 'primary' : 'secondary'],
}));
