import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice, getPriceParts } from '@/model/price';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

export const SeasonCard = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  marginBottom: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

export const SeasonTitle = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));

export const Text = styled(BaseText)<{ $isStrong?: boolean }>(({ theme, $isStrong }) => ({
  flexShrink: 1,
  color: $isStrong ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm5,
  fontWeight: $isStrong ? 700 : 400,
}));

/** Puts its children at both ends, or below each other if they do not fit. */
export const SeasonRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
  rowGap: theme.margins.xs1,
}));

export const SeasonLine = styled.View(({ theme }) => ({
  height: 1,
  backgroundColor: theme.semantic.line.primary,
}));

export const Pill = styled.View<{ $color: string }>(({ theme, $color }) => ({
  flexDirection: 'row',
  flexShrink: 1,
  paddingVertical: theme.paddings.xxs2,
  paddingHorizontal: theme.paddings.xs3,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: $color,
}));

export const PillText = styled(BaseText)<{ $isStrong?: boolean }>(({ theme, $isStrong }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
  fontWeight: $isStrong ? 700 : 400,
}));

export const PerDay = ({ price, color }: { price?: number; color: string }) => (
  <Pill $color={color}>
    <PillText>
      <PillText $isStrong>{getFormattedPrice(price)}</PillText>
      {useFormatMessage()('planScreen.results.season.perDay')}
    </PillText>
  </Pill>
);

export const LowestPrice = ({ price }: { price?: number }) => {
  const { whole, decimal } = getPriceParts(price);
  const pounds = `£${whole}`;
  const pence = `.${String(decimal).padStart(2, '0')}`;
  return (
    <Price>
      <Text>{useFormatMessage()('planScreen.results.serviceCard.from')}</Text>
      <Pounds>
        {pounds}
        <Pence>{pence}</Pence>
      </Pounds>
      <Caret width={22} height={22} />
    </Price>
  );
};

const Price = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  marginLeft: 'auto',
}));

const Pounds = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 700,
}));

const Pence = styled(BaseText)(({ theme }) => ({ fontSize: theme.fontSizes.sm4 }));
