import { APIErrorMessage } from '@/config/apiErrors';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

/** Tells that an alert was not saved. Trying again helps, except at the limit. */
export const useSaveFailure = () => {
  const formatMessage = useFormatMessage();
  return (error: unknown) => {
    const isLimitReached =
      error instanceof Error && error.message === APIErrorMessage.DDM_MAX_REACHED;
    showSystemAlert(
      formatMessage('api.error.title'),
      formatMessage(
        isLimitReached ? 'api.error.ddm-max-reached' : 'createAlert.summary.submit.error',
      ),
    );
  };
};
