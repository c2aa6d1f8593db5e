import noCover from '@assets/vesk/defaultCover.png';
import { StyleSheet, View } from 'react-native';
import { fadedEnds } from '@/components/kit/look/fadedEnds';
import { SoftPicture } from '@/components/kit/look/SoftPicture';
import { motion } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DEFAULT_PROFILE_PHOTO } from '@/constants/links';
import { glowStyle, gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { introductionOf } from './personaRules';

interface Props {
  persona: Character;
  story: Storyline | undefined;
  isWide: boolean;
}

/** The chosen persona, standing in the world of the story. Whoever has no picture leaves the world to look at. */
export function PersonaBackdrop({ persona, story, isWide }: Props) {
  const { isWideLayout: isTablet, windowWidth, windowHeight } = useLayoutContext();
  const scene = sceneOf(story);
  const hasPortrait = Boolean(persona.cover?.url || persona.videoCover?.url);
  // On a phone the whole portrait is seen, from side to side: cut to a taller place, it would be a face without its hands.
  const height = isTablet ? TALL * windowHeight : Math.min(windowWidth / PORTRAIT, TALL * windowHeight);
  return (
    <View aria-hidden style={[styles.backdrop, { backgroundColor: story?.cover?.tone }]}>
      {/* The light of the story that one comes from, until there is something to see in it. */}
      <SoftPicture source={coverCardUrl(story?.cover)} />
      {scene && (
        <TransitionView style={[StyleSheet.absoluteFill, ARRIVING]}>
          <Picture
            source={scene}
            contentFit="cover"
            // What stands nearest lies at the foot of a scene, and is cut first.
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
            {/* The colours of a portrait go on around it: it would stand there like a board. */}
            {isTablet && <SoftPicture source={persona.cover?.url} style={styles.glow} />}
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
              !hasPortrait || introductionOf(persona) === ''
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

/** The place opens up before whoever comes in. */
const ARRIVING = motion({
  frames: { from: { transform: [{ scale: 1.08 }] }, to: { transform: [{ scale: 1 }] } },
  duration: 6000,
});

function Portrait({ persona: { cover, videoCover, videoCoverThumbnail } }: Pick<Props, 'persona'>) {
  const still = cover?.url ?? DEFAULT_PROFILE_PHOTO;
  if (videoCover?.url) {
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

/** Beside the picture its light goes on, so that whoever reads there is in the same place. */
export const SceneLight = ({ story }: Pick<Props, 'story'>) => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    <SoftPicture source={sceneOf(story)} />
    <View style={[StyleSheet.absoluteFill, styles.dusk]} />
  </View>
);

/** The first still picture of a place that the story has, or its cover; without any, what its page shows instead. */
const sceneOf = (story: Storyline | undefined) =>
  story &&
  (story.media?.find(({ compositionType, type, url }) => compositionType === 'background' && type !== 'video' && url)
    ?.url ??
    story.cover?.url ??
    noCover);

const NIGHT = '16,8,34';
/** As portraits are drawn. */
const PORTRAIT = 3 / 4;
/** What lies further down is in the dark anyway, and a face has more room in a less tall picture. */
const TALL = 0.78;

/** What is said of somebody takes the same room in every window: it stands in the dark, and their face above it in the light. */
function duskUpTo(window: number, portrait: number) {
  const reach = Math.min(510, 0.68 * window);
  const end = Math.min(186, Math.max(130, portrait - (window - reach)));
  const shade = gradientStyle(
    'to bottom',
    `rgba(${NIGHT},0) 0`,
    `rgba(${NIGHT},0.25) ${0.3 * end}px`,
    `rgba(${NIGHT},0.72) ${0.62 * end}px`,
    `rgb(${NIGHT}) ${end}px`,
  );
  return { height: reach, ...shade };
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  portrait: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Cut to the width of its place, a portrait would be a head of that width. The place of the story fills the rest.
  upright: { height: '100%', aspectRatio: 3 / 5, maxWidth: '100%', alignSelf: 'center', ...fadedEnds(88) },
  beside: {
    height: '100%',
    aspectRatio: 3 / 5,
    maxWidth: '100%',
    alignSelf: 'flex-start',
    ...webStyle({ maskImage: 'linear-gradient(to right, black calc(100% - 120px), transparent)' }),
  },
  glow: { opacity: 0.85 },
  // The light is on the face, and what is behind it steps back.
  faceBeside: glowStyle('60% 66% at 40% 40%', `rgba(${NIGHT},0) 50%`, `rgba(${NIGHT},0.72)`),
  faceAbove: glowStyle('52% 72% at 50% 44%', `rgba(${NIGHT},0) 50%`, `rgba(${NIGHT},0.72)`),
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
  // What is said of somebody takes the same room in every window; the dark comes up no further, and is full where the picture ends.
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
