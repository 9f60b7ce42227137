import { useEffect, useEffectEvent } from 'react';
import { Screen } from '@/components/layout/Screen';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { onReturnToForeground } from '@/platform/appState';
import { styled } from '@/theme/styled';
import type { CommonJourneyDetailsParameters } from './detailsParameters';
import { ServiceDetails } from './ServiceDetails';
import { useFollowedService } from './useFollowedService';

interface CommonJourneyDetailsProps {
  navigation: { goBack: () => void };
  route: { params: CommonJourneyDetailsParameters };
}

/** One live service of a journey between two stations. */
export const CommonJourneyDetails = ({
  navigation,
  route: { params },
}: CommonJourneyDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { service, readAt, isLoading } = useFollowedService(params);

  const leaveFailure = useEffectEvent(() => {
    if (!service && !isLoading) {
      navigation.goBack();
    }
  });
  useEffect(() => onReturnToForeground(() => leaveFailure()), []);

  if (!service) {
    return isLoading ? <ScreenLoading /> : <ScreenError />;
  }
  const from = params.realtimeJourney.from?.name;
  const to = params.realtimeJourney.to?.name;
  const toPrefix = `\n${formatMessage('commonJourneyDetails.to')}`;
  return (
    <Screen
      title={
        <>
          <BaseText>{from}</BaseText>
          <Secondary>{toPrefix}</Secondary>
          <BaseText>{to}</BaseText>
        </>
      }
      titleSRLabel={formatMessage('commonJourneyDetails.sr.navigationHeader', { from, to })}
      hasOwnScroll
    >
      <ServiceDetails {...params} service={service} readAt={readAt} />
    </Screen>
  );
};

const Secondary = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.secondary }));
