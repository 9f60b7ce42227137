import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { getPriceParts } from '@/model/price';
import { styled } from '@/theme/styled';

export const SummaryText = styled(BaseText)<{ $isStrong?: boolean }>(({ theme, $isStrong }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm5,
  fontWeight: $isStrong ? 700 : 400,
}));

export const SummaryLine = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

export const SummaryBox = styled.View<{ $isFramed?: boolean }>(({ theme, $isFramed = true }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.sm2,
  backgroundColor: theme.semantic.background.component,
  ...($isFramed && {
    borderWidth: 1,
    borderColor: theme.semantic.border.secondary,
    borderRadius: theme.semantic.radius.m,
  }),
}));

/** Read out as one sentence. Under the cheapest badge it leaves the right corner free. */
export const SpokenBlock = ({
  label,
  isBesideBadge = false,
  children,
}: PropsWithChildren<{ label: string; isBesideBadge?: boolean }>) => (
  <View
    accessible
    accessibilityRole="summary"
    aria-label={label}
    style={{ maxWidth: isBesideBadge ? '70%' : undefined }}
  >
    <Stack aria-hidden>{children}</Stack>
  </View>
);

const Stack = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

/** A price in pence, with the pounds in large type. */
export const Price = ({ pence }: { pence?: number }) => {
  const { whole, decimal } = getPriceParts(pence);
  const pounds = `£${whole}`;
  const rest = `.${String(decimal).padStart(2, '0')}`;
  return (
    <Pounds>
      {pounds}
      <Pence>{rest}</Pence>
    </Pounds>
  );
};

const Pounds = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

const Pence = styled(BaseText)(({ theme }) => ({ fontSize: theme.fontSizes.sm4 }));
