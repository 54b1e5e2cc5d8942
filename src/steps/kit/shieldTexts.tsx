import { Row, Text } from '@/theme';
import Svg, { Path } from 'react-native-svg';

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
    <Text flexShrink={1} fontSize={16} color="#16233E">
      {children}
    </Text>
  );
}

function Shield() {
  return (
    <Svg width={19} height={24} viewBox="0 0 19 24">
      <Path d="M9.500 0 19 3.500V11q0 9-9.500 13Q0 20 0 11V3.500Z" fill="#00B7BD" />
    </Svg>
  );
}
