import { useNavigation } from 'expo-router';
import type { NavigationProp, ParamListBase } from 'expo-router/react-navigation';
import { useEffect } from 'react';

type Navigation = NavigationProp<ParamListBase>;

/** Disables swiping back while `disable` is true. The returned functions turn it off and on at any time. */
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

/** Includes all parent stacks, since a swipe could also close one of those. */
function setBackSwipe(navigation: Navigation, gestureEnabled: boolean) {
  for (let level: Navigation | undefined = navigation; level; level = level.getParent()) {
    level.setOptions({ gestureEnabled });
  }
}
