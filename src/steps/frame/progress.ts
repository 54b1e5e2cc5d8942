import type {
  EndRentalConfig,
  ProgressIcon,
  Stage,
  StepProgress,
} from '@/catalogue/endRental.types';

export type ProgressState = StepProgress | 'preparing';

/** The icons of the steps. If no step has one, the icons of a usual return. */
export function progressIcons(config?: EndRentalConfig): ProgressIcon[] {
  const icons = iconsOf(config?.steps);
  return icons.length ? icons : ['arrow', 'lock', 'picture'];
}

/** How many icons are done, which is also the index of the current icon. */
export function progressIndex(state: ProgressState, config?: EndRentalConfig) {
  if (state === 'completed') return progressIcons(config).length;
  const stepIndex = config?.steps.findIndex(({ id }) => id === state) ?? 0;
  return iconsOf(config?.steps.slice(0, Math.max(stepIndex, 0))).length;
}

function iconsOf(steps: EndRentalConfig['steps'] = []) {
  return steps.map(({ icon }) => icon).filter(icon => icon !== 'none');
}

const stageTexts: Partial<Record<Stage, string>> = {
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
  const text = state === 'preparing' ? 'Preparing your' : stage && stageTexts[stage];
  return text ? `${text} ${hardwareType}...` : '';
}
