import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { FormChooseBetween } from '@/components/forms/FormChooseBetween';
import { BannerComponent } from '@/components/status/BannerComponent';
import { useIsCramped } from '@/components/text/useIsCramped';
import { BannerState } from '@/config/home';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openAppSettings } from '@/platform/system';
import { usePushNotifications } from '@/services/push/usePushNotifications';
import { styled } from '@/theme/styled';
import { type Answer, useYesOrNo } from './yesOrNo';

interface ContactPreferencesFormProps {
  /** Without `setRemindLater` there is no question about reminders. */
  remindLater?: Answer;
  setRemindLater?: (answer: Answer) => void;
  participateImprovementSurvey?: Answer;
  setParticipateImprovementSurvey: (answer: Answer) => void;
  participateSurvey?: Answer;
  setParticipateSurvey: (answer: Answer) => void;
  /** Holds the form, and moves on with each answer. */
  scrollViewRef?: RefObject<ScrollView | null>;
}

/** How the passenger may be contacted. */
export const ContactPreferencesForm = ({
  remindLater,
  setRemindLater,
  participateImprovementSurvey,
  setParticipateImprovementSurvey,
  participateSurvey,
  setParticipateSurvey,
  scrollViewRef,
}: ContactPreferencesFormProps) => {
  const formatMessage = useFormatMessage();
  const { isPushNotificationsDisabled } = usePushNotifications();
  const options = useYesOrNo();
  const isCramped = useIsCramped();

  const renderQuestion = (
    question: MessageId,
    selected: Answer | undefined,
    answer: (answer: Answer) => void,
  ) => (
    <FormChooseBetween
      label={formatMessage(question)}
      options={options}
      selected={selected}
      setSelected={(chosen) => {
        answer(chosen);
        // A large text would be scrolled past the next question.
        if (!isCramped) {
          scrollViewRef?.current?.scrollToEnd({ animated: true });
        }
      }}
    />
  );

  return (
    <>
      {setRemindLater && remindLater === 'yes' && isPushNotificationsDisabled && (
        <Press role="button" onPress={() => openAppSettings().catch(() => {})}>
          <BannerComponent
            state={BannerState.WARNING}
            title={`${formatMessage('contactPreferencesScreen.pushNotification.text')} ${formatMessage('contactPreferencesScreen.pushNotification.link')}`}
            withoutMarginBottom
          />
        </Press>
      )}
      {setRemindLater &&
        renderQuestion('contactPreferencesForm.canRemind', remindLater, setRemindLater)}
      <BannerComponent
        state={BannerState.INFO}
        title={formatMessage('contactPreferencesForm.railRegulatorInformation')}
        withoutMarginBottom
      />
      {renderQuestion(
        'contactPreferencesForm.canRegulatorContact',
        participateImprovementSurvey,
        setParticipateImprovementSurvey,
      )}
      {renderQuestion(
        'contactPreferencesForm.canWeContact',
        participateSurvey,
        setParticipateSurvey,
      )}
    </>
  );
};

const Press = styled.Pressable({ width: '100%' });
