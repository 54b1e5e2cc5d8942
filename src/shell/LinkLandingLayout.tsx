import { SlideLayout } from './layouts';
import { Provider } from './Provider';

/**
 * For the screens that a scanned link opens. They have a `Provider` of their own, but share the root
 * layout's `ForceUpdateBlocker`: with a second one, riders would have to press "Not Now" twice.
 */
export function LinkLandingLayout() {
  return (
    <Provider>
      <SlideLayout />
    </Provider>
  );
}
