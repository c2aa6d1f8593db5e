/*
 * Draws the layers behind the persona screen: the blurred story cover, the scene that slowly zooms
 * out, the persona's portrait or looping video, and dark gradients on which text stays readable.
 * Later layers cover earlier ones, so their order matters. The portrait stands beside the content
 * in a wide arrangement, upright in the centre on a tablet and across the full width on a phone. A
 * simpler export shows just the blurred, darkened scene.
 */
import noCover from '@assets/vesk/defaultCover.png';
import { StyleSheet, View } from 'react-native';
import { BlurredPicture } from '@/components/kit/look/BlurredPicture';
import { createFadedRowEndsStyle } from '@/components/kit/look/createFadedRowEndsStyle';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DEFAULT_PROFILE_PHOTO } from '@/constants/links';
import { gradientStyle, radialGradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { getCharacterIntroduction } from './personaRules';

interface Props {
  persona: Character;
  story: Storyline | undefined;
  isWide: boolean;
}

export function PersonaBackdrop({ persona, story, isWide }: Props) {
  // `isTablet` describes the window, while the prop `isWide` chooses the arrangement. The styles
  // below check `isWide` first.
  const { isWideLayout: isTablet, windowWidth, windowHeight } = useLayoutContext();
  const scene = getSceneUrl(story);
  // With neither a picture nor a video the whole portrait layer is left out, and the foot gradient
  // becomes the one for plain text.
  const hasPortrait = Boolean(persona.cover?.url || persona.videoCover?.url);
  // On a phone the portrait keeps its aspect ratio, because cropping the sides would cut off the hands.
  const height = isTablet
    ? PORTRAIT_HEIGHT_SHARE * windowHeight
    : Math.min(windowWidth / PORTRAIT, PORTRAIT_HEIGHT_SHARE * windowHeight);
  return (
    <View aria-hidden style={[styles.backdrop, { backgroundColor: story?.cover?.tone }]}>
      {/* The blurred cover is visible until the scene has loaded. */}
      <BlurredPicture source={coverCardUrl(story?.cover)} />
      {scene && (
        <TransitionView style={[StyleSheet.absoluteFill, ZOOM_OUT_ANIMATION]}>
          <Picture
            source={scene}
            contentFit="cover"
            contentPosition={isWide ? 'top center' : 'center'}
            transition={400}
            style={StyleSheet.absoluteFill}
          />
        </TransitionView>
      )}
      {hasPortrait && (
        <>
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
          <View style={isWide ? StyleSheet.absoluteFill : [styles.portrait, { height }]}>
            {/* A blurred copy around the portrait hides its hard edges. */}
            {isTablet && <BlurredPicture source={persona.cover?.url} style={styles.glow} />}
            <View style={isWide ? styles.beside : isTablet ? styles.upright : StyleSheet.absoluteFill}>
              <Portrait key={persona._id} persona={persona} />
            </View>
            {isTablet && <View style={[StyleSheet.absoluteFill, isWide ? styles.faceBeside : styles.faceAbove]} />}
          </View>
        </>
      )}
      {isWide ? (
        <View style={[StyleSheet.absoluteFill, styles.towardsColumn]} />
      ) : (
        <>
          <View style={styles.top} />
          <View
            style={[
              styles.foot,
              !hasPortrait || getCharacterIntroduction(persona) === ''
                ? styles.behindWords
                : isTablet
                  ? styles.belowFace
                  : duskUpTo(windowHeight, height),
            ]}
          />
        </>
      )}
    </View>
  );
}

/**
 * The scene starts 8% larger and settles at its exact size, so its edges never show inside the
 * backdrop, which clips the surplus.
 */
const ZOOM_OUT_ANIMATION = createKeyframeAnimationStyle({
  frames: { from: { transform: [{ scale: 1.08 }] }, to: { transform: [{ scale: 1 }] } },
  duration: 6000,
});

/**
 * A video takes precedence over a still picture. The parent uses the persona's id as the key, so
 * another persona gets a new component instead of the old one with changed sources.
 */
function Portrait({ persona: { cover, videoCover, videoCoverThumbnail } }: Pick<Props, 'persona'>) {
  // The default photo matters for a persona that has a video but no cover: it is the last choice
  // for the poster.
  const still = cover?.url ?? DEFAULT_PROFILE_PHOTO;
  if (videoCover?.url) {
    // `||` also skips an empty address, which `??` would accept as a poster.
    const poster = videoCover.thumbnailUrl || videoCoverThumbnail?.url || still;
    return <LoopingVideoCover videoUrl={videoCover.url} coverImage={poster} />;
  }
  return (
    <Picture
      source={still}
      contentFit="cover"
      contentPosition="top center"
      transition={250}
      style={StyleSheet.absoluteFill}
    />
  );
}

export const BlurredSceneBackground = ({ story }: Pick<Props, 'story'>) => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    <BlurredPicture source={getSceneUrl(story)} />
    <View style={[StyleSheet.absoluteFill, styles.dusk]} />
  </View>
);

/**
 * Takes the first background in the story's media that has an address and is not a video, then the
 * cover, then the bundled picture. Without a story the result is undefined, and the backdrop
 * leaves the scene out.
 */
const getSceneUrl = (story: Storyline | undefined) =>
  story &&
  (story.media?.find(({ compositionType, type, url }) => compositionType === 'background' && type !== 'video' && url)
    ?.url ??
    story.cover?.url ??
    noCover);

/**
 * Bare channel values, so that the same colour can be put into `rgb()` and, with varying opacity,
 * into `rgba()`.
 */
const NIGHT = '16,8,34';
/**
 * Width divided by height, so a phone's portrait height is the window width divided by this.
 */
const PORTRAIT = 3 / 4;
/**
 * Limits the portrait in low windows. In a phone window of 390 by 844 the height is the smaller of
 * 520 and 658, so the full 3:4 picture fits.
 */
const PORTRAIT_HEIGHT_SHARE = 0.78;

/** The text has the same height in every window, so the gradient starts at a fixed distance from the bottom. */
function duskUpTo(window: number, portrait: number) {
  // The height of the gradient, measured up from the bottom of the window: 510, or 68% of a window
  // lower than 750.
  const reach = Math.min(510, 0.68 * window);
  // The distance from the top of the gradient to where it turns opaque, meant to meet the
  // portrait's lower edge but kept between 130 and 186. With a window of 844 and a portrait of
  // 520, the gradient starts at 334 and is opaque 186 further down, exactly at 520. With 667 and
  // 500 the distance would be about 287, so the limit of 186 makes it opaque above the edge.
  const end = Math.min(186, Math.max(130, portrait - (window - reach)));
  const shade = gradientStyle(
    'to bottom',
    `rgba(${NIGHT},0) 0`,
    `rgba(${NIGHT},0.25) ${0.3 * end}px`,
    `rgba(${NIGHT},0.72) ${0.62 * end}px`,
    `rgb(${NIGHT}) ${end}px`,
  );
  // `foot` pins the view to the bottom, so the height alone determines where the gradient starts.
  return { height: reach, ...shade };
}

/**
 * The portrait's edges are faded by a mask in `upright` and `beside`; the latter dissolves the
 * last 120 pixels on the right. The radial gradients stay clear up to half their radius and darken
 * outwards, which keeps the face bright. Both percentage-based foot gradients end in the opaque
 * night colour, so the picture is fully hidden in their lower part.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  portrait: { position: 'absolute', top: 0, left: 0, right: 0 },
  upright: {
    height: '100%',
    aspectRatio: 3 / 5,
    maxWidth: '100%',
    alignSelf: 'center',
    ...createFadedRowEndsStyle(88),
  },
  beside: {
    height: '100%',
    aspectRatio: 3 / 5,
    maxWidth: '100%',
    alignSelf: 'flex-start',
    ...webStyle({ maskImage: 'linear-gradient(to right, black calc(100% - 120px), transparent)' }),
  },
  glow: { opacity: 0.85 },
  faceBeside: radialGradientStyle('60% 66% at 40% 40%', `rgba(${NIGHT},0) 50%`, `rgba(${NIGHT},0.72)`),
  faceAbove: radialGradientStyle('52% 72% at 50% 44%', `rgba(${NIGHT},0) 50%`, `rgba(${NIGHT},0.72)`),
  veil: { backgroundColor: `rgba(${NIGHT},0.45)` },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 140,
    ...gradientStyle('to bottom', `rgba(${NIGHT},0.75)`, `rgba(${NIGHT},0)`),
  },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
  },
  belowFace: {
    height: 560,
    maxHeight: '66%',
    ...gradientStyle(
      'to bottom',
      `rgba(${NIGHT},0) 0%`,
      `rgba(${NIGHT},0.3) 13%`,
      `rgba(${NIGHT},0.68) 25%`,
      `rgba(${NIGHT},0.85) 37%`,
      `rgb(${NIGHT}) 53%`,
    ),
  },
  behindWords: {
    height: '72%',
    ...gradientStyle(
      'to bottom',
      `rgba(${NIGHT},0) 0%`,
      `rgba(${NIGHT},0.5) 22%`,
      `rgba(${NIGHT},0.8) 40%`,
      `rgb(${NIGHT}) 68%`,
    ),
  },
  towardsColumn: gradientStyle('to right', `rgba(${NIGHT},0) 75%`, `rgba(${NIGHT},0.8) 100%`),
  dusk: gradientStyle('to bottom', `rgba(${NIGHT},0.72)`, `rgba(${NIGHT},0.9)`),
});
