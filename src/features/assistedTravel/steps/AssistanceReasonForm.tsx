import { Fragment } from 'react';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { AssistanceReason } from '@/config/assistedTravel';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { MobilityGuideInfo } from './MobilityGuideInfo';

/** The two boxes that are no reasons stand for several, between which a step of their own asks. */
const boxes = [
  ['visuallyImpaired', AssistanceReason.VISUALLY_IMPAIRED],
  ['eldery', AssistanceReason.ELDERY],
  ['hearingImpaired', AssistanceReason.HEARING_IMPAIRED],
  ['learningDisability', AssistanceReason.LEARNING_DISABILITY],
  ['verballyImpaired', AssistanceReason.VERBALLY_IMPAIRED],
  ['wheelchairUser', 'isWheelchairUser'],
  ['scooterUser', AssistanceReason.SCOOTER_USER],
  ['mobilityImpaired', 'isMobilityImpaired'],
  ['otherPhysicalCondition', AssistanceReason.OTHER_PHYSICAL_CONDITION],
  ['other.checkbox', AssistanceReason.OTHER],
] as const;

const withGuide = ['wheelchairUser', 'scooterUser', 'mobilityImpaired'];

interface AssistanceReasonFormProps {
  reasons: readonly AssistanceReason[];
  handleReasonsChange: (isTicked: boolean, reason: AssistanceReason) => void;
  isWheelchairUser: boolean;
  setIsWheelchairUser: (isTicked: boolean) => void;
  isMobilityImpaired: boolean;
  setIsMobilityImpaired: (isTicked: boolean) => void;
  otherAssistanceType: string;
  setOtherAssistanceType: (text: string) => void;
}

/** Why help is needed. */
export const AssistanceReasonForm = ({
  reasons,
  handleReasonsChange,
  isWheelchairUser,
  setIsWheelchairUser,
  isMobilityImpaired,
  setIsMobilityImpaired,
  otherAssistanceType,
  setOtherAssistanceType,
}: AssistanceReasonFormProps) => {
  const formatMessage = useFormatMessage();

  const getState = (box: (typeof boxes)[number][1]) => {
    switch (box) {
      case 'isWheelchairUser':
        return [isWheelchairUser, setIsWheelchairUser] as const;
      case 'isMobilityImpaired':
        return [isMobilityImpaired, setIsMobilityImpaired] as const;
      default:
        return [
          reasons.includes(box),
          (isTicked: boolean) => handleReasonsChange(isTicked, box),
        ] as const;
    }
  };

  return (
    <>
      <Boxes>
        {boxes.map(([text, box]) => {
          const [isTicked, setIsTicked] = getState(box);
          const Surroundings = withGuide.includes(text) ? MobilityGuideInfo : Fragment;
          return (
            <Surroundings key={text}>
              <FormCheckboxInput
                label={formatMessage(`assistanceReasonForm.${text}`)}
                accessibilityLabel={formatMessage(`assistanceReasonForm.${text}.sr`)}
                value={isTicked}
                onValueChange={setIsTicked}
              />
            </Surroundings>
          );
        })}
      </Boxes>
      {reasons.includes(AssistanceReason.OTHER) && (
        <FormTextInput
          placeholder={formatMessage('assistanceReasonForm.other.textfield.placeholder')}
          accessibilityLabel={formatMessage('assistanceReasonForm.other.textfield.sr')}
          value={otherAssistanceType}
          onChangeText={setOtherAssistanceType}
        />
      )}
    </>
  );
};

const Boxes = styled.View(({ theme }) => ({ gap: theme.margins.lg }));
