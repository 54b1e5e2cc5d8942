import { useEffect, useState } from 'react';

import { openingHours } from '@/services/format';
import type { RentalSystem } from '@/services/records';
import { RentalStep } from '@/steps/cards/RentalStep';

import type { Choices } from '../choices/useChoices';
import { ExtendTripModal } from '../return-time/ExtendTripModal';
import { chosenReturn, returnByLabel } from '../return-time/returnTime';

/** Where a system does not say: 12 PM and 9:13 PM UTC. */
const USUAL_OPENING = 43_200;
const USUAL_CLOSING = 76_400;

/** The chosen time may pass while the rider still looks at the unit. */
const LOOK_EVERY_MS = 5_000;

type ReturnTimeStepProps = { system: RentalSystem; choices: Choices };

/** When the unit is due back, and the way to choose another time. */
export function ReturnTimeStep({ system, choices }: ReturnTimeStepProps) {
  const [isPickerShown, setPickerShown] = useState(false);
  const [now, setNow] = useState(() => new Date());
  const returnAt = chosenReturn(choices, now);
  const togglePicker = () => setPickerShown(!isPickerShown);

  useEffect(() => {
    const timer = setInterval(() => setNow(new Date()), LOOK_EVERY_MS);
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
        onConfirmDate={(chosen, isLong) => {
          setPickerShown(false);
          choices.pickReturn(chosen, isLong);
        }}
        hasVexo={!choices.isNetworkForSale}
        {...(openingHours(system) ?? {
          openTime: system.open_time || USUAL_OPENING,
          closeTime: system.close_time || USUAL_CLOSING,
        })}
      />
    </>
  );
}
