import type { Dictionary } from '../dictionary';
import { type BaseId, baseMessages } from '../messages/base';

/**
 * Changes the shared texts of some ids. Each is only read when it is needed, so that a start does
 * not load all tables.
 */
export const reword = <Id extends BaseId>(
  ids: readonly Id[],
  change: (text: string) => string,
): Readonly<Record<Id, string>> =>
  Object.defineProperties(
    {} as Record<Id, string>,
    Object.fromEntries(
      ids.map((id) => [
        id,
        { get: () => change(baseMessages[id]), enumerable: true, configurable: true },
      ]),
    ),
  );

/** Texts that name the brand for every tenant, while the shared ones name none. */
export const ownBrandMessages = (brand: string): Dictionary => ({
  'welcomeScreen.sr.title': `Welcome to the ${brand} app`,
  'homeScreen.sr.welcome': `Welcome to the ${brand} app`,
  'homeScreen.widgets.routes.title': `${brand} updates`,
  'homeScreen.widgets.routes.sr.title': `${brand} updates. The current status of the routes you have pinned to your dashboard`,
  'configureHomeScreen.widget.routes.label': `${brand} updates`,
  'screens.login.sr.title': `Log into your ${brand} account`,
  'screens.register3.checkbox.promotions': `${brand} promotions, rewards and offers`,
});

const idsNamingTheBrand = [
  'addCommonJourneyModal.brandCheckbox.label',
  'addCommonJourneyModal.brandCheckbox.subLabel',
  'customerServiceScreen.subtitle',
  'drClaim.journeyManualInput.servicePresentError',
  'drc.faq.footer',
  'drc.faq.item_0.content',
  'drc.faq.item_1.content',
  'drc.faq.item_2.content',
  'drc.noDRCPromo.content',
  'drc.noDRCPromo.link',
  'drc.orderConfirmation.section',
  'drc.ordering.content1',
  'drc.ordering.footerText',
  'faultStationScreen.differentOperator',
  'feedback.alert.title',
  'feedbackModal.title',
  'planScreen.paymentConfirmation.subheading.1',
  'prioritySeatCardScreen.contactPreferences.question.2',
  'qorbs.ticketItem.suspended.content_2',
  'tickets.details.info_6',
] as const;

/** The texts that all tenants but Kelvora change to name their own brand. */
export const otherBrandTables = (brand: string): readonly Dictionary[] => [
  {
    'screens.register3.dataInfo': `We will not pass on your personal information to any organisation outside of ${brand}.`,
  },
  ownBrandMessages(brand),
  reword(idsNamingTheBrand, (text) => text.replaceAll('Kelvora', brand)),
];
