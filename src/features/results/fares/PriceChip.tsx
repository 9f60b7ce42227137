/*
 * Shows a price as a chip: whole pounds, the pence in a text style of their own, and a caret. The
 * amount in pence goes through getPriceParts once, and the two parts it returns are styled
 * separately. An included fare replaces both parts with a fixed text, whatever price was passed.
 * The chip has no press handler, so the disabled state changes nothing but its opacity.
 */
import { BaseText } from '@/components/text/BaseText';
import { getPriceParts } from '@/model/price';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface PriceChipProps {
  /** In pence. */
  price?: number;
  /** The fare is included in what was chosen before. */
  isIncluded?: boolean;
  isDisabled?: boolean;
}

/** The extra price of a choice. It looks like a button, but the whole card is the button. */
export const PriceChip = ({ price, isIncluded = false, isDisabled = false }: PriceChipProps) => {
  const { white } = useTheme().semantic.icon;
  const { whole, decimal } = getPriceParts(price);
  // Padding keeps the pence at two digits: a decimal part of 5 becomes ".05", whereas ".5" would
  // read as fifty pence.
  const pence = `.${String(decimal).padStart(2, '0')}`;
  return (
    <Chip $isDisabled={isDisabled}>
      <Pounds>
        {isIncluded ? '+ £0' : `£${whole}`}
        {!isIncluded && <Pence>{pence}</Pence>}
      </Pounds>
      <Caret width={18} height={18} color={white} />
    </Chip>
  );
};

const Chip = styled.View<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-end',
  paddingVertical: theme.paddings.xs,
  paddingLeft: theme.paddings.sm,
  paddingRight: theme.paddings.xxs2,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.primary,
  opacity: $isDisabled ? 0.5 : 1,
}));

const Pounds = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md3,
  fontWeight: 700,
}));

const Pence = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));
