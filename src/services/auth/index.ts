export { AuthProvider, useAuth } from './AuthProvider';
export { replaceRoute } from './replaceRoute';
export type { SessionUser } from './SessionUser';
export { readStoredUser } from './storedUser';
export { useProtectedRoute } from './useProtectedRoute';
