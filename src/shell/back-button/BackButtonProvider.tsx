import { router, useNavigationContainerRef } from 'expo-router';
import type { NavigationContainerRef, ParamListBase } from 'expo-router/react-navigation';
import { createContext, use, useCallback, useEffect, useState, type ReactNode } from 'react';

type BackAction = () => void;

type BackButton = {
  /** What the current screen wants done instead of going back. */
  customBackAction?: BackAction;
  setCustomBackAction: (action: BackAction | undefined) => void;
  showBackButton?: boolean;
  setShowBackButton: (isShown: boolean) => void;
  handleBack: () => void;
};

const BackButtonContext = createContext<BackButton | undefined>(undefined);

export function BackButtonProvider({ children }: { children: ReactNode }) {
  const navigation: NavigationContainerRef<ParamListBase> = useNavigationContainerRef();
  const [custom, setCustom] = useState<{ action: BackAction; screen?: string }>();
  const [showBackButton, setShowBackButton] = useState<boolean>();

  // A screen sets its action while it appears, before this provider hears of the new route. So the
  // action names its screen, and goes when another one is in front.
  useEffect(
    () =>
      navigation.addListener('state', () => {
        const screen = navigation.getCurrentRoute()?.key;
        setCustom(current => {
          // The screen that the app opens with appears before it has a name.
          if (!current?.screen) return current && { ...current, screen };
          return current.screen === screen ? current : undefined;
        });
      }),
    [navigation],
  );

  // Always the same function: screens call it in effects that depend on it.
  const setCustomBackAction = useCallback(
    (action: BackAction | undefined) =>
      setCustom(action && { action, screen: navigation.getCurrentRoute()?.key }),
    [navigation],
  );

  function handleBack() {
    if (custom) custom.action();
    else if (router.canGoBack()) router.back();
    else router.replace('/');
  }

  return (
    <BackButtonContext
      value={{
        customBackAction: custom?.action,
        setCustomBackAction,
        showBackButton,
        setShowBackButton,
        handleBack,
      }}
    >
      {children}
    </BackButtonContext>
  );
}

export function useBackButton() {
  const backButton = use(BackButtonContext);
  if (!backButton) throw new Error('useBackButton must be used within a BackButtonProvider');
  return backButton;
}
