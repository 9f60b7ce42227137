import { BulletPoint } from '@/components/layout/BulletPoint';
import { InformationSection } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';

const sections = [
  [
    'heading.1',
    [
      'medical.1',
      'medical.2',
      'medical.3',
      'medical.4',
      'medical.5',
      'medical.6',
      'medical.7',
      'medical.8',
    ],
  ],
  ['heading.2', ['visual.1', 'visual.2', 'visual.3']],
  ['heading.3', ['pregnancy.1', 'pregnancy.2']],
  ['heading.4', ['overAge.1', 'overAge.2', 'overAge.3']],
  ['heading.5', ['infant.1']],
] as const;

/** Who can have the card, and what proves it. */
export const PrioritySeatCriteria = () => {
  const formatMessage = useFormatMessage();
  return (
    <Screen
      isText
      title={formatMessage('prioritySeatCardScreen.criteria.title')}
      titleSRLabel={formatMessage('prioritySeatCardScreen.criteria.sr.title')}
      goBackSRLabel={formatMessage('prioritySeatCardScreen.criteria.sr.goBack')}
    >
      <BodyText>{formatMessage('prioritySeatCardScreen.criteria.text.1')}</BodyText>
      {sections.map(([heading, proofs]) => (
        <InformationSection
          key={heading}
          title={formatMessage(`prioritySeatCardScreen.criteria.${heading}`)}
        >
          {proofs.map((proof) => (
            <BulletPoint key={proof} noMargin>
              {formatMessage(`prioritySeatCardScreen.criteria.bullet.${proof}`)}
            </BulletPoint>
          ))}
        </InformationSection>
      ))}
    </Screen>
  );
};
