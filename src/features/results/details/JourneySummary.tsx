import { getLegMode } from '@/components/journeys/serviceIcon';
import { JourneySummaryView } from '@/features/commonJourneys/legs/JourneySummaryView';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Journey } from '@/model/journeyPlan/Journey';
import { getJourneySummary } from './journeySummary';

interface JourneySummaryProps {
  journey: Journey;
  from?: string;
  to?: string;
}

export const JourneySummary = ({ journey, from, to }: JourneySummaryProps) => {
  const formatMessage = useFormatMessage();
  const { cancellation, ...summary } = getJourneySummary(journey);
  return (
    <JourneySummaryView
      {...summary}
      from={from}
      to={to}
      cancellation={cancellation && formatMessage(cancellation)}
      legs={(journey.legs ?? []).map((leg) => ({
        id: leg.id,
        mode: getLegMode(leg),
        operatorCode: leg.serviceDetails?.toc?.code,
      }))}
    />
  );
};
