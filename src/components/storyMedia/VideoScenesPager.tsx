import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { Stepper } from '@/components/message/Stepper';
import { palette } from '@/constants/palette';
import { costOf } from '@/services/message/costs';
import { firstShown, isRendering, sceneUsages, selectScene } from '@/services/message/films';
import type { Message, MessageChoice, VideoScene } from '@/types/message';
import { VideoSceneViewer } from './VideoSceneViewer';

export interface VideoScenesPagerProps {
  message: Message;
  choice: MessageChoice;
}

const NONE: VideoScene[] = [];

/** The scenes that a reply was filmed in, one at a time. */
export function VideoScenesPager({ message, choice }: VideoScenesPagerProps) {
  const { t } = useTranslation();
  const chat = useChat();
  const scenes = choice.videoScenes ?? NONE;
  const count = scenes.length;
  const [shown, setShown] = useState(() => ({ index: firstShown(scenes), count }));
  // A new scene is shown at once; one that has gone leaves its place to the last.
  if (count !== shown.count) {
    setShown({ index: count > shown.count ? count - 1 : Math.min(shown.index, Math.max(0, count - 1)), count });
  }
  const index = Math.min(shown.index, count - 1);
  const scene = scenes[index];
  if (!scene) return null;

  const place = { chat, messageId: message._id, choiceId: choice._id };
  const total = {
    credits: costOf(scenes.flatMap(sceneUsages)).credits,
    isGrowing: scenes.some(isRendering),
  };
  return (
    <View style={styles.pager}>
      <VideoSceneViewer key={scene._id} scene={scene} place={place} total={count > 1 ? total : undefined} />
      {count > 1 && (
        <Stepper
          index={index}
          count={count}
          previousLabel={t('chat.previousScene')}
          nextLabel={t('chat.nextScene')}
          onChange={to => {
            setShown({ index: to, count });
            selectScene(place, scenes[to]!);
          }}
        >
          <Text style={styles.counter}>
            {index + 1}/{count}
          </Text>
        </Stepper>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { width: '100%', marginVertical: 12 },
  counter: { minWidth: 36, textAlign: 'center', color: palette.whiteAlpha[80], fontSize: 14 },
});
