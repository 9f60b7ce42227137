import { useState } from 'react';
import { Pressable } from 'react-native';
import { DiscountInfoModal } from '@/components/modals/DiscountInfoModal';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ServiceTime } from '@/model/ServiceTime';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { QuestionCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { SearchState } from './search/useSearch';
import { STRIP_HEIGHT } from './useCollapse';

const formatPassengers = (adults: number, children: number) =>
  [
    adults > 0 && `${adults} Adult${adults > 1 ? 's' : ''}`,
    children > 0 && `${children} Child${children > 1 ? 'ren' : ''}`,
  ]
    .filter(Boolean)
    .join(', ');

interface SummaryStripProps {
  planner: SearchState['planner'];
  /** Whether the list shows the return journeys of a return ticket. */
  isReturnList: boolean;
  date?: ServiceTime;
  onAddDiscount: () => void;
}

/** The search that the list belongs to. */
export const SummaryStrip = ({ planner, isReturnList, date, onAddDiscount }: SummaryStripProps) => {
  const formatMessage = useFormatMessage();
  const { promoDiscountFeatureEnabled } = useFeatureFlags();
  const { adults, children, discount } = planner.generalTicket;
  const dateText = date?.isValid && date.customFormatLongDate('EEE, d MMM yyyy');
  const direction = formatMessage(
    isReturnList ? 'planScreen.results.main.return' : 'planScreen.results.main.outbound',
  );
  const heading = `${direction}: `;

  return (
    <Strip>
      <Summary numberOfLines={2}>
        <StrongText>{heading}</StrongText>
        {[!isReturnList && formatPassengers(adults, children), dateText].filter(Boolean).join(', ')}
      </Summary>
      {promoDiscountFeatureEnabled &&
        (discount ? (
          <AppliedDiscount limitations={discount.limitationsCopy} />
        ) : (
          <Pressable
            role="button"
            aria-label={formatMessage('planScreen.results.discount.addDiscount.sr')}
            hitSlop={10}
            onPress={onAddDiscount}
          >
            <StrongText>{formatMessage('planScreen.results.discount.addDiscount')}</StrongText>
          </Pressable>
        ))}
    </Strip>
  );
};

const AppliedDiscount = ({ limitations = '' }: { limitations?: string }) => {
  const formatMessage = useFormatMessage();
  const { white } = useTheme().semantic.icon;
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  return (
    <>
      <DiscountText>{formatMessage('planScreen.results.discount.discountApplied')}</DiscountText>
      {limitations !== '' && (
        <Pressable
          role="button"
          aria-label={formatMessage('planScreen.widget.discount.questionBtn.sr')}
          hitSlop={10}
          onPress={() => setIsInfoOpen(true)}
        >
          <QuestionCircle width={20} height={20} color={white} />
        </Pressable>
      )}
      <DiscountInfoModal
        info={limitations}
        isVisible={isInfoOpen}
        onClose={() => setIsInfoOpen(false)}
      />
    </>
  );
};

const Strip = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  height: STRIP_HEIGHT,
  // Leaves room at the ends, which have no background until the strip is as wide as the window.
  paddingHorizontal: theme.paddings.xl + theme.paddings.xs,
}));

/** Limits the font size so that two lines always fit into the strip. */
const Summary = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1.2 }))(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.sm4,
}));

const StrongText = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1.2 }))(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));

/** Wraps on narrow phones, where the summary needs the space. */
const DiscountText = styled(StrongText)({ maxWidth: '34%', textAlign: 'right' });
