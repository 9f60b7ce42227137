/*
 * Lists the text tables of the Orvane tenant: its own checkbox, smartcard and journey texts first,
 * then those it shares with its group through hvlTables.
 */
import type { Dictionary } from '../dictionary';
import { hvlTables } from './hvl';

/**
 * The checkbox ids are case-sensitive and have a capital O, unlike 'fennavarCheckbox' in the
 * sister table. The flag 'orvaneOnly' takes the place of 'kelvoraOnly' in the shared journey text.
 */
export const tables: readonly Dictionary[] = [
  {
    'drc.presentation.issuedWay': 'ORVANE',
    'addCommonJourneyModal.OrvaneCheckbox.label': 'Only show Orvane trains',
    'addCommonJourneyModal.OrvaneCheckbox.subLabel':
      'Only applicable for routes with Orvane services',
    'commonJourneyItem.ov': 'Orvane services only',
    'ticketsScreen.main.cta.button': 'Get the Vexo Smartcard',
    'ticketsScreen.main.cta.text':
      'The Vexo Smartcard is our contactless smartcard which means you can buy and download your tickets at home and fast-track through the station.',
  },
  ...hvlTables('Orvane', 'orvaneOnly'),
];
