import { Slot } from 'expo-router';

import { Provider } from '@/shell/Provider';

/** A small app of its own, for trying services that no screen of the real one uses yet. */
export default function WorkbenchLayout() {
  return (
    <Provider>
      <Slot />
    </Provider>
  );
}
