import { useNavigation } from 'expo-router';
import type { NavigationProp, ParamListBase } from 'expo-router/react-navigation';
import { useEffect } from 'react';

type Navigation = NavigationProp<ParamListBase>;

/** Keeps a swipe from leaving the screen, or hands out how to do so later. */
export function useDisableGestures(disable = false) {
  const navigation = useNavigation<Navigation>();

  useEffect(() => {
    if (!disable) return;
    setBackSwipe(navigation, false);
    return () => setBackSwipe(navigation, true);
  }, [disable, navigation]);

  return {
    disableGestures: () => setBackSwipe(navigation, false),
    enableGestures: () => setBackSwipe(navigation, true),
  };
}

/** On the screen and on everything around it: the outer stacks swipe too. */
function setBackSwipe(navigation: Navigation, gestureEnabled: boolean) {
  for (let level: Navigation | undefined = navigation; level; level = level.getParent()) {
    level.setOptions({ gestureEnabled });
  }
}
