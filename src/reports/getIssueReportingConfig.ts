import { isKeyOf, normalizeHardware, resolveHardwareMatch } from '@/catalogue/matchHardware';
import type { Hardware } from '@/services/records';

import {
  earlyEndConfig,
  type HardwareConfigs,
  ISSUE_REPORTING_CONFIGS,
  type IssueReportingConfig,
  MAINTENANCE_CREATING_TAGS,
} from './issueReportingConfigs';

/** For a product without a configuration of its own, a part of its name decides. */
const keysByNamePart = [
  { key: 'kayak', nameParts: ['kayak'] },
  { key: 'scooter', nameParts: ['scooter', 'go'] },
  { key: 'bike', nameParts: ['bike', 'axa', 'noke'] },
  { key: 't-handle lock', nameParts: ['t-handle', 'locker', 'bike room'] },
];

/** What an issue report asks for in this scenario, for this kind of hardware. */
export function getIssueReportingConfig(
  scenario: string,
  hardwareType = 'default',
): IssueReportingConfig {
  const configs = configsOf(scenario);
  const name = hardwareType.toLowerCase();
  const related = keysByNamePart.filter(({ nameParts }) =>
    nameParts.some(part => name.includes(part)),
  );
  const keys = [name, ...related.map(({ key }) => key)];
  const matchedKey = keys.find(key => isKeyOf(configs, key));
  return configOrDefault(configs, matchedKey);
}

/** Like `getIssueReportingConfig`, for a unit with its parts: only their exact names count. */
export function getIssueReportingConfigByHardware(scenario: string, hardware: Hardware) {
  const configs = configsOf(scenario);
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

function configsOf(scenario: string): HardwareConfigs {
  const configs = isKeyOf(ISSUE_REPORTING_CONFIGS, scenario) && ISSUE_REPORTING_CONFIGS[scenario];
  if (configs) return configs;
  // oxlint-disable-next-line no-console -- a link names a wrong scenario: its author should know
  console.warn(`[IssueReporting] Unknown scenario: ${scenario}, falling back to early_end`);
  return { default: earlyEndConfig };
}
