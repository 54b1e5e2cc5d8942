import { NewScreen } from '@/shell/NewScreen';

import type { UnitForRent } from '../choices/useUnit';
import { getTosTittle } from '../gates/getTosTittle';
import { TutorialScreen } from '../gates/TutorialScreen';
import { WebViewScreen } from '../gates/WebViewScreen';
import type { StartRoad } from './useStartRoad';

/** What the rider must agree to before the road goes on. */
export function RoadGate({ road, found }: { road: StartRoad; found: UnitForRent }) {
  const { unit, system } = found;
  const agreement = { onAgree: road.handleAgree, isLoading: road.isBusy };

  return (
    // Both have "I Agree" where the rider has just pressed.
    <NewScreen key={road.gate}>
      {road.gate === 'tutorial' ? (
        <TutorialScreen
          hardwareGid={unit.id}
          systemGid={unit.system_gid ?? ''}
          onBack={road.closeGate}
          agreement={agreement}
        />
      ) : (
        <WebViewScreen
          systemOldId={system.id ?? ''}
          onBack={road.closeGate}
          agreement={{ ...agreement, productName: getTosTittle(unit.hardware_product?.name ?? '') }}
        />
      )}
    </NewScreen>
  );
}
