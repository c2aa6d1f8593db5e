/*
 * Draws one scene of a chapter, with its background, character, notices and voice, and cross-fades
 * it as isActive changes. Inactive layers still render their pictures and create their speech
 * player, which is how they preload, but they show no notices or buttons. The state of the scene
 * flows into the player through useSceneVoice. Progress, the end of the voice and blocked sound
 * come back from it.
 */
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import type { useParallax } from '@/components/kit/motion/useParallax';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { areScenePicturesFinished } from '@/services/novel/novelScenes';
import { createSceneSpeechPlayer, type SceneSpeechState } from '@/services/novel/sceneSpeech';
import type { VisualNovelScene } from '@/types/message';
import { createCrossFadeStyle } from './createCrossFadeStyle';

interface Props {
  scene: VisualNovelScene;
  /** The scene is visible; others only preload. */
  isActive: boolean;
  isPaused: boolean;
  /** The chapter is still being generated. */
  isStreaming: boolean;
  /**
   * Removes the separate character picture and the waiting notice. A foreground picture that
   * stands in for a missing background stays.
   */
  hideForeground: boolean;
  parallax: ReturnType<typeof useParallax>;
  onProgress: (percent: number) => void;
  onFinish: () => void;
}

const FADE_MS = 450;

export function SceneLayer({ scene, isActive, isPaused, isStreaming, hideForeground, parallax, ...voice }: Props) {
  // Rebuilt on every render, so useSceneVoice depends on the single fields and not on this object.
  const standing = { url: scene.ttsChunkUrl, isActive, isPaused, isPictured: areScenePicturesFinished(scene) };
  const { isBlocked, unblock } = useSceneVoice(standing, voice);
  const { backgroundMediaUrl, foregroundMediaUrl } = scene;
  // Without a background, the foreground picture fills its place and is aligned to the top.
  const place = backgroundMediaUrl || foregroundMediaUrl;
  // Set only if both pictures exist. With a foreground alone, place already shows it and figure
  // stays undefined, so the same picture isn't drawn twice.
  const figure = backgroundMediaUrl && foregroundMediaUrl;
  // Only the active layer gives its pictures an alt text, so that screen readers don't meet the
  // preloaded scenes.
  return (
    <TransitionView style={[StyleSheet.absoluteFill, styles.layer, createCrossFadeStyle(isActive, FADE_MS)]}>
      {place && (
        <TransitionView style={[StyleSheet.absoluteFill, parallax.bgParallaxStyle]}>
          <Picture
            source={place}
            alt={isActive ? 'Visual novel scene background' : undefined}
            contentFit="cover"
            contentPosition={backgroundMediaUrl ? 'center' : 'top'}
            style={StyleSheet.absoluteFill}
          />
        </TransitionView>
      )}
      {figure && !hideForeground && (
        <TransitionView style={[StyleSheet.absoluteFill, parallax.fgParallaxStyle]}>
          <Picture
            source={figure}
            alt={isActive ? 'Visual novel scene character' : undefined}
            contentFit="cover"
            contentPosition="top"
            transition={250}
            style={StyleSheet.absoluteFill}
          />
        </TransitionView>
      )}
      {isActive && !hideForeground && <PendingMedia scene={scene} isStreaming={isStreaming} />}
      {isActive && <Failures scene={scene} />}
      {isActive && isBlocked && <PlayButton onPress={unblock} />}
    </TransitionView>
  );
}

/**
 * Ties a speech player to the life of the URL. One effect creates and releases it, a second one
 * tells it about each change of state, and the store subscription renders again when blocking
 * changes.
 */
function useSceneVoice(standing: SceneSpeechState, on: Pick<Props, 'onProgress' | 'onFinish'>) {
  // The player outlives many renders. Effect events let it reach the latest callbacks without
  // making them dependencies, which would rebuild the player whenever the parent passes new
  // functions.
  const progress = useEffectEvent(on.onProgress);
  const finish = useEffectEvent(on.onFinish);
  // Kept in state and not in a ref, because setting it has to cause the render in which the second
  // effect and the subscription pick up the new player.
  const [voice, setVoice] = useState<ReturnType<typeof createSceneSpeechPlayer> | null>(null);
  const { url, isActive, isPaused, isPictured } = standing;
  useEffect(() => {
    if (!url) return;
    const made = createSceneSpeechPlayer({ onProgress: percent => progress(percent), onFinish: () => finish() });
    setVoice(made);
    // Runs before the effect for another URL and on unmounting, so an old player doesn't outlive
    // its scene. The function is passed without its object and must therefore work without `this`,
    // as must subscribe and isBlocked below.
    return made.release;
  }, [url]);
  // Whatever show returns becomes the cleanup of this effect, so it has to return either nothing
  // or a function.
  useEffect(() => voice?.show({ url, isActive, isPaused, isPictured }), [voice, url, isActive, isPaused, isPictured]);
  const isBlocked = useSyncExternalStore(voice?.subscribe ?? nothing, voice?.isBlocked ?? never, never);
  return { isBlocked, unblock: () => voice?.unblock() };
}

const nothing = () => () => {};
const never = () => false;

function PendingMedia({ scene, isStreaming }: { scene: VisualNovelScene; isStreaming: boolean }) {
  const { t } = useTranslation();
  const { backgroundMediaUrl, foregroundMediaUrl, content } = scene;
  // Waiting is announced only while the chapter is streaming and pictures are outstanding. Once
  // the foreground has arrived, there is enough to look at and the notice goes, even if the
  // background is still missing.
  if (!isStreaming || areScenePicturesFinished(scene) || foregroundMediaUrl) return null;
  // Over a background, a small spinner is enough. On the empty black layer, a large one comes with
  // a text, which depends on whether the scene already has its words.
  return (
    <View style={styles.waiting}>
      <Spinner size={backgroundMediaUrl ? 'small' : 'large'} />
      {!backgroundMediaUrl && (
        <Text role="status" style={styles.text}>
          {content ? t('visualNovel.loadingMedia') : `${t('visualNovel.loading')}...`}
        </Text>
      )}
    </View>
  );
}

/**
 * One error is enough to show the panel, and each picture that failed gets its own line.
 */
function Failures({ scene: { backgroundMediaError, foregroundMediaError } }: { scene: VisualNovelScene }) {
  const { t } = useTranslation();
  if (!backgroundMediaError && !foregroundMediaError) return null;
  return (
    <View role="alert" style={styles.failure}>
      <Text style={styles.failureTitle}>{t('visualNovel.mediaGenerationError')}</Text>
      {backgroundMediaError && (
        <Text style={styles.text}>{`${t('visualNovel.background')}: ${backgroundMediaError}`}</Text>
      )}
      {foregroundMediaError && (
        <Text style={styles.text}>{`${t('visualNovel.foreground')}: ${foregroundMediaError}`}</Text>
      )}
    </View>
  );
}

/** Browsers block sound until the user has interacted with the page. */
function PlayButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return <PillButton label={t('visualNovel.playVoices')} onPress={onPress} style={styles.play} />;
}

/**
 * The waiting notice, the failures and the play button all start at 40% of the height. The zIndex
 * of play keeps the button on top if it coincides with one of the others.
 */
const styles = StyleSheet.create({
  layer: { overflow: 'hidden', backgroundColor: palette.black },
  waiting: {
    position: 'absolute',
    top: '40%',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    borderRadius: 12,
    backgroundColor: palette.blackAlpha[60],
  },
  text: { ...TEXT_SIZES[14], color: palette.white, textAlign: 'center' },
  failure: {
    position: 'absolute',
    top: '40%',
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: 4,
    padding: 14,
    backgroundColor: 'rgba(96,12,20,0.9)',
  },
  failureTitle: { ...TEXT_SIZES[15], color: palette.white, fontWeight: 'bold' },
  play: { position: 'absolute', top: '40%', alignSelf: 'center', zIndex: 2 },
});
