/** Short forms in the names of routes. */
const words: Readonly<Record<string, string>> = {
  a11y: 'accessibility',
  aler: 'alert',
  auth: 'log in',
  drc: 'digital railcard',
  eas: 'app',
  ocdr: 'One Click Delay Repay',
  pregancy: 'pregnancy',
  tmg: 'Track My Journey',
  tmj: 'Track My Journey',
  vexo: 'Vexo',
  qorb: 'Qorb',
  jam: 'JAM',
};
const leftOut = ['navigation', 'main', ''];

/** The name of a route in words: "home.station-details" is "Station details". */
export const getReadableTitle = (route: string) => {
  const title = route
    .replace(/^(home|menu)\.(?!main)/, '')
    .toLowerCase()
    .split(/[-_.]/)
    .filter((word) => !leftOut.includes(word))
    .map((word) => words[word] ?? word)
    .join(' ');
  return title.charAt(0).toUpperCase() + title.slice(1);
};
