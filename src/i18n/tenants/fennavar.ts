/*
 * Lists the text tables of the Fennavar tenant: its own few texts first, then those it shares with
 * its group through hvlTables.
 */
import type { Dictionary } from '../dictionary';
import { hvlTables } from './hvl';

/**
 * The second argument replaces 'kelvoraOnly' in the shared journey text, so it has to match the
 * flag name used there for Fennavar's own trains.
 */
export const tables: readonly Dictionary[] = [
  {
    'drc.presentation.issuedWay': 'FENNAVAR',
    'addCommonJourneyModal.fennavarCheckbox.label': 'Only show Fennavar trains',
    'addCommonJourneyModal.fennavarCheckbox.subLabel':
      'Only applicable for routes with Fennavar services',
    'commonJourneyItem.fn': 'Fennavar services only',
  },
  ...hvlTables('Fennavar', 'fennavarOnly'),
];
