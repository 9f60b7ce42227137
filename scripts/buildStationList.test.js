const { buildList, readLocations } = require('./buildStationList');

const aRecord = (nlc, description, crs, start = '01012020', end = '31122999') =>
  `RL70${nlc}0${end}${start}${start}70 ${nlc}${description.padEnd(16)}${crs.padEnd(3)}`;

test('the fares feed gives stations their codes and adds the other places', () => {
  const file = [
    '/!! Start of file',
    aRecord('8263', 'YORK', 'YRK'),
    aRecord('9999', 'YORK GROUND', 'YRK'),
    aRecord('1072', 'LONDON TERMINALS', ''),
    aRecord('0001', 'CLOSED HALT', 'CLO', '01012020', '31122021'),
    aRecord('H123', "KING'S LYNN+BUS", ''),
    'RA7082630311229998263YRK',
  ].join('\r\n');
  const stations = [
    { crsCode: 'ABE', stationName: 'Aber' },
    { crsCode: 'YRK', stationName: 'York' },
  ];
  expect(buildList(stations, readLocations(file, new Date('2026-06-01')))).toEqual([
    'ABE    Aber',
    'YRK8263York',
    'YRK9999York Ground',
    '   1072London Terminals',
    "   H123King's Lynn+Bus",
  ]);
});
