import { useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';
import { styled } from '@/theme/styled';
import { CarouselItem } from './CarouselItem';
import { CarouselPagination } from './CarouselPagination';
import type { Slide } from './useWelcomeSlides';

/** A page becomes the current one when the list is this close to it, in pages. */
const REACHED = 0.4;

/** Pages as wide as the screen, with swipe and buttons. */
export const Carousel = ({ items }: { items: readonly Slide[] }) => {
  const { width } = useWindowDimensions();
  const list = useRef<FlatList<Slide>>(null);
  const [active, setActive] = useState(0);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width;
    const nearest = Math.round(position);
    if (Math.abs(nearest - position) <= REACHED) {
      setActive(nearest);
    }
  };

  const goTo = (index: number) => {
    if (index >= 0 && index < items.length) {
      list.current?.scrollToIndex({ index, animated: true });
    }
  };

  return (
    <Frame>
      <FlatList
        ref={list}
        data={items}
        keyExtractor={({ id }) => id}
        CellRendererComponent={Cell}
        renderItem={({ item, index }) => (
          <CarouselItem item={item} index={index} itemCount={items.length} />
        )}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        horizontal
        // Lets the arrow keys scroll the list.
        tabIndex={0}
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        windowSize={2}
        removeClippedSubviews={false}
      />
      <CarouselPagination
        active={active}
        numberOfItems={items.length}
        goToPreviousSlide={() => goTo(active - 1)}
        goToNextSlide={() => goTo(active + 1)}
      />
    </Frame>
  );
};

const Frame = styled.View({ flex: 1 });

/** Browsers do not stretch the cells to the height of the list. */
const Cell = styled.View({ flexDirection: 'row', height: '100%' });
