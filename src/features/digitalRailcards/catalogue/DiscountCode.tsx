import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { useDiscountCode } from './useDiscountCode';

type DiscountCodeProps = Omit<ReturnType<typeof useDiscountCode>, 'discount'>;

/** Asks for a code that lowers the prices of some railcards. */
export const DiscountCode = ({
  code,
  type,
  apply,
  error,
  isChecking,
  isAccepted,
}: DiscountCodeProps) => {
  const formatMessage = useFormatMessage();
  const { text, icon } = useTheme().semantic;
  return (
    <Column>
      <BoldText role="heading">{formatMessage('drc.ordering.discount.title')}</BoldText>
      <BodyText>{formatMessage('drc.ordering.discount.subtitle')}</BodyText>
      <Row>
        <Field>
          <FormTextInput
            value={code}
            onChangeText={type}
            accessibilityLabel={formatMessage('drc.ordering.discount.input.sr')}
            autoCorrect={false}
            autoCapitalize="characters"
            keyboardType="visible-password"
            errorMessage={error && formatMessage(error)}
            {...(isAccepted && {
              style: { color: text.positive },
              frameStyle: { borderColor: text.positive },
            })}
          />
          {isAccepted && (
            <TickPlace pointerEvents="none">
              <TickCircle width={24} height={24} color={icon.positive} />
            </TickPlace>
          )}
        </Field>
        <SecondaryButton
          fullWidth={false}
          accessibilityLabel={formatMessage('drc.ordering.discount.validateBtn.sr')}
          hitSlop={15}
          loading={isChecking}
          onPress={apply}
        >
          {formatMessage('drc.ordering.discount.validateBtnTitle')}
        </SecondaryButton>
      </Row>
      {isAccepted && (
        <Accepted aria-live="polite">
          {formatMessage('drc.ordering.discount.validMessage')}
        </Accepted>
      )}
    </Column>
  );
};

const Column = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'flex-start',
  gap: theme.margins.sm,
}));

const Field = styled.View({ flex: 1 });

const TickPlace = styled.View({
  position: 'absolute',
  top: 0,
  bottom: 0,
  right: 10,
  justifyContent: 'center',
});

const Accepted = styled(BodyText)(({ theme }) => ({ color: theme.semantic.text.positive }));
