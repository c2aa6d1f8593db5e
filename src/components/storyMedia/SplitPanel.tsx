/*
 * Fills a panel with the media of one message, as art, paged pictures, a manga page or video
 * scenes. The running job and the mode stored in splitDisplayModes both go into
 * chooseMediaDisplayMode, and the resulting `mode` decides what is mounted. In 'lightnovel' mode
 * usePictureIndex picks one entry of the list, which replaces the art and brings its own buttons.
 * The layers overlap, so their order in the JSX matters: later ones lie on top.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChatState } from '@/components/chat/ChatContext';
import { CrossfadingChatArt } from '@/components/chat/CrossfadingChatArt';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import type { ReplyMediaInProgress } from '@/services/chat/chat';
import { selectedChoice } from '@/services/chat/messages/messages';
import {
  chooseMediaDisplayMode,
  DISPLAY_MODE_OF_MEDIA_KIND,
  isPending,
  listFullPanelPictures,
  listLightNovelPictures,
} from '@/services/message/media/replyMedia';
import type { MediaSnapshot, Message, MessageChoice } from '@/types/message';
import { MangaSceneViewer } from './MangaSceneViewer';
import { PreviousNextMediaButtons } from './PreviousNextMediaButtons';
import { ReplyPictureActions } from './ReplyPictureActions';
import { useMessageWithShownMedia, useReplyForegroundAndBackgroundPictures } from './useMessageWithShownMedia';
import { VideoScenesPager } from './VideoScenesPager';

export function SplitPanel() {
  const { t } = useTranslation();
  const job = useChatState(({ generatingImage }) => generatingImage);
  const message = useMessageWithShownMedia(job?.choiceId);
  const choice = selectedChoice(message);
  const chosen = useAppSelector(({ chat }) => message && chat.splitDisplayModes[message._id]);
  // A job counts only if it belongs to the choice on show. Without this check, work on another
  // reply would change the mode here and put its status over the wrong picture.
  const making = job && job.choiceId === choice?._id ? job : null;
  // While something is being made, the display mode of its kind goes in as the third argument.
  // Without a choice there is nothing to weigh, and the mode is 'default'.
  const mode = choice
    ? chooseMediaDisplayMode(choice, chosen, making ? DISPLAY_MODE_OF_MEDIA_KIND[making.type] : undefined)
    : 'default';
  const art = useReplyForegroundAndBackgroundPictures(choice);
  // The other modes get the empty list, which leaves `picture` undefined and so turns off the
  // picture buttons and the pager.
  const pictures = mode === 'lightnovel' && choice ? listFullPanelPictures(choice) : NONE;
  const [index, setIndex] = usePictureIndex(pictures);
  const picture = pictures[index];
  // One hidden picture, foreground or background, is enough for the badge, but only in 'default'
  // mode, where this art is the main content.
  const isRevealed = mode === 'default' && Boolean(art.foreground?.hidden || art.background?.hidden);
  // Covers pictures that are pending with no matching job in the chat state. `making` is tested
  // first, so a job's own status is never replaced by the fixed text. The `!` holds because
  // Boolean(choice) has been checked before it.
  const isAwaited = !making && Boolean(choice) && listLightNovelPictures(choice!, false).some(isPending);
  // A manga job does not raise the veil, since Comic hands its progress to MangaSceneViewer. A
  // regenerating picture does so only while it is the one on show.
  const isBusy = making?.type === 'light-novel' || isAwaited || Boolean(picture?._isRegenerating);
  // The veil comes before the picture buttons and lets touches through, so the user can still page
  // while one picture is being made.
  return (
    <View style={styles.panel}>
      <View role="img" aria-label={picture?.description} aria-hidden={!picture} style={styles.art}>
        {picture ? <CrossfadingChatArt foreground={picture} /> : <CrossfadingChatArt {...art} isBeside />}
      </View>
      <UnlockedMediaBadge visible={isRevealed} />
      {isBusy && <Veil status={isAwaited ? 'Generating...' : making?.status} />}
      {picture && message && choice && (
        <>
          <ReplyPictureActions key={picture._id} media={picture} message={message} choiceId={choice._id} />
          {pictures.length > 1 && (
            <PreviousNextMediaButtons
              index={index}
              count={pictures.length}
              previousLabel={t('chat.previousImage')}
              nextLabel={t('chat.nextImage')}
              onChange={setIndex}
              isFloating
              style={styles.pager}
              text={`${index + 1} / ${pictures.length}`}
            />
          )}
        </>
      )}
      {message && choice && mode === 'manga' && <Comic message={message} choice={choice} making={making} />}
      {message && choice && mode === 'video' && (
        <View style={styles.film}>
          <VideoScenesPager
            key={choice._id}
            message={message}
            choice={choice}
            fillContainer
            // Shows the scene until the video starts, because the video's first frame may look different.
            still={<CrossfadingChatArt {...art} isBeside />}
          />
        </View>
      )}
    </View>
  );
}

/**
 * A count of 0 passes through usePictureIndex too: on a later switch to a list of 3 pictures, the
 * count grows and the last one is selected.
 */
const NONE: MediaSnapshot[] = [];
/** Selects a new picture when it arrives, and the last one if the selected one is removed. */
function usePictureIndex(pictures: readonly MediaSnapshot[]) {
  const count = pictures.length;
  // The count is stored beside the index, so that the next render can tell whether the list has
  // grown or shrunk.
  const [shown, setShown] = useState({ index: 0, count });
  // Setting state during render makes React render again at once, before the children see the old
  // index. The comparison ends the loop, as the new state holds the current count. From 3 to 4
  // pictures the index becomes 3. A swap that keeps the count goes unnoticed and leaves the index
  // alone.
  if (shown.count !== count) setShown({ index: count > shown.count ? count - 1 : shown.index, count });
  // Clamping happens on reading: with index 3 stored and 3 pictures left, min(3, 2) gives 2. For
  // an empty list, max(0, -1) gives 0, and the lookup yields undefined.
  return [Math.max(0, Math.min(shown.index, count - 1)), (index: number) => setShown({ index, count })] as const;
}

interface ComicProps {
  message: Message;
  choice: MessageChoice;
  making: ReplyMediaInProgress | null;
}

/**
 * Wraps the manga viewer in a vertical scroll view. The safe area insets pad the content and not
 * the frame, so the page can scroll beneath the system bars while its ends stay clear of them.
 */
function Comic({ message, choice, making }: ComicProps) {
  const { top, bottom } = useSafeAreaInsets();
  // The key mounts a new scroll view for another choice, so the scroll position of the previous
  // one is not carried over.
  return (
    <ScrollView
      key={choice._id}
      style={styles.sheet}
      contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}
      showsVerticalScrollIndicator={false}
    >
      <MangaSceneViewer
        message={message}
        choice={choice}
        isGenerating={making?.type === 'manga'}
        status={making?.status ?? null}
        fillContainer
      />
    </ScrollView>
  );
}

/**
 * Dims the panel behind a spinner. The polite live region lets screen readers announce a changed
 * status without interrupting; with a null or empty status the spinner stands alone.
 */
function Veil({ status }: { status?: string | null }) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.veil}>
      <Spinner size="large" />
      {Boolean(status) && <Text style={styles.status}>{status}</Text>}
    </View>
  );
}

/**
 * Takes no touches, so it does not block what lies under it.
 */
export function UnlockedMediaBadge({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <View style={styles.badge}>
      <Ionicons name="lock-open" size={12} color={palette.orange[300]} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, overflow: 'hidden' },
  art: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  sheet: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
  film: { ...StyleSheet.absoluteFill, backgroundColor: palette.black },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: palette.blackAlpha[55],
    pointerEvents: 'none',
  },
  status: { ...TEXT_SIZES[14], color: palette.white, textAlign: 'center' },
  pager: { bottom: 16, alignSelf: 'center' },
  badge: {
    position: 'absolute',
    top: 12,
    left: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.orange[300],
    backgroundColor: palette.blackAlpha[55],
    pointerEvents: 'none',
  },
});
