import type { ReactNode } from 'react';
import { styled } from '@/theme/styled';

/** Tells screen readers which question the answers belong to. */
export const RadioGroup = ({ label, children }: { label: string; children: ReactNode }) => (
  <Answers role="radiogroup" aria-label={label}>
    {children}
  </Answers>
);

const Answers = styled.View(({ theme }) => ({ gap: theme.margins.md }));
