/*
 * Shows the comments of one subject, either as a full list or as a single thread around a focused
 * comment. The store's isSingle flag picks the view. In list view the heading sorts, the composer
 * submits and the threads page through the same store, which each part reads through the context
 * hooks. The draft is held at the top, above both views, and handed down to the composer.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SectionTitle } from '@/components/detail/SectionTitle';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { MAX_REPLY_DEPTH } from '@/constants/comments';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import type { CommentSubject } from '@/services/comments/commentApi';
import { CommentForm } from './CommentForm';
import { CommentSort } from './CommentSort';
import { useCommentsContext, useCommentsState } from './CommentsContext';
import { CommentThread } from './CommentThread';
import { useCommentDraft } from './useCommentDraft';

export function CommentSection({ about }: { about: CommentSubject }) {
  const isSingle = useCommentsState(state => state.isSingle);
  const focus = useCommentsState(state => state.focus);
  // Must stay above the return for the single view: hooks have to run on each render, and the
  // draft would otherwise be tied to the list being shown.
  const kept = useCommentDraft(about);
  // The flag can be set before the focused comment is known, and a spinner fills that time.
  if (isSingle) return focus ? <SingleThread focus={focus} /> : <Waiting />;
  return (
    <View style={styles.section}>
      <Head />
      <Composer kept={kept} />
      <Threads />
    </View>
  );
}

function Head() {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const total = useCommentsState(state => state.total);
  const sort = useCommentsState(state => state.sort);
  return (
    <View style={styles.head}>
      <SectionTitle title={t('comments.count', { count: total })} />
      <CommentSort activeSort={sort} onSortChange={next => void comments.sortBy(next)} />
    </View>
  );
}

function Composer({ kept }: { kept: ReturnType<typeof useCommentDraft> }) {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const hasUser = useAppSelector(({ auth }) => auth.user !== null);
  const [isOpen, setOpen] = useState(false);
  // The form shows when the reader has tapped the invitation or when a draft already exists, so
  // unsent text is never hidden behind the invitation.
  if (!isOpen && kept.isEmpty) {
    return (
      <PressableElement onPress={() => setOpen(true)} style={styles.invitation}>
        <Ionicons name="chatbubble-ellipses-outline" size={18} color={palette.blue[100]} />
        <Text style={styles.quiet}>{t('commentSection.joinConversation')}</Text>
      </PressableElement>
    );
  }
  // Focus is taken only after a tap; a form shown because of a kept draft leaves it alone. onDone
  // resets the tap, but the invitation returns only once the draft is empty. submit is passed as a
  // bare function, so it must work without its store as this.
  return (
    <CommentForm
      kept={kept}
      placeholder={t('storylines.comments.placeholder')}
      submitLabel={t('common.comment')}
      minHeight={80}
      onSubmit={comments.submit}
      onDone={() => setOpen(false)}
      canMention={hasUser}
      autoFocus={isOpen}
    />
  );
}

function Threads() {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const list = useCommentsState(state => state.list);
  const loading = useCommentsState(state => state.loading);
  const hasMore = useCommentsState(state => state.hasMore);
  const error = useCommentsState(state => state.error);
  // The threads stay visible while the part below them changes. Loading wins over an error and an
  // error over the button, so a failed page offers a retry rather than the next page.
  return (
    <>
      {list.map(id => (
        <View key={id} style={styles.thread}>
          <CommentThread id={id} />
        </View>
      ))}
      {loading ? (
        <Waiting />
      ) : error ? (
        <ListLoadError error={error} retry={() => void comments.retry()} />
      ) : hasMore ? (
        <PillButton
          quiet
          label={t('comments.loadMore')}
          icon={<MaterialIcons name="expand-more" size={20} color={palette.white} />}
          onPress={() => void comments.loadMore()}
          style={styles.more}
        />
      ) : null}
    </>
  );
}

const Waiting = () => <Spinner alone style={styles.waiting} />;

function SingleThread({ focus: { id, parents } }: { focus: { id: string; parents: readonly string[] } }) {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  // loading holds null when idle, not false, hence the comparison.
  const isLoading = useCommentsState(({ loading }) => loading !== null);
  // Parents run from the outermost to the nearest, so the last one is the direct parent; it is
  // undefined for a top-level comment.
  const parent = parents.at(-1);
  // With parents A and B above comment C, the thread starts at B with path [C], and the link
  // offers the one remaining parent, A. B takes up a level of its own, so the depth limit grows by
  // one and C keeps as many reply levels as it would have at the top. Without a parent, C itself
  // is the start, with an empty path and the plain limit.
  return (
    <View style={styles.section}>
      <PressableElement onPress={() => void comments.showList()} style={styles.banner}>
        <MaterialIcons name="forum" size={20} color={palette.blue[100]} />
        <View style={styles.words}>
          <Text style={styles.quiet}>{t('comments.singleThread')}</Text>
          <Text style={styles.link}>{t('comments.viewAllComments')} →</Text>
        </View>
      </PressableElement>
      {parents.length > 1 && (
        <PressableElement
          accessibilityRole="link"
          onPress={() => router.push(`/comments/${id}?showFullChain=true` as Href)}
          style={styles.older}
        >
          <MaterialIcons name="arrow-upward" size={16} color={palette.blue[100]} />
          <Text style={styles.link}>{t('comments.viewMoreParents', { count: parents.length - 1 })} →</Text>
        </PressableElement>
      )}
      {isLoading && <Waiting />}
      <CommentThread
        id={parent ?? id}
        path={parent ? [id] : []}
        maxDepth={parent ? MAX_REPLY_DEPTH + 1 : MAX_REPLY_DEPTH}
      />
    </View>
  );
}

/**
 * In browsers, contentVisibility lets threads outside the view skip layout and painting. The 180px
 * stands in for the height of a thread not drawn yet; with auto, the browser then remembers the
 * real height, which keeps the scrollbar steadier.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 12, paddingVertical: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  invitation: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[650],
  },
  quiet: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
  thread: webStyle({ contentVisibility: 'auto', containIntrinsicSize: 'auto 180px' }),
  more: { alignSelf: 'center', minWidth: 240 },
  waiting: { paddingVertical: 24 },
  banner: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[650],
  },
  words: { flex: 1, gap: 2 },
  link: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  older: { alignSelf: 'flex-start', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
