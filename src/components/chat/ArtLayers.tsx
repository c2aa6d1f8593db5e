/*
 * Draws the chat's art as two full-size layers, each moved by its own parallax style. The art
 * first passes through the loading hook, and what that returns is drawn. Each layer then picks its
 * form: a blurred still, a picture or a looping film.
 */
import { StyleSheet } from 'react-native';
import { SoftPicture } from '@/components/kit/look/SoftPicture';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useParallax } from '@/components/kit/motion/useParallax';
import { Picture } from '@/components/kit/Picture';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import { useAppSelector } from '@/redux/store';
import type { MediaRef } from '@/types/common';
import type { Art } from './chatArt';
import { useLoadedArt } from './useLoadedArt';

const FADE_MS = 300;

/** A scene and whoever stands before it, which shift against each other. A film hides the scene behind it. */
export function ArtLayers({ isSoft, ...art }: Art & { isSoft?: boolean }) {
  const { foreground, background } = useLoadedArt(art);
  // Falls back to 1 only when unset, so a chosen opacity of 0 is kept.
  const opacity = useAppSelector(({ setting }) => setting.chat.backgroundOpacity ?? 1);
  const { bgParallaxStyle, fgParallaxStyle } = useParallax();
  // A video without a URL doesn't count: its layer draws nothing, and the scene must still show.
  const isFilm = foreground?.type === 'video' && foreground.url;
  return (
    <>
      {!isFilm && (
        <TransitionView style={[StyleSheet.absoluteFill, bgParallaxStyle]}>
          <Layer media={background} opacity={opacity} isSoft={isSoft} />
        </TransitionView>
      )}
      <TransitionView style={[StyleSheet.absoluteFill, fgParallaxStyle]}>
        <Layer media={foreground} opacity={opacity} isSoft={isSoft} />
      </TransitionView>
    </>
  );
}

/**
 * Softness is checked before the media type, so a soft film is never played.
 */
function Layer({ media, opacity, isSoft }: { media?: MediaRef; opacity: number; isSoft?: boolean }) {
  if (!media?.url) return null;
  if (isSoft) {
    // A film is represented by its poster, since the soft version is made from a still picture.
    const still = media.type === 'video' ? videoPosterUrl(media) : media.url;
    return <SoftPicture source={still} style={{ opacity }} />;
  }
  const style = [StyleSheet.absoluteFill, { opacity }];
  if (media.type !== 'video') {
    // The one before stays until this one can be seen: large pictures take a moment after they have come.
    return <Picture source={media.url} contentFit="cover" transition={FADE_MS} style={style} />;
  }
  return <LoopingVideoCover videoUrl={media.url} coverImage={videoPosterUrl(media)} ignoreLowData style={style} />;
}
