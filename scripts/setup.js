/** What every command of the project needs before it can do its work: installed packages, a browser. */
const { execFileSync, spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.resolve(__dirname, '..');
const stampFile = path.join(root, 'node_modules', '.installed-lock');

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

const ensurePackages = () => {
  ensureNode();
  const lock = createHash('sha256')
    .update(fs.readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  if (fs.existsSync(stampFile) && fs.readFileSync(stampFile, 'utf8') === lock) {
    return;
  }
  say('Installing packages (about a minute, once) ...');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  fs.writeFileSync(stampFile, lock);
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
