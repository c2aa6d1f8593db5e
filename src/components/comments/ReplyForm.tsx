/*
 * Lets the user write a reply to one comment and keeps the draft under that comment's id. If the
 * comment is gone, an unsent text is offered for copying or discarding.
 */
import { useTranslation } from 'react-i18next';
import { CommentForm } from './CommentForm';
import { useCommentsContext, useKeepCommentPosition } from './CommentsContext';
import { OrphanedReplyDraft } from './OrphanedReplyDraft';
import { useCommentDraft } from './useCommentDraft';

interface Props {
  id: string;
  isGone: boolean;
  onDone: () => void;
  autoFocus: boolean;
}

export function ReplyForm({ id, isGone, onDone, autoFocus }: Props) {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const kept = useCommentDraft({ _parentCommentId: id });
  const { content } = kept.words;
  // Spaces alone do not count as words, matching the trim on submit.
  const hasWords = content.trim() !== '';
  // Called before the isGone branches, since hooks must run in the same order on every render.
  useKeepCommentPosition(id, hasWords);
  if (isGone) {
    if (!hasWords) return null;
    // The stored draft is forgotten before the parent is told to close the form.
    const discard = () => {
      kept.forget();
      onDone();
    };
    return <OrphanedReplyDraft text={content} onDiscard={discard} />;
  }
  return (
    <CommentForm
      kept={kept}
      placeholder={t('comments.replyPlaceholder')}
      submitLabel={t('common.reply')}
      minHeight={60}
      onSubmit={words => comments.reply(id, { ...words, content: words.content.trim() })}
      onDone={onDone}
      canMention
      autoFocus={autoFocus}
    />
  );
}
