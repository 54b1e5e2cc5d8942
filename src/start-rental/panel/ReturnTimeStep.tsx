import { useEffect, useState } from 'react';

import { getOpeningHours } from '@/services/format';
import type { RentalSystem } from '@/services/records';
import { RentalStep } from '@/steps/cards/RentalStep';

import type { RentalChoices } from '../choices/useRentalChoices';
import { ExtendTripModal } from '../return-time/ExtendTripModal';
import { chosenReturnTime, returnByLabel } from '../return-time/returnTime';

/** For systems without stated opening hours. Seconds after midnight UTC: 12 PM and 9:13 PM. */
const DEFAULT_OPEN_TIME = 43_200;
const DEFAULT_CLOSE_TIME = 76_400;

/** How often to check whether the chosen return time has passed. */
const UPDATE_EVERY_MS = 5_000;

type ReturnTimeStepProps = { system: RentalSystem; choices: RentalChoices };

/** Shows when the unit is due back. A press opens the dialog to choose another time. */
export function ReturnTimeStep({ system, choices }: ReturnTimeStepProps) {
  const [isPickerShown, setPickerShown] = useState(false);
  const [now, setNow] = useState(() => new Date());
  const returnAt = chosenReturnTime(choices, now);
  const togglePicker = () => setPickerShown(!isPickerShown);

  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), UPDATE_EVERY_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <>
      <RentalStep
        type="calendar"
        title={returnAt ? returnByLabel(returnAt) : 'Return today. Max rental: 4 hours'}
        linkText="Extend with vexo Membership"
        completed
        actionable
        onPress={togglePicker}
        onLearnMore={togglePicker}
      />
      <ExtendTripModal
        visible={isPickerShown}
        onClose={() => setPickerShown(false)}
        onConfirmDate={chosen => {
          setPickerShown(false);
          choices.pickReturnTime(chosen);
        }}
        // Also true while a renewal waits for its payment: the dialog must not offer vexo again.
        hasVexo={!choices.canBuyVexo}
        {...(getOpeningHours(system) ?? {
          openTime: system.open_time || DEFAULT_OPEN_TIME,
          closeTime: system.close_time || DEFAULT_CLOSE_TIME,
        })}
      />
    </>
  );
}
