export const liveMessages = {
  'liveScreen.title': 'Live departures and arrivals',
  'liveScreen.sr.title': 'Search for live departures and arrivals',
  'liveTab.arrivals.title': 'Arrivals',
  'liveTab.arrivals.atPrefix': 'At ',
  'liveTab.arrivals.fromPrefix': 'From ',
  'liveTab.departures.title': 'Departures',
  'liveTab.origin.departures.title': 'Leaving from',
  'liveTab.origin.departures.sr':
    '{isStationSelected, select, true {Leaving from station, {station} selected. Tap to search for different Leaving from station } false {Tap to search for Leaving from station} other {}}.',
  'liveTab.origin.arrivals.title': 'Arriving at',
  'liveTab.origin.arrivals.sr':
    '{isStationSelected, select, true {Arriving at station, {station} selected. Tap to search for different Arriving at station } false {Tap to search for Arriving at station} other {}}.',
  'liveTab.destination.departures.title': 'Going to',
  'liveTab.destination.departures.sr':
    '{isStationSelected, select, true {Going to station, {station} selected. Tap to search for different Going to station } false {Tap to search for Going to station} other {}}.',
  'liveTab.destination.arrivals.title': 'From',
  'liveTab.destination.arrivals.sr':
    '{isStationSelected, select, true {From station, {station} selected. Tap to search for different From station } false {Tap to search for From station} other {}}.',
  'liveTab.stations.errorMessage': 'Origin and destination stations must be different',
  'liveTab.stations.emptyErrorMessage': 'Please enter both origin and destination stations',
  'liveTab.swapButton.departures.sr': 'Tap to swap leaving from and going to stations.',
  'liveTab.swapButton.arrivals.sr': 'Tap to swap Arriving at and From stations.',
  'liveTab.originEmptyError': 'Please select a station',
  'liveTab.search.departures': 'Show Live Departures',
  'liveTab.search.arrivals': 'Show Live Arrivals',
  'liveTab.results.due': 'Due',
  'liveTab.results.destination': 'Destination',
  'liveTab.results.platformColumn': 'Platform',
  'liveTab.results.platform': 'Plat. {platform}',
  'liveTab.results.station.fromToPrefix':
    '{isDestination, select, true {to: } false {from: } other {}}',
  'liveTab.results.departures.itemCollapsed.onTime.sr':
    '{std}, to {destination}, {isPlatformAvailable, select, true {will depart from platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}}, {seatingAvailability}. Travel time {hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}}. Tap to see more information',
  'liveTab.results.departures.itemCollapsed.delayKnownTime.sr':
    '{std}, expected at {etd}, to {destination} {isPlatformAvailable, select, true {will depart from platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}},  {seatingAvailability}. Travel time {hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}}. Tap to see more information',
  'liveTab.results.departures.itemCollapsed.delay.sr':
    '{std}, delayed to {destination} {isPlatformAvailable, select, true {will depart from platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}}, {seatingAvailability}. Travel time {hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}}. Tap to see more information',
  'liveTab.results.departures.itemCollapsed.cancelled.sr':
    '{std}, to {destination} is cancelled. Tap to see more information',
  'liveTab.results.departures.itemCollapsed.departed.sr':
    '{std}, to {destination}, departed at {atd}, {isPlatformAvailable, select, true {will depart from platform {platformNumber}} false {} other {}} {isBusReplacement, select, true {Bus replacement} false {} other {}}. Travel time {hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}}. Tap to see more information',
  'liveTab.results.departures.itemExpanded.onTime.sr':
    'This train is on time. Tap to hide more information',
  'liveTab.results.departures.itemExpanded.delayKnownTime.sr':
    'This train is running late. Tap to hide more information',
  'liveTab.results.departures.itemExpanded.delay.sr':
    'This train is delayed. Tap to hide more information',
  'liveTab.results.departures.itemExpanded.cancelled.sr':
    'This train is cancelled. Tap to hide more information',
  'liveTab.results.departures.itemExpanded.departed.sr':
    'This train has departed. Tap to hide more information',
  'liveTab.results.arrivals.itemCollapsed.onTime.sr':
    '{sta}, from {origin} {isPlatformAvailable, select, true {will arrive at platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}}, {seatingAvailability}. tap to see more information',
  'liveTab.results.arrivals.itemCollapsed.delayKnownTime.sr':
    '{sta}, expected at {eta}, from {origin} {isPlatformAvailable, select, true {will arrive at platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}}, {seatingAvailability}. tap to see more information',
  'liveTab.results.arrivals.itemCollapsed.delay.sr':
    '{sta}, delayed from {origin} {isPlatformAvailable, select, true {will arrive at platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}}, {seatingAvailability}. tap to see more information',
  'liveTab.results.arrivals.itemCollapsed.cancelled.sr':
    '{sta}, from {origin} is cancelled. tap to see more information',
  'liveTab.results.arrivals.itemCollapsed.departed.sr':
    '{sta}, from {origin} departed at {ata} {isPlatformAvailable, select, true {will arrive at platform {platformNumber}} false {} other {}}. {isBusReplacement, select, true {Bus replacement} false {} other {}}, {seatingAvailability}. tap to see more information',
  'liveTab.results.collapse.sr': 'Tap to hide the details of this train',
  'liveTab.results.showCallingPoints': 'Show calling points',
  'liveTab.results.showCallingPoints.sr': 'Tap to see where this train calls',
  'liveTab.results.coaches': '{coaches} coaches',
  'liveTab.results.departInTime': 'In {mins, plural, =0 {No} =1 {1 min} other {# mins}}',
  'liveTab.results.busReplacement': 'Bus Replacement',
  'liveTab.results.groupedStationName':
    '{stationName1}{hasGroupedStation, select, true {and {stationName2}} other {}}',
  'liveTab.results.duration':
    '{hasHours, select, true {{hours, plural, =0 {No} =1 {1 hr } other {# hrs }}} false {} other {}}{hasMinutes, select, true {{minutes, plural, =0 {No} =1 {1 min} other {# mins}}} false {} other {}}',
  'liveTab.results.travelTime': 'Travel time ',
  'liveTab.results.departed': 'Departed at',
  'liveTab.results.from': 'From',
  'liveTab.results.to': 'To',
  'liveTab.results.departingFrom': 'Departing from:',
  'liveTab.results.arrivingAt': 'Arriving at:',
  'liveTab.results.departedTitle': 'Departed',
  'liveTab.results.delayedTitle': 'Delayed',
  'liveTab.results.delayedTimeTitle': 'Running late',
  'liveTab.results.earlyTimeTitle': 'Running early',
  'liveTab.results.cancelled': 'Cancelled',
  'liveTab.results.onTime': 'On time',
  'liveTab.results.RecentSearches': 'Recent searches',
  'liveTab.bulletins.title': 'Station updates',
  'liveTab.bulletins.warning': 'A service update is available for this station',
  'liveTab.bulletins.warning.sr':
    'Warning. A service update is available for this station, tap to read it',
  'liveTab.bulletins.warningRoute': 'A service update is available for this route',
  'liveTab.noResults.warning': 'No direct journeys found',
  'liveTab.noResults.offlineWarning':
    'It looks like you might be offline, please check your internet connection and try again.',
  'liveTab.callingPoints.title.sr': 'Calling points {origin} to {destination}',
  'liveTab.callingPoints.to': 'to ',
  'liveTab.callingPoints.splitTitle.Divide': 'Train splits to {station}',
  'liveTab.callingPoints.splitTitle.Join': 'Joins train from {station}',
  'liveTab.callingPoints.header.sr':
    '{departureTime} from {departureStation} arriving at {arrivalStation} at {arrivalTime}. This service is a {toc} service which {coaches, plural, =0 {} =1 {has {coaches} coach and} other {has {coaches} coaches and}} takes {hasHours, select, true {{hours} hr} other {}} {hasMinutes, select, true {{minutes} mins} false {} other {}}. This service is {serviceStatus}.',
  'liveTab.clearStation.sr': 'Clear {station}',
  'stationDetailsScreen.sr.onScreenEnter': 'Station details screen',
  'stationDetailsScreen.sr.navigateBack': 'Tap to go back to the previous screen.',
  'stationDetailsScreen.sr.screenTitle': '{stationName} station details',
  'stationDetailsScreen.sr.pinStationHint':
    '{pinned, select, true {This station is pinned. Tap to unpin it from} false {This station is not pinned. Tap to pin it to} other {}} your home screen',
  'stationDetailsScreen.sr.pinned': 'Station pinned to your home screen',
  'stationDetailsScreen.sr.unpinned': 'Station unpinned from your home screen',
  'stationDetailsScreen.sr.departureBoardLink': 'Tap to see live departures from {stationName}',
  'stationDetailsScreen.pinStationHint':
    '{hasReachedLimit, select, true {You’ve reached the maximum of {maxWidgetStations} pinned stations. To pin this one, please unpin another station first.} false {Tap the icon to pin this station to your home screen.} other {}}',
  'stationDetailsScreen.planSection.title': 'Plan a journey',
  'stationDetailsScreen.planSection.fromTo': 'From {from} to {to}',
  'stationDetailsScreen.planSection.from': 'from',
  'stationDetailsScreen.planSection.sr':
    'Tap to plan a journey {isFrom, select, true {from} false {to} other {}} {stationName}',
  'stationDetailsScreen.planSection.to': 'to',
  'stationDetailsScreen.departureBoardLink': 'Live departures from {stationName}',
  'stationDetailsScreen.tabLabel.general': 'General',
  'stationDetailsScreen.tabLabel.facilities': 'Facilities',
  'stationDetailsScreen.tabLabel.accessibility': 'Accessibility',
  'stationDetailsScreen.tabLabel.parking': 'Parking',
  'stationDetailsScreen.tab.general.stationAlertsHeading': 'Station alerts',
  'stationDetailsScreen.tab.general.noStationAlerts': 'There are no alerts for this station',
  'stationDetailsScreen.tab.general.stationAddressHeading': 'Station address',
  'stationDetailsScreen.tab.general.stationAddress': '{address}',
  'stationDetailsScreen.tab.general.stationAddress.sr.hintDestination': 'station map web page',
  'stationDetailsScreen.tab.general.stationOpHeading': 'Station operator',
  'stationDetailsScreen.tab.general.stationOperator': '{operator}',
  'stationDetailsScreen.tab.general.stationCrsHeading': 'Station code',
  'stationDetailsScreen.tab.general.stationCrs': '{crs}',
  'stationDetailsScreen.tab.general.smartCardData': 'Smartcard',
  'stationDetailsScreen.tab.general.smartCardDataSmartcardIssued': 'Smartcards issued here\n',
  'stationDetailsScreen.tab.general.smartCardDataSmartcardTopup': 'Smartcard top-up\n',
  'stationDetailsScreen.tab.general.smartCardDataSmartcardValidator': 'Smartcard readers',
  'stationDetailsScreen.tab.general.smartCardDataNoInfo': 'No smartcard information available',
  'stationDetailsScreen.tab.general.oysterData': 'Oyster',
  'stationDetailsScreen.tab.general.oysterPrePay': 'Pay as you go\n',
  'stationDetailsScreen.tab.general.oysterValidator': 'Oyster card readers\n',
  'stationDetailsScreen.tab.general.oysterTopup': 'Oyster top-up',
  'stationDetailsScreen.tab.general.oysterDataNoInfo': 'No Oyster information available',
  'stationDetailsScreen.tab.general.ticketMachine': 'Ticket machine',
  'stationDetailsScreen.tab.general.ticketMachineYes': 'Available',
  'stationDetailsScreen.tab.general.ticketMachineNo': 'Not available',
  'stationDetailsScreen.tab.general.ticketMachineNotesTitle': 'Ticket office information',
  'stationDetailsScreen.tab.general.ticketMachineNotes': '{ticketOfficeNote}',
  'stationDetailsScreen.tab.general.ticketOfficeOpeningsTitle': 'Ticket office opening times',
  'stationDetailsScreen.tab.general.ticketOfficeOpenings': '{ticketOfficeOpenings}',
  'stationDetailsScreen.tab.facilities.heading': 'Station facilities',
  'stationDetailsScreen.tab.facility.toilets': 'Toilets',
  'stationDetailsScreen.tab.facility.seatArea': 'Seated area',
  'stationDetailsScreen.tab.facility.waitingRoom': 'Waiting room',
  'stationDetailsScreen.tab.facility.waitingRoomAvailability': '{waitingRoomNote}{availability}',
  'stationDetailsScreen.tab.facility.atm': 'Cash machine',
  'stationDetailsScreen.tab.facility.refreshments': 'Refreshments',
  'stationDetailsScreen.tab.facility.telephone': 'Telephones',
  'stationDetailsScreen.tab.facility.babyChanging': 'Baby changing',
  'stationDetailsScreen.tab.facility.shops': 'Shops',
  'stationDetailsScreen.tab.accessibility.heading': 'Customer helpline',
  'stationDetailsScreen.tab.accessibility.phoneNumber':
    'Tap to call our customer helpline on {phoneNumber}',
  'stationDetailsScreen.tab.accessibility.helpLineAvailability':
    'Call us if you need help before or during your journey.',
  'stationDetailsScreen.tab.accessibility.assistedTravel': 'Book Passenger Assist',
  'stationDetailsScreen.tab.accessibility.customerHelpPointModal':
    'When you arrive, please speak to a member of staff or use a help point.\n\n{meetingPoint}',
  'stationDetailsScreen.tab.accessibility.disabledDropOffPointModal':
    '{available, select, true {There is a drop-off point for disabled passengers at this station.} false {There is no drop-off point for disabled passengers at this station.} other {}}',
  'stationDetailsScreen.tab.accessibility.noCarParks': 'There are no car parks at this station',
  'stationDetailsScreen.tab.accessibility.noDisabledFacilities':
    'There are no National Key toilets listed for this station.',
  'stationDetailsScreen.tab.accessibility.stationAssist': 'Passenger Assist meeting points',
  'stationDetailsScreen.tab.accessibility.disabledDropOff':
    'Drop-off point for disabled passengers',
  'stationDetailsScreen.tab.accessibility.disabledRadar': 'National Key (RADAR) toilets',
  'stationDetailsScreen.tab.accessibility.disabledRadarModal':
    'You can open National Key toilets with a RADAR key.\n\n{nationalKeyToiletsLocation}',
  'stationDetailsScreen.tab.accessibility.staffAvailability': 'Staff availability',
  'stationDetailsScreen.tab.accessibility.staffAvailabilityModal':
    '{noData, select, true {Information about staff availability is not available for this station.} false {{staffHelpAvailable}{staffHelpAvailableNote}} other {}}',
  'stationDetailsScreen.tab.accessibility.wheelchairAccess':
    'Accessible ticket machines and booking office',
  'stationDetailsScreen.tab.accessibility.wheelchairAccessModal':
    '{accessibleTicketMachinesAvailable, select, true {Accessible ticket machines are available at this station.} false {Accessible ticket machines are not available at this station.} other {}}{accessibleTicketMachinesNote}\n\n{accessibleBookingOfficeAvailable, select, true {An accessible booking office counter is available at this station.} false {An accessible booking office counter is not available at this station.} other {}}{accessibleBookingOfficeNote}',
  'stationDetailsScreen.tab.accessibility.rampForTrainAccess': 'Ramp for train access',
  'stationDetailsScreen.tab.accessibility.rampForTrainAccessAvailableModal':
    '{available, select, true {A ramp for getting on and off the train is available at this station.} false {A ramp for getting on and off the train is not available at this station.} other {}}',
  'stationDetailsScreen.tab.accessibility.stepFreeAccess': 'Step-free access',
  'stationDetailsScreen.tab.accessibility.stepFreeAccessModal':
    'At this station: {stepFreeAccessCoverage}',
  'stationDetailsScreen.tab.accessibility.stepFreeAccessNoDataModal':
    'Information about step-free access is not available for this station.',
  'stationDetailsScreen.tab.accessibility.accessibleTaxis': 'Accessible taxis',
  'stationDetailsScreen.tab.accessibility.accessibleTaxisModal':
    '{available, select, true {Accessible taxis are available at this station.} false {Accessible taxis are not available at this station.} other {}}{accessibleTaxisNote}',
  'stationDetailsScreen.tab.accessibility.accessiblePublicTelephones':
    'Accessible public telephones',
  'stationDetailsScreen.tab.accessibility.accessiblePublicTelephonesModal':
    '{available, select, true {Accessible public telephones are available at this station.} false {Accessible public telephones are not available at this station.} other {}}{accessiblePublicTelephonesNote}',
  'stationDetailsScreen.tab.accessibility.wheelchairsAvailable': 'Wheelchairs',
  'stationDetailsScreen.tab.accessibility.wheelchairsAvailableModal':
    '{available, select, true {Wheelchairs are available at this station.} false {Wheelchairs are not available at this station.} other {}}',
  'stationDetailsScreen.tab.parking.alertInfo.linkHintDestination':
    'car parking information web page',
  'stationDetailsScreen.tab.parking.alertInfo.text': 'Find more information on ',
  'stationDetailsScreen.tab.parking.alertInfo.textLink': 'car parking here',
  'stationDetailsScreen.tab.parking.alertInfo.textLink.sr':
    'Tap to find more information on car parking',
  'stationDetailsScreen.tab.parking.error.noResults.title': 'No results',
  'stationDetailsScreen.tab.parking.error.noResults.title.sr': 'No car parking results',
  'stationDetailsScreen.tab.parking.error.noResults.infoText':
    'There is no parking information available for this station.{withLink, select, true { Find more information on } false {} other {}}',
  'stationDetailsScreen.tab.parking.error.noResults.infoText.sr':
    'There is no parking information available for this station.{withLink, select, true { Tap to find more information on car parking} false {} other {}}',
  'stationDetailsScreen.tab.parking.listItem.availability.sr':
    'Car park opening times: {availability}',
  'stationDetailsScreen.tab.parking.listItem.sr.availability.from': 'from',
  'stationDetailsScreen.tab.parking.listItem.sr.availability.to': 'to',
  'stationDetailsScreen.tab.parking.listItem.chargeTable.sr':
    'Parking charges. Off peak: {offPeakCharge}. Per hour: {perHourCharge}. Daily: {dailyCharge}. Weekly: {weeklyCharge}. Monthly: {monthlyCharge}. Three monthly: {threeMonthlyCharge}. Six monthly: {sixMonthlyCharge}. Annual: {annualCharge}.',
  'stationDetailsScreen.tab.parking.listItem.chargeTable.sr.unavailable': 'Unavailable',
  'stationDetailsScreen.tab.parking.listItem.label.operator': 'Operator',
  'stationDetailsScreen.tab.parking.listItem.label.spaces': 'Spaces',
  'stationDetailsScreen.tab.parking.listItem.label.note': 'Note',
  'stationDetailsScreen.tab.parking.listItem.label.availability.mondayToSunday': 'Monday to Sunday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.mondayToFriday': 'Monday to Friday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.weekend': 'Weekend',
  'stationDetailsScreen.tab.parking.listItem.label.availability.monday': 'Monday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.tuesday': 'Tuesday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.wednesday': 'Wednesday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.thursday': 'Thursday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.friday': 'Friday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.saturday': 'Saturday',
  'stationDetailsScreen.tab.parking.listItem.label.availability.sunday': 'Sunday',
  'stationDetailsScreen.tab.parking.listItem.label.offPeakCharge': 'Off peak charge',
  'stationDetailsScreen.tab.parking.listItem.label.perHourCharge': 'Per hour charge',
  'stationDetailsScreen.tab.parking.listItem.label.dailyCharge': 'Daily charge',
  'stationDetailsScreen.tab.parking.listItem.label.weeklyCharge': 'Weekly charge',
  'stationDetailsScreen.tab.parking.listItem.label.monthlyCharge': 'Monthly charge',
  'stationDetailsScreen.tab.parking.listItem.label.threeMonthlyCharge': 'Three monthly charge',
  'stationDetailsScreen.tab.parking.listItem.label.sixMonthlyCharge': 'Six monthly charge',
  'stationDetailsScreen.tab.parking.listItem.label.annualCharge': 'Annual charge',
  'stationDetailsScreen.tab.parking.listItem.tableHeader.label.day': 'Day',
  'stationDetailsScreen.tab.parking.listItem.tableHeader.label.openingTimes': 'Opening times',
  'stationDetailsScreen.tab.parking.listItem.tableHeader.label.parking': 'Parking',
  'stationDetailsScreen.tab.parking.listItem.tableHeader.label.cost': 'Cost',
  'stationDetailsScreen.tab.parking.listItem.cta.buyParking': 'Buy Parking',
  'stationDetailsScreen.tab.parking.listItem.cta.buyParking.linkHintDestination':
    '{operator} parking web page',
  'stepFree.stepFreeGreen.label': 'Step-free access',
  'stepFree.stepFreeOrange.label': 'Some step-free access',
  'stepFree.stepFreeRed.label': 'No step-free access',
  'stepFree.unknown.label': 'no information on step-free access',
  'stepFreeModal.title': 'Step-free access',
  'stepFreeModal.title.sr.hintDestination': 'Step-free access web page',
  'stepFreeModal.back': 'Back',
  'stepFreeModal.description':
    'Step-free stations have lifts or ramps, so you don’t need to use escalators or stairs. We’ll tell you about short-term changes in your journey planner results.',
  'stepFreeModal.assistDescription':
    'If you need help on your journey, you can book Passenger Assist with our ',
  'stepFreeModal.passengerAssistFrom': 'Passenger Assist form',
  'stepFreeModal.contactUs':
    ', by phone or by text relay. You’ll find both numbers under Assistance helplines.',
  'stepFreeModal.stepFreeGreen.label': 'Category A station: step-free access to all platforms.',
  'stepFreeModal.stepFreeOrange.label':
    'Category B station: some step-free access, possibly in one direction only.',
  'stepFreeModal.stepFreeRed.label': 'Category C station: no step-free access to any platform.',
  'stepFreeModal.passengerAssist.moreInfo.label': 'More information',
  'stepFreeModal.moreInfo.label': 'More information about step-free access',
};
