import type { Origins } from '../control';
import type { RunningWorld } from '../worlds';

export type PageRequest = { url: URL; running: RunningWorld; origins: Origins };
