import { useCameraPermissions as useExpoPermissions } from 'expo-camera';

import type { UseCameraPermissions } from './useCameraPermissions.types';

export const useCameraPermissions: UseCameraPermissions = useExpoPermissions;
