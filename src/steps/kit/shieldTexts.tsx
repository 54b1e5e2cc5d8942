import Svg, { Path } from 'react-native-svg';

import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

export function ShieldTextIcon({ textShield = '' }: { textShield?: string }) {
  return (
    <Row alignItems="center" gap={8}>
      <Shield />
      {Boolean(textShield) && <Sentence>{textShield}</Sentence>}
    </Row>
  );
}

export function WarningTextIcon({ textWarning = '' }: { textWarning?: string }) {
  return (
    <Row alignItems="center" gap={8}>
      <ShieldTextIcon />
      <Sentence>{textWarning}</Sentence>
    </Row>
  );
}

function Sentence({ children }: { children: string }) {
  return (
    <Text flexShrink={1} fontSize={16} color={brand.text}>
      {children}
    </Text>
  );
}

function Shield() {
  return (
    <Svg width={19} height={24} viewBox="0 0 19 24">
      <Path d="M9.5 0L19 3.4V11Q19 20 9.5 24Q0 20 0 11V3.4Z" fill={brand.teal} />
      <Path d="M9.5 0L19 3.4V11Q19 20 9.5 24Z" fill="#008A90" />
      <Path
        d="M5.2 12L8.4 15.2 14 8.8"
        fill="none"
        stroke="white"
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
