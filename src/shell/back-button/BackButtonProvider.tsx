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
  /** Undefined, and so not shown, until a screen sets it. */
  showBackButton?: boolean;
  setShowBackButton: (isShown: boolean) => void;
  handleBack: () => void;
};

/** `screenKey` belongs to the screen that has set the action. */
type StoredAction = { action: BackAction; screenKey?: string };

const BackButtonContext = createContext<BackButton | undefined>(undefined);

export function BackButtonProvider({ children }: { children: ReactNode }) {
  const navigation: NavigationContainerRef<ParamListBase> = useNavigationContainerRef();
  const [storedAction, setStoredAction] = useState<StoredAction>();
  const [showBackButton, setShowBackButton] = useState<boolean>();

  // Drops the action when its screen is no longer in front. A new screen may have set its own action
  // before this event arrives, so each action is stored with the key of its screen.
  useEffect(
    () =>
      navigation.addListener('state', () => {
        const frontKeys = keysInFront(navigation.getRootState());
        setStoredAction(current => current && keepWhileInFront(current, frontKeys));
      }),
    [navigation],
  );

  // Memoised, because screens use it as an effect dependency.
  const setCustomBackAction = useCallback(
    (action: BackAction | undefined) =>
      setStoredAction(action && { action, screenKey: navigation.getCurrentRoute()?.key }),
    [navigation],
  );

  function handleBack() {
    if (storedAction) storedAction.action();
    else if (router.canGoBack()) router.back();
    else router.replace('/');
  }

  return (
    <BackButtonContext
      value={{
        customBackAction: storedAction?.action,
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

function keepWhileInFront(stored: StoredAction, frontKeys: string[]): StoredAction | undefined {
  const screenKey = frontKeys.at(-1);
  if (stored.screenKey === screenKey) return stored;
  // While a screen mounts, the router may not know it yet. The action was then stored under the key of the
  // stack around it, or without a key. It gets the screen's own key here.
  const isInFront = !stored.screenKey || frontKeys.includes(stored.screenKey);
  return isInFront ? { ...stored, screenKey } : undefined;
}

/** The keys of the focused routes, from the outermost stack's to the innermost's. */
function keysInFront(state: NavigationState | PartialState<NavigationState> | undefined): string[] {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.key ? [route.key, ...keysInFront(route.state)] : [];
}

export function useBackButton() {
  const backButton = use(BackButtonContext);
  if (!backButton) throw new Error('useBackButton must be used within a BackButtonProvider');
  return backButton;
}
