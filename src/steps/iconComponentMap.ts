import type { ComponentType } from 'react';

import type { StepItemIcon } from '@/catalogue/endRental.types';

import {
  BagCheckboxIcon,
  CircleAccentCheckboxIcon,
  DiscGolfCheckboxIcon,
  DocsCheckboxIcon,
  GolfBallCheckboxIcon,
  GolfClubCheckboxIcon,
  PickleballRacketCheckboxIcon,
  PickleballsCheckboxIcon,
  SixtyCsCheckboxIcon,
  TennisBallCheckboxIcon,
  TennisRacketCheckboxIcon,
  VolleyballCheckboxIcon,
  type ChecklistIconProps,
} from './kit/checklistIcons';
import {
  CameraIconText,
  KayakIconText,
  LifeJacketIconText,
  LockIconText,
  PaddleIconText,
  type ItemDrawingProps,
} from './kit/itemDrawings';

/** The icon for each item of a step. The `…CheckboxIcon`s can be ticked. */
export const ICON_COMPONENT_MAP: Record<
  StepItemIcon,
  ComponentType<ChecklistIconProps & ItemDrawingProps>
> = {
  kayak: KayakIconText,
  lifeVest: LifeJacketIconText,
  propeller: PaddleIconText,

  docs: DocsCheckboxIcon,
  tennisRacket: TennisRacketCheckboxIcon,
  tennisBall: TennisBallCheckboxIcon,
  bocceBalls: SixtyCsCheckboxIcon,
  bocceMiniBall: CircleAccentCheckboxIcon,
  discGolf: DiscGolfCheckboxIcon,
  discBag: BagCheckboxIcon,
  volleyball: VolleyballCheckboxIcon,
  pickleballRackets: PickleballRacketCheckboxIcon,
  pickleballs: PickleballsCheckboxIcon,
  puttingBat: GolfClubCheckboxIcon,
  puttingBall: GolfBallCheckboxIcon,

  lock: LockIconText,
  camera: CameraIconText,
};
