import { useFocusEffect, useNavigationState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Screen } from '@/components/layout/Screen';
import { BannerComponent } from '@/components/status/BannerComponent';
import { Config } from '@/config/Config';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import { isCustomersClaim } from '../claimant/claimant';
import {
  cancelEdit,
  getDelayRepayDetailsClaimsArr,
  getDelayRepayDetailsItem,
  getDelayRepayDetailsReimbursement,
  resetDelayRepayDetails,
  setEditItemNum,
} from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import { Captcha } from './Captcha';
import { ClaimList } from './ClaimList';
import { findMissingStep } from './missingStep';
import { SubmittingCover } from './SubmittingCover';
import { useChangeClaim } from './useChangeClaim';
import { useSubmission } from './useSubmission';

const getMissingStep = () => {
  const state = store.getState();
  return findMissingStep(
    getDelayRepayDetailsClaimsArr(state),
    getDelayRepayDetailsReimbursement(state),
  );
};

/** Shows the claims before they are sent, and the change of an automatic claim. */
export const ClaimDetails = () => {
  const formatMessage = useFormatMessage();
  const isEdit = useSelector((state) => getDelayRepayDetailsItem(state).id !== undefined);
  const { submit, isSubmitting, isUnsure, unsureText } = useSubmission();
  const { change, openingStep } = useChangeClaim();
  const signInAgain = useSignInAgain();
  const [isCaptchaOpen, setIsCaptchaOpen] = useState(false);
  const isAlone = useNavigationState(
    ({ routes }) => routes[0]?.name === Routes.DELAY_REPAY_CLAIM_DETAILS,
  );

  // The steps below the review are the first claim's, whichever was expanded last.
  useEffect(
    () => () => {
      dispatch(setEditItemNum(0));
    },
    [],
  );

  // Every way back to the review ends a change that was not finished.
  useFocusEffect(
    useCallback(() => {
      dispatch(cancelEdit());
    }, []),
  );

  const onSubmitPress = async () => {
    if (isCustomersClaim(store.getState()) && (await signInAgain())) {
      return;
    }
    const missing = getMissingStep();
    if (missing) {
      dispatch(setEditItemNum(missing.index));
      change(missing.step);
    } else if (isEdit || Config.environmentType !== 'PROD') {
      submit();
    } else {
      setIsCaptchaOpen(true);
    }
  };
  const onVerify = (token: string) => {
    setIsCaptchaOpen(false);
    submit(token);
  };
  const onRecaptchaFailure = () => {
    setIsCaptchaOpen(false);
    showSystemAlert(formatMessage('api.error.title'), formatMessage('api.error.recaptchaError'));
  };
  const leave = () => {
    if (isUnsure) {
      dispatch(resetDelayRepayDetails());
    }
    navigate(Routes.TABS_NAVIGATION);
  };

  const content = (
    <>
      <ClaimList
        isEdit={isEdit}
        onChange={isUnsure ? undefined : change}
        openingStep={openingStep}
      />
      <BannerComponent
        state={BannerState.WARNING}
        title={isUnsure ? unsureText : formatMessage('drClaim.claimDetails.confirmation')}
      />
      <PrimaryButton disabled={isSubmitting || openingStep !== undefined} onPress={onSubmitPress}>
        {formatMessage('drClaim.claimDetails.submit')}
      </PrimaryButton>
      <SubmittingCover isVisible={isSubmitting} />
      <Captcha
        isVisible={isCaptchaOpen}
        onClose={() => setIsCaptchaOpen(false)}
        onVerify={onVerify}
        onFailure={onRecaptchaFailure}
      />
    </>
  );

  return isEdit ? (
    <Screen title={formatMessage('drClaim.editClaimDetails.title')} gap="md">
      {content}
    </Screen>
  ) : (
    <ClaimStep
      title={formatMessage('drClaim.claimDetails.title')}
      hideBackButton={isUnsure}
      asksBeforeBack={isAlone && !isUnsure}
      onClose={leave}
    >
      {content}
    </ClaimStep>
  );
};
