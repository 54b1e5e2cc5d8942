import type { Origins } from '../control.types';
import type { RunningWorld } from '../worlds';

export type PageRequest = { url: URL; runningWorld: RunningWorld; origins: Origins };
