/**
 * Holds the texts for changing a season ticket, as templates that `fill` completes with the
 * caller's values. A `select` compares the value as a string, so a boolean true picks the `true`
 * case: `isRefund` true gives "Total refund amount: ", false gives "Total amount: ". Names inside
 * a case are needed only if it is chosen: in `refundDestination.sr`, `isVoucher` true needs
 * `amount`, `index` and `count`, while false also needs `type`, `withAccount` and `withCard`, and
 * a missing one throws. Spaces and line breaks at the ends of split sentences, such as those
 * around a link, keep the joined pieces apart.
 */
export const changeoversMessages = {
  'changeover.results.cannotBeFilled.message.couldNotFind':
    'Sorry, we couldn’t find a journey that matched: ',
  'changeover.results.cannotBeFilled.message.tryAnotherSearch.beforeLink':
    '\n\nPlease try another search, or ',
  'changeover.results.cannotBeFilled.message.tryAnotherSearch.link': 'contact us',
  'changeover.results.cannotBeFilled.message.tryAnotherSearch.afterLink': ' for more information.',
  'changeover.results.routeIsNotAvailable.message.unfortunatelyNotAvailable':
    'Unfortunately, this route isn’t currently available for qorbs.',
  'changeover.results.routeIsNotAvailable.message.moreInfo.beforeLink': '\n\nPlease click ',
  'changeover.results.routeIsNotAvailable.message.moreInfo.link': 'here',
  'changeover.results.routeIsNotAvailable.message.moreInfo.afterLink':
    ' to contact our Customer Services team who will be happy to advise you of your options.',
  'changeover.results.ticketNotChanged.title': 'We were unable to complete your request',
  'changeover.results.ticketNotChanged.message':
    'Your ticket hasn’t been changed, and your {isRefund, select, true{refund} false{payment} other{payment/refund}} has not been processed. Please, try again later.',
  'changeover.results.unknown.message':
    'We lost the connection before we could confirm whether your ticket was changed.\n\nPlease look for your new ticket under My Tickets, and check your email for a confirmation.\n\nDo not try again straight away. If you are not sure, please contact our customer support.',
  'changeover.results.earlier.message':
    'Another change of a season ticket is still being paid for, or we are waiting to hear whether it went through.\n\nPlease try again in a few minutes.',
  'changeover.results.success.title': 'Your new season ticket is now ready',
  'changeover.results.success.message':
    'You can start travelling using your new ticket straight away by viewing your ticket under the My Tickets tab.',
  'changeover.results.success.formerJourney':
    'It replaces your season ticket from {origin} to {destination}.',
  'changeover.results.shared.title.noResults': 'No results',
  'changeover.results.shared.cta.returnToMyTicket': 'Return to My ticket',
  'changeover.options.header.title': 'Amend options',
  'changeover.options.header.title.sr.searchNewJourney': 'Search for your new qorb journey',
  'changeover.options.header.title.sr.resultsNewJourney':
    'Results of search for your new qorb journey',
  'changeover.options.header.title.sr.paymentDetails': 'Payment details of your new qorb',
  'changeover.options.title.currentSeasonTicket': 'Current Season Ticket',
  'changeover.options.title.newSeasonTicket': 'New Season Ticket',
  'changeover.options.title.changeoverGenericTicket': 'Amend {ticketType} Ticket',
  'changeover.options.search.origin': 'Departure station',
  'changeover.options.search.origin.sr':
    '{isSelected, select, true {Departure station, {station} selected. Tap to search for different departure to station } false {Tap to search for departure to station} other {}}.',
  'changeover.options.search.destination': 'Arrival station',
  'changeover.options.search.destination.sr':
    '{isSelected, select, true {Arrival station, {station} selected. Tap to search for different arrival to station } false {Tap to search for arrival to station} other {}}.',
  'changeover.options.search.placeholder.selectStation': 'Select station',
  'changeover.options.search.cta.findTickets': 'Find tickets',
  'changeover.options.results.alert.info.cost':
    'The cost of the new season ticket will be based on the price when you bought your original season ticket.',
  'changeover.options.results.title.calculation': 'Calculation',
  'changeover.options.results.calculation.label.originalSeasonTicketPrice':
    'Original season ticket: ',
  'changeover.options.results.calculation.label.newSeasonTicketPrice': 'New season ticket: ',
  'changeover.options.results.calculation.label.daysRemaining': 'Days remaining: ',
  'changeover.options.results.calculation.label.credit': 'Credit remaining on season ticket: ',
  'changeover.options.results.calculation.label.amountDue': 'Amount due for new season ticket: ',
  'changeover.options.results.calculation.label.adminFee': 'Admin fee: ',
  'changeover.options.results.calculation.label.totalAmount':
    'Total{isRefund, select, true{ refund} false{} other{}} amount: ',
  'changeover.options.results.ticket.refund': 'Refund',
  'changeover.options.results.ticket.1ST.sr': 'First class ticket',
  'changeover.options.results.ticket.STD.sr': 'Standart class ticket',
  'changeover.options.results.ticket.title.calculation.changeover.sr':
    'Calculation of the cost of your new season ticket',
  'changeover.options.results.ticket.calculation.table.sr':
    'Original season ticket cost is {originSeasonTicket}. New season ticket cost is {newSeasonTicket}. Days remaining {daysRemaining}. Credit remaining on season ticket is {credit}. Amount due for new season ticket is {amountDue}. Total amount to {isRefund, select, true{refund} false{pay} other{}} {totalAmount}.',
  'changeover.options.results.ticketBriefInfo.sr':
    'Option {accessibleIndex}. {ticketType} ticket. {origin} to {destination} valid from {validFrom} to {validUntil}.',
  'changeover.options.payment.total': 'Total',
  'changeover.options.payment.totalRefundAmount': 'Total Refund Amount',
  'changeover.options.payment.confirmRefund': 'Confirm Refund',
  'changeover.options.payment.refundDestination.eVouchers': 'eVouchers',
  'changeover.options.payment.refundDestination.sr':
    '{isVoucher, select, true{Amount you will receive back on eVouchers: {amount};} false{Amount you will receive back on {type}: {amount}; {withAccount, select, true{Account: {accountEmail}} false{} other{}}{withCard, select, true{Card {cardType} ends with {lastFour}} false{} other{}};} other{}} {index} of {count}',
  'changeover.shared.text.to': ' to ',
  'changeover.shared.ticketBriefInfo.sr':
    '{ticketType} ticket. {origin} to {destination} valid from {validFrom} to {validUntil}.',
  'changeover.shared.ticket.validFrom': 'Valid from: ',
  'changeover.shared.ticket.validTo': 'Valid to: ',
  'changeover.shared.paymentModal.loading.heading': 'Please wait...',
  'changeover.shared.paymentModal.loading.body': 'We are processing your payment.',
};
