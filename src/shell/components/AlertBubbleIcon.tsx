import Svg, { Path } from 'react-native-svg';

export function AlertBubbleIcon({ color, size }: { color: string; size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path
        fill={color}
        fillRule="evenodd"
        d="M4 2h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H7l-5 4V4a2 2 0 0 1 2-2Zm7 3v6h2V5h-2Zm0 8v2h2v-2h-2Z"
      />
    </Svg>
  );
}
