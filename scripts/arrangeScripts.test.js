const path = require('node:path');
const { arrangeScripts } = require('./arrangeScripts');

const folder = '_expo/static/js/web';
const define = (id, uses, code = '') =>
  `__d(function(g,r,i,a,m,e,d){${code}},${id},${JSON.stringify(uses)});`;
const script = (name, modules, metadata = {}) => ({
  type: 'js',
  originFilename: name,
  filename: `${folder}/${name.replace(/\W/g, '')}.js`,
  source: modules.join('\n'),
  metadata: { isAsync: false, requires: [], paths: {}, ...metadata },
});

// The start asks for the screens, and for a notice that it shares with a screen; the screens ask for a form.
const screensAddress = `/base/${folder}/srcappScreenstsx.js`;
const bundled = [
  script(
    'index.js',
    [
      define(
        0,
        { 0: 1, 1: 2, 2: 3, paths: { 2: screensAddress } },
        'r(d[0])(d[1],d.paths),r(d[0])(d[2],d.paths)',
      ),
      define(1, []),
      '__r(0);',
    ],
    { paths: { 0: { 2: screensAddress } } },
  ),
  script(
    'src/app/Screens.tsx',
    [define(2, { 0: 4, 1: 1, 2: 5 }, 'r(d[0]),r(d[1])(d[2],d.paths)')],
    { isAsync: true },
  ),
  script('src/Form.tsx', [define(5, [3, 4])], { isAsync: true }),
  script('/__common.js', [define(3, []), define(4, [])]),
  script('/__expo-metro-runtime.js', ['/* runtime */']),
];

test('the start has what it needs, the screens come next, and what comes on demand is found', () => {
  const arranged = arrangeScripts(bundled);
  const holding = (id) => arranged.find(({ source }) => source.includes(`},${id},`));
  const address = (id) => `/base/${holding(id).filename}`;

  expect(arranged.map(({ filename }) => path.basename(filename).split('-')[0])).toEqual([
    path.basename(bundled.at(-1).filename),
    'start',
    'start',
    'start',
    'screens',
    'later',
  ]);
  expect([4, 2].map(holding)).toEqual([arranged[4], arranged[4]]);
  expect([3, 5].map(holding)).toEqual([arranged[5], arranged[5]]);
  expect(arranged.map(({ metadata }) => metadata.isAsync)).toEqual([
    false,
    false,
    false,
    false,
    false,
    true,
  ]);
  expect(holding(0).source).toContain(
    JSON.stringify({ 0: 1, 1: 2, 2: 3, paths: { 2: address(2), 3: address(3) } }),
  );
  expect(holding(2).source).toContain(
    JSON.stringify({ 0: 4, 1: 1, 2: 5, paths: { 5: address(5) } }),
  );
  expect(arranged[3].source).toContain('__r(0);');
});

test('code that is not minified is found, too', () => {
  const [entry, ...others] = bundled;
  const source = entry.source
    .replaceAll('d[', '_dependencyMap[')
    .replaceAll(',d.paths', ', _dependencyMap.paths');
  const arranged = arrangeScripts([{ ...entry, source }, ...others]);
  expect(arranged.map((each) => each.source).join()).toContain(`"paths":{"2":"/base/${folder}`);
});

test('what comes on demand waits for the scripts of the page', async () => {
  const fetchScript = jest.fn();
  Object.assign(globalThis, { __d: () => {}, __r: () => {} });
  for (const { source } of arrangeScripts(bundled).slice(1, 4)) {
    new Function(source)();
  }
  globalThis.__loadBundleAsync = fetchScript;
  const fetched = globalThis.__loadBundleAsync('later.js');
  await Promise.resolve();
  expect(fetchScript).not.toHaveBeenCalled();
  document.dispatchEvent(new Event('DOMContentLoaded'));
  await fetched;
  expect(fetchScript).toHaveBeenCalledWith('later.js');
});

test('a build with source maps stays as it is', () => {
  const withMaps = [...bundled, { type: 'map' }];
  expect(arrangeScripts(withMaps)).toBe(withMaps);
});
