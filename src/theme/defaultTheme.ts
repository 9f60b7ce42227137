import { ColorSchemas } from '@/config/appearance';
import { madeWhenRead } from './madeWhenRead';
import { customerScreens } from './sections/customerScreens';
import { elements } from './sections/elements';
import * as scales from './sections/scales';
import { semantic } from './sections/semantic';
import { travelScreens } from './sections/travelScreens';

/**
 * The light theme of all tenants, with the names of brand colours where a tenant's own belong.
 * Sections stand in a few files, each of which runs when a screen first reads one of its sections.
 */
export const defaultTheme = madeWhenRead({
  colorSchema: () => ColorSchemas.LIGHT,
  semantic: () => semantic,
  margins: () => scales.margins,
  paddings: () => scales.paddings,
  spacing: () => scales.spacing,
  radius: () => scales.radius,
  fontSizes: () => scales.fontSizes,
  logo: () => scales.logo,
  navigation: () => scales.navigation,
  bottomNavigation: () => scales.bottomNavigation,
  shadow: () => scales.shadow,

  badge: () => elements.badge,
  colors: () => elements.colors,
  background: () => elements.background,
  border: () => elements.border,
  buttons: () => elements.buttons,
  modals: () => elements.modals,
  forms: () => elements.forms,
  messagesScreen: () => elements.messagesScreen,
  stationsAutocomplete: () => elements.stationsAutocomplete,

  planScreen: () => travelScreens.planScreen,
  stationScreen: () => travelScreens.stationScreen,
  liveDeparturesArrivals: () => travelScreens.liveDeparturesArrivals,
  commonJourneys: () => travelScreens.commonJourneys,
  journeyAlert: () => travelScreens.journeyAlert,
  moreInfoScreen: () => travelScreens.moreInfoScreen,
  bestFareFinder: () => travelScreens.bestFareFinder,
  assistedTravel: () => travelScreens.assistedTravel,
  passengerAssist: () => travelScreens.passengerAssist,
  disabilityCardSchemesScreen: () => travelScreens.disabilityCardSchemesScreen,

  menuScreen: () => customerScreens.menuScreen,
  tickets: () => customerScreens.tickets,
  ticketsScreen: () => customerScreens.ticketsScreen,
  digitalRailCards: () => customerScreens.digitalRailCards,
  refunds: () => customerScreens.refunds,
  nativeDRScreen: () => customerScreens.nativeDRScreen,
  faultReporting: () => customerScreens.faultReporting,
  googlePay: () => customerScreens.googlePay,
  forceUpdateScreen: () => customerScreens.forceUpdateScreen,
});

export default defaultTheme;
