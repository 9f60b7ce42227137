import { useRef } from 'react';
import { FlatList, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { SafeAreaViewComponent } from '@/components/layout/SafeAreaViewComponent';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LiveCallingPoint } from '@/model/live/records';
import { styled } from '@/theme/styled';
import { CallingPointRow } from './CallingPointRow';
import type { FutureCallingPointsParameters } from './callingPointsParameters';
import { useLegStops } from './useLegStops';

interface JourneyInfoCallingPointsFutureProps {
  navigation: { goBack: () => void };
  route: { params: FutureCallingPointsParameters };
}

export const JourneyInfoCallingPointsFuture = ({
  navigation,
  route: { params },
}: JourneyInfoCallingPointsFutureProps) => {
  const formatMessage = useFormatMessage();
  const { stops, isFailed } = useLegStops(params);
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  if (!stops) {
    return isFailed ? <ScreenError /> : <ScreenLoading />;
  }
  const { origin, destination } = params.leg;
  const boarding = origin[0]?.station?.crs;
  const alighting = destination[0]?.station?.crs;
  const renderStop = ({ item, index }: { item: LiveCallingPoint; index: number }) => (
    <CallingPointRow
      stop={item}
      isDeparture={item.crs !== alighting && index < stops.length - 1}
      isOwnStop={item.crs === boarding || item.crs === alighting}
    />
  );
  return (
    <Screen edges={['top']}>
      <NavigationHeader
        title={formatMessage('commonJourneysCallingPoints.screen.sr.heading')}
        onGoBackPressed={navigation.goBack}
        focusRef={header}
      />
      <Stops
        data={stops}
        keyExtractor={({ crs }, index) => `${crs} ${index}`}
        renderItem={renderStop}
      />
    </Screen>
  );
};

const Screen = styled(SafeAreaViewComponent)(({ theme }) => ({
  flex: 1,
  backgroundColor: theme.semantic.background.app,
}));

const Stops = styled(FlatList).attrs(({ theme }) => ({
  contentContainerStyle: { paddingHorizontal: theme.paddings.md },
}))({ flex: 1 });
