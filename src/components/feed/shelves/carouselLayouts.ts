/*
 * Turns a card's distance from the active one into position, scale, opacity and stacking order.
 * Distances may be fractions while the cards move. The functions are worklets, and so are the
 * helpers that they call, so that animations can run them on the UI thread.
 */
import type { CarouselCardTransform } from './Carousel.types';

/**
 * Points must be in ascending order. Values outside their range get the first or last value.
 */
function interpolateLinearly(at: number, points: readonly (readonly [at: number, value: number])[]) {
  'worklet';
  for (let i = 1; i < points.length; i++) {
    const [from, start] = points[i - 1]!;
    const [to, end] = points[i]!;
    if (at <= to) return at <= from ? start : start + ((at - from) / (to - from)) * (end - start);
  }
  return points[points.length - 1]![1];
}

/**
 * With `visible` at 2, the brightness is 1 in the centre, 0.7 * 0.7 = 0.49 at distance 1 and 0.3 *
 * 0.7 = 0.21 at distance 2.
 */
export function computeCarouselCardBrightness(distance: number, visible: number) {
  'worklet';
  const far = Math.abs(distance);
  const light = interpolateLinearly(far, [
    [0, 1],
    [1, 0.7],
    [visible, 0.3],
    [visible + 1, 0],
  ]);
  return far > visible + 0.5 ? 0 : light * (1 - 0.3 * Math.min(far, 1));
}

/** The cards are darkened instead of made transparent, because faces would show through transparent cards. */
export const fannedCarouselLayout =
  (spacing: number, visible: number): CarouselCardTransform =>
  distance => {
    'worklet';
    // Opacity stays at 1 up to `visible` and falls only beyond it, where the brightness drops
    // below that of the last visible card.
    const far = Math.abs(distance);
    const near = Math.min(far, 1);
    return {
      x: distance * spacing,
      scale:
        (1 - 0.1 * near) *
        interpolateLinearly(far, [
          [0, 1],
          [1, 0.9],
          [visible, 0.75],
        ]),
      opacity: Math.min(
        1,
        computeCarouselCardBrightness(far, visible) / computeCarouselCardBrightness(visible, visible),
      ),
      zIndex: Math.round(
        interpolateLinearly(far, [
          [0, 10],
          [1, 5],
          [visible, 1],
        ]),
      ),
    };
  };

/**
 * Neighbouring pages are a full width away and fade to an opacity of 0.35.
 */
export const pagedCarouselLayout =
  (width: number): CarouselCardTransform =>
  distance => {
    'worklet';
    return { x: distance * width, scale: 1, opacity: 1 - 0.65 * Math.min(Math.abs(distance), 1), zIndex: 0 };
  };
