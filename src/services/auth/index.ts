export { AuthProvider, useAuth } from './AuthProvider';
export { replaceRoute } from './replaceRoute';
export type { SessionUser } from './SessionUser';
export { useProtectedRoute } from './useProtectedRoute';
