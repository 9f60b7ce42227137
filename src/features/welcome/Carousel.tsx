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

/** A page counts as shown once the list is this close to it. */
const REACHED = 0.4;

/** Pages as wide as the screen, to be swiped or stepped through. */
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
        // A keyboard's arrows move it, too.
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

/** As high as the list, which a browser does not see to by itself. */
const Cell = styled.View({ flexDirection: 'row', height: '100%' });
