/*
 * Lays out the explanation of a carbon saving, from the headline down to the sources. Nothing is
 * calculated here: the route parameters are the figures that the pressed link gave to `navigate`,
 * and they are spread into the comparison and the carousel. The numbers therefore match the
 * journey the user came from, and the screen cannot be opened without parameters.
 */
import type { RouteProp } from '@react-navigation/native';
import { Screen } from '@/components/layout/Screen';
import { BodyText, SmallText } from '@/components/text/presets';
import { CarbonUrls } from '@/config/carbon';
import type { Routes } from '@/config/routes';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { CarbonCarousel } from './CarbonCarousel';
import { CarbonComparison } from './CarbonComparison';
import { CarbonInfo } from './CarbonInfo';
import { CarbonLink } from './CarbonLink';

interface PlanCarbonInfoProps {
  route: RouteProp<PlanParameters, typeof Routes.PLAN_CARBON_INFO>;
}

/** Explains how the carbon saving of a journey is worked out. */
export const PlanCarbonInfo = ({ route: { params } }: PlanCarbonInfoProps) => {
  const formatMessage = useFormatMessage();

  // The headline gets no trips, so its own figures are empty and the override supplies the number.
  // It is left without `hasLink`, since the link would lead to this same screen.
  return (
    <Screen
      title={formatMessage('planScreen.carbonInfo.title')}
      titleSRLabel={formatMessage('planScreen.carbonInfo.title.sr')}
      gap="md"
    >
      <CarbonInfo overrideSavedCO2e={params.savedCO2e} />
      <BodyText>{formatMessage('planScreen.carbonInfo.description')}</BodyText>
      <CarbonComparison {...params} />
      <BodyText>
        {formatMessage('planScreen.carbonInfo.description.2', { co2: params.savedCO2e })}
      </BodyText>
      <CarbonCarousel {...params} />
      <RunningText>
        <SmallText>{formatMessage('planScreen.carbonInfo.description.3')}</SmallText>
        <CarbonLink
          url={CarbonUrls.CARBON_CALCULATOR}
          title={formatMessage('planScreen.carbonInfo.link.1')}
          destination={formatMessage('planScreen.carbonInfo.link.1.sr.hintDestination')}
        />
        <SmallText>{formatMessage('planScreen.carbonInfo.description.4')}</SmallText>
        <CarbonLink
          url={CarbonUrls.CARBON_FOOTPRINT}
          title={formatMessage('planScreen.carbonInfo.link.2')}
          destination={formatMessage('planScreen.carbonInfo.link.2.sr.hintDestination')}
        />
        <SmallText>{formatMessage('planScreen.carbonInfo.description.5')}</SmallText>
      </RunningText>
    </Screen>
  );
};

/**
 * Texts and links are separate items in a wrapping row, so they read on like one passage; an item
 * that does not fit beside the previous one starts a new line.
 */
const RunningText = styled.View({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' });
