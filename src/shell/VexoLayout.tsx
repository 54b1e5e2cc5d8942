import { SlideLayout } from './layouts';
import { Provider } from './Provider';
import { ForceUpdateBlocker } from './update-gate/ForceUpdateBlocker';

/** A scanned link lands apart from the rest of the app, with a rider and a cache of its own. */
export function VexoLayout() {
  return (
    <Provider>
      <ForceUpdateBlocker>
        <SlideLayout />
      </ForceUpdateBlocker>
    </Provider>
  );
}
