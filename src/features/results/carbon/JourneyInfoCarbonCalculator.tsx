/*
 * Works out the carbon saving of a planned fare and shows it as a link. The navigation object is
 * passed along because the display needs it to open the explaining screen.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { PlanParameters } from '@/features/planner/planParameters';
import type { Fare } from '@/model/journeyPlan/Fare';
import { CarbonInfoRender } from './CarbonInfoRender';
import { calculateFareCarbon } from './carbonFigures';

/** The carbon saving of a fare that has not been ordered yet. */
export const JourneyInfoCarbonCalculator = ({ fare }: { fare: Fare }) => {
  const navigation = useNavigation<NavigationProp<PlanParameters>>();
  // Kept until another `fare` object arrives; a change inside the same object would not be
  // noticed.
  const figures = useMemo(() => calculateFareCarbon(fare), [fare]);
  return <CarbonInfoRender {...figures} navigation={navigation} hasLink hasMarginTop />;
};
