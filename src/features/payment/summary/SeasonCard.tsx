import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { describeOrderedFare } from '@/features/results/fares/describeOrderedFare';
import { Pill, PillText } from '@/features/results/season/seasonElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { FareOrder } from '@/model/order/FareOrder';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { MoreInfoRow, PassengersRow } from './fareRows';
import { JourneyCard } from './JourneyCard';
import { SpokenBlock, SummaryLine, SummaryText } from './summaryElements';

interface SeasonCardProps {
  fare: FareOrder;
  isCheapest?: boolean;
}

/** A season or flexi ticket in the order. */
export const SeasonCard = ({ fare, isCheapest }: SeasonCardProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  const classColours = useTheme().semantic.background.badge.class;
  const origin = fare.origin?.name;
  const destination = fare.destination?.name;
  const to = formatMessage('planScreen.results.season.to');
  const ticketType = fare.ticketTypeCode?.name;
  const isFirstClass = fare.isFirstClass();
  const route = fare.routeCode?.description;

  const openDetails = () => {
    const { returnValidity, ...described } = describeOrderedFare(fare);
    navigation.navigate(Routes.FARE_MORE_INFO, {
      fare: described,
      overallPrice: fare.getTotalPrice(),
    });
  };

  return (
    <>
      <SpokenBlock label={`${origin} ${to.trim()} ${destination}`} isBesideBadge={isCheapest}>
        <SummaryText $isStrong>{origin}</SummaryText>
        <SummaryText>
          {to}
          <SummaryText $isStrong>{destination}</SummaryText>
        </SummaryText>
      </SpokenBlock>
      <SpokenBlock
        label={formatMessage('planScreen.results.season.ticket.sr', { ticketType, isFirstClass })}
      >
        <Ticket>
          <SummaryText $isStrong>{ticketType}</SummaryText>
          <Pill $color={classColours[isFirstClass ? 'first' : 'standard']}>
            <PillText>
              {formatMessage(`planScreen.results.season.class.${isFirstClass ? '1st' : 'std'}`)}
            </PillText>
          </Pill>
        </Ticket>
      </SpokenBlock>
      <JourneyCard fare={fare} showLabels={fare.isReturn()} />
      <SummaryLine />
      <PassengersRow fare={fare} isSeason />
      <SummaryLine />
      <MoreInfoRow infoValue={route} onPress={openDetails}>
        <SummaryText>{route}</SummaryText>
      </MoreInfoRow>
    </>
  );
};

const Ticket = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));
