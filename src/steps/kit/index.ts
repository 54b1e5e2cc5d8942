export { BouncingDots } from './BouncingDots';
export { CameraWithSheet } from './camera/CameraWithSheet';
export {
  BagCheckboxIcon,
  CircleAccentCheckboxIcon,
  DiscGolfCheckboxIcon,
  DocsCheckboxIcon,
  GolfBallCheckboxIcon,
  GolfClubCheckboxIcon,
  LifeJacketIcon,
  PaddleCheckboxIcon,
  PickleballRacketCheckboxIcon,
  PickleballsCheckboxIcon,
  PropellerCheckboxIcon,
  SixtyCsCheckboxIcon,
  TennisBallCheckboxIcon,
  TennisRacketCheckboxIcon,
  VolleyballCheckboxIcon,
} from './checklistIcons';
export { DetectInactivity } from './DetectInactivity';
export { CustomDotLoader, DualButtonGroup } from './DualButtonGroup';
export { EndRentalFlowSkeleton } from './EndRentalFlowSkeleton';
export { ErpPhotoAssessment } from './ErpPhotoAssessment';
export {
  CameraIconText,
  KayakIconText,
  LifeJacketIconText,
  LockIconText,
  PaddleIconText,
} from './itemDrawings';
export { LockIconButton } from './LockIconButton';
export { PhotoQuestions } from './PhotoQuestions';
export { ShieldTextIcon, WarningTextIcon } from './shieldTexts';
export { CalendarIcon, CameraButton, SmallImageContainer } from './stepIcons';
export { SelectableTag, TagGroup } from './tags';
export { EmptyToggleIcon, ToggleIcon, ToggleMinusIcon } from './toggles';
export { TopHardwareDetails } from './TopHardwareDetails';
export { UniversalHelpButton } from './UniversalHelpButton';
export { useAppLifecycle } from './useAppLifecycle';
export { VoucherInputComponent } from './VoucherInputComponent';
