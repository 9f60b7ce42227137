import { useSelector } from '@xstate/react';
import { useContext, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { PointToPointContext } from '@/features/results/search/PointToPointContext';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { findJourney } from './findJourney';
import { JourneyDetails } from './JourneyDetails';
import type { JourneyDetailsParameters } from './journeyDetailsParameters';

interface JourneyInfoFutureDetailsProps {
  navigation: { goBack: () => void };
  route: { params: JourneyDetailsParameters };
}

/** The details of a journey, which update when the results are refreshed. */
export const JourneyInfoFutureDetails = ({
  navigation,
  route: { params },
}: JourneyInfoFutureDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { pointToPointService } = useContext(PointToPointContext);
  const isLoading = useSelector(pointToPointService, (state) => state?.hasTag('loading') ?? false);
  const journey = useSelector(pointToPointService, (state) =>
    findJourney(state?.context, params.service),
  );
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  if (isLoading) {
    return <ScreenLoading />;
  }
  if (!journey) {
    return <ScreenError />;
  }
  const from = params.realtimeJourney.from?.name;
  const to = params.realtimeJourney.to?.name;
  const destination = `\n${formatMessage('commonJourneyDetails.to')}${to}`;
  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader
        multiLine
        title={
          <>
            <Origin>{from}</Origin>
            {destination}
          </>
        }
        titleSRLabel={formatMessage('commonJourneyDetails.sr.navigationHeader', { from, to })}
        fontSize={16}
        onGoBackPressed={navigation.goBack}
        focusRef={header}
      />
      <JourneyDetails journey={journey} {...params} />
    </DefaultSafeAreaView>
  );
};

const Origin = styled(BaseText)(({ theme }) => ({
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));
