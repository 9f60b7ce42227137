import { format, isValid, parse } from 'date-fns';
import { BodyText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

type KeyOf<Id> = Id extends `ticketsScreen.details.${infer Key}` ? Key : never;

export interface TicketRowProps {
  labelKey: KeyOf<MessageId>;
  value: string | number;
  /** Whether screen readers say the value as a date. */
  isDate?: boolean;
  isLastRow?: boolean;
}

const speakDate = (value: string | number) => {
  const date = parse(`${value}`, 'dd/MM/yyyy', new Date());
  return isValid(date) ? format(date, 'do MMMM yyyy') : value;
};

export const TicketRow = ({ labelKey, value, isDate, isLastRow = false }: TicketRowProps) => {
  const label = useFormatMessage()(`ticketsScreen.details.${labelKey}`);
  return (
    <Row
      accessible
      role="group"
      aria-label={`${label}: ${isDate ? speakDate(value) : value}`}
      $hasLine={!isLastRow}
    >
      <Label>{label}</Label>
      <Value>{value}</Value>
    </Row>
  );
};

const Row = styled.View<{ $hasLine: boolean }>(({ theme, $hasLine }) => ({
  flexDirection: 'row',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.sm2,
  borderBottomWidth: $hasLine ? 1 : 0,
  borderColor: theme.semantic.border.primary,
}));

const Label = styled(BodyText)({ flex: 4, fontWeight: 700 });

const Value = styled(BodyText)({ flex: 3, textAlign: 'right' });
