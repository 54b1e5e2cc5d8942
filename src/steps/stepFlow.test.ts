import type { EndRentalConfig, EndRentalStepConfig, StepId } from '@/catalogue/endRental.types';
import { endRentalConfigs } from '@/catalogue/endRentalConfigs';
import * as unlocking from '@/catalogue/unlocking';

import {
  canSkipLocationCheck,
  currentStepOf,
  isLockUnreachable,
  progressOf,
  type StepErrorKind,
  stepStateOf,
} from './stepFlow';
import { startStepFlow, type StepFlowAction, stepFlowReducer } from './stepFlowReducer';

const done = (stepId: StepId): StepFlowAction => ({ type: 'complete', stepId, completed: true });
const undone = (stepId: StepId): StepFlowAction => ({ type: 'complete', stepId, completed: false });
const failed = (stepId: StepId, kind: StepErrorKind = 'info'): StepFlowAction => ({
  type: 'fail',
  stepId,
  message: 'Out of reach',
  kind,
});
const tick = (...icons: string[]): StepFlowAction => ({
  type: 'tick',
  change: items => ({ ...items, ...Object.fromEntries(icons.map(icon => [icon, true])) }),
});

function walk(config: EndRentalConfig, ...actions: StepFlowAction[]) {
  return actions.reduce(stepFlowReducer, startStepFlow(config));
}

/** "returned✓ doorIsLock*" reads: the first is done, the second is the one to do now. */
function summary(flow: ReturnType<typeof walk>) {
  return (flow.config?.steps ?? [])
    .map(step => {
      const { completed, expanded, disabled, error } = stepStateOf(flow, step.id);
      const marks = [
        completed && '✓',
        currentStepOf(flow) === step && '*',
        expanded && '+',
        disabled && '-',
        error && '!',
      ];
      return step.id + marks.filter(Boolean).join('');
    })
    .join(' ');
}

const { kayak, volleyball, 'axa lock v2': axa, 'noke hd padlock': noke } = endRentalConfigs;

test.each<[string, EndRentalConfig, StepFlowAction[]]>([
  ['damageReport*+ returned- doorIsLock- photo-', kayak, []],
  ['damageReport✓ returned* doorIsLock- photo-', kayak, [done('damageReport')]],
  [
    'damageReport✓ returned✓ doorIsLock✓ photo*',
    kayak,
    [done('damageReport'), done('returned'), done('doorIsLock')],
  ],
  ['location✓ ringLock*+ cableLock- photo-', axa, [done('location')]],
  [
    'location*+ ringLock- cableLock- photo-',
    axa,
    [done('location'), done('ringLock'), undone('location')],
  ],
  [
    'padlock✓ returnedBikeRoom✓ lockPadlock* photo-',
    noke,
    [done('padlock'), done('returnedBikeRoom')],
  ],
  ['padlock✓ lockPadlock* photo-', unlocking.nokePadLockStart, [done('padlock')]],
  ['swingLock✓*', unlocking.tHandleStart, [done('swingLock')]],
])('a shipped list of steps gets to %s', (expected, config, actions) => {
  expect(summary(walk(config, ...actions))).toBe(expected);
});

test('a checklist follows its ticks, and undoing it takes them all away', () => {
  const ticked = walk(volleyball, tick('volleyball'));
  expect(summary(ticked)).toBe('returned✓ doorIsLock* photo-');

  const closed = stepFlowReducer(ticked, done('doorIsLock'));
  expect(summary(stepFlowReducer(closed, undone('returned')))).toBe(
    'returned*+ doorIsLock- photo-',
  );
  expect(stepFlowReducer(closed, undone('returned')).items.volleyball).toBe(false);
});

describe('errors', () => {
  test('a failed step can be tried again, once for each press', () => {
    const flow = walk(axa, done('location'), failed('ringLock'));
    expect(summary(flow)).toBe('location✓ ringLock*+! cableLock- photo-');
    expect(flow.failure).toEqual({ stepId: 'ringLock', kind: 'info' });

    const again = stepFlowReducer(flow, { type: 'retry', stepId: 'ringLock' });
    expect(summary(again)).toBe('location✓ ringLock*+ cableLock- photo-');
    expect(again.failure).toBeUndefined();
    expect(stepStateOf(again, 'ringLock').attempt).toBe(stepStateOf(flow, 'ringLock').attempt + 1);
    expect(stepStateOf(again, 'location').attempt).toBe(stepStateOf(flow, 'location').attempt);
  });

  test('a lock that closed stays closed, whatever fails afterwards; success ends the error', () => {
    const closed = walk(axa, done('location'), failed('ringLock'), done('ringLock'));
    expect(closed.failure).toBeUndefined();
    expect(summary(stepFlowReducer(closed, failed('ringLock')))).toBe(
      'location✓ ringLock✓ cableLock*+ photo-',
    );
  });

  test('going on despite the location keeps its error in sight', () => {
    const flow = walk(axa, failed('location'), {
      type: 'continue despite location',
      stepId: 'location',
    });
    expect(summary(flow)).toBe('location✓! ringLock*+ cableLock- photo-');
    expect(flow).toMatchObject({ locationContinued: true, failure: undefined });

    const again = [done('ringLock'), retry('location'), done('location')];
    expect(summary(again.reduce(stepFlowReducer, flow))).toBe(
      'location✓ ringLock✓ cableLock*+ photo-',
    );
  });

  test('after an exact refusal, the location check is skipped only if it fails twice', () => {
    const once = walk(axa, failed('location', 'location'), failed('location', 'location unknown'));
    const twice = stepFlowReducer(once, failed('location', 'location unknown'));
    const canSkip = [once, twice].map(
      flow => flow.failure && canSkipLocationCheck(flow, flow.failure),
    );
    expect(canSkip).toEqual([false, true]);
  });

  const retry = (stepId: StepId) => ({ type: 'retry', stepId }) as const;
  const reached = { type: 'await rider', stepId: 'ringLock' } as const;
  const refused = failed('ringLock', 'bluethooth');
  const lockerRefused = [retry('padlock'), failed('padlock', 'bluethooth')];
  test.each([
    { what: 'is silent to the end', config: axa, actions: [failed('ringLock')], isGivenUp: true },
    { what: 'refuses', config: axa, actions: [refused], isGivenUp: false },
    { what: 'refuses again', config: axa, actions: [retry('ringLock'), refused], isGivenUp: true },
    {
      what: 'stays open',
      config: axa,
      actions: [retry('ringLock'), reached, refused],
      isGivenUp: false,
    },
    { what: 'keeps a locker shut', config: noke, actions: lockerRefused, isGivenUp: false },
  ])('a lock that $what is given up: $isGivenUp', ({ config, actions, isGivenUp }) => {
    expect(isLockUnreachable(walk(config, ...actions))).toBe(isGivenUp);
  });
});

test('a list that starts over opens no locker again, but looks at its ring lock once more', () => {
  const startedOver = (config: EndRentalConfig, stepId: StepId) =>
    stepStateOf(walk(config, done(stepId), { type: 'start', config }), stepId).completed;
  expect(startedOver(noke, 'padlock')).toBe(true);
  expect(startedOver(axa, 'ringLock')).toBe(false);
});

describe('lists that are not simply one after another', () => {
  const step = (id: StepId, more: Partial<EndRentalStepConfig>): EndRentalStepConfig => ({
    id,
    title: id,
    icon: 'none',
    componentType: 'toggle',
    ...more,
  });
  const config: EndRentalConfig = {
    initialState: '',
    steps: [
      step('returned', {}),
      step('ringLock', { dependsOn: ['returned'], preExpanded: true }),
      step('rackLock', { dependsOn: ['returned'], preExpanded: true }),
      step('photo', { dependsOn: ['voucher'] }),
      step('tHandleLock', {}),
      step('location', { preCompleted: true, dependsOn: ['photo'] }),
    ],
  };

  test('of the steps that open together the last stays open', () => {
    expect(summary(walk(config, done('returned')))).toBe(
      'returned✓ ringLock* rackLock+ photo- tHandleLock- location✓',
    );
  });

  test('a step that was undone is the one to do now', () => {
    expect(progressOf(walk(config, done('returned'), done('ringLock')))).toBe('rackLock');
    expect(progressOf(walk(config, done('returned'), undone('returned')))).toBe('returned');
    expect(walk(config, undone('location'))).toEqual(walk(config));
  });
});
