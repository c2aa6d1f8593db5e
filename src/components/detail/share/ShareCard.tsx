/*
 * Draws one share card, a 400-pixel-wide picture of a character or a storyline, in a tall or a
 * short layout. The record passes once through createShareCardContent, and the title, summary,
 * counts, creator and background it yields feed the whole card. The tall layout puts the counts
 * and the creator inside the bottom panel, while the short one moves the creator up beside the
 * logo and leaves the counts out. Apart from the translation hook nothing here keeps state, so the
 * same props give the same card.
 */
import appIcon from '@assets/vesk/icon.png';
import logo from '@assets/vesk/velmoraLogo.png';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { SITE, SITE_NAME } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { formatCompactNumber } from '@/helpers/text/format';
import { createShareCardContent } from '@/services/detail/shareCard';
import type { ShareCardShape } from '@/services/detail/sharing';
import type { DetailKind, DetailRecord } from '@/types/detailPage';

/**
 * The record is partial, so no field can be taken for granted. The card reads it through
 * createShareCardContent and nowhere else.
 */
interface Props {
  kind: DetailKind;
  shape: ShareCardShape;
  record: Partial<DetailRecord>;
}

/** Height of each card in pixels. The character's tall card is shorter than 9:16, because it has less text. */
const HEIGHTS = { character: { '9x16': 680, '4x5': 500 }, storyline: { '9x16': 711, '4x5': 500 } } as const;

/**
 * The title may take three lines on a tall storyline card and two on the others. The summary test
 * is wrapped in Boolean because an empty string left directly inside a View is an error in React
 * Native, and the counts are tested with "> 0" for the same reason, so that a bare 0 is not
 * rendered.
 */
export function ShareCard({ kind, shape, record }: Props) {
  const { t } = useTranslation();
  const card = createShareCardContent(kind, record, t);
  // The layout hangs on this flag and the height on HEIGHTS. A further shape would therefore need
  // its own heights and would be laid out like the short card.
  const isTall = shape === '9x16';
  // A tall character card gets the peach wash, and the other three combinations of kind and shape
  // share the pink-to-blue one.
  const wash = kind === 'character' && isTall ? gradients.peachCoralLavender : gradients.pinkToIndigoToBlue;
  const creator = <Creator {...card} isTall={isTall} by={isTall ? `${t('storylines.by')} ` : ''} />;
  // Later children paint over earlier ones, so the order matters: background, shade, logo, panel,
  // then the frame on top. Setting collapsable to false asks React Native not to flatten the outer
  // view away, which keeps a native view there to be captured.
  return (
    <View collapsable={false} style={[styles.card, { height: HEIGHTS[kind][shape] }]}>
      {card.background ? (
        <Picture source={card.background} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <View style={[StyleSheet.absoluteFill, gradientStyle('to bottom', ...gradients.navyToDeepNavy)]} />
      )}
      <View style={[StyleSheet.absoluteFill, shade]} />
      <View style={isTall ? styles.top : styles.topRow}>
        <Picture source={logo} alt={SITE_NAME} contentFit="contain" style={isTall ? styles.logo : styles.smallLogo} />
        {!isTall && creator}
      </View>
      <View style={styles.bottom}>
        <View style={styles.panel}>
          {CORNERS.map(corner => (
            <View key={JSON.stringify(corner)} style={[styles.corner, corner]} />
          ))}
          <Text
            numberOfLines={kind === 'storyline' && isTall ? 3 : 2}
            style={[styles.title, isTall && styles.tallTitle]}
          >
            {card.title}
          </Text>
          {Boolean(card.summary) && (
            <Text numberOfLines={4} style={styles.summary}>
              {card.summary}
            </Text>
          )}
          {isTall && card.counts.length > 0 && <Counts counts={card.counts} />}
          {isTall && <View style={styles.line} />}
          {isTall && creator}
          {!isTall && <AppStoreNames text="shareCard.downloadVelmoraNuvo" size={20} />}
        </View>
        {isTall && <AppStoreNames text="storylines.downloadOnStores" size={28} />}
      </View>
      <View style={styles.frame}>
        <View style={[styles.wash, gradientStyle('135deg', ...wash)]} />
      </View>
    </View>
  );
}

/**
 * Taken from the service's return type, so a field renamed there fails to compile in Creator and
 * Counts instead of going blank.
 */
type Card = ReturnType<typeof createShareCardContent>;

/**
 * Shows the initial in a tinted circle when there is no avatar. In the style arrays the later
 * entry wins, so tallAvatar turns the 20-pixel circle into a 22-pixel one. On the short card the
 * name stays on one line and both pill and name may shrink, so a long name is cut short instead of
 * running out of the row it shares with the logo.
 */
const Creator = ({ avatar, initial, creator, isTall, by }: Card & { isTall: boolean; by: string }) => (
  <View style={isTall ? styles.creator : styles.creatorPill}>
    {avatar ? (
      <Picture source={avatar} contentFit="cover" style={[styles.avatar, isTall && styles.tallAvatar]} />
    ) : (
      <View style={[styles.avatar, isTall && styles.tallAvatar, styles.noAvatar]}>
        <Text style={[styles.initial, isTall && styles.tallInitial]}>{initial}</Text>
      </View>
    )}
    <Text numberOfLines={isTall ? undefined : 1} style={[styles.name, isTall && styles.tallName]}>
      {`${by}@${creator}`}
    </Text>
  </View>
);

/**
 * A divider goes before each count but the first, so three counts get two dividers. The second
 * element of the glyph is the React key, which means that two counts must not share it.
 */
const Counts = ({ counts }: Pick<Card, 'counts'>) => (
  <View style={styles.counts}>
    {counts.map(({ glyph, count }, i) => (
      <Fragment key={glyph[1]}>
        {i > 0 && <View style={styles.between} />}
        <View style={styles.count}>
          <GlyphIcon glyph={glyph} size={13} color={palette.whiteAlpha[80]} />
          <Text style={styles.number}>{formatCompactNumber(count)}</Text>
        </View>
      </Fragment>
    ))}
  </View>
);

/**
 * Takes a translation key, not finished text, and renders nothing if the site offers no app
 * downloads. The size sets the icon and also picks the style: 20 keeps the small text and margin,
 * while 28 exceeds the limit and gets the larger ones. The corner radius follows the size, 4 for
 * 20 and 5.6 for 28.
 */
function AppStoreNames({ text, size }: { text: string; size: number }) {
  const { t } = useTranslation();
  if (!SITE.appDownloads) return null;
  return (
    <View style={[styles.store, size > 20 && styles.below]}>
      <Picture source={appIcon} contentFit="contain" style={{ width: size, height: size, borderRadius: size / 5 }} />
      <Text style={size > 20 ? styles.storeText : styles.smallStoreText}>{t(text)}</Text>
    </View>
  );
}

/**
 * Positions in percent, matched by index to the colours of cinematicOverlay, so the second colour
 * ends up as "<colour> 30%". The gradient may not have more colours than this list, or the surplus
 * ones would get "undefined%".
 */
const SHADE_STOPS = [0, 30, 60, 100];
/**
 * Computed once at load, since it depends on no props. It has to stay below SHADE_STOPS, which it
 * reads at once, but may stand below ShareCard, which reads it while rendering.
 */
const shade = gradientStyle('to bottom', ...gradients.cinematicOverlay.map((c, i) => `${c} ${SHADE_STOPS[i]}%`));

/**
 * Each entry draws two sides of a 20-pixel square, which makes an L-shaped bracket 8 pixels in
 * from a corner of the panel. The entries all differ, so their JSON text can serve as the React
 * key.
 */
const CORNERS = [
  { top: 8, left: 8, borderTopWidth: 2, borderLeftWidth: 2 },
  { top: 8, right: 8, borderTopWidth: 2, borderRightWidth: 2 },
  { bottom: 8, left: 8, borderBottomWidth: 2, borderLeftWidth: 2 },
  { bottom: 8, right: 8, borderBottomWidth: 2, borderRightWidth: 2 },
];

/**
 * The frame ignores touches and lies over the content, hence the low opacity of its wash. The wash
 * is placed from the inner edge of the 2-pixel border, so an inset of -4 covers that border and
 * reaches 2 pixels past it.
 */
const styles = StyleSheet.create({
  card: { width: 400, overflow: 'hidden', backgroundColor: palette.black },
  frame: {
    position: 'absolute',
    inset: 8,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: palette.peachAlpha[40],
    pointerEvents: 'none',
  },
  wash: { position: 'absolute', inset: -4, opacity: 0.3 },
  top: { position: 'absolute', top: 24, left: 0, right: 0, alignItems: 'center' },
  topRow: {
    position: 'absolute',
    top: 16,
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  logo: { width: 170, height: 40 },
  smallLogo: { width: 120, height: 28 },
  bottom: { position: 'absolute', left: 16, right: 16, bottom: 16 },
  panel: {
    overflow: 'hidden',
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: palette.lavenderAlpha[30],
    ...gradientStyle('to bottom', ...gradients.deepVioletFade),
  },
  corner: { position: 'absolute', width: 20, height: 20, borderColor: palette.peachAlpha[60] },
  title: {
    ...TEXT_SIZES[18],
    marginTop: 8,
    marginBottom: 6,
    color: palette.white,
    fontWeight: '700',
    textAlign: 'center',
    textShadowColor: palette.blackAlpha[50],
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
  tallTitle: { ...TEXT_SIZES[22], marginTop: 0 },
  summary: { ...TEXT_SIZES[12], marginBottom: 6, color: palette.whiteAlpha[75], textAlign: 'center' },
  line: { height: 1, marginVertical: 8, marginHorizontal: 12, backgroundColor: palette.lavenderAlpha[30] },
  creator: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  creatorPill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  avatar: { width: 20, height: 20, borderRadius: 99, borderWidth: 1, borderColor: palette.blueAlpha[50] },
  tallAvatar: { width: 22, height: 22 },
  noAvatar: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.blueAlpha[30] },
  initial: { ...TEXT_SIZES[10], color: palette.white, fontWeight: '700' },
  tallInitial: TEXT_SIZES[11],
  name: { ...TEXT_SIZES[11], flexShrink: 1, color: palette.whiteAlpha[80], fontWeight: '500' },
  tallName: TEXT_SIZES[12],
  counts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 9, marginTop: 2 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontWeight: '600' },
  between: { width: 1, height: 12, backgroundColor: palette.lavenderAlpha[30] },
  store: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 4 },
  below: { marginTop: 12, marginBottom: 8 },
  storeText: { ...TEXT_SIZES[13], color: palette.white, fontWeight: '600' },
  smallStoreText: { ...TEXT_SIZES[11], color: palette.whiteAlpha[80], fontWeight: '600' },
});
