import { useTranslation } from 'react-i18next';
import { CommentForm } from './CommentForm';
import { LeftoverWords } from './LeftoverWords';
import { useHeldComment, useTalk } from './TalkContext';
import { useKeptWords } from './useKeptWords';

interface Props {
  id: string;
  /** The comment being answered has been deleted. */
  isGone: boolean;
  onDone: () => void;
  autoFocus: boolean;
}

export function ReplyForm({ id, isGone, onDone, autoFocus }: Props) {
  const { t } = useTranslation();
  const { comments } = useTalk();
  const kept = useKeptWords({ _parentCommentId: id });
  const { content } = kept.words;
  const hasWords = content.trim() !== '';
  useHeldComment(id, hasWords);
  if (isGone) {
    if (!hasWords) return null;
    const discard = () => {
      kept.forget();
      onDone();
    };
    return <LeftoverWords text={content} onDiscard={discard} />;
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
