/*
 * Covers a video with one large button that starts or replays it. An optional picture lies beneath
 * the badge: still wins over poster, and with neither the video itself shows through. The whole
 * area reacts to the press, not just the badge.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { Picture } from '../Picture';
import { PressableElement } from '../PressableElement';

interface Props {
  poster?: string;
  still?: ReactNode;
  isAside?: boolean;
  onPress: () => void;
  icon: 'play' | 'refresh';
}

export function CenterOverlay({ poster, still, isAside, onPress, icon }: Props) {
  const { t } = useTranslation();
  return (
    <PressableElement
      label={t(icon === 'refresh' ? 'hero.replayVideo' : 'hero.playVideo')}
      onPress={onPress}
      style={styles.cover}
    >
      {still ?? (poster && <Picture source={poster} contentFit="cover" style={StyleSheet.absoluteFill} />)}
      <View style={[styles.badge, isAside && styles.aside]}>
        <Ionicons name={icon} size={32} color={palette.white} style={icon === 'play' && styles.play} />
      </View>
    </PressableElement>
  );
}

/**
 * A radius of 99 exceeds half of the 64-point badge and so makes it a circle. The aside style
 * takes the badge out of the centred layout and pins it to the lower left. The play triangle is
 * moved by 4 points because its shape looks off-centre otherwise.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  aside: { position: 'absolute', left: 16, bottom: 66, backgroundColor: palette.blackAlpha[60] },
  play: { marginLeft: 4 },
});
