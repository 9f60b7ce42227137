import { useEffect, useEffectEvent } from 'react';
import { Pressable } from 'react-native';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { Collapsible } from '@/components/tabs/Collapsible';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { shallowEqual, useDispatch, useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { CustomProfileEntry } from './CustomProfileEntry';
import {
  getContactPreferences,
  getCustomA11yProfile,
  getShouldUseA11yProfile,
  setParticipateImprovementSurvey,
  setParticipateSurvey,
  setPushNotify,
  setShouldUseA11yProfile,
} from './passengerAssistSlice';

const openProfile = () =>
  navigate(Routes.MENU, {
    screen: Routes.ASSISTED_TRAVEL,
    params: { screen: Routes.A11Y_PROFILE, params: { hasPassengerAssistOrigin: true } },
  });

/** Lets the customer choose the needs with which help is booked: the saved ones, or others. */
export const PassengerAssistProfileWidget = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { profile, loading } = useAccessibilityProfile();
  const isSavedUsed = useSelector(getShouldUseA11yProfile);
  const customProfile = useSelector(getCustomA11yProfile);
  const { participateSurvey, pushNotify } = useSelector(getContactPreferences, shallowEqual);

  const preferSaved = useEffectEvent(() => {
    // Needs entered for this order, perhaps somebody else's, stay chosen.
    if (profile && !isSavedUsed && !customProfile) {
      dispatch(setShouldUseA11yProfile(true));
      dispatch(setParticipateImprovementSurvey(profile.participateImprovementSurvey === 'yes'));
      dispatch(setPushNotify(profile.pushNotify === true));
    } else if (profile === null && isSavedUsed) {
      // It has been deleted since, and nothing could be booked with it.
      dispatch(setShouldUseA11yProfile(false));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another profile changes the choice
  useEffect(() => preferSaved(), [profile]);

  return (
    <>
      {profile && (
        <FormCheckboxInput
          label={formatMessage('passengerAssist.profile.checkbox')}
          accessibilityLabel={formatMessage('passengerAssist.profile.checkbox.sr')}
          labelSize={16}
          checkboxSize={24}
          disabled={loading}
          value={isSavedUsed}
          onValueChange={(isTicked) => dispatch(setShouldUseA11yProfile(isTicked))}
        />
      )}
      {loading && <LoadingIndicator />}
      {profile && !loading && isSavedUsed && (
        <Collapsible
          initialToggled
          leftHeading
          heading={formatMessage('passengerAssist.profile.title')}
          subheading={formatMessage('passengerAssist.profile.subtitle')}
        >
          <Column>
            <Pressable role="link" onPress={openProfile}>
              <LinkText>{formatMessage('passengerAssist.profile.link')}</LinkText>
            </Pressable>
            {(profile.pushNotify ?? null) === null && (
              <FormCheckboxInput
                label={formatMessage('contactPreferencesForm.canRemind')}
                labelSize={16}
                checkboxSize={24}
                value={pushNotify}
                onValueChange={(isTicked) => dispatch(setPushNotify(isTicked))}
              />
            )}
            <FormCheckboxInput
              label={formatMessage('contactPreferencesForm.canWeContact')}
              labelSize={16}
              checkboxSize={24}
              value={participateSurvey}
              onValueChange={(isTicked) => dispatch(setParticipateSurvey(isTicked))}
            />
          </Column>
        </Collapsible>
      )}
      {!loading && !isSavedUsed && <CustomProfileEntry />}
    </>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  textDecorationLine: 'underline',
}));
