import Svg, { Path } from 'react-native-svg';

const CIRCLE = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Z';

// SVG paths, not an icon font: Android draws a map marker only once, maybe before a font has loaded.
const signs = {
  bicycle:
    'M5.5 12a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM18.5 12a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM5.5 16 9 8.5h6L11.5 16ZM8 6h2.5M13.5 4.5h2L18.5 16',
  parking: `${CIRCLE}M9.5 17.5v-11h3.5a3.3 3.3 0 0 1 0 6.6H9.5`,
  car: 'M3 16.5V12l2-5.5A2 2 0 0 1 6.9 5h10.2A2 2 0 0 1 19 6.5l2 5.5v4.5ZM3.5 11.5h17M6 17v2.5M18 17v2.5',
  warning: 'M12 3 2 20.5h20ZM12 10v4.5M12 17.4v.1',
  attention: `${CIRCLE}M12 7v6M12 16.4v.1`,
  cross: `${CIRCLE}M8.5 8.5l7 7M15.5 8.5l-7 7`,
  pin: 'M12 22s7-7.5 7-12.8a7 7 0 0 0-14 0C5 14.5 12 22 12 22ZM12 7a2.3 2.3 0 1 0 0 4.6A2.3 2.3 0 0 0 12 7Z',
};

export type ZoneSignName = keyof typeof signs;

export function ZoneSign({
  sign,
  size,
  color,
}: {
  sign: ZoneSignName;
  size: number;
  color: string;
}) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d={signs[sign]}
        stroke={color}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
