import type { PropsWithChildren } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

/** Keeps a heading together with what belongs to it. */
export const InformationSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Section>
    <SectionTitle role="heading">{title}</SectionTitle>
    {children}
  </Section>
);

const Section = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const SectionTitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

export const InformationText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  lineHeight: 22,
}));
