import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FormChooseBetweenLarge } from '@/components/forms/FormChooseBetweenLarge';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import type { YesOrNo } from '../profile/AccessibilityProfile';
import { leaveAssistanceForm } from '../steps/useAssistStep';

type ReturnJourneyProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_RETURN_JOURNEY
>;

/** Asks whether help is needed on the way back, too. */
export const ReturnJourney = (props: ReturnJourneyProps) => {
  const formatMessage = useFormatMessage();
  const { goOn } = useFormDraft(props, bookingFlow);
  const [answer, setAnswer] = useState<YesOrNo | ''>('');
  return (
    <FormStep
      title={formatMessage('returnJourneyScreen.heading')}
      progress={props.route.params?.step}
      onClose={leaveAssistanceForm}
    >
      <FormChooseBetweenLarge
        aria-label={formatMessage('returnJourneyScreen.heading')}
        options={[
          { value: 'no', label: formatMessage('forms.no') },
          { value: 'yes', label: formatMessage('forms.yes') },
        ]}
        selected={answer}
        setSelected={setAnswer}
        deselecting={false}
        onOptionPress={(chosen) =>
          goOn(
            chosen === 'yes'
              ? Routes.ASSIST_BOOKING_RETURN_DATE_SELECTION
              : Routes.ASSIST_BOOKING_CONTACT_PREFERENCES,
          )
        }
      />
    </FormStep>
  );
};
