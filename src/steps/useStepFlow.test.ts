import { act, renderHook } from '@testing-library/react-native';

import type { EndRentalConfig } from '@/catalogue/endRental.types';
import { deepCloneConfig, endRentalConfigs } from '@/catalogue/endRentalConfigs';

import { useStepFlow } from './useStepFlow';
import type { StepFlowOptions } from './useStepOperations';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

const { kayak, 'okai scooter': scooter, 'bike room': room, 'omni obl2': omni } = endRentalConfigs;

function open(config: EndRentalConfig, options: StepFlowOptions = {}) {
  const hook = renderHook(
    (props: { config: EndRentalConfig; options: StepFlowOptions }) =>
      useStepFlow(props.config, props.options),
    { initialProps: { config, options } },
  );
  const flow = () => hook.result.current;
  return {
    flow,
    show: (nextConfig: EndRentalConfig, nextOptions = options) =>
      hook.rerender({ config: nextConfig, options: nextOptions }),
    doneSteps: () =>
      flow()
        .flow.config?.steps.filter(({ id }) => flow().flow.steps[id]?.completed)
        .map(({ id }) => id),
    complete: (stepId: 'location' | 'photo') => act(() => flow().handleStepComplete(stepId, true)),
  };
}

test('cards get the very same values until their step changes', () => {
  const { flow, show } = open(scooter);
  const propsOf = () => scooter.steps.map(step => Object.values(flow().stepProps(step)));
  const before = propsOf();
  show(scooter, { onRetry: () => {} });
  propsOf().forEach((values, step) =>
    values.forEach((value, place) => expect(value).toBe(before[step]?.[place])),
  );
});

test('what was done is lost only when the list really is another one', () => {
  const screen = open(scooter);
  screen.complete('location');

  screen.show(deepCloneConfig(scooter));
  expect(screen.doneSteps()).toEqual(['location']);

  screen.show(room);
  expect(screen.doneSteps()).toEqual([]);
});

test('a list is done once, also when its last step is a checklist', () => {
  const [checklist] = endRentalConfigs.volleyball.steps;
  const onAllDone = jest.fn();
  const screen = open({ initialState: '', steps: checklist ? [checklist] : [] }, { onAllDone });
  const tick = () => act(() => screen.flow().setItems(items => ({ ...items, volleyball: true })));
  tick();
  tick();
  expect(onAllDone).toHaveBeenCalledTimes(1);
});

test.each([
  { closed: 'doorIsLock', next: 'photo', photo: 'is taken next' },
  { closed: 'doorIsLock', next: 'returnedBikeRoom photo', photo: 'waits' },
  { closed: 'lockOmniPadlock', next: '', photo: 'is taken next' },
  { closed: 'lockOmniPadlock', next: '', photo: 'is not wanted' },
] as const)('after "$closed" and before "$next" the photo $photo', ({ closed, next, photo }) => {
  const known = [kayak, room, omni].flatMap(({ steps }) => steps);
  const config: EndRentalConfig = {
    initialState: '',
    steps: [closed, ...next.split(' ')].flatMap(name => known.filter(({ id }) => id === name)),
  };
  const onCameraClick = jest.fn();
  const onAllDone = jest.fn();
  const screen = open(config, {
    onCameraClick: photo === 'is not wanted' ? undefined : onCameraClick,
    onAllDone,
  });
  act(() => screen.flow().handleStepComplete(closed, true));
  expect(onCameraClick).toHaveBeenCalledTimes(photo === 'is taken next' ? 1 : 0);
  expect(onAllDone).toHaveBeenCalledTimes(photo === 'is not wanted' ? 1 : 0);
});
