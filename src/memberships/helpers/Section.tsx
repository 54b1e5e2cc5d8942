import type { ReactNode } from 'react';

import { Column, Text } from '@/theme';
import { getResponsiveFontSize, type FontSizeName } from '@/theme/textScaling';

type SectionProps = { title: string; titleSize?: FontSizeName; children?: ReactNode };

export function Section({ title, titleSize = 'h4', children }: SectionProps) {
  const fontSize = getResponsiveFontSize(titleSize);
  return (
    <Column gap={16}>
      <Text look="title" accessibilityRole="header" fontSize={fontSize} lineHeight={fontSize * 1.3}>
        {title}
      </Text>
      {children}
    </Column>
  );
}
