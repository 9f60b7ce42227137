import { useNavigation, usePreventRemove } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isEarlierVersionMade } from '@/services/gateway/confirmChange';
import { useTask } from '@/services/tasks/useTask';
import { mixpanelSendIncrementProperty } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { isCustomersClaim } from '../claimant/claimant';
import type { DelayRepayDetailsItem } from '../drafts/claimDraft';
import {
  getDelayRepayDetailsClaimsArr,
  getDelayRepayDetailsItem,
  resetDelayRepayDetails,
  setLastUsedCustomerClaimAddress,
} from '../drafts/delayRepayDetailsSlice';
import type { ClaimParameters } from '../wizard/claimParameters';
import { UnknownClaimOutcome } from './sendClaims';
import { createSubmission, PhotoNotSent } from './submitDrafts';
import { useDescribeClaim } from './useDescribeClaim';

const getDrafts = () => getDelayRepayDetailsClaimsArr(store.getState());

/**
 * Submits the claims of the review. `isUnsure` tells that they may have been claimed: until that is known they
 * must stay as they are, and no way leads back to them but through `submit`.
 */
export const useSubmission = () => {
  const formatMessage = useFormatMessage();
  const describeClaim = useDescribeClaim();
  const navigation = useNavigation<NativeStackNavigationProp<ClaimParameters>>();
  const signInAgain = useSignInAgain();
  const [sendDrafts] = useState(createSubmission);
  const drafts = useSelector(getDelayRepayDetailsClaimsArr);
  const isAutomatic = useSelector((state) => getDelayRepayDetailsItem(state).id !== undefined);
  const [held, setHeld] = useState<readonly DelayRepayDetailsItem[]>();
  const isCustomers = useSelector(isCustomersClaim);
  const unsureText = formatMessage(
    isCustomers ? 'drClaim.claimDetails.unsure' : 'drClaim.claimDetails.unsure.guest',
  );

  const explain = (failure: unknown) => {
    if (failure instanceof PhotoNotSent) {
      return formatMessage('drClaim.claimDetails.photoNotSent', {
        claim: describeClaim(failure.claim),
      });
    }
    return failure instanceof UnknownClaimOutcome ? unsureText : formatMessage('api.error.unknown');
  };

  const { run, isRunning } = useTask(
    (captchaToken?: string) => sendDrafts(formatMessage, captchaToken),
    {
      onDone: ({ address }) => {
        if (address) {
          dispatch(setLastUsedCustomerClaimAddress(address));
        }
        mixpanelSendIncrementProperty(MIXPANEL_PROPERTY.SUBMITTED_DELAY_REPAY_CLAIMS, 1);
        // Whoever finds a way back cannot send them again.
        dispatch(resetDelayRepayDetails());
        navigation.reset({ index: 0, routes: [{ name: Routes.DELAY_REPAY_CLAIM_SUCCESS }] });
      },
      onFailed: async (failure) => {
        if (isEarlierVersionMade(failure)) {
          // The list shows what has become of the claim.
          dispatch(resetDelayRepayDetails());
          navigation.goBack();
          showSystemAlert(
            formatMessage('api.error.title'),
            formatMessage('drClaim.editClaimDetails.submittedBefore'),
          );
          return;
        }
        if (!(failure instanceof UnknownClaimOutcome)) {
          setHeld(undefined);
        }
        if (!isCustomers || !(await signInAgain())) {
          showSystemAlert(formatMessage('api.error.title'), explain(failure));
        }
      },
    },
  );

  const isHeld = held === drafts;
  const isUnsure = isHeld && !isRunning;
  // The list tells what has become of an automatic claim, so the way back to it is free.
  usePreventRemove(isRunning ? isHeld : isUnsure && !isAutomatic, ({ data: { action } }) => {
    // They have been sent, or their customer has gone.
    if (getDrafts() !== held) {
      navigation.dispatch(action);
    }
  });

  return {
    submit: (captchaToken?: string) => {
      setHeld(getDrafts());
      run(captchaToken);
    },
    isSubmitting: isRunning,
    isUnsure,
    unsureText,
  };
};
