/**
 * Holds the texts needed around the start of the app and its frame: tracking consent, maintenance
 * and update notices, the bottom navigation, and the welcome screen. The shared wording names no
 * brand; for example, ownBrandMessages in brand.ts supplies its own 'welcomeScreen.sr.title' with
 * the tenant's name in it. The bottom navigation has two sets of labels for the same five tabs, a
 * short one and a fuller one under sr, so a new tab needs an entry in both.
 */
export const startUpMessages = {
  'appTracking.denyHeader': 'Tracking is switched off',
  'appTracking.denyMessage':
    'You have asked us not to track your activity. You can change this at any time in your device settings.',
  'appTracking.button': 'Continue',
  'appTracking.noTrackingHeader': 'Help us improve the app',
  'appTracking.noTrackingMessage':
    'Allow tracking so that we can show you offers and updates that matter to you.',
  'appVersioning.downForMaintainence':
    'Our app is down for maintenance and will be back shortly. Thank you for your patience.',
  'bottomNavigation.sr.tab':
    'Tab: {tabLabel}, {tabIndex} of {tabCount}; {active, select, true{tab is selected} false{tap to activate} other{}}',
  'bottomNavigation.sr.home': 'Home screen',
  'bottomNavigation.sr.plan': 'Plan a journey',
  'bottomNavigation.sr.live': 'Live train updates',
  'bottomNavigation.sr.tickets': 'My tickets',
  'bottomNavigation.sr.menu': 'Menu',
  'bottomNavigation.home': 'Home',
  'bottomNavigation.plan': 'Plan & Buy',
  'bottomNavigation.live': 'Live',
  'bottomNavigation.tickets': 'My Tickets',
  'bottomNavigation.menu': 'Menu',
  'easUpdate.title': 'Installing required updates',
  'forceUpdateScreen.buttonUpdate.update': ' Update',
  'forceUpdateScreen.buttonUpdate.skip': ' Skip',
  'forceUpdateScreen.title': 'We are better than ever',
  'foreground.pushNotificationAlert.actionText': 'View',
  'mixpanel.menuOption': '{optionName} - Menu Option - Clicked',
  'navigation.sr.back': 'Navigate back',
  'navigation.sr.close': 'Close',
  'navigation.sr.closeForm': 'Close form',
  'navigation.sr.dismissContextMenu': 'Close the menu',
  'welcomeScreen.carousel.slide-digital-railcard.description':
    'Save a third on tickets with a Digital Railcard, kept on your phone',
  'welcomeScreen.carousel.slide-digital-railcard.description.quindle':
    'Save a third on most tickets with a Digital Railcard',
  'welcomeScreen.carousel.slide-tickets.description':
    'Buy and store your tickets on your phone or smartcard',
  'welcomeScreen.carousel.slide-dashboard.description':
    'A dashboard with the journeys you care about',
  'welcomeScreen.carousel.slide-claim.description': 'Claim Delay Repay when your train is late',
  'welcomeScreen.login': 'Log in',
  'welcomeScreen.register': 'Register',
  'welcomeScreen.continue': 'Continue without logging in',
  'welcomeScreen.sr.continue': 'Tap to continue without logging in',
  'welcomeScreen.sr.title': 'Welcome to the app.',
  'whatsNewModal.close.sr': "Close what's new",
};
