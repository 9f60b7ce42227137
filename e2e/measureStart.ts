/**
 * Measures how long a browser takes to show the Home tab, compared with an empty app: `npx tsx
 * e2e/measureStart.ts`
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { type Browser, type BrowserContextOptions, chromium } from '@playwright/test';
import { startBackend } from '../backend/server';
import buildApp, { exportWebEdition } from './buildApp';
import { RunningApp } from './journey';
import { startWebServer } from './webServer';

const { findChromium } = require('../scripts/setup');

const ROUNDS = 41;

const root = path.resolve(__dirname, '..');
const emptyApp = path.join(root, 'dist/emptyApp');

/** The same files as in the toolkit's template for a blank project. */
const emptyAppFiles = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'Empty', slug: 'empty' } }),
  'metro.config.js': `const config = require('expo/metro-config').getDefaultConfig(__dirname);
module.exports = { ...config, watchFolders: [${JSON.stringify(path.join(root, 'node_modules'))}] };`,
  'index.js': `import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
registerRootComponent(() => <View><Text>Home</Text></View>);`,
};

const buildEmptyApp = () => {
  mkdirSync(emptyApp, { recursive: true });
  for (const [name, content] of Object.entries(emptyAppFiles)) {
    writeFileSync(path.join(emptyApp, name), content);
  }
  const output = path.join(emptyApp, 'dist');
  exportWebEdition(emptyApp, output);
  return output;
};

/** Resolves with the time at which the browser first painted "Home". */
const watch = `window.homeShown = new Promise((resolve) => {
  new PerformanceObserver((list) => {
    if (document.body.textContent.includes('Home')) resolve(list.getEntries().at(-1).startTime);
  }).observe({ type: 'largest-contentful-paint', buffered: true });
});`;

const open = async (browser: Browser, url: string, options: BrowserContextOptions) => {
  const context = await browser.newContext(options);
  await context.addInitScript({ content: watch });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction<number>('window.homeShown');
  const time = await shown.jsonValue();
  await context.close();
  return time;
};

const getMedian = (values: readonly number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

const main = async () => {
  buildApp();
  const backend = await startBackend({ quiet: true });
  const app = await startWebServer(backend.url);
  const empty = await startWebServer(backend.url, buildEmptyApp());
  const browser = await chromium.launch({ executablePath: findChromium() });
  const options = { viewport: { width: 414, height: 896 } };

  const page = await browser.newPage(options);
  await new RunningApp(page, backend, app.url).signIn();
  await page.getByRole('menuitem', { name: /Home/ }).waitFor();
  const storageState = await page.context().storageState();

  const times: { app: number; empty: number }[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    times.push({
      empty: await open(browser, empty.url, options),
      app: await open(browser, app.url, { ...options, storageState }),
    });
  }
  const emptyTime = getMedian(times.map((time) => time.empty));
  const appTime = getMedian(times.map((time) => time.app));
  console.log(`Empty app ${emptyTime.toFixed()} ms, Home tab ${appTime.toFixed()} ms:`);
  console.log(`${(appTime / emptyTime).toFixed(2)} times as long; it may be 3 times.`);
};

// The servers and the browser would keep the process alive.
main().then(
  () => process.exit(),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
