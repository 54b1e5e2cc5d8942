import { damageReportConfig, earlyEndConfig } from '../issueReportingConfigs';
import { isReportComplete, toggleTag } from './reportRules';

const photoUri = 'file:///photo.jpg';

test.each([
  { config: earlyEndConfig, selectedTags: ['short_trip'], note: '', complete: true },
  { config: earlyEndConfig, selectedTags: ['changed_my_mind'], note: '  ', complete: false },
  { config: earlyEndConfig, selectedTags: ['changed_my_mind'], note: 'Rain', complete: true },
  { config: earlyEndConfig, selectedTags: [], note: 'Rain', complete: false },
  { config: damageReportConfig, selectedTags: [], note: '', complete: true },
])(
  'a report of $config.scenario with the tags $selectedTags and the note "$note" is complete: $complete',
  ({ config, complete, ...answers }) => {
    expect(isReportComplete(config, { photoUri, ...answers })).toBe(complete);
    expect(isReportComplete(config, answers)).toBe(false);
  },
);

test('a tapped tag is added last, or replaces the selected one if only one is allowed', () => {
  expect(toggleTag(['b'], 'a', true)).toEqual(['b', 'a']);
  expect(toggleTag(['b', 'a'], 'b', true)).toEqual(['a']);
  expect(toggleTag(['b'], 'a', false)).toEqual(['a']);
  expect(toggleTag(['a'], 'a', false)).toEqual([]);
});
