import { useTranslation } from 'react-i18next';
import { CommentForm } from './CommentForm';
import { useTalk } from './TalkContext';
import { useKeptWords } from './useKeptWords';

/** Where a comment is answered. */
export function ReplyForm({ id, onDone }: { id: string; onDone: () => void }) {
  const { t } = useTranslation();
  const { comments } = useTalk();
  const kept = useKeptWords({ _parentCommentId: id });
  return (
    <CommentForm
      kept={kept}
      placeholder={t('comments.replyPlaceholder')}
      submitLabel={t('common.reply')}
      minHeight={60}
      onSubmit={words => comments.reply(id, { ...words, content: words.content.trim() })}
      onDone={onDone}
      canMention
      autoFocus
    />
  );
}
