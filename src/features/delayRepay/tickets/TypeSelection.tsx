import { CaretButton } from '@/components/buttons/CaretButton';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ClaimStep } from '../wizard/ClaimStep';

interface TypeSelectionProps<Type extends string> {
  title: MessageId;
  subtitle: MessageId;
  /** What there is to choose from, with its name. */
  types: readonly (readonly [type: Type, label: MessageId])[];
  onSelect: (type: Type) => void;
}

/** A step that asks for one of a few kinds of tickets. */
export const TypeSelection = <Type extends string>({
  title,
  subtitle,
  types,
  onSelect,
}: TypeSelectionProps<Type>) => {
  const formatMessage = useFormatMessage();
  return (
    <ClaimStep title={formatMessage(title)} heading={formatMessage(subtitle)}>
      {types.map(([type, label]) => (
        <CaretButton
          key={type}
          testID={`RADIO_${type}`}
          label={formatMessage(label)}
          onPress={() => onSelect(type)}
        />
      ))}
    </ClaimStep>
  );
};
