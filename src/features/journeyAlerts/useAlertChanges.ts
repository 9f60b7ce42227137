import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { APIErrorMessage } from '@/config/apiErrors';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { useSession } from '@/services/session/useSession';
import {
  changeAlert,
  createAlert,
  createMissingAlert,
  createMute,
  createTimetable,
  deleteAlert,
  deleteMute,
  deleteTimetable,
} from './alertChanges';

const LIMIT = 'You have reached the maximum number of service disruption alerts';

const getCode = ({ response }: Partial<GatewayError>) => {
  if (!response) {
    return APIErrorMessage.NETWORK_FAIL;
  }
  return response.data === LIMIT ? APIErrorMessage.DDM_MAX_REACHED : APIErrorMessage.UNKNOWN;
};

type List = 'journey-alerts' | 'timetable-alerts';

/**
 * Changes the alerts and then reads the list again; the change is done when the new list is there. Rejects
 * with a `VandroError`, also when the sign-in has ended: nothing is sent then.
 */
const useChange = <Input extends readonly unknown[], Answer>(
  list: List,
  send: (customerId: number | null, ...input: Input) => Promise<Answer>,
): [change: (...input: Input) => Promise<Answer>, loading: boolean] => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  const [loading, setLoading] = useState(false);

  const refresh = async () => {
    if (customerId) {
      await mutate([list, customerId]).catch(() => {});
    }
  };
  const change = async (...input: Input) => {
    setLoading(true);
    try {
      const answer = await send(customerId, ...input);
      await refresh();
      return answer;
    } catch (failure) {
      // The change may have been made although its answer was lost.
      refresh();
      throw failure instanceof VandroError ? failure : new VandroError(getCode(failure ?? {}));
    } finally {
      setLoading(false);
    }
  };
  return [change, loading];
};

export const useCreateJourneyAlert = () => {
  const [createJourneyAlert, loading] = useChange('journey-alerts', createAlert);
  return { createJourneyAlert, loading };
};

export const useCreateMissingAlert = () => {
  const [createMissing, loading] = useChange('journey-alerts', createMissingAlert);
  return { createMissingAlert: createMissing, loading };
};

export const useEditJourneyAlert = () => {
  const [editJourneyAlert, loading] = useChange('journey-alerts', changeAlert);
  return { editJourneyAlert, loading };
};

export const useDeleteJourneyAlert = () => {
  const [removeJourneyAlert, loading] = useChange('journey-alerts', deleteAlert);
  return { removeJourneyAlert, loading };
};

export const useCreateJourneyAlertMute = () => {
  const [muteJourneyAlert, loading] = useChange('journey-alerts', createMute);
  return { muteJourneyAlert, loading };
};

export const useDeleteJourneyAlertMute = () => {
  const [removeMuteJourneyAlert, loading] = useChange('journey-alerts', deleteMute);
  return { removeMuteJourneyAlert, loading };
};

export const useCreateTimetableAlert = () => {
  const [createTimetableAlert, loading] = useChange('timetable-alerts', createTimetable);
  return { createTimetableAlert, loading };
};

export const useDeleteTimetableAlert = () => {
  const [removeTimetableAlert, loading] = useChange('timetable-alerts', deleteTimetable);
  return { removeTimetableAlert, loading };
};
