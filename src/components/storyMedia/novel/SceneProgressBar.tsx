/*
 * Draws a row of thin segments below the top inset, one for each scene of the chapter, filled up
 * to the current position. A segment whose media aren't finished has a golden track instead of a
 * pale one. Position and progress come from the parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { palette } from '@/constants/palette';
import { isSceneMediaFinished } from '@/services/novel/novelScenes';
import type { VisualNovelScene } from '@/types/message';

interface Props {
  scenes: readonly VisualNovelScene[];
  /**
   * Index into scenes, counted from 0. The accessible label and value add 1.
   */
  current: number;
  /** Played part of the current scene, from 0 to 100. */
  progress: number;
}

export function SceneProgressBar({ scenes, current, progress }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Scenes before the current one are full and later ones empty. With current 2 and progress 40,
  // four segments get 100, 100, 40 and 0 percent.
  const filled = (index: number) => (index < current ? 100 : index > current ? 0 : progress);
  return (
    <View
      role="progressbar"
      aria-label={t('visualNovelPage.scene', { current: current + 1, total: scenes.length })}
      aria-valuemin={0}
      aria-valuemax={scenes.length}
      aria-valuenow={current + 1}
      style={[styles.bar, { top: top + 6 }]}
    >
      {scenes.map((scene, index) => (
        <View key={index} style={[styles.piece, !isSceneMediaFinished(scene) && styles.pending]}>
          <View {...highContrastFillProps} style={[styles.fill, { width: `${filled(index)}%` }]} />
        </View>
      ))}
    </View>
  );
}

/**
 * The pending style follows piece in the style array and so replaces its background. The white
 * fill lies on top, which leaves the golden colour visible only in the unplayed part.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 8, right: 8, zIndex: 4, height: 3, flexDirection: 'row', gap: 2 },
  piece: { flex: 1, overflow: 'hidden', borderRadius: 4, backgroundColor: palette.whiteAlpha[40] },
  pending: { backgroundColor: 'goldenrod' },
  fill: { height: '100%', backgroundColor: palette.white },
});
