export { CameraInstructionSheet as InstructionSheet } from './CameraInstructionSheet';
