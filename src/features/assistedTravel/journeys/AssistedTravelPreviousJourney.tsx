import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { BodyText, BoldText } from '@/components/text/presets';
import { useIsCramped } from '@/components/text/useIsCramped';
import { useNativeDriver } from '@/platform/animation';
import { ArrowShort } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { PreviousAssistedJourney } from '../assistanceRecords';
import { JourneyLegType } from '../checkout/JourneyLegType';
import { formatTimeNumber } from '../conversions';
import { getPreviousClock } from './journeyStart';

interface AssistedTravelPreviousJourneyProps {
  /** The place in the list. */
  index: number;
  journey: PreviousAssistedJourney;
  /** Whether a journey has been chosen, this or another. */
  isLoading: boolean;
  onPress: (journey: PreviousAssistedJourney) => void;
}

const DISTANCE = 30;

/** An earlier journey that can be made again; it slides down into its place. */
export const AssistedTravelPreviousJourney = ({
  index,
  journey,
  isLoading,
  onPress,
}: AssistedTravelPreviousJourneyProps) => {
  const { icon } = useTheme().semantic;
  const isCramped = useIsCramped();
  const { origin, destination, arrivalHour, arrivalMinutes, legs } = journey;
  const [offset] = useState(() => new Animated.Value(-DISTANCE));

  useFocusEffect(
    useCallback(() => {
      offset.setValue(-DISTANCE);
      const slide = Animated.timing(offset, {
        toValue: 0,
        duration: 200,
        delay: 75 * index,
        easing: Easing.elastic(1.1),
        useNativeDriver,
      });
      slide.start();
      return () => slide.stop();
    }, [offset, index]),
  );

  const opacity = offset.interpolate({
    inputRange: [-DISTANCE, 0],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={{ opacity, transform: [{ translateY: offset }] }}>
      <Card role="button" $isFaint={isLoading} onPress={() => onPress(journey)}>
        <Stops>
          <Stop $isWide={isCramped}>
            <Time>
              <BoldText>{getPreviousClock(journey)}</BoldText>
              {!isCramped && <ArrowShort width={20} height={20} color={icon.secondary} />}
            </Time>
            <BodyText>{origin.name}</BodyText>
          </Stop>
          <Stop $isWide={isCramped}>
            <BoldText>{[arrivalHour, arrivalMinutes].map(formatTimeNumber).join(':')}</BoldText>
            <BodyText>{destination.name}</BodyText>
          </Stop>
        </Stops>
        <JourneyLegType isMultileg={legs.length > 1} />
      </Card>
    </Animated.View>
  );
};

const Card = styled.Pressable<{ $isFaint: boolean }>(({ theme, $isFaint }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
  opacity: $isFaint ? 0.5 : 1,
}));

const Stops = styled.View(({ theme }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 180,
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: theme.margins.sm,
}));

const Stop = styled.View<{ $isWide: boolean }>(({ $isWide }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: $isWide ? '100%' : 80,
}));

const Time = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});
