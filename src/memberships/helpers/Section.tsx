import type { ReactNode } from 'react';

import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

/** A part of a membership's screen, under its heading. */
export function Section({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <Column gap={16}>
      <Text
        accessibilityRole="header"
        color={brand.ink}
        fontFamily="MontserratBold"
        fontSize={getResponsiveFontSize('h4')}
        lineHeight={getResponsiveFontSize('h4') * 1.3}
      >
        {title}
      </Text>
      {children}
    </Column>
  );
}
