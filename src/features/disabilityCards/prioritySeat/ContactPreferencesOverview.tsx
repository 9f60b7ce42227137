import { View } from 'react-native';
import { EditableCard } from '@/components/layout/EditableCard';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PrioritySeatApplication } from './PrioritySeatApplication';

interface ContactPreferencesOverviewProps {
  profile: PrioritySeatApplication;
  onEditDetailsPress: () => void;
}

/** What the customer may be contacted about. */
export const ContactPreferencesOverview = ({
  profile,
  onEditDetailsPress,
}: ContactPreferencesOverviewProps) => {
  const formatMessage = useFormatMessage();
  const rows = [
    ['question.1', profile.consentUpdatesDisabled],
    ['question.2', profile.consentUpdatesOther],
  ] as const;
  return (
    <EditableCard
      title={formatMessage('prioritySeatCardScreen.contactPreferences.heading')}
      onEdit={onEditDetailsPress}
    >
      {rows.map(([question, answer]) => (
        <View key={question} accessible>
          <SecondaryText>
            {formatMessage(`prioritySeatCardScreen.contactPreferences.${question}`)}
          </SecondaryText>
          {answer && (
            <BodyText>
              {formatMessage(`prioritySeatCardScreen.contactPreferences.${answer}`)}
            </BodyText>
          )}
        </View>
      ))}
    </EditableCard>
  );
};
