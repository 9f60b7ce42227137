/*
 * Lists one tenant's texts as dictionaries: its own entries come first, followed by the tables
 * that `hvlTables` returns for the brand name. Entries written here are therefore earlier in the
 * list than the shared ones, an order to keep when adding tables.
 */
import type { Dictionary } from '../dictionary';
import { hvlTables } from './hvl';

export const tables: readonly Dictionary[] = [
  {
    'drc.presentation.issuedWay': 'PEMBERLO',
    'addCommonJourneyModal.pemberloCheckbox.label': 'Only show Pemberlo Trains trains',
    'addCommonJourneyModal.pemberloCheckbox.subLabel':
      'Only applicable for routes with Pemberlo Trains services',
    'commonJourneyItem.pb': 'Pemberlo Trains services only',
    'planScreen.relevantTickets':
      'This app only sells tickets that are valid on Pemberlo Trains, so it is not impartial. Other fares may be available elsewhere.',
    'welcomeScreen.carousel.slide-tickets.description': 'Buy and store eTickets on your phone',
    'welcomeScreen.carousel.slide-dashboard.description':
      ' A dashboard with the journeys you care about',
  },
  ...hvlTables('Pemberlo Trains', 'pemberloOnly'),
];
