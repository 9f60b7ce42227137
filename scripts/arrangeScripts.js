const { createHash } = require('node:crypto');
const path = require('node:path');

/** So many scripts are read side by side, and each is large enough to be worth a request. */
const ENTRY_PARTS = 4;

const MODULE_START = /\n(?=__d\()/;

const isShared = ({ originFilename }) => originFilename.endsWith('__common.js');
const isRuntime = ({ originFilename }) => originFilename.endsWith('__expo-metro-runtime.js');

const rename = (script, name, source) => {
  const hash = createHash('md5').update(source).digest('hex');
  const folder = path.posix.dirname(script.filename);
  return { ...script, filename: `${folder}/${name}-${hash}.js`, source };
};

/**
 * The bundler makes a script of each screen that is loaded on demand, and puts what two of them share into
 * one that every visitor waits for. Here all of that is one script, which comes after the first screen.
 */
const joinLateScripts = (scripts) => {
  const late = scripts.filter((script) => script.metadata.isAsync || isShared(script));
  const [first] = late.filter((script) => script.metadata.isAsync);
  if (!first) {
    return scripts;
  }
  const joined = rename(first, 'later', late.map(({ source }) => source).join('\n'));
  const withNewNames = (source) =>
    late.reduce((text, { filename }) => text.replaceAll(filename, joined.filename), source);
  return [...scripts.filter((script) => !late.includes(script)), joined].map((script) => ({
    ...script,
    source: withNewNames(script.source),
    metadata: {
      ...script.metadata,
      requires: script.metadata.requires.filter((name) =>
        late.every(({ filename }) => filename !== name),
      ),
    },
  }));
};

/** A browser reads several scripts at once, but each of them on one processor. */
const cutEntry = (scripts) =>
  scripts.flatMap((script) => {
    if (script.metadata.isAsync || isRuntime(script)) {
      return [script];
    }
    const modules = script.source.split(MODULE_START);
    const parts = [''];
    for (const module of modules) {
      if (parts.at(-1).length > script.source.length / ENTRY_PARTS) {
        parts.push('');
      }
      parts[parts.length - 1] += `${module}\n`;
    }
    const last = parts.pop();
    const others = parts.map((source, index) => rename(script, `start-${index + 1}`, source));
    const entry = rename(script, 'index', last);
    const requires = [...script.metadata.requires, ...others.map(({ filename }) => filename)];
    return [...others, { ...entry, metadata: { ...entry.metadata, requires } }];
  });

const arrangeScripts = (artifacts) => {
  // A source map would not fit any more.
  if (artifacts.some(({ type }) => type === 'map')) {
    return artifacts;
  }
  const scripts = artifacts.filter(({ type }) => type === 'js');
  return [
    ...artifacts.filter((artifact) => !scripts.includes(artifact)),
    ...cutEntry(joinLateScripts(scripts)),
  ];
};

module.exports = { arrangeScripts };
