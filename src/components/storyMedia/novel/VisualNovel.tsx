/*
 * Chooses between the scene player and the loading screen for one chapter and gives both the same
 * width and way out. The player takes over as soon as the chapter has a first scene, so it can
 * start while others are still to come.
 */
import { StyleSheet, View } from 'react-native';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CONSTRAINED_WIDTH, DESKTOP_BREAKPOINT } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { ChapterLoadingScreen } from './ChapterLoadingScreen';
import { NovelScenePlayer } from './NovelScenePlayer';
import type { VisualNovelProps } from './visualNovelProps';

const MAX_COUNT = 1024;

/**
 * The smallest limit wins: the window, the layout limit and the caller's maximum. The default
 * covers only undefined, so the `||` below is what makes 0 mean "no limit" instead of a width of
 * 0.
 */
export function useVisualNovelWidth(maxWidth = MAX_COUNT) {
  const { windowWidth } = useLayoutContext();
  const widest = windowWidth > DESKTOP_BREAKPOINT ? CONSTRAINED_WIDTH : MAX_COUNT;
  return Math.min(windowWidth, widest, maxWidth || MAX_COUNT);
}

/** Plays a reply as scenes with backgrounds, characters and voices. Fills its container. */
export function VisualNovel(props: VisualNovelProps) {
  // Without an onExit of its own, leaving counts as completing. The resolved function is passed
  // after the spread props, as these could overwrite it with undefined.
  const { data, loading, onComplete, onExit = onComplete, maxWidth } = props;
  const width = useVisualNovelWidth(maxWidth);
  useAndroidHardwareBack(true, onExit);
  return (
    <View style={styles.root}>
      {data?.scenes?.length ? (
        <NovelScenePlayer {...props} chapter={data} scenes={data.scenes} width={width} onExit={onExit} />
      ) : (
        <ChapterLoadingScreen chapter={data} loading={loading} width={width} onExit={onExit} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden', backgroundColor: palette.black },
});
