/*
 * Draws one slide of the welcome carousel, a picture above its caption, exactly as wide as the
 * window so that it fills one page of the list.
 */
import { useWindowDimensions } from 'react-native';
import { useFontScale } from '@/components/text/useFontScale';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { Slide } from './useWelcomeSlides';

type CarouselItemProps = {
  item: Slide;
  /** Counted from 0. */
  index: number;
  itemCount: number;
};

/**
 * The whole slide is one element to a screen reader, so the label must carry the caption.
 * Positions are spoken from 1: index 0 of 4 slides is passed on as 1 of 4.
 */
export const CarouselItem = ({
  item: { image: Picture, description, accessibilityDescription },
  index,
  itemCount,
}: CarouselItemProps) => {
  const formatMessage = useFormatMessage();
  const { width } = useWindowDimensions();
  // With a large font the picture's share drops from 3 to 1, which leaves more room for the
  // caption.
  const { isLargeFont } = useFontScale();

  return (
    <Page
      accessible
      role="img"
      aria-label={formatMessage('carousel.slide.sr.description', {
        index: index + 1,
        slideCount: itemCount,
        description: accessibilityDescription,
      })}
      style={{ width }}
    >
      <Picture resizeMode="contain" style={{ flex: isLargeFont ? 1 : 3, width }} />
      <CaptionArea>{description}</CaptionArea>
    </Page>
  );
};

const Page = styled.View({ alignItems: 'center' });
/** On small screens the picture shrinks, not the text. */
const CaptionArea = styled.View({ flexGrow: 1, flexShrink: 0 });
