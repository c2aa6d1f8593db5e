/*
 * Draws one large storyline card in a wide or a narrow arrangement. The layout passed in decides
 * the size of the video frame; from the width left for text follow the title's font size and the
 * amount of summary shown. The media area holds the video when it is enabled and exists, otherwise
 * a still picture that waits for an idle network. The card's link and the button that marks a
 * story as watched are siblings, so each has its own press handler.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { getCardLanguageIfLoaded } from '@/components/feed/createCardContent';
import { BlurredPicture } from '@/components/kit/look/BlurredPicture';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useIsNetworkIdle } from '@/components/kit/useIsNetworkIdle';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { estimateCharactersInLines, takeSentencesThatFit } from '@/helpers/text/sentences';
import { useAppSelector } from '@/redux/store';
import type { Storyline } from '@/types/storyline';
import { computeHeroTitleFontSize, computeWideHeroVideoSize, type HeroLayout } from './computeHeroLayout';
import { BadgeRow, CastRow, StatRow, TagChips } from './HeroFacts';
import { HERO_MEDIA_RADIUS, HeroMediaFrame } from './HeroMediaFrame';
import { HeroVideo, type HeroVideoProps } from './HeroVideo';

export interface WatchedStorySnapshot {
  _id: string;
  title: string;
  coverUrl: string;
}

/**
 * src, poster and isWide are derived from item and layout here, so callers can't pass them; the
 * other video props go through to HeroVideo unchanged.
 */
interface Props extends Omit<HeroVideoProps, 'src' | 'poster' | 'isWide'> {
  item: Storyline;
  videoEnabled: boolean;
  layout: HeroLayout;
  onNavigate: (item: Storyline) => void;
  onMarkWatched: (snapshot: WatchedStorySnapshot) => void;
}

/**
 * memo compares props by identity, so the item, the layout object and the callbacks must stay the
 * same objects between renders for it to save work.
 */
export const HeroCard = memo(function HeroCard({
  item,
  videoEnabled,
  layout: { isWide, isWidest, cardWidth, height },
  onNavigate,
  onMarkWatched,
  ...video
}: Props) {
  const { t } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const title = getLocalisedField(item, 'title') ?? '';
  const summary = replaceUserPlainText(
    getLocalisedField(item, 'plotSummary'),
    user,
    item.characterSnapshots?.[0],
    getCardLanguageIfLoaded(item),
  );
  const poster = item.introVideoThumbnail || item.cover?.url;
  // The still picture and the blurred light wait for isFree, while HeroVideo gets its poster at
  // once.
  const { isFree } = useIsNetworkIdle();
  // Narrow cards give the film their full width at 16:9: a width of 360 gives 202.5, rounded to
  // 203.
  const frame = isWide
    ? computeWideHeroVideoSize(cardWidth, height)
    : { width: cardWidth, height: Math.round((cardWidth * 9) / 16) };
  // The width left for text. Wide cards lose the frame and the gap; narrow ones lose the padding
  // on both sides, so 360 leaves 360 - 28 = 332.
  const room = isWide ? cardWidth - frame.width - GAP : cardWidth - 2 * PADDING;
  const fontSize = computeHeroTitleFontSize(title, room, isWidest ? 28 : isWide ? 24 : 20);
  // 16 and 15 are the summary's text sizes in the styles below and 2 is its line limit. They have
  // to change together, or the estimate no longer fits.
  const letters = estimateCharactersInLines(room, isWidest ? 16 : 15, 2);
  const sentences = takeSentencesThatFit(summary ?? '', letters);
  // Whole sentences are shown if they fill at least half of the estimate. Otherwise the raw
  // summary is used and numberOfLines cuts it. With letters = 100, sentences of 60 characters are
  // kept, while 40 are replaced by the first 1000 characters of the summary; the slice only limits
  // how much text is laid out.
  const words = sentences.length < letters / 2 ? summary?.slice(0, 10 * letters) : sentences;
  // The snapshot prefers the cover, whereas the poster prefers the film's thumbnail.
  const markWatched = () =>
    onMarkWatched({ _id: String(item._id), title, coverUrl: item.cover?.url || item.introVideoThumbnail || '' });

  const creator = (
    <Text numberOfLines={1} style={[styles.creator, isWide && styles.wideCreator]}>
      @{item.creatorUsername ?? 'creator'}
    </Text>
  );
  // While the video is disabled, Android's accessibility services skip the card and all it
  // contains.
  return (
    <View
      importantForAccessibility={videoEnabled ? 'auto' : 'no-hide-descendants'}
      style={[
        styles.card,
        isWide ? styles.wide : [styles.narrow, createTextBackgroundStyle(item.cover?.tone)],
        { width: cardWidth, height },
      ]}
    >
      {/* The film is lower than its card: its light fills the rest. */}
      {isWide && isFree && (
        <View aria-hidden style={styles.light}>
          <BlurredPicture source={poster} style={styles.softness} />
        </View>
      )}
      <View style={[styles.frame, isWide && styles.roundFrame, frame]}>
        {videoEnabled && item.introVideoUrl ? (
          <HeroVideo src={item.introVideoUrl} poster={poster} isWide={isWide} {...video} />
        ) : (
          poster &&
          isFree && (
            <HeroMediaFrame isWide={isWide}>
              <Picture source={poster} contentFit="cover" cachePolicy="memory-disk" style={StyleSheet.absoluteFill} />
            </HeroMediaFrame>
          )
        )}
      </View>
      <View style={[styles.information, !isWide && styles.full]}>
        <CardLink
          href={`/storylines/${item._id}`}
          accessibilityLabel={t('hero.openStoryline', { title })}
          onPress={() => onNavigate(item)}
          style={[styles.link, !isWide && styles.grown]}
        >
          <View style={[styles.words, isWide ? styles.wideWords : styles.grown]}>
            {creator}
            <View style={isWide ? styles.rest : styles.below}>
              <Text numberOfLines={1} style={[styles.title, { fontSize, lineHeight: Math.round(1.35 * fontSize) }]}>
                {title}
              </Text>
              {Boolean(words) && (
                <Text numberOfLines={2} style={[styles.summary, isWidest && styles.widestSummary]}>
                  {words}
                </Text>
              )}
              {isWide && (
                <>
                  <StatRow item={item} />
                  <BadgeRow item={item} />
                  <CastRow characters={item.characterSnapshots} personas={item.personaSnapshots} />
                  {isWidest && <TagChips tags={item.tagSnapshots} category={item.category} max={10} />}
                </>
              )}
            </View>
            {!isWide && (
              <View style={styles.foot}>
                <StatRow item={item} hideTips />
              </View>
            )}
          </View>
        </CardLink>
        <MarkWatchedButton compact={!isWide} onPress={markWatched} />
      </View>
    </View>
  );
});

/** Placed above the card's link, because buttons can't be nested. */
function MarkWatchedButton({ compact, onPress }: { compact: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  // Keeps the press from also reaching a handler further up.
  const press = (event: GestureResponderEvent) => {
    event.stopPropagation();
    onPress();
  };
  return (
    <PressableElement
      // Voice control needs the same name as the visible text.
      label={t(compact ? 'hero.markWatchedHint' : 'hero.markWatched')}
      accessibilityHint={t('hero.markWatchedHint')}
      onPress={press}
      hitSlop={8}
      style={[styles.watched, compact ? styles.compact : styles.spelled]}
    >
      <Ionicons name="eye-off-outline" size={18} color={palette.whiteAlpha[70]} />
      {!compact && <Text style={styles.watchedText}>{t('hero.markWatched')}</Text>}
    </PressableElement>
  );
}

/**
 * A story without a tone gets navy.
 */
const createTextBackgroundStyle = (tone: string = palette.navy[425]) => ({
  backgroundColor: tone,
  ...gradientStyle('to bottom', palette.whiteAlpha[12], palette.whiteAlpha[4]),
});

/**
 * The card above can use these although they are declared later, because its body runs only after
 * the module has been evaluated. The styles and the width calculation share them, so text is
 * measured with the spacing it gets.
 */
const GAP = 16;
const PADDING = 14;

/**
 * The button lies over the text at absolute positions, so the row beside it is sized to match:
 * both are 44 high. In the narrow card, 12 of bottom padding less the foot's margin of 8 puts the
 * foot at 4, like compact. In the wide card, the creator's line starts at 4, like spelled. The
 * creator's right margin of 150 leaves room for the button's label.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  narrow: { borderRadius: 16 },
  wide: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.whiteAlpha[8],
    ...webStyle({
      borderImage: `linear-gradient(to right, transparent, ${palette.whiteAlpha[12]} 20% 80%, transparent) 1`,
    }),
  },
  light: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: HERO_MEDIA_RADIUS,
    pointerEvents: 'none',
    ...webStyle({
      maskImage:
        'linear-gradient(to right, black 50%, rgb(0 0 0 / 30%) 85%, transparent), linear-gradient(to bottom, transparent, black 30% 70%, transparent)',
      maskComposite: 'intersect',
    }),
  },
  softness: { opacity: 0.3, ...webStyle({ opacity: 0.9, filter: 'saturate(1.4) brightness(0.45)' }) },
  frame: { backgroundColor: palette.black },
  roundFrame: { borderRadius: HERO_MEDIA_RADIUS },
  information: { flex: 1 },
  full: { alignSelf: 'stretch' },
  link: { borderRadius: 12 },
  grown: { flex: 1 },
  words: { paddingHorizontal: PADDING, paddingTop: 14, paddingBottom: 12 },
  wideWords: { paddingHorizontal: 0, paddingTop: 4, paddingBottom: 8 },
  below: { gap: 5, marginTop: 4 },
  rest: { gap: 10 },
  creator: { ...TEXT_SIZES[12], marginRight: 150, color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  wideCreator: { ...TEXT_SIZES[14], lineHeight: 44 },
  title: { color: palette.white, fontFamily: 'Poppins-Bold' },
  summary: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  widestSummary: TEXT_SIZES[16],
  foot: { height: 44, justifyContent: 'center', marginTop: 'auto', marginBottom: -8 },
  watched: {
    position: 'absolute',
    right: 4,
    minWidth: 44,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 12,
  },
  compact: { bottom: 4 },
  spelled: { top: 4, right: 0, paddingLeft: 8 },
  watchedText: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Medium' },
});
