/*
 * Draws the picture card that celebrates a place on a leaderboard, at a fixed size. Name, figure
 * and portrait come from a hook, and the remaining labels are translated here from the tab and
 * period. Story leaderboards get a layout filled by the story's cover, and the others a centred
 * column around the creator's portrait. Both share the logo, the colour of the rank and the
 * optional store line, which are prepared before the layouts part.
 */
import ground from '@assets/vesk/defaultCover.png';
import appIcon from '@assets/vesk/icon.png';
import logo from '@assets/vesk/velmoraLogo.png';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { RoundPortrait } from '@/components/boards/RoundPortrait';
import { Picture } from '@/components/kit/Picture';
import { SITE, SITE_NAME } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { getOrdinalSuffix } from '@/helpers/text/format';
import { getRankColor } from '@/helpers/text/markdownToPlainText';
import { FirstPurchaseBonus } from './LeaderboardEntryGiftsOrBonus';
import { isStoryLeaderboard } from './leaderboardRules';
import type { RankCardProps } from './RankCard.types';
import { useRankCardTexts } from './useRankCardTexts';

export function RankCard(card: RankCardProps) {
  const { t } = useTranslation();
  const { entry, tab, type } = card;
  const { name, value, portrait } = useRankCardTexts(card);
  const { rank } = entry;
  // Fills the rank badge and tints the place on story cards; on the other cards it colours the
  // large place number.
  const color = getRankColor(rank);
  // Used in the running text of the story card. The other layout builds the place from two parts,
  // because its suffix is smaller than the number.
  const place = `${rank}${getOrdinalSuffix(rank)}`;
  // The translation keys are put together from the props: "monthly" and "referral" look up
  // leaderboard.period.monthly and leaderboard.tabs.referral. A new tab or period needs those
  // texts as well.
  const earned = t('leaderboard.shareEarnedLabel', {
    period: t(`leaderboard.period.${type}`),
    category: t(`leaderboard.tabs.${tab}`),
  });
  // Left out of both layouts when the site settings offer no app downloads.
  const store = SITE.appDownloads && (
    <View style={styles.store}>
      <Picture source={appIcon} contentFit="contain" style={styles.app} />
      <Text style={styles.small}>{t('storylines.downloadOnStores')}</Text>
    </View>
  );
  // The layouts need different sizes, 160 by 45 and 200 by 56. "contain" fits the whole logo into
  // either without distorting it.
  const logoOf = (width: number, height: number) => (
    <Picture source={logo} alt={SITE_NAME} contentFit="contain" style={{ width, height }} />
  );
  // The layers are painted in the order written: cover or plain gradient, darkening overlay,
  // frame, then texts. Moving the cover or overlay further down would hide what now lies on top of
  // it. On Android, collapsable={false} keeps the root from being flattened away, so that there is
  // a native view to take a snapshot of.
  if (isStoryLeaderboard(tab)) {
    return (
      <View collapsable={false} style={styles.card}>
        {portrait.cover?.url ? (
          <Picture source={coverCardUrl(portrait.cover)} contentFit="cover" style={StyleSheet.absoluteFill} />
        ) : (
          <LinearGradient colors={gradients.navyCardFade} style={StyleSheet.absoluteFill} />
        )}
        <LinearGradient
          colors={gradients.cinematicOverlay}
          locations={[0, 0.3, 0.6, 1]}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.frame}>
          <View
            style={[StyleSheet.absoluteFill, styles.wash, gradientStyle('135deg', ...gradients.peachCoralLavender)]}
          />
        </View>
        <View style={styles.top}>
          {logoOf(160, 45)}
          <Text style={[styles.rank, { backgroundColor: color }]}>{`#${rank}`}</Text>
        </View>
        <View style={styles.bottom}>
          <LinearGradient colors={gradients.deepVioletFadeStrong} style={styles.panel}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            <View style={styles.divider} />
            <Text style={styles.small}>{earned}</Text>
            <Text style={styles.value}>{value}</Text>
            <Text style={styles.small}>
              {t('leaderboard.shareRankLabel')} <Text style={{ color }}>{place}</Text>
            </Text>
          </LinearGradient>
          {store}
        </View>
      </View>
    );
  }
  // The same root and layering as above, but with a fixed background picture, faded to 0.4 over
  // the gradient. The bonus is drawn directly, without the gifts component, so a donation card
  // shows its amount and no gifts.
  return (
    <View collapsable={false} style={styles.card}>
      <LinearGradient colors={gradients.deepIndigoToNavy} style={StyleSheet.absoluteFill} />
      <Picture source={ground} contentFit="cover" style={[StyleSheet.absoluteFill, styles.ground]} />
      <View style={styles.column}>
        {logoOf(200, 56)}
        <LinearGradient colors={gradients.salmonBlueSalmon} style={styles.ring}>
          <RoundPortrait portrait={portrait} size={132} letterSize={52} />
        </LinearGradient>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.small}>{earned}</Text>
        <Text style={[styles.value, styles.large]}>{value}</Text>
        {tab === 'referral' && <FirstPurchaseBonus bonus={entry.firstPurchaseBonus} />}
        <Text style={styles.small}>{t('leaderboard.shareRankLabel')}</Text>
        <Text style={[styles.place, { color }]}>
          {rank}
          <Text style={styles.suffix}>{getOrdinalSuffix(rank)}</Text>
        </Text>
        <Text style={styles.small}>{t('leaderboard.comeJoinAdventure')}</Text>
        {store}
      </View>
    </View>
  );
}

/**
 * The card measures 400 by 560 whatever the screen, which keeps the exported proportions the same;
 * text that outgrows it is clipped. The frame, inset by 8, covers 384 by 544. The ring adds 4 on
 * each side of the 132 wide portrait, giving 140, so a radius of 99 is more than the 70 needed for
 * a circle. The "large" style works only after "value" in a style list, because later entries
 * override the text size of earlier ones.
 */
const styles = StyleSheet.create({
  card: { width: 400, height: 560, overflow: 'hidden', backgroundColor: palette.black },
  frame: { position: 'absolute', inset: 8, borderWidth: 2, borderRadius: 8, borderColor: palette.peachAlpha[40] },
  wash: { opacity: 0.3 },
  top: {
    position: 'absolute',
    top: 20,
    left: 20,
    right: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  rank: {
    ...TEXT_SIZES[18],
    overflow: 'hidden',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 12,
    color: palette.black,
    fontFamily: 'Poppins-Bold',
  },
  bottom: { position: 'absolute', left: 16, right: 16, bottom: 20, gap: 10 },
  panel: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.lavenderAlpha[60],
  },
  name: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold', textAlign: 'center' },
  divider: { width: 80, height: 1, backgroundColor: palette.whiteAlpha[30] },
  small: { ...TEXT_SIZES[14], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium', textAlign: 'center' },
  value: { ...TEXT_SIZES[24], color: palette.green[650], fontFamily: 'Poppins-Bold' },
  large: TEXT_SIZES[28],
  ground: { opacity: 0.4 },
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 28,
    paddingVertical: 20,
  },
  ring: { padding: 4, borderRadius: 99 },
  place: { ...TEXT_SIZES[40], fontFamily: 'Poppins-Bold' },
  suffix: TEXT_SIZES[22],
  store: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  app: { width: 28, height: 28, borderRadius: 6 },
});
