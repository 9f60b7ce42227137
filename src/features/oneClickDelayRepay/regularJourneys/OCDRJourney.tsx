import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { BannerComponent } from '@/components/status/BannerComponent';
import { SecondaryText } from '@/components/text/presets';
import { APIErrorMessage } from '@/config/apiErrors';
import { useConfig } from '@/config/Config';
import { BannerState } from '@/config/home';
import { OCDR_JOURNEYS_DISPLAY_NUM } from '@/config/oneClickDelayRepay';
import { Routes } from '@/config/routes';
import { getSearchDate } from '@/features/journeyAlerts/alertDays';
import { TrainFields } from '@/features/journeyAlerts/trains/TrainFields';
import { TrainList } from '@/features/journeyAlerts/trains/TrainList';
import { useTrainChoice } from '@/features/journeyAlerts/trains/useTrainChoice';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useTask } from '@/services/tasks/useTask';
import { styled } from '@/theme/styled';
import { OneClickStep } from '../OneClickStep';
import type { RegularJourneyScreenProps } from '../oneClickParameters';
import { countJourneys } from './countJourneys';
import { getRegularJourneyBody } from './regularJourneyBody';
import { useSavedStations } from './useSavedStations';

const labels = {
  from: 'oneClickDR.journey.leavingFrom',
  to: 'oneClickDR.journey.goingTo',
  time: 'oneClickDR.journey.departAround',
} as const;

type Props = RegularJourneyScreenProps<typeof Routes.OCDR_JOURNEY>;

/** By which trains the customer makes the journey. An edit begins without any, around the first saved one. */
export const OCDRJourney = ({ navigation, route }: Props) => {
  const { ocdrForm, journeyToEdit, favoriteJourneys } = route.params;
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const { ocdrFavoriteJourneysLimit: limit } = useConfig();
  const getDate = () => getSearchDate(ocdrForm.daysOfWeek[0]);
  const choice = useTrainChoice({
    origin: journeyToEdit?.origin,
    destination: journeyToEdit?.destination,
    date: journeyToEdit && getDate(),
    time: journeyToEdit && [...journeyToEdit.serviceTimes].sort()[0],
    getDate,
    isForClaims: true,
  });
  const { from, to, selected } = choice;
  const complete = useSavedStations(journeyToEdit);
  const count = countJourneys(favoriteJourneys, {
    dayCount: ocdrForm.daysOfWeek.length,
    trainCount: selected.length,
    journeyToEdit,
  });
  const isTooMany = count > limit;
  const counted = `${count}/${limit}${formatMessage('oneClickDR.journey.journeysSelected')}`;

  const { run: goOn, isRunning } = useTask(() => Promise.all([from, to].map(complete)), {
    isStep: true,
    onDone: ([origin, destination]) =>
      navigation.navigate(Routes.OCDR_JOURNEY_ALERTS, {
        journeyToEdit,
        ocdrFavoriteJourneyPayload: getRegularJourneyBody({
          form: ocdrForm,
          from: origin,
          to: destination,
          selected,
          journeyToEdit,
        }),
        selectedServices: selected,
      }),
    onFailed: () => showFailure(APIErrorMessage.NETWORK_FAIL),
  });

  return (
    <OneClickStep
      title={formatMessage('oneClickDR.journey.title')}
      heading={formatMessage('oneClickDR.journey.subtitle')}
      buttonLabel={formatMessage('oneClickDR.days.next')}
      isBusy={isRunning}
      isIncomplete={selected.length === 0 || isTooMany}
      onNext={goOn}
    >
      <TrainFields choice={choice} labels={labels} />
      <TrainList
        choice={choice}
        title={formatMessage('oneClickDR.journey.selectServices')}
        empty={
          <BannerComponent
            state={BannerState.WARNING}
            title={formatMessage('oneClickDR.journey.noServices')}
          />
        }
      />
      {count >= OCDR_JOURNEYS_DISPLAY_NUM && <Counter $isTooMany={isTooMany}>{counted}</Counter>}
      {isTooMany && (
        <BannerComponent
          state={BannerState.ATTENTION}
          title={formatMessage('oneClickDR.journey.journeysLimitError')}
        />
      )}
    </OneClickStep>
  );
};

const Counter = styled(SecondaryText)<{ $isTooMany: boolean }>(({ theme, $isTooMany }) => ({
  color: $isTooMany ? theme.semantic.text.noticeBold : theme.semantic.text.secondary,
}));
