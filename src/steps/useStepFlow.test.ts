import { act, renderHook } from '@testing-library/react-native';

import type { EndRentalConfig } from '@/catalogue/endRental.types';
import { deepCloneConfig, endRentalConfigs } from '@/catalogue/endRentalConfigs';

import { useStepFlow, type StepFlowOptions } from './useStepFlow';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

const { scooter, room } = {
  scooter: endRentalConfigs['okai scooter'],
  room: endRentalConfigs['bike room'],
};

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
  show(scooter, { onComplete: () => false });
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

test('the screen may take care of a completion itself, with what it knows by then', () => {
  const screen = open(scooter);
  const end = jest.fn(() => true);
  screen.show(scooter, { onComplete: end });
  screen.complete('location');
  expect(end).toHaveBeenCalledWith('location', true, screen.flow().flow);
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
  { steps: 'doorIsLock photo', opens: 1 },
  { steps: 'doorIsLock returnedBikeRoom photo', opens: 0 },
])('a closed door leads to the camera in "$steps": $opens', ({ steps, opens }) => {
  const known = [...endRentalConfigs.kayak.steps, ...room.steps];
  const config: EndRentalConfig = {
    initialState: '',
    steps: steps.split(' ').flatMap(name => known.filter(({ id }) => id === name)),
  };
  const onCameraClick = jest.fn();
  const screen = open(config, { onCameraClick });
  act(() => screen.flow().onNextStep('doorIsLock'));
  expect(onCameraClick).toHaveBeenCalledTimes(opens);
});
