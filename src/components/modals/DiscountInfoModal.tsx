import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { BottomSheet } from './BottomSheet';

type DiscountInfoModalProps = {
  /** Explains where the discount applies. */
  info: string;
  isVisible: boolean;
  onClose: () => void;
};

export const DiscountInfoModal = ({ info, isVisible, onClose }: DiscountInfoModalProps) => {
  const formatMessage = useFormatMessage();
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      slidesFrom="top"
      hideDuration={50}
      label={formatMessage('planScreen.widget.discount.title', { discountShouldBeShown: false })}
    >
      <Card>
        <Info testID="DISCOUNT_INFO_MODAL_TEXT">{info}</Info>
        <CloseButton testId="CLOSE_DISCOUNT_INFO_MODAL_BTN" fullWidth={false} onPress={onClose}>
          {formatMessage('planScreen.widget.discount.close')}
        </CloseButton>
      </Card>
    </BottomSheet>
  );
};

const Card = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))(({ theme: { semantic } }) => ({
  flexGrow: 0,
  flexShrink: 1,
  borderWidth: 2,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Info = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  lineHeight: 22,
}));

const CloseButton = styled(PrimaryButton)({ alignSelf: 'flex-end', minWidth: 120 });
