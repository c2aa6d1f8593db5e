import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { useRecord } from '@/components/kit/useRecord';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { DEFAULT_PROFILE_PHOTO } from '@/constants/links';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { api } from '@/helpers/net/api';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';

interface Props {
  persona: Character;
  storylineId: string | undefined;
  isWide: boolean;
}

/** The chosen persona, standing in the world of the story. Whoever has no picture leaves the world to look at. */
export function PersonaBackdrop({ persona, storylineId, isWide }: Props) {
  const scene = useScene(storylineId);
  const hasPortrait = Boolean(persona.cover?.url || persona.videoCover?.url);
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      {scene && <Picture source={scene} contentFit="cover" style={StyleSheet.absoluteFill} />}
      {hasPortrait && (
        <>
          <View style={[StyleSheet.absoluteFill, styles.veil]} />
          <View style={isWide ? StyleSheet.absoluteFill : styles.portrait}>
            <Portrait key={persona._id} persona={persona} />
          </View>
        </>
      )}
      {isWide ? (
        <View style={[StyleSheet.absoluteFill, styles.towardsColumn]} />
      ) : (
        <>
          <View style={styles.top} />
          <View style={styles.foot} />
        </>
      )}
    </View>
  );
}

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

/** The first still picture of a place that the story has, or its cover. */
function useScene(storylineId = '') {
  const { value } = useRecord({
    key: storylineId,
    load: async signal => (await api.get<Storyline>(`storylines/${storylineId}`, { signal })).data,
    enabled: storylineId !== '',
  });
  const place = value?.media?.find(
    ({ compositionType, type, url }) => compositionType === 'background' && type !== 'video' && url,
  );
  return place?.url ?? value?.cover?.url;
}

const NIGHT = '16,8,34';

const styles = StyleSheet.create({
  // What lies below it is in the dark anyway, and a face has more room in a less tall picture.
  portrait: { position: 'absolute', top: 0, left: 0, right: 0, height: '78%' },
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
    height: '72%',
    ...gradientStyle(
      'to bottom',
      `rgba(${NIGHT},0) 0%`,
      `rgba(${NIGHT},0.72) 38%`,
      `rgba(${NIGHT},0.96) 70%`,
      `rgb(${NIGHT}) 100%`,
    ),
  },
  towardsColumn: gradientStyle('to right', `rgba(${NIGHT},0) 55%`, `rgb(${NIGHT}) 100%`),
});
