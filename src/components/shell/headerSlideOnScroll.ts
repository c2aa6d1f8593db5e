const NEAR_TOP = 10;
const FAR_ENOUGH = 50;

interface HeaderPlace {
  /** In pixels: 0 while the header is visible, minus its height while it is hidden. */
  translateY: number;
  /** Scroll position in pixels at which the current movement started. */
  anchor: number;
  moving: boolean;
}

interface HeaderStep {
  anchor: number;
  slide?: { to: number; duration: number };
}

export function computeHeaderSlideOnScroll(
  y: number,
  { translateY, anchor, moving }: HeaderPlace,
  height: number,
): HeaderStep {
  'worklet';
  if (moving) return { anchor: y };
  if (y <= NEAR_TOP && translateY !== 0) return { anchor: y, slide: { to: 0, duration: 150 } };
  const distance = y - anchor;
  if (Math.abs(distance) <= FAR_ENOUGH) return { anchor };
  if (distance < 0) return { anchor: y, slide: { to: 0, duration: 200 } };
  return y > height ? { anchor: y, slide: { to: -height, duration: 200 } } : { anchor: y };
}
