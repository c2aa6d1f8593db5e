/*
 * Shows one comment on a page of its own, with a link to the storyline or character it belongs to.
 * The id from the route is checked first; a bad one gives a message and leads back. A valid one
 * gets its own store, which is opened, then told to focus the comment, and whose state drives the
 * spinner, the error view or the thread. Route flags decide how many parents appear above the
 * comment.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Href, router } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EmittingScrollView } from '@/components/detail/page/EmittingScrollView';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { MAX_REPLY_DEPTH } from '@/constants/comments';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api, globalApi } from '@/helpers/net/api';
import { isValidObjectId } from '@/helpers/text/localised';
import { createCommentThreadStore } from '@/services/comments/comments';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import type { UserComment } from '@/types/comment';
import { CommentsProvider } from './CommentsContext';
import { CommentThread } from './CommentThread';

interface Route {
  _id?: string;
  /** "true" shows all parent comments up to the first. */
  showFullChain?: string;
  /** "true" shows the comment as if it were a top-level one. */
  root?: string;
}

export function CommentThreadPage() {
  const { t } = useTranslation();
  const { _id = '' } = useRouteParams() as Route;
  const isId = isValidObjectId(_id);
  // The message and the step back are side effects, so they wait for an effect; meanwhile the page
  // renders no thread.
  useEffect(() => {
    if (isId) return;
    showMessage(t('comments.errors.notFound'), 'error');
    goBack();
  }, [isId, t]);
  // The key mounts Thread anew for each id. Without it, the store made for the first id would be
  // kept when the route changes.
  return (
    <BodyContainer>
      <ScrollProvider>{isId && <Thread key={_id} id={_id} />}</ScrollProvider>
    </BodyContainer>
  );
}

function Thread({ id }: { id: string }) {
  const { t } = useTranslation();
  const { showFullChain, root } = useRouteParams() as Route;
  // The initialiser runs once per mount, so rerenders keep the same store and its loaded comments.
  const [comments] = useState(() => createCommentThreadStore({ api, globalApi, focusId: id }));
  // Stands before the focus effect, as effects run in the order written and the store is to be
  // open first. What open returns becomes the effect's cleanup.
  useEffect(() => comments.open(), [comments]);
  useEffect(() => {
    void comments.focus(id);
  }, [comments, id]);
  useRetryOnReconnect(comments.retry);
  // subscribe and get are passed without their object, so they must not depend on this. get must
  // also return the same snapshot until something changes, or React would keep rendering.
  const { focus, error, byId } = useSyncExternalStore(comments.subscribe, comments.get, comments.get);
  const comment = byId[id];

  // The error view appears only while there is no comment to show; a later error leaves the loaded
  // thread in place.
  if (!focus || !comment) {
    if (!error) return <Spinner alone size="large" style={styles.waiting} />;
    return (
      <View style={styles.waiting}>
        <LoadErrorMessage error={error} retry={() => void comments.retry()} />
        <PillButton quiet label={t('common.goBack')} onPress={() => goBack()} style={styles.back} />
      </View>
    );
  }
  // For comment C with parents A and B, the full chain gives [A, B], root gives an empty list and
  // the default gives [B]. showFullChain wins if both flags are set.
  const above = showFullChain === 'true' ? focus.parents : root === 'true' ? [] : focus.parents.slice(-1);
  // Continuing the example, the full chain starts at A with path [B, C], root at C with an empty
  // path, and the default at B with path [C].
  const [top = id, ...path] = [...above, id];
  // A single parent on top gets one extra level, so that the comment keeps its usual reply depth.
  // The full chain keeps the plain limit; its path is still drawn to the end, since CommentThread
  // follows a path without checking depth.
  const isBelowParent = above.length > 0 && showFullChain !== 'true';
  return (
    <EmittingScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <Subject comment={comment} />
      <CommentsProvider value={{ comments }}>
        <CommentThread id={top} path={path} maxDepth={isBelowParent ? MAX_REPLY_DEPTH + 1 : MAX_REPLY_DEPTH} />
      </CommentsProvider>
    </EmittingScrollView>
  );
}

function Subject({ comment: { _storylineId, _characterId, storyline, character } }: { comment: UserComment }) {
  const { t } = useTranslation();
  // The storyline goes first if both ids are set. An id may come without its details, and then a
  // general label and a forum icon replace the name and cover.
  if (!_storylineId && !_characterId) return null;
  const { name, cover, creatorUsername } = storyline ?? character ?? {};
  const page = _storylineId ? `/storylines/${_storylineId}` : `/characters/${_characterId}`;
  return (
    <PressableElement onPress={() => router.push(`${page}?focusComments=true` as Href)} style={styles.subject}>
      {cover?.url ? (
        <Picture source={cover.url} style={styles.cover} />
      ) : (
        <View style={styles.cover}>
          <MaterialIcons name="forum" size={20} color={palette.blue[100]} />
        </View>
      )}
      <View style={styles.words}>
        <StyledText numberOfLines={1} size="label">
          {name ?? t('comments.viewFullDiscussion')}
        </StyledText>
        {creatorUsername && (
          <Text numberOfLines={1} style={styles.quiet}>
            {t('common.by')} @{creatorUsername}
          </Text>
        )}
      </View>
      <MaterialIcons name="chevron-right" size={24} color={palette.blueGray[200]} />
    </PressableElement>
  );
}

/**
 * cover styles both the picture and the box with the icon; its centring matters only for the icon.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  back: { minWidth: 220 },
  content: { width: '100%', maxWidth: 800, alignSelf: 'center', gap: 16, padding: 12, paddingBottom: 48 },
  subject: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[650],
  },
  cover: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[8],
  },
  words: { flex: 1, gap: 2 },
  quiet: { ...TEXT_SIZES[13], color: palette.blueGray[325] },
});
