/*
 * Shows a full-screen landing page that leads to the two application stores or on to the web
 * version. The route component first checks a site setting and sends visitors home when downloads
 * are off. The device size then sets two things: whether the store cards stack or stand side by
 * side, and how large their contents are. Store addresses come from the environment configuration
 * and are opened through the link service.
 */
import apple from '@assets/appleDownload.png';
import hero from '@assets/Character.png';
import google from '@assets/googleDownload.png';
import cover from '@assets/vesk/defaultCover.png';
import logo from '@assets/vesk/velmoraLogo.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ImageSource } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { Redirect, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { useDeviceSize } from '@/components/layout/LayoutProvider';
import envConfig from '@/config/env';
import { SITE } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';

/**
 * The check sits outside the landing page, so none of its hooks run when the visitor is
 * redirected.
 */
export const DownloadRoute = () => (SITE.appDownloads ? <DownloadLanding /> : <Redirect href="/" />);

/**
 * Builds a press handler for an address that may not be configured. With no address the card still
 * appears, but pressing it does nothing.
 */
const open = (address: string | undefined) => () => {
  if (address) openLink(address);
};

/**
 * The page does not scroll. The hero picture takes whatever height the other parts leave, and the
 * safe area insets are added to the padding so that the first and last items stay clear of the
 * screen edges.
 */
export function DownloadLanding() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { size } = useDeviceSize();
  // Small and medium devices stack the cards, each at full width. Larger ones put them in a row,
  // where they share the width equally.
  const isNarrow = size === 'sm' || size === 'md';
  // Every size name needs an entry, since a missing one would give undefined and turn the card's
  // measurements into NaN.
  const scale = { sm: 0.85, md: 1, lg: 1.15, xl: 1.15 }[size];
  return (
    <LinearGradient colors={gradients.indigoToNavy} style={styles.ground}>
      <Picture source={cover} contentFit="cover" style={[StyleSheet.absoluteFill, styles.cover]} />
      <View style={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 24 }]}>
        <View>
          <Text style={styles.tagline}>{t('download.title')}</Text>
          <Text style={styles.tagline}>{t('download.description')}</Text>
        </View>
        <Picture source={hero} contentFit="contain" style={styles.hero} />
        <Picture source={logo} alt="Velmora" contentFit="contain" style={styles.logo} />
        <View>
          <Text style={styles.line}>{t('download.domain')}</Text>
          <Text style={[styles.line, styles.bold]}>{t('download.download')}</Text>
        </View>
        <View style={[styles.stores, !isNarrow && styles.side]}>
          <StoreCard
            icon={google}
            title={t('download.googleTitle')}
            desc={t('download.googleDescription')}
            scale={scale}
            isWide={isNarrow}
            onPress={open(envConfig.download.google)}
          />
          <StoreCard
            icon={apple}
            iconTintColor={palette.white}
            title={t('download.appleTitle')}
            desc={t('download.appleDescription')}
            scale={scale}
            isWide={isNarrow}
            onPress={open(envConfig.download.apple)}
          />
        </View>
        <Text style={styles.line}>{t('download.or')}</Text>
        <PillButton
          label={t('download.web')}
          icon={<Ionicons aria-hidden name="globe-outline" size={20} color={palette.white} />}
          onPress={() => router.push('/')}
          style={styles.web}
        />
      </View>
    </LinearGradient>
  );
}

/**
 * The tint is optional and recolours the whole icon. Without it the picture keeps its own colours,
 * so it suits only icons of a single colour.
 */
interface StoreCardProps {
  icon: ImageSource | number;
  iconTintColor?: string;
  title: string;
  desc: string;
  scale: number;
  isWide: boolean;
  onPress: () => void;
}

/**
 * Draws the gradient border as a filled gradient behind an opaque face, with the rim's padding
 * left showing. Icon, text and inner padding all grow by the same scale: at 0.85 the icon is 25.5,
 * the padding 8.5, the small text 9.35 and the large text 15.3. The label joins both texts so that
 * a screen reader reads the card as one button.
 */
function StoreCard({ icon, iconTintColor, title, desc, scale, isWide, onPress }: StoreCardProps) {
  return (
    <PressableElement
      label={`${title} ${desc}`}
      accessibilityHint="Opens app store"
      onPress={onPress}
      style={isWide ? styles.wholeCard : styles.card}
    >
      <LinearGradient
        colors={gradients.salmonBlueSalmon}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.rim}
      >
        <View style={[styles.face, { padding: 10 * scale }]}>
          <Picture
            source={icon}
            tintColor={iconTintColor}
            contentFit="contain"
            style={{ width: 30 * scale, height: 30 * scale }}
          />
          <View>
            <Text style={[styles.caption, { fontSize: 11 * scale }]}>{title}</Text>
            <Text style={[styles.store, { fontSize: 18 * scale }]}>{desc}</Text>
          </View>
        </View>
      </LinearGradient>
    </PressableElement>
  );
}

/**
 * The face's radius is the rim's 16 less its 1.5 padding, so 14.5, which keeps the border even
 * around the corners. If either number changes, the other style must follow. The zero minimum
 * height lets the hero shrink on short screens, and the cover ignores touches because it fills the
 * whole ground.
 */
const styles = StyleSheet.create({
  ground: { flex: 1 },
  cover: { pointerEvents: 'none', opacity: 0.35 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: 12, paddingHorizontal: 24 },
  tagline: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  hero: { width: '100%', minHeight: 0, flex: 1 },
  logo: { width: 200, height: 56 },
  line: { ...TEXT_SIZES[16], color: palette.white, textAlign: 'center' },
  bold: { fontFamily: 'Roboto-Bold' },
  stores: { width: '100%', maxWidth: 720, gap: 12 },
  side: { flexDirection: 'row' },
  card: { flex: 1 },
  wholeCard: { width: '100%' },
  rim: { padding: 1.5, borderRadius: 16 },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    borderRadius: 16 - 1.5,
    backgroundColor: palette.navy[750],
  },
  caption: { color: palette.whiteAlpha[70] },
  store: { color: palette.white, fontFamily: 'Roboto-Bold' },
  web: { width: '100%', maxWidth: 360 },
});
