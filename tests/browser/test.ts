import { test as base, expect, type Page } from '@playwright/test';

import type { PhoneScript, simulatedPhone } from '@/services/phone/simulatedPhone';

import { Sandbox } from '../../sandbox/control';
import { createWorld } from '../../sandbox/world';

export { expect } from '@playwright/test';

export const sandboxPort = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4700);

/** The app of tests/browser/workbench: `page.goto(workbench('/lock'))`. */
export const workbench = (path: string) => `http://localhost:${sandboxPort + 11}${path}`;

/** To another app. The data on the screen is asked for again afterwards. */
export async function leaveAndComeBack(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

/** Comes and goes. Meanwhile it lies over the way back, and a click there may meet it halfway. */
export async function seeToast(page: Page, text: string) {
  await expect(page.getByText(text)).toBeInViewport();
  await expect(page.getByText(text)).not.toBeInViewport();
}

/** Presses a button as it comes. In the page itself: half a second later the press would count. */
export const pressAsItComes = (page: Page, name: string) =>
  page.waitForFunction(label => {
    const place = document.querySelector(`[aria-label="${label}"]`)?.getBoundingClientRect();
    if (place) (document.elementFromPoint(place.x + 9, place.y + 9) as HTMLElement).click();
    return place;
  }, name);

type Fixtures = {
  world: string;
  /** The platform as this test has it: no other test sees or changes it. */
  sandbox: Sandbox;
  phone: Phone;
  /** Opens the app as this seeded rider, already signed in. */
  signInAs: (firstName: string) => Promise<void>;
};

/** The simulated phone of the page. */
class Phone {
  constructor(private readonly page: Page) {}

  /** Sets the phone up before the app starts. */
  async startsWith(script: PhoneScript) {
    await this.page.addInitScript(value => {
      window.simulatedPhoneScript = value;
    }, script);
  }

  /** Does something with the running phone: `phone.do(it => it.planLock('unlock', 'silent'))`. */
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
    await provide(new Sandbox({ url: `http://localhost:${sandboxPort}`, world }));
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
