import { device } from './device';

/** What sign-in and push registration tell the server about the phone. */
export async function describeDevice() {
  const { brand, model, os, osVersion, manufacturer, appVersion } = device;
  const carrier = await device.carrier().catch(() => undefined);
  return { deviceType: 1 as const, brand, model, os, osVersion, manufacturer, carrier, appVersion };
}
