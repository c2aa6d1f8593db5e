/*
 * Renders one comment with its avatar, header, body and action bar, and whichever of the reply
 * form, editor or report dialog is open. One state value holds the open panel, so opening one
 * closes another. Actions from the bar pass through act, which either calls the comments store,
 * moves to another page or switches the panel. Body handles the text alone: deleted, covered as a
 * spoiler, or shown in full with translation, GIF and reactions.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { ExpandableLongText } from '@/components/kit/ExpandableLongText';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReportModal } from '@/components/kit/report/ReportModal';
import { TranslateButton } from '@/components/kit/TranslateButton';
import { useTranslatedText } from '@/components/kit/useTranslatedText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { announceToScreenReader } from '@/helpers/device/announce';
import { useAppSelector } from '@/redux/store';
import { availableCommentActions, type CommentAction, isCommentDeleted } from '@/services/comments/commentActions';
import { isUnsentComment } from '@/services/comments/commentsState';
import type { UserComment } from '@/types/comment';
import { AuthorLink } from './AuthorLink';
import { CommentActions } from './CommentActions';
import { CommentEditor } from './CommentEditor';
import { CommentGifts } from './CommentGifts';
import { CommentGifView } from './CommentGifView';
import { CommentHeader } from './CommentHeader';
import { useCommentsContext } from './CommentsContext';
import { CommentText } from './CommentText';
import { ReplyForm } from './ReplyForm';

interface Props {
  comment: UserComment;
  depth: number;
  maxDepth: number;
}

/** Ids of comments with an open reply form. Kept outside React, because sorting mounts the list again. */
const answered = new Set<string>();

export function CommentItem({ comment, depth, maxDepth }: Props) {
  const { t } = useTranslation();
  const { comments, creatorId } = useCommentsContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Read once per mount, so that each render hands the same time to availableCommentActions.
  const [openedAt] = useState(() => Date.now());
  const { _id, _userId, user, spoiler = false, pinned = false } = comment;
  // True when this mount found a reply form left open by an earlier one. The form then opens at
  // once but without autofocus, so it doesn't pull the focus to itself after a change of sorting.
  const [isTakenUp, setTakenUp] = useState(() => answered.has(_id));
  const [open, setOpenNow] = useState<'reply' | 'edit' | 'report' | null>(isTakenUp ? 'reply' : null);
  // Keeps the set outside React in step with the panel: only an open reply form leaves the id
  // there. Clearing isTakenUp lets a form opened by hand take the focus again.
  const setOpen = (next: typeof open) => {
    if (next === 'reply') answered.add(_id);
    else answered.delete(_id);
    setTakenUp(false);
    setOpenNow(next);
  };
  // Without the first check, a signed-out reader would own a comment that has no _userId, since
  // undefined equals undefined.
  const isOwn = userId !== undefined && _userId === userId;
  // A comment under review is pending for everyone who gets it, a hidden one only for its author,
  // and a deleted one for nobody.
  const isPending = !isCommentDeleted(comment) && Boolean(comment.pendingReview || (comment.hidden && isOwn));
  // A comment not yet sent, which is told by its id, offers no actions.
  const offered = isUnsentComment(_id)
    ? []
    : availableCommentActions(comment, { userId, creatorId, depth, maxDepth, now: openedAt });
  // Losing ownership, as after signing out, closes the editor. If the comment is deleted during
  // editing, the editor stays open, and the deleted body appears above it.
  const isEdited = open === 'edit' && (isOwn || isCommentDeleted(comment));

  // Choosing the action of the open panel again closes it. With maxDepth 3, a reply at depth 2
  // opens the form in place, while one at depth 3 goes to the comment's own page, where there is
  // room for deeper levels.
  function act(action: CommentAction) {
    if (action === 'delete') void comments.remove(_id);
    else if (action === 'spoiler') void comments.markSpoiler(_id, !spoiler);
    else if (action === 'pin') void comments.pin(_id, !pinned);
    else if (action === 'reply' && depth >= maxDepth) router.push(`/comments/${_id}` as Href);
    else setOpen(open === action ? null : action);
  }
  const close = () => setOpen(null);
  // The creator mark needs a known creatorId, or a missing user would match a missing creator;
  // anonymous comments never get it, as it would tell who wrote them. During editing the bar keeps
  // only the reply action. An open reply form survives deletion of its comment and is told so
  // through isGone.
  return (
    <View style={[styles.row, isPending && styles.pending]}>
      <AuthorLink comment={comment} isSilent>
        <Avatar cover={user?.cover} size={32} />
      </AuthorLink>
      <View style={styles.column}>
        <CommentHeader
          comment={comment}
          isPending={isPending}
          isByCreator={!comment.anonymous && Boolean(creatorId) && user?._id === creatorId}
        />
        {comment.commentType === 'tip' && <CommentGifts tip={comment.tip} />}
        {(!isEdited || isCommentDeleted(comment)) && (
          <Body comment={comment} isOwn={isOwn} canTranslate={userId !== undefined && !isOwn} />
        )}
        {isEdited && <CommentEditor comment={comment} onDone={close} />}
        {!comment.anonymous && !isCommentDeleted(comment) && (
          <CommentActions
            comment={comment}
            userId={userId}
            offered={isEdited ? offered.filter(action => action === 'reply') : offered}
            onAction={act}
            isReplying={open === 'reply'}
          />
        )}
        {open === 'reply' && (offered.includes('reply') || isCommentDeleted(comment)) && (
          <ReplyForm id={_id} isGone={isCommentDeleted(comment)} onDone={close} autoFocus={!isTakenUp} />
        )}
      </View>
      <ReportModal
        visible={open === 'report'}
        onClose={close}
        reportEndpoint={`userComments/${_id}/report`}
        subtitle={t('report.contentSubtitle')}
        successMessage={t('report.contentSuccess')}
      />
    </View>
  );
}

interface BodyProps {
  comment: UserComment;
  isOwn: boolean;
  canTranslate: boolean;
}

function Body({ comment, isOwn, canTranslate }: BodyProps) {
  const { t } = useTranslation();
  const [isRevealed, setRevealed] = useState(false);
  const { _id, content, gif, mentions, reactions = [], translations, detectedLang } = comment;
  // Called before the early returns below, because hooks must run in the same order on each
  // render. Authors see their own text as written, so no stored translations are passed for them.
  const translation = useTranslatedText({
    path: `userComments/${_id}/translate`,
    text: content,
    translations: isOwn ? undefined : translations,
    detectedLang,
  });
  // The cover is replaced by the text without a change of page, so the text is also announced to
  // screen readers.
  function reveal() {
    setRevealed(true);
    announceToScreenReader(translation.text, detectedLang);
  }
  // Checked before the spoiler, so a deleted spoiler shows its remaining content straight away
  // instead of a cover.
  if (isCommentDeleted(comment)) return <Text style={styles.gone}>{content}</Text>;
  if (comment.spoiler && !isRevealed && !isOwn) {
    return (
      <PressableElement onPress={reveal} style={styles.cover}>
        <MaterialCommunityIcons name="eye-off-outline" size={18} color={palette.orange[375]} />
        <Text style={styles.coverText}>{t('comments.spoilerReveal')}</Text>
      </PressableElement>
    );
  }
  // Text may be empty, as in a comment with only a GIF, and then its block is left out. The
  // translate button is for signed-in readers of other people's comments.
  return (
    <>
      {content !== '' && (
        <ExpandableLongText>
          <CommentText text={translation.text} mentions={mentions} />
        </ExpandableLongText>
      )}
      {translation.isOffered && canTranslate && (
        <View style={styles.translate}>
          <TranslateButton {...translation} />
        </View>
      )}
      {gif && <CommentGifView gif={gif} />}
      {reactions.length > 0 && (
        <View style={styles.reactions}>
          {reactions.map((reaction, i) => (
            <Text key={i} style={styles.reaction}>
              {reaction}
            </Text>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * The negative margins of translate pull the button to the left edge and trim the space it takes
 * above and below.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  pending: { opacity: 0.55 },
  column: { flex: 1, gap: 2 },
  gone: { ...TEXT_SIZES[15], color: palette.blueGray[325], fontStyle: 'italic' },
  cover: {
    alignSelf: 'flex-start',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  coverText: { ...TEXT_SIZES[14], color: palette.orange[375] },
  translate: { alignItems: 'flex-start', marginLeft: -12, marginVertical: -6 },
  reactions: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingTop: 6 },
  reaction: {
    ...TEXT_SIZES[13],
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[8],
    color: palette.white,
  },
});
