import { type PropsWithChildren, useEffect, useRef } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { styled } from '@/theme/styled';

const SHINE_MS = 1200;
/** The opacity of each part of the shine, strongest in the middle. */
const SHINE_STRENGTHS = [0.1, 0.2, 0.35, 0.5, 0.35, 0.2, 0.1];
const SHINE_WIDTH = 20 * SHINE_STRENGTHS.length;

export interface PlaceholderProps {
  marginTop?: number;
  numberOfItems?: number;
  /** The style of each card. */
  style?: StyleProp<ViewStyle>;
}

/** Placeholders for loading cards, with the given bars in each. */
export const PlaceholderCards = ({
  marginTop = 0,
  numberOfItems = 1,
  style,
  children,
}: PropsWithChildren<PlaceholderProps>) => {
  const formatMessage = useFormatMessage();
  const { width } = useWindowDimensions();
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const shining = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: SHINE_MS,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver,
      }),
    );
    shining.start();
    return () => shining.stop();
  }, [progress]);

  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-SHINE_WIDTH, width],
  });

  return (
    <Column
      $marginTop={marginTop}
      accessible
      role="progressbar"
      aria-label={formatMessage('planScreen.results.orderModal.add.heading.sr')}
    >
      {Array.from({ length: numberOfItems }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <Card key={place} style={style}>
          {children}
          <Shine style={{ transform: [{ translateX }] }}>
            {SHINE_STRENGTHS.map((opacity, part) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: they never change
              <ShinePart key={part} style={{ opacity }} />
            ))}
          </Shine>
        </Card>
      ))}
      {numberOfItems > 1 && <Rest />}
    </Column>
  );
};

const Column = styled.View<{ $marginTop: number }>(({ theme, $marginTop }) => ({
  gap: theme.margins.sm,
  marginTop: $marginTop + theme.margins.sm,
}));

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
  overflow: 'hidden',
}));

const Shine = styled(Animated.View)({
  ...StyleSheet.absoluteFill,
  flexDirection: 'row',
  width: SHINE_WIDTH,
});

const ShinePart = styled.View(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.disabled,
}));

const Rest = styled.View({ height: 88 });

export const Bar = styled.View<{ $width: `${number}%` | number; $marginRight?: number }>(
  ({ theme, $width, $marginRight = 0 }) => ({
    width: $width,
    height: 18,
    marginRight: $marginRight,
    borderRadius: theme.radius.xs,
    backgroundColor: theme.semantic.background.picker.primary,
  }),
);

export const BarRow = styled.View({ flexDirection: 'row' });
