import { Column, Row, Text } from '@/theme';

import { ICON_COMPONENT_MAP } from '../iconComponentMap';
import { LockIconButton } from '../kit/LockIconButton';
import type { EndRentalStepFactoryProps } from '../stepFactory.types';

/** Checkboxes for the items to put back, and a button that opens the locker. */
export function Checklist({
  step,
  items,
  setItems,
  rental,
  unlockMutation,
}: EndRentalStepFactoryProps) {
  const { checkboxes = [], actionButton } = step.props ?? {};

  function openLocker() {
    // Without an id the server refuses, and the mutation shows a toast.
    unlockMutation?.mutate({ body: { hardware_id: rental.hardware?.old_id ?? '' } });
  }

  return (
    <Column gap={16}>
      <Row flexWrap="wrap" alignItems="center" justifyContent="space-evenly" gap={16}>
        {checkboxes.map(({ id, icon }) => {
          const ChecklistIcon = ICON_COMPONENT_MAP[icon];
          return (
            <ChecklistIcon
              key={id}
              checked={items[id]}
              onToggle={() => setItems(ticks => ({ ...ticks, [id]: !ticks[id] }))}
            />
          );
        })}
      </Row>
      {actionButton && (
        <Row alignItems="center" justifyContent="space-between">
          <Text fontSize={13} fontWeight={600}>
            {actionButton.text}
          </Text>
          <LockIconButton
            accessibilityLabel={actionButton.text}
            loading={unlockMutation?.isLoading}
            onPress={openLocker}
          />
        </Row>
      )}
    </Column>
  );
}
