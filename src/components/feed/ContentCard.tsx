/*
 * Renders one content item as a card of fixed proportions: a cover, a gradient over it, badges at
 * the top and texts at the bottom, all inside a CardLink. createCardContent turns the record into
 * display values, and the width then selects text sizes and padding. Gradients for the frame and
 * the text background are built from the values of that content. The memo comparison looks at a
 * few props, but the store and translation hooks inside still render the card again when the user
 * or the language changes.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import { CARD_CONSTANTS } from '@/constants/layout';
import type { ContentCategoryStyle } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { formatCompactNumber } from '@/helpers/text/format';
import { estimateCharactersInLines, takeSentencesThatFit } from '@/helpers/text/sentences';
import { useAppSelector } from '@/redux/store';
import { rememberPressedCard } from '@/services/detail/pressedCard';
import { IMPRESSION_DEBUG } from '@/services/feeds/impressionDebug';
import type { FeedItem, FeedSource } from '@/types/feed';
import { AgeRatingChip, ContentTypeBadge, StorylineBadges } from './CardBadges';
import { CardCover } from './CardCover';
import { CardImpressionProbe } from './CardImpressionProbe';
import { CardLink } from './CardLink';
import { DraftBar, MirroredContentNote, PendingRevisionNote, StatusBadge } from './CreatorNotes';
import { createCardContent } from './createCardContent';
import { ImpressionDebugHighlight } from './ImpressionDebugHighlight';

interface Props<Item extends FeedItem> {
  width: number;
  item: Item;
  /**
   * The memo comparison ignores this function, so a mounted card can go on calling an earlier one.
   * It should take what it needs from the item it receives, not from captured values that change
   * between renders.
   */
  onPress: (item: Item) => void;
  /** Content type for records that don't name theirs; "creation" for the creator's own list. */
  type?: string;
  /** Whether an animated cover may play; browsers also check visibility themselves. */
  isVisible?: boolean;
  descriptionLines?: number;
  /**
   * When false, CardCover gets no video, even if the content has one.
   */
  videoEnabled?: boolean;
  hideChatCount?: boolean;
  showCategoryBadge?: boolean;
  /** Name of the list in reports about which cards users have seen. */
  impressionSource?: FeedSource | null;
}

/**
 * These are compared with the content type of the card. Other types, and a missing one, get a
 * ContentTypeBadge. The creator's own list is checked before this and shows the status instead.
 */
const LISTS_WITH_BADGES = ['storyline', 'likes', 'collects'];

function Card<Item extends FeedItem>({
  width,
  item,
  onPress,
  type,
  isVisible,
  descriptionLines = 3,
  videoEnabled = true,
  hideChatCount = false,
  showCategoryBadge = false,
  impressionSource = null,
}: Props<Item>) {
  const { t, i18n } = useTranslation();
  const user = useAppSelector(state => state.auth.user);
  const height = computeCardHeight(width);
  // Padding items take up the space of a card, margins included, but draw nothing. The return
  // stands after the hooks, because React needs the same hooks in the same order if the item
  // changes in a mounted card.
  if (item.isPadding) return <View style={[styles.place, { width, height }]} />;

  const card = createCardContent(item, { type, user, language: i18n.language });
  const { contentType } = card;
  const title = card.title || t('cards.untitledItem');
  // Formatted once, because both the label for screen readers and the footer show these texts.
  const [messages, chats] = [formatCompactNumber(card.messageCount), formatCompactNumber(card.chatCount)];
  const isCreation = type === 'creation';
  const isRoomy = width >= MIN_WIDTH_FOR_LARGE_TEXT_PX;
  const isNarrow = width < MIN_WIDTH_FOR_NORMAL_TEXT_PX;
  // Width left for text inside frame and padding on both sides: 170 gives 170 - 2 * (2 + 10) =
  // 146, and a narrow card of 160 gives 160 - 2 * (2 + 8) = 140.
  const room = width - 2 * (FRAME + (isNarrow ? NARROW_PADDING : PADDING));
  // Limits the visible lines only: 3 becomes 2 and 1 stays 1, but the `minHeight` of the summary
  // reserves two lines in both cases.
  const lines = Math.min(descriptionLines, MAX_LINES);
  // The sizes 14 and 12 must match the text sizes of `roomySummary` and `summary`, or the estimate
  // is made for the wrong font. It remains an estimate, so the Text below also has
  // `numberOfLines`.
  const summary = takeSentencesThatFit(card.summary ?? '', estimateCharactersInLines(room, isRoomy ? 14 : 12, lines));
  // An item without an id has no address, so CardLink gets no usable `href` and acts as a button.
  // With an id, characters lead to `/characters/` and every other type to `/storylines/`.
  return (
    <CardLink
      href={item._id && `/${contentType === 'character' ? 'characters' : 'storylines'}/${item._id}`}
      onPress={() => {
        // Stored before `onPress` runs, so that the item is already remembered when the press
        // opens something.
        rememberPressedCard(item);
        onPress(item);
      }}
      accessibilityHint={t('explore.tapToView')}
      accessibilityLabel={
        `${title}, ${t(card.look.text)}, ${t('explore.by')} ` +
        `${item.creatorUsername ?? t('explore.unknownCreator')}. ` +
        `${messages} ${t('explore.messages')}, ${chats} ${t('explore.chats')}`
      }
      style={[styles.place, styles.frame, frameOf(card.look), { width, height }]}
    >
      <View style={styles.card}>
        <CardCover
          id={item._id}
          cover={card.cover}
          video={videoEnabled ? card.video : undefined}
          isVisible={isVisible}
          tone={card.tone}
          point={card.point}
        />
        <View style={[styles.shade, shadeOf(card.tone)]} />
        <View style={styles.badges}>
          {isCreation ? (
            <StatusBadge item={item} />
          ) : LISTS_WITH_BADGES.includes(contentType ?? '') ? (
            <StorylineBadges
              item={item}
              isNew={card.isNew}
              engagementColor={card.engagementColor}
              showCategory={showCategoryBadge}
            />
          ) : (
            <ContentTypeBadge item={item} look={card.look} />
          )}
          {card.rating && <AgeRatingChip rating={card.rating} />}
        </View>
        <View style={[styles.texts, isNarrow && styles.narrowTexts, isTall(item) && groundOf(card.tone)]}>
          <Text
            accessibilityRole="header"
            numberOfLines={2}
            style={[
              styles.title,
              isRoomy && styles.roomyTitle,
              isNarrow && styles.narrowTitle,
              width < MIN_WIDTH_FOR_NORMAL_TITLE && styles.narrowestTitle,
            ]}
          >
            {title}
          </Text>
          <Text numberOfLines={lines} style={[styles.summary, isRoomy && styles.roomySummary]}>
            {unbroken(summary || t('cards.noDescription'))}
          </Text>
          <View style={[styles.footer, !isRoomy && styles.tightFooter]}>
            <Text numberOfLines={1} style={[styles.creator, isRoomy && styles.roomyFact]}>
              @{item.creatorUsername ?? t('shareCard.creator')}
            </Text>
            <View style={styles.counts}>
              <Count icon="chatbubble-ellipses-outline" count={messages} isRoomy={isRoomy} />
              {!hideChatCount && <Count icon="chatbubbles-outline" count={chats} isRoomy={isRoomy} />}
            </View>
          </View>
          {item.reason && <DraftBar item={item} />}
          <PendingRevisionNote item={item} />
          {isCreation && Boolean(item.mirroredFrom) && <MirroredContentNote item={item} />}
        </View>
      </View>
      {impressionSource && item._id && (
        <CardImpressionProbe item={item} source={impressionSource} width={width} height={height} />
      )}
      {IMPRESSION_DEBUG && <ImpressionDebugHighlight id={item._id} />}
    </CardLink>
  );
}

/** A change of other properties, such as `onPress`, doesn't render the card again. */
export const ContentCard = memo(
  Card,
  (before, now) =>
    before.item === now.item &&
    before.width === now.width &&
    before.isVisible === now.isVisible &&
    before.descriptionLines === now.descriptionLines &&
    before.videoEnabled === now.videoEnabled,
) as typeof Card;

/**
 * Placeholders use this too, so that nothing moves when real cards replace them. Fractions are
 * dropped: with a ratio of 1.5, a width of 165 would give 247 and not 247.5.
 */
export const computeCardHeight = (width: number) => Math.floor(width * CARD_CONSTANTS.CARD_ASPECT_RATIO);

interface CountProps {
  icon: 'chatbubble-ellipses-outline' | 'chatbubbles-outline';
  count: string;
  isRoomy: boolean;
}

function Count({ icon, count, isRoomy }: CountProps) {
  return (
    <View style={styles.count}>
      <Ionicons name={icon} size={12} color={palette.whiteAlpha[80]} />
      <Text style={[styles.countText, isRoomy && styles.roomyFact]}>{count}</Text>
    </View>
  );
}

/**
 * The gradient fills the whole outer view, but the inner card covers all of it except the padding
 * of `FRAME`, so it looks like a border of 2 pixels.
 */
const frameOf = ({ borderGradientColors: [from, to] }: ContentCategoryStyle) =>
  gradientStyle('135deg', `${from} 10%`, `${to} 90%`);

/**
 * Opacity and position of the gradient over the cover: a soft start, and dark enough for white text behind a title of
 * two lines.
 */
const FADE = ['00 48%', '08 54%', '1F 60%', '5C 66%', 'A8 71%', 'DB 75%', 'F5 78%', ' 80%'];
/**
 * The stops begin with two alpha digits that are appended to the colour, so the tone must be a hex
 * colour of six digits: `#102030` and `5C 66%` give `#1020305C 66%`. The last stop has no alpha
 * digits, so the gradient is opaque from 80% down.
 */
const shadeOf = (tone: string = DEFAULT_COVER_BACKGROUND) =>
  gradientStyle('to bottom', ...FADE.map(stop => tone + stop));

/** Cards with more text, or with enlarged text, need a background of their own, because the gradient is too low. */
const isTall = ({ reason, pendingRevision, mirroredFrom }: FeedItem) =>
  Boolean(reason || pendingRevision || mirroredFrom) || PixelRatio.getFontScale() > 1.1;
/**
 * Stops are in pixels from the top of the text block, so the background grows with the text,
 * unlike the percentages in `FADE`. With `RISE` = 18 they lie at 14, 32 and 52 pixels; below that
 * the opacity stays at F2, about 95%.
 */
const groundOf = (tone: string = DEFAULT_COVER_BACKGROUND) =>
  gradientStyle(
    'to bottom',
    `${tone}00`,
    `${tone}80 ${RISE - 4}px`,
    `${tone}B3 ${RISE + 14}px`,
    `${tone}F2 ${RISE + 34}px`,
  );

/**
 * The functions above can use this as a default, because default parameters are evaluated when a
 * function is called, after the module has loaded.
 */
const DEFAULT_COVER_BACKGROUND = palette.black;
/**
 * Space above the title in which the background of tall cards fades in. It is both the top padding
 * of the texts and the base of the stops in `groundOf`, which keeps the two aligned.
 */
const RISE = 18;
/** Number of lines for a summary. Shorter summaries reserve the same height, so that titles in a row are aligned. */
const MAX_LINES = 2;

/**
 * Cards from 190 pixels get large text, those from 165 to below 190 normal text, and those below
 * 165 narrow padding and a smaller title. Below 150 the title shrinks once more.
 */
const MIN_WIDTH_FOR_LARGE_TEXT_PX = 190;
const MIN_WIDTH_FOR_NORMAL_TEXT_PX = 165;
const MIN_WIDTH_FOR_NORMAL_TITLE = 150;
const FRAME = 2;
const PADDING = 10;
const NARROW_PADDING = 8;
const RADIUS = 16;

/** Prevents line breaks after hyphens, which would leave very short lines. */
const unbroken = (text: string) => text.replace(/-(?=\p{L})/gu, '-\u2060');

/**
 * Distributes words evenly over the lines where the browser supports it, so that a single word
 * isn't left on the last line.
 */
const EVEN_LINES = webStyle({ textWrap: 'balance' });

/**
 * Created while the module loads, so the constants used here must be declared above. Order also
 * matters where styles are combined: below 150 pixels both narrow title styles apply, and the
 * later one, `narrowestTitle`, wins.
 */
const styles = StyleSheet.create({
  place: {
    marginHorizontal: CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2,
    marginBottom: CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
  },
  frame: { padding: FRAME, borderRadius: RADIUS },
  card: { flex: 1, overflow: 'hidden', borderRadius: RADIUS - FRAME, backgroundColor: palette.black },
  shade: StyleSheet.absoluteFill,
  badges: { flexDirection: 'row', gap: 6, padding: 6 },
  texts: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: PADDING, paddingTop: RISE, paddingBottom: 7 },
  title: {
    ...TEXT_ON_PICTURE_STYLE,
    ...EVEN_LINES,
    ...TEXT_SIZES[14],
    color: palette.white,
    fontFamily: 'Poppins-Bold',
  },
  summary: {
    ...EVEN_LINES,
    ...TEXT_SIZES[12],
    marginTop: 2,
    color: palette.whiteAlpha[80],
    fontFamily: 'Roboto-Regular',
    minHeight: TEXT_SIZES[12].lineHeight * MAX_LINES,
  },
  narrowTexts: { paddingTop: 14, paddingBottom: 5, paddingHorizontal: NARROW_PADDING },
  narrowTitle: TEXT_SIZES[13],
  narrowestTitle: TEXT_SIZES[12],
  roomyTitle: TEXT_SIZES[16],
  roomySummary: { ...TEXT_SIZES[14], minHeight: TEXT_SIZES[14].lineHeight * MAX_LINES },
  roomyFact: TEXT_SIZES[13],
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  tightFooter: { gap: 3, marginTop: 4, marginRight: -3 },
  creator: { ...TEXT_SIZES[11], flex: 1, color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  counts: { flexDirection: 'row', gap: 4 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  countText: { ...TEXT_SIZES[11], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium' },
});
