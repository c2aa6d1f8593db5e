import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { palette } from '@/constants/palette';
import { api, globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { createComments } from '@/services/comments/comments';
import { showRefusal } from '@/services/refusals';
import type { CommentFocus } from '@/types/comment';
import type { DetailKind, DetailRecord } from '@/types/detailPage';
import { CommentSection } from './CommentSection';
import { TalkProvider } from './TalkContext';

export interface TalkHandle {
  refreshComments: () => Promise<boolean>;
}

interface Props {
  kind: DetailKind;
  /** What is talked about. */
  record: Pick<Partial<DetailRecord>, '_id' | '_userId' | 'commentsDisabled'>;
  /** The page's address. */
  focus: CommentFocus;
  /** The page around still loads its record. */
  isInitialLoading: boolean;
  /** What the page around offers. */
  place: {
    onRequestScrollToY: (y: number) => void;
    layoutScrollToComments: () => void;
    onRegisterLoadMore: (loadMore: () => void) => void;
  };
  ref?: Ref<TalkHandle>;
}

/** The page is still finding its heights right after it has come. */
const SETTLED_MS = 300;

/** What people say about a story or a character, on its page. */
export function CommentsContainer({ kind, record, focus: wanted, isInitialLoading, place, ref }: Props) {
  const { t } = useTranslation();
  const { _id, _userId: creatorId } = record;
  const { focusCommentId, focusComments } = wanted;
  const commentsDisabled = record.commentsDisabled === true;
  const about = kind === 'storyline' ? { _storylineId: _id } : { _characterId: _id };
  const readerId = useAppSelector(({ auth }) => (auth.signInSettled ? (auth.user?._id ?? null) : undefined));
  const [comments] = useState(() => createComments({ api, globalApi, about, focusId: focusCommentId }));
  useEffect(() => comments.open(), [comments]);
  useImperativeHandle(ref, () => ({ refreshComments: comments.refresh }));
  useRetryOnReconnect(comments.retry);

  const known = useRef<string | null | undefined>(undefined);
  const refresh = useEffectEvent(() => {
    const isFirst = comments.get().page === 0;
    const isAnother = known.current !== undefined && known.current !== readerId;
    known.current = readerId;
    // The reader's own votes come with the list; before the reader is known here, the calls know them already.
    if (!commentsDisabled && (isFirst || isAnother)) void comments.refresh();
  });
  useEffect(() => refresh(), [readerId, commentsDisabled]);

  const register = useEffectEvent(() => place.onRegisterLoadMore(() => void comments.loadMore()));
  useEffect(() => register(), []);

  const focus = useEffectEvent(async () => {
    if (!focusCommentId || commentsDisabled || (await comments.focus(focusCommentId))) return;
    showRefusal(comments.get().error, { otherwise: t('comments.loadFailed') });
    void comments.showList();
  });
  const scroll = useEffectEvent(place.layoutScrollToComments);
  useEffect(() => {
    if (isInitialLoading || !(focusCommentId || focusComments === 'true')) return;
    void focus();
    const timer = setTimeout(() => scroll(), SETTLED_MS);
    return () => clearTimeout(timer);
  }, [focusCommentId, focusComments, isInitialLoading]);

  if (commentsDisabled) return <Text style={styles.off}>{t('comments.disabledByCreator')}</Text>;
  return (
    <TalkProvider value={{ comments, creatorId, onRequestScrollToY: place.onRequestScrollToY }}>
      <CommentSection about={about} />
    </TalkProvider>
  );
}

const styles = StyleSheet.create({
  off: { padding: 24, color: palette.blueGray[325], fontSize: 15, textAlign: 'center' },
});
