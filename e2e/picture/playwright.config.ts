import { defineConfig } from '@playwright/test';
import journeys from '../../playwright.config';

const settings = { ...journeys, projects: [] };

/** Draws the picture in the README: `npx playwright test --config e2e/picture` */
export default defineConfig(settings, {
  testDir: '.',
  testMatch: 'drawPicture.ts',
  outputDir: '../../test-results',
  globalSetup: '../buildApp.ts',
  reporter: 'list',
  projects: (['light', 'dark'] as const).map((colorScheme) => ({
    name: colorScheme,
    // Sharp on a good screen, and still a small file.
    use: { colorScheme, deviceScaleFactor: 1.5 },
  })),
});
