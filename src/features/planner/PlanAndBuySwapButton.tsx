import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { resetPurchaseTicketTrigger } from '@/services/telemetry/analyticsSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import { SwapNoBg } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { swapFromToStations } from './journeyPlannerOperations';
import { getJourneyPlanner } from './journeyPlannerSelectors';

const SIZE = 38;
const TURN_MS = 600;

/** Swaps the stations. The icon turns half a circle, back and forth. */
export const PlanAndBuySwapButton = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { icon } = useTheme().semantic;
  const { from, to } = useSelector(getJourneyPlanner).stations;
  const [isTurned, setIsTurned] = useState(false);
  const [rotation] = useState(() => new Animated.Value(1));

  const swap = () => {
    setIsTurned(!isTurned);
    Animated.timing(rotation, {
      toValue: isTurned ? 1 : 0,
      duration: TURN_MS,
      easing: Easing.bounce,
      useNativeDriver,
    }).start();
    dispatch(swapFromToStations());
    dispatch(resetPurchaseTicketTrigger());
  };

  return (
    <Button
      role="button"
      aria-label={formatMessage('planScreen.widget.swapButton', {
        origin: from?.name || formatMessage('planScreen.widget.leavingFromButton'),
        destination: to?.name || formatMessage('planScreen.widget.goingToButton'),
      })}
      hitSlop={6}
      onPress={swap}
    >
      <Animated.View
        style={{
          transform: [
            {
              rotate: rotation.interpolate({
                inputRange: [0, 1],
                outputRange: ['0deg', '180deg'],
              }),
            },
          ],
        }}
      >
        <SwapNoBg width={24} height={24} color={icon.white} />
      </Animated.View>
    </Button>
  );
};

const Button = styled.Pressable(({ theme }) => ({
  position: 'absolute',
  top: '50%',
  right: theme.margins.sm2,
  alignItems: 'center',
  justifyContent: 'center',
  width: SIZE,
  height: SIZE,
  marginTop: -SIZE / 2,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.primary,
}));
