import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

export type ChecklistIconProps = {
  checked?: boolean;
  onToggle?: () => void;
  disabled?: boolean;
};

type Item = {
  name: string;
  width: number;
  height: number;
  draw: (color: string) => ReactNode;
  /** The left edge of the box under the drawing. */
  boxX: number;
};

const draft = (name: string, width: number, boxX: number): Item => ({
  name,
  width,
  height: 73,
  boxX,
  draw: color => <Circle cx={width / 2} cy={25} r={14} fill={color} />,
});

const items = {
  paddle: draft('Paddle', 44, 15.639),
  lifeVest: draft('Life vest', 43, 15.139),
  propeller: draft('Propeller', 47, 16.639),
  docs: draft('Bags', 51, 16.639),
  bocceBalls: draft('Bocce balls', 45, 16.139),
  bocceMiniBall: draft('Small bocce ball', 34, 10.639),
  volleyball: draft('Volleyball', 47, 17.139),
  pickleballRackets: draft('Pickleball rackets', 30, 8.639),
  pickleballs: draft('Pickleballs', 33, 10.139),
  golfClub: draft('Golf club', 40, 13.639),
  golfBall: draft('Golf ball', 31, 9.139),
  tennisRacket: draft('Tennis racket', 38, 12.639),
  tennisBall: draft('Tennis ball', 38, 12.639),
  discGolf: draft('Disc', 59, 23.139),
  bag: draft('Disc bag', 46, 16.639),
};

const icon = (item: Item) => (props: ChecklistIconProps) => (
  <ChecklistIcon item={item} {...props} />
);

export const PaddleCheckboxIcon = icon(items.paddle);
export const LifeJacketIcon = icon(items.lifeVest);
export const PropellerCheckboxIcon = icon(items.propeller);
export const DocsCheckboxIcon = icon(items.docs);
export const SixtyCsCheckboxIcon = icon(items.bocceBalls);
export const CircleAccentCheckboxIcon = icon(items.bocceMiniBall);
export const VolleyballCheckboxIcon = icon(items.volleyball);
export const PickleballRacketCheckboxIcon = icon(items.pickleballRackets);
export const PickleballsCheckboxIcon = icon(items.pickleballs);
export const GolfClubCheckboxIcon = icon(items.golfClub);
export const GolfBallCheckboxIcon = icon(items.golfBall);
export const TennisRacketCheckboxIcon = icon(items.tennisRacket);
export const TennisBallCheckboxIcon = icon(items.tennisBall);
export const DiscGolfCheckboxIcon = icon(items.discGolf);
export const BagCheckboxIcon = icon(items.bag);

function ChecklistIcon({
  item: { name, width, height, draw, boxX },
  checked = false,
  onToggle,
  disabled = false,
}: ChecklistIconProps & { item: Item }) {
  const color = checked ? '#7EBB5C' : '#A6A6A6';
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={checked}
      disabled={disabled}
      onPress={onToggle}
      style={({ pressed }) => [
        styles.icon,
        pressed && { opacity: 0.7 },
        disabled && { opacity: 0.5 },
      ]}
    >
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
        {draw(color)}
        <G transform={`translate(${boxX} 59.639)`}>
          <Rect
            width={12.6084}
            height={12.6084}
            rx={3.06404}
            fill="none"
            stroke={color}
            strokeWidth={1.27811}
          />
          {checked && (
            <Path
              d="M2.8 6.600l1.300-1.300 1.500 1.500 3.400-3.500 1.300 1.300-4.700 4.900Z"
              fill={color}
              stroke="white"
              strokeWidth={0.5}
            />
          )}
        </G>
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({ icon: { alignItems: 'center', justifyContent: 'center' } });
