/*
 * Draws one hand as an SVG string, chosen by gesture from a table of drawing functions that get
 * the skin and a darker tone of it. All of them begin at the same wrist, from -4.6 to 4.4 at a
 * height of -3, so gestures can be exchanged on one arm without a gap.
 */
import { shade } from '../../../art/lib/colour';
import { fill, line } from '../kit';

/** A hand whose wrist is at 0, 0 and whose fingers point down, some 21 long; its thumb is on the right. */
export type Gesture = 'rest' | 'grip' | 'flat' | 'open' | 'point' | 'fist';

export const handAs = (gesture: Gesture, skin: string) => HANDS[gesture](skin, shade(skin, 0.26));

/**
 * A finger is one thick stroke, so bending it means changing a path and not an outline.
 */
const finger = (d: string, skin: string, wide = 3.7) => line(d, skin, wide);
/**
 * Shared by the two gestures whose fingers are all drawn apart; they start inside it, which hides
 * where they join.
 */
const PALM = 'M-4.6 -3L-6 3Q-7 9 -5.6 12.4Q0 14.6 5.4 12Q6.8 7 5.4 2L4.4 -3Z';

const HANDS: Record<Gesture, (skin: string, dark: string) => string> = {
  rest: (skin, dark) =>
    fill('M-4.6 -3C-6.4 3 -6.6 9 -5.2 14Q-3.8 20 -1 22.4Q1.8 23 2.8 20.6L4 14Q5.6 9 5 3L4.4 -3Z', skin) +
    line('M-2.2 13.4L-0.6 20M1 13.6L1.6 19.4', dark, 0.7) +
    finger('M4.6 3.4Q7.2 7 6 12.6', skin, 3.3) +
    line('M3.4 7.6Q3.2 11 4.4 13.4', dark, 0.7),
  // The thumb comes after the lines of the fingers because it lies across them.
  grip: (skin, dark) =>
    fill('M-4.6 -3Q-8 2 -7.4 8Q-6.6 14 -2 14.6H3Q8 13.6 8 8Q7.6 1 4.4 -3Z', skin) +
    line('M-7 7.6Q-1 9 3 7.4M-6.4 11Q-1 12.6 3.4 11M-6.8 4.2Q-1 5.4 3 3.8', dark, 0.8) +
    finger('M6 2.4Q4 8 -0.4 8.6', skin, 3.8) +
    line('M7.6 5Q5 10 -0.6 10.6', dark, 0.7),
  fist: (skin, dark) =>
    fill('M-4.6 -3Q-8.4 2 -8 8Q-7.4 14.4 -2 15H3Q8.6 14 8.4 8Q8 1 4.4 -3Z', skin) +
    line('M-3.8 15V8.4M0.2 15.2V8.6M4 14.6V9', dark, 0.8) +
    finger('M7 4Q2 8.4 -4.6 7', skin, 3.8) +
    line('M7.4 6.4Q2 10.6 -5 9', dark, 0.7),
  flat: (skin, dark) =>
    fill(PALM, skin) +
    finger('M-4 10L-5.4 18', skin) +
    finger('M-1 11L-1.4 20.4', skin) +
    finger('M2 11L2.4 20', skin) +
    finger('M4.4 9.6L6 17', skin) +
    finger('M4.6 3Q8.6 5.6 10 9.4', skin, 3.6) +
    line('M-2.8 12L-3.4 17.6M0.4 12.4L0.5 19M3.3 12L4.2 17.4', dark, 0.7),
  // The fingertips spread from -9 to 8.6, against -5.4 to 6 when the hand is flat.
  open: (skin, dark) =>
    fill(PALM, skin) +
    finger('M-4.4 9L-9 17', skin) +
    finger('M-1.4 11L-3 21', skin) +
    finger('M1.6 11L3 21', skin) +
    finger('M4.4 9L8.6 17.4', skin) +
    finger('M4.6 2Q10 3.4 12.4 6.6', skin, 3.6) +
    line('M-3.6 6Q0 8.6 4 6', dark, 0.7),
  point: (skin, dark) =>
    fill('M-4.6 -3Q-7.6 2 -7 7.6Q-6 12.6 -2 13.4H3Q7 12.6 7 7.6Q7 1 4.4 -3Z', skin) +
    finger('M3.4 9L4.4 21.6', skin, 3.8) +
    finger('M6 2.4Q4 7.6 -1 8', skin, 3.8) +
    line('M-6 10.6Q-2 12 1 11', dark, 0.8),
};
