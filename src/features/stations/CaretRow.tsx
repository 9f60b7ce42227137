/*
 * Draws a row with an optional icon, a label and a caret. It handles no presses itself, so the
 * parent has to wrap it in something pressable.
 */
import type { ReactNode } from 'react';
import { BodyText } from '@/components/text/presets';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface CaretRowProps {
  label: string;
  icon?: ReactNode;
  /** Closes the list with a line. */
  isLast?: boolean;
}

/** What can be seen of a row that opens something. */
export const CaretRow = ({ label, icon, isLast = false }: CaretRowProps) => (
  <Row $isLast={isLast}>
    {icon}
    <Label>{label}</Label>
    <Caret width={15} height={15} />
  </Row>
);

/**
 * Each row draws only its top line, so neighbours never show a double one.
 */
const Row = styled.View<{ $isLast: boolean }>(({ theme, $isLast }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 48,
  paddingVertical: theme.paddings.xs,
  borderTopWidth: 1,
  borderBottomWidth: $isLast ? 1 : 0,
  borderColor: theme.semantic.line.primary,
}));

/**
 * Takes the free width, which pushes the caret to the far edge.
 */
const Label = styled(BodyText)({ flex: 1 });
