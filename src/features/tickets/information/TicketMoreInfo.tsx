import { Screen } from '@/components/layout/Screen';
import {
  BoldTerms,
  MutedTerms,
  PriceRow,
  Section,
  Terms,
} from '@/features/results/fares/conditionsLayout';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { getFormattedPrice } from '@/model/price';
import { styled } from '@/theme/styled';
import { TicketMoreInfoDetails } from './TicketMoreInfoDetails';

export type TicketMoreInfoParameters = {
  fare: FareOrder;
  /** Described as the journey back. */
  returnFare?: FareOrder;
};

interface TicketMoreInfoProps {
  route: { params: TicketMoreInfoParameters };
}

/** What a bought fare is, and when and by whom it can be used. */
export const TicketMoreInfo = ({ route }: TicketMoreInfoProps) => {
  const { fare, returnFare } = route.params;
  const formatMessage = useFormatMessage();
  const className = formatMessage(
    fare.isFirstClass() ? 'moreInfoScreen.firstClass' : 'moreInfoScreen.standard',
  );
  const typeName = fare.ticketTypeCode?.name ?? '';
  const description = formatMessage(
    asMessageId(`tickettype.${fare.getTicketTypeCode()}`),
    undefined,
    '',
  );
  const outward = fare.outwardJourney?.validFrom?.formatLongDate();
  const back = fare.returnJourney?.validFrom?.formatLongDate();
  const backUntil = fare.returnJourney?.validTo?.formatLongDate();
  const backRange = back && backUntil && `${back} - ${backUntil}`;

  return (
    <Screen
      title={formatMessage('moreInfoScreen.title')}
      titleSRLabel={formatMessage('moreInfoScreen.title.sr')}
    >
      <Panel>
        <PriceRow>
          <Name>{fare.isSeason() ? typeName : `${className}${typeName}`}</Name>
          <Name>{getFormattedPrice(fare.getTotalPrice())}</Name>
        </PriceRow>
        {description !== '' && <Terms>{description}</Terms>}
        <TicketMoreInfoDetails fare={fare} />
        {returnFare && <TicketMoreInfoDetails fare={returnFare} isReturnJourney />}
        <Section>
          <BoldTerms>{formatMessage('moreInfoScreen.validDatesTitle')}</BoldTerms>
          {outward && (
            <PriceRow>
              <Terms>{formatMessage('moreInfoScreen.outbound')}</Terms>
              <MutedTerms>{outward}</MutedTerms>
            </PriceRow>
          )}
          {back && (
            <PriceRow>
              <Terms>{formatMessage('moreInfoScreen.return')}</Terms>
              <MutedTerms>{fare.isOpenReturn() ? backRange : back}</MutedTerms>
            </PriceRow>
          )}
        </Section>
        {fare.isAdvance() && <Terms>{formatMessage('moreInfoScreen.advancedFareText')}</Terms>}
      </Panel>
    </Screen>
  );
};

const Panel = styled.View(({ theme }) => ({
  gap: theme.margins.sm2,
  padding: theme.paddings.md,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Name = styled(BoldTerms)(({ theme }) => ({ fontSize: theme.fontSizes.md1 }));
