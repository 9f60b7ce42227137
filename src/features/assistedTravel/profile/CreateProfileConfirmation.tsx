import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { mixpanelSetProfileProperties } from '@/services/telemetry/useMixpanel';
import { useDispatch } from '@/store/hooks';
import { type ProfileCreationParameters, profileFlow } from '../assistanceParameters';
import { useChangeTask } from '../booked/useChangeTask';
import { setCustomA11yProfile, setShouldUseA11yProfile } from '../checkout/passengerAssistSlice';
import { leaveAssistanceForm } from '../steps/useAssistStep';
import { ProfileBreakdown } from '../summary/ProfileBreakdown';
import { useCreateA11yProfile } from './useProfileChanges';

type CreateProfileConfirmationProps = NativeStackScreenProps<
  ProfileCreationParameters,
  typeof Routes.CREATE_A11Y_PROFILE_CONFIRMATION
>;

/** All answers, before they are saved as a profile or used for one order. */
export const CreateProfileConfirmation = (props: CreateProfileConfirmationProps) => {
  const { step, isCustomProfile = false } = props.route.params ?? {};
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { draft: profile = {}, edit } = useFormDraft(props, profileFlow);
  const { createA11yProfile } = useCreateA11yProfile();
  const leave = () => leaveAssistanceForm(isCustomProfile);

  const { run: submit, isRunning: isSaving } = useChangeTask(
    async () => {
      mixpanelSetProfileProperties(MIXPANEL_PROPERTY.HAS_PA_PROFILE, true);
      if (isCustomProfile) {
        dispatch(setCustomA11yProfile(profile));
        // The saved one may have been read, and preferred, while the customer was typing.
        dispatch(setShouldUseA11yProfile(false));
      } else {
        await createA11yProfile(profile);
      }
    },
    { subject: 'needs', isStep: true, onDone: leave },
  );

  const texts = isCustomProfile
    ? ([
        'createProfileConfirmationScreen.heading.customProfile',
        'createProfileConfirmationScreen.submitButton.label.customProfile',
        'createProfileConfirmationScreen.submitButton.label.customProfile.sr',
      ] as const)
    : ([
        'createProfileConfirmationScreen.heading',
        'createProfileConfirmationScreen.submitButton.label',
        'createProfileConfirmationScreen.submitButton.sr',
      ] as const);
  const [heading, label, spokenLabel] = texts;

  return (
    <FormStep
      title={formatMessage(heading)}
      progress={step}
      onClose={leave}
      closeQuestion="leave"
      button={
        <PrimaryButton
          accessibilityLabel={formatMessage(spokenLabel)}
          disabled={isSaving}
          loading={isSaving}
          onPress={submit}
        >
          {formatMessage(label)}
        </PrimaryButton>
      }
    >
      <ProfileBreakdown
        profile={profile}
        onEditDetailsPress={() => edit(Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS)}
        onEditLocationPress={() => edit(Routes.CREATE_A11Y_PROFILE_CHOOSE_POINTS)}
        onEditReasonPress={() => edit(Routes.CREATE_A11Y_PROFILE_REASON)}
        onEditContactPress={() => edit(Routes.CREATE_A11Y_PROFILE_CONTACT)}
      />
    </FormStep>
  );
};
