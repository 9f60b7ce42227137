import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { ViewRow } from '@/components/layout/ViewRow';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { StoredPaymentCard } from '../saved/StoredPaymentCard';
import { useCardInfo } from './useCardInfo';

const message = (id: MessageId) => id;

const rules = z.object({
  cvv: z
    .string()
    .min(1, message('forms.error.required.cardCVV'))
    .min(3, message('forms.error.atLeastThreeCharacters')),
});

const LONGEST_CVV = 4;

interface SavedCardFormProps {
  card: StoredPaymentCard;
  isSelected: boolean;
  onCardSelect: (cardId: string) => void;
  /** Called with what the customer has typed so far, once the card is selected. */
  onUpdateCVV: (cardId: string, cvv: string) => void;
}

/** A saved card that the customer can choose, with the field for its security code. */
export const SavedCardForm = ({
  card,
  isSelected,
  onCardSelect,
  onUpdateCVV,
}: SavedCardFormProps) => {
  const formatMessage = useFormatMessage();
  const { id = '', nickname = '', cardType = '', expiryDate = '', pan = '' } = card;
  const { CardTypeImage, hiddenPan } = useCardInfo({ cardType, lastFour: pan.slice(-4) });
  const isExpired = card.isExpired();
  const cvvLength = cardType.toLowerCase().includes('amex') ? LONGEST_CVV : 3;

  const { control, reset } = useForm({
    defaultValues: { cvv: '' },
    resolver: zodResolver(rules),
    mode: 'onTouched',
  });
  useEffect(() => {
    if (!isSelected) reset();
  }, [isSelected, reset]);

  const select = () => onCardSelect(id);
  const heading = `${nickname}:`;
  const expiry = formatMessage(
    isExpired ? 'planScreen.payment.savedCard.expired' : 'planScreen.payment.savedCard.expires',
    { date: expiryDate },
  );

  return (
    <Card>
      <Choice
        role="radio"
        aria-checked={isSelected}
        aria-label={[nickname, hiddenPan.slice(-4), expiry].join(', ')}
        disabled={isExpired}
        onPress={select}
        $isDimmed={!isSelected || isExpired}
      >
        <Line>
          <Name>{heading}</Name>
          <Expiry $isExpired={isExpired}>{expiry}</Expiry>
        </Line>
        <Line>
          <CardTypeImage style={{ width: 54, height: 36 }} />
          <BodyText>{hiddenPan}</BodyText>
        </Line>
      </Choice>
      {!isExpired && (
        <Controller
          control={control}
          name="cvv"
          render={({ field: { onChange, ...field }, fieldState: { error } }) => (
            <FormTextInput
              {...field}
              onChangeText={(text) => {
                onChange(text);
                // A password manager fills in a field that never had the focus.
                select();
                onUpdateCVV(id, text);
                if (text.length >= cvvLength) Keyboard.dismiss();
              }}
              onFocus={select}
              errorMessage={error?.message && formatMessage(asMessageId(error.message))}
              label={formatMessage('forms.payment.cvv')}
              accessibilityLabel={`${formatMessage('forms.payment.cvv')}, ${nickname}`}
              containerStyle={{ width: 160, opacity: isSelected ? 1 : 0.8 }}
              maxLength={LONGEST_CVV}
              secureTextEntry
              cvvEnabled
              keyboardType="number-pad"
              autoCorrect={false}
              autoComplete="cc-csc"
            />
          )}
        />
      )}
    </Card>
  );
};

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  paddingTop: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Choice = styled.Pressable<{ $isDimmed: boolean }>(({ theme, $isDimmed }) => ({
  gap: theme.margins.sm,
  opacity: $isDimmed ? 0.65 : 1,
}));

const Line = styled(ViewRow)(({ theme }) => ({
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flexGrow: 1,
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

const Expiry = styled(BaseText)<{ $isExpired: boolean }>(({ theme, $isExpired }) => ({
  color: $isExpired ? theme.semantic.text.negative : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
