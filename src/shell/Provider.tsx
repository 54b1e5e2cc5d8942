import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { TranslationProvider } from '@/localisation';
import { AuthProvider } from '@/services/auth';
import { HullCheckProvider } from '@/services/hull-check';
import { ProceduresProvider } from '@/services/procedures';
import { ThemeProvider } from '@/theme';

import { BackButtonProvider } from './back-button';
import { CardPaymentProvider } from './card-payment/CardPaymentProvider';
import { ErrorProvider } from './ErrorProvider';
import { GestureRoot } from './gesture-root/GestureRoot';

/** All contexts that screens use. Each mounted `Provider` has its own rider, cache and back button. */
export function Provider({ children }: { children: ReactNode }) {
  return (
    <AuthProvider>
      <SafeAreaProvider>
        <ThemeProvider theme="light">
          <TranslationProvider>
            <ProceduresProvider>
              <CardPaymentProvider>
                <BackButtonProvider>
                  <GestureRoot>
                    <ErrorProvider>
                      <HullCheckProvider>{children}</HullCheckProvider>
                    </ErrorProvider>
                  </GestureRoot>
                </BackButtonProvider>
              </CardPaymentProvider>
            </ProceduresProvider>
          </TranslationProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </AuthProvider>
  );
}
