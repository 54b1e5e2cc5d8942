import { memo } from 'react';

import { Column, Text } from '@/theme';

import type { EndRentalStepFactoryProps } from './stepFactory.types';

/** One step of a list: its card, and the work that it does by itself. */
export const EndRentalStepFactory = memo(function EndRentalStepFactory({
  step,
  state,
}: EndRentalStepFactoryProps) {
  return (
    <Column padding={16} aria-disabled={state.disabled}>
      <Text>{step.title}</Text>
    </Column>
  );
});
