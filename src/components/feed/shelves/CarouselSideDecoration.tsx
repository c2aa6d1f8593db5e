/*
 * Draws a curtain at the left and right edge of the carousel, with folds made of gradient stops.
 * The styles call `foldsTo` while the module loads, so the colours and fold widths must be defined
 * above them.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/**
 * Half of the width left beside the stage, up to the maximum: a page of 720 pixels gets curtains
 * of 125, and from 910 on they stay at 220.
 */
const [STAGE, WIDEST] = [470, 220];
/**
 * Fold widths in percent. They add up to 100, so that the last fold ends at the curtain's edge.
 */
const FOLDS = [13, 16, 12, 15, 14, 17, 13];

export function CarouselSideDecoration({ width }: { width: number }) {
  const size = { width: Math.min(WIDEST, (width - STAGE) / 2) };
  return (
    <>
      <View style={[styles.curtain, styles.left, size]} />
      <View style={[styles.curtain, styles.right, size]} />
    </>
  );
}

const [SHADOW, CLOTH, DEEP] = [palette.navy[425], '#52307F', palette.navy[500]];

/**
 * Each fold has three stops, at its start, at 45% and at 80% of its width. The second fold starts
 * at 13 and is 16 wide, so its stops are at 13%, 20.2% and 25.8%.
 */
function foldsTo(direction: string) {
  let at = 0;
  const stops = FOLDS.flatMap(fold => {
    const from = at;
    at += fold;
    return [`${SHADOW} ${from}%`, `${CLOTH} ${from + 0.45 * fold}%`, `${DEEP} ${from + 0.8 * fold}%`];
  });
  return gradientStyle(direction, ...stops);
}

const styles = StyleSheet.create({
  curtain: { position: 'absolute', top: 0, bottom: 12, pointerEvents: 'none' },
  left: { left: 0, borderBottomRightRadius: '100%', ...foldsTo('to right') },
  right: { right: 0, borderBottomLeftRadius: '100%', ...foldsTo('to left') },
});
