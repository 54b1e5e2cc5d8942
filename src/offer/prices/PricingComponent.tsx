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
import { hasDivider, rowStrokes, threeStrokes } from './priceLines';
import { PriceStrokes } from './PriceStrokes';
import { SinglePriceComponent } from './SinglePriceComponent';

type PricingComponentProps = {
  rates?: readonly ShownRate[];
  /** The system's gid. */
  system_id: string | null | undefined;
  /** Says so where the prices are for members only. */
  memberOnly?: boolean;
};

/** What a system charges: one sentence for a single rate, else a block for each. */
export function PricingComponent({
  rates = [],
  system_id,
  memberOnly = true,
}: PricingComponentProps) {
  const isForMembers = useIsForMembers(memberOnly ? system_id : undefined);
  const [only] = rates;

  if (!only) return null;
  if (rates.length === 1) {
    return (
      <View style={styles.single}>
        <SinglePriceComponent price={unbroken(formatRate(only).overview)} />
      </View>
    );
  }
  const Prices = rates.length === 3 ? ThreePrices : PriceRow;
  return <Prices rates={rates} badge={isForMembers && <MembersOnly />} />;
}

/** Keeps each sign on the line of its amount. */
const unbroken = (price: string) => price.replaceAll('$ ', '$\u00a0');

function useIsForMembers(systemGid: string | null | undefined) {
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

/** Two rates, or four and more, beside each other. */
function PriceRow({ rates, badge }: PricesProps) {
  const { width, fontScale } = useWindowDimensions();
  const count = rates.length;

  return (
    <View style={styles.row}>
      <PriceStrokes drawings={rowStrokes(width, fontScale)} />
      {badge}
      <Row marginTop={25} marginHorizontal={count === 2 ? 40 : 10}>
        {rates.map((rate, index) => (
          <Price
            key={rate.gid ?? index}
            rate={rate}
            height={60 * fontScale}
            hasLargePrice
            style={hasDivider(index, count) && styles.divider}
          />
        ))}
      </Row>
    </View>
  );
}

/** The outer two under a cap each, the middle one in a cradle. */
function ThreePrices({ rates, badge }: PricesProps) {
  const { width, fontScale } = useWindowDimensions();
  const height = 60 * fontScale;

  return (
    <View style={{ height: 44 + height }}>
      <PriceStrokes drawings={threeStrokes(width, fontScale)} />
      {badge}
      <Row marginTop={32} marginHorizontal={16}>
        {rates.map((rate, index) => (
          <Price key={rate.gid ?? index} rate={rate} height={height} style={styles.narrow} />
        ))}
      </Row>
    </View>
  );
}

type PriceProps = {
  rate: ShownRate;
  height: number;
  /** A short text stands out. */
  hasLargePrice?: boolean;
  style?: StyleProp<ViewStyle>;
};

const LONGEST_LARGE_PRICE = 15;

function Price({ rate, height, hasLargePrice = false, style }: PriceProps) {
  const price = unbroken(formatRate(rate).formattedPricing);
  const isLarge = hasLargePrice && price.length <= LONGEST_LARGE_PRICE;

  return (
    <View style={[styles.price, { height }, style]}>
      <Text
        color="black"
        fontWeight={500}
        fontSize={getResponsiveFontSize(9)}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={hasLargePrice ? 0.7 : 0.8}
      >
        {rate.name}
      </Text>
      <Text
        color="black"
        fontWeight={600}
        fontSize={getResponsiveFontSize(isLarge ? 16 : 10)}
        lineHeight={isLarge ? 20 : 13}
        textAlign="center"
        numberOfLines={isLarge ? 2 : hasLargePrice ? 4 : undefined}
      >
        {price}
      </Text>
    </View>
  );
}

function MembersOnly() {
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
  /** The middle one stands between the sides of its cradle. */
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
