import type { ReactNode } from 'react';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { pressOnSpace } from './pressOnSpace';
import { RadioInputItem } from './RadioInputItem';

interface RadioRowProps {
  label: string;
  /** What a screen reader says in place of the label. */
  srLabel?: string;
  description?: string;
  isSelected: boolean;
  onSelect: () => void;
  /** Shown below while the row is selected. */
  children?: ReactNode;
}

/** One answer of a question that has a single one. */
export const RadioRow = ({
  label,
  srLabel = label,
  description,
  isSelected,
  onSelect,
  children,
}: RadioRowProps) => {
  const { fontSizes } = useTheme();
  return (
    <>
      <Row
        role="radio"
        aria-checked={isSelected}
        aria-label={srLabel}
        onPress={onSelect}
        {...pressOnSpace(onSelect)}
      >
        <RadioInputItem
          marginBottom={false}
          selected={isSelected}
          label={label}
          description={description}
          labelStyle={{ fontSize: fontSizes.md, fontWeight: isSelected ? 500 : 400 }}
        />
      </Row>
      {isSelected && children}
    </>
  );
};

const Row = styled.Pressable(({ theme }) => ({ paddingVertical: theme.paddings.xs3 }));
