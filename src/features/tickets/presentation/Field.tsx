/*
 * Stacks a label over a value in a column that shares its row equally with its neighbours.
 */
import type { ReactNode } from 'react';
import { styled } from '@/theme/styled';
import { scaled, TicketText } from './ticketFace';

/**
 * Turns an alignment into the flex value for the column, while the value's textAlign uses the key
 * itself, so both follow from one prop.
 */
const sides = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

interface FieldProps {
  label: string;
  children: ReactNode;
  align?: keyof typeof sides;
  /**
   * Handed on only when true; otherwise TicketText's own setting stays in force.
   */
  allowFontScaling?: boolean;
}

/** A value on a ticket with its name above it. */
export const Field = ({ label, children, align = 'left', allowFontScaling }: FieldProps) => (
  <Column $align={align}>
    <Label>{label}</Label>
    <Value {...(allowFontScaling && { allowFontScaling })} $align={align}>
      {children}
    </Value>
  </Column>
);

const Column = styled.View<{ $align: keyof typeof sides }>(({ $align }) => ({
  flex: 1,
  alignItems: sides[$align],
}));

const Label = styled(TicketText)(({ theme }) => ({
  color: theme.tickets.subTitle,
  fontSize: scaled(11),
}));

const Value = styled(TicketText)<{ $align: keyof typeof sides }>(({ $align }) => ({
  textAlign: $align,
}));
