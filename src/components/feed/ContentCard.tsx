import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import { TEXT_ON_PICTURE } from '@/components/kit/look/textOnPicture';
import { CARD_CONSTANTS } from '@/constants/layout';
import type { ContentCategoryStyle } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { formatCompactNumber } from '@/helpers/text/format';
import { lettersIn, sentencesWithin } from '@/helpers/text/sentences';
import { useAppSelector } from '@/redux/store';
import { notePressed } from '@/services/detail/pressed';
import { IMPRESSION_DEBUG } from '@/services/feeds/impressionDebug';
import type { FeedItem, FeedSource } from '@/types/feed';
import { RatingChip, StorylineBadges, TypeBadge } from './CardBadges';
import { CardCover } from './CardCover';
import { CardImpressionProbe } from './CardImpressionProbe';
import { CardLink } from './CardLink';
import { DraftBar, MirroredLine, PendingRevision, StatusBadge } from './CreatorNotes';
import { cardContent } from './cardContent';
import { ImpressionFlash } from './ImpressionFlash';

interface Props<Item extends FeedItem> {
  /** The height follows from it. */
  width: number;
  item: Item;
  onPress: (item: Item) => void;
  /** The kind of content of a list whose records do not say theirs; "creation" for the creator's own. */
  type?: string;
  /** Whether a moving cover may move; a browser also looks by itself. */
  isVisible?: boolean;
  descriptionLines?: number;
  videoEnabled?: boolean;
  hideChatCount?: boolean;
  showCategoryBadge?: boolean;
  /** Under which name the card reports that it was seen. */
  impressionSource?: FeedSource | null;
}

/** The types whose cards say what is special about them rather than what they are. */
const WITH_BADGES = ['storyline', 'likes', 'collects'];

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
  const height = heightOfCard(width);
  if (item.isPadding) return <View style={[styles.place, { width, height }]} />;

  const card = cardContent(item, { type, user, language: i18n.language });
  const { contentType } = card;
  const title = card.title || t('cards.untitledItem');
  const [messages, chats] = [formatCompactNumber(card.messageCount), formatCompactNumber(card.chatCount)];
  const isCreation = type === 'creation';
  const isRoomy = width >= ROOMY;
  const isNarrow = width < NARROW;
  const room = width - 2 * (FRAME + (isNarrow ? NARROW_PADDING : PADDING));
  const lines = Math.min(descriptionLines, MAX_LINES);
  const summary = sentencesWithin(card.summary ?? '', lettersIn(room, isRoomy ? 14 : isNarrow ? 12 : 12.5, lines));
  return (
    <CardLink
      href={item._id && `/${contentType === 'character' ? 'characters' : 'storylines'}/${item._id}`}
      onPress={() => {
        notePressed(item);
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
          ) : WITH_BADGES.includes(contentType ?? '') ? (
            <StorylineBadges
              item={item}
              isNew={card.isNew}
              engagementColor={card.engagementColor}
              showCategory={showCategoryBadge}
            />
          ) : (
            <TypeBadge item={item} look={card.look} />
          )}
          {card.rating && <RatingChip rating={card.rating} />}
        </View>
        <View style={[styles.texts, isNarrow && styles.narrowTexts, isTall(item) && groundOf(card.tone)]}>
          <Text
            accessibilityRole="header"
            numberOfLines={2}
            style={[
              styles.title,
              isRoomy && styles.roomyTitle,
              isNarrow && styles.narrowTitle,
              width < NARROWEST && styles.narrowestTitle,
            ]}
          >
            {title}
          </Text>
          <Text
            numberOfLines={lines}
            style={[styles.summary, isRoomy && styles.roomySummary, isNarrow && styles.narrowSummary]}
          >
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
          <PendingRevision item={item} />
          {isCreation && Boolean(item.mirroredFrom) && <MirroredLine item={item} />}
        </View>
      </View>
      {impressionSource && item._id && (
        <CardImpressionProbe item={item} source={impressionSource} width={width} height={height} />
      )}
      {IMPRESSION_DEBUG && <ImpressionFlash id={item._id} />}
    </CardLink>
  );
}

/** One storyline or character wherever content is listed. Drawn again only when what it shows has changed. */
export const ContentCard = memo(
  Card,
  (before, now) =>
    before.item === now.item &&
    before.width === now.width &&
    before.isVisible === now.isVisible &&
    before.descriptionLines === now.descriptionLines &&
    before.videoEnabled === now.videoEnabled,
) as typeof Card;

export const heightOfCard = (width: number) => Math.floor(width * CARD_CONSTANTS.CARD_ASPECT_RATIO);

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

const frameOf = ({ borderGradientColors: [from, to] }: ContentCategoryStyle) =>
  gradientStyle('135deg', `${from} 10%`, `${to} 90%`);

/**
 * How much of the dark colour lies on the cover, down to its lower edge: it comes and closes gently, so that nothing drawn there
 * seems cut, and is dark enough for white letters where a title of two lines begins.
 */
const FADE = ['00 48%', '08 54%', '1F 60%', '5C 66%', 'A8 71%', 'DB 75%', 'F5 78%', ' 80%'];
const shadeOf = (tone: string = NIGHT) => gradientStyle('to bottom', ...FADE.map(stop => tone + stop));

/** Words that begin higher, because more stands below them or their reader has enlarged them, bring a ground of their own. */
const isTall = ({ reason, pendingRevision, mirroredFrom }: FeedItem) =>
  Boolean(reason || pendingRevision || mirroredFrom) || PixelRatio.getFontScale() > 1.1;
const groundOf = (tone: string = NIGHT) =>
  gradientStyle(
    'to bottom',
    `${tone}00`,
    `${tone}80 ${RISE - 4}px`,
    `${tone}B3 ${RISE + 14}px`,
    `${tone}F2 ${RISE + 34}px`,
  );

/** Of covers whose colours nobody has looked at. */
const NIGHT = palette.black;
const RISE = 18;
/**
 * Of a summary: the art is what people choose by. Shorter ones keep the room, so that titles beside each other end at one height.
 */
const MAX_LINES = 2;

/** From this width on a card has room for larger letters. */
const ROOMY = 190;
/** Below it, words of the usual length have to be smaller. */
const NARROW = 165;
/** Below it, the longer words of titles have a line each. */
const NARROWEST = 150;
const FRAME = 2;
const PADDING = 10;
/** A line holds two letters more: enough for most second sentences. */
const NARROW_PADDING = 8;
const RADIUS = 16;

/** A hyphen ends no line: so short a line would be shorter still. */
const unbroken = (text: string) => text.replace(/-(?=\p{L})/gu, '-\u2060');

/** No word stands alone on the last line. */
const EVEN_LINES = webStyle({ textWrap: 'balance' });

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
    ...TEXT_ON_PICTURE,
    ...EVEN_LINES,
    color: palette.white,
    fontFamily: 'Poppins-Bold',
    fontSize: 14,
    lineHeight: 18,
  },
  summary: {
    ...EVEN_LINES,
    marginTop: 2,
    color: palette.whiteAlpha[80],
    fontFamily: 'Roboto-Regular',
    fontSize: 12.5,
    lineHeight: 16,
    minHeight: 16 * MAX_LINES,
  },
  // Every line that is lower leaves more of the cover in sight.
  narrowTexts: { paddingTop: 14, paddingBottom: 5, paddingHorizontal: NARROW_PADDING },
  narrowTitle: { fontSize: 13.3, lineHeight: 16.5 },
  narrowSummary: { marginTop: 2, fontSize: 12, lineHeight: 14.5, minHeight: 14.5 * MAX_LINES },
  narrowestTitle: { fontSize: 12, lineHeight: 16 },
  roomyTitle: { fontSize: 16, lineHeight: 21 },
  roomySummary: { fontSize: 14, lineHeight: 19, minHeight: 19 * MAX_LINES },
  roomyFact: { fontSize: 12.5 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  // Most names are whole beside two counts.
  tightFooter: { gap: 3, marginTop: 4, marginRight: -3 },
  creator: { flex: 1, color: palette.blue[100], fontFamily: 'Roboto-Medium', fontSize: 11.5 },
  counts: { flexDirection: 'row', gap: 4 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  countText: { color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium', fontSize: 11.5 },
});
