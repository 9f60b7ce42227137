import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';
import { type Backend, startBackend } from '../backend/server';
import { developmentPassword } from '../backend/world/readyCustomers';
import { startClock } from './planner';
import { startWebServer } from './webServer';

/** The built app in a browser page of its own, with its own back end. */
export class RunningApp {
  constructor(
    readonly page: Page,
    readonly backend: Backend,
    readonly url: string,
  ) {}

  async open(path = '/') {
    await this.page.goto(this.url + path);
  }

  /** Goes from the first start to the tabs, signed in as one of the ready customers. */
  async signIn(email?: string) {
    await this.open();
    await this.page.getByRole('button', { name: 'Refuse all' }).click();
    await this.page.getByText('Log in', { exact: true }).click();
    await this.enterPassword(email);
  }

  /** Fills in and sends the open sign-in screen. */
  async enterPassword(email = 'tickets@passenger.example') {
    const button = this.page.getByRole('button', { name: 'Log in' });
    await this.page.getByLabel(/^Enter email address/).fill(email);
    await this.page.getByLabel(/^Enter password/).fill(developmentPassword);
    await button.click();
    await expect(button).toBeHidden();
  }

  /** Saves a screenshot with the test's results. */
  async screenshot(name: string) {
    const path = test.info().outputPath(`${name}.png`);
    await this.page.screenshot({ path });
    await test.info().attach(name, { path, contentType: 'image/png' });
  }

  /** Fails if the screen has accessibility problems. */
  async checkAccessibility() {
    const { violations } = await new AxeBuilder({ page: this.page })
      .withTags(['wcag2a', 'wcag2aa'])
      // The brands' colours cannot be changed.
      .disableRules('color-contrast')
      .analyze();
    const found = violations.map(({ id, help, nodes }) => ({
      id,
      help,
      elements: nodes.map(({ html }) => html.slice(0, 200)),
    }));
    expect(found).toEqual([]);
  }
}

/** A Wednesday with many trains, on which each journey begins unless it sets the clock itself. */
const morning = '2026-07-01T10:00:00';

export interface JourneyOptions {
  /** How the local back end answers, as `startBackend` takes it. */
  otherAnswers?: number;
}

export const test = base.extend<JourneyOptions & { app: RunningApp }>({
  otherAnswers: [undefined, { option: true }],
  app: async ({ page, otherAnswers }, use) => {
    const backend = await startBackend({ quiet: true, begin: morning, otherAnswers });
    const web = await startWebServer(backend.url);
    const app = new RunningApp(page, backend, web.url);
    await startClock(app, morning);
    await use(app);
    await web.close();
    await backend.close();
  },
});

export { expect };
