import { controlFor, listStories, storyToOpen } from './storyList';

const modules = Object.assign(
  () => ({
    default: { title: 'Components/Lock', component: () => null, parameters: { notes: 'A lock' } },
    Open: { args: { isOpen: true } },
    Closed: { parameters: { notes: 'Closed for good' } },
  }),
  { keys: () => ['./Lock.stories.tsx'] },
);

test('each named export is a story, and its own notes count more than those of its file', () => {
  expect(listStories(modules).map(({ id, parameters }) => [id, parameters?.notes])).toEqual([
    ['Components/Lock/Open', 'A lock'],
    ['Components/Lock/Closed', 'Closed for good'],
  ]);
});

test.each([
  { last: 'Components/Lock/Closed', opened: 'Closed' },
  { last: 'Components/Lock/Removed', opened: 'Open' },
  { last: undefined, opened: 'Open' },
])('after $last the gallery opens $opened', ({ last, opened }) => {
  expect(storyToOpen(listStories(modules), last)?.name).toBe(opened);
});

test.each([
  ['secondaryButtonBackground', '', 'color'],
  ['COLOR', undefined, 'color'],
  ['startDate', '', 'date'],
  ['update', 'now', 'text'],
  ['rating', 3, 'number'],
  ['disabled', false, 'switch'],
  ['onBack', () => {}, undefined],
])('the prop %s with the value %p is edited with the control: %s', (name, value, control) => {
  expect(controlFor(name, value)).toBe(control);
});
