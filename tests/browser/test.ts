import { test as base, expect, type Page } from '@playwright/test';

import type { PhoneScript, simulatedPhone } from '@/services/phone/simulatedPhone';

import { SandboxClient } from '../../sandbox/SandboxClient';
import { createWorld } from '../../sandbox/world';

export { expect } from '@playwright/test';

export const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4700);

/** The address of a screen in tests/browser/workbench: `page.goto(workbenchUrl('/lock'))`. */
export const workbenchUrl = (path: string) => `http://localhost:${sandboxPort + 11}${path}`;

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Presses one button after the other. */
export async function press(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).click();
}

/** Goes to another app and back, which makes the app refetch the data on its screen. */
export async function leaveAndComeBack(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

/** Expects a toast and waits until it is gone, because it covers the back button. */
export async function waitForToastToPass(page: Page, text: string) {
  await expect(page.getByText(text)).toBeInViewport();
  await expect(page.getByText(text)).not.toBeInViewport();
}

/** Presses a button by a script in the page, so early that the button must still ignore it. */
export const pressAsSoonAsShown = (page: Page, name: string) =>
  page.waitForFunction(label => {
    const place = document.querySelector(`[aria-label="${label}"]`)?.getBoundingClientRect();
    if (place) (document.elementFromPoint(place.x + 9, place.y + 9) as HTMLElement).click();
    return place;
  }, name);

type Fixtures = {
  world: string;
  /** The servers, with data that only this test uses. */
  sandbox: SandboxClient;
  phone: Phone;
  /** Makes the next page open with this rider of the sandbox signed in. */
  signInAs: (firstName: string) => Promise<void>;
};

/** Controls the simulated phone of the page. */
class Phone {
  constructor(private readonly page: Page) {}

  /** Sets the phone up before the app starts. */
  async setUp(script: PhoneScript) {
    await this.page.addInitScript(value => {
      window.simulatedPhoneScript = value;
    }, script);
  }

  /** Runs a function in the page with the simulated phone: `phone.do(it => it.pressBack())`. */
  async do<Result>(action: (phone: typeof simulatedPhone) => Result) {
    await this.page.waitForFunction(() => window.simulatedPhone);
    return this.page.evaluate(`(${action.toString()})(window.simulatedPhone)`) as Promise<
      Awaited<Result>
    >;
  }
}

export const test = base.extend<Fixtures>({
  world: async ({}, provide, { testId, retry, repeatEachIndex }) => {
    await provide(`${testId}-${retry}-${repeatEachIndex}`);
  },
  extraHTTPHeaders: async ({ world }, provide) => provide({ 'sandbox-world': world }),
  sandbox: async ({ world }, provide) => {
    await provide(new SandboxClient({ url: `http://localhost:${sandboxPort}`, world }));
  },
  phone: async ({ page }, provide) => provide(new Phone(page)),
  signInAs: async ({ page }, provide) => {
    await provide(async firstName => {
      const rider = createWorld(new Date()).riders.find(each => each.firstName === firstName);
      if (!rider) throw new Error(`No seeded rider is called ${firstName}`);
      const { phone, token: userToken, ...metadata } = rider;
      await page.addInitScript(
        user => localStorage.getItem('user') ?? localStorage.setItem('user', user),
        JSON.stringify({ userToken, phone, metadata }),
      );
    });
  },
});
