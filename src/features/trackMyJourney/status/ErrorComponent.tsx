import { AxiosError, isAxiosError } from 'axios';
import type { ReactNode } from 'react';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { Icon } from '@/theme/icons/toStyledIcon';
import {
  GeolocationError,
  GetTrainRIDError,
  SignalBoxEmptyResponse,
  SignalBoxError,
} from '../detection/errors';
import { ConnectionLost, NoData, NoLocation } from './pictures';
import { StatusView } from './StatusView';

interface Explanation {
  readonly Picture: Icon;
  readonly title: MessageId;
  readonly description?: MessageId;
}

const explain = (
  Picture: Icon,
  reason: 'connectionLost' | 'noTrains' | 'httpError' | 'noLocation',
): Explanation => ({
  Picture,
  title: `trackMyJourney.selectJourney.error.${reason}`,
  description: `trackMyJourney.selectJourney.error.${reason}.description`,
});

const connectionLost = explain(ConnectionLost, 'connectionLost');
const noTrains = explain(NoData, 'noTrains');
const unavailable = explain(NoData, 'httpError');
const noLocation = explain(NoLocation, 'noLocation');
const unknown: Explanation = { Picture: NoData, title: 'trackMyJourney.error' };

/** The first rule that fits holds. */
const getExplanation = (error: unknown): Explanation => {
  const { message, initialError } = (error ?? {}) as {
    message?: string;
    initialError?: { code?: string };
  };
  if (initialError?.code === AxiosError.ECONNABORTED || message === 'Network Error') {
    return connectionLost;
  }
  if (error instanceof SignalBoxEmptyResponse) {
    return noTrains;
  }
  if (error instanceof GetTrainRIDError) {
    return unavailable;
  }
  if (error instanceof SignalBoxError) {
    return isAxiosError(initialError) ? unavailable : unknown;
  }
  return error instanceof GeolocationError
    ? noLocation
    : { ...unknown, description: unavailable.description };
};

interface ErrorComponentProps {
  error: unknown;
  onRetry: () => void;
  onLongPress?: () => void;
  /** Below the button. */
  children?: ReactNode;
}

/** Says what went wrong, and what the customer can do. */
export const ErrorComponent = ({ error, onRetry, onLongPress, children }: ErrorComponentProps) => {
  const formatMessage = useFormatMessage();
  const { Picture, title, description } = getExplanation(error);
  return (
    <StatusView
      Picture={Picture}
      title={formatMessage(title)}
      description={description && formatMessage(description)}
      onRetry={onRetry}
      onRetryLongPress={onLongPress}
    >
      {children}
    </StatusView>
  );
};
