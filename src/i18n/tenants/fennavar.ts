import { hvlMessages } from './hvl';

export const messages = {
  ...hvlMessages('Fennavar', 'fennavarOnly'),
  'drc.presentation.issuedWay': 'FENNAVAR',
  'addCommonJourneyModal.fennavarCheckbox.label': 'Only show Fennavar trains',
  'addCommonJourneyModal.fennavarCheckbox.subLabel':
    'Only applicable for routes with Fennavar services',
  'commonJourneyItem.fn': 'Fennavar services only',
};
