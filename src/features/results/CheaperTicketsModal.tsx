import { useSelector } from '@xstate/react';
import { useContext } from 'react';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { BaseText } from '@/components/text/BaseText';
import { PointToPointContext } from '@/features/planner/PointToPointContext';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getOrderDetails } from './fares/openOrder';

/** Asks whether to buy a return ticket in place of the two singles that were chosen. */
export const CheaperTicketsModal = () => {
  const formatMessage = useFormatMessage();
  const { modalOverlay } = useTheme().planScreen.results;
  const { pointToPointService } = useContext(PointToPointContext);
  const search = useSelector(pointToPointService, (snapshot) => snapshot);
  const { fullPrice = 0, cheaperTicketDiff = 0, outboundService } = search?.context ?? {};

  const keepSingles = () =>
    pointToPointService?.send({ type: 'DISMISS_CHEAPER_MODAL', ...getOrderDetails() });

  const buyReturn = () =>
    pointToPointService?.send({
      type: 'PURCHASE_CHEAPER_TICKET',
      outboundService: { ...outboundService, fare: outboundService?.cheapestReturnFare },
      ...getOrderDetails(),
    });

  const heading = formatMessage('planScreen.results.cheaperModal.heading');
  return (
    <BottomSheet
      isVisible={search?.hasTag('cheaperModal') ?? false}
      position="center"
      hideDuration={50}
      backdropColor={modalOverlay}
      label={heading}
      testID="CheaperModal"
    >
      <Card>
        <Heading>{heading}</Heading>
        <Body>
          {formatMessage('planScreen.results.cheaperModal.body', {
            price: getFormattedPrice(cheaperTicketDiff),
          })}
        </Body>
        <Choices>
          <Third>
            <InformationButton
              titleAlign="center"
              title={formatMessage('planScreen.results.cheaperModal.dismiss', {
                price: getFormattedPrice(fullPrice),
              })}
              onPress={keepSingles}
            />
          </Third>
          <TwoThirds>
            <PrimaryButton onPress={buyReturn}>
              {formatMessage('planScreen.results.cheaperModal.purchase', {
                price: getFormattedPrice(fullPrice - cheaperTicketDiff),
              })}
            </PrimaryButton>
          </TwoThirds>
        </Choices>
      </Card>
    </BottomSheet>
  );
};

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.lg,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
  textAlign: 'center',
}));

const Body = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

const Choices = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Third = styled.View({ flex: 1, alignItems: 'center' });

const TwoThirds = styled.View({ flex: 2 });
