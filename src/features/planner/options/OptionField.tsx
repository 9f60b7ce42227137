/*
 * Holds the shared look of the option rows: a frame, an error strip joined to its lower edge, and
 * the row and text styles that options put inside. The error string alone drives both the border
 * colour and the strip, so an absent or empty error shows neither.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

/** The frame around one option of the search form, with its error below. */
export const OptionField = ({ error, children }: { error?: string; children: ReactNode }) => (
  <View>
    <Frame $hasError={Boolean(error)}>{children}</Frame>
    {error ? (
      <ErrorStrip role="alert" aria-live="polite">
        <ErrorText>{error}</ErrorText>
      </ErrorStrip>
    ) : null}
  </View>
);

/**
 * Without an error the border has the colour of the background but still takes its 2 points, so
 * the content does not shift when an error appears. With one, the lower corners become square to
 * meet the strip, which is rounded there instead.
 */
const Frame = styled.View<{ $hasError: boolean }>(({ theme: { semantic }, $hasError }) => ({
  borderWidth: 2,
  borderColor: $hasError ? semantic.background.banner.negative : semantic.background.picker.primary,
  borderRadius: semantic.radius.m,
  ...($hasError && { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }),
  backgroundColor: semantic.background.picker.primary,
}));

const ErrorStrip = styled.View(({ theme: { semantic, paddings } }) => ({
  paddingVertical: paddings.xs3,
  paddingHorizontal: paddings.md,
  borderBottomLeftRadius: semantic.radius.m,
  borderBottomRightRadius: semantic.radius.m,
  backgroundColor: semantic.background.banner.negative,
}));

const ErrorText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.negativeBold,
  fontSize: theme.fontSizes.md,
}));

export const OptionRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 54,
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm2,
}));

/**
 * Shrinking lets a long label give way instead of pushing its neighbours out of the row.
 */
export const OptionText = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
