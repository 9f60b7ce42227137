/** What the app says beyond the texts that the brands have agreed on. New ids belong here. */
export const additionalMessages = {
  'dateTimePicker.wheel.sr.day': 'Day',
  'dateTimePicker.wheel.sr.month': 'Month',
  'dateTimePicker.wheel.sr.year': 'Year',
  'dateTimePicker.wheel.sr.hour': 'Hour',
  'dateTimePicker.wheel.sr.minute': 'Minutes',
  'forms.input.sr.show': 'Show {label}',
  'forms.input.sr.hide': 'Hide {label}',
  'forms.input.sr.edit': 'Edit {label}',
  'forms.input.sr.add': 'Add {label}',
  'forms.sendAgain.title': 'Send it again?',
  'forms.sendAgain.text':
    'What you sent may have arrived. If you send it again, we may get it twice.',
  'forms.sendAgain.withoutFiles':
    'What you entered may have arrived, but your files have not. If you send it again, we may get it twice.',
  'forms.sendAgain.no': 'Not now',
  'forms.signInAgain.title': 'Please log in again',
  'forms.signInAgain.text':
    'Your login has expired. What you entered has been kept: please log in, and then send it.',
  'forms.signInAgain.button': 'Log in',
  'forms.uploads.tooLarge':
    '{count, plural, one {This file is} other {These files are}} too large for us to receive.',
  'forms.uploads.otherKind': 'We cannot receive files of this kind.',
  'forms.uploads.contact':
    'Please contact us about another way: call {phone}, or look under Contact Us in the menu.',
  'general.loading.sr': 'Loading',
  'payment.priceChanged':
    'The price of your order has changed. You have not been charged. Please check the new total before you pay.',
  'payment.lost.charged.title': 'We couldn’t issue your tickets',
  'payment.lost.charged.text':
    'We took {amount} for order {orderId}, but could not issue any ticket for it. Please contact our customer support and give them the order number.',
  'payment.lost.unknown.title': 'We couldn’t confirm your payment',
  'payment.lost.unknown.text':
    'We may have taken {amount} for order {orderId}. Please look for your tickets under My Tickets, and check your email for a booking confirmation. If you find neither, contact our customer support and give them the order number.',
  'payment.vouchers.pay': 'Pay with eVouchers',
  'payment.vouchers.balance': 'eVoucher balance: £{amount}',
  'payment.vouchers.payable': 'Amount payable with eVouchers',
  'payment.vouchers.update': 'Update',
  'payment.vouchers.notANumber': 'Please enter a number',
  'payment.vouchers.tooLittle': 'Please enter at least £0.01',
  'payment.vouchers.tooMuch': 'Please enter at most {maximum}',
  'forms.alert.fieldNames.amount': 'amount',
  'forms.error.cvv.three': 'The CVV of this card has 3 digits',
  'forms.error.cvv.four': 'The CVV of this card has 4 digits',
  'forms.error.phoneLength': 'Must be 7 to 24 characters long',
  'planScreen.paymentConfirmation.confirmed': 'Booking confirmed!',
  'planScreen.paymentConfirmation.paymentDetails': 'Payment details',
  'orderSummary.planJourney': 'Plan a journey',
  'orderSummary.adults': '{count} {count, plural, one {Adult} other {Adults}}',
  'orderSummary.children': '{count} {count, plural, one {Child} other {Children}}',
  'orderSummary.origin': 'Origin:\u00a0{originStation}',
  'orderSummary.destination': 'Destination:\u00a0{destinationStation}',
  'orderSummary.validFrom': 'Valid from:\u00a0{validFrom}',
  'orderSummary.validTo': 'Valid to:\u00a0{validTo}',
  'tickets.lastUpdated': 'Last updated: {date} at {time}',
  'basket.addedAfterAll.title': 'Please check your basket',
  'basket.addedAfterAll.text':
    'The ticket from {origin} to {destination} that could not be added is in your basket after all. If you no longer want it, please remove it before you pay.',
  'basket.paymentUnsettled':
    'We are still checking a payment that was made on this phone. Please try again in a few minutes.',
  'basket.removalUnseen':
    'The ticket has been removed, but your basket could not be updated. Please open it again when you have a connection.',

  'configureHomeScreen.sr.moveUp': 'Move {widgetName} up',
  'configureHomeScreen.sr.moveDown': 'Move {widgetName} down',
  'homeScreen.widgets.failed': 'We can’t show this now. Please try again later.',

  'account.address.delete.sr': 'Delete {name}',
  'preferences.info.sr': 'More about: {title}',

  'menuScreen.refund.unknown.label': 'We do not know yet whether your refund was accepted',
  'menuScreen.refund.unknown.description':
    'The connection was lost after you confirmed. Please check again before you ask for another refund.',
  'menuScreen.refund.unknown.check': 'Check again',

  'liveTab.clearStation.sr': 'Clear {station}',

  'createAlert.journeyScreen.changes':
    '{changes, plural, =0 {Direct} =1 {1 Change} other {{changes} Changes}}',
  'createAlert.journeyScreen.removeTrain.sr': 'Remove the {time} train',
  'createAlert.journeyScreen.results.none': 'No services found',
  'createAlert.journeyScreen.results.failed':
    'We could not look for trains. Please check your connection and choose the time again.',
  'editAlert.title': 'Edit your journey alert',
  'manageAlert.title': 'Manage alerts',
  'manageAlert.to': 'to',
  'manageAlert.trains': 'Trains:',
  'journeyAlert.agree': 'Yes',
  'journeyAlert.pause.agree': 'Yes, mute',
  'journeyAlert.pause.question':
    'Are you sure you want to mute your alert from {origin} to {destination} for today?',
  'journeyAlert.reactivate.question': 'Would you like to reactivate the alert?',
  'journeyAlert.pauseAllAlertsToday.question':
    'Are you sure you want to mute all alerts for today?',
  'journeyAlert.reactivateAllAlerts.question': 'Would you like to reactivate all alerts?',
  'journeyAlert.service.sr':
    '{heading}. {origin} {departure}, {destination} {arrival}. Show calling points',
  'journeyAlert.liveBoard': 'Live departure board',
  'journeyAlert.liveBoard.sr': 'open live departure board',
  'journeyAlert.timetableChange.tickets':
    'Please check your journey to see if this will affect your travel plans. You can use our {planner} to re-plan your journey, or you can {refund} your ticket.',
  'journeyAlert.timetableChange.planner': 'journey planner',
  'journeyAlert.timetableChange.refund': 'change or refund',
  'journeyAlert.timetableChange.assistance':
    'If you have booked Assisted travel please remember to also {booking}.',
  'journeyAlert.timetableChange.booking': 'update your booking',
  'journeyAlerts.signIn.text': 'In order to create and manage alerts you need to log in.',
  'journeyAlerts.signIn.button': 'Log in',
  'journeyAlerts.received.title': 'Notifications',
  'journeyAlerts.received.count': '{count} notification{count, plural, =1 {} other {s}} today',
  'journeyAlerts.pause.from': 'Pause alert from {date}',
  'journeyAlerts.pause.to': 'Pause alert to',
  'journeyAlerts.pause.question': 'When do you want to reactivate your alert?',
  'journeyAlerts.pause.reactivation':
    'This alert will remain paused until you reactivate it within your account.',
  'journeyAlerts.pause.effect':
    'You will not be alerted on any disruption to this journey whilst the alert is paused.',
  'assistedTravel.failed': 'We couldn’t load this. Please check your connection and try again.',
  'assistedTravel.tryAgain': 'Try again',
  'assistedTravel.outdated': 'This may be out of date. Please check your connection and try again.',
  'assistedTravel.trainsLeft': 'The trains at this time have left. Please choose a later time.',
  'assistedTravel.unknown':
    'It may have been done all the same. Please look at your booked assistance before you travel.',
  'assistedTravel.unknownChange':
    'The change may have been saved all the same. Please check it before you travel.',
  'assistedTravel.mayHaveArrived':
    'We got no answer, but your request may have arrived. If so, you will get an email. Please wait for it, or call the helpline, before you send the request again.',
  'assistedTravel.sendAgain.title': 'Send the request again?',
  'assistedTravel.sendAgain.button': 'Send again',
  'assistedTravel.signIn': 'Please log in to see the assistance that you have booked.',
  'assistedTravel.noProfileKnown':
    'We couldn’t load your accessibility profile. Please check your connection and try again.',
  'trackMyJourney.sr.close': 'Close Track my journey',
  'trackMyJourney.trainGone.title': 'No live information',
  'trackMyJourney.trainGone.description':
    'This train has finished its journey, or there is no live information about it.',
  'drc.payment.unknown':
    'We lost the connection while you were paying, so we can’t confirm whether your payment went through.\n\nPlease look for your Railcard under Digital Railcards in the menu, and check your email for a confirmation.\n\nDo not pay again straight away. If you are not sure, please contact our customer support.',
  'drc.payment.notIssued.title': 'We couldn’t issue your Railcard',
  'drc.payment.notIssued.text':
    'Your payment may have been taken. Please contact our customer support before you buy this Railcard again.',
};
