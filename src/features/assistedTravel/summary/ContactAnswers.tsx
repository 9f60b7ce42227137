import { View } from 'react-native';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { AccessibilityProfile, YesOrNo } from '../profile/AccessibilityProfile';

type Answers = Pick<
  AccessibilityProfile,
  'pushNotify' | 'participateSurvey' | 'participateImprovementSurvey'
>;

interface ContactAnswersProps {
  answers: Answers;
  showParticipateSurvey: boolean;
}

const capitalise = (answer: YesOrNo | '' = '') =>
  answer.charAt(0).toUpperCase() + answer.slice(1).toLowerCase();

/** How the customer may be contacted, question by question. */
export const ContactAnswers = ({ answers, showParticipateSurvey }: ContactAnswersProps) => {
  const formatMessage = useFormatMessage();
  const { pushNotify, participateSurvey, participateImprovementSurvey } = answers;
  const rows = [
    [
      'profileBreakdown.canWeRemind',
      formatMessage(`profileOverview.pushNotify.${pushNotify ? 'true' : 'false'}`),
    ],
    ['profileBreakdown.canWeEmail', capitalise(participateImprovementSurvey)],
    ...(showParticipateSurvey
      ? ([['profileBreakdown.canWeContact', capitalise(participateSurvey)]] as const)
      : []),
  ] as const;
  return rows.map(([question, answer]) => (
    <View key={question} accessible>
      <SecondaryText>{formatMessage(question)}</SecondaryText>
      <BodyText>{answer}</BodyText>
    </View>
  ));
};
