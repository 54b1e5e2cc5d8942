import { SlideLayout } from './layouts';
import { Provider } from './Provider';

/**
 * The screens of a scanned link have a `Provider` of their own, but no `ForceUpdateBlocker`: the root
 * layout's covers them too, and with a second one riders would have to press "Not Now" twice.
 */
export function VexoLayout() {
  return (
    <Provider>
      <SlideLayout />
    </Provider>
  );
}
