import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import type { RegularJourneyParameters } from '../oneClickParameters';

/** Adds a journey, or changes `journeyToEdit`. */
export const openRegularJourneyForm = (params: RegularJourneyParameters[typeof Routes.OCDR_DAYS]) =>
  navigate(Routes.OCDR_JOURNEY_NAVIGATION, { screen: Routes.OCDR_DAYS, params });
