/*
 * Lays out one live service from top to bottom: the age of the data, a summary, the service's
 * bulletins, its legs, step-free access, and then the alert and ticket buttons. It loads nothing
 * itself: the service and readAt come in as props, describeDetails turns the service into summary
 * values, and each Leg looks up its own extras. The ticket button appears only if canBuyTickets is
 * set, and hands the service's origin and destination to the journey planner.
 */
import { ServiceBulletin } from '@/components/bulletins/ServiceBulletin';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { StepFree } from '@/components/stations/StepFree';
import { LiveDataAge } from '@/components/status/LiveDataAge';
import { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { Access, Bulletins } from '@/features/commonJourneys/legs/DetailsSections';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getLowestStepFree } from '@/model/live/facilities';
import { getServiceBulletins } from '@/model/live/journeyTexts';
import type { LiveService, TimeText } from '@/model/live/records';
import { navigate } from '@/services/navigation';
import { setPurchaseTicketTrigger } from '@/services/telemetry/analyticsSlice';
import { useMixpanel } from '@/services/telemetry/useMixpanel';
import { useDispatch } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { JourneySummaryView } from '../legs/JourneySummaryView';
import { CreateAlertButton } from './CreateAlertButton';
import { describeDetails } from './describeDetails';
import type { CommonJourneyDetailsParameters } from './detailsParameters';
import { Leg } from './Leg';

type ServiceDetailsProps = CommonJourneyDetailsParameters & {
  service: LiveService;
  /**
   * Belongs to the given service and should change together with it, as LiveDataAge shows it as
   * the age of what is on the page.
   */
  readAt: TimeText;
};

/** A live service leg by leg, and what can be done with it. */
export const ServiceDetails = ({
  service,
  readAt,
  realtimeJourney,
  callingPointsScreenName,
  canBuyTickets,
}: ServiceDetailsProps) => {
  const formatMessage = useFormatMessage();
  // The position in legs marks the end of the journey: of three legs, the one at index 2 gets
  // isEndOfLeg, so no change banner follows it. Leg keys join the id with the scheduled departure,
  // so a leg that moves to another time is mounted anew.
  const { legs, serviceBulletins } = service.journeySequence;
  // isCancelled is taken out because the summary wants a ready text for it; the other values go
  // through unchanged by the spread. A new field in describeDetails therefore reaches
  // JourneySummaryView as a prop too.
  const { isCancelled, ...summary } = describeDetails(service);
  // Bulletins are keyed by title and description below, so two with the same texts would clash as
  // React keys.
  const bulletins = getServiceBulletins(serviceBulletins);
  return (
    <Page>
      <LiveDataAge readAt={readAt} />
      <Card>
        <JourneySummaryView
          {...summary}
          from={realtimeJourney.from?.name}
          to={realtimeJourney.to?.name}
          cancellation={
            isCancelled ? formatMessage('commonJourneyDetails.trainCancelled') : undefined
          }
          legs={legs.map(({ id, mode, operator }) => ({ id, mode, operatorCode: operator?.code }))}
        />
        <Bulletins>
          {bulletins.map((bulletin) => (
            <ServiceBulletin
              key={`${bulletin.title} ${bulletin.description}`}
              bulletin={bulletin}
            />
          ))}
        </Bulletins>
        {legs.map((leg, index) => (
          <Leg
            key={`${leg.id} ${leg.scheduledTime?.departure}`}
            leg={leg}
            isEndOfLeg={index === legs.length - 1}
            callingPointsScreenName={callingPointsScreenName}
          />
        ))}
        <Access>
          <StepFree
            accessCoverage={getLowestStepFree(legs.flatMap(({ board, alight }) => [board, alight]))}
            showDescription
          />
        </Access>
      </Card>
      <CreateAlertButton
        realtimeJourney={realtimeJourney}
        departure={service.scheduledTime?.departure}
      />
      {canBuyTickets && <BuyTicketsButton service={service} />}
    </Page>
  );
};

/**
 * Kept as a component of its own so that its dispatch and tracking hooks run only when the button
 * is shown.
 */
const BuyTicketsButton = ({ service: { origin, destination } }: { service: LiveService }) => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { mixpanelTrackEvent } = useMixpanel();
  // The purchase trigger is stored before navigating, so it is already set when the planner opens.
  // The section parameter names the details screen as the place the user came from.
  const buy = () => {
    mixpanelTrackEvent(MIXPANEL_PROPERTY.COMMON_JOURNEY_BUY_NOW);
    dispatch(setPurchaseTicketTrigger(AnalyticsPurchaseTrigger.COMMON_JOURNEYS));
    navigate(Routes.PLAN, {
      screen: Routes.PLAN_JOURNEY_PLANNER,
      params: { origin, destination, section: Routes.HOME_COMMON_JOURNEY_DETAILS },
    });
  };
  return (
    <PrimaryButton onPress={buy}>
      {formatMessage('commonJourneyDetails.buyTicketsButton')}
    </PrimaryButton>
  );
};

/**
 * The gap and padding go to the content container, since a ScrollView lays out its children there;
 * flex: 1 applies to the scroll view itself and makes it fill the screen.
 */
const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  rowGap: theme.margins.md,
  padding: theme.paddings.sm2,
  borderWidth: 2,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
