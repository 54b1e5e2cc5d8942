import { SlideLayout } from './layouts';
import { Provider } from './Provider';

/**
 * A scanned link lands apart from the rest of the app, with a rider and a cache of its own. The
 * app's update gate stands over it: with a second one, riders would have to say "Not Now" twice.
 */
export function VexoLayout() {
  return (
    <Provider>
      <SlideLayout />
    </Provider>
  );
}
