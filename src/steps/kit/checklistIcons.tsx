import { Pressable, StyleSheet } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';

import { useSingleTap } from '@/shell/components/useSingleTap';
import { brand } from '@/theme/brand';

import { checklistItems, type ChecklistItem } from './checklistItems';

export type ChecklistIconProps = {
  checked?: boolean;
  onToggle?: () => void;
  disabled?: boolean;
};

const iconOf = (item: ChecklistItem) => (props: ChecklistIconProps) => (
  <ChecklistIcon item={item} {...props} />
);

export const PaddleCheckboxIcon = iconOf(checklistItems.paddle);
export const LifeJacketIcon = iconOf(checklistItems.lifeVest);
export const PropellerCheckboxIcon = iconOf(checklistItems.propeller);
export const DocsCheckboxIcon = iconOf(checklistItems.cornholeBags);
export const SixtyCsCheckboxIcon = iconOf(checklistItems.bocceBalls);
export const CircleAccentCheckboxIcon = iconOf(checklistItems.bocceMiniBall);
export const VolleyballCheckboxIcon = iconOf(checklistItems.volleyball);
export const PickleballRacketCheckboxIcon = iconOf(checklistItems.pickleballRackets);
export const PickleballsCheckboxIcon = iconOf(checklistItems.pickleballs);
export const GolfClubCheckboxIcon = iconOf(checklistItems.golfClub);
export const GolfBallCheckboxIcon = iconOf(checklistItems.golfBall);
export const TennisRacketCheckboxIcon = iconOf(checklistItems.tennisRacket);
export const TennisBallCheckboxIcon = iconOf(checklistItems.tennisBall);
export const DiscGolfCheckboxIcon = iconOf(checklistItems.discGolf);
export const BagCheckboxIcon = iconOf(checklistItems.discBag);

const BOX_SIZE = 12.6;

/** An item to bring back, with a checkbox below it. A press on the item ticks it, too. */
function ChecklistIcon({
  item: { name, width, height = 59, shapes },
  checked = false,
  onToggle,
  disabled = false,
}: ChecklistIconProps & { item: ChecklistItem }) {
  const color = checked ? brand.green : brand.pending;
  const canvasHeight = height + 14;
  // The second tap of a double tap would untick the item.
  const toggle = useSingleTap(() => onToggle?.());

  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={checked}
      disabled={disabled}
      onPress={toggle}
      style={({ pressed }) => [
        styles.icon,
        pressed && { opacity: 0.7 },
        disabled && { opacity: 0.5 },
      ]}
    >
      <Svg width={width} height={canvasHeight} viewBox={`0 0 ${width} ${canvasHeight}`}>
        {shapes.map(({ d, lineWidth, whiteEdgeWidth = 0, isWhite, transform }) => {
          const ink = isWhite ? 'white' : color;
          return (
            <Path
              key={`${d} ${transform}`}
              d={d}
              transform={transform}
              fill={lineWidth ? 'none' : ink}
              fillRule="evenodd"
              stroke={lineWidth ? ink : 'white'}
              strokeWidth={lineWidth ?? whiteEdgeWidth}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          );
        })}
        <G transform={`translate(${(width - BOX_SIZE) / 2} ${height + 0.64})`}>
          <Rect
            width={BOX_SIZE}
            height={BOX_SIZE}
            rx={3.06}
            fill="none"
            stroke={color}
            strokeWidth={1.28}
          />
          {checked && (
            <Path
              d="M2.7 6.5L4 5.2 5.6 6.8 8.9 3.3 10.2 4.6 5.6 9.4Z"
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
