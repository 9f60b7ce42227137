import { Config } from '@/config/Config';
import type { CommonJourney } from './CommonJourney';

const { appTenant } = Config;

export const describeForAnalytics = (journey: CommonJourney) => ({
  origin: journey.from.name,
  destination: journey.to.name,
  via_or_avoid: Boolean(journey.via?.name),
  show_direct_only: journey.directOnly,
  show_toc_trains: appTenant !== 'quindle' && Boolean(journey[`${appTenant}Only`]),
});
