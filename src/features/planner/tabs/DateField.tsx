/*
 * Shows a labelled row with a value and a caret, and makes it the content of a date picker.
 * DateField passes the picker's props through unchanged, while FieldRow is exported for fields
 * that open something else.
 */
import type { ComponentProps } from 'react';
import { DateTimePicker } from '@/components/forms/DateTimePicker';
import { BoldText } from '@/components/text/presets';
import { CaretNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { OptionField, OptionRow, OptionText } from '../options/OptionField';

/**
 * Leaves out children and ref, as the field supplies its own row and forwards no ref.
 */
type DateFieldProps = Omit<ComponentProps<typeof DateTimePicker>, 'children' | 'ref'> & {
  label: string;
  /** The formatted date. */
  text?: string;
};

export const DateField = ({ label, text, ...picker }: DateFieldProps) => (
  <OptionField>
    <DateTimePicker {...picker}>
      <FieldRow label={label} text={text} />
    </DateTimePicker>
  </OptionField>
);

export const FieldRow = ({ label, text }: Pick<DateFieldProps, 'label' | 'text'>) => {
  const { icon } = useTheme().semantic;
  return (
    <OptionRow>
      <BoldText>{label}</BoldText>
      <Value>{text}</Value>
      <CaretNew width={24} height={24} color={icon.secondary} />
    </OptionRow>
  );
};

/**
 * Takes the spare width, which keeps the caret at the far edge.
 */
const Value = styled(OptionText)({ flexGrow: 1, textAlign: 'right' });
