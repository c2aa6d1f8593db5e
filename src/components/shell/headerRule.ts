const NEAR_TOP = 10;
const FAR_ENOUGH = 50;

interface HeaderPlace {
  /** 0 while the header is fully shown, minus its height while it is hidden. */
  translateY: number;
  /** The scroll position from which the next movement is measured. */
  anchor: number;
  moving: boolean;
}

interface HeaderStep {
  anchor: number;
  slide?: { to: number; duration: number };
}

/** What a header that lies over a list does at scroll position `y`: out of the way going down, back going up. */
export function headerStep(y: number, { translateY, anchor, moving }: HeaderPlace, height: number): HeaderStep {
  'worklet';
  if (moving) return { anchor: y };
  if (y <= NEAR_TOP && translateY !== 0) return { anchor: y, slide: { to: 0, duration: 150 } };
  const distance = y - anchor;
  if (Math.abs(distance) <= FAR_ENOUGH) return { anchor };
  if (distance < 0) return { anchor: y, slide: { to: 0, duration: 200 } };
  return y > height ? { anchor: y, slide: { to: -height, duration: 200 } } : { anchor: y };
}
