import { useFormatMessage } from '@/i18n/useFormatMessage';
import { NoData } from './pictures';
import { StatusView } from './StatusView';

export const NotFoundData = ({ onRetry }: { onRetry: () => void }) => {
  const formatMessage = useFormatMessage();
  return (
    <StatusView
      Picture={NoData}
      title={formatMessage('trackMyJourney.selectJourney.noTrains')}
      description={formatMessage('trackMyJourney.location.description')}
      onRetry={onRetry}
    />
  );
};
