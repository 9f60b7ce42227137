import type { PropsWithChildren } from 'react';
import { BaseText } from '@/components/text/BaseText';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

export const PreferenceSection = ({
  titleKey,
  children,
}: PropsWithChildren<{ titleKey: MessageId }>) => (
  <Section>
    <PreferenceHeading role="heading">{useFormatMessage()(titleKey)}</PreferenceHeading>
    {children}
  </Section>
);

const Section = styled.View(({ theme }) => ({ gap: theme.margins.md }));

export const PreferenceHeading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));
