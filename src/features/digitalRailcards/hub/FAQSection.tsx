import { useState } from 'react';
import { PageLink } from '@/components/modals/PageLink';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { DRC_FAQ } from '@/config/digitalRailcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Chevron } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const FAQSection = () => {
  const formatMessage = useFormatMessage();
  return (
    <Section testID="DRC_FAQ_SECTION">
      <Separator />
      <Title role="heading" testID="DRC_FAQ_TITLE">
        {formatMessage('drc.faq.title')}
      </Title>
      {DRC_FAQ.map(({ itemKey }) => (
        <FAQItem key={itemKey} itemKey={itemKey} />
      ))}
      <BodyText>{formatMessage('drc.faq.footer')}</BodyText>
    </Section>
  );
};

const FAQItem = ({ itemKey }: (typeof DRC_FAQ)[number]) => {
  const formatMessage = useFormatMessage();
  const { drcInfoLink } = useConfig();
  const { secondary } = useTheme().semantic.icon;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Panel>
      <Question role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <QuestionText>{formatMessage(`drc.faq.${itemKey}.title`)}</QuestionText>
        <Turned $isOpen={isOpen}>
          <Chevron width={20} height={20} color={secondary} />
        </Turned>
      </Question>
      {isOpen && (
        <Answer>
          <BodyText>{formatMessage(`drc.faq.${itemKey}.content`)}</BodyText>
          <End>
            <PageLink
              label={formatMessage('drc.faq.link')}
              url={drcInfoLink}
              destination={formatMessage('drc.faq.link.sr.hintDestination')}
            />
          </End>
        </Answer>
      )}
    </Panel>
  );
};

const Section = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Separator = styled.View(({ theme }) => ({
  alignSelf: 'center',
  width: '80%',
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Panel = styled.View(({ theme }) => ({
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Question = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  minHeight: 44,
  padding: theme.paddings.md,
}));

const QuestionText = styled(BodyText)({ flexShrink: 1, fontWeight: 700 });

const Turned = styled.View<{ $isOpen: boolean }>(({ $isOpen }) => ({
  transform: [{ rotate: $isOpen ? '-90deg' : '90deg' }],
}));

const Answer = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  paddingHorizontal: theme.paddings.md,
  paddingBottom: theme.paddings.md,
}));

const End = styled.View({ alignSelf: 'flex-end' });
