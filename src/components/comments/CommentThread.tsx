/*
 * Draws a comment and, by calling itself, the replies beneath it, indented by depth. Comment,
 * replies, paging and folding all come from the store by id, so the parent passes only ids and
 * limits. A path leads the way down to one comment: each level takes the first id and hands on the
 * rest. At maxDepth the button for more replies gives way to a link to the comment's own page. A
 * highlighted comment asks the surrounding screen to scroll to it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type Href, router } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { SCREEN_WIDTH } from '@/constants/window';
import { CommentItem } from './CommentItem';
import { useCommentsContext, useCommentsState } from './CommentsContext';
import { LoadMoreReplies } from './LoadMoreReplies';

interface Props {
  id: string;
  depth?: number;
  /** Highest indentation level at which replies open in place; deeper ones open on a page of their own. */
  maxDepth?: number;
  /** Ids of the comments that lead to one comment; only these replies are shown. */
  path?: readonly string[];
}

/**
 * Indent per level is 1.5% of the screen width, held between 4 and 8: a width of 360 gives 5.4,
 * 200 gives 4 and 800 gives 8.
 */
const STEP = Math.min(8, Math.max(4, SCREEN_WIDTH * 0.015));
/**
 * One shared array, so that a missing path or reply list keeps the same reference between renders.
 */
const none: readonly string[] = [];

export function CommentThread({ id, depth = 0, maxDepth = 3, path = none }: Props) {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const comment = useCommentsState(({ byId }) => byId[id]);
  const replies = useCommentsState(state => state.replies[id]) ?? none;
  const paging = useCommentsState(state => state.paging[id]);
  const isLoading = useCommentsState(({ busy }) => busy[`replies ${id}`] ?? false);
  // The top comment of a thread never appears folded, even if its id is marked as collapsed,
  // because it has no fold button.
  const isFolded = useCommentsState(({ collapsed }) => collapsed[id] ?? false) && depth > 0;
  const isHighlighted = useCommentsState(({ highlighted }) => highlighted === id);
  // Has to follow the hooks above. Returning null here leaves out the replies as well.
  if (!comment || comment.deleted) return null;

  const { replyCount = 0, user } = comment;
  // Until a page of replies has been loaded, the comment's own count stands in: with replyCount 5
  // and two replies known, hasMore is true and the button offers three.
  const { hasMore, total } = paging ?? { hasMore: replyCount > replies.length, total: replyCount };
  // For path [B, C], next is B and rest is [C]; at the end of the path next is undefined and the
  // thread behaves like any other.
  const [next, ...rest] = path;
  // Threads lie inside their parent's View, so the margins add up. The reply on the path is drawn
  // first and skipped in the loop, or it would appear twice. While the path leads on, no button
  // for more replies is shown.
  return (
    <View style={[{ marginLeft: Math.min(depth, 3) * STEP }, depth > 0 && styles.reply]}>
      {depth > 0 && <View style={styles.line} />}
      {isFolded ? (
        <PressableElement label={t('commentItem.unfold')} onPress={() => comments.fold(id)} style={styles.folded}>
          <Ionicons aria-hidden name="add-circle-outline" size={17} color={palette.blueGray[325]} />
          <Avatar cover={user?.cover} size={24} />
          <Text numberOfLines={1} style={styles.quiet}>
            @{user?.username}
            {replyCount > 0 && ` · ${t('commentItem.replies', { count: replyCount })}`}
          </Text>
        </PressableElement>
      ) : (
        <HighlightedThread isOn={isHighlighted}>
          {depth > 0 && (
            <PressableElement
              label={t('commentItem.fold')}
              hitSlop={10}
              onPress={() => comments.fold(id)}
              style={styles.fold}
            >
              <Ionicons aria-hidden name="remove-circle-outline" size={17} color={palette.blueGray[325]} />
            </PressableElement>
          )}
          <CommentItem comment={comment} depth={depth} maxDepth={maxDepth} />
        </HighlightedThread>
      )}
      {!isFolded && (
        <>
          {next && <CommentThread id={next} depth={depth + 1} maxDepth={maxDepth} path={rest} />}
          {replies.map(
            reply => reply !== next && <CommentThread key={reply} id={reply} depth={depth + 1} maxDepth={maxDepth} />,
          )}
          {hasMore && !next && depth < maxDepth && (
            <LoadMoreReplies
              count={total - replies.length}
              isLoading={isLoading}
              onPress={() => void comments.loadReplies(id)}
            />
          )}
        </>
      )}
      {depth >= maxDepth && replyCount > 0 && (
        <PressableElement
          accessibilityRole="link"
          onPress={() => router.push(`/comments/${id}?root=true` as Href)}
          style={styles.onward}
        >
          <MaterialIcons name="subdirectory-arrow-right" size={16} color={palette.blue[100]} />
          <Text style={styles.onwardText}>{t('comments.continueThread')} →</Text>
        </PressableElement>
      )}
    </View>
  );
}

function HighlightedThread({ isOn, children }: { isOn: boolean; children: ReactNode }) {
  const { onRequestScrollToY } = useCommentsContext();
  const box = useRef<View>(null);
  // An effect event reads the latest scroll callback without making it a dependency, so a new
  // callback doesn't scroll again. The y passed on is a position in the window, not a scroll
  // offset. Without a callback, the highlight only changes the colour.
  const show = useEffectEvent(() => box.current?.measureInWindow((_x, y) => onRequestScrollToY?.(y)));
  // The short wait gives the layout time to settle before measuring. The cleanup cancels it if the
  // highlight ends or the comment unmounts first.
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => show(), 100);
    return () => clearTimeout(timer);
  }, [isOn]);
  // collapsable={false} keeps Android from flattening this View away, which would leave nothing to
  // measure.
  return (
    <View ref={box} collapsable={false}>
      <TransitionView style={[styles.item, isOn && styles.lit]}>{children}</TransitionView>
    </View>
  );
}

/**
 * The background takes 1.5 seconds to change, so the highlight fades both in and out.
 */
const styles = StyleSheet.create({
  reply: { paddingTop: 6 },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -STEP / 2,
    width: 2,
    backgroundColor: palette.blueGray[325],
    opacity: 0.3,
  },
  item: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: 8,
    transitionProperty: 'background-color',
    transitionDuration: '1500ms',
  } as ViewStyle,
  lit: { backgroundColor: palette.pinkAlpha[20] },
  fold: { width: 24, alignItems: 'flex-start', paddingTop: 8 },
  folded: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  quiet: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.blueGray[200] },
  onward: {
    alignSelf: 'flex-start',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 28,
  },
  onwardText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
