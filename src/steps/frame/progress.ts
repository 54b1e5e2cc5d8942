import type {
  EndRentalConfig,
  ProgressIcon,
  Stage,
  StepProgress,
} from '@/catalogue/endRental.types';

export type ProgressState = StepProgress | 'preparing';

/** One icon for each step that has one; a usual return where none has. */
export function progressIcons(config?: EndRentalConfig): ProgressIcon[] {
  const icons = iconsOf(config?.steps);
  return icons.length ? icons : ['arrow', 'lock', 'picture'];
}

/** How many icons are done. The next one is being worked on. */
export function progressIndex(state: ProgressState, config?: EndRentalConfig) {
  if (state === 'completed') return progressIcons(config).length;
  const place = config?.steps.findIndex(({ id }) => id === state) ?? 0;
  return iconsOf(config?.steps.slice(0, Math.max(place, 0))).length;
}

function iconsOf(steps: EndRentalConfig['steps'] = []) {
  return steps.map(({ icon }) => icon).filter(icon => icon !== 'none');
}

const doings: Partial<Record<Stage, string>> = {
  locking: 'Locking your',
  locking2: 'Securing your',
  takingPhoto: 'Taking photo of',
};

export function progressSentence(
  state: ProgressState,
  hardwareType: string,
  config?: EndRentalConfig,
) {
  const stage = config?.steps.find(({ id }) => id === state)?.stage;
  const doing = state === 'preparing' ? 'Preparing your' : stage && doings[stage];
  return doing ? `${doing} ${hardwareType}...` : '';
}
