import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

/** A part of a changeover's screen under its heading. */
export const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Column>
    <Heading role="heading">{title}</Heading>
    {children}
  </Column>
);

const Column = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));

export const Subheading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
}));
