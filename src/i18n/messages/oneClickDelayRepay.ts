/**
 * Holds the English texts for the One Click Delay Repay screens: home, sign-up, setup, choice of
 * days and journey entry, each stored under a dotted id. Nothing is computed here except that two
 * ids share one constant. Texts with braces use the placeholder syntax that parseMessage reads, so
 * the caller has to supply values under exactly the names in the braces. Tenant tables may carry
 * the same ids with other words, as hvl.ts does for two of the charity subtitles, so a change here
 * does not reach those tenants' own wording.
 */
const regularJourneys =
  'Tell us about the journeys that you make regularly, and we can match a delay to the service you were travelling on.\n\nYou can add up to 6 journeys a day.\n\nPlease set up your return journeys separately.';

/**
 * The ids are exact, case-sensitive keys, and some hold spaces, a slash or hyphens, as in
 * 'oneClickDR.home.credit/debit card', so they need their quotes. Charity segments such as
 * railway-children or CRUK recur under both home and setup, and hvl.ts repeats some of the full
 * ids, so a rename has to be made in all of these places. For nhs and dec, this table has the home
 * names, while hvl.ts adds the setup titles and subtitles for its tenants.
 */
export const oneClickDelayRepayMessages = {
  'oneClickDR.home.title': 'One Click Delay Repay',
  'oneClickDR.home.title.sr': 'Check settings of One Click Delay Repay and Add Journey',
  'oneClickDR.home.tickHeading': 'You are opted in to One Click Delay Repay',
  'oneClickDR.home.detailsHeading': 'Your regular journeys',
  'oneClickDR.home.tickText.sr':
    'You are opted in to One Click Delay Repay. You will only be notified when we detect that you have been delayed on one of our services.',
  'oneClickDR.home.tickDescription':
    'You will only be notified when we detect that you have been delayed on one of our services.',
  'oneClickDR.home.details': regularJourneys,
  'oneClickDR.home.details.sr': regularJourneys,
  'oneClickDR.home.addJourney': 'Add journey',
  'oneClickDR.home.addJourney.sr': 'Press to add journey for one click delay repay',
  'oneClickDR.home.editCard.sr': '{title}, {details}',
  'oneClickDR.home.editCard.button.sr': 'Press to edit {value}',
  'oneClickDR.home.settingsTitle': 'One Click Delay Repay settings',
  'oneClickDR.home.notificationTitle': 'Notification settings',
  'oneClickDR.home.notificationTitle.sr':
    'Notification settings: You have chosen to receive notifications via {details}, tap here to edit.',
  'oneClickDR.home.repaymentTitle': 'Repayment method',
  'oneClickDR.home.repaymentTitle.sr': 'Repayment settings: {details}, tap here to edit.',
  'oneClickDR.home.address': 'Address',
  'oneClickDR.home.address.sr': 'Address: {details}, tap here to edit',
  'oneClickDR.home.paypal': 'You chose to be reimbursed by PayPal:\n\n{value}',
  'oneClickDR.home.e-vouchers': 'You chose to be reimbursed by eVouchers',
  'oneClickDR.home.credit/debit card': 'Credit / debit card',
  'oneClickDR.home.cashable voucher': 'Cashable voucher',
  'oneClickDR.home.bacs':
    'You chose to receive One Click Delay Repay compensation by BACS:\n\nSort code: {sortCode}\nAccount number: {accountNumber}',
  'oneClickDR.home.rail-charity': 'You chose to donate your reimbursement to {value} charity',
  'oneClickDR.home.footer':
    'If you no longer want to receive One Click Delay Repay claims you can ',
  'oneClickDR.home.footerText.sr':
    'If you no longer want to receive One Click Delay Repay claims you can opt out',
  'oneClickDR.home.appAndEmailOption': 'App and email, {email}',
  'oneClickDR.home.noOptionSelected': 'You do not have any notification preference set.',
  'oneClickDR.home.emailOption': 'Email, {email}',
  'oneClickDR.home.appOption': 'App notifications',
  'oneClickDR.home.footerLink': 'opt out',
  'oneClickDR.home.footerLink.sr': 'Tap to opt out of One Click Delay Repay',
  'oneClickDR.home.charity.option.railway-children': 'Railway Children',
  'oneClickDR.home.charity.option.NAWB': 'NAWB',
  'oneClickDR.home.charity.option.samaritans': 'Samaritans',
  'oneClickDR.home.charity.option.CRUK': 'Cancer Research UK',
  'oneClickDR.home.charity.option.dec': 'DEC',
  'oneClickDR.home.charity.option.nhs': 'NHS Charities',
  'oneClickDR.home.charity.option.mind': 'Mind',
  'oneClickDR.home.charity.option.great-ormond-street':
    "Great Ormond Street Hospital Children's Charity",
  'oneClickDR.home.regularJourneysTitle': 'Your regular journeys',
  'oneClickDR.home.manageButton': 'View and manage journeys',
  'oneClickDR.home.manageButton.sr': 'Tap to view and manage your regular journeys',
  'oneClickDR.regularJourneys.title': 'Regular journeys',
  'oneClickDR.regularJourneys.subtitle':
    'We use your regular journeys to determine which service you have been delayed.\n\nIf you do not keep your journeys updated, we may be unable to create One Click Delay Repay claims when you have been delayed on our services.',
  'oneClickDR.regularJourneys.regularJourneys': 'Your regular journeys',
  'oneClickDR.regularJourneys.to': 'to ',
  'oneClickDR.regularJourneys.savedJourneys': 'Saved journeys:',
  'oneClickDR.regularJourneys.deleteJourney': 'Delete journey',
  'oneClickDR.regularJourneys.editJourney': 'Edit journey',
  'oneClickDR.regularJourneys.limitError':
    'You can set up 50 journeys. Return journeys must be added as individual journeys.\n\nYou have reached the maximum journeys allowed. Please edit or delete your saved regular journeys to be able to add more journeys.',
  'oneClickDR.signUp.title': 'One Click Delay Repay',
  'oneClickDR.signUp.details':
    'If you are delayed by 15 minutes or more on our network, One Click Delay Repay creates your claim for you.\n\nWe send it to you by email or in the app, and you can also find it when you log in. All you need to do is confirm your journey.\n\nIt is available to smartcard customers and to anyone who buys qorbs, eTickets or paper Advance tickets from us.',
  'oneClickDR.signUp.signUp': 'Sign up',
  'oneClickDR.signUp.signUp.sr': 'Press to sign up for one click delay repay',
  'oneClickDR.setup.notificationsPreferences.title':
    'How would you like to receive your One Click Delay Repay claims?',
  'oneClickDR.setup.notificationsPreferences.title.sr':
    'How would you like to receive your One Click Delay Repay claims? Optional',
  'oneClickDR.setup.notificationsPreferences.subtitle': 'Optional',
  'oneClickDR.setup.notificationsPreferences.option.email': 'Email',
  'oneClickDR.setup.notificationsPreferences.option.notifications': '{appName} app notification',
  'oneClickDR.setup.notificationsPreferences.option.emailNotifications':
    'Email and app notification',
  'oneClickDR.setup.notificationsPreferences.option.sr':
    '{optionName} option {isSelected, select, true {selected} false{} other {}}',
  'oneClickDR.setup.next': 'Next',
  'oneClickDR.setup.confirm': 'Confirm',
  'oneClickDR.setup..compensation.title': 'How would you like your compensation paid to you?',
  'oneClickDR.setup..compensation.title.sr':
    'How would you like your compensation paid to you? Select one of the options below',
  'oneClickDR.setup.compensation.subtitle': 'Select one of the options below',
  'oneClickDR.setup.compensation.option.bacs': 'Electronic Bank Transfer',
  'oneClickDR.setup.compensation.option.e-vouchers': 'eVoucher',
  'oneClickDR.setup.compensation.option.paypal': 'PayPal',
  'oneClickDR.setup.compensation.option.sr':
    '{isCharity, select, true {Charity} false{} other {}} {optionName} option {isSelected, select, true {selected} false{} other {}}',
  'oneClickDR.setup.compensation.option.charity.railway-children.title': 'Railway Children',
  'oneClickDR.setup.compensation.option.charity.railway-children.subtitle':
    'Your donation helps to protect children who are alone and at risk on the streets and around stations.',
  'oneClickDR.setup.compensation.option.charity.railway-children.linkText':
    'Find out more about Railway Children',
  'oneClickDR.setup.compensation.option.charity.samaritans.title': 'Samaritans',
  'oneClickDR.setup.compensation.option.charity.samaritans.subtitle':
    'Your donation helps Samaritans volunteers to listen to anyone who is struggling to cope, at any time of the day or night.',
  'oneClickDR.setup.compensation.option.charity.samaritans.linkText':
    'Find out more about Samaritans',
  'oneClickDR.setup.compensation.option.charity.NAWB.title': 'NAWB',
  'oneClickDR.setup.compensation.option.charity.NAWB.subtitle':
    'Your donation goes to the work of this charity.',
  'oneClickDR.setup.compensation.option.charity.NAWB.linkText': 'Find out more about this charity',
  'oneClickDR.setup.compensation.option.charity.CRUK.title': 'Cancer Research UK',
  'oneClickDR.setup.compensation.option.charity.CRUK.subtitle':
    'Your donation helps to fund research into preventing, diagnosing and treating cancer.',
  'oneClickDR.setup.compensation.option.charity.CRUK.linkText':
    'Find out more about Cancer Research UK',
  'oneClickDR.setup.compensation.option.charity.great-ormond-street.title':
    "Great Ormond Street Hospital Children's Charity",
  'oneClickDR.setup.compensation.option.charity.great-ormond-street.subtitle':
    'Your donation helps seriously ill children and their families at Great Ormond Street Hospital.',
  'oneClickDR.setup.compensation.option.charity.great-ormond-street.linkText':
    "Find out more about Great Ormond Street Hospital Children's Charity",
  'oneClickDR.setup.compensation.option.charity.mind.title': 'Mind',
  'oneClickDR.setup.compensation.option.charity.mind.subtitle':
    'Your donation helps people with a mental health problem to get the support and respect that they need.',
  'oneClickDR.days.next': 'Next',
  'oneClickDR.days.title': 'What days do you make this journey?',
  'oneClickDR.days.screenSubheading': 'Select all that apply',
  'oneClickDR.days.weekday': 'Weekday',
  'oneClickDR.days.monday': 'Monday',
  'oneClickDR.days.tuesday': 'Tuesday',
  'oneClickDR.days.wednesday': 'Wednesday',
  'oneClickDR.days.thursday': 'Thursday',
  'oneClickDR.days.friday': 'Friday',
  'oneClickDR.days.saturday': 'Saturday',
  'oneClickDR.days.sunday': 'Sunday',
  'oneClickDR.journeyAlerts.title': 'Disruption alerts',
  'oneClickDR.journeyAlerts.subTitle':
    'Our new service will email you an alert if there is a delay or disruption to your journey.',
  'oneClickDR.journeyAlerts.journeyAlertItem': 'Set up regular journey alert',
  'oneClickDR.journeyAlerts.facilityAlertItem': 'Include station facility alerts',
  'oneClickDR.journey.title': 'Please enter your journey details',
  'oneClickDR.journey.subtitle': 'Select one of the options below',
  'oneClickDR.journey.leavingFrom': 'Leaving from',
  'oneClickDR.journey.goingTo': 'Going to',
  'oneClickDR.journey.departAround': 'Departing around',
  'oneClickDR.journey.selectServices': 'Select your services',
  'oneClickDR.journey.earlier': 'Earlier',
  'oneClickDR.journey.later': 'Later',
  'oneClickDR.journey.noServices':
    'No compatible journeys were found, please ensure your journey includes at least one leg on our network.',
  'oneClickDR.journey.journeysSelected': ' journeys selected',
  'oneClickDR.journey.journeysLimitError': 'You can only add a maximum of 50 journeys',
  'oneClickDR.journey.service.sr':
    'Service, {departureTime} from {originStation} arriving at {destinationStation} at {arrivalTime}, this service takes {journeyLengthHours} {journeyLengthHoursEnabled, select, true{hour{journeyLengthHours, plural, =1 {} other {s}}} false{} other {}} {journeyLengthMinutes} minute{journeyLengthMinutes, plural, =1 {} other {s}}, is {numberOfChanges, plural, =0 {direct} =1 {{numberOfChanges} change} other {{numberOfChanges} changes}}, {isSelected, select, true {selected, tap to deselect} false {tap to select} other {}}',
};
