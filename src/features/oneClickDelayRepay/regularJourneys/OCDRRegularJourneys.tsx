import { useIsFocused } from '@react-navigation/native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Screen } from '@/components/layout/Screen';
import { BannerComponent } from '@/components/status/BannerComponent';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText, TitleText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { SignInPrompt } from '@/features/account/SignInPrompt';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import { useSession } from '@/services/session/useSession';
import { JourneyCard } from './JourneyCard';
import { openRegularJourneyForm } from './openRegularJourneyForm';
import {
  deleteOCDRFavoriteJourney,
  getOCDRFavoriteJourneys,
  type OCDRFavoriteJourney,
} from './requests';
import { useOCDRFavoriteJourneys } from './useOCDRFavoriteJourneys';

type JourneyId = OCDRFavoriteJourney['journeyId'];

const removeJourney = (customerId: number, journeyId: JourneyId) =>
  confirmChange(() => deleteOCDRFavoriteJourney(customerId, journeyId), {
    read: () => getOCDRFavoriteJourneys(customerId),
    isDone: ({ journeys }) => !journeys.some((journey) => isSameId(journey.journeyId, journeyId)),
    doubtsRefusal: true,
    key: ['deleteRegularJourney', customerId, journeyId],
  });

/** The journeys for whose delays One Click Delay Repay claims. */
export const OCDRRegularJourneys = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { favoriteJourneys, isLoading, isError, readAgain } = useOCDRFavoriteJourneys(
    customerId,
    useIsFocused(),
  );
  const { journeys = [], remainingJourneys = 0 } = favoriteJourneys ?? {};
  const isFull = remainingJourneys <= 0;
  const title = formatMessage('oneClickDR.regularJourneys.title');

  const remove = async (journeyId: JourneyId) => {
    if (customerId) {
      await removeJourney(customerId, journeyId);
      await readAgain().catch(() => {});
    }
  };
  const edit = (journeyId: JourneyId) => {
    const journeyToEdit = journeys.find((journey) => journey.journeyId === journeyId);
    if (journeyToEdit) {
      openRegularJourneyForm({ journeyToEdit, favoriteJourneys });
    }
  };

  if (!customerId) {
    return (
      <Screen title={title}>
        <SignInPrompt
          text={formatMessage('oneClickDR.regularJourneys.subtitle')}
          redirectData={[
            Routes.MENU,
            { screen: Routes.OCDR_NAVIGATION, params: { screen: Routes.OCDR_REGULAR_JOURNEYS } },
          ]}
        />
      </Screen>
    );
  }
  if (isError || isLoading) {
    return (
      <Screen title={title} hasOwnScroll>
        {isError ? <ScreenError /> : <ScreenLoading />}
      </Screen>
    );
  }
  return (
    <Screen title={title}>
      <BodyText>{formatMessage('oneClickDR.regularJourneys.subtitle')}</BodyText>
      {isFull && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('oneClickDR.regularJourneys.limitError')}
          withoutMarginBottom
        />
      )}
      <PrimaryButton
        accessibilityLabel={formatMessage('oneClickDR.home.addJourney.sr')}
        disabled={isFull}
        onPress={() => openRegularJourneyForm({ favoriteJourneys })}
      >
        {formatMessage('oneClickDR.home.addJourney')}
      </PrimaryButton>
      <TitleText role="heading">
        {formatMessage('oneClickDR.regularJourneys.regularJourneys')}
      </TitleText>
      {journeys.map((journey) => (
        <JourneyCard key={journey.journeyId} journey={journey} onDelete={remove} onEdit={edit} />
      ))}
    </Screen>
  );
};
