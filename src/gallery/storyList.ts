import type { ComponentType, ReactNode } from 'react';

/** One example of a component: its props (`args`), or a `render` that replaces the plain component. */
export type Story<Args = object> = {
  args?: Partial<Args>;
  render?: () => ReactNode;
  parameters?: { notes?: string };
};

/** The default export of a story file; its named exports are the stories. */
export type StoryFile<Args = object> = {
  title: string;
  component: ComponentType<Args>;
  /** Wrappers put round every story of the file, the innermost first. */
  decorators?: ((story: ReactNode) => ReactNode)[];
  parameters?: { notes?: string };
};

/** What `require.context` returns. */
type StoryModules = { keys(): string[]; (path: string): unknown };

export type ListedStory = StoryFile & Story & { id: string; name: string };

export function listStories(modules: StoryModules): ListedStory[] {
  return modules.keys().flatMap(path => {
    const { default: file, ...stories } = modules(path) as { default: StoryFile };
    return Object.entries<Story>(stories).map(([name, story]) => ({
      ...file,
      ...story,
      parameters: { ...file.parameters, ...story.parameters },
      name,
      id: `${file.title}/${name}`,
    }));
  });
}

export const storyToOpen = (stories: ListedStory[], lastOpened: string | undefined) =>
  stories.find(({ id }) => id === lastOpened) ?? stories[0];

export type Control = 'color' | 'date' | 'switch' | 'number' | 'text';

/** The input with which a prop is edited. Functions and objects have none. */
export function controlFor(name: string, value: unknown): Control | undefined {
  if (/(background|color)$/i.test(name)) return 'color';
  if (name.endsWith('Date')) return 'date';
  if (typeof value === 'boolean') return 'switch';
  if (typeof value === 'number') return 'number';
  return typeof value === 'string' ? 'text' : undefined;
}
