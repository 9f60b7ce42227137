import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { DiscountInfoModal } from '@/components/modals/DiscountInfoModal';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useDispatch, useSelector } from '@/store/hooks';
import { QuestionCircle } from '@/theme/icons/alerts';
import { MinusNew, PlusNew } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { setDiscount, setFocusedDiscount } from '../journeyPlannerOperations';
import { getGeneralTicket } from '../journeyPlannerSelectors';
import type { PlannerDiscount } from '../plannerChoices';
import { DiscountCodeInput } from './DiscountCodeInput';
import { IconBox } from './IconBox';
import { OptionField, OptionRow, OptionText } from './OptionField';
import { useDiscountCode } from './useDiscountCode';

/** Some brands have no promotional discounts. */
export const DiscountField = () =>
  useFeatureFlags().promoDiscountFeatureEnabled ? <Discount /> : null;

const Discount = () => {
  const dispatch = useDispatch();
  const { discount, discountShouldBeFocused } = useSelector(getGeneralTicket);
  const [isOpen, setIsOpen] = useState(false);
  const entry = useDiscountCode(() => setIsOpen(false));

  useEffect(() => {
    if (!discountShouldBeFocused) return;
    dispatch(setFocusedDiscount(false));
    setIsOpen(true);
  }, [discountShouldBeFocused, dispatch]);

  if (isOpen) return <DiscountCodeInput {...entry} />;
  return (
    <OptionField>
      {discount ? (
        <AppliedDiscount discount={discount} onRemove={() => dispatch(setDiscount(null))} />
      ) : (
        <NoDiscount onAdd={() => setIsOpen(true)} />
      )}
    </OptionField>
  );
};

const NoDiscount = ({ onAdd }: { onAdd: () => void }) => {
  const formatMessage = useFormatMessage();
  return (
    <OptionRow>
      <Title>
        {formatMessage('planScreen.widget.discount.title', { discountShouldBeShown: false })}
      </Title>
      <OptionText>{formatMessage('planScreen.widget.discount.subtitle')}</OptionText>
      <Pressable
        role="button"
        aria-label={formatMessage('planScreen.widget.discount.addBtn.sr')}
        testID="PLUS_BTN"
        onPress={onAdd}
      >
        <IconBox icon={PlusNew} />
      </Pressable>
    </OptionRow>
  );
};

type AppliedDiscountProps = { discount: PlannerDiscount; onRemove: () => void };

const AppliedDiscount = ({ discount, onRemove }: AppliedDiscountProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const [isInfoVisible, setIsInfoVisible] = useState(false);
  const { promoCode, limitationsCopy = '' } = discount;

  return (
    <OptionRow>
      <TitleWithInfo>
        <BoldText testID="APPLIED_DISCOUNT_TITLE" style={{ flexShrink: 1 }}>
          {formatMessage('planScreen.widget.discount.title', {
            discountShouldBeShown: true,
            discount: promoCode,
          })}
        </BoldText>
        {limitationsCopy ? (
          <Pressable
            role="button"
            aria-label={formatMessage('planScreen.widget.discount.questionBtn.sr')}
            testID="DISCOUNT_QUESTION_BUTTON"
            hitSlop={10}
            onPress={() => setIsInfoVisible(true)}
          >
            <QuestionCircle width={16} height={16} color={icon.primary} />
          </Pressable>
        ) : null}
      </TitleWithInfo>
      <Pressable
        role="button"
        aria-label={formatMessage('planScreen.widget.discount.removeBtn.sr')}
        testID="MINUS_BTN"
        onPress={onRemove}
      >
        <IconBox icon={MinusNew} />
      </Pressable>
      <DiscountInfoModal
        info={limitationsCopy}
        isVisible={isInfoVisible}
        onClose={() => setIsInfoVisible(false)}
      />
    </OptionRow>
  );
};

const Title = styled(BoldText)({ flex: 1 });

const TitleWithInfo = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs3,
}));
