import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useRef, useState } from 'react';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isEarlierVersionMade } from '@/services/gateway/confirmChange';
import { askToLeaveForm } from '@/services/openForms';
import { useTask } from '@/services/tasks/useTask';
import { dispatch } from '@/store/handle';
import { toDelayedDate } from '../drafts/claimDay';
import type { DelayRepayClaim } from '../drafts/claimDraft';
import {
  resetDelayRepayDetails,
  setDelayRepayDetails,
  setReimbursement,
} from '../drafts/delayRepayDetailsSlice';
import type { ClaimParameters } from '../wizard/claimParameters';
import { rejectAutomaticClaim, submitAutomaticClaim } from './automaticClaims';

export interface StationNames {
  readonly origin: string;
  readonly destination: string;
}

/** The claim becomes the only draft, so that nothing of another claim goes with it. */
const copyIntoDraft = (claim: DelayRepayClaim, { origin, destination }: StationNames) => {
  const { journey, reimbursement } = claim;
  dispatch(resetDelayRepayDetails());
  dispatch(
    setDelayRepayDetails({
      ...claim,
      ...(journey && {
        // The review shows the names; the codes are what is sent.
        journey: { ...journey, originStationName: origin, destinationStationName: destination },
        delayedDate: toDelayedDate(journey.departureDate.slice(0, 10)),
      }),
    }),
  );
  dispatch(setReimbursement(reimbursement ?? {}));
};

interface Surroundings {
  readonly customerId: string | number;
  /** Reads the list anew, which alone tells how the claims stand. */
  readonly refresh: () => Promise<void>;
  readonly onFailed: () => void;
}

/** What the customer can do with an automatic claim that is new. */
export const useClaimActions = ({ customerId, refresh, onFailed }: Surroundings) => {
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  const { key, params } = useRoute();
  const formatMessage = useFormatMessage();
  const [processingClaimId, setProcessingClaimId] = useState<DelayRepayClaim['id']>();
  const isReviewOpen = useRef(false);

  const { run, isRunning } = useTask(
    async ({ id, reimbursement }: DelayRepayClaim, isRejected: boolean) => {
      setProcessingClaimId(id);
      await (isRejected
        ? rejectAutomaticClaim(customerId, id)
        : submitAutomaticClaim(customerId, { id, reimbursement }));
    },
    {
      onDone: refresh,
      onFailed: (failure) => {
        if (isEarlierVersionMade(failure)) {
          showSystemAlert(
            formatMessage('api.error.title'),
            formatMessage('drClaim.editClaimDetails.submittedBefore'),
          );
        } else {
          onFailed();
        }
        return refresh();
      },
    },
  );

  useFocusEffect(
    useCallback(() => {
      if (isReviewOpen.current) {
        isReviewOpen.current = false;
        refresh();
      }
    }, [refresh]),
  );

  const edit = (claim: DelayRepayClaim, names: StationNames) =>
    askToLeaveForm(() => {
      copyIntoDraft(claim, names);
      isReviewOpen.current = true;
      // A message may have opened the list over a claim that was being typed.
      navigation.reset({
        index: 1,
        routes: [
          { key, name: Routes.DELAY_REPAY_CLAIMS, params },
          { name: Routes.DELAY_REPAY_CLAIM_DETAILS },
        ],
      });
    }, Routes.DELAY_REPAY_CLAIM_NAVIGATION);

  return {
    processingClaimId: isRunning ? processingClaimId : undefined,
    submit: (claim: DelayRepayClaim) => run(claim, false),
    reject: (claim: DelayRepayClaim) => run(claim, true),
    edit,
  };
};
