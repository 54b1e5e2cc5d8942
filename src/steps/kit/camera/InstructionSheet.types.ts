import type { ImageSource } from 'expo-image';
import type { ReactNode } from 'react';

export type InstructionSheetProps = {
  headerText?: string;
  imageSource?: ImageSource | number;
  descriptionText?: string;
  /** Whether the sheet is open at first. */
  isExpanded?: boolean;
  /** Called after each drag. */
  onExpandedChange?: (isExpanded: boolean) => void;
  /** Floats above the sheet and moves with it. */
  captureButton?: ReactNode;
};
