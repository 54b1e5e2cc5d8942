import { createContext, use, useState, type ReactNode } from 'react';

type ErrorToShow = {
  error?: unknown;
  showError: boolean;
  showErrorMessage: (error: unknown) => void;
  clearError: () => void;
};

const ErrorContext = createContext<ErrorToShow | undefined>(undefined);

export function ErrorProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<{ error: unknown }>();

  return (
    <ErrorContext
      value={{
        error: shown?.error,
        showError: !!shown,
        showErrorMessage: error => setShown({ error }),
        clearError: () => setShown(undefined),
      }}
    >
      {children}
    </ErrorContext>
  );
}

export function useError() {
  const error = use(ErrorContext);
  if (!error) throw new Error('useError must be used within ErrorProvider');
  return error;
}
