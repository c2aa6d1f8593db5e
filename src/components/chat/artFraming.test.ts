/*
 * Checks the framing maths by where parts of a picture land in the window, not by the raw scale
 * and offsets. The tests pass a picture and a window area to `fitPictureToSubject`, then let
 * `seen` turn the transform back into pixel positions to compare with the area's edges. The last
 * test covers the side panel, where the results are shares and not pixels.
 */
import { PARALLAX_SCALE } from '@/components/kit/motion/parallax';
import {
  fitPictureToSubject,
  fitWholePicture,
  type PictureAnalysis,
  type PictureTransform,
  placeCharacterInPanel,
  type VisibleWindowArea,
} from './artFraming';

const phone: VisibleWindowArea = { width: 390, height: 844, top: 55, bottom: 255 };
const tablet: VisibleWindowArea = { width: 820, height: 1180, top: 55, bottom: 404 };
/**
 * Differs from `tablet` only in its lower edge, so the room grows from 349 to 425 pixels.
 */
const stage: VisibleWindowArea = { ...tablet, bottom: 480 };
const figure: PictureAnalysis = { width: 960, height: 1600, figure: { top: 0.22, bottom: 1 } };
const child: PictureAnalysis = { width: 960, height: 1600, figure: { top: 0.5, bottom: 1 } };
const scene: PictureAnalysis = { width: 1152, height: 2048 };
const wide: PictureAnalysis = { width: 1600, height: 900 };

function seen(sight: PictureAnalysis, frame: VisibleWindowArea, { scale, x, y }: PictureTransform) {
  const { top, left, width, height } = fitWholePicture(sight, frame);
  // Scaling happens around the picture's centre, hence `share - 0.5`. The factor must match the
  // one in `fitPictureToSubject`, which counts the parallax enlargement in the height but not in
  // the width.
  const at = (share: number) => top + height / 2 + y + scale * PARALLAX_SCALE * (share - 0.5) * height;
  const edge = left + x + (width - width * scale) / 2;
  return { at, left: edge, right: edge + width * scale };
}

it.each([
  ['a phone', phone, figure],
  ['a phone, if the character is a child', phone, child],
  ['a tablet', tablet, figure],
] as const)('frames a character from above the head down to the hands on %s', (_, frame, sight) => {
  const { at } = seen(sight, frame, fitPictureToSubject(sight, frame));
  const { top, bottom } = sight.figure!;
  const room = frame.bottom - frame.top;
  expect(at(top)).toBeCloseTo(frame.top + 0.07 * room);
  // On the phone the room is 200 pixels: the head lands at 55 + 14 = 69, and the point 85% down
  // the figure at 69 + 186 = 255, exactly the lower edge. The tolerance absorbs rounding.
  expect(at(top + 0.85 * (bottom - top))).toBeGreaterThanOrEqual(frame.bottom - 0.01);
  expect(at(top + 0.4 * (bottom - top))).toBeLessThan(frame.bottom);
});

it('shows more of the characters if there is room', () => {
  const { at } = seen(figure, stage, fitPictureToSubject(figure, stage));
  const { top, bottom } = figure.figure!;
  expect(at(top + 0.75 * (bottom - top))).toBeLessThan(stage.bottom);
  expect(at(bottom)).toBeGreaterThan(stage.bottom);
});

it.each([phone, tablet, stage])(
  'shows the full width of a scene, without a visible edge at the top or bottom',
  frame => {
    const { at, left } = seen(scene, frame, fitPictureToSubject(scene, frame));
    expect(left).toBeCloseTo(0);
    expect(at(0)).toBeLessThan(frame.top);
    expect(at(1)).toBeGreaterThan(frame.bottom);
  },
);

it.each([phone, tablet, stage])('fills the whole area with a scene in landscape format', frame => {
  const { at, left, right } = seen(wide, frame, fitPictureToSubject(wide, frame, { isBehind: true }));
  // The larger of the two must not lie inside the window, so this one check covers both the left
  // and the top edge.
  expect(Math.max(left, at(0))).toBeLessThan(0.01);
  expect(right).toBeGreaterThan(frame.width - 0.01);
  expect(at(1)).toBeGreaterThan(frame.bottom - 0.01);
});

it.each([
  ['right, on a phone', 1, phone],
  ['left, on a phone', -1, phone],
  ['right, on a tablet', 1, stage],
  ['left, on a tablet', -1, stage],
] as const)('keeps the middle of a scene visible beside a character on its %s', (_, side, frame) => {
  const behind = seen(scene, frame, fitPictureToSubject(scene, frame, { isBehind: true, side }));
  const before = seen(figure, frame, fitPictureToSubject(figure, frame, { side }));
  // Distance between the two centres: 0.29 of the width for the character plus 0.03 for the scene,
  // which moves the other way. On the phone that is 124.8 pixels, against a limit of 97.5.
  const apart = (before.left + before.right - behind.left - behind.right) / 2;
  expect(side * apart).toBeGreaterThan(frame.width / 4);
  expect(behind.left).toBeLessThan(0.01);
  expect(behind.right).toBeGreaterThan(frame.width - 0.01);
});

it('scales speakers to fit the panel, and children smaller than others', () => {
  const heightOf = (sight: PictureAnalysis) => {
    const { top, bottom } = sight.figure!;
    // Turns the scale back into a share of the panel's height. An adult fills the 0.54 below the
    // placement's top at 0.46; a child reaches the scale limit first and stays smaller.
    return (
      (placeCharacterInPanel(sight).scale * (bottom - top) * PARALLAX_SCALE * (sight.height / sight.width) * 0.94 * 9) /
      16
    );
  };
  expect(heightOf(figure)).toBeCloseTo(0.54);
  expect(heightOf(child)).toBeLessThan(0.45);
  expect(placeCharacterInPanel(figure, -1).x).toBe(-placeCharacterInPanel(figure, 1).x);
});
