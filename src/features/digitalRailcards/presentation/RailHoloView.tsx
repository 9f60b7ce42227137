import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useNativeDriver } from '@/platform/animation';
import { RailcardCircle } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';

const ROUND_MS = 5000;
const colours = ['#9fe8ff', '#c9a6ff', '#ffc2e8', '#fff3a8', '#b4ffcf'];
/** Twice the same, ending as it begins, so that the movement has no seam. */
const stops = [...colours, ...colours, ...colours.slice(0, 1)].map((colour, index) => ({
  colour,
  offset: index / (2 * colours.length),
}));

const LOGO_SIZE = 36;
/** An even number, as the band moves by half of its length. */
const logos = Array.from({ length: 8 }, (_, index) => `logo ${index}`);

/** A shimmer that never rests: staff see by it that they look at the app, not at a picture of it. */
export const RailHoloView = ({ logoColor }: { logoColor: string }) => {
  const { width } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const movement = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: ROUND_MS,
        easing: Easing.linear,
        useNativeDriver,
      }),
    );
    movement.start();
    return () => movement.stop();
  }, [progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <Band aria-hidden>
      <Animated.View
        style={[StyleSheet.absoluteFill, { width: 2 * width, transform: [{ translateX }] }]}
      >
        <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
          <Defs>
            <LinearGradient id="shimmer" x1="0" y1="0" x2="1" y2="0">
              {stops.map(({ colour, offset }) => (
                <Stop key={offset} offset={offset} stopColor={colour} />
              ))}
            </LinearGradient>
          </Defs>
          <Rect width="100%" height="100%" fill="url(#shimmer)" />
        </Svg>
        <Logos>
          {logos.map((key) => (
            <RailcardCircle key={key} width={LOGO_SIZE} height={LOGO_SIZE} color={logoColor} />
          ))}
        </Logos>
      </Animated.View>
    </Band>
  );
};

const Band = styled.View({ flexGrow: 1, minHeight: LOGO_SIZE, overflow: 'hidden', opacity: 0.6 });

const Logos = styled.View({
  ...StyleSheet.absoluteFill,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-around',
});
