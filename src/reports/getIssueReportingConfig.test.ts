import {
  getIssueReportingConfig,
  getIssueReportingConfigByHardware,
  getTagCategory,
} from './getIssueReportingConfig';

test.each([
  ['early_end', 'Kayak', 'early_end_kayak'],
  ['early_end', 'axa lock v2', 'early_end_bike'],
  ['early_end', 'okai scooter', 'early_end_scooter'],
  ['early_end', 'cargo bike', 'early_end_scooter'],
  ['early_end', 'disc golf', 'early_end_lawngame'],
  ['early_end', 'disc golf set', 'early_end_scooter'],
  ['early_end', 'bike room', 'early_end_locker'],
  ['early_end', 'bike room 2', 'early_end_bike'],
  ['early_end', 'swing', 'early_end_default'],
  ['early_end', 'constructor', 'early_end_default'],
  ['early_end', undefined, 'early_end_default'],
  ['damage_report', 'bike room 2', 'damage_report_locker'],
  ['damage_report', 'axa lock', 'damage_report_kayak'],
  ['start_issue', '', 'start_issue_default'],
  ['mid_rental', 'kayak', 'early_end_default'],
])('the scenario "%s" of the hardware "%s" has the configuration %s', (scenario, type, id) => {
  expect(getIssueReportingConfig(scenario, type).id).toBe(id);
});

test('an unknown scenario counts as an early end and logs a warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(getIssueReportingConfig('toString', 'kayak').id).toBe('early_end_default');
  expect(warn).toHaveBeenCalledWith(
    '[IssueReporting] Unknown scenario: toString, falling back to early_end',
  );
});

test('a unit is matched by the full name of its part, not by "bike" within its own name', () => {
  const idFor = (name: string, part: string) =>
    getIssueReportingConfigByHardware('early_end', {
      id: 'H1',
      hardware_product: { name },
      children: [{ hardware_product_name: part }],
    }).id;

  expect(idFor('Locker', 'T-Handle Lock')).toBe('early_end_locker');
  expect(idFor('Cargo bike', 'Bell')).toBe('early_end_default');
});

test('a tag has no category in a scenario that does not offer it', () => {
  expect(getTagCategory('short_trip')).toBe('user');
  expect(getTagCategory('hull_crack')).toBe('other');
  expect(getTagCategory('hull_crack', 'damage_report')).toBe('equipment');
});
