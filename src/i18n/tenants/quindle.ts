/*
 * Lists one tenant's texts as dictionaries, with its own wording in front of the tables that
 * `otherBrandTables` returns for the brand name. Most entries are plain strings, but the
 * assistance texts take their numbers from `Config`. Those template strings are evaluated once,
 * when the module loads, so a later change to `Config` does not reach them.
 */
import { Config } from '@/config/Config';
import type { Dictionary } from '../dictionary';
import { otherBrandTables } from './brand';

/**
 * The part of an `api.error.` key after the prefix is the error code that `useFailureText` looks
 * up, so renaming such a key cuts the text off from its code. That hook also passes a `phone`
 * value, which the text for a locked account leaves unused because it sends people to the menu.
 * The assistance entries ending in a blank, such as "Through the ", need that blank to stay apart
 * from whatever is joined on after them.
 */
export const tables: readonly Dictionary[] = [
  {
    'drc.presentation.issuedWay': 'QUINDLE',

    // Quindle answers neither calls nor e-mails.
    'customerServiceScreen.subtitle': 'You can contact us online or on social media.',
    'api.error.login-account-locked':
      'Your account has been locked. Please contact us, and we will be able to help: look under Contact Us in the menu.',
    'forms.uploads.contact':
      'Please contact us about another way: look under Contact Us in the menu.',

    // Quindle has no Qorbs and no stations of its own.
    'welcomeScreen.carousel.slide-digital-railcard.description':
      'Save 33% on tickets with a Digital Railcard',
    'welcomeScreen.carousel.slide-tickets.description': 'Buy and store Day Tickets on your phone',
    'faultStationScreen.noStations': "We couldn't find any stations.",
    'customerServiceScreen.onlineForm': 'Visit our website',
    'customerServiceScreen.sr.onlineForm': 'Visit our website',
    'stationDetailsScreen.tab.accessibility.assistedTravel': 'Passenger Assist',
    'account.deleteAccount.modal.content0':
      'Without an account, buying tickets, claiming Delay Repay and asking for refunds will take longer, and you will not receive our offers and updates.',
    'menuScreen.settings.pushNotifications.content':
      'Please enable push notifications when using journey alerts.',

    'addCommonJourneyModal.quindleCheckbox.label': 'Only show Quindle trains',
    'addCommonJourneyModal.quindleCheckbox.subLabel':
      'Only applicable for routes with Quindle services',

    // How to book assistance
    'stepFreeModal.quindle.assistanceInfo':
      'If you require assistance on your journey you can book Passenger Assist:',
    'stepFreeModal.quindle.passengerAssistApp': 'Through the ',
    'stepFreeModal.quindle.appLink': 'Passenger Assistance app',
    'stepFreeModal.quindle.passengerAssistWebsite': 'Via the ',
    'stepFreeModal.quindle.websiteLink': 'Passenger Assistance website',
    'stepFreeModal.quindle.phoneNumber': `By calling Freephone ${Config.passengerAssistHelplineNumber} and choosing option 1 to book`,
    'stepFreeModal.quindle.text': `By text message to ${Config.passengerAssistTextNumber}, Monday to Friday from 8am to 6pm`,
    'stepFreeModal.quindle.textphone': `By textphone on ${Config.passengerAssistHelplineTextRelay}`,
  },
  ...otherBrandTables('Quindle'),
];
