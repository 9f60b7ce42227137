import { useEffect, useRef } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { styled } from '@/theme/styled';

const SHINE_MS = 1200;
const SHINE_WIDTH = 120;

interface ServiceCardSkeletonInputs {
  marginTop?: number;
  numberOfItems?: number;
  /** Of each card. */
  style?: StyleProp<ViewStyle>;
}

/** Stands in for cards that are being loaded. */
export const ServiceCardSkeleton = ({
  marginTop = 0,
  numberOfItems = 1,
  style,
}: ServiceCardSkeletonInputs) => {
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
    <Column $marginTop={marginTop} aria-hidden>
      {Array.from({ length: numberOfItems }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <Card key={place} style={style}>
          <Pair>
            <Short />
            <Short />
          </Pair>
          <Long />
          <Short />
          <Shine style={{ transform: [{ translateX }] }} />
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

const Pair = styled.View({ flexDirection: 'row', gap: 60 });

const Bar = styled.View(({ theme }) => ({
  height: 18,
  borderRadius: theme.radius.xs,
  backgroundColor: theme.semantic.background.picker.primary,
}));

const Short = styled(Bar)({ width: 20 });

const Long = styled(Bar)({ width: '100%' });

const Shine = styled(Animated.View)(({ theme }) => ({
  ...StyleSheet.absoluteFill,
  width: SHINE_WIDTH,
  backgroundColor: theme.semantic.background.disabled,
  opacity: 0.5,
}));

const Rest = styled.View({ height: 88 });
