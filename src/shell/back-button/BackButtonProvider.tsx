import { router, useNavigationContainerRef } from 'expo-router';
import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  PartialState,
} from 'expo-router/react-navigation';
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
        const inFront = keysInFront(navigation.getRootState());
        const screen = inFront.at(-1);
        setCustom(current => {
          if (!current || current.screen === screen) return current;
          // A screen appears before its folder's own stack is known, and so goes by the folder's name
          // at first. The screen that the app opens with has none.
          const isSame = !current.screen || inFront.includes(current.screen);
          return isSame ? { ...current, screen } : undefined;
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

/** Of everything that is in front, from the outermost stack's screen to the innermost one's. */
function keysInFront(state: NavigationState | PartialState<NavigationState> | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.key ? [route.key, ...keysInFront(route.state)] : [];
}

export function useBackButton() {
  const backButton = use(BackButtonContext);
  if (!backButton) throw new Error('useBackButton must be used within a BackButtonProvider');
  return backButton;
}
