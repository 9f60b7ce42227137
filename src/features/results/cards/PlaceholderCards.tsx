/*
 * Draws a column of identical loading cards, each filled with the caller's bars and a Shine after
 * them. The column is one accessible element with the role of a progress bar, so a screen reader
 * meets a single label instead of the separate bars. Callers build the contents from Bar and
 * BarRow.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Shine } from '@/components/status/Shine';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

export interface PlaceholderProps {
  /**
   * Added to the theme's own top margin, not used in place of it.
   */
  marginTop?: number;
  /**
   * With 0 no card is drawn, but the labelled column stays. More than 1 also adds the empty space
   * of Rest below the cards.
   */
  numberOfItems?: number;
  /** The style of each card. */
  style?: StyleProp<ViewStyle>;
}

/** Placeholders for loading cards, with the given bars in each. */
export const PlaceholderCards = ({
  marginTop = 0,
  numberOfItems = 1,
  style,
  children,
}: PropsWithChildren<PlaceholderProps>) => {
  const formatMessage = useFormatMessage();
  return (
    <Column
      $marginTop={marginTop}
      accessible
      role="progressbar"
      aria-label={formatMessage('planScreen.results.orderModal.add.heading.sr')}
    >
      {Array.from({ length: numberOfItems }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <Card key={place} style={style}>
          {children}
          <Shine />
        </Card>
      ))}
      {numberOfItems > 1 && <Rest />}
    </Column>
  );
};

const Column = styled.View<{ $marginTop: number }>(({ theme, $marginTop }) => ({
  gap: theme.margins.sm,
  marginTop: $marginTop + theme.margins.sm,
}));

/**
 * Hiding the overflow keeps Shine within the rounded corners.
 */
const Card = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
  overflow: 'hidden',
}));

const Rest = styled.View({ height: 88 });

/**
 * A number is a fixed width, a percentage is relative to the parent.
 */
export const Bar = styled.View<{ $width: `${number}%` | number; $marginRight?: number }>(
  ({ theme, $width, $marginRight = 0 }) => ({
    width: $width,
    height: 18,
    marginRight: $marginRight,
    borderRadius: theme.radius.xs,
    backgroundColor: theme.semantic.background.picker.primary,
  }),
);

export const BarRow = styled.View({ flexDirection: 'row' });
