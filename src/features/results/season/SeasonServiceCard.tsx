import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import { JPResultsType } from '@/config/seasonTickets';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { General } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { formatValidityDate } from '../fares/fareConditions';
import { SeasonPriceRow } from './SeasonPriceRow';
import type { SeasonTicket } from './SeasonTicket';
import { SeasonCard, SeasonLine, SeasonTitle, Text } from './seasonElements';

interface SeasonServiceCardProps {
  fare: SeasonTicket;
  index: number;
  isFirstClassEnabled: boolean;
  handleAddToBasket: (fare: SeasonTicket, index: number, isFirstClass: boolean) => void;
}

/** A press on the upper part opens the fare's conditions, a press on a price buys it. */
export const SeasonServiceCard = ({
  fare,
  index,
  isFirstClassEnabled,
  handleAddToBasket,
}: SeasonServiceCardProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const { ticketType, origin, destination, route, outwardValidity, ticketToCompareWith } = fare;
  const validFrom = formatValidityDate(outwardValidity?.from);
  const validTo = formatValidityDate(outwardValidity?.until);
  // The back end sends "." for routes without a description.
  const routeInfo = (route?.description?.length ?? 0) > 1 && route?.description;
  const hasPasses =
    ticketType?.name === JPResultsType.FS && (fare.priceComparison?.numberOfTickets ?? 0) > 1;
  const passes = hasPasses && formatMessage('planScreen.results.season.passesText');

  const handleMoreInfo = () =>
    navigation.navigate(Routes.FARE_MORE_INFO, { fare, overallPrice: fare.totalPrice });

  return (
    <SeasonCard>
      <Heading
        role="button"
        aria-label={formatMessage('planScreen.results.seasonServiceCard.ticketType.sr', {
          ticketType: ticketType?.name,
        })}
        onPress={handleMoreInfo}
      >
        <SeasonTitle>{ticketType?.name}</SeasonTitle>
        <General width={26} height={26} />
      </Heading>
      <MainBlock
        role="button"
        aria-label={formatMessage('planScreen.results.seasonServiceCard.mainInfo.sr', {
          origin: origin?.name,
          destination: destination?.name,
          validFrom,
          validTo,
          routeInfo: routeInfo ? `${routeInfo}.` : '',
          flexiInfo: passes
            ? `${passes} ${formatMessage('planScreen.results.season.validForText')}.`
            : '',
        })}
        onPress={handleMoreInfo}
      >
        <Text $isStrong>{origin?.name}</Text>
        <Text>
          {formatMessage('planScreen.results.season.to')}
          <Text $isStrong>{destination?.name}</Text>
        </Text>
        {validFrom !== '' && <Text>Valid from: {validFrom}</Text>}
        {validTo !== '' && <Text>Valid to: {validTo}</Text>}
        {routeInfo && <Text>{routeInfo}</Text>}
        {passes && <Text>{passes}</Text>}
      </MainBlock>
      <SeasonLine />
      <SeasonPriceRow fare={fare} onPress={() => handleAddToBasket(fare, index, false)} />
      {isFirstClassEnabled && ticketToCompareWith && ticketToCompareWith.getPrice() >= 100 && (
        <>
          <SeasonLine />
          <SeasonPriceRow
            fare={ticketToCompareWith}
            onPress={() => handleAddToBasket(fare, index, true)}
          />
        </>
      )}
    </SeasonCard>
  );
};

const Heading = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.sm,
}));

const MainBlock = styled.Pressable(({ theme }) => ({ gap: theme.margins.xxs2 }));
