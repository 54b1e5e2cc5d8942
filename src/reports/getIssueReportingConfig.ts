import { isKeyOf, normalizeHardware, resolveHardwareMatch } from '@/catalogue/matchHardware';
import type { Hardware } from '@/services/records';

import {
  earlyEndConfig,
  type HardwareConfigs,
  ISSUE_REPORTING_CONFIGS,
  type IssueReportingConfig,
  MAINTENANCE_CREATING_TAGS,
} from './issueReportingConfigs';

/** A product without its own configuration gets one that fits its name. */
const keysByNamePart = [
  { key: 'kayak', nameParts: ['kayak'] },
  { key: 'scooter', nameParts: ['scooter', 'go'] },
  { key: 'bike', nameParts: ['bike', 'axa', 'noke'] },
  { key: 't-handle lock', nameParts: ['t-handle', 'locker', 'bike room'] },
];

/** Returns what an issue report asks for in this scenario, for this kind of hardware. */
export function getIssueReportingConfig(
  scenario: string,
  hardwareType = 'default',
): IssueReportingConfig {
  const configs = getConfigsOfScenario(scenario);
  const name = hardwareType.toLowerCase();
  const relatedKeys = keysByNamePart
    .filter(({ nameParts }) => nameParts.some(part => name.includes(part)))
    .map(({ key }) => key);
  const matchedKey = [name, ...relatedKeys].find(key => isKeyOf(configs, key));
  return configOrDefault(configs, matchedKey);
}

/** Finds a config by the exact product name of the unit, or of a lock on or beside it. */
export function getIssueReportingConfigByHardware(scenario: string, hardware: Hardware) {
  const configs = getConfigsOfScenario(scenario);
  const { matchedKey } = resolveHardwareMatch(configs, normalizeHardware(hardware));
  return configOrDefault(configs, matchedKey);
}

export function getTagsForScenario(scenario: string) {
  return getIssueReportingConfig(scenario).tagSelection.tags;
}

export function getTagCategory(tagId: string, scenario = 'early_end') {
  return getTagsForScenario(scenario).find(({ id }) => id === tagId)?.category ?? 'other';
}

export function shouldTagCreateMaintenanceTicket(tagId: string) {
  return MAINTENANCE_CREATING_TAGS.includes(tagId);
}

function configOrDefault(configs: HardwareConfigs, key: string | null | undefined) {
  return (key && configs[key]) || configs.default;
}

function getConfigsOfScenario(scenario: string): HardwareConfigs {
  if (isKeyOf(ISSUE_REPORTING_CONFIGS, scenario)) return ISSUE_REPORTING_CONFIGS[scenario];
  // oxlint-disable-next-line no-console -- a link names a wrong scenario: its author should know
  console.warn(`[IssueReporting] Unknown scenario: ${scenario}, falling back to early_end`);
  return { default: earlyEndConfig };
}
