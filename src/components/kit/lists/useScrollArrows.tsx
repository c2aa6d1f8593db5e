/*
 * Works out when a horizontal list can be scrolled further to either side and supplies an arrow
 * for each such side. The handlers report offset, content width and visible width separately;
 * `follow` merges them and derives the two ends. Pressing an arrow passes a target offset to
 * `scrollTo`, and the scroll events that follow update the ends. Outside the desktop layout no
 * arrows are returned.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { gradients, palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { noteLayoutActivity } from '@/helpers/look/layoutEpoch';
import { PressableElement } from '../PressableElement';

/**
 * Within this many pixels of an end, the list counts as being there.
 */
const SLACK = 10;

interface HorizontalScrollEvent {
  nativeEvent: { contentOffset: { x: number } };
}

/** Pass the three handlers to the list, and render the arrows beside it in a parent of the same size. */
export function useScrollArrows(scrollTo: (offset: number) => void, step = 560) {
  const { isDesktopLayout } = useLayoutContext();
  // A ref, because scrolling changes it constantly without a render, and `go` must read the latest
  // values when pressed.
  const place = useRef({ offset: 0, content: 0, visible: 0 });
  const [ends, setEnds] = useState({ left: false, right: false });

  function follow(change: Partial<(typeof place)['current']>) {
    place.current = { ...place.current, ...change };
    if (!isDesktopLayout) return;
    const { offset, content, visible } = place.current;
    const left = offset > SLACK;
    // With a content of 1000 and 400 visible, the right arrow shows below an offset of 590. The
    // first condition matters when everything fits: a list dragged to an offset of -20 would
    // otherwise get an arrow.
    const right = content > visible && offset < content - visible - SLACK;
    // Returning the same object lets React skip the render for scroll events that change neither
    // end.
    setEnds(before => (before.left === left && before.right === right ? before : { left, right }));
  }
  const go = (by: number) => () => {
    const { offset, content, visible } = place.current;
    // The target stays within the list: from 300 in the example above, 560 to the right gives 600
    // instead of 860, and 560 to the left gives 0.
    scrollTo(Math.min(Math.max(0, offset + by), Math.max(0, content - visible)));
  };

  return {
    ArrowLeft: isDesktopLayout && ends.left && <Arrow side="left" onPress={go(-step)} />,
    ArrowRight: isDesktopLayout && ends.right && <Arrow side="right" onPress={go(step)} />,
    onListScroll({ nativeEvent }: HorizontalScrollEvent) {
      noteLayoutActivity();
      follow({ offset: nativeEvent.contentOffset.x });
    },
    onListContentSizeChange(content: number) {
      noteLayoutActivity();
      follow({ content });
    },
    onListLayout: ({ nativeEvent }: LayoutChangeEvent) => follow({ visible: nativeEvent.layout.width }),
  } satisfies Record<string, ReactNode | ((...args: never[]) => void)>;
}

function Arrow({ side, onPress }: { side: 'left' | 'right'; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View pointerEvents="box-none" style={[styles.place, { [side]: 4 }]}>
      <PressableElement
        label={t(side === 'left' ? 'common.scrollLeft' : 'common.scrollRight')}
        onPress={onPress}
        style={styles.arrow}
      >
        <View style={styles.disc}>
          <Ionicons name={side === 'left' ? 'chevron-back' : 'chevron-forward'} size={22} color={palette.white} />
        </View>
      </PressableElement>
    </View>
  );
}

/**
 * The bottom inset of 32% centres the arrow in the upper 68% of the parent, so at 34% of its
 * height.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, bottom: '32%', justifyContent: 'center' },
  arrow: {
    width: 44,
    height: 44,
    padding: 1.5,
    borderRadius: 99,
    ...gradientStyle('135deg', ...gradients.blueToSalmon),
    boxShadow: `0 4px 16px ${palette.blackAlpha[60]}`,
  },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.navy[425],
  },
});
