export { BouncingDots } from './BouncingDots';
export { CameraWithSheet, type CameraWithSheetProps } from './camera/CameraWithSheet';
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
  type ChecklistIconProps,
} from './checklistIcons';
export { DetectInactivity } from './DetectInactivity';
export {
  CustomDotLoader,
  DualButtonGroup,
  type PrimaryButton,
  type SecondaryButton,
} from './DualButtonGroup';
export { EndRentalFlowSkeleton } from './EndRentalFlowSkeleton';
export { ErpPhotoAssessment, type ConditionTagId } from './ErpPhotoAssessment';
export {
  CameraIconText,
  KayakIconText,
  LifeJacketIconText,
  LockIconText,
  PaddleIconText,
  type ItemDrawingProps,
} from './itemDrawings';
export { LockIconButton } from './LockIconButton';
export { PhotoQuestions } from './PhotoQuestions';
export { ShieldTextIcon, WarningTextIcon } from './shieldTexts';
export { CalendarIcon, CameraButton, SmallImageContainer } from './stepIcons';
export { SelectableTag, TagGroup, type Tag } from './tags';
export { EmptyToggleIcon, ToggleIcon, ToggleMinusIcon } from './toggles';
export { SystemBanner } from './SystemBanner';
export { TopHardwareDetails } from './TopHardwareDetails';
export { UniversalHelpButton } from './UniversalHelpButton';
export { useAppLifecycle } from './useAppLifecycle';
export { VoucherInputComponent } from './VoucherInputComponent';
