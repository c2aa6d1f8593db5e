/*
 * Shows the open visual novel over the chat, or over the art panel alone in the split layout. The
 * chapter can exist twice, in the `visualNovel` state and in its message, and the more complete
 * copy is passed to the player.
 */
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { ChatMediaFocusScope } from '@/components/kit/modal/ChatMediaFocusScope';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import type { ChatState } from '@/services/chat/chat';
import { useChat, useChatState } from './ChatContext';

/**
 * The player's code is imported on demand; until it arrives the `Suspense` fallback shows nothing.
 */
const VisualNovel = lazyComponent(async () => (await import('@/components/storyMedia/novel/VisualNovel')).VisualNovel);

export function ChatVisualNovel({ besideWidth }: { besideWidth: number }) {
  const { isSplitCapable } = useLayoutContext();
  const { t } = useTranslation();
  const { closeVisualNovel } = useChat();
  const shown = useChatState(state => state.visualNovel);
  // The search returns the stored chapter object itself, so this renders again only when that
  // object is replaced.
  const kept = useChatState(state => keptChapter(state));
  if (!shown) return null;
  // A finished chapter in the message is preferred. While it is streaming it must have more scenes
  // than the opened copy: 3 against 2 uses the message, 2 against 2 keeps the opened copy. If no
  // chapter is found, the opened copy is used too.
  const isBehind = kept && (!kept.streaming || (kept.scenes?.length ?? 0) > (shown.chapter?.scenes?.length ?? 0));
  return (
    <ChatMediaFocusScope
      label={t('visualNovel.visualNovel')}
      style={[styles.layer, isSplitCapable && { right: undefined, width: besideWidth }]}
    >
      <Suspense fallback={null}>
        <VisualNovel
          key={shown.chapter?._id}
          data={isBehind ? kept : shown.chapter}
          loading={shown.loading}
          maxWidth={isSplitCapable ? besideWidth : undefined}
          hideJourneyButton
          onComplete={closeVisualNovel}
        />
      </Suspense>
    </ChatMediaFocusScope>
  );
}

/** Reads the chapter from its message, because a chapter that is still being generated is updated there. */
const keptChapter = ({ visualNovel, messages }: ChatState) =>
  visualNovel?.chapter &&
  messages
    ?.flatMap(({ choices }) => choices.flatMap(({ visualNovels = [] }) => visualNovels))
    .find(({ _id }) => _id === visualNovel.chapter?._id);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: LAYER_Z_INDEXES.player,
    overflow: 'hidden',
    backgroundColor: palette.black,
  },
});
