/** `npm start`: the local back end and the app of one tenant in a browser. */
const { spawn } = require('node:child_process');
const { randomUUID } = require('node:crypto');
const net = require('node:net');
const path = require('node:path');
const { parseArgs } = require('node:util');
const { ensurePackages, root, say, stop } = require('./setup');

const usage = 'npm start -- [--tenant kelvora] [--env dev] [--port 8081] [--no-open]';

const readOptions = () => {
  try {
    const { values } = parseArgs({
      options: {
        tenant: { type: 'string', default: process.env.APP_TENANT || 'kelvora' },
        env: { type: 'string', default: process.env.APP_ENV || 'dev' },
        port: { type: 'string', default: '8081' },
        'no-open': { type: 'boolean', default: false },
      },
    });
    return values;
  } catch (error) {
    return stop(`${error.message.split('. ')[0]}. Use: ${usage}`);
  }
};

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = net.createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

const requireFreePort = async (port, whose) => {
  if (!(await isFree(port))) {
    stop(`Port ${port}, which ${whose} needs, is taken: end the program that uses it.`);
  }
};

const main = async () => {
  const options = readOptions();
  const port = Number(options.port);
  if (!Number.isInteger(port) || port < 1 || port > 65535) {
    stop(`"${options.port}" is not a port number.`);
  }
  ensurePackages();

  process.env.APP_TENANT = options.tenant;
  process.env.APP_ENV = options.env;
  let environment;
  try {
    environment = require('../configs/environment').readEnvironment();
  } catch (error) {
    stop(error.message);
  }

  const backendUrl = new URL(environment.API_URL);
  const isLocal = backendUrl.hostname === '127.0.0.1';
  if (isLocal) {
    await requireFreePort(Number(backendUrl.port), 'the local back end');
    // Both have to know the secret that signs activations of flexi passes.
    process.env.RTD_SECRET_HMAC ||= randomUUID();
  }
  await requireFreePort(port, 'the app');

  const children = [];
  let ending = false;
  const end = (code) => {
    if (ending) {
      return;
    }
    ending = true;
    for (const child of children) {
      try {
        process.kill(-child.pid, 'SIGTERM');
      } catch {
        // It has ended by itself.
      }
    }
    process.exitCode = code;
  };
  const begin = (name, args, env) => {
    const child = spawn(process.execPath, args, {
      cwd: root,
      detached: true,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'inherit', 'inherit'],
    });
    child.once('exit', (code) => {
      if (!ending) {
        process.stderr.write(`The ${name} ended unexpectedly.\n`);
        end(code || 1);
      }
    });
    children.push(child);
  };
  process.on('SIGINT', () => end(0));
  process.on('SIGTERM', () => end(0));
  process.on('SIGHUP', () => end(0));

  if (isLocal) {
    say(`Starting the local back end at ${environment.API_URL} ...`);
    begin('local back end', [
      require.resolve('tsx/cli'),
      path.join(root, 'backend', 'main.ts'),
      '--port',
      backendUrl.port,
    ]);
  }
  say(
    `Starting ${environment.APP_DISPLAY_NAME} (${options.tenant}, ${options.env}) at http://localhost:${port}; the first page takes a moment, and so does the first press ...`,
  );
  const expoCli = require.resolve('expo/bin/cli');
  begin(
    'app server',
    [expoCli, 'start', options['no-open'] ? '--localhost' : '--web', '--port', `${port}`],
    {
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
  );
};

main();
