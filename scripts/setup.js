/** What every command of the project needs before it can do its work: installed packages, a browser. */
const { execFileSync, spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

const root = path.resolve(__dirname, '..');

const say = (text) => process.stdout.write(`${text}\n`);

const stop = (sentence) => {
  process.stderr.write(`${sentence}\n`);
  process.exit(1);
};

const run = (command, args) => {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit' });
  if (error || status !== 0) {
    stop(`"${command} ${args.join(' ')}" failed; see the lines above.`);
  }
};

const ensureNode = () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Node.js 20.19 or newer is needed; this is ${process.versions.node}.`);
  }
};

/** The npm that runs this command: an installed package brings another, which cannot replace itself. */
const getNpm = () => {
  const running = process.env.npm_execpath ?? '';
  return running.endsWith('npm-cli.js') ? [process.execPath, running] : ['npm'];
};

const readPackages = (file) => JSON.parse(fs.readFileSync(path.join(root, file), 'utf8')).packages;

/** Once npm is done it writes down what it has installed; packages for other machines are left out. */
const isInstalled = () => {
  const record = 'node_modules/.package-lock.json';
  if (!fs.existsSync(path.join(root, record))) {
    return false;
  }
  const installed = readPackages(record);
  const { '': _project, ...wanted } = readPackages('package-lock.json');
  return Object.entries(wanted).every(([folder, { integrity, optional }]) =>
    folder in installed ? installed[folder].integrity === integrity : optional,
  );
};

const ensurePackages = () => {
  ensureNode();
  if (!isInstalled()) {
    say('Installing packages (about a minute, once) ...');
    const [program, ...script] = getNpm();
    run(program, [...script, 'ci', '--no-audit', '--no-fund', '--loglevel=error']);
  }
};

const findOnPath = (names) => {
  for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
    for (const name of names) {
      const file = path.join(folder, name);
      if (fs.existsSync(file)) {
        return file;
      }
    }
  }
  return undefined;
};

const findChromium = () =>
  process.env.CHROMIUM_PATH ||
  findOnPath(['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']);

const ensureChromium = () => {
  if (findChromium()) {
    return;
  }
  if (process.getuid?.() === 0 && findOnPath(['apt-get'])) {
    say('Installing Chromium for the browser journeys ...');
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], {
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  }
  if (!findChromium()) {
    stop('The browser journeys need Chromium: install it, or name it in CHROMIUM_PATH.');
  }
};

module.exports = { ensureChromium, ensurePackages, findChromium, root, say, stop };
