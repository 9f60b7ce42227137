import { getStationName, getStationNameByNLC, stations } from './stationList';

test('finds stations by NLC and by CRS', () => {
  expect(getStationName('YRK')).toEqual({ name: 'York', nlc: '8263', crs: 'YRK' });
  expect(getStationNameByNLC('8263')).toBe(getStationName('YRK'));
  expect(getStationNameByNLC('1072')).toEqual({ name: 'London Terminals', nlc: '1072', crs: '' });
});

test('codes must match exactly', () => {
  expect(getStationName('yrk')).toBeUndefined();
  expect(getStationName('')).toBeUndefined();
  expect(getStationNameByNLC('826')).toBeNull();
  expect(getStationNameByNLC('')).toBeNull();
});

test('every entry is complete', () => {
  const odd = stations.filter(
    ({ name, nlc, crs }) =>
      !name.trim() || !/^([A-Z]{3})?$/.test(crs) || !/^(\d{4}|[A-Z]{1,2}\d+)?$/.test(nlc),
  );
  expect(odd).toEqual([]);
});

test('no two entries share a code', () => {
  const codes = stations.flatMap(({ crs, nlc }) => [crs, nlc]).filter(Boolean);
  expect(codes.filter((code, index) => codes.indexOf(code) !== index)).toEqual([]);
});
