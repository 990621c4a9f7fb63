import { StyleSheet, View } from 'react-native';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Picture } from '@/components/base/pictures/Picture';
import { SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { TileGrid } from '@/components/lists/TileGrid';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { URL } from '@/config/backEnd/url';
import { openWebPage } from '@/platform/openAddress';
import type { PromotionCard } from '@/services/types/mobileSignUp';
import { logEvent } from '@/store/analytics/firebase.requests';

/** Banners carry words, which a fixed height would cut on narrow phones. */
export const BANNER_RATIO = 3.6;

interface BannerProps {
  /** The type of plans. */
  title: string;
  image: string;
  /**
   * Receives the title unchanged, and the landing page stores it as the plan type. The title is
   * therefore a key as well as a label: plansOfType compares it with 'Ultimate Plan' and 'Value
   * Plan', and treats anything else as device plans.
   */
  goToPlanList: (title: string) => void;
}

/**
 * The words of the banner are part of its picture, so the title is given as the label for screen
 * readers.
 */
export const PlanBanner = ({ title, image, goToPlanList }: BannerProps) => (
  <Touchable aria-label={title} onPress={() => goToPlanList(title)}>
    <Picture address={image} glyph="ionic:phone-portrait-outline" style={styles.banner} />
  </Touchable>
);

/** A card of the app's own has a glyph for its picture. */
type Promotion = Omit<PromotionCard, 'image'> & { image?: string; glyph?: GlyphName };

/**
 * The tap is logged before the page opens. Nothing waits for the page, hence the void.
 */
function openPromotion({ name, url }: Promotion): void {
  logEvent('QO32', { info: name });
  void openWebPage(url);
}

/**
 * Name and address together form the key, so two cards may share one of them but not both. The
 * line limits of two and three keep long texts from stretching a tile. With no promotions the
 * heading still stands, above an empty grid.
 */
export const PromoCard = ({ title, promoData }: { title: string; promoData: readonly Promotion[] }) => (
  <>
    <SectionHeading style={styles.title}>{title}</SectionHeading>
    <TileGrid>
      {promoData.map((card) => (
        <Touchable key={`${card.name} ${card.url}`} role="link" onPress={() => openPromotion(card)} style={styles.card}>
          <Picture address={card.image} glyph={card.glyph} glyphSize={48} style={styles.picture} />
          <Text isBold numberOfLines={2} type={{ textSize: 'Description' }} style={styles.words}>
            {card.name}
          </Text>
          <Text numberOfLines={3} type={{ textSize: 'Description2', textColor: 'grey' }} style={styles.words}>
            {card.desc}
          </Text>
        </Touchable>
      ))}
    </TileGrid>
  </>
);

/**
 * Part of the page rather than a passing message: it has no timer and no way to close it. The flex
 * of 1 makes the text wrap beside the glyph instead of running past the edge.
 */
function ToastView({ subTitle }: { subTitle: string }) {
  const { inks } = useTheme();
  return (
    <CardView style={[styles.toast, { borderLeftWidth: 5, borderLeftColor: inks.red }]}>
      <Glyph name="fa:exclamation-circle" color={inks.red} />
      <Text role="alert" type={{ textSize: 'Description2', textColor: 'grey' }} style={{ flex: 1, lineHeight: 18 }}>
        {subTitle}
      </Text>
    </CardView>
  );
}

/**
 * These have no image, so Picture gets an undefined address together with the glyph to draw.
 */
const standingPromotions: Promotion[] = [
  {
    name: 'Roaming',
    desc: 'Ready to travel the world? We’ll keep you on connected at RM38/day',
    url: URL.drupal.mobileRoaming,
    glyph: 'ionic:airplane-outline',
  },
  {
    name: 'International Direct Dial',
    desc: 'Check out our IDD rates so you can connect to those who matter the most',
    url: URL.drupal.internationalDirectDial,
    glyph: 'ionic:globe-outline',
  },
];

/** Stands for the landing, the list and the details while no plan is sold. */
export function SignupUnavailableView() {
  // The three grey blocks are plain views that stay as they are; nothing is being loaded behind
  // them.
  const { colors } = useTheme();
  return (
    <Container>
      <Header />
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        <ToastView subTitle="Our apologies. Online purchase of zelvo Mobile via myzelvo is temporarily unavailable until further notice" />
        {[1, 2, 3].map((place) => (
          <View key={place} style={[styles.banner, { backgroundColor: colors.placeholderColor }]} />
        ))}
        <PromoCard title="More With Zelvo Plus Plan" promoData={standingPromotions} />
      </ScrollView>
    </Container>
  );
}

/**
 * The banner's height follows from its width: on a screen 360 wide, the margins leave 330, and 330
 * / 3.6 gives about 92.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 8 },
  banner: { aspectRatio: BANNER_RATIO, marginHorizontal: 15, marginBottom: 12, borderRadius: 10 },
  card: { gap: 4, paddingBottom: 12 },
  picture: { height: 120, marginBottom: 4, borderRadius: 10 },
  words: { paddingHorizontal: 5 },
  toast: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 15, padding: 12 },
});
