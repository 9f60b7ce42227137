import { RailcardIcon } from '@/components/layout/RailcardIcon';
import { PageLink } from '@/components/modals/PageLink';
import { useConfig } from '@/config/Config';
import { RailcardTypes } from '@/config/railcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { Arrow } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { BoldTerms, MutedTerms, PriceRow, Terms } from './conditionsLayout';
import DiscountPrice from './DiscountPrice';
import { getPassengers, getTicketPage, hasGroupConditions, type Passenger } from './fareConditions';
import type { DescribedFare } from './fareParameters';
import { getFareRailcards } from './fareRailcards';

const messageIds = {
  Child: 'moreInfoScreen.childAmount',
  Adult: 'moreInfoScreen.adultAmount',
} as const;

const PassengerLine = ({ fare, who }: { fare: DescribedFare; who: Passenger }) => {
  const formatMessage = useFormatMessage();
  const { count, singlePrice, total } = getPassengers(fare, who);
  const page = getTicketPage(fare, who);
  return count > 0 ? (
    <>
      <PriceRow>
        <Terms>
          {formatMessage(messageIds[who], {
            amount: count,
            isSingle: count === 1,
            singlePrice: getFormattedPrice(singlePrice),
          })}
        </Terms>
        <Terms>{getFormattedPrice(total)}</Terms>
      </PriceRow>
      {page && (
        <PageLink
          label={formatMessage('moreInfoScreen.details')}
          url={page}
          destination={formatMessage('moreInfoScreen.details.sr.hintDestination')}
        />
      )}
    </>
  ) : null;
};

const Discount = ({ fare }: { fare: DescribedFare }) => {
  const formatMessage = useFormatMessage();
  const { groupSaveCalendarUrl } = useConfig();
  const { discountName, originalTotalPrice, totalPrice, tickets } = fare;
  const [railcard] = getFareRailcards(tickets);
  const name = [railcard?.name, discountName].filter(Boolean).join(', ');

  if (railcard && hasGroupConditions(fare)) {
    return (
      <>
        <Named>
          <RailcardIcon railcard={{ label: RailcardTypes._MULTI_ICON }} width={18} />
          <Terms>{name}</Terms>
        </Named>
        <MutedTerms>{formatMessage('moreInfoScreen.groupSaveSubtitle')}</MutedTerms>
        <PageLink
          label={formatMessage('moreInfoScreen.groupSaveLink')}
          url={groupSaveCalendarUrl}
          destination={formatMessage('moreInfoScreen.groupSaveLink.sr.hintDestination')}
        />
      </>
    );
  }
  return name ? (
    <>
      <PriceRow>
        <Named>
          {railcard && <RailcardIcon railcard={{ label: railcard.name }} width={20} />}
          <Terms>{name}</Terms>
        </Named>
        <DiscountPrice
          {...{ originalTotalPrice, totalPrice, tickets }}
          isDisabled
          isRailCardIcon={false}
          isLabelHidden
          containerStyles={{ marginTop: 0 }}
        />
      </PriceRow>
      {railcard && <BoldTerms>{formatMessage('moreInfoScreen.bringRailcard')}</BoldTerms>}
    </>
  ) : null;
};

interface FareMoreInfoDetailsProps {
  fare: DescribedFare;
  /** Leaves out the passengers, who are already listed for the outward journey. */
  isReturnJourney?: boolean;
}

export const FareMoreInfoDetails = ({
  fare,
  isReturnJourney = false,
}: FareMoreInfoDetailsProps) => (
  <Block>
    <RouteLine>
      <BoldTerms>{fare.origin?.name}</BoldTerms>
      <Mirrored width={15} height={15} />
      <BoldTerms>{fare.destination?.name}</BoldTerms>
    </RouteLine>
    {Boolean(fare.route?.description) && <MutedTerms>{fare.route?.description}</MutedTerms>}
    {!isReturnJourney && (
      <>
        <PassengerLine fare={fare} who="Child" />
        <PassengerLine fare={fare} who="Adult" />
      </>
    )}
    <Discount fare={fare} />
  </Block>
);

const Block = styled.View(({ theme }) => ({ gap: theme.margins.xs1 }));

const RouteLine = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: theme.margins.xs1,
}));

const Mirrored = styled(Arrow)({ transform: [{ scaleX: -1 }] });

const Named = styled.View(({ theme }) => ({
  flexShrink: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs1,
}));
