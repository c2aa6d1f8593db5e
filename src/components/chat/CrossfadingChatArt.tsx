import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { BlurredPicture } from '@/components/kit/look/BlurredPicture';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useParallax } from '@/components/kit/motion/useParallax';
import { Picture } from '@/components/kit/Picture';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { webStyle } from '@/helpers/look/webStyle';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { useAppSelector } from '@/redux/store';
import type { MediaRef } from '@/types/common';
import {
  type CharacterPlacementOptions,
  fitPictureToSubject,
  fitWholePicture,
  type PictureAnalysis,
  placeCharacterInPanel,
  type VisibleWindowArea,
} from './artFraming';
import type { ChatArt } from './chatArt';
import { usePictureAnalysis, usePreloadedChatArt } from './usePreloadedChatArt';

const FADE_MS = 400;
/**
 * Time after which the previous art is removed. It is longer than the fade, because decoding large pictures takes time.
 */
const TIMEOUT_MS = 1500;

const nameOf = ({ foreground, background }: ChatArt) => `${background?.url} ${foreground?.url}`;

interface Props extends ChatArt {
  /** Shows the art blurred, for use behind text. */
  isSoft?: boolean;
  /** The visible part of the window; by default the whole window. */
  framing?: VisibleWindowArea;
  isBeside?: boolean;
}

/**
 * The current art, drawn over the previous art until it has fully faded in, so that no dark frame appears between them.
 */
export function CrossfadingChatArt({ isSoft, framing, isBeside, ...art }: Props) {
  const loaded = usePreloadedChatArt(art);
  const [shown, setShown] = useState<readonly ChatArt[]>([loaded]);
  const last = shown.at(-1)!;
  const isNew = nameOf(loaded) !== nameOf(last);
  if (isNew) setShown(nameOf(last) === nameOf({}) ? [loaded] : [last, loaded]);
  useEffect(() => {
    if (shown.length < 2) return;
    const timer = setTimeout(() => setShown(shown.slice(-1)), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown.map((one, i) => (
    <TransitionView key={nameOf(one)} style={[StyleSheet.absoluteFill, i > 0 && COMING]}>
      <Scene {...one} isSoft={isSoft} framing={framing} isBeside={isBeside} />
    </TransitionView>
  ));
}

const COMING = createKeyframeAnimationStyle({
  frames: { from: { opacity: 0 }, to: { opacity: 1 } },
  duration: FADE_MS,
});

function Scene({ foreground, background, isSoft, framing, isBeside }: Props) {
  const opacity = useAppSelector(({ setting }) => setting.chat.backgroundOpacity ?? 1);
  const { bgParallaxStyle, fgParallaxStyle } = useParallax();
  const [scene, figure] = [usePictureAnalysis(background), usePictureAnalysis(foreground)];
  const isFigure = Boolean(figure?.figure);
  const isVideo = foreground?.type === 'video' && foreground.url;
  return (
    <View style={styles.scene}>
      {!isVideo && (
        <TransitionView style={framed(scene, framing, { isBehind: isFigure, side: scene?.sides?.above })}>
          <TransitionView style={[StyleSheet.absoluteFill, bgParallaxStyle]}>
            <Layer media={background} opacity={opacity} isSoft={isSoft} light={scene?.light} />
          </TransitionView>
        </TransitionView>
      )}
      <TransitionView
        style={isBeside ? placeBesideScene(figure, scene) : framed(figure, framing, { side: scene?.sides?.above })}
      >
        <TransitionView style={[StyleSheet.absoluteFill, fgParallaxStyle]}>
          <Layer
            media={foreground}
            opacity={opacity}
            isSoft={isSoft}
            light={figure?.light}
            isFigure={isFigure}
            tint={scene?.tint}
            isWhole={isBeside && isFigure}
          />
        </TransitionView>
      </TransitionView>
    </View>
  );
}

const USUAL_ART_PROPORTIONS: PictureAnalysis = { width: 9, height: 16 };

function framed(
  sight: PictureAnalysis | null | undefined,
  framing?: VisibleWindowArea,
  staging?: CharacterPlacementOptions,
): ViewStyle[] {
  if (!framing) return [styles.scene];
  // Until its size is known the picture stays hidden, because it would jump to its final position.
  if (sight === undefined) return [styles.scene, styles.unseen];
  const { scale, x, y } = fitPictureToSubject(sight ?? USUAL_ART_PROPORTIONS, framing, staging);
  const transform = [{ translateX: x }, { translateY: y }, { scale }];
  return [styles.camera, fitWholePicture(sight ?? USUAL_ART_PROPORTIONS, framing), { transform }];
}

function placeBesideScene(
  figure: PictureAnalysis | null | undefined,
  scene: PictureAnalysis | null | undefined,
): ViewStyle[] {
  if (figure === undefined || scene === undefined) return [styles.scene, styles.unseen];
  if (!figure?.figure) return [styles.scene];
  const { scale, x } = placeCharacterInPanel(figure, scene?.sides?.beside);
  return [styles.scene, styles.standing, { transform: [{ translateX: `${100 * x}%` }, { scale }] }];
}

const litBy = (light: number) =>
  webStyle({ filter: `brightness(${Math.min(2, Math.max(1, 0.7 / light)).toFixed(2)}) saturate(1.2)` });

const SHADOW = webStyle({ filter: 'drop-shadow(-10px 8px 16px rgba(0,0,0,0.35))' });

const IN_LIGHT = { mixBlendMode: 'multiply' } as const;

interface LayerProps {
  media?: MediaRef;
  opacity: number;
  isSoft?: Props['isSoft'];
  light?: number;
  /** A character with a transparent background, drawn in front of a scene. */
  isFigure?: boolean;
  /** The scene's light colour, applied to the character so that both match. */
  tint?: string;
  /** The whole character is visible and stands on the lower edge. */
  isWhole?: boolean;
}

function Layer({ media, opacity, isSoft, light = 1, isFigure, tint, isWhole }: LayerProps) {
  // The light is drawn only after the character has loaded, because without the character it is a white shape.
  const [isThere, setThere] = useState(false);
  if (!media?.url) return null;
  if (isSoft) {
    const still = media.type === 'video' ? videoPosterUrl(media) : media.url;
    return <BlurredPicture source={still} style={{ opacity, ...litBy(light) }} />;
  }
  const style = [isWhole ? styles.whole : StyleSheet.absoluteFill, { opacity }, isFigure && SHADOW];
  const fit = isWhole
    ? ({ contentFit: 'contain', contentPosition: 'bottom' } as const)
    : ({ contentFit: 'cover' } as const);
  if (media.type !== 'video')
    return (
      <>
        <Picture source={media.url} {...fit} onLoad={() => setThere(true)} style={style} />
        {isFigure && tint && isThere && (
          <Picture source={media.url} {...fit} tintColor={tint} style={[style[0], { opacity }, IN_LIGHT]} />
        )}
      </>
    );
  return <LoopingVideoCover videoUrl={media.url} coverImage={videoPosterUrl(media)} ignoreLowData style={style} />;
}

const styles = StyleSheet.create({
  scene: StyleSheet.absoluteFill,
  unseen: { opacity: 0 },
  standing: { transformOrigin: 'bottom' },
  whole: { position: 'absolute', top: 0, right: '3%', bottom: 0, left: '3%' },
  camera: { position: 'absolute', transitionProperty: 'transform', transitionDuration: 500 } as ViewStyle,
});
