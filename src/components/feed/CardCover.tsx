import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { useCardImagesEnabled } from './CardImages';

interface Props {
  id: string;
  cover?: string | null;
  /** Moves in place of the cover. */
  video?: string;
  isVisible?: boolean;
  /** Glows in the place of the picture until it comes: six digits of a colour. */
  tint: string;
}

/** The picture of a card, loaded once the card is about to be seen. */
export function CardCover({ id, cover, video, isVisible, tint }: Props) {
  const isShown = useCardImagesEnabled();
  if (!cover && !video) {
    return (
      <View style={[StyleSheet.absoluteFill, styles.empty]}>
        <Ionicons name="image-outline" size={40} color={palette.whiteAlpha[40]} />
      </View>
    );
  }
  return (
    <View style={[styles.cover, gradientStyle('to bottom', `${tint}66`, `${tint}1A`)]}>
      {isShown &&
        (video ? (
          <LoopingVideoCover videoUrl={video} coverImage={cover} isVisible={isVisible} />
        ) : (
          <Picture
            source={cover}
            recyclingKey={id}
            contentFit="cover"
            cachePolicy="memory-disk"
            transition={200}
            loading="lazy"
            style={StyleSheet.absoluteFill}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: '80%', backgroundColor: palette.navy[425] },
  empty: { alignItems: 'center', justifyContent: 'center', paddingBottom: '40%', backgroundColor: palette.navy[425] },
});
