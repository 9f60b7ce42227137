import type { ReactNode } from 'react';
import { BodyText } from '@/components/text/presets';
import { styled } from '@/theme/styled';

interface ChoiceTileProps {
  label: string;
  /** The picture above the label. */
  children: ReactNode;
  onPress: () => void;
}

/** An answer with a picture, two in a row of `ChoiceTiles`. */
export const ChoiceTile = ({ label, children, onPress }: ChoiceTileProps) => (
  <Tile role="button" aria-label={label} onPress={onPress}>
    {children}
    <Label>{label}</Label>
  </Tile>
);

export const ChoiceTiles = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  rowGap: theme.margins.md,
}));

const Tile = styled.Pressable(({ theme: { semantic, margins, paddings } }) => ({
  width: '48%',
  minHeight: 140,
  alignItems: 'center',
  justifyContent: 'center',
  gap: margins.md,
  padding: paddings.sm,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Label = styled(BodyText)({ textAlign: 'center' });
