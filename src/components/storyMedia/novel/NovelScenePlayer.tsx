/*
 * Plays the scenes of one chapter in order, with voice, dialogue, progress bar and controls
 * stacked on a stage of fixed width. The current index drives everything: taps and the end of a
 * scene change it, and the set of mounted scene layers follows it during render. At either end of
 * the chapter, control passes to the parent through callbacks. Holding a finger down or opening
 * the report dialog pauses the layers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEscapeKey } from '@/components/kit/keyboard/useEscapeKey';
import { useParallax } from '@/components/kit/motion/useParallax';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { palette } from '@/constants/palette';
import { listScenesToKeepMounted } from '@/services/novel/novelScenes';
import type { VisualNovelChapter, VisualNovelScene } from '@/types/message';
import { BlurredPictureBackdrop } from './BlurredPictureBackdrop';
import { PlayStoryBar } from './PlayStoryBar';
import { SceneDialogue } from './SceneDialogue';
import { SceneLayer } from './SceneLayer';
import { ScenePlayerControls } from './ScenePlayerControls';
import { SceneProgressBar } from './SceneProgressBar';
import { NextSceneHint, SceneTapZones } from './SceneTapZones';
import type { VisualNovelProps } from './visualNovelProps';

type Props = VisualNovelProps & {
  chapter: VisualNovelChapter;
  /**
   * Must contain at least one scene. With an empty list the current index would be -1 and the
   * scene lookup would yield undefined.
   */
  scenes: readonly VisualNovelScene[];
  width: number;
  onExit: () => void;
};

export function NovelScenePlayer(props: Props) {
  const { chapter, scenes, width, onExit, onComplete, onNavigateToPrevious, initialSceneIndex = 0 } = props;
  // Without these props the journey bar is hidden and the description button is shown. The
  // dialogue margin only counts while the journey bar is visible; otherwise the dialogue sits at
  // 15.
  const { hideJourneyButton = true, dialogueMargin, showInfoButton = true } = props;
  // While this is true, more scenes can still be added behind the last one.
  const isStreaming = Boolean(chapter.streaming);
  const last = scenes.length - 1;
  // Limits a requested start to the existing scenes: index 7 with 5 scenes starts at 4. It is read
  // only on mounting, so a later change of the prop doesn't move the reader.
  const [current, setCurrent] = useState(() => Math.min(initialSceneIndex, last));
  const [progress, setProgress] = useState(0);
  const [isHeld, setHeld] = useState(false);
  // Media id being reported, which also serves as the open flag of the dialog. It is captured on
  // opening, so it doesn't depend on the scene shown afterwards.
  const [reported, setReported] = useState<string | null>(null);
  // Either the foreground figure or the dialogue can be hidden, never both at once.
  const [hidden, setHidden] = useState<'figure' | 'words' | null>(null);
  const [isDescribed, setDescribed] = useState(false);
  const [mounted, setMounted] = useState<readonly number[]>([current]);
  // Must get the same array back when nothing changes, since any new array sets state during
  // render and would otherwise repeat without end.
  const wanted = listScenesToKeepMounted(mounted, current, scenes.length);
  if (wanted !== mounted) setMounted(wanted);
  const parallax = useParallax();

  // Resets the progress together with the index, so the bar doesn't show the previous scene's
  // progress for the new one.
  function goTo(index: number) {
    setCurrent(index);
    setProgress(0);
  }
  // Serves both a tap and the end of a scene. At the last scene of a streaming chapter it does
  // nothing, so the chapter isn't completed before all its scenes have arrived.
  function next() {
    if (current < last) goTo(current + 1);
    else if (!isStreaming) onComplete();
  }
  // On the first scene it asks the parent for the previous chapter, if the parent has given a
  // callback.
  function back() {
    if (current > 0) goTo(current - 1);
    else onNavigateToPrevious?.();
  }
  // Disabled while the report dialog is open, so that Escape doesn't leave the player from there.
  useEscapeKey(reported === null, onExit);

  const scene = scenes[current]!;
  // The foreground takes precedence as the reported picture. Without either id there is no report
  // action.
  const mediaId = scene._foregroundMediaId ?? scene._backgroundMediaId;
  return (
    <>
      <BlurredPictureBackdrop url={scene.backgroundMediaUrl || scene.foregroundMediaUrl} width={width} />
      <View style={[styles.stage, { width }]}>
        {mounted.map(index => {
          const { ttsChunkUrl } = scenes[index]!;
          return (
            <SceneLayer
              // The key creates a new player when the scene's voice arrives later.
              key={`${index} ${ttsChunkUrl || 'silent'}`}
              scene={scenes[index]!}
              isActive={index === current}
              isPaused={isHeld || reported !== null}
              isStreaming={isStreaming}
              hideForeground={hidden === 'figure'}
              parallax={parallax}
              onProgress={setProgress}
              onFinish={next}
            />
          );
        })}
        <SceneTapZones onBack={back} onNext={next} onHold={setHeld} />
        {hidden === null && (
          <SceneDialogue
            key={current}
            scene={scene}
            showDescriptions={isDescribed}
            bottom={hideJourneyButton ? 15 : (dialogueMargin ?? 15)}
          />
        )}
        {current === 0 && <NextSceneHint />}
        <SceneProgressBar scenes={scenes} current={current} progress={progress} />
        <ScenePlayerControls
          chapter={chapter}
          scene={scene}
          onExit={onExit}
          onReport={mediaId ? () => setReported(mediaId) : undefined}
          isDescribed={isDescribed}
          onDescribe={showInfoButton ? () => setDescribed(!isDescribed) : undefined}
          hidden={hidden}
          onHide={setHidden}
        />
        {!hideJourneyButton && (
          <PlayStoryBar onPress={props.onJourneyPress} onHide={() => props.onHideJourneyButton?.(true)} />
        )}
      </View>
      <AiContentReportModal
        visible={reported !== null}
        mediaId={reported ?? undefined}
        chatId={chapter._chatId}
        choiceId={chapter._messageChoiceId}
        onClose={() => setReported(null)}
      />
    </>
  );
}

/**
 * Clips anything that the layers draw outside the stage.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden', backgroundColor: palette.black },
});
