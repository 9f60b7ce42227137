import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { useDiscountCode } from './useDiscountCode';

const MAX_CODE_LENGTH = 20;

export const DiscountCodeInput = ({
  code,
  setCode,
  error,
  isChecking,
  apply,
}: ReturnType<typeof useDiscountCode>) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  return (
    <Row testID="CODE_INPUT_CONTAINER">
      <Field>
        <FormTextInput
          testID="DISCOUNT_CODE_INPUT"
          value={code}
          onChangeText={setCode}
          errorMessage={error}
          placeholder={formatMessage('planScreen.widget.discount.inputPlaceholder')}
          accessibilityLabel={formatMessage('planScreen.widget.discount.input.sr')}
          maxLength={MAX_CODE_LENGTH}
          autoCorrect={false}
          autoFocus
          editable={!isChecking}
          returnKeyType="done"
          onSubmitEditing={apply}
        />
      </Field>
      <ApplyButton
        testId="APPLY_CODE_BTN"
        disabled={isChecking}
        loading={isChecking}
        height={38}
        paddingHorizontal={5}
        paddingVertical={5}
        labelColor={text.title}
        labelFontSize={16}
        onPress={apply}
      >
        {formatMessage('planScreen.widget.discount.applyTitle')}
      </ApplyButton>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  gap: theme.margins.xs,
}));

const Field = styled.View({ flex: 1 });

const ApplyButton = styled(TransparentButton)({ width: 128, marginTop: 3 });
