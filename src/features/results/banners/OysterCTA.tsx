import type { NavigationProp } from '@react-navigation/native';
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { CheapestBadge } from '../fares/CheapestBadge';
import { PriceChip } from '../fares/PriceChip';

interface OysterCTAProps {
  navigation: Pick<NavigationProp<PlanParameters>, 'navigate'>;
  /** In pence, like `ticketPrice`, which is the price of the cheapest ticket listed. */
  oysterPrice?: number;
  ticketPrice?: number;
}

/** Says that paying as you go costs less than every ticket listed. */
export const OysterCTA = ({ navigation, oysterPrice = 0, ticketPrice = 0 }: OysterCTAProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Card
      role="button"
      aria-label={formatMessage('planScreen.results.oysterCta.sr', {
        price: getFormattedPrice(oysterPrice),
      })}
      hitSlop={15}
      onPress={() => navigation.navigate(Routes.PLAN_OYSTER_INFO, { oysterPrice, ticketPrice })}
    >
      <Text>
        {formatMessage('planScreen.results.oysterCta.1')}
        <Bold>{formatMessage('planScreen.results.oysterCta.contactless')}</Bold>
      </Text>
      <View>
        <PriceChip price={oysterPrice} />
      </View>
      <CheapestBadge />
    </Card>
  );
};

const Card = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
  minHeight: 70,
  paddingHorizontal: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.oyster,
}));

/** Limits the font size, as the header has room for three lines only. */
const Text = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1.2 }))(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
}));

const Bold = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1.2 }))({ fontWeight: 700 });
