import type { IconName } from '@/theme/icons/icons';
import { getLegMode, getServiceIcon } from './serviceIcon';

type Case = [mode: string | undefined, operator: string | undefined, legs: number, icon: IconName];

test.each<Case>([
  ['TRAIN', 'KV', 1, 'RailKelvora'],
  ['Train', 'KV', 1, 'RailKelvora'],
  ['Train', 'XR', 1, 'Tfl'],
  ['Train', '*C', 1, 'LondonTram'],
  // Buses have no operator logo.
  ['ReplacementBus', 'KV', 1, 'BusReplacement'],
  ['REPLACEMENT_BUS', 'KV', 2, 'BusDark'],
  ['Bus', 'OV', 1, 'BusYellow'],
  ['SCHEDULED_BUS', 'NT', 1, 'RailNorthern'],
  ['ReplacementBus', 'NT', 2, 'BusDark'],
  ['Train', 'SW', 1, 'RailSouthWestern'],
  ['Ferry', 'SW', 1, 'Ferry'],
  // This operator has no logo.
  ['Train', 'CC', 1, 'RailRed'],
  ['Tram', undefined, 1, 'Tram'],
  ['Metro', undefined, 1, 'Metro'],
  ['Walk', undefined, 1, 'WalkSquare'],
  ['UNDERGROUND', undefined, 1, 'TubeColouredDark'],
  ['Other', undefined, 1, 'Transfer'],
  ['Rickshaw', undefined, 1, 'RailRed'],
  [undefined, undefined, 1, 'RailRed'],
])('mode %s of operator %s in a journey of %i', (mode, operator, legs, icon) => {
  expect(getServiceIcon(mode, operator, legs)).toBe(icon);
});

test('a metro leg with Underground directions counts as Underground', () => {
  const metro = { serviceDetails: { mode: 'Metro' } } as const;
  expect(getLegMode(metro)).toBe('Metro');
  expect(getLegMode({ ...metro, undergroundTravelInformation: [''] })).toBe('UNDERGROUND');
});
