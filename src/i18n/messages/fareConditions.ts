export const fareConditionsMessages = {
  'moreInfo.button.title': 'More info',
  'moreInfo.button.title.sr': 'More information',
  'moreInfoScreen.title': 'More information',
  'moreInfoScreen.title.sr': 'More information',
  'moreInfoScreen.adultAmount':
    '{amount} {isSingle, select, true {Adult} false {Adults at {singlePrice}} other {}}',
  'moreInfoScreen.childAmount':
    '{amount} {isSingle, select, true {Child} false {Children at {singlePrice}} other {}}',
  'moreInfoScreen.firstClass': '1st ',
  'moreInfoScreen.standard': 'Std ',
  'moreInfoScreen.validDatesTitle': 'Valid dates:',
  'moreInfoScreen.outbound': 'Outbound:',
  'moreInfoScreen.inbound': 'Inbound:',
  'moreInfoScreen.journeyBreak':
    '{isAllowed, select, true {You can break and resume your journey} false {You cannot break and resume your journey} other {}}.',
  'moreInfoScreen.journeyBreak.title': 'Break of journey',
  'moreInfoScreen.validFrom.title': '*Valid from',
  'moreInfoScreen.validTo.title': '*Valid to',
  'moreInfoScreen.ticketValidity.title': 'Your ticket is only valid from the following stations:',
  'moreInfoScreen.showRestrictions': 'Show ticket restrictions',
  'moreInfoScreen.details': 'Details',
  'moreInfoScreen.details.sr.hintDestination': 'National Rail web page',
  'moreInfoScreen.outward': 'Outward:',
  'moreInfoScreen.return': 'Return:',
  'moreInfoScreen.bringRailcard': 'You must bring your Railcard(s) with you on your journey',
  'moreInfoScreen.groupSaveSubtitle':
    'To ensure you get the best value, some children have been treated as adults to qualify for the GroupSave discount.\n\nThis fare contains a GroupSave discount and is only valid if all passengers travel together.',
  'moreInfoScreen.groupSaveLink': 'See details of exclusions and restrictions.',
  'moreInfoScreen.groupSaveLink.sr.hintDestination': 'GroupSave invormation web page',
  'moreInfoScreen.advancedFareText':
    'Advance fares are valid only on the date and train shown on the ticket. They are non-refundable, but you can amend your ticket before you travel.',
};
