/*
 * Shows a cover picture cropped to a circle, or a person icon on the same disc when there is no
 * cover URL.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { MediaRef } from '@/types/common';

export function Avatar({ cover, size }: { cover?: MediaRef | null; size: number }) {
  // Half the size as radius makes a circle. The picture gets the same shape as the disc, and the
  // fallback icon fills 60% of it: 24 pixels for a size of 40.
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.disc, round]}>
      {cover?.url ? (
        <Picture
          source={coverCardUrl(cover)}
          contentFit="cover"
          contentPosition={CROP_POSITION_FOR_FACES}
          style={round}
        />
      ) : (
        <Ionicons name="person" size={size * 0.6} color={palette.whiteAlpha[70]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: palette.whiteAlpha[12] },
});
