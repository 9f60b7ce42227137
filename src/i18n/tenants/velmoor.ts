import { hvlMessages } from './hvl';

export const messages = {
  ...hvlMessages('Velmoor', 'velmoorOnly'),
  'drc.presentation.issuedWay': 'VELMOOR',
  'addCommonJourneyModal.velmoorCheckbox.label': 'Only show Velmoor trains',
  'addCommonJourneyModal.velmoorCheckbox.subLabel':
    'Only applicable for routes with Velmoor services',
  'commonJourneyItem.vm': 'Velmoor services only',
};
