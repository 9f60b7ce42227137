import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffectEvent } from 'react';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BodyText } from '@/components/text/presets';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { useSession } from '@/services/session/useSession';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { shallowEqual, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import { getTravelAssistSelectedDays } from '../assistedTravelSlice';
import { EarlyJourneyError } from '../checkout/EarlyJourneyError';
import { AssistedTravelPreviousJourney } from './AssistedTravelPreviousJourney';
import { leaveForTabs } from './leaveForTabs';
import { usePreviousChoice } from './usePreviousChoice';
import { useTravelAssistPreviousJourneys } from './useTravelAssistPreviousJourneys';

export type PreviousJourneysProps = NativeStackScreenProps<
  AssistBookingParameters,
  | typeof Routes.ASSIST_BOOKING_PREVIOUS_JOURNEYS_SELECTION
  | typeof Routes.ASSIST_BOOKING_RETURN_PREVIOUS_JOURNEYS_SELECTION
>;

/** Offers the journeys for which help was booked before. */
export const PreviousJourneysStep = ({
  isReturn,
  ...props
}: PreviousJourneysProps & { isReturn: boolean }) => {
  const formatMessage = useFormatMessage();
  useRedrawAfterAMinute();
  const { sendEvent } = useAnalytics();
  const { customerId } = useSession();
  const { goOn } = useFormDraft(props, bookingFlow);
  const days = useSelector(getTravelAssistSelectedDays, shallowEqual);
  const day = isReturn ? days.returnSelectedDay : days.selectedDay;
  const { step, a11yProfile, outwardJourney = [] } = props.route.params ?? {};
  const outward = isReturn ? outwardJourney : undefined;
  const details = isReturn
    ? Routes.ASSIST_BOOKING_RETURN_DETAILS
    : Routes.ASSIST_BOOKING_OUTWARD_DETAILS;

  const { previousJourneys, previousJourneysLoading, previousJourneysError } =
    useTravelAssistPreviousJourneys({ customerId, selectedDay: day, outwardJourney: outward });
  const { choose, isSearching } = usePreviousChoice({
    day,
    outwardJourney: outward,
    onFound: (legs) =>
      isReturn
        ? goOn(Routes.ASSIST_BOOKING_CONTACT_PREFERENCES, undefined, { returnJourney: legs })
        : goOn(Routes.ASSIST_BOOKING_RETURN_JOURNEY, undefined, {
            outwardJourney: legs,
            returnJourney: [],
          }),
    onObstacle: (obstacle) => goOn(details, undefined, obstacle),
  });

  // Nobody should come back to an empty list.
  const skip = useEffectEvent(() => {
    if (previousJourneysError) {
      props.navigation.replace(details, { a11yProfile, outwardJourney: outward });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the list has come.
  useFocusEffect(useCallback(() => skip(), [previousJourneysError]));

  const title = formatMessage('assistedTravel.previousJourneys.title');
  const date = day ? new ServiceTime(`${day}T00:00:00`) : undefined;
  return (
    <FormStep
      title={title}
      heading={formatMessage('assistedTravel.previousJourneys.subtitle')}
      progress={step}
      onClose={leaveForTabs}
      closeQuestion="leave"
      button={
        <SecondaryButton
          fullWidth
          onPress={() => {
            sendEvent(
              AnalyticsContentTypes.PASSENGER_ASSIST,
              EventsAnalytics.JOURNEY_NOT_LISTED_SELECTED,
            );
            goOn(details);
          }}
        >
          {formatMessage('assistedTravel.previousJourneys.notListed')}
        </SecondaryButton>
      }
    >
      <Day>
        <BodyText>{date?.formatLongDate()}</BodyText>
        {isSearching && <LoadingIndicator showMargin={false} />}
      </Day>
      <EarlyJourneyError showEarlyJourneyError={!isReturn && Boolean(date?.isToday())} />
      {previousJourneysLoading && <LoadingIndicator />}
      {previousJourneys.map((journey, index) => (
        <AssistedTravelPreviousJourney
          key={[
            journey.origin.nlc,
            journey.destination.nlc,
            journey.departureDate,
            journey.departureHour,
            journey.departureMinutes,
          ].join()}
          index={index}
          journey={journey}
          isLoading={isSearching}
          onPress={choose}
        />
      ))}
    </FormStep>
  );
};

const Day = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));
