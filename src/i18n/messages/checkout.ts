/**
 * Supplies the checkout texts, from delivery and seat choices to payment and basket. Plain
 * placeholders insert numbers unformatted: `payment.vouchers.balance` has its own pound sign, so
 * 5.5 gives "£5.5", whereas `payment.vouchers.tooMuch` and the `payment.lost` texts have none and
 * need it in the value. In `plan.tripCard.seatReservation`, a `legIndex` of 0 or 1 adds nothing
 * and 2 adds " (2)"; without the `=1` case, 1 would fall through to `other` and add " (1)". Some
 * ids also stand in `additionalMessages`, where `basket.addedAfterAll.text` is worded differently,
 * so if `joinTables` gets both, the earlier table decides.
 */
export const checkoutMessages = {
  'customerDetails.methodOfContact': ' (preferred method of contact)',
  'customerDetails.heading': 'Your details:',
  'customerDetails.assistancePoints': 'Points of the journey requiring assistance:',
  'customerDetails.assistanceReason': 'Reason for assistance:',
  'deliveryScreen.seatPreferences.title': 'Seat preferences',
  'deliveryScreen.seatPreferences.widget.title': 'Request a seat',
  'deliveryScreen.seatPreferences.widget.title.free': 'free',
  'deliveryScreen.seatPreferences.widget.subtitle': 'Choose your seat preferences',
  'deliveryScreen.seatPreferences.reserveSeating': 'Reserve seating for at least one journey',
  'deliveryScreen.seatPreferences.direction': 'Direction',
  'deliveryScreen.seatPreferences.direction.sr': 'Direction, {count} options',
  'deliveryScreen.seatPreferences.noPreference': 'No preference',
  'deliveryScreen.seatPreferences.noPreference.sr': 'No preference, option {idx} of {count}',
  'deliveryScreen.seatPreferences.forwards': 'Forwards',
  'deliveryScreen.seatPreferences.forwards.sr': 'Forwards, option {idx} of {count}',
  'deliveryScreen.seatPreferences.backwards': 'Backwards',
  'deliveryScreen.seatPreferences.backwards.sr': 'Backwards, option {idx} of {count}',
  'deliveryScreen.seatPreferences.position': 'Position',
  'deliveryScreen.seatPreferences.position.sr': 'Position, {count} options',
  'deliveryScreen.seatPreferences.aisleSeat': 'Aisle seat',
  'deliveryScreen.seatPreferences.aisleSeat.sr': 'Aisle seat, option {idx} of {count}',
  'deliveryScreen.seatPreferences.windowSeat': 'Window seat',
  'deliveryScreen.seatPreferences.windowSeat.sr': 'Window seat, option {idx} of {count}',
  'deliveryScreen.seatPreferences.singleSeat': 'Single seat',
  'deliveryScreen.seatPreferences.singleSeat.sr':
    'Single seat, first class only, option {idx} of {count}',
  'deliveryScreen.seatPreferences.firstClassOnly': 'first class only',
  'deliveryScreen.seatPreferences.seatType': 'Seat type',
  'deliveryScreen.seatPreferences.seatType.sr': 'Seat type, {count} options',
  'deliveryScreen.seatPreferences.rowSeat': 'Row seat',
  'deliveryScreen.seatPreferences.rowSeat.sr': 'Row seat, option {idx} of {count}',
  'deliveryScreen.seatPreferences.tableSeat': 'Table seat',
  'deliveryScreen.seatPreferences.tableSeat.sr': 'Table seat, option {idx} of {count}',
  'deliveryScreen.seatPreferences.features': 'Features',
  'deliveryScreen.seatPreferences.features.sr': 'Features, {count} options',
  'deliveryScreen.seatPreferences.quietCoach': 'Quiet coach',
  'deliveryScreen.seatPreferences.quietCoach.sr': 'Quiet coach, option {idx} of {count}',
  'deliveryScreen.seatPreferences.nearToilets': 'Near toilets',
  'deliveryScreen.seatPreferences.nearToilets.sr': 'Near toilets, option {idx} of {count}',
  'deliveryScreen.seatPreferences.powerSocket': 'Power socket',
  'deliveryScreen.seatPreferences.powerSocket.sr': 'Power socket, option {idx} of {count}',
  'deliveryScreen.seatPreferences.nearLuggageRack': 'Near luggage rack',
  'deliveryScreen.seatPreferences.nearLuggageRack.sr': 'Near luggage rack, option {idx} of {count}',
  'deliveryScreen.seatPreferences.savePreferences': 'Save preferences',
  'deliveryScreen.seatPreferences.seatPreferencesNoGuarantee':
    'Seat preferences cannot be guaranteed',
  'deliveryScreen.seatPreferences.seatPreferencesNoGuarantee.sr':
    'Please note, seat preferences cannot be guaranteed',
  'deliveryScreen.noDeliveryOptions.title': 'No collection options',
  'deliveryScreen.noDeliveryOptions.text':
    'Sorry! There are no collection or delivery options available for your order. This may be because you do not have enough time to collect the ticket selected, or the tickets in your basket do not have matching collection methods.',
  'deliveryScreen.noDeliveryOptions.isSmartcarServiceDown.text':
    "Sorry, we couldn't find any ways to collect this ticket right now because of a technical problem. Please come back later and try again.",
  'deliveryScreen.noDeliveryOptions.removed':
    'Your selected ticket has not been added to your basket',
  'deliveryScreen.noDeliveryOptions.selectDifferent': 'Select a different ticket',
  'deliveryScreen.noDeliveryOptions.proceed': 'Proceed with current basket',
  'photocardForm.firstName': 'First Name {isQorb, select, true {} false {on photocard} other {}}',
  'photocardForm.firstName.sr': 'Tap to enter first name as shown on the photocard, required field',
  'photocardForm.lastName': 'Last Name',
  'photocardForm.lastName.sr': 'Tap to enter last name, required field',
  'photocardForm.photocardNumber': 'Photocard number',
  'photocardForm.photocardNumber.sr': 'Tap to enter photocard number, required field',
  'photocardForm.enterBirthdatePlaceholder': 'Please enter your birthdate',
  'photocardForm.surname': 'Surname',
  'photocardForm.surname.sr': 'Tap to enter surname, required field',
  'photocardForm.dobSelected': 'Date of birth selected. Tap to change',
  'photocardForm.dobEmpty': 'Tap to pick your date of birth, required field',
  'photocardForm.photocardPostcode':
    '{isQorb, select, true {Postcode} false {Photocard postcode} other {Postcode}}',
  'photocardForm.photocardPostcode.sr': 'Tap to enter postcode to look up your address',
  'plan.initialHeading': 'Plan your journey',
  'plan.sr.basketLink': 'View your basket',
  'plan.delivery.title': 'Ticket options',
  'plan.delivery.title.basket.sr': 'Journey added to the basket. Ticket options',
  'plan.delivery.smart.title.available': 'Load to your Vexo Smartcard',
  'plan.delivery.smart.title.unavailable': 'Add to Vexo Smartcard unavailable',
  'plan.delivery.smart.title.notAuthenticated': 'Load to a new, or existing, Vexo Smartcard',
  'plan.delivery.smart.info':
    'Load your ticket to your Vexo Smartcard instantly after purchase using your phone. You must have an NFC enabled phone to load through the app.',
  'plan.delivery.smart.benefit1':
    'Buy and download your tickets at home and skip the queues at the station.',
  'plan.delivery.smart.benefit2':
    'Your smartcard is hard-wearing, so it will not fade or crease like a paper ticket.',
  'plan.delivery.smart.benefit3':
    'If your smartcard is lost or stolen, we will cancel it and replace it free of charge.',
  'plan.delivery.smart.alternativeOptions': 'Alternative loading options',
  'plan.delivery.smart.prefferedLoadingStation':
    'Your preferred loading station is different from the station you first depart from. Please keep this in mind when you load your ticket.',
  'plan.delivery.smart.moreInfoTitle': 'More information',
  'plan.delivery.smart.moreInfo':
    'After your purchase, hold your smartcard against the back of your phone to load your ticket.\n\nYour phone must have NFC, and NFC must be switched on.\n\nIf your phone does not have NFC, you can load your ticket at a station instead.',
  'plan.delivery.smart.station.title':
    'You can also load your ticket(s) at your chosen station 2 hours after purchase.',
  'plan.delivery.smart.station.picker.label': 'Loading station',
  'plan.delivery.smart.station.picker.noResults': 'No station can be found',
  'plan.delivery.smart.station.picker.srLabel':
    'Loading station: {isStationSelected, select, true {{station} selected. Tap to search for a different station} false {Tap to search for a station} other {}}.',
  'plan.delivery.smart.unavailable.title': 'Why is the Vexo Smartcard unavailable?',
  'plan.delivery.smart.unavailable.title.sr':
    'Why is the Vexo Smartcard unavailable? Tap to {isExpanded, select, true {collapse} false {expand} other {}} the next section',
  'plan.delivery.smart.unavailable.bullet.1': 'There is more than one ticket in your basket.',
  'plan.delivery.smart.unavailable.bullet.2':
    'The ticket does not match your smartcard, for example a child ticket on an adult smartcard, or an adult ticket on a child smartcard.',
  'plan.delivery.smart.unavailable.bullet.3':
    'The ticket starts before a new smartcard could reach you.',
  'plan.delivery.smart.unavailable.bullet.4':
    'There is no space left on your smartcard. It can hold up to 5 active or pending tickets.',
  'plan.delivery.smart.disabled':
    'Sorry, our smartcard system has technical issues at the moment. Please choose another delivery method or try again later.',
  'plan.delivery.station.title': 'Collect from station',
  'plan.delivery.station.price': 'free',
  'plan.delivery.station.unavailable.price': 'Unavailable',
  'plan.delivery.station.unavailable.info':
    "We're sorry, but you won't be able to pick up this Season ticket from the station. Please choose another way to collect it instead.",
  'plan.delivery.station.picker.label': 'Collection station',
  'plan.delivery.station.picker.srLabel':
    'Collection station: {isStationSelected, select, true {{station} selected. Tap to search for a different station} false {Tap to search for a station} other {}}.',
  'plan.delivery.station.moreInfo':
    'You need a photocard with any period season ticket.\n\nIf you are renewing your season ticket, you can use the photocard you already have.\n\nPhotocards are free. Take a passport-sized photo to your local station to get one.\n\nPlease show your photocard together with your ticket when asked.',
  'plan.delivery.useSavedPhotocard': 'Use a saved photocard',
  'plan.delivery.addAnotherPhotocard': 'Add another photocard',
  'plan.delivery.radiobutton.sr':
    '{label}, {selected, select, true {option is selected} false {tap to select} other {}}.',
  'plan.delivery.stationPlaceholder': 'Select a station',
  'plan.delivery.savedPhotocard': 'Saved photocard',
  'plan.delivery.eticket.title': 'eTicket',
  'plan.delivery.collectionMethod': 'Collection method',
  'plan.delivery.collectionMethod.sr':
    '{collectionMethod}, {isFree, select, true {free} false {{price}} other {}}, {selected, select, true {option is selected} false {tap to select} other {}}.',
  'plan.delivery.cantBeLoaded': 'Cannot be loaded now.\nPlease check your email.',
  'plan.delivery.qorb.title.available': 'qorb',
  'plan.delivery.qorb.title.unavailable': 'qorb unavailable',
  'plan.delivery.qorb.unavailable.title': 'Why is the qorb unavailable?',
  'plan.delivery.qorb.unavailable.title.sr': 'Why is the qorb unavailable? Tap to read more',
  'plan.delivery.qorb.unavailable.titleGeneral':
    'qorbs are only available on the {brand} network and on routes enabled by other train operators. You cannot use them for:',
  'plan.delivery.qorb.unavailable.manyTickets': 'You can only buy one qorb at a time.',
  'plan.delivery.qorb.unavailable.bullet.1':
    'tickets that are valid on London Underground, such as Travelcards',
  'plan.delivery.qorb.unavailable.bullet.2': 'discounted early bird season tickets',
  'plan.delivery.qorb.unavailable.bullet.3': 'tickets that start today',
  'plan.delivery.qorb.info':
    'Keep your ticket on your phone and scan it at the gates. Your qorb will be in My Tickets after your purchase.',
  'plan.delivery.qorb.benefit1':
    'You only need to add a photo for your first qorb. We keep it in your account.',
  'plan.delivery.qorb.benefit2': 'Scan your phone at the gates, or show it to a member of staff.',
  'plan.delivery.qorb.benefit3': 'To buy a qorb for someone else, please use their account.',
  'plan.delivery.qorb.benefit4': 'qorbs are not accepted on London Underground.',
  'plan.delivery.qorb.moreInfoTitle': 'More information',
  'plan.delivery.qorb.uploadBtn': 'Upload photo',
  'plan.delivery.free': 'free',
  'plan.delivery.discountNotApplayble':
    'If you select this delivery method, your chosen discount code cannot be applied, and you will be charged the full price for your tickets.',
  'plan.delivery.method.collectFromStation': 'Collect your tickets from {stationName} station.',
  'plan.delivery.method.collectFromStation.station': 'Collection station: ',
  'plan.delivery.method.collectFromStation.smartcard':
    'Or, collect at {stationName} station in 2 hours.',
  'plan.delivery.addJourney': 'Add another journey',
  'plan.delivery.checkout': 'Proceed to checkout',
  'plan.delivery.checkout.sr': 'Proceed to checkout, with {collectionMethod}',
  'plan.delivery.collectionNotAvailableDueSmartcard.sr':
    '{collectionMethod} is unavailable for this season ticket. Please choose another way to collect it',
  'plan.delivery.journeyAlerts.title': 'Journey alerts',
  'plan.delivery.journeyAlerts.description':
    'Get real-time updates on delays, disruption and timetable changes for this service.',
  'plan.delivery.journeyAlerts.selectPreference': 'Select what you would like to hear about',
  'plan.delivery.journeyAlerts.preference': 'Notification preference:',
  'plan.delivery.journeyAlerts.preferences.timetable': 'Timetable changes',
  'plan.delivery.journeyAlerts.preferences.delays': 'Delays and disruption',
  'plan.delivery.journeyAlerts.preferences.station': 'Also notify me on station facility issues',
  'plan.delivery.journeyAlerts.preferences.email': 'Email',
  'plan.delivery.journeyAlerts.preferences.app': 'App',
  'plan.tripCard.removeTrip':
    'Remove {ticketType} ticket from {origin} to {destination} valid on {validOn} for {numPassengers} passengers',
  'plan.tripCard.seatReservation': 'Seat reservation{legIndex, plural, =0 {} =1 {} other { (#)}}',
  'plan.tripCard.seats': 'Coach {coach}. Seat {seat}',
  'plan.fareCard.noRailcards': 'No railcards',
  'payment.priceChanged':
    'The price of your order has changed. You have not been charged. Please check the new total before you pay.',
  'payment.paidMeanwhile.title': 'Order complete',
  'payment.paidMeanwhile.text': 'You will see your tickets as soon as you close this form.',
  'payment.lost.unknown.title': 'We couldn’t confirm your payment',
  'payment.lost.order.charged.title': 'We couldn’t issue your tickets',
  'payment.lost.order.charged.text':
    'We took {amount} for order {id}, but could not issue any ticket for it. Please contact our customer support and give them the order number.',
  'payment.lost.changeover.charged.title': 'We couldn’t change your season ticket',
  'payment.lost.changeover.charged.text':
    'We took {amount} for season ticket change {id}, but could not issue the new ticket. Please contact our customer support before you change your ticket again, and give them the number of the change.',
  'payment.lost.changeover.unknown.text':
    'We may have taken {amount} for season ticket change {id}. Please look for the new ticket under My Tickets, and check your email for a confirmation. If you find neither, contact our customer support before you change your ticket again, and give them the number of the change.',
  'payment.lost.railcard.charged.title': 'We couldn’t issue your Railcard',
  'payment.lost.railcard.charged.text':
    'We took {amount} for Railcard order {id}, but could not issue the Railcard. Please contact our customer support before you buy it again, and give them the order number.',
  'payment.lost.railcard.unknown.text':
    'We may have taken {amount} for Railcard order {id}. Please look for your Railcard under Digital Railcards in the menu, and check your email for a confirmation. If you find neither, contact our customer support before you buy it again, and give them the order number.',
  'payment.lost.order.unknown.text':
    'We may have taken {amount} for order {id}. Please look for your tickets under My Tickets, and check your email for a booking confirmation. If you find neither, contact our customer support and give them the order number.',
  'payment.vouchers.pay': 'Pay with eVouchers',
  'payment.vouchers.balance': 'eVoucher balance: £{amount}',
  'payment.vouchers.payable': 'Amount payable with eVouchers',
  'payment.vouchers.update': 'Update',
  'payment.vouchers.notANumber': 'Please enter a number',
  'payment.vouchers.tooLittle': 'Please enter at least £0.01',
  'payment.vouchers.tooMuch': 'Please enter at most {maximum}',
  'orderSummary.planJourney': 'Plan a journey',
  'orderSummary.adults': '{count} {count, plural, one {Adult} other {Adults}}',
  'orderSummary.children': '{count} {count, plural, one {Child} other {Children}}',
  'orderSummary.origin': 'Origin:\u00a0{originStation}',
  'orderSummary.destination': 'Destination:\u00a0{destinationStation}',
  'orderSummary.validFrom': 'Valid from:\u00a0{validFrom}',
  'orderSummary.validTo': 'Valid to:\u00a0{validTo}',
  'basket.addedAfterAll.title': 'Please check your basket',
  'basket.addedAfterAll.text':
    'A ticket from {origin} to {destination} is in your basket, too. If you do not want it, please remove it before you pay.',
  'basket.paymentUnsettled':
    'We are still checking a payment that was made on this phone. Please try again in a few minutes.',
  'basket.removalUnseen':
    'The ticket has been removed, but your basket could not be updated. Please open it again when you have a connection.',
};
