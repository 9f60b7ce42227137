import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { styled } from '@/theme/styled';

interface ServiceCardSkeletonInputs {
  marginTop?: number;
  numberOfItems?: number;
  /** Of each card. */
  style?: StyleProp<ViewStyle>;
}

/** Stands where season tickets are about to be shown. */
export const ServiceCardSkeleton = ({
  marginTop = 0,
  numberOfItems = 1,
  style,
}: ServiceCardSkeletonInputs) => {
  const formatMessage = useFormatMessage();
  const opacity = useShimmer();
  return (
    <Cards
      accessible
      role="progressbar"
      aria-label={formatMessage('planScreen.results.orderModal.add.heading.sr')}
      $marginTop={marginTop}
    >
      {Array.from({ length: numberOfItems }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all the same
        <Card key={index} style={style}>
          <Bars style={{ opacity }}>
            <Bar $width={45} $marginRight={60} />
            <Bar $width={40} />
            <Bar $width={60} />
            <Bar $width={100} />
            <Row>
              <Bar $width={30} $marginRight={60} />
              <Bar $width={20} />
            </Row>
          </Bars>
        </Card>
      ))}
      {numberOfItems > 1 && <Space />}
    </Cards>
  );
};

const useShimmer = () => {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver });
    const shimmer = Animated.loop(Animated.sequence([fade(0.4), fade(1)]));
    shimmer.start();
    return () => shimmer.stop();
  }, [opacity]);
  return opacity;
};

const Cards = styled.View<{ $marginTop: number }>(({ theme, $marginTop }) => ({
  gap: theme.margins.sm,
  marginTop: $marginTop + theme.margins.sm,
  marginBottom: theme.margins.sm,
}));

const Card = styled.View(({ theme }) => ({
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Bars = styled(Animated.View)(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled.View({ flexDirection: 'row' });

const Bar = styled.View<{ $width: number; $marginRight?: number }>(
  ({ theme, $width, $marginRight = 0 }) => ({
    width: `${$width}%`,
    height: 18,
    marginRight: $marginRight,
    borderRadius: theme.semantic.radius.xs,
    backgroundColor: theme.semantic.background.secondary,
  }),
);

const Space = styled.View({ height: 88 });
