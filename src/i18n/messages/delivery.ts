/** The texts of the delivery step that are the same for all brands. */
export const deliveryMessages = {
  'delivery.title': 'Collection',
  'delivery.moreInformation': 'More information',
  'delivery.tryAgain': 'Try again',
  'delivery.seats.sr': 'Request a seat, free',
  'delivery.switch.sr': 'switch, status {isOn, select, true {on} other {off}}',

  'delivery.eticket.info':
    'eTickets will be emailed to you immediately after booking and can be accessed through the ticket wallet.',
  'delivery.eticket.moreInfo.1':
    'The order you have chosen is available as an electronic ticket (eTicket). Once your booking has been completed your ticket will be sent to you.',
  'delivery.eticket.moreInfo.2':
    'You can use a mobile device to present your ticket for inspection or to pass through a ticket barrier, where barcode scanners are available. Where scanners are not available, please present the ticket displayed on your mobile device to a member of staff operating the ticket barrier.',
  'delivery.eticket.moreInfo.3':
    'Alternatively, you can print your ticket using plain white A4 paper.',
  'delivery.eticket.moreInfo.4': 'eTickets are not accepted on London Underground services.',

  'delivery.tripLost':
    'Your ticket from {origin} to {destination} could not be added again with your seats, and is no longer in your basket. Please select it again.',
  'delivery.tripUncertain':
    'The connection was lost while your seats were being requested. Your ticket from {origin} to {destination} may no longer be in your basket. To complete the request, please proceed to checkout again.',
  'delivery.paymentUnsettled':
    'We are still checking a payment for this order. Until then, it cannot be changed.',

  'delivery.aboutSmartcard.title': 'Loading the Vexo',
  'delivery.aboutSmartcard.1':
    'Just tap your Vexo Smartcard on the back of your phone, and your ticket is ready to use.',
  'delivery.aboutSmartcard.2':
    'To load tickets with the app, your phone needs NFC, and NFC must be switched on.',
  'delivery.aboutSmartcard.3':
    'Some devices have no NFC, among them the iPhone 6 or earlier and tablets.',
  'delivery.aboutETicket.title': 'About eTicket',
  'delivery.aboutETicket.1':
    'Your order is available as an eTicket. We will send it to you as soon as your booking is complete.',
  'delivery.aboutETicket.2':
    'Show it on your mobile device when tickets are inspected, or scan it at barriers that have a barcode scanner. At all other barriers, please show it to a member of staff.',
  'delivery.aboutETicket.3': 'You can also print it on plain white A4 paper.',
  'delivery.aboutETicket.4': 'eTickets are not accepted on the London Underground.',
  'delivery.aboutPhotocard.title': 'Photocard',
  'delivery.aboutPhotocard.1':
    'We cannot sell you a season ticket without a valid photocard: every period season ticket needs one.',
  'delivery.aboutPhotocard.2':
    'When you renew your season ticket, you can keep using the photocard that you have.',
  'delivery.aboutPhotocard.3':
    'Your local station issues photocards free of charge. Please bring a passport-sized photo.',
  'delivery.aboutPhotocard.4':
    'Whenever your ticket is inspected, please show it together with your photocard.',

  'delivery.station.differs':
    'Your preferred collection station is different to your first departure station. Please keep this in mind when collecting your ticket.',
  'delivery.station.needsPhotocard':
    'We cannot sell a Season Ticket without a valid photocard. Please enter your photocard details.',
  'delivery.station.selectPhotocard': 'Select photocard',
  'delivery.station.noPhotocard': 'No selected photocard',
  'delivery.holder.optional': '{label} (optional)',
  'delivery.holder.savePhotocard': 'Save this photocard',
  'forms.alert.fieldNames.nickName': 'Nickname',
  'delivery.photo.otherKind': 'This file cannot be used. Please choose a JPEG or PNG photo.',
  'delivery.photo.broken': 'This photo cannot be read. Please choose another one.',
  'delivery.photo.tooLarge': 'This photo is too large. Please choose a smaller one.',
  'delivery.register.title': 'Get the Vexo Smartcard',
};
