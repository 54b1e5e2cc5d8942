import Svg, { Circle, Path, Rect, Text } from 'react-native-svg';

import { brand } from '@/theme/brand';

/** Each logo is drawn on a card of 36 by 24 units. */
const logos = {
  visa: { background: 'white', logo: <LogoText color="#1A3A8F">VISA</LogoText> },
  mastercard: {
    background: 'white',
    logo: (
      <>
        <Circle cx={14} cy={12} r={7} fill="#E5352D" />
        <Circle cx={22} cy={12} r={7} fill="#F5A623" fillOpacity={0.85} />
      </>
    ),
  },
  amex: { background: '#2671B9', logo: <LogoText color="white">AMEX</LogoText> },
  discover: {
    background: 'white',
    logo: (
      <>
        <Path d="M36 13V21a3 3 0 0 1-3 3H12C22 22 31 18 36 13Z" fill="#F58220" />
        <LogoText color={brand.text} size={6.4}>
          DISCOVER
        </LogoText>
      </>
    ),
  },
  unionpay: {
    background: 'white',
    logo: (
      <>
        <Path d="M8 4H15L11 20H4Z" fill="#D8232A" />
        <Path d="M16 4H23L19 20H12Z" fill="#1B4F86" />
        <Path d="M24 4H31L27 20H20Z" fill="#00807B" />
      </>
    ),
  },
};

/** The logo of a card's brand. An unknown brand looks like Visa, the most common one. */
export function CardBrand({ name }: { name: string | null | undefined }) {
  // The card sheet of phones calls American Express by its full name.
  const key = name?.toLowerCase().replace('americanexpress', 'amex') ?? '';
  const { background, logo } = key in logos ? logos[key as keyof typeof logos] : logos.visa;
  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 36 24">
      <Rect x={0.5} y={0.5} width={35} height={23} rx={3.5} fill={background} stroke={brand.line} />
      {logo}
    </Svg>
  );
}

type LogoTextProps = { color: string; size?: number; children: string };

function LogoText({ color, size = 10, children }: LogoTextProps) {
  return (
    <Text
      x={18}
      y={12 + size * 0.36}
      fill={color}
      fontSize={size}
      fontWeight="bold"
      fontStyle="italic"
      textAnchor="middle"
    >
      {children}
    </Text>
  );
}
