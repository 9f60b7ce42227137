/*
 * Draws a row with a dot for each page between two arrow buttons. It keeps no state: the caller
 * passes in the current page, and a press only calls back, so the dots move once the caller passes
 * a new value.
 */
import { Pressable } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ArrowShortCircle } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

type CarouselPaginationProps = {
  /** The current page, counted from 0. */
  active: number;
  numberOfItems: number;
  /**
   * Not called on the first page, where the button is disabled.
   */
  goToPreviousSlide: () => void;
  /**
   * Not called on the last page, for the same reason.
   */
  goToNextSlide: () => void;
};

export const CarouselPagination = ({
  active,
  numberOfItems,
  goToPreviousSlide,
  goToNextSlide,
}: CarouselPaginationProps) => {
  const formatMessage = useFormatMessage();
  // With 4 items, page 0 has no previous page and page 3 has no next one, since 3 < 3 is false.
  // With no items at all both are false and both buttons are disabled.
  const hasPrevious = active > 0;
  const hasNext = active < numberOfItems - 1;
  // The positions 0 to numberOfItems - 1, which serve both as keys and for the comparison with the
  // current page.
  const dots = Array.from({ length: numberOfItems }, (_, index) => index);

  return (
    <Row>
      <Pressable
        role="button"
        aria-label={formatMessage('carousel.slide.sr.goToPreviousSlide')}
        disabled={!hasPrevious}
        hitSlop={10}
        onPress={goToPreviousSlide}
      >
        <Arrow $isEnabled={hasPrevious} $isMirrored />
      </Pressable>
      {dots.map((index) => (
        <Dot key={index} $isActive={index === active} />
      ))}
      <Pressable
        role="button"
        aria-label={formatMessage('carousel.slide.sr.goToNextSlide')}
        disabled={!hasNext}
        hitSlop={10}
        onPress={goToNextSlide}
      >
        <Arrow $isEnabled={hasNext} />
      </Pressable>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.margins.md,
  padding: theme.paddings.sm,
}));

/**
 * One icon serves both directions: a horizontal scale of -1 flips it for the previous page. The
 * colour alone shows that a button is disabled.
 */
const Arrow = styled(ArrowShortCircle)<{ $isEnabled: boolean; $isMirrored?: boolean }>(
  ({ theme, $isEnabled, $isMirrored }) => ({
    width: 26,
    height: 26,
    color: $isEnabled ? theme.semantic.icon.primary : theme.semantic.icon.secondary,
    transform: $isMirrored ? [{ scaleX: -1 }] : [],
  }),
);

const Dot = styled.View<{ $isActive: boolean }>(({ theme, $isActive }) => ({
  width: 10,
  height: 10,
  borderRadius: 5,
  backgroundColor: $isActive ? theme.semantic.icon.primary : theme.semantic.icon.secondary,
}));
