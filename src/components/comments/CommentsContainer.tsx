/*
 * Connects the comments of one storyline or character to its page and gives the sections below it
 * a shared comment store. An effect loads the list when the store has no page yet or another user
 * signs in. If the route asks for comments, a second effect focuses the wanted comment and scrolls
 * once the page has loaded. The parent receives refreshComments through the ref and the load-more
 * function through onRegisterLoadMore.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api, globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { createCommentThreadStore } from '@/services/comments/comments';
import { showRequestError } from '@/services/requestErrors';
import type { CommentFocus } from '@/types/comment';
import type { DetailKind, DetailRecord } from '@/types/detailPage';
import { CommentSection } from './CommentSection';
import { CommentsProvider } from './CommentsContext';

export interface CommentsHandle {
  refreshComments: () => Promise<boolean>;
}

interface Props {
  kind: DetailKind;
  record: Pick<Partial<DetailRecord>, '_id' | '_userId' | 'commentsDisabled'>;
  focus: CommentFocus;
  isInitialLoading: boolean;
  place: {
    onRequestScrollToY: (y: number) => void;
    layoutScrollToComments: () => void;
    onRegisterLoadMore: (loadMore: () => void) => void;
  };
  ref?: Ref<CommentsHandle>;
}

/** Time after loading, in milliseconds, in which the heights on the page may still change. */
const SETTLED_MS = 300;

export function CommentsContainer({ kind, record, focus: wanted, isInitialLoading, place, ref }: Props) {
  const { t } = useTranslation();
  const { _id, _userId: creatorId } = record;
  const { focusCommentId, focusComments } = wanted;
  const commentsDisabled = record.commentsDisabled === true;
  const about = kind === 'storyline' ? { _storylineId: _id } : { _characterId: _id };
  // Undefined means that sign-in has not settled, null that nobody is signed in. The refresh below
  // needs this difference.
  const readerId = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  // Created once per mount, so a later change of the record's id or of focusCommentId does not
  // reach the store's options.
  const [comments] = useState(() => createCommentThreadStore({ api, globalApi, about, focusId: focusCommentId }));
  useEffect(() => comments.open(), [comments]);
  useImperativeHandle(ref, () => ({ refreshComments: comments.refresh }));
  useRetryOnReconnect(comments.retry);

  const known = useRef<string | null | undefined>(undefined);
  const refresh = useEffectEvent(() => {
    const isFirst = comments.get().page === 0;
    // Going from undefined to 'u1' is sign-in settling and does not count as another user; going
    // from 'u1' to null or to 'u2' does.
    const isAnother = known.current !== undefined && known.current !== readerId;
    known.current = readerId;
    // The list includes the user's own votes, so it is loaded again after another user signs in. The first load already
    // uses the stored session.
    if (!commentsDisabled && (isFirst || isAnother)) void comments.refresh();
  });
  useEffect(() => refresh(), [readerId, commentsDisabled]);

  const register = useEffectEvent(() => place.onRegisterLoadMore(() => void comments.loadMore()));
  useEffect(() => register(), []);

  // An effect event reads the latest props without making them dependencies. The error is shown
  // and the ordinary list requested when comments.focus gives a falsy result; without a wanted id,
  // no request is made.
  const focus = useEffectEvent(async () => {
    if (!focusCommentId || commentsDisabled || (await comments.focus(focusCommentId))) return;
    showRequestError(comments.get().error, { otherwise: t('comments.loadFailed') });
    void comments.showList();
  });
  const scroll = useEffectEvent(place.layoutScrollToComments);
  useEffect(() => {
    // focusComments is a route parameter, hence the comparison with the string 'true'.
    if (isInitialLoading || !(focusCommentId || focusComments === 'true')) return;
    void focus();
    const timer = setTimeout(() => scroll(), SETTLED_MS);
    // Cancels a pending scroll when the focus changes or the page is left.
    return () => clearTimeout(timer);
  }, [focusCommentId, focusComments, isInitialLoading]);

  if (commentsDisabled) return <Text style={styles.off}>{t('comments.disabledByCreator')}</Text>;
  return (
    <CommentsProvider value={{ comments, creatorId, onRequestScrollToY: place.onRequestScrollToY }}>
      <CommentSection about={about} />
    </CommentsProvider>
  );
}

const styles = StyleSheet.create({
  off: { ...TEXT_SIZES[15], padding: 24, color: palette.blueGray[325], textAlign: 'center' },
});
