/*
 * Renders one notification as a pressable row: a round picture for its kind, the title with its
 * time, an optional body and an optional image. The category selects an entry of CATEGORY_META,
 * and KindPicture turns that entry into a tile or an avatar with a small badge. The row keeps no
 * notification state of its own; a press hands the whole notification back to the parent, which
 * decides what to open.
 */
import exclamation from '@assets/exclamation.png';
import person from '@assets/person.png';
import wallet from '@assets/wallet.png';
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useNow } from '@/components/kit/useNow';
import { CATEGORY_META, type NotificationKindMeta } from '@/constants/notifications';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField } from '@/helpers/text/localised';
import { formatNotificationTime } from '@/helpers/text/notificationTime';
import type { Notification } from '@/types/notification';

interface Props {
  notification: Notification;
  onPress: (notification: Notification) => void;
  /** Used in a panel or banner, where unread notifications are not highlighted. */
  isModal?: boolean;
}

/**
 * Fixed height of a row. Content that doesn't fit is cut off, since the row hides its overflow.
 */
export const NOTIFICATION_HEIGHT = 80;

export function NotificationItem({ notification, onPress, isModal = false }: Props) {
  const { t } = useTranslation();
  // The empty default lets the lookups below work with a string when the category is missing.
  const { category = '', createdAt, isRead, richContent, data } = notification;
  const title = getLocalisedField(notification, 'title') ?? '';
  const body = getLocalisedField(notification, 'body') ?? '';
  const time = formatNotificationTime(createdAt, dayjs(useNow()));
  // A plain index would also find inherited members, so a category such as "toString" would return
  // a function instead of an entry. With the own-property check, unknown categories fall back to
  // the default look.
  const look = Object.hasOwn(CATEGORY_META, category) ? CATEGORY_META[category]! : CATEGORY_META.default;
  // In visual order, because voice control needs the same text as on the screen.
  const said = [title, time, body, !isRead && t('notification.unread')].filter(Boolean).join(', ');
  // Without a body the title may use two lines, otherwise one, so that the body has room. The
  // unread background is left out when isModal is set, but the spoken label still says that the
  // notification is unread.
  return (
    <PressableElement
      label={said}
      onPress={() => onPress(notification)}
      style={[styles.row, !isRead && !isModal && styles.unread]}
    >
      <KindPicture look={look} cover={data?.cover} />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={body ? 1 : 2} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.time}>
            {` ${time} `}
          </Text>
        </View>
        {body !== '' && (
          <Text numberOfLines={3} style={styles.body}>
            {body}
          </Text>
        )}
      </View>
      {richContent?.image && (
        <View style={styles.picture}>
          <Picture source={richContent.image} contentFit="cover" style={StyleSheet.absoluteFill} />
          {REJECTED.includes(category) && (
            <View style={styles.veil}>
              <Picture source={exclamation} contentFit="contain" style={styles.warning} />
            </View>
          )}
        </View>
      )}
    </PressableElement>
  );
}

/**
 * For these categories the notification's image is darkened and a warning sign is laid over it.
 * Without an image no sign is shown.
 */
const REJECTED = ['storyline-edit-rejected', 'character-edit-rejected', 'storyline-update-rejected'];
/**
 * Runs a gradient from the top left corner to the bottom right one.
 */
const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/**
 * Chooses between three pictures: a coloured tile with an icon, a wallet on a gradient, or the
 * cover image. Only the last two carry the overlay badge.
 */
function KindPicture({ look, cover }: { look: NotificationKindMeta; cover?: string }) {
  // Entries that aren't avatars end here, so a cover sent with such a notification is not used.
  if (!look.isAvatar) {
    return (
      <LinearGradient colors={look.tileColors} {...diagonal} style={styles.circle}>
        <Picture source={look.tileIcon} contentFit="contain" style={styles.icon} />
      </LinearGradient>
    );
  }
  // The badge is a sibling of the circle and not its child, because the circle hides its overflow
  // and would clip the badge, which sticks out by 3 and 2. A cover fills the circle; without one
  // the person icon is shown at 22 pixels.
  return (
    <View>
      {look.isWithdrawal ? (
        <LinearGradient colors={gradients.dustyPurpleToDeepIndigo} {...diagonal} style={styles.circle}>
          <Picture source={wallet} contentFit="contain" style={styles.icon} />
        </LinearGradient>
      ) : (
        <View style={[styles.circle, styles.avatar]}>
          <Picture
            source={cover ?? person}
            contentFit={cover ? 'cover' : 'contain'}
            style={cover ? StyleSheet.absoluteFill : styles.nobody}
          />
        </View>
      )}
      <LinearGradient colors={look.overlayColors} {...diagonal} style={styles.badge}>
        <Picture source={look.overlayIcon} contentFit="contain" style={styles.badgeIcon} />
      </LinearGradient>
    </View>
  );
}

/**
 * The other circle measures follow from this one: 50 gives a radius of 25 and icons of 30.
 */
const CIRCLE = 50;

const styles = StyleSheet.create({
  row: {
    height: NOTIFICATION_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  unread: { backgroundColor: palette.whiteAlpha[20] },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CIRCLE / 2,
  },
  avatar: { backgroundColor: palette.whiteAlpha[12] },
  icon: { width: CIRCLE * 0.6, height: CIRCLE * 0.6 },
  nobody: { width: 22, height: 22 },
  badge: {
    position: 'absolute',
    right: -3,
    bottom: -2,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
  },
  badgeIcon: { width: 13, height: 13 },
  words: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', gap: 6 },
  title: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.whiteAlpha[85], fontFamily: 'Roboto-Medium' },
  time: { ...TEXT_SIZES[12], flexShrink: 0, color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
  body: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Regular' },
  picture: { width: 54, height: 54, overflow: 'hidden', borderRadius: 8, backgroundColor: palette.whiteAlpha[8] },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha[35],
  },
  warning: { width: 24, height: 24 },
});
