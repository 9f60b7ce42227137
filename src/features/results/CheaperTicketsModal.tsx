/*
 * Shows a dialog driven by the search's state machine: it is open while the machine's state
 * carries the `cheaperModal` tag, and its prices come from the machine's context. Neither button
 * closes it directly. Each sends an event, and the dialog goes once the machine has left the
 * tagged state.
 */
import { useSelector } from '@xstate/react';
import { useContext } from 'react';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Dialog, DialogCard, DialogHeading, DialogText } from '@/components/modals/Dialog';
import { useFontScale } from '@/components/text/useFontScale';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { PointToPointContext } from './search/PointToPointContext';

/** Offers a return ticket that costs less than the two singles chosen. */
export const CheaperTicketsModal = () => {
  const formatMessage = useFormatMessage();
  const { fontScale } = useFontScale();
  const { pointToPointService } = useContext(PointToPointContext);
  // The whole snapshot is selected, since both the tag and the context are needed, so each new
  // snapshot renders this again. Without a service it is undefined, which the defaults below allow
  // for.
  const search = useSelector(pointToPointService, (snapshot) => snapshot);
  // `fullPrice` is the price of keeping the singles and `cheaperTicketDiff` the saving: 3000 and
  // 450 offer the return at 2550.
  const { fullPrice = 0, cheaperTicketDiff = 0, outboundService } = search?.context ?? {};

  const keepSingles = () => pointToPointService?.send({ type: 'DISMISS_CHEAPER_MODAL' });

  // The copy keeps everything about the outward service but its fare, which becomes the cheapest
  // return fare. The object in the machine's context stays as it was.
  const buyReturn = () =>
    pointToPointService?.send({
      type: 'PURCHASE_CHEAPER_TICKET',
      outboundService: { ...outboundService, fare: outboundService?.cheapestReturnFare },
    });

  const heading = formatMessage('planScreen.results.cheaperModal.heading');
  return (
    <Dialog
      isVisible={search?.hasTag('cheaperModal') ?? false}
      hideDuration={50}
      label={heading}
      testID="CheaperModal"
    >
      <DialogCard>
        <DialogHeading>{heading}</DialogHeading>
        <DialogText>
          {formatMessage('planScreen.results.cheaperModal.body', {
            price: getFormattedPrice(cheaperTicketDiff),
          })}
        </DialogText>
        <Choices>
          <Third $fontScale={fontScale}>
            <InformationButton
              titleAlign="center"
              title={formatMessage('planScreen.results.cheaperModal.dismiss', {
                price: getFormattedPrice(fullPrice),
              })}
              onPress={keepSingles}
            />
          </Third>
          <TwoThirds $fontScale={fontScale}>
            <PrimaryButton onPress={buyReturn}>
              {formatMessage('planScreen.results.cheaperModal.purchase', {
                price: getFormattedPrice(fullPrice - cheaperTicketDiff),
              })}
            </PrimaryButton>
          </TwoThirds>
        </Choices>
      </DialogCard>
    </Dialog>
  );
};

/** The buttons wrap with large text or on a narrow phone. */
const Choices = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/**
 * The two buttons share the row 1 to 2, but neither shrinks below its minimum width. At a font
 * scale of 1.5 the minimums are 157.5 and 195, and a row too narrow for both and the gap puts the
 * second button on a line of its own.
 */
const Third = styled.View<{ $fontScale: number }>(({ $fontScale }) => ({
  flex: 1,
  minWidth: 105 * $fontScale,
  alignItems: 'center',
}));

const TwoThirds = styled.View<{ $fontScale: number }>(({ $fontScale }) => ({
  flex: 2,
  minWidth: 130 * $fontScale,
}));
