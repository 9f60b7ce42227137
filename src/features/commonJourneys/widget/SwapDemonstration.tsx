import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useNativeDriver } from '@/platform/animation';
import { SwapNoBg } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { CommonJourneyStations } from '../CommonJourney';
import { Strong } from './PromptSheet';

const REST_MS = 3500 + 1000;

const usePulse = () => {
  const [scale] = useState(() => new Animated.Value(0.85));
  useEffect(() => {
    const go = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: 300,
        easing: Easing.linear,
        useNativeDriver,
      });
    const pulse = Animated.loop(Animated.sequence([go(1), Animated.delay(400), go(0.85)]));
    pulse.start();
    return () => pulse.stop();
  }, [scale]);
  return scale;
};

const useHalfTurn = (isTurned: boolean) => {
  const [turn] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const animation = Animated.timing(turn, {
      toValue: isTurned ? 1 : 0,
      duration: 600,
      easing: Easing.bounce,
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [turn, isTurned]);
  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
};

/** Shows again and again how a journey is turned round. */
export const SwapDemonstration = ({ from, to }: CommonJourneyStations) => {
  const formatMessage = useFormatMessage();
  const { white } = useTheme().semantic.icon;
  const [isTurned, setIsTurned] = useState(false);
  const scale = usePulse();
  const rotate = useHalfTurn(isTurned);
  useEffect(() => {
    const timer = setInterval(() => setIsTurned((was) => !was), REST_MS);
    return () => clearInterval(timer);
  }, []);
  const [first, last] = isTurned ? [to, from] : [from, to];

  return (
    <Box accessible role="img" aria-label={formatMessage('duplicateJourneyModal.sr.swapAnimation')}>
      <Badge style={{ transform: [{ scale }, { rotate }] }}>
        <SwapNoBg width={22} height={22} color={white} />
      </Badge>
      <Lines>
        <BodyText>
          <Strong>{first.name}</Strong>
        </BodyText>
        <BodyText>
          {`${formatMessage('duplicateJourneyModal.to')} `}
          <Strong>{last.name}</Strong>
        </BodyText>
      </Lines>
    </Box>
  );
};

const Box = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'stretch',
  columnGap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
}));

const Badge = styled(Animated.View)(({ theme }) => ({
  width: 30,
  height: 30,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.icon.primary,
}));

const Lines = styled.View({ flex: 1 });
