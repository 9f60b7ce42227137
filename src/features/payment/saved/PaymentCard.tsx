import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Badge } from '@/components/layout/Badge';
import { ViewRow } from '@/components/layout/ViewRow';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { useCardInfo } from '../card/useCardInfo';
import { GradientCardWrapper } from './GradientCardWrapper';
import { CardTitle } from './listStates';
import type { StoredPaymentCard } from './StoredPaymentCard';

const texts = 'menuScreen.paymentAndVoucherScreen.paymentCards.card';

interface PaymentCardProps {
  card: StoredPaymentCard;
  /** Resolves when the card is gone or has to stay. */
  deleteUserCard: (cardToken: string) => Promise<void>;
}

export const PaymentCard = ({ card, deleteUserCard }: PaymentCardProps) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  const [isDeleting, setIsDeleting] = useState(false);
  const { cardType, cardToken = '', nickname, expiryDate = '', pan = '', isVexoGoCard } = card;
  const lastFourNumbers = pan.slice(-4);
  const { CardTypeImage, hiddenPan } = useCardInfo({ cardType, lastFour: lastFourNumbers });
  const isExpired = card.isExpired();

  const remove = async () => {
    setIsDeleting(true);
    await deleteUserCard(cardToken);
    setIsDeleting(false);
  };
  const question = isVexoGoCard
    ? {
        text: formatMessage(`${texts}.deleteButton.vexoGo.label`),
        rightButton: formatMessage('actionModal.deleteCard.vexoGo.rightButtonText'),
        hideLeftButton: true,
      }
    : {
        text: formatMessage(`${texts}.deleteButton.label`, { lastFourNumbers }),
        onAgree: remove,
      };

  return (
    <GradientCardWrapper isError={isExpired}>
      <Top>
        <Nickname testID="payment_card_title">{nickname}</Nickname>
        {isExpired && (
          <View testID="payment_card_expiration_section">
            <Badge variant="negative" label={formatMessage(`${texts}.expired`)} fontSize={14} />
          </View>
        )}
        {isDeleting ? (
          <ActivityIndicator
            size="small"
            color={secondary}
            accessible
            accessibilityLabel={formatMessage('general.loading.sr')}
          />
        ) : (
          <ActionModal
            {...question}
            modalType="deleteCard"
            testId="payment_card_deletionModal"
            pressableTestId="payment_card_delete_button"
            accessibilityRole="button"
            accessibilityLabel={formatMessage(`${texts}.deleteButton.accessibility.label`, {
              lastFourNumbers,
            })}
          >
            <Delete width={24} height={24} color={secondary} />
          </ActionModal>
        )}
      </Top>
      <Bottom>
        <View>
          <Detail testID="payment_card_number">{hiddenPan}</Detail>
          <Detail testID="payment_card_expirationDate">
            {formatMessage('planScreen.payment.savedCard.expires', { date: expiryDate })}
          </Detail>
        </View>
        <CardTypeImage style={{ width: 72, height: 48 }} />
      </Bottom>
    </GradientCardWrapper>
  );
};

const Top = styled(ViewRow)(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingBottom: theme.paddings.sm,
  borderBottomWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Nickname = styled(CardTitle)({ flex: 1 });

const Bottom = styled(ViewRow)(({ theme }) => ({
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const Detail = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.xs,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
