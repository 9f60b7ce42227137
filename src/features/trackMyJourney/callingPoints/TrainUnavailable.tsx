import type { ReactNode } from 'react';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { useTask } from '@/services/tasks/useTask';
import { ErrorComponent } from '../status/ErrorComponent';
import { NoData } from '../status/pictures';
import { StatusView } from '../status/StatusView';

interface TrainUnavailableProps {
  error?: GatewayError;
  onRetry: () => Promise<unknown>;
  /** Below the explanation. */
  children: ReactNode;
}

/** In place of the stops. A shared link is often opened when the train has long arrived. */
export const TrainUnavailable = ({ error, onRetry, children }: TrainUnavailableProps) => {
  const formatMessage = useFormatMessage();
  // The next `error` tells of a failure.
  const { run: retry, isRunning: isRetrying } = useTask(onRetry, { onFailed: () => {} });

  if (isRetrying) {
    return <ScreenLoading />;
  }
  return error?.response?.status === 404 ? (
    <StatusView
      Picture={NoData}
      title={formatMessage('trackMyJourney.trainGone.title')}
      description={formatMessage('trackMyJourney.trainGone.description')}
    >
      {children}
    </StatusView>
  ) : (
    <ErrorComponent error={error} onRetry={retry}>
      {children}
    </ErrorComponent>
  );
};
