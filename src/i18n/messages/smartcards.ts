/**
 * Holds the smartcard texts in two groups: a help page with numbered points, and messages for
 * failures while a card is read or loaded, stored under 'rtdErrors.' plus an error code. No text
 * here has a placeholder, so parseMessage turns each one into a single piece of plain text and no
 * values are needed. A literal brace added to a text would be taken as the start or end of a
 * placeholder and make the parser throw.
 */
export const smartcardsMessages = {
  'part11HelpScreen.title': 'Vexo smartcard help',
  'part11HelpScreen.sr.title': 'Help with your Vexo smartcard',
  'part11HelpScreen.content':
    'If you’re having trouble loading, viewing or activating your Vexo smartcard ticket, please check the following:',
  'part11HelpScreen.points.1':
    'Hold your Vexo card against the upper back of your phone for 20 seconds – you may need to slowly move the card to find the NFC reader',
  'part11HelpScreen.points.2':
    'It can take up to 5 minutes for a recently purchased ticket to become available to load. In some cases it may take up to 15 minutes',
  'part11HelpScreen.points.3':
    'Make sure your device supports NFC – we use NFC to load and view your Vexo smartcard',
  'part11HelpScreen.points.4':
    "If you're using an Android device, check NFC is switched on. If you're using an iOS device, check if Apple Pay is working and that your device is running iOS 13 or later",
  'part11HelpScreen.points.5': 'Try closing the app and opening it again',
  'part11HelpScreen.points.6': 'Try restarting your phone',
  'part11HelpScreen.points.7': 'Check you have the most recently updated version of this app',
  'part11HelpScreen.points.8': 'Need more help? See our Vexo Smartcard FAQs page',
  'rtdErrors.ERROR_CM_IO':
    'We lost contact with your smartcard. Please hold it still and try again.',
  'rtdErrors.ERROR_CM_APDU_SW': 'Your smartcard gave an answer we didn’t expect. Please try again.',
  'rtdErrors.ERROR_CM_UNSUPPORTED': 'Your phone can’t read this card.',
  'rtdErrors.ERROR_CM_INCORRECT':
    'This isn’t the smartcard we expected. Please check that you’re using the right one.',
  'rtdErrors.ERROR_CM_MULTIPLE_PRESENT':
    'We found more than one card. Please hold only your smartcard against your phone.',
  'rtdErrors.ERROR_CM_NOT_PRESENT':
    'We couldn’t find your smartcard. Please hold it against the back of your phone.',
  'rtdErrors.ERROR_RTD_NO_TXN': 'There is nothing to load to your smartcard.',
  'rtdErrors.ERROR_RTD_REQUEST_DETAILS_REQUIRED':
    'Some details are missing from this request. Please start again.',
  'rtdErrors.ERROR_RTD_CARD_CORRUPT':
    'We can’t read the tickets on your smartcard. Please contact customer services.',
  'rtdErrors.ERROR_RTD_CARD_EXPIRED': 'Your smartcard has expired, so we can’t load tickets to it.',
  'rtdErrors.ERROR_RTD_CARD_NOT_SUPPORTED': 'Tickets can’t be loaded to this type of smartcard.',
  'rtdErrors.ERROR_RTD_CARD_BLOCKED': 'Your smartcard is blocked, so we can’t load tickets to it.',
  'rtdErrors.ERROR_RTD_ISAM_ERROR':
    'We couldn’t check your smartcard securely. Please try again later.',
  'rtdErrors.ERROR_RTD_ISAM_ALLOCATION_ERROR':
    'Our smartcard service is busy. Please try again in a few minutes.',
  'rtdErrors.ERROR_RTD_UNSPECIFIED':
    'Something went wrong while loading your tickets. Please try again.',
  'rtdErrors.ERROR_RTD_COMMS':
    'We couldn’t reach our smartcard service. Please check your internet connection and try again.',
  'rtdErrors.ERROR_RTD_COMMS_AUTHENTICATION_REQUIRED': 'Please log in again to load your tickets.',
  'rtdErrors.ERROR_RTD_CANCELLED': 'Loading was cancelled.',
  'rtdErrors.ERROR_RTD_NOT_PERFORMED': 'Your tickets were not loaded. Please try again.',
  'rtdErrors.CARD_CORRUPT': 'Your smartcard can’t be read. Please contact customer services.',
  'rtdErrors.CARD_EXPIRED': 'Your smartcard has expired.',
  'rtdErrors.CARD_NOT_SUPPORTED': 'This type of smartcard is not supported.',
  'rtdErrors.CARD_BLOCKED': 'Your smartcard is blocked. Please contact customer services.',
  'rtdErrors.CARD_FULL':
    'Your smartcard is full. A ticket must expire before you can load another one.',
  'rtdErrors.PRODUCT_CORRUPT': 'This ticket can’t be read. Please contact customer services.',
  'rtdErrors.PRODUCT_EXPIRED': 'This ticket has expired.',
  'rtdErrors.PRODUCT_NOT_SUPPORTED': 'This type of ticket is not supported.',
  'rtdErrors.PRODUCT_BLOCKED': 'This ticket is blocked. Please contact customer services.',
  'rtdErrors.PRODUCT_MAX_VALUE_REACHED': 'This ticket already holds the highest value allowed.',
  'rtdErrors.PRODUCT_NOT_FOUND': 'We couldn’t find this ticket on your smartcard.',
  'rtdErrors.ID_PRODUCT_NOT_FOUND': 'We couldn’t find your customer details on this smartcard.',
  'rtdErrors.UNSPECIFIED': 'Something went wrong with your smartcard. Please try again.',
};
