const { createHash } = require('node:crypto');
const path = require('node:path');

/** Comes by `import()`, as soon as the app has begun to start. */
const SCREENS = 'src/app/Screens.tsx';
/** Browsers read scripts side by side. */
const START_PARTS = 3;
/** Has a browser compile the whole script while it reads it, not function by function as each runs. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';
/**
 * What `import()` fetches uses code of the screens, which a slow network may bring after it. The app's
 * code names the function that fetches, at any time before the first use.
 */
const FETCH_AFTER_PAGE = `{
  const page = new Promise((read) => document.addEventListener('DOMContentLoaded', read));
  let fetchScript;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => (address) => page.then(() => fetchScript(address)),
    set: (given) => { fetchScript = given; },
  });
}
`;

const isRuntime = ({ originFilename }) => originFilename.endsWith('__expo-metro-runtime.js');
const isShared = ({ originFilename }) => originFilename.endsWith('__common.js');

/** After a module's code come its id and those of the modules it uses, by the places that its code names. */
const readModule = (text) => {
  const [, code, id, list] = /^(.*\},(\d+),)(\[[^\n]*\]|\{[^\n]*\})\);?\s*$/s.exec(text) ?? [];
  if (!id) {
    return { code: text, used: [], onDemand: [] };
  }
  const { paths, ...places } = JSON.parse(list);
  const onDemand = [...code.matchAll(/\((\w+)\[(\d+)\], ?\1\.paths\b/g)].map(
    ([, , place]) => places[place],
  );
  const used = Object.values(places).filter((other) => !onDemand.includes(other));
  return { id: Number(id), code, places, used, onDemand };
};

const readModules = ({ source }) =>
  source
    .split(/\n(?=__[dr]\()/)
    .filter(Boolean)
    .map(readModule);

/** `import()` fetches the script that stands with the module's id, or none. */
const writeModule = ({ code, places, onDemand }, addresses) => {
  if (!places) {
    return code;
  }
  const paths = Object.fromEntries(
    onDemand.filter((id) => addresses.has(id)).map((id) => [id, addresses.get(id)]),
  );
  return `${code}${JSON.stringify(onDemand.length ? { ...places, paths } : Object.values(places))});`;
};

/** All of the modules that run with the first one. */
const findUsed = (modules, firstId) => {
  const byId = new Map(modules.map((module) => [module.id, module]));
  const found = new Set();
  const visit = (id) => {
    const module = byId.get(id);
    if (module && !found.has(module)) {
      found.add(module);
      module.used.forEach(visit);
    }
  };
  visit(firstId);
  return found;
};

const cut = (modules, count) => {
  const total = modules.reduce((sum, { code }) => sum + code.length, 0);
  const parts = Array.from({ length: count }, () => []);
  let passed = 0;
  for (const module of modules) {
    parts[Math.floor((passed / total) * count)].push(module);
    passed += module.code.length;
  }
  return parts;
};

/**
 * The bundler makes a script of every module that comes by `import()`, and one more of what two of
 * them share: that one has to be there before the app starts, and grows with each screen. Here the
 * app starts with what it needs to start; the code of the screens is read meanwhile, and all the
 * rest comes after the first screen, in one script.
 */
const arrangeScripts = (artifacts) => {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const runtime = scripts.find(isRuntime);
  const oldScreens = scripts.find(({ originFilename }) => originFilename === SCREENS);
  // Source maps would not fit any more.
  if (!runtime || !oldScreens || artifacts.some(({ type }) => type === 'map')) {
    return artifacts;
  }
  const [entry] = scripts.filter(
    (script) => !script.metadata.isAsync && !isRuntime(script) && !isShared(script),
  );
  const others = scripts.filter((script) => script !== runtime && script !== entry);
  const onDemand = others.flatMap(readModules);
  const [screensId, screensAddress] = Object.values(entry.metadata.paths)
    .flatMap(Object.entries)
    .find(([, address]) => address.endsWith(oldScreens.filename));
  const used = findUsed(onDemand, Number(screensId));

  const addresses = new Map();
  const make = (name, modules, { isAsync = false, head = '' } = {}) => {
    const source = head + modules.map((module) => writeModule(module, addresses)).join('\n');
    const hash = createHash('md5').update(source).digest('hex');
    const filename = `${path.posix.dirname(entry.filename)}/${name}-${hash}.js`;
    for (const { id } of modules) {
      addresses.set(id, screensAddress.replace(oldScreens.filename, filename));
    }
    const metadata = { ...entry.metadata, isAsync, requires: [runtime.filename] };
    return { ...entry, filename, source, metadata };
  };
  const later = make(
    'later',
    onDemand.filter((module) => !used.has(module)),
    { isAsync: true },
  );
  const screens = make(
    'screens',
    onDemand.filter((module) => used.has(module)),
    { head: COMPILE_AT_ONCE },
  );
  const start = cut(readModules(entry), START_PARTS).map((modules, index) =>
    make('start', modules, { head: index === 0 ? FETCH_AFTER_PAGE : '' }),
  );
  return [...artifacts.filter(({ type }) => type !== 'js'), runtime, ...start, screens, later];
};

module.exports = { arrangeScripts };
