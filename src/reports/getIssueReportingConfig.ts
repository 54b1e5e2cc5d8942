import { isKeyOf, normalizeHardware, resolveHardwareMatch } from '@/catalogue/matchHardware';
import type { Hardware } from '@/services/records';

import {
  earlyEndConfig,
  type HardwareConfigs,
  ISSUE_REPORTING_CONFIGS,
  type IssueReportingConfig,
  MAINTENANCE_CREATING_TAGS,
} from './issueReportingConfigs';

/** For products that the tables do not name: the first entry with a part of the name that a table has a key for. */
const kindsByPartOfName = [
  { key: 'kayak', parts: ['kayak'] },
  { key: 'scooter', parts: ['scooter', 'go'] },
  { key: 'bike', parts: ['bike', 'axa', 'noke'] },
  { key: 't-handle lock', parts: ['t-handle', 'locker', 'bike room'] },
];

/** What a report asks for in this scenario, for this kind of hardware. */
export function getIssueReportingConfig(
  scenario: string,
  hardwareType = 'default',
): IssueReportingConfig {
  const configs = configsOf(scenario);
  const type = hardwareType.toLowerCase();
  const kinds = kindsByPartOfName.filter(({ parts }) => parts.some(part => type.includes(part)));
  const keys = [type, ...kinds.map(({ key }) => key)];
  return choose(
    configs,
    keys.find(key => isKeyOf(configs, key)),
  );
}

/** The same for a unit with its parts, by their exact names alone. */
export function getIssueReportingConfigByHardware(scenario: string, hardware: Hardware) {
  const configs = configsOf(scenario);
  const { matchedKey } = resolveHardwareMatch(configs, normalizeHardware(hardware));
  return choose(configs, matchedKey);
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

function choose(configs: HardwareConfigs, key: string | null | undefined) {
  return (key && configs[key]) || configs.default;
}

function configsOf(scenario: string): HardwareConfigs {
  const configs = isKeyOf(ISSUE_REPORTING_CONFIGS, scenario) && ISSUE_REPORTING_CONFIGS[scenario];
  if (configs) return configs;
  // oxlint-disable-next-line no-console -- for whoever wrote the link that names it
  console.warn(`[IssueReporting] Unknown scenario: ${scenario}, falling back to early_end`);
  return { default: earlyEndConfig };
}
