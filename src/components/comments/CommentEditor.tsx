/*
 * Edits the text of an existing comment in place. The typed text lives in a persisted draft tied
 * to the comment's id, so it has to be forgotten explicitly once the edit ends. Saving goes
 * through the comments service, and the editor closes only if that succeeds. If the comment is
 * deleted meanwhile, a changed text is still shown so that the user doesn't lose it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { COMMENT_MAX_CHARS } from '@/constants/comments';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { isCommentDeleted } from '@/services/comments/commentActions';
import type { UserComment } from '@/types/comment';
import { useCommentsContext, useKeepCommentPosition } from './CommentsContext';
import { MentionField } from './MentionField';
import { OrphanedReplyDraft } from './OrphanedReplyDraft';

interface Props {
  comment: UserComment;
  onDone: () => void;
}

export function CommentEditor({ comment, onDone }: Props) {
  const { _id, content, gif } = comment;
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const { text, setText, forget } = usePersistedText(`comment edit ${_id}`, content);
  const [isBusy, setBusy] = useState(false);
  // True only for a real change: blank text or the unchanged original isn't worth keeping.
  const hasWords = text.trim() !== '' && text !== content;
  useKeepCommentPosition(_id, hasWords);
  // Shared by cancelling, saving and discarding, so each of them clears the draft before the
  // parent removes the editor.
  const close = () => {
    forget();
    onDone();
  };
  async function save() {
    // An unchanged text needs no request and simply closes the editor.
    if (text === content) return close();
    setBusy(true);
    const isSaved = await comments.edit(_id, text);
    setBusy(false);
    // After a failed save the editor stays open with the draft intact, ready for another try.
    if (isSaved) close();
  }
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (isCommentDeleted(comment)) return hasWords ? <OrphanedReplyDraft text={text} onDiscard={close} /> : null;
  // Saving needs some text unless the comment has a GIF, in which case the text may be emptied.
  return (
    <View style={styles.box}>
      <MentionField
        value={text}
        onChangeText={setText}
        placeholder={t('storylines.comments.placeholder')}
        minHeight={60}
        editable={!isBusy}
        autoFocus
        canMention
      />
      <View style={styles.ways}>
        <PressableElement disabled={isBusy} onPress={close} style={styles.cancel}>
          <Text style={styles.cancelText}>{t('common.cancel')}</Text>
        </PressableElement>
        <PillButton
          height={40}
          label={t('common.save')}
          disabled={text.length > COMMENT_MAX_CHARS || !(text.trim() || gif)}
          busy={isBusy}
          onPress={save}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 6,
    marginVertical: 4,
    paddingBottom: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
  },
  ways: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, paddingHorizontal: 8 },
  cancel: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 12 },
  cancelText: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
});
