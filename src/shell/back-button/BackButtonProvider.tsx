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
  /** What the screen in front does instead of going back. */
  customBackAction?: BackAction;
  setCustomBackAction: (action: BackAction | undefined) => void;
  showBackButton?: boolean;
  setShowBackButton: (isShown: boolean) => void;
  handleBack: () => void;
};

const BackButtonContext = createContext<BackButton | undefined>(undefined);

export function BackButtonProvider({ children }: { children: ReactNode }) {
  const navigation: NavigationContainerRef<ParamListBase> = useNavigationContainerRef();
  const [custom, setCustom] = useState<{ action: BackAction; screenKey?: string }>();
  const [showBackButton, setShowBackButton] = useState<boolean>();

  // Drops the action when its screen is no longer in front. A new screen may have set its own action
  // before this event arrives, so each action is stored with the key of its screen.
  useEffect(
    () =>
      navigation.addListener('state', () => {
        const frontKeys = keysInFront(navigation.getRootState());
        const screenKey = frontKeys.at(-1);
        setCustom(current => {
          if (!current || current.screenKey === screenKey) return current;
          // A screen that mounts together with its nested stack was stored with the stack's key, and the
          // first screen of the app with none. Both now get their own key.
          const isInFront = !current.screenKey || frontKeys.includes(current.screenKey);
          return isInFront ? { ...current, screenKey } : undefined;
        });
      }),
    [navigation],
  );

  // Memoised, since the effects of screens depend on it.
  const setCustomBackAction = useCallback(
    (action: BackAction | undefined) =>
      setCustom(action && { action, screenKey: navigation.getCurrentRoute()?.key }),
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

/** The keys of the routes in front, from the outermost stack's to the innermost's. */
function keysInFront(state: NavigationState | PartialState<NavigationState> | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.key ? [route.key, ...keysInFront(route.state)] : [];
}

export function useBackButton() {
  const backButton = use(BackButtonContext);
  if (!backButton) throw new Error('useBackButton must be used within a BackButtonProvider');
  return backButton;
}
