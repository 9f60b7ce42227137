import { hvlTables } from './hvl';

export const tables = [
  {
    'drc.presentation.issuedWay': 'FENNAVAR',
    'addCommonJourneyModal.fennavarCheckbox.label': 'Only show Fennavar trains',
    'addCommonJourneyModal.fennavarCheckbox.subLabel':
      'Only applicable for routes with Fennavar services',
    'commonJourneyItem.fn': 'Fennavar services only',
  },
  ...hvlTables('Fennavar', 'fennavarOnly'),
] as const;
