import { InformationSection, InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { DelayRepayQuestions } from './DelayRepayQuestions';
import { OperatorSearch } from './OperatorSearch';

/** Where to claim for a delay, for brands that take no claims themselves. */
export const DelayRepayInformation = () => {
  const formatMessage = useFormatMessage();
  return (
    <Screen
      title={formatMessage('drInformation.title')}
      titleSRLabel={formatMessage('drInformation.sr.title')}
    >
      <InformationSection title={formatMessage('drInformation.whatIs.title')}>
        <InformationText>{formatMessage('drInformation.whatIs.description')}</InformationText>
      </InformationSection>
      <InformationSection title={formatMessage('drInformation.howToClaim.title')}>
        <InformationText>{formatMessage('drInformation.howToClaim.description')}</InformationText>
        <InformationText>{formatMessage('drInformation.howToClaim.step1')}</InformationText>
        <InformationText>{formatMessage('drInformation.howToClaim.step2')}</InformationText>
        <InformationText>{formatMessage('drInformation.howToClaim.step3')}</InformationText>
      </InformationSection>
      <InformationSection title={formatMessage('drInformation.operators.title')}>
        <InformationText>{formatMessage('drInformation.operators.description')}</InformationText>
        <OperatorSearch />
      </InformationSection>
      <InformationSection title={formatMessage('drInformation.faq.title')}>
        <DelayRepayQuestions />
      </InformationSection>
    </Screen>
  );
};
