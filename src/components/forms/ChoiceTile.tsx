import type { ReactNode } from 'react';
import { BodyText } from '@/components/text/presets';
import { useIsCramped } from '@/components/text/useIsCramped';
import { styled } from '@/theme/styled';

interface ChoiceTileProps {
  label: string;
  /** In place of the label. */
  spokenLabel?: string;
  /** Whether three tiles fit in a row, as far as their words do. */
  isSmall?: boolean;
  /** The picture above the label. */
  children: ReactNode;
  onPress: () => void;
}

/** An answer with a picture, two in a row of `ChoiceTiles` if their words have room. */
export const ChoiceTile = ({
  label,
  spokenLabel = label,
  isSmall = false,
  children,
  onPress,
}: ChoiceTileProps) => {
  const isCramped = useIsCramped(360);
  const isAlone = useIsCramped(240);
  return (
    <Tile
      role="button"
      aria-label={spokenLabel}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.6 : 1 })}
      $isSmall={isSmall && !isCramped}
      $isAlone={isAlone}
    >
      {children}
      <Label>{label}</Label>
    </Tile>
  );
};

export const ChoiceTiles = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  columnGap: '3%',
  rowGap: theme.margins.md,
}));

const Tile = styled.Pressable<{ $isSmall: boolean; $isAlone: boolean }>(
  ({ theme: { semantic, margins, paddings }, $isSmall, $isAlone }) => ({
    width: $isAlone ? '100%' : $isSmall ? '31%' : '48%',
    minHeight: $isSmall ? 105 : 140,
    alignItems: 'center',
    justifyContent: 'center',
    gap: $isSmall ? margins.sm : margins.md,
    padding: $isSmall ? paddings.xs : paddings.sm,
    borderWidth: 1,
    borderColor: semantic.border.primary,
    borderRadius: semantic.radius.m,
    backgroundColor: semantic.background.component,
  }),
);

const Label = styled(BodyText)({ textAlign: 'center' });
