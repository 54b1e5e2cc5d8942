import type { UnitForRent } from '../choices/useUnit';
import { getTosTittle } from '../gates/getTosTittle';
import { TutorialScreen } from '../gates/TutorialScreen';
import { WebViewScreen } from '../gates/WebViewScreen';
import type { StartRoad } from './useStartRoad';

/** What the rider must agree to before the road goes on. */
export function RoadGate({ road, found }: { road: StartRoad; found: UnitForRent }) {
  const { unit, system } = found;
  const agreement = { onAgree: road.handleAgree, isLoading: road.isBusy };

  if (road.gate === 'tutorial') {
    return (
      <TutorialScreen
        hardwareGid={unit.id}
        systemGid={unit.system_gid ?? ''}
        onBack={road.closeGate}
        agreement={agreement}
      />
    );
  }
  return (
    <WebViewScreen
      systemOldId={system.id ?? ''}
      onBack={road.closeGate}
      agreement={{ ...agreement, productName: getTosTittle(unit.hardware_product?.name ?? '') }}
    />
  );
}
