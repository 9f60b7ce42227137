/**
 * Maps flat message ids to English text for menu, account, refund, card and order screens, with
 * variable parts in ICU message syntax. Placeholder names such as {count} or {orderId} must match
 * the values supplied when formatting, and renaming an id breaks lookups by the old one. Plural
 * branches pick the wording: in 'menuScreen.refunds.ticket.adult' a count of 1 gives "1 Adult" and
 * 2 gives "2 Adults". Select branches compare text, so a flag must arrive as true or false;
 * otherwise the empty other branch applies. Sentences split into beforeLink, link and afterLink
 * rely on their edge spaces to separate words once joined.
 */
export const menuMessages = {
  'menu.qorbs.title': 'My qorbs',
  'menu.delayRepay.title': 'Delay Repay',
  'menu.autoDelayRepay.title': 'Automatic Delay Repay',
  'menuScreen.newItem': 'New',
  'menuScreen.title.myAccount': 'My Account',
  'menuScreen.title.delayRepay': 'Delay Repay Compensation',
  'menuScreen.title.delayRepay.info': 'How to claim Delay Repay',
  'menuScreen.title.accessibility': 'Accessibility',
  'menuScreen.title.AccountSupport': 'Settings and Support',
  'menuScreen.sr.onScreenEnter': 'Menu screen',
  'menuScreen.homeButton.text': 'Home',
  'menuScreen.accountDetailsButton.text': 'Account details',
  'menuScreen.ordersHistory.text': 'Order History',
  'menuScreen.vexo.text': 'The Vexo',
  'menuScreen.paymentsEVouchers.text': 'Payment and eVouchers',
  'menuScreen.preferences.text': 'My Preferences',
  'menuScreen.preferences.navigationTitle': 'My Preferences',
  'menuScreen.planButton.text': 'Plan a journey',
  'menuScreen.liveButton.text': 'Live departures',
  'menuScreen.digitalRailcards.text': 'Digital Railcards',
  'menuScreen.newOption': ', new option',
  'menuScreen.journeyAlerts.text': 'Journey Alerts',
  'menuScreen.msgButton.text': 'Messages',
  'menuScreen.accountButton.text': 'Account',
  'menuScreen.drButton.text': 'Claim for a delay',
  'menuScreen.assistedTravel.text': 'Assisted Travel',
  'menuScreen.accessibleTravelPolicy.text': 'Accessible Travel Policy',
  'menuScreen.assistButton.text': 'Passenger Assist',
  'menuScreen.disabilityCardSchemes.text': 'Assistance Schemes',
  'menuScreen.faultButton.text': 'Fault reporting',
  'menuScreen.delayRepayLink.text': 'Delay Repay',
  'menuScreen.autoDelayRepayLink.text': 'Automatic Delay Repay',
  'menuScreen.getSmartButton.text': 'Get a smartcard',
  'menuScreen.viewAndLoadSmartButton.text': 'View and load smartcard tickets',
  'menuScreen.vexoGoButton.text': 'VexoGo',
  'menuScreen.viewQorbsButton.text': 'View my qorbs',
  'menuScreen.alertsButton.text': 'Alerts',
  'menuScreen.settingsButton.text': 'Settings',
  'menuScreen.privacySettingsButton.text': 'Privacy settings',
  'menuScreen.settings.pushNotifications.title': 'Push notifications',
  'menuScreen.settings.pushNotifications.title.sr':
    'Push notifications are {isEnabled, select, true {enabled} false {disabled} other {}}. Tap to open the settings of your phone',
  'menuScreen.settings.pushNotifications.content':
    'Please enable push notifications when using journey alerts and One Click Delay Repay.',
  'menuScreen.settings.pushNotifications.openSettings': 'Open settings',
  'menuScreen.legalNoticesButton.text': 'Legal Notices',
  'menuScreen.helpButton.text': 'Contact Us',
  'menuScreen.webchatButton.text': 'Web Chat',
  'menuScreen.webchatButton.text.sr': 'Tap to open a web chat',
  'menuScreen.webchatButton.text.sr.hintDestination': 'Web chat with us',
  'menuScreen.logoutButton.text': 'Log out',
  'menuScreen.logoutButton.sr.text': 'Tap to log out of your account',
  'menuScreen.accessibilitySection.title.text': 'Accessibility',
  'menuScreen.smartSection.title.text': 'Vexo Smartcard',
  'menuScreen.settingsSection.title.text': 'Settings and help',
  'menuScreen.greetingAuthenticated.morning': 'Good morning, {name}',
  'menuScreen.greetingAuthenticated.afternoon': 'Good afternoon, {name}',
  'menuScreen.greetingAuthenticated.evening': 'Good evening, {name}',
  'menuScreen.registerButton.title': 'Register',
  'menuScreen.registerInfo.label': "Don't have an account?",
  'menuScreen.ocdrSection.title.text': 'Delay compensation',
  'menuScreen.ocdrSection.main.text': 'One Click Delay Repay',
  'menuScreen.ocdrSection.history.text': 'Claim history',
  'menuScreen.ocdrSection.history.text.sr.hintDestination': 'Claim history web page',
  'menuScreen.ocdrSection.claim.text': 'Make a claim',
  'menuScreen.ocdrSection.claim.text.sr.hintDestination': 'Make a claim web page',
  'menuScreen.paymentAndVoucherScreen.navigationTitle': 'Payment and eVouchers',
  'menuScreen.paymentAndVoucherScreen.section.paymentCards.title': 'Saved Cards',
  'menuScreen.paymentAndVoucherScreen.section.eVoucher.title': 'eVouchers',
  'menuScreen.paymentAndVoucherScreen.paymentCards.card.title': 'Saved card',
  'menuScreen.paymentAndVoucherScreen.paymentCards.card.expiration': 'Expiry date',
  'menuScreen.paymentAndVoucherScreen.paymentCards.card.expired': 'Expired',
  'menuScreen.paymentAndVoucherScreen.paymentCards.card.deleteButton.label':
    'Are you sure you want to remove saved card ending with {lastFourNumbers} ?',
  'menuScreen.paymentAndVoucherScreen.paymentCards.card.deleteButton.accessibility.label':
    'Delete card ending with {lastFourNumbers}. Button. Opens a dialog to confirm deletion.',
  'menuScreen.paymentAndVoucherScreen.paymentCards.card.deleteButton.vexoGo.label':
    'This card is associated with a vexoGo product on your smartcard. If you change your method of payment for vexoGo, then you will be able to remove this card.',
  'menuScreen.paymentAndVoucherScreen.paymentCards.noCards.title':
    'You don’t currently have any card details saved.',
  'menuScreen.paymentAndVoucherScreen.paymentCards.noCards.explanationMessage':
    'The next time you buy a ticket you can save your card details by ticking the “Save Card” box on the payment screen.',
  'menuScreen.paymentAndVoucherScreen.paymentCards.howToAddCard.explanationMessage':
    'The next time you buy a ticket you can save your card details by ticking the “Save Card” box on the payment screen.',
  'menuScreen.paymentAndVoucherScreen.paymentCards.loadingCardNetworkError.title': 'Network error',
  'menuScreen.paymentAndVoucherScreen.paymentCards.loadingCardNetworkError.button.title':
    'Try again',
  'menuScreen.paymentAndVoucherScreen.paymentCards.loadingCardNetworkError.description':
    'The was an error loading your saved cards, please check your internet connection and try again.',
  'menuScreen.paymentAndVoucherScreen.vouchers.noVouchers.title':
    'You don’t have any eVouchers to view',
  'menuScreen.paymentAndVoucherScreen.vouchers.totalSum': 'Total £{amount}',
  'menuScreen.paymentAndVoucherScreen.vouchers.amount': 'Amount',
  'menuScreen.paymentAndVoucherScreen.vouchers.expiryDate': 'Expiry date',
  'menuScreen.paymentAndVoucherScreen.vouchers.loadingVouchersNetworkError.title': 'Network error',
  'menuScreen.paymentAndVoucherScreen.vouchers.loadingVouchersNetworkError.description':
    'The was an error loading your vouchers, please check your internet connection and try again.',
  'menuScreen.accountDetails.navigationTitle': 'My Account',
  'menuScreen.accountDetails.userAccountForm.title': 'Account details',
  'menuScreen.accountDetails.userAccountForm.close': 'Close',
  'menuScreen.accountDetails.userAccountForm.cancel': 'Cancel',
  'menuScreen.accountDetails.userAccountForm.save': 'Save',
  'menuScreen.accountDetails.userAccountForm.modal.title': 'Confirm changes',
  'menuScreen.accountDetails.addresses.title': 'Addresses',
  'menuScreen.accountDetails.noAddresses.title':
    'You don’t have a saved address yet. The next time you buy a ticket you can save one by ticking the box to save your address on the payment screen.',
  'menuScreen.refunds.ticket.checkbox.label':
    'By applying for a refund you will be unable to use your ticket as from today',
  'menuScreen.refunds.ticket.checkbox.label.sr':
    '{withinGoldCard, select, true {I acknowledge that I must return my Gold Record Card to one of our stations.} false{} other {}} By applying for a refund you will be unable to use your ticket as from today',
  'menuScreen.refunds.ticket.checkbox.label.goldCard':
    'I acknowledge that I must return my Gold Record Card to one of our stations.',
  'menuScreen.refunds.ticket.checkbox.nonStandardItso.label':
    'If you are applying for anything other than a standard refund or there are any circumstances you may need us to consider you should apply using the form ',
  'menuScreen.refunds.ticket.checkbox.nonStandardItso.label.here': 'here',
  'menuScreen.refunds.ticket.itsoSummary.label.totalPaid': 'Total Paid',
  'menuScreen.refunds.ticket.itsoSummary.label.totalUsed': 'Total Used',
  'menuScreen.refunds.ticket.itsoSummary.label.valueUsed': 'Value Used',
  'menuScreen.refunds.ticket.itsoSummary.label.durationUsed': 'Passes Used',
  'menuScreen.refunds.ticket.itsoSummary.label.bookingFee': 'Booking fee',
  'menuScreen.refunds.ticket.itsoSummary.label.fee': 'Administration fee',
  'menuScreen.refunds.ticket.label.customerName': 'Customer name',
  'menuScreen.refunds.ticket.label.vexoCardNumber': 'Vexo card number',
  'menuScreen.refunds.ticket.label.class': 'Class',
  'menuScreen.refunds.ticket.label.route': 'Route',
  'menuScreen.refunds.ticket.label.validFrom':
    '{isFlexi, select, true {Passes valid from} false {Valid From} other {}}',
  'menuScreen.refunds.ticket.label.validUntil':
    '{isFlexi, select, true {Passes expire on} false {Valid Until} other {}}',
  'menuScreen.refunds.ticket.label.adult': 'Adult',
  'menuScreen.refunds.ticket.label.child': 'Child',
  'menuScreen.refunds.ticket.journeyDate': 'Journey Date: ',
  'menuScreen.refunds.ticket.firstClass': '1ST',
  'menuScreen.refunds.ticket.standardClass': 'STD',
  'menuScreen.refunds.ticket.button.refundBreakdown':
    '{isVisible, select, true{Hide} false{Show} other{}} refund breakdown',
  'menuScreen.refunds.ticket.adult': '{count} {count, plural, one {Adult} other {Adults}}',
  'menuScreen.refunds.ticket.children': '{count} {count, plural, one {Child} other {Children}}',
  'menuScreen.refunds.ticket.summary.adults':
    '{count} x {count, plural, one {Adult} other {Adults}}',
  'menuScreen.refunds.ticket.summary.children':
    '{count} x {count, plural, one {Child} other {Children}}',
  'menuScreen.refunds.title': 'Refund options',
  'menuScreen.refunds.details.title': 'Refund details',
  'menuScreen.refunds.details.order.title': 'Order: {orderId}',
  'menuScreen.refunds.details.reason': 'Refund reason',
  'menuScreen.refunds.details.reason.selection.title': 'Please select reason for refund',
  'menuScreen.refunds.details.moreInformation.link':
    'More information about refunds can be found here',
  'menuScreen.refunds.details.blockedRefunds.exception.online.message':
    'These tickets are not refundable online.',
  'menuScreen.refunds.details.blockedRefunds.exception.online.description':
    'We cannot process this refund for your account due to suspicious activity; if you think there has been an error,  please contact customer services.',
  'menuScreen.refunds.details.blockedRefunds.exception.manualRefund.beforeLink':
    'You can apply for a refund by completing ',
  'menuScreen.refunds.details.blockedRefunds.exception.manualRefund.afterLink':
    'and returning it along with the tickets to the freepost address.',
  'menuScreen.refunds.details.blockedRefunds.exception.manualRefund.link': 'this refund form',
  'menuScreen.refunds.details.blockedRefunds.exception.alreadyCollected':
    'This order has already been collected from the ticket machine.',
  'menuScreen.refunds.details.blockedRefunds.exception.unavailable':
    'This order contains no tickets which are refundable online.',
  'menuScreen.refunds.details.blockedRefunds.exception.nonRefundablePayment':
    'This order was bought with a non-refundable payment type',
  'menuScreen.refunds.details.blockedRefunds.exception.reason.smartcard':
    'If you have a smart ticket on the Vexo, please complete this refund form',
  'menuScreen.refunds.details.blockedRefunds.exception.reason.eTicket':
    ' If you have an eTicket or qorb, please complete this refund form',
  'menuScreen.refunds.details.blockedRefunds.exception.reason.paperTicket':
    'If you have a paper ticket, please complete this refund form',
  'menuScreen.refunds.details.blockedRefunds.exception.reason.sentenceEnd': ' this refund form',
  'menuScreen.refunds.details.exception.advanced.title': 'Advanced tickets are non-refundable',
  'menuScreen.refunds.details.exception.advanced.refundForm.beforeLink':
    'If a delay or cancellation stopped you from travelling, request a refund by sending unused tickets with our ',
  'menuScreen.refunds.details.exception.advanced.refundForm.link': 'refund form',
  'menuScreen.refunds.details.exception.advanced.refundForm.afterLink': ' to our freepost address.',
  'menuScreen.refunds.details.exception.advanced.contactForm.beforeLink':
    'For exceptional circumstances preventing travel, submit unused ticket with a brief explanation and any supporting documentation to our ',
  'menuScreen.refunds.details.exception.advanced.contactForm.link': 'contact us form',
  'menuScreen.refunds.details.exception.advanced.contactForm.afterLink':
    ' for refund consideration.',
  'menuScreen.refunds.details.exception.used.title':
    'This ticket has been used and cannot be refunded',
  'menuScreen.refunds.details.exception.expired.title':
    'Tickets are refundable within 28 days of the ticket expiry date',
  'menuScreen.refunds.details.exception.expired.refundForm.beforeLink':
    'If a delay or cancellation stopped you from travelling, request a refund by sending unused tickets with our ',
  'menuScreen.refunds.details.exception.expired.refundForm.link': 'refund form',
  'menuScreen.refunds.details.exception.expired.refundForm.afterLink': ' to our freepost address.',
  'menuScreen.refunds.amount': '£{amount}',
  'menuScreen.refunds.summary.subTotal': 'Sub-total',
  'menuScreen.refunds.summary.administrationFee': 'Administration Fee',
  'menuScreen.refunds.summary.bookingFee': 'Booking Fee',
  'menuScreen.refunds.summary.total': 'Total to be refunded',
  'menuScreen.refunds.summary.availableForRefund': 'Value available for refund',
  'menuScreen.refunds.summary.button.apply': 'Apply for refund',
  'menuScreen.refunds.summary.inProgress': '  Your refund is being processed',
  'menuScreen.refunds.summary.badge.refunded': 'Refunded',
  'menuScreen.refunds.summary.badge.partlyUsed': 'Partly Used',
  'menuScreen.refunds.summary.badge.notRefundable': 'Not Refundable',
  'menuScreen.refunds.summary.badge.nonRefundable': 'Non Refundable',
  'menuScreen.refunds.summary.badge.used': 'Used',
  'menuScreen.refunds.summary.badge.unused': 'Unused',
  'menuScreen.refunds.validTo': 'Refundable until {date}',
  'menuScreen.refunds.error.reason': 'Please select a reason for your refund.',
  'menuScreen.refunds.error.total':
    '{count, plural, one {This ticket is not refundable as the refund amount is less than the administration fee.} other {These tickets are not refundable as the refund amount is less than the administration fee.}}',
  'menuScreen.refunds.error.note':
    'Please tell us a little more about why you would like a refund.',
  'menuScreen.refunds.error.tickets': 'Please select one or more tickets to refund.',
  'menuScreen.refunds.error.GS3':
    'GroupSave tickets are for groups of 3 or more people travelling together. Please keep at least 3 tickets, or select all of them for a refund.',
  'menuScreen.refunds.error.2TR':
    'Two Together Railcard tickets are only valid when both named railcard holders travel together. Please select both tickets for a refund.',
  'menuScreen.refunds.error.DIC':
    'A child with a disability discount must travel with an adult. You can refund the adult ticket on its own, or the adult and child tickets together.',
  'menuScreen.refunds.error.DIS':
    'The Disabled Persons discount covers up to 2 adults travelling together. Please check the tickets you have selected.',
  'menuScreen.refunds.error.FAM':
    'Family & Friends Railcard tickets need at least one adult and one child travelling together. Please keep at least one of each, or select all of them for a refund.',
  'menuScreen.refunds.error.HMF':
    'The HM Forces Railcard would not be valid for the tickets you are keeping. Please select a different combination of tickets.',
  'menuScreen.refunds.error.NEW':
    'The Network Railcard would not be valid for the tickets you are keeping. Please select a different combination of tickets.',
  'menuScreen.refunds.error.NGC':
    'The Annual Gold Card would not be valid for the tickets you are keeping. Please select a different combination of tickets.',
  'menuScreen.refunds.error.SRN':
    'The Senior Railcard would not be valid for the tickets you are keeping. Please select a different combination of tickets.',
  'menuScreen.refunds.error.fallback':
    'The selection of tickets you have chosen cannot be refunded. There might be railcard or ticket restrictions preventing this. Please try a different combination of tickets.',
  'menuScreen.refunds.warning.refundToOriginal':
    'Refunds can only be made to the original method(s) of payment',
  'menuScreen.refund.voucher': 'eVouchers',
  'menuScreen.refund.failed.label': 'Refund failed!',
  'menuScreen.refund.failed.description':
    'Please try again, if the issue persists please contact customer services',
  'menuScreen.refund.succeed.label': 'Refund successful!',
  'menuScreen.refund.succeed.description':
    'It might take up to five working days for this to be processed back your original payment method',
  'menuScreen.refund.cardMask': '**** **** **** {pan}',
  'menuScreen.refund.confirm': ' Confirm refund request',
  'menuScreen.refund.submitButton.label': 'Confirm',
  'menuScreen.refund.closeButton.label': 'Close',
  'menuScreen.refund.cancelButton.label': 'Cancel',
  'menuScreen.refund.contactUs': 'Contact US',
  'menuScreen.refund.success.qorb.title': 'Your request for refund successfully submitted',
  'menuScreen.refund.success.qorb.message':
    'It might take up to five working days for this to be processed back your original payment method.',
  'menuScreen.refund.success.qorb.button.title': 'Close',
  'menuScreen.refund.error.default.title': 'Unfortunately, your refund could not be processed',
  'menuScreen.refund.error.default.message':
    'Please re-attempt to initiate a refund request through your online account after sometime or fill in the refund form to request refund through Customer Service.',
  'menuScreen.refund.error.default.button.title': 'Return to My order',
  'menuScreen.refund.unknown.label': 'We do not know yet whether your refund was accepted',
  'menuScreen.refund.unknown.description':
    'The connection was lost after you confirmed. Please check again before you ask for another refund.',
  'menuScreen.refund.unknown.check': 'Check again',
  'menuScreen.editAddress.navigationTitle': 'Edit your address',
  'menuScreen.usercentrics.attention': 'Attention',
  'menuScreen.usercentrics.restartApp':
    'Your settings will only take effect after a restart.\nPlease close the app fully and open it again.',
  'menuScreen.newVexoCard.navigationTitle': 'Request a new Vexo card',
  'menuScreen.newVexoCard.navigationTitle.inProgress': 'Apply for The Vexo Smartcard',
  'menuScreen.newVexoCard.noteTitle': 'Please note: ',
  'menuScreen.newVexoCard.note1':
    'We’ll send your new card to the address below. If it isn’t right, please correct it before you submit your request.',
  'menuScreen.newVexoCard.note2':
    'Your existing Vexo smartcard will be cancelled as soon as your replacement request is submitted.',
  'menuScreen.newVexoCard.replacementReason.title': 'Select the replacement reason',
  'menuScreen.newVexoCard.replacementReason.not-working': 'My card is not working',
  'menuScreen.newVexoCard.replacementReason.lost': 'I’ve lost my card',
  'menuScreen.newVexoCard.replacementReason.stolen': 'My card was stolen',
  'menuScreen.newVexoCard.replacementReason.change-of-name': 'I’ve changed my name',
  'menuScreen.newVexoCard.replacementReason.not-received': 'I haven’t received my card',
  'menuScreen.newVexoCard.FAQ.title': 'FAQs',
  'menuScreen.newVexoCard.FAQ.howToGet.title': 'How do I get a replacement card?',
  'menuScreen.newVexoCard.FAQ.howToGet.content':
    'Choose your reason, check your address and submit your request on this page. We’ll post your new card to you.',
  'menuScreen.newVexoCard.FAQ.waiting.title': 'What do I travel with while I wait for my new card?',
  'menuScreen.newVexoCard.FAQ.waiting.content':
    'You’ll need another valid ticket for every journey until your new card arrives. Please keep these tickets and your receipts.',
  'menuScreen.newVexoCard.FAQ.refund.title':
    'Can I get a refund for the tickets I buy while I wait?',
  'menuScreen.newVexoCard.FAQ.refund.content':
    'If you already had a valid ticket for the same journey on your old card, contact our customer services team. Please have your tickets and receipts ready.',
  'menuScreen.newVexoCard.FAQ.existingTickets.title': 'What happens to the tickets on my old card?',
  'menuScreen.newVexoCard.FAQ.existingTickets.content':
    'Tickets that are still valid will be moved to your new card.',
  'menuScreen.newVexoCard.FAQ.existingVexo.title': 'Can I still use my old card?',
  'menuScreen.newVexoCard.FAQ.existingVexo.content':
    'No. We cancel your old card as soon as you submit your request, even if you find it again later.',
  'menuScreen.newVexoCard.image.title': 'New photo for your replacement Smartcard.',
  'menuScreen.newVexoCard.image.note':
    'We need a recent, passport-style photo of the child who will use this card.',
  'menuScreen.newVexoCard.image.upload': 'Upload photo',
  'menuScreen.newVexoCard.submit': 'Request a new Vexo card',
  'menuScreen.newVexoCard.imageRequirement': '• Must be ',
  'menuScreen.newVexoCard.imageRequirementBold': 'portrait facing forward',
  'menuScreen.vexoCardInProgress.subTitle': 'Your Vexo card application is being processed',
  'menuScreen.vexoCardInProgress.title': 'Application status',
  'menuScreen.vexoCardInProgress.applicationSubmitted.title': '1. Application submitted',
  'menuScreen.vexoCardInProgress.applicationProcessed.title': '2. Application processed',
  'menuScreen.vexoCardInProgress.vexoSmartcardPrinted.title': '3. Vexo Smartcard printed',
  'menuScreen.vexoCardInProgress.vexoSmartcardInPost.title': '4. Vexo Smartcard in post',
  'menuScreen.vexoCardInProgress.status.completed': 'Completed',
  'menuScreen.vexoCardInProgress.status.progress': 'In progress',
  'menuScreen.vexoCardInProgress.status.pending': 'Pending',
  'menuScreen.orderHistory.title': 'Order History',
  'menuScreen.orderHistory.duration':
    '{hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}}',
  'menuScreen.orderHistory.changes':
    '{numberOfChanges, plural, =0 {direct} =1 {{numberOfChanges} change} other {{numberOfChanges} changes}}',
  'menuScreen.orderHistory.passenger.adult': '{passengerNum} x Adult',
  'menuScreen.orderHistory.passenger.child': '{passengerNum} x Child',
  'menuScreen.orderHistory.price': '£ {whole}.{decimal}',
  'menuScreen.orderHistory.orderDetails': 'Order details',
  'menuScreen.orderHistory.season.validDates': 'Valid dates',
  'menuScreen.orderHistory.journey.single.sr':
    '{std} {origin} to {destination}, arrives at {sta}, journey takes {hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}} tap to open journey details',
  'menuScreen.orderHistory.journey.season.sr':
    '{origin} to {destination}, tap to open journey details',
  'menuScreen.orderHistory.ticketType.sr': '{ticketTypeName}',
  'menuScreen.orderDetails.to': ' to ',
  'menuScreen.orderDetails.validFrom': 'Valid from: ',
  'menuScreen.orderDetails.validTo': 'Valid to: ',
  'menuScreen.orderDetails.title': 'Order Details',
  'menuScreen.orderDetails.orderId': 'Order: {orderId}',
  'menuScreen.orderDetails.placed.title': 'Placed: ',
  'menuScreen.orderDetails.refundStatus.fully': 'The order has been refunded',
  'menuScreen.orderDetails.refundStatus.partially': 'The order is partially refunded',
  'menuScreen.orderDetails.journeyDate.title': 'Journey Date: ',
  'menuScreen.orderDetails.class.1st': '1st',
  'menuScreen.orderDetails.refunded': 'Refunded',
  'menuScreen.orderDetails.paymentDetails.title': 'Payment details',
  'menuScreen.orderDetails.refundDetails.title': 'Refund details',
  'menuScreen.orderDetails.delivetyPrice.free': 'Free',
  'menuScreen.orderDetails.orderTotal.title': 'Order Total',
  'menuScreen.orderDetails.eVouchers': 'eVouchers',
  'menuScreen.orderDetails.payPal': 'PayPal',
  'menuScreen.orderDetails.googlePay': 'Google Pay',
  'menuScreen.orderDetails.applePay': 'Apple Pay',
  'menuScreen.orderDetails.viewRefundOptions.title': 'View refund options',
  'menuScreen.orderDetails.adminFee': 'Admin Fee',
  'menuScreen.orderDetails.amountRefunded': 'Amount Refunded',
  'menuScreen.journeyDetails.change': 'Change',
  'menuScreen.journeyDetails.showAmended': 'Show original journey',
  'menuScreen.journeyDetails.hideAmended': 'Hide original journey',
  'menuScreen.journeyDetails.moreOptions': 'More options',
  'menuScreen.journeyDetails.lessOptions': 'Fewer options',
  'menuScreen.journeyDetails.reorder': 'Re-order',
  'menuScreen.journeyDetails.amendTicket': 'Amend Ticket',
  'menuScreen.journeyDetails.createAlert': 'Create Alert',
  'menuScreen.journeyDetails.favouriteTicket': 'Add to favourites',
  'menuScreen.amendTicket.title': 'Amend ticket',
};
