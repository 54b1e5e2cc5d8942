import { endRentalConfigs, type EndRentalProduct } from '@/catalogue/endRentalConfigs';
import { i18n } from '@/localisation';

import { cardTexts, isCardOpen } from './stepCard';
import { type EndRentalStepState, initialStepState } from './stepFlow';

type Moment = Partial<EndRentalStepState> & {
  isCurrentStep?: boolean;
  locationContinued?: boolean;
};

function card(product: EndRentalProduct, stepId: string, moment: Moment) {
  const step = endRentalConfigs[product].steps.find(({ id }) => id === stepId);
  if (!step) throw new Error(`A ${product} has no step "${stepId}"`);
  const { isCurrentStep = true, locationContinued = false, ...state } = moment;
  const stepInList = {
    step,
    state: { ...initialStepState, disabled: false, ...state },
    isCurrentStep,
    locationContinued,
  };
  const { title } = cardTexts(stepInList, i18n.t);
  return isCardOpen(stepInList) ? `${title} (open)` : title;
}

const done = { completed: true };
const failed = { error: true, errorMessage: 'Out of reach' };
const elsewhere = { ...failed, errorKind: 'location' } as const;
const unknown = { ...failed, errorKind: 'location unknown' } as const;

test.each<[EndRentalProduct, string, Moment, string]>([
  ['kayak', 'doorIsLock', {}, 'Lock the door. (open)'],
  ['kayak', 'doorIsLock', { isCurrentStep: false }, 'Door is locked.'],
  ['volleyball', 'doorIsLock', { isCurrentStep: false }, 'Lock the door.'],
  ['volleyball', 'returned', done, 'All items are returned.'],

  ['axa lock', 'location', {}, 'Checking your location. (open)'],
  ['axa lock', 'location', elsewhere, 'Please move to a return location. (open)'],
  ['axa lock', 'location', unknown, 'Your location could not be checked. (open)'],
  ['axa lock', 'location', done, 'Location confirmed'],
  [
    'axa lock',
    'location',
    { ...done, ...elsewhere, locationContinued: true },
    'Current location is not a return station.',
  ],

  ['axa lock', 'ringLock', { expanded: true }, 'Connecting to the lock...'],
  ['axa lock', 'ringLock', { awaitsRider: true }, 'Lock the ring lock (open)'],
  ['axa lock', 'ringLock', { ...failed, awaitsRider: true }, 'Out of reach'],
  ['axa lock', 'ringLock', done, 'The ring lock is locked'],
  ['omni obl2', 'unlockOmniPadlock', { expanded: true }, 'Unlocking'],
  ['omni obl2', 'unlockOmniPadlock', done, 'Unlocked'],
])('%s, %s %j: %s', (product, stepId, moment, shown) => {
  expect(card(product, stepId, moment)).toBe(shown);
});
