/*
 * Pages through the video scenes of a reply that aren't deleted and shows one of them in a viewer.
 * The selection is kept together with the scene count for which it was made, so a changed count
 * reveals that scenes were added or removed and moves the selection during render. Choosing a
 * scene with the buttons also saves it, whereas automatic moves only change local state.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import {
  findInitialVideoScene,
  isVideoSceneRendering,
  listVideoSceneUsageRecords,
  saveSelectedVideoScene,
} from '@/services/message/media/videoScenes';
import { sumUsageCosts } from '@/services/message/messageCosts';
import type { Message, MessageChoice, VideoScene } from '@/types/message';
import { PreviousNextMediaButtons } from './PreviousNextMediaButtons';
import { VideoSceneViewer } from './VideoSceneViewer';

interface VideoScenesPagerProps {
  message: Message;
  choice: MessageChoice;
  fillContainer?: boolean;
  /** Shown until a video starts. */
  still?: ReactNode;
}

/**
 * Shared empty list for a choice without video scenes.
 */
const NONE: VideoScene[] = [];

export function VideoScenesPager({ message, choice, fillContainer = false, still }: VideoScenesPagerProps) {
  const { t } = useTranslation();
  const chat = useChat();
  // Deleted scenes are dropped first, so indexes, count and total refer to the remaining ones.
  const scenes = choice.videoScenes?.filter(one => !one.deleted) ?? NONE;
  const count = scenes.length;
  const [shown, setShown] = useState(() => ({ index: findInitialVideoScene(scenes), count }));
  // Selects a new scene when it arrives, and the last one if the selected one is removed.
  if (count !== shown.count) {
    // Storing the new count ends the adjustment after one extra render. Going from 2 to 3 scenes
    // selects index 2; going back to 2 gives min(2, 1) = 1. The lower limit of 0 applies when no
    // scene is left.
    setShown({ index: count > shown.count ? count - 1 : Math.min(shown.index, Math.max(0, count - 1)), count });
  }
  // Keeps the index in range in the render that still has the old selection. Without scenes it
  // becomes -1, so the lookup finds nothing and the pager renders null.
  const index = Math.min(shown.index, count - 1);
  const scene = scenes[index];
  if (!scene) return null;

  const place = { chat, messageId: message._id, choiceId: choice._id };
  const total = {
    credits: sumUsageCosts(scenes.flatMap(listVideoSceneUsageRecords)).credits,
    isGrowing: scenes.some(isVideoSceneRendering),
  };
  return (
    <View style={fillContainer ? StyleSheet.absoluteFill : styles.pager}>
      <VideoSceneViewer
        key={scene._id}
        scene={scene}
        siblings={scenes}
        place={place}
        total={count > 1 ? total : undefined}
        fillContainer={fillContainer}
        still={still}
      />
      {count > 1 && (
        <PreviousNextMediaButtons
          index={index}
          count={count}
          previousLabel={t('chat.previousScene')}
          nextLabel={t('chat.nextScene')}
          onChange={to => {
            // Stores the current count too, so that the choice isn't mistaken for an added or
            // removed scene.
            setShown({ index: to, count });
            saveSelectedVideoScene(place, scenes[to]!);
          }}
          isFloating={fillContainer}
          style={styles.scenes}
          text={`${index + 1} / ${count}`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { width: '100%', marginVertical: 12 },
  scenes: { top: 12, left: 12 },
});
