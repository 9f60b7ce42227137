/*
 * Maps each section name of the theme to a function that returns the section, and hands the map to
 * `madeWhenRead`. The functions matter: with plain values, every property on the right would be
 * read as soon as this module loads. A new section therefore needs its own function here, under
 * the name that components and `defaultDarkTheme` use for it.
 */
import { ColorSchemas } from '@/config/appearance';
import { madeWhenRead } from './madeWhenRead';
import { components } from './sections/components';
import { customerScreens } from './sections/customerScreens';
import * as scales from './sections/scales';
import { semantic } from './sections/semantic';
import { travelScreens } from './sections/travelScreens';

/**
 * The light theme of all tenants. Where a tenant's colour belongs, it holds the name of that
 * colour. Each section is only built when a component first reads it, which keeps the start fast.
 */
export const defaultTheme = madeWhenRead({
  // The one entry that is a plain value and not a section. `defaultDarkTheme` sets it to DARK, and
  // `Logo` and `ThemeImage` choose their pictures by it.
  colorSchema: () => ColorSchemas.LIGHT,
  // `getTextColorBySeverity` looks up `primary`, `positive`, `notice` and `negative` in the `text`
  // part, so these names must stay.
  semantic: () => semantic,
  // `applyColourPalette` recognises this section, the next four and `shadow` by name and leaves
  // their texts alone. If one is renamed, its list there must change too, or a text that equals a
  // brand colour's name would be replaced.
  margins: () => scales.margins,
  paddings: () => scales.paddings,
  spacing: () => scales.spacing,
  radius: () => scales.radius,
  fontSizes: () => scales.fontSizes,
  // Holds the width and height that `Logo` uses when its caller gives none.
  logo: () => scales.logo,
  navigation: () => scales.navigation,
  bottomNavigation: () => scales.bottomNavigation,
  shadow: () => scales.shadow,

  badge: () => components.badge,
  colors: () => components.colors,
  background: () => components.background,
  border: () => components.border,
  buttons: () => components.buttons,
  modals: () => components.modals,
  forms: () => components.forms,
  messagesScreen: () => components.messagesScreen,
  stationsAutocomplete: () => components.stationsAutocomplete,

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
  // Separate from `ticketsScreen`: the dark overrides name only that one, so a dark value added
  // there does not reach this section.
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
