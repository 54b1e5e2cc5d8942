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

type CustomBack = { action: BackAction; screenKey?: string };

const BackButtonContext = createContext<BackButton | undefined>(undefined);

export function BackButtonProvider({ children }: { children: ReactNode }) {
  const navigation: NavigationContainerRef<ParamListBase> = useNavigationContainerRef();
  const [customBack, setCustomBack] = useState<CustomBack>();
  const [showBackButton, setShowBackButton] = useState<boolean>();

  // Drops the action when its screen is no longer in front. A new screen may have set its own action
  // before this event arrives, so each action is stored with the key of its screen.
  useEffect(
    () =>
      navigation.addListener('state', () => {
        const frontKeys = keysInFront(navigation.getRootState());
        setCustomBack(current => current && keepWhileInFront(current, frontKeys));
      }),
    [navigation],
  );

  // Memoised, since the effects of screens depend on it.
  const setCustomBackAction = useCallback(
    (action: BackAction | undefined) =>
      setCustomBack(action && { action, screenKey: navigation.getCurrentRoute()?.key }),
    [navigation],
  );

  function handleBack() {
    if (customBack) customBack.action();
    else if (router.canGoBack()) router.back();
    else router.replace('/');
  }

  return (
    <BackButtonContext
      value={{
        customBackAction: customBack?.action,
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

/** Returns undefined once the action's screen is no longer in front. */
function keepWhileInFront(custom: CustomBack, frontKeys: string[]): CustomBack | undefined {
  const screenKey = frontKeys.at(-1);
  if (custom.screenKey === screenKey) return custom;
  // A screen that mounts together with its nested stack was stored with the stack's key, and the first
  // screen of the app with none. Both now get their own key.
  const isInFront = !custom.screenKey || frontKeys.includes(custom.screenKey);
  return isInFront ? { ...custom, screenKey } : undefined;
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
