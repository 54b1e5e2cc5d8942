import { useQuery } from '@tanstack/react-query';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useAuth } from '@/services/auth';
import { formatRate, type ShownRate } from '@/services/format';
import { useProcedures } from '@/services/procedures';
import { Row, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { VexoLogo } from '../VexoLogo';
import { PriceStrokes } from './PriceStrokes';
import { SinglePriceComponent } from './SinglePriceComponent';
import { hasDivider, strokesForRow, strokesForThree } from './strokes';

type PricingComponentProps = {
  rates?: readonly ShownRate[];
  /** The system's gid. */
  system_id: string | null | undefined;
  /** Marks the prices as "Members Only" if the server says so for this system. */
  memberOnly?: boolean;
};

/** The rates of a system: a single one in a sentence, several side by side. */
export function PricingComponent({
  rates = [],
  system_id,
  memberOnly = true,
}: PricingComponentProps) {
  const isMembersOnly = useIsMembersOnly(memberOnly ? system_id : undefined);
  const [firstRate] = rates;

  if (!firstRate) return null;
  if (rates.length === 1) {
    return (
      <View style={styles.single}>
        <SinglePriceComponent price={keepDollarSigns(formatRate(firstRate).overview)} />
      </View>
    );
  }
  const Prices = rates.length === 3 ? ThreePrices : PriceRow;
  return <Prices rates={rates} badge={isMembersOnly && <MembersOnlyBadge />} />;
}

/** Keeps each dollar sign on the line of its amount, by a non-breaking space. */
const keepDollarSigns = (price: string) => price.replaceAll('$ ', '$\u00a0');

function useIsMembersOnly(systemGid: string | null | undefined) {
  const { phone } = useAuth().user;
  const procedures = useProcedures();
  const { data } = useQuery(
    procedures.systemVexoStatus.queryOptions(
      { system_gid: systemGid ?? '' },
      { enabled: !!phone && !!systemGid },
    ),
  );
  return data === true;
}

type PricesProps = { rates: readonly ShownRate[]; badge: React.ReactNode };

/** For two rates, or for four and more. */
function PriceRow({ rates, badge }: PricesProps) {
  const { width, fontScale } = useWindowDimensions();
  const count = rates.length;

  return (
    <View style={styles.row}>
      <PriceStrokes drawings={strokesForRow(width, fontScale)} />
      {badge}
      <Row marginTop={25} marginHorizontal={count === 2 ? 40 : 10}>
        {rates.map((rate, index) => (
          <Price
            key={rate.gid ?? index}
            rate={rate}
            height={60 * fontScale}
            style={hasDivider(index, count) && styles.divider}
          />
        ))}
      </Row>
    </View>
  );
}

/** For three rates. Coloured lines run above the outer two, and below the middle one. */
function ThreePrices({ rates, badge }: PricesProps) {
  const { width, fontScale } = useWindowDimensions();
  const height = 60 * fontScale;

  return (
    <View style={{ minHeight: 44 + height }}>
      <PriceStrokes drawings={strokesForThree(width, fontScale)} />
      {badge}
      <Row marginTop={32} marginHorizontal={16}>
        {rates.map((rate, index) => (
          <Price key={rate.gid ?? index} rate={rate} height={height} isNarrow />
        ))}
      </Row>
    </View>
  );
}

type PriceProps = {
  rate: ShownRate;
  height: number;
  isNarrow?: boolean;
  style?: StyleProp<ViewStyle>;
};

const MAX_LARGE_PRICE_LENGTH = 15;

function Price({ rate, height, isNarrow = false, style }: PriceProps) {
  const price = keepDollarSigns(formatRate(rate).formattedPricing);
  const isLarge = !isNarrow && price.length <= MAX_LARGE_PRICE_LENGTH;

  return (
    <View style={[styles.price, isNarrow && styles.narrow, { minHeight: height }, style]}>
      <Text
        color="black"
        fontWeight={500}
        fontSize={getResponsiveFontSize(9)}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={isNarrow ? 0.8 : 0.7}
      >
        {rate.name}
      </Text>
      <Text
        color="black"
        fontWeight={600}
        // Hides a coloured line that would strike the price out.
        backgroundColor="white"
        fontSize={getResponsiveFontSize(isLarge ? 16 : 10)}
        lineHeight={isLarge ? 20 : 13}
        textAlign="center"
        numberOfLines={isLarge ? 2 : undefined}
      >
        {price}
      </Text>
    </View>
  );
}

function MembersOnlyBadge() {
  const { width, fontScale } = useWindowDimensions();
  const right = width * (0.15 + Math.min(0, (fontScale - 1) * 0.03));
  return (
    <Row style={[styles.badge, { right }]}>
      <VexoLogo />
      <Text
        color="black"
        fontWeight={700}
        fontSize={getResponsiveFontSize(7)}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
      >
        Members Only:
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  single: { paddingHorizontal: 16 },
  row: { width: '100%', minHeight: 100 },
  price: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  // Keeps the prices clear of the coloured lines between them.
  narrow: { paddingHorizontal: 16 },
  divider: { borderRightWidth: 1, borderRightColor: brand.line },
  badge: {
    position: 'absolute',
    top: -4,
    gap: 4,
    alignItems: 'center',
    paddingHorizontal: 6,
    backgroundColor: 'white',
  },
});
