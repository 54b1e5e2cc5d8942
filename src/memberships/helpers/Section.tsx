import type { ReactNode } from 'react';

import { Column, Text } from '@/theme';
import { getResponsiveFontSize } from '@/theme/textScaling';

/** A part of a membership's screen, under its heading. */
export function Section({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <Column gap={16}>
      <Text look="title" accessibilityRole="header" lineHeight={getResponsiveFontSize('h4') * 1.3}>
        {title}
      </Text>
      {children}
    </Column>
  );
}
