/*
 * Draws the top line of a comment: pin, author link, badges, age and edited mark. The caller
 * decides whether the author is the creator and whether the comment is pending; the rest is read
 * from the comment itself. Badges are gathered first as pairs of text and colour, then drawn in
 * that order.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { timeAgo } from '@/helpers/text/dates';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import type { UserComment } from '@/types/comment';
import { AuthorLink } from './AuthorLink';

interface Props {
  comment: UserComment;
  isByCreator: boolean;
  isPending: boolean;
}

export function CommentHeader({ comment, isByCreator, isPending }: Props) {
  const { t } = useTranslation();
  const { user, createdAt, isEdited, pinned, spoiler, contentDeleted, removed } = comment;
  // Once the content is gone, the pin and the pinned and spoiler badges disappear, while the
  // creator badge may stay.
  const isGone = contentDeleted || removed;
  // A condition that fails leaves false or undefined in the array, and the filter drops both, so
  // the loop below can unpack each entry as a pair. The text also serves as the React key, so two
  // badges must not share one text.
  const badges = [
    isByCreator && ([t('commentItem.op'), palette.blue[100]] as const),
    pinned && !isGone && ([t('commentItem.pinnedBadge'), palette.blue[100]] as const),
    spoiler && !isGone && ([toLocalUpperCase(t('comments.spoilerBadge')), palette.orange[375]] as const),
    isPending && ([toLocalUpperCase(t('comments.pendingReviewBadge')), palette.orange[475]] as const),
  ].filter(badge => badge !== false && badge !== undefined);
  // Badges carry no kind, so the pending one is recognised by its text to get the sand timer. That
  // text must be built the same way here as in the list above, or the icon vanishes.
  return (
    <View style={styles.line}>
      {pinned && !isGone && (
        <MaterialCommunityIcons name="pin" size={14} color={palette.blue[100]} style={styles.pin} />
      )}
      <AuthorLink comment={comment}>
        <Text numberOfLines={1} style={styles.name}>
          @{user?.username || t('commentItem.unknownUser')}
        </Text>
      </AuthorLink>
      {badges.map(([text, color]) => (
        <View key={text} style={[styles.badge, { borderColor: color }]}>
          {text === toLocalUpperCase(t('comments.pendingReviewBadge')) && (
            <MaterialCommunityIcons name="timer-sand" size={11} color={color} />
          )}
          <Text style={[styles.badgeText, { color }]}>{text}</Text>
        </View>
      ))}
      <Text style={styles.quiet}>
        {timeAgo(createdAt)}
        {isEdited && <Text style={styles.slanted}> ({t('comments.edited')})</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2, minHeight: 24 },
  pin: { transform: [{ rotate: '45deg' }] },
  name: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium', lineHeight: 24 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: 6,
    borderWidth: 1,
  },
  badgeText: { ...TEXT_SIZES[11], fontFamily: 'Roboto-Medium' },
  quiet: { ...TEXT_SIZES[12], color: palette.blueGray[325] },
  slanted: { fontStyle: 'italic' },
});
