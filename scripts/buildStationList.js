/**
 * Rebuilds the app's station list, `src/model/stations/stations.json`:
 *
 *     node scripts/buildStationList.js [locations file]
 *
 * Names and CRS codes of the stations come from the package `uk-railway-stations`. The list itself
 * keeps the national location codes (NLC). The codes that it lacks, and the places that are no
 * stations (groups, zones, buses), are in the locations file of the national fares feed,
 * RJFAFnnn.LOC, which its licence holders unpack from the feed.
 *
 * Each entry is a text: three characters CRS, four NLC, both blank when there is none, and the name.
 */
const fs = require('node:fs');
const path = require('node:path');

const listFile = path.resolve(__dirname, '../src/model/stations/stations.json');

const readEntry = (entry) => ({
  crs: entry.slice(0, 3).trim(),
  nlc: entry.slice(3, 7).trim(),
  name: entry.slice(7),
});

const writeEntry = ({ crs, nlc, name }) => `${crs.padEnd(3)}${nlc.padEnd(4)}${name}`;

/** The feed writes days as ddmmyyyy. */
const toSortable = (day) => `${day.slice(4)}${day.slice(2, 4)}${day.slice(0, 2)}`;

const toTitleCase = (text) =>
  text.toLowerCase().replace(/(^|[\s(+/&-])([a-z])/g, (letters) => letters.toUpperCase());

/** The location records ("RL") of the feed that hold today, each code once. */
const readLocations = (text, today = new Date()) => {
  const day = today.toISOString().slice(0, 10).replaceAll('-', '');
  const locations = new Map();
  for (const line of text.split(/\r?\n/)) {
    const nlc = line.slice(36, 40).trim();
    const isValid = toSortable(line.slice(17, 25)) <= day && day <= toSortable(line.slice(9, 17));
    if (line.startsWith('RL') && nlc && isValid && !locations.has(nlc)) {
      const name = toTitleCase(line.slice(40, 56).trim());
      locations.set(nlc, { crs: line.slice(56, 59).trim(), nlc, name });
    }
  }
  return [...locations.values()];
};

/** Stations first, so that a CRS code shared with another place finds the station. */
const buildList = (stations, locations) => {
  const nlcs = new Map(locations.toReversed().map(({ crs, nlc }) => [crs, nlc]));
  const entries = stations.map(({ crsCode: crs, stationName: name }) => ({
    crs,
    nlc: nlcs.get(crs) ?? '',
    name,
  }));
  const listed = new Set(entries.map(({ nlc }) => nlc));
  const others = locations.filter(({ nlc }) => nlc && !listed.has(nlc));
  return [...entries, ...others].map(writeEntry);
};

const main = () => {
  const [locationsFile] = process.argv.slice(2);
  const locations = locationsFile
    ? readLocations(fs.readFileSync(locationsFile, 'latin1'))
    : JSON.parse(fs.readFileSync(listFile, 'utf8')).map(readEntry);
  if (locations.length === 0) {
    process.stderr.write(`${locationsFile} holds no locations that are valid today.\n`);
    process.exit(1);
  }
  const list = buildList(require('uk-railway-stations'), locations);
  fs.writeFileSync(listFile, `${JSON.stringify(list, null, 2)}\n`);
  process.stdout.write(`${list.length} entries written.\n`);
};

if (require.main === module) {
  main();
}

module.exports = { buildList, readLocations };
