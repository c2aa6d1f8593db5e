/*
 * Shows one of the user's own comments as a row with an icon, its age, its text and the cover of
 * the storyline or character it belongs to. Pressing the row opens that page at the comment. If
 * the subject is no longer supplied, the row cannot be opened and a delete button appears instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { CATEGORY_META } from '@/constants/notifications';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { timeAgo } from '@/helpers/text/dates';
import type { UserComment } from '@/types/comment';

interface Props {
  comment: UserComment;
  onRemove: (comment: UserComment) => void;
}

export function OwnComment({ comment, onRemove }: Props) {
  const { t } = useTranslation();
  const { _id, _storylineId, storyline, character, content, gif, createdAt } = comment;
  // Either one may be absent. Without an id here, the row is disabled and the trash button is
  // rendered.
  const subject = storyline ?? character;
  // Checks the id as well as the object, so a comment whose storyline is missing is still shown as
  // a storyline comment. Icon and colours are borrowed from the notification categories.
  const look = CATEGORY_META[_storylineId || storyline ? 'storyline-edit-approved' : 'character-edit-approved']!;
  // For storyline s1 and comment c1, the press opens
  // /storylines/s1?focusComments=true&focusCommentId=c1. The path for a missing character is never
  // opened, because the row is then disabled.
  const page = storyline ? `/storylines/${storyline._id}` : `/characters/${character?._id}`;
  return (
    <View style={styles.row}>
      <PressableElement
        disabled={!subject?._id}
        onPress={() => router.push(`${page}?focusComments=true&focusCommentId=${_id}` as Href)}
        style={styles.comment}
      >
        {!look.isAvatar && (
          <LinearGradient colors={look.tileColors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.tile}>
            <Picture source={look.tileIcon} contentFit="contain" style={styles.icon} />
          </LinearGradient>
        )}
        <View style={styles.words}>
          <Text numberOfLines={2} style={styles.title}>
            {t('comment.title', { type: t(_storylineId || storyline ? 'comment.storyline' : 'comment.character') })}
            <Text style={styles.quiet}> {timeAgo(createdAt).replaceAll(' ', '\u00a0')}</Text>
          </Text>
          <Text numberOfLines={2} style={styles.quiet}>
            {content || (gif ? 'GIF' : '')}
          </Text>
        </View>
        {subject?.cover?.url && (
          <Picture source={coverCardUrl(subject.cover)} alt={subject.name} style={styles.cover} />
        )}
      </PressableElement>
      {!subject?._id && (
        <IconButton icon="trash-outline" label={t('common.delete')} onPress={() => onRemove(comment)} />
      )}
    </View>
  );
}

/**
 * The height of 80, the gap of 12 and the side padding of 16 are repeated by the placeholder rows
 * in OwnCommentsScreen. Change them together, or the rows will shift when loading ends.
 */
const styles = StyleSheet.create({
  comment: { flex: 1, height: 80, flexDirection: 'row', alignItems: 'center', gap: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.whiteAlpha[15],
  },
  tile: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 3,
    borderColor: palette.whiteAlpha[20],
  },
  icon: { width: 28, height: 28 },
  words: { flex: 1, gap: 2 },
  title: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  quiet: { ...TEXT_SIZES[13], color: palette.blueGray[250], fontFamily: 'Roboto-Regular' },
  cover: { width: 55, height: 55, borderRadius: 8 },
});
