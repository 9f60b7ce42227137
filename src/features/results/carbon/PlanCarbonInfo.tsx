import type { RouteProp } from '@react-navigation/native';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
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

  return (
    <Screen
      title={formatMessage('planScreen.carbonInfo.title')}
      titleSRLabel={formatMessage('planScreen.carbonInfo.title.sr')}
      gap="md"
    >
      <CarbonInfo overrideSavedCO2e={params.savedCO2e} />
      <Text>{formatMessage('planScreen.carbonInfo.description')}</Text>
      <CarbonComparison {...params} />
      <Text>{formatMessage('planScreen.carbonInfo.description.2', { co2: params.savedCO2e })}</Text>
      <CarbonCarousel {...params} />
      <RunningText>
        <Source>{formatMessage('planScreen.carbonInfo.description.3')}</Source>
        <CarbonLink
          url={CarbonUrls.CARBON_CALCULATOR}
          title={formatMessage('planScreen.carbonInfo.link.1')}
          destination={formatMessage('planScreen.carbonInfo.link.1.sr.hintDestination')}
        />
        <Source>{formatMessage('planScreen.carbonInfo.description.4')}</Source>
        <CarbonLink
          url={CarbonUrls.CARBON_FOOTPRINT}
          title={formatMessage('planScreen.carbonInfo.link.2')}
          destination={formatMessage('planScreen.carbonInfo.link.2.sr.hintDestination')}
        />
        <Source>{formatMessage('planScreen.carbonInfo.description.5')}</Source>
      </RunningText>
    </Screen>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Source = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));

const RunningText = styled.View({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' });
