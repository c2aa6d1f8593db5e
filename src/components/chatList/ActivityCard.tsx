/*
 * Shows one chat of a list as a card with its cover, title, badges, status and the time of the
 * latest message. Almost the whole card is a link that hands the chat to `onPress`. If
 * `onHistoryPress` is given, a separate round button covers the lower right corner and the column
 * with the play icon is shortened to make room. The card keeps no state and derives its texts from
 * `item` on rendering.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { PressableElement } from '@/components/kit/PressableElement';
import { ACTIVITY_CARD_CONSTANTS as SIZE } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { isHonorMode } from '@/helpers/story/honorMode';
import { formatDate } from '@/helpers/text/dates';
import { getLocalisedField } from '@/helpers/text/localised';
import type { ChatInfo } from '@/types/chat';
import { ChatCardCover } from './ChatCardCover';
import { ChatCardStatus } from './ChatCardStatus';

interface Props {
  item: ChatInfo;
  /**
   * Not used here, only passed on to the cover.
   */
  category: string;
  /**
   * Receives the chat, so a list can give one function to all its cards instead of creating one
   * for each.
   */
  onPress: (item: ChatInfo) => void;
  /** Opens the list of the chat's other branches. */
  onHistoryPress?: (item: ChatInfo) => void;
  isDesktop: boolean;
}

/**
 * `memo` compares the props by reference. A handler created anew on each render of the list would
 * defeat it, and a chat changed in place, without a new object, would leave the card showing old
 * data.
 */
export const ActivityCard = memo(function ActivityCard({ item, category, onPress, onHistoryPress, isDesktop }: Props) {
  const { t } = useTranslation();
  // The visible title uses this value directly, so an untitled story leaves that text empty.
  const storyTitle = getLocalisedField(item.storylineSnapshot, 'title');
  // Used for the accessible label and the cover, which need some text. `||` makes an empty title
  // fall back as well, where `??` would keep it.
  const title = storyTitle || t('activityCard.activity');
  // An empty name hides the badge. The check in the markup is wrapped in `Boolean` because React
  // Native doesn't accept a bare string, even an empty one, outside a `Text`.
  const branch = getLocalisedField(item, 'history.name');
  // The history button is a sibling of the link, not its child, so pressing it doesn't also open
  // the chat. It comes after the link so that it lies on top and receives the press where the two
  // overlap.
  return (
    <View style={isDesktop ? styles.wide : styles.card}>
      <CardLink
        href={`/chats/${item._id}`}
        onPress={() => onPress(item)}
        accessibilityLabel={t('activityCard.card', { title })}
        style={styles.link}
      >
        <View style={styles.row}>
          <ChatCardCover item={item} title={title} category={category} isDesktop={isDesktop} />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={[styles.title, isDesktop && styles.wideTitle]}>
              {storyTitle}
            </Text>
            <View style={styles.badges}>
              {Boolean(branch) && (
                <Text numberOfLines={2} style={[styles.badge, styles.branch]}>
                  {branch}
                </Text>
              )}
              {isHonorMode(item) && (
                <View style={[styles.badge, styles.honor]}>
                  <Ionicons name="shield-half" size={12} color={HONOR} />
                  <Text numberOfLines={1} style={styles.honorText}>
                    {t('chat.honor.badge')}
                  </Text>
                </View>
              )}
            </View>
            <View style={styles.state}>
              <View style={styles.middle}>
                <ChatCardStatus item={item} isDesktop={isDesktop} />
              </View>
            </View>
            <Text numberOfLines={1} style={styles.time}>
              {item.latestMessageCreatedAt && formatDate(item.latestMessageCreatedAt, 'h:mmA - DD/MM/YYYY')}
            </Text>
          </View>
          <View style={[styles.side, onHistoryPress && styles.aboveHistory]}>
            <Ionicons name="play" size={18} color={palette.white} />
          </View>
        </View>
      </CardLink>
      {onHistoryPress && (
        <PressableElement
          label={t('chat.pickerTitle')}
          hitSlop={6}
          onPress={() => onHistoryPress(item)}
          style={[styles.side, styles.history]}
        >
          <Ionicons name="time-outline" size={20} color={palette.white} />
        </PressableElement>
      )}
    </View>
  );
});

/**
 * The badge's background repeats this colour as rgba(251,191,36,0.15), since fb, bf and 24 are
 * 251, 191 and 36. Change the two together.
 */
const HONOR = '#fbbf24';
/**
 * Width of the right column and also the height of the history button, which the radius of 40 / 2
 * = 20 turns into a circle.
 */
const SIDE = 40;
/**
 * Space between the play column and the history button: the column's bottom margin becomes 40 + 6
 * = 46.
 */
const GAP = 6;

/**
 * `side` sets no height, so the play column stretches with the row, and `aboveHistory` shortens it
 * from below. `minWidth: 0` lets long texts shrink instead of pushing that column out of the card.
 * `state` takes the height left between the badges and the time, which keeps the time at the
 * bottom, and clips a status that is too tall.
 */
const styles = StyleSheet.create({
  card: { height: SIZE.CARD_HEIGHT },
  wide: { height: SIZE.CARD_HEIGHT_DESKTOP },
  link: { flex: 1, borderRadius: 16 },
  row: { flex: 1, flexDirection: 'row' },
  texts: { flex: 1, minWidth: 0, marginLeft: 10, marginRight: 5, paddingVertical: 10 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Bold', ...webStyle({ textWrap: 'balance' }) },
  wideTitle: TEXT_SIZES[18],
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 5 },
  badge: { maxWidth: '100%', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8, overflow: 'hidden' },
  branch: {
    ...TEXT_SIZES[11],
    backgroundColor: palette.indigo[525],
    color: palette.white,
    fontFamily: 'Roboto-Medium',
  },
  honor: { flexDirection: 'row', alignItems: 'center', gap: 4, backgroundColor: 'rgba(251,191,36,0.15)' },
  honorText: { ...TEXT_SIZES[11], color: HONOR, fontFamily: 'Roboto-Medium' },
  state: { flex: 1, maxWidth: 720, overflow: 'hidden' },
  middle: { marginBottom: 'auto' },
  time: { ...TEXT_SIZES[11], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  side: {
    width: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  aboveHistory: { marginBottom: SIDE + GAP },
  history: { position: 'absolute', right: 0, bottom: 0, height: SIDE },
});
