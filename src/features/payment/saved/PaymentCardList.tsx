import { Spacer } from '@/components/layout/Spacer';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { CardTitle, EmptyListWrapper, ErrorPanel, InfoText, LoadingSkeleton } from './listStates';
import { PaymentCard } from './PaymentCard';
import { deleteSavedCard } from './savedMeans';
import { useGetSavedCards } from './useSavedMeans';

const texts = 'menuScreen.paymentAndVoucherScreen.paymentCards';

export const PaymentCardList = () => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { data: cards, error, isLoading, isValidating, mutate } = useGetSavedCards({ customerId });

  const deleteUserCard = async (cardToken: string) => {
    if (!customerId) {
      return;
    }
    try {
      await deleteSavedCard(customerId, cardToken);
    } catch {
      // The card stays in the list.
      return;
    }
    await mutate();
  };

  if (isLoading || (!cards && !error)) {
    return <LoadingSkeleton numberOfItems={3} />;
  }
  const howToAddCard = formatMessage(`${texts}.howToAddCard.explanationMessage`);
  if (error || !cards) {
    return (
      <ErrorPanel
        titleText={formatMessage(`${texts}.loadingCardNetworkError.title`)}
        description={formatMessage(`${texts}.loadingCardNetworkError.description`)}
        actionTestID="payment_card_error"
        isLoading={isValidating}
        onPress={() => mutate()}
        renderExtraInfo={() => (
          <>
            <Spacer />
            <InfoText text={howToAddCard} />
          </>
        )}
      />
    );
  }
  if (cards.length === 0) {
    return (
      <EmptyListWrapper testID="payment_card_empty_list">
        <CardTitle>{formatMessage(`${texts}.noCards.title`)}</CardTitle>
        <Spacer />
        <InfoText text={formatMessage(`${texts}.noCards.explanationMessage`)} withoutMarginBottom />
      </EmptyListWrapper>
    );
  }
  return (
    <Cards>
      {cards.map((card) => (
        <PaymentCard key={card.id} card={card} deleteUserCard={deleteUserCard} />
      ))}
      <InfoText text={howToAddCard} withoutMarginBottom />
    </Cards>
  );
};

const Cards = styled.View(({ theme }) => ({ gap: theme.margins.md }));
