/*
 * Draws the cover of a feed card: the video if there is one, otherwise the picture, otherwise an
 * icon on a plain background. Video and picture are mounted only while useCardImagesEnabled allows
 * it; until then the placeholder keeps their place.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { createPicturePlaceholderStyle } from '@/components/kit/look/createPicturePlaceholderStyle';
import { Picture } from '@/components/kit/Picture';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { palette } from '@/constants/palette';
import { useCardImagesEnabled } from './CardImages';

interface Props {
  id: string;
  cover?: string | null;
  video?: string;
  isVisible?: boolean;
  /** Background colour until the picture has loaded. */
  tone?: string;
  /** Vertical focus of pictures that are too high, in percent from the top. */
  point?: number;
}

export function CardCover({ id, cover, video, isVisible, tone, point = 50 }: Props) {
  // Must stay above the early return, because React needs the same hooks to run on every render.
  const isShown = useCardImagesEnabled();
  if (!cover && !video) {
    return (
      <View style={[StyleSheet.absoluteFill, styles.empty]}>
        <Ionicons name="image-outline" size={40} color={palette.whiteAlpha[40]} />
      </View>
    );
  }
  // A video gets the picture as its cover image too. `point` sets the vertical focus for both: 50
  // centres the picture, 0 keeps its top edge in view.
  return (
    <View style={[styles.cover, createPicturePlaceholderStyle(tone)]}>
      {isShown &&
        (video ? (
          <LoopingVideoCover videoUrl={video} coverImage={cover} point={point} isVisible={isVisible} />
        ) : (
          <Picture
            source={cover}
            recyclingKey={id}
            contentFit="cover"
            contentPosition={{ top: `${point}%` }}
            cachePolicy="memory-disk"
            transition={200}
            loading="lazy"
            style={StyleSheet.absoluteFill}
          />
        ))}
    </View>
  );
}

/**
 * `cover` leaves the lowest fifth of the parent free, while `empty` fills all of it and uses
 * bottom padding to lift the icon above the middle.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: '80%' },
  empty: { alignItems: 'center', justifyContent: 'center', paddingBottom: '40%', backgroundColor: palette.navy[425] },
});
