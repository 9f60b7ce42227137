import type { PropsWithChildren, ReactNode } from 'react';
import { styled } from '@/theme/styled';
import { SummaryText } from '../summary/summaryElements';

/** A framed box; `Section` keeps its content off the frame. */
export const Frame = styled.View(({ theme }) => ({
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

export const Section = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
}));

export const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

export const Column = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

interface IconRowProps extends PropsWithChildren {
  icon: ReactNode;
  title: string;
  /** Stands at the right end. */
  end?: ReactNode;
}

/** An icon, with a title and more texts beside it. */
export const IconRow = ({ icon, title, end, children }: IconRowProps) => (
  <Row>
    {icon}
    <Column>
      <SummaryText $isStrong>{title}</SummaryText>
      {children}
    </Column>
    {end}
  </Row>
);
