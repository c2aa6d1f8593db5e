/*
 * Plays one chapter of a book and lets the reader move between chapters by swiping, by finishing a
 * chapter or by going back from its first scene. The position is not held here: it comes in as
 * `place`, and each move asks the parent for a new one through `onSelect`. A pan gesture around
 * the whole view feeds `swiped`, which shares `goOn` with the end of a chapter. The only state is
 * the arrow at the edge, which also appears briefly after the start as a hint.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { ReadingStartPosition } from '@/services/novel/readingProgress';
import type { VisualNovelBook } from '@/types/visualNovel';
import { useVisualNovelWidth, VisualNovel } from './VisualNovel';

interface Props {
  book: VisualNovelBook;
  place: ReadingStartPosition;
  onSelect: (chapter: number, scene?: number) => void;
  onExit: () => void;
  /** Missing if there is only one chapter. */
  onMenu?: () => void;
  /**
   * Taken together with the next prop as `journey` and handed on unchanged to `VisualNovel`.
   */
  hideJourneyButton: boolean;
  onHideJourneyButton: (isHidden: boolean) => void;
  children: ReactNode;
}

type Side = 'left' | 'right';

/**
 * Pixels a slow swipe must cover. A shorter one still counts if it ends faster than `FAST`, in
 * pixels per second.
 */
const FAR = 120;
const FAST = 1000;
const HINT_AFTER_MS = 500;
const INDICATOR_MS = 800;

export function VisualNovelPlayback({ book, place, onSelect, onExit, onMenu, children, ...journey }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const width = useVisualNovelWidth();
  const chapters = book.visualNovels ?? [];
  const { chapter, scene } = place;
  const last = chapters.length - 1;
  const { side, show } = useSwipeIndicator(chapters.length > 1);

  // With three chapters `last` is 2, so chapter 1 leads to 2, and chapter 2 leads out. A book
  // without chapters has a `last` of -1 and leads out too.
  const goOn = () => (chapter < last ? onSelect(chapter + 1) : onExit());
  // Distance and speed are positive to the right, which means back. A drag of -150 goes on by its
  // length, one of -40 at -1200 by its speed, and one of 60 at 300 does nothing.
  function swiped(distance: number, speed: number) {
    if (distance > FAR || speed > FAST) {
      // There is nothing before the first chapter, so neither the arrow nor the position changes.
      if (chapter === 0) return;
      show('left');
      onSelect(chapter - 1);
    } else if (distance < -FAR || speed < -FAST) {
      show('right');
      goOn();
    }
  }
  // The pan starts after 20 pixels sideways and gives up if the finger first moves 30 pixels up or
  // down, so taps and vertical drags are not taken for a change of chapter.
  const pan = Gesture.Pan()
    .activeOffsetX([-20, 20])
    .failOffsetY([-30, 30])
    .onEnd(({ translationX, velocityX }) => {
      'worklet';
      // The callback is a worklet on the UI thread, whereas `swiped` sets React state and must run
      // on the React Native thread.
      scheduleOnRN(swiped, translationX, velocityX);
    });

  const story = book.storylineSnapshot?._id;
  return (
    <GestureDetector gesture={pan}>
      <View style={styles.view}>
        <VisualNovel
          key={`${chapter} ${scene}`}
          data={chapters[chapter]}
          initialSceneIndex={scene}
          showInfoButton={false}
          dialogueMargin={55}
          onComplete={goOn}
          onExit={onExit}
          onNavigateToPrevious={() => {
            // Going back lands on the last scene of the previous chapter: with 12 scenes that is
            // index 11. A chapter with no scenes would give -1, which is raised to 0.
            if (chapter > 0) onSelect(chapter - 1, Math.max(0, (chapters[chapter - 1]?.scenes?.length ?? 0) - 1));
          }}
          onJourneyPress={() => router.replace(story ? `/storylines/${story}` : '/')}
          {...journey}
        />
        {onMenu && (
          <View style={[styles.corner, { top: top + 56, width }]}>
            <PressableElement label={t('visualNovel.chapters')} onPress={onMenu} style={styles.badge}>
              <Ionicons aria-hidden name="list" size={17} color={palette.white} />
              <Text style={styles.place}>
                {chapter + 1}/{chapters.length}
              </Text>
            </PressableElement>
          </View>
        )}
        {children}
        {side && <SwipeIndicator key={`${side} ${chapter}`} side={side} />}
      </View>
    </GestureDetector>
  );
}

/**
 * Holds the side on which the arrow shows, or null for none. The first effect hints at the next
 * chapter once, half a second after mounting, and the second takes down whatever arrow is up.
 */
function useSwipeIndicator(hasMore: boolean) {
  const [side, setSide] = useState<Side | null>(null);
  useEffect(() => {
    // With a single chapter there is nowhere to swipe to, so no hint appears.
    if (!hasMore) return;
    const timer = setTimeout(() => setSide('right'), HINT_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasMore]);
  useEffect(() => {
    if (!side) return;
    const timer = setTimeout(() => setSide(null), INDICATOR_MS);
    return () => clearTimeout(timer);
  }, [side]);
  return { side, show: setSide };
}

/**
 * The caller's key contains side and chapter, so a new arrow mounts and its animation starts from
 * the beginning.
 */
const SwipeIndicator = ({ side }: { side: Side }) => (
  <TransitionView aria-hidden style={[styles.indicator, side === 'left' ? { left: 30 } : { right: 30 }, comeAndGo]}>
    <Ionicons name={side === 'left' ? 'chevron-back' : 'chevron-forward'} size={30} color={palette.white} />
  </TransitionView>
);

/**
 * Lasts as long as the timer in `useSwipeIndicator`, so the arrow has faded out when it is
 * removed. Of the 800 ms, it is fully visible from 160 to 600.
 */
const comeAndGo = createKeyframeAnimationStyle({
  frames: { from: { opacity: 0 }, '20%': { opacity: 1 }, '75%': { opacity: 1 }, to: { opacity: 0 } },
  duration: INDICATOR_MS,
});

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: palette.black },
  corner: { position: 'absolute', alignSelf: 'center', zIndex: 5, paddingLeft: 12, pointerEvents: 'box-none' },
  badge: {
    alignSelf: 'flex-start',
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  place: { ...TEXT_SIZES[14], color: palette.white, fontVariant: ['tabular-nums'] },
  indicator: {
    position: 'absolute',
    top: '46%',
    zIndex: 6,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[70],
    pointerEvents: 'none',
  },
});
