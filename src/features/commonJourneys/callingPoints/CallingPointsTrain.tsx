import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { LiveTrain } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';

interface CallingPointsTrainProps {
  /** Where the line begins inside the list. */
  offset: { x: number; y: number };
  animatedYPosition: Animated.Value;
}

const usePulse = () => {
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = (toValue: number, duration: number) =>
      Animated.timing(pulse, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver,
      });
    const loop = Animated.loop(Animated.sequence([move(1, 1000), move(0, 500)]));
    loop.start();
    return () => loop.reset();
  }, [pulse]);
  return pulse;
};

/** The train's marker. Screen readers hear of the train in the header and at its stop. */
export const CallingPointsTrain = ({ offset, animatedYPosition }: CallingPointsTrainProps) => {
  const pulse = usePulse();
  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  return (
    <Marker
      aria-hidden
      testID="CALLING_POINTS_TRAIN"
      style={{ left: offset.x, top: offset.y, transform: [{ translateY: animatedYPosition }] }}
    >
      <Ring style={{ opacity: pulse, transform: [{ scale }] }} />
      <Disc>
        <LiveTrain width={25} height={25} />
      </Disc>
    </Marker>
  );
};

const BOX = 30;
const RING = 33;

const Marker = styled(Animated.View)({
  position: 'absolute',
  width: BOX,
  height: BOX,
  marginLeft: -2,
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
});

const Ring = styled(Animated.View)(({ theme }) => ({
  position: 'absolute',
  top: (BOX - RING) / 2,
  left: (BOX - RING) / 2,
  width: RING,
  height: RING,
  borderWidth: 10,
  borderRadius: RING / 2,
  borderColor: theme.semantic.icon.secondary,
}));

const Disc = styled.View(({ theme }) => ({
  width: 20,
  height: 20,
  borderRadius: 10,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.semantic.icon.white,
}));
