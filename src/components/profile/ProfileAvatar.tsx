/*
 * Draws a round profile picture in a gradient ring, as a plain image or as a button. The ring is
 * built once and placed in either wrapper, so both look the same, and `onPress` alone decides
 * between them.
 */
import noPicture from '@assets/ProfileBlueWhite.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';

interface Props {
  size: number;
  url?: string;
  /**
   * Used only in the label of the plain image, where 'User' stands in if it is missing.
   */
  username?: string;
  onPress?: () => void;
  /**
   * Takes effect only together with `onPress`; the plain image never shows a pen.
   */
  hasPen?: boolean;
  /**
   * Attached to the button only, so it stays unset without `onPress`. A parent can measure the
   * button through it.
   */
  ref?: Ref<View>;
}

export function ProfileAvatar({ size, url, username, onPress, hasPen, ref }: Props) {
  const { t } = useTranslation();
  // The padding of 3 is what shows as the ring: a size of 100 leaves 94 for the picture. The
  // placeholder is 45 wide then.
  const ring = (
    <LinearGradient colors={gradients.salmonToBlue} style={[styles.ring, { width: size, height: size }]}>
      <View style={styles.picture}>
        {url ? (
          <Picture source={url} contentFit="cover" contentPosition={CROP_POSITION_FOR_FACES} style={styles.fill} />
        ) : (
          <Picture source={noPicture} contentFit="contain" style={{ width: size * 0.45, height: size * 0.45 }} />
        )}
      </View>
    </LinearGradient>
  );
  if (!onPress) {
    return (
      <View role="img" aria-label={t('profile.pictureOf', { username: username ?? 'User' })}>
        {ring}
      </View>
    );
  }
  return (
    <PressableElement ref={ref} label={t('profile.changeAvatar')} onPress={onPress}>
      {ring}
      {hasPen && (
        <View style={styles.pen}>
          <Ionicons aria-hidden name="pencil" size={15} color={palette.white} />
        </View>
      )}
    </PressableElement>
  );
}

/**
 * The pen lies outside the clipped picture, so its corner position does not cut it off. A radius
 * of 99 gives a full circle up to a size of 198.
 */
const styles = StyleSheet.create({
  ring: { padding: 3, borderRadius: 99, boxShadow: `0 6px 24px ${palette.blackAlpha[50]}` },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 99,
    backgroundColor: palette.navy[650],
  },
  fill: { width: '100%', height: '100%' },
  pen: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 2,
    borderColor: palette.navy[750],
    backgroundColor: palette.blue[475],
  },
});
