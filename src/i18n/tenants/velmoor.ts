/*
 * Lists one tenant's texts as dictionaries, its own entries ahead of the tables that `hvlTables`
 * returns for the brand name.
 */
import type { Dictionary } from '../dictionary';
import { hvlTables } from './hvl';

export const tables: readonly Dictionary[] = [
  {
    'drc.presentation.issuedWay': 'VELMOOR',
    'addCommonJourneyModal.velmoorCheckbox.label': 'Only show Velmoor trains',
    'addCommonJourneyModal.velmoorCheckbox.subLabel':
      'Only applicable for routes with Velmoor services',
    'commonJourneyItem.vm': 'Velmoor services only',
  },
  ...hvlTables('Velmoor', 'velmoorOnly'),
];
