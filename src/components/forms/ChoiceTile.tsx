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

/** An answer with a picture, two in a row of `ChoiceTiles`. */
export const ChoiceTile = ({
  label,
  spokenLabel = label,
  isSmall = false,
  children,
  onPress,
}: ChoiceTileProps) => {
  const isCramped = useIsCramped(360);
  return (
    <Tile
      role="button"
      aria-label={spokenLabel}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.6 : 1 })}
      $isSmall={isSmall && !isCramped}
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

const Tile = styled.Pressable<{ $isSmall: boolean }>(
  ({ theme: { semantic, margins, paddings }, $isSmall }) => ({
    width: $isSmall ? '31%' : '48%',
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
