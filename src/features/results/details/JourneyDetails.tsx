import { StepFree } from '@/components/stations/StepFree';
import { Access, Bulletins } from '@/features/commonJourneys/legs/DetailsSections';
import type { Journey } from '@/model/journeyPlan/Journey';
import { getLowestStepFree } from '@/model/live/facilities';
import { getServiceBulletins } from '@/model/live/journeyTexts';
import type { StepFreeAccessCoverage } from '@/model/live/records';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { styled } from '@/theme/styled';
import { JourneyInfoCarbonCalculator } from '../carbon/JourneyInfoCarbonCalculator';
import { JourneySummary } from './JourneySummary';
import type { JourneyDetailsParameters } from './journeyDetailsParameters';
import { Leg } from './Leg';
import { ServiceBulletin } from './ServiceBulletin';

const getAccess = ({ legs = [] }: Journey) =>
  getLowestStepFree(
    legs
      .flatMap(({ origin, destination }) => [destination[0], origin[0]])
      .map((stop) => ({
        stepFreeAccessCoverage: stop?.station?.accessibilityData
          ?.stepFreeAccessCoverage as StepFreeAccessCoverage,
      })),
  );

type JourneyDetailsProps = JourneyDetailsParameters & { journey: Journey };

export const JourneyDetails = ({
  journey,
  realtimeJourney: { from, to },
  service,
  fare,
  callingPointsScreenName,
}: JourneyDetailsProps) => {
  const { enableCarbonCalculator } = useFeatureFlags();
  const { legs = [], bulletins } = journey;
  return (
    <Page>
      <Card>
        <JourneySummary journey={journey} from={from?.name} to={to?.name} />
        <Bulletins>
          {getServiceBulletins(bulletins).map((bulletin) => (
            <ServiceBulletin
              key={`${bulletin.title} ${bulletin.description}`}
              bulletin={bulletin}
            />
          ))}
        </Bulletins>
        {legs.map((leg, index) => (
          <Leg
            key={leg.id}
            leg={leg}
            isEndOfLeg={index === legs.length - 1}
            callingPointsScreenName={callingPointsScreenName}
            callingPointsId={journey.callingPoints}
            journeyService={service}
            journey={journey}
          />
        ))}
        <Access>
          <StepFree accessCoverage={getAccess(journey)} showDescription />
        </Access>
      </Card>
      {enableCarbonCalculator && fare && <JourneyInfoCarbonCalculator fare={fare} />}
    </Page>
  );
};

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    gap: theme.margins.sm,
    padding: theme.paddings.md,
    paddingTop: 0,
  },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  rowGap: theme.margins.md,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));
