/*
 * Builds the text tables for a tenant of the Harvale group from its brand name and journey flag.
 * Fixed group texts come first, then shared texts reworded for the flag and for "Assisted Travel",
 * then the tables from otherBrandTables. Reworded texts are getters that read the shared table on
 * access, but the fixed ones are built when hvlTables runs, which is while a tenant module loads,
 * so the Config addresses must be set by then. 'drClaim.journeyManualInput.servicePresentError' is
 * in both the fixed table and the brand rewording with different words, so the order of the tables
 * matters.
 */
import { Config } from '@/config/Config';
import type { Dictionary } from '../dictionary';
import { otherBrandTables, reword } from './brand';

/** Shared texts that mention "Passenger Assist", which the group's tenants call by another name. */
const idsNamingAssistance = [
  'assistRequestScreen.deleteModal.text',
  'assistRequestScreen.deleteModal.text.sr',
  'assistRequestScreen.screenHeading',
  'assistRequestScreen.screenTitle',
  'assistRequestsScreen.screenTitle',
  'assistedTravel.yourRequest',
  'assistedTravelScreen.advertising',
  'assistedTravelScreen.book',
  'assistedTravelScreen.book.sr',
  'assistedTravelScreen.changeInfo',
  'assistedTravelScreen.title',
  'confirmationScreen.submitButton.label.sr',
  'contactPreferencesForm.railRegulatorInformation',
  'createProfileScreen.subheading',
  'editAssistRequestScreen.heading',
  'helplinesScreen.instruction',
  'menuScreen.assistButton.text',
  'passengerAssist.booking.error.text',
  'passengerAssist.profile.customProfile.title',
  'passengerAssist.profile.errors.completeCustomProfile',
  'passengerAssist.profile.info.tooManyPassengers',
  'passengerAssist.title',
  'requestSubmittedScreen.screenHeading',
  'requestSubmittedScreen.screenTitle',
  'reuseProfileScreen.heading',
  'stationDetailsScreen.tab.accessibility.assistedTravel',
  'stationDetailsScreen.tab.accessibility.stationAssist',
  'stepFreeModal.assistDescription',
  'stepFreeModal.passengerAssistFrom',
] as const;

/**
 * One wording for two ids, the checkbox at registration and the title in the preferences, so that
 * a customer meets the same description in both places. It does not contain the brand, so it can
 * be built once for all tenants of the group.
 */
const promotions = 'Days out inspiration and exclusive promotions';

/**
 * The texts that the group's tenants share; `flag` is the label of common journeys with their own
 * trains.
 */
export const hvlTables = (brand: string, flag: string): readonly Dictionary[] => [
  {
    'screens.register3.checkbox.productsAndPromotions': promotions,
    'preferences.promotionsPruductsServices.title': promotions,
    'drClaim.ticketPaperSeasonManualInput.form.types.week': 'Weekly',
    'menuScreen.smartSection.title.text': 'The Vexo Smartcard',
    'customerServiceScreen.postalAddress':
      'Customer Relations\nHarvale Lines\nFreepost HVL CUSTOMER RELATIONS\nUnited Kingdom',

    'drClaim.journeyManualInput.servicePresentError':
      'Your journey does not include any Harvale Lines (HVL) services. Please include at least 1 leg on a HVL service (Orvane; Velmoor; Fennavar; Pemberlo Trains).',
    'drClaim.drClaim.delayReasonDetails.abandonedJourney.blocked': `This portal is only for standard Delay Repay claims. If you abandoned your journey, please visit our <a href="${Config.refundUrl}">page</a> to request a refund online.`,
    'drClaim.drClaim.delayReasonDetails.other.blocked': `This portal is only for ordinary Delay Repay claims. If your circumstances are unusual, or you need a written answer, please use our contact us form <a href="${Config.contactUsFormUrl}">here</a> instead.`,

    'oneClickDR.setup.compensation.option.charity.railway-children.subtitle':
      'Your donation helps to keep children safe who are alone and at risk on and around the railway.',
    'oneClickDR.setup.compensation.option.charity.samaritans.subtitle':
      'Your donation helps Samaritans to be there, day and night, for anyone who needs to talk.',
    'oneClickDR.setup.compensation.option.charity.nhs.title': 'NHS Charities',
    'oneClickDR.setup.compensation.option.charity.nhs.subtitle':
      'Your donation supports the staff, volunteers and patients of the NHS.',
    'oneClickDR.setup.compensation.option.charity.dec.title': 'DEC',
    'oneClickDR.setup.compensation.option.charity.dec.subtitle':
      'Your donation helps people whose lives have been torn apart by a disaster overseas.',
  },
  reword(['editCommonJourneysScreen.journey.sr'], (text) =>
    text.replaceAll('kelvoraOnly', flag).replaceAll('Kelvora', brand),
  ),
  reword(idsNamingAssistance, (text) =>
    text
      .replace(/\bPassenger Assist\b/g, 'Assisted Travel')
      .replace(/\bpassenger assist\b/g, 'assisted travel'),
  ),
  ...otherBrandTables(brand),
];
