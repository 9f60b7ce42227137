/** `npm test`: every check there is. `npm test -- types units` runs the named ones only. */
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');
const { ensureChromium, ensurePackages, root, say, stop } = require('./setup');

const bin = (name) => path.join(root, 'node_modules', '.bin', name);
const reports = fs.mkdtempSync(path.join(os.tmpdir(), 'passenger-app-'));
const report = (name) => path.join(reports, `${name}.json`);

const countTests = (name) => () => {
  const result = JSON.parse(fs.readFileSync(report(name), 'utf8'));
  return {
    passed: result.numPassedTests,
    failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
    skipped: result.numPendingTests,
  };
};

const countJourneys = () => {
  const { stats } = JSON.parse(fs.readFileSync(report('journeys'), 'utf8'));
  return {
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    skipped: stats.skipped,
  };
};

const checks = {
  style: { title: 'Format and lint', command: [bin('biome'), 'check', '--error-on-warnings'] },
  types: { title: 'Types', command: [bin('tsc'), '--noEmit'] },
  units: {
    title: 'Unit and screen tests',
    command: [bin('jest'), '--json', `--outputFile=${report('units')}`],
    count: countTests('units'),
  },
  phones: {
    title: 'A journey by the code of Android and of iOS',
    command: [bin('jest'), '--config=jest.phones.js', '--json', `--outputFile=${report('phones')}`],
    count: countTests('phones'),
  },
  journeys: {
    title: 'Journeys in a browser',
    before: ensureChromium,
    command: [bin('playwright'), 'test', '--reporter=list,json'],
    env: { PLAYWRIGHT_JSON_OUTPUT_NAME: report('journeys') },
    count: countJourneys,
  },
};

const runCheck = ({ title, before, command, env, count }) => {
  say(`\n== ${title}`);
  before?.();
  const started = Date.now();
  const [program, ...args] = command;
  const { status } = spawnSync(program, args, {
    cwd: root,
    env: { ...process.env, ...env },
    // The result file holds what the reporter would also print to standard output.
    stdio: ['ignore', command.includes('--json') ? 'ignore' : 'inherit', 'inherit'],
  });
  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  say(`${status === 0 ? 'ok' : 'FAILED'}: ${title} (${seconds} s)`);
  const ok = status === 0;
  let counts = { passed: 0, failed: 0, skipped: 0 };
  try {
    counts = count?.() ?? counts;
  } catch {
    say('This check ended without a result.');
  }
  if (!ok && counts.failed === 0) {
    counts.failed = 1;
  }
  return { title, ok, counts };
};

const main = () => {
  const names = process.argv.slice(2);
  const unknown = names.find((name) => !(name in checks));
  if (unknown) {
    stop(`There is no check "${unknown}"; there are: ${Object.keys(checks).join(', ')}.`);
  }
  ensurePackages();
  const results = (names.length ? names : Object.keys(checks)).map((name) =>
    runCheck(checks[name]),
  );
  fs.rmSync(reports, { recursive: true, force: true });

  const failed = results.filter(({ ok }) => !ok);
  say(failed.length ? `\nFailed: ${failed.map(({ title }) => title).join(', ')}` : '\nAll well.');
  const sum = (key) => results.reduce((total, { counts }) => total + counts[key], 0);
  say(`${sum('passed')} passed, ${sum('failed')} failed, ${sum('skipped')} skipped`);
  process.exitCode = failed.length ? 1 : 0;
};

main();
