import {
  Dimensions,
  Image,
  ScrollView,
  StyleSheet,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { useBackAction } from '@/shell/back-button';
import { Row, Text, type Color } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { VexoLogo } from '../VexoLogo';

/** Promotes the Vexo membership. Not a route: other screens show it in place of their own content. */
export function GuestPassPromoScreen({ onBack }: { onBack: () => void }) {
  useBackAction(onBack);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Row gap={4} alignItems="center" justifyContent="center" marginHorizontal={-8}>
        <Text
          accessibilityRole="header"
          color="#4A89DC"
          fontWeight={700}
          fontSize={getResponsiveFontSize('h2')}
          lineHeight={34}
          letterSpacing={0.5}
          flexShrink={1}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {'ACCESS MORE WITH '}
        </Text>
        <VexoLogo width={44} height={25} />
      </Row>
      <Text color={brand.text} fontWeight={500} fontSize={12} textAlign="center">
        Every rental has a guest pass
      </Text>
      <View style={styles.cards}>
        {promotions.map(promotion => (
          <PromoCard key={promotion.title} {...promotion} />
        ))}
      </View>
    </ScrollView>
  );
}

type PromoCardProps = {
  title: string;
  description: string;
  imageSrc: ImageSourcePropType;
  titleColor: Color;
};

const promotions: PromoCardProps[] = [
  {
    title: 'FREE 12 HOURS BIKE RENTALS',
    description:
      'Ride scenic trails free for 12 hours every day in Merrow, Wenlock, Harbor Falls and Cedar Bend.',
    imageSrc: require('@/assets/images/vexo/bike.png') as number,
    titleColor: brand.blue,
  },
  {
    title: 'FREE 2 HOURS KAYAK & LAWN GAMES RENTAL',
    description:
      'Enjoy 2 hours of free kayak and lawn game rentals daily at 150+ Lumbrix locations nationwide.',
    imageSrc: require('@/assets/images/vexo/kayak.png') as number,
    titleColor: brand.membershipOffer,
  },
  {
    title: '30% OFF E-BIKE RENTALS',
    description:
      'Go further with less effort: 30% off e-bikes in Merrow, Wenlock and Harbor Falls.',
    imageSrc: require('@/assets/images/vexo/ebike.png') as number,
    titleColor: '#4CAF50',
  },
  {
    title: 'Affordable Annual Membership',
    description:
      'Auto-renew for uninterrupted access. Enjoy peace of mind with the option to cancel anytime.',
    imageSrc: require('@/assets/images/vexo/vexoMini.png') as number,
    titleColor: '#D86EDF',
  },
];

function PromoCard({ title, description, imageSrc, titleColor }: PromoCardProps) {
  return (
    <View style={styles.card}>
      <Image aria-hidden source={imageSrc} resizeMode="cover" style={styles.picture} />
      <Text
        color={titleColor}
        fontWeight={700}
        fontSize={10}
        lineHeight={12}
        textAlign="center"
        textTransform="uppercase"
        paddingHorizontal={6}
      >
        {title}
      </Text>
      <Text
        color={brand.descriptionText}
        fontSize={9}
        lineHeight={12}
        textAlign="center"
        paddingHorizontal={6}
      >
        {description}
      </Text>
    </View>
  );
}

const cardWidth = (Dimensions.get('window').width - 40) / 2 - 8;

const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 16, paddingHorizontal: 20, backgroundColor: 'white' },
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 20 },
  card: {
    width: cardWidth,
    gap: 6,
    paddingBottom: 10,
    borderRadius: 12,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  picture: { width: cardWidth, height: 150, borderRadius: 12 },
});
