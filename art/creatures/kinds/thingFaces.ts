/*
 * Draws a simple cartoon face to put on an object, as one SVG string. The mood picks a prebuilt
 * mouth, and drawThingFace adds eyes and cheeks or brows before placing and scaling the whole.
 */
import { flatShape, INK_COLOUR, inkedCircle, inkedEllipse, inkedShape, inkLine, transformDrawing } from './drawingKit';

const MOUTHS = {
  happy:
    inkedShape('M-40 26Q0 40 40 26Q34 78 0 78Q-34 78 -40 26Z', '#8A1E2E') +
    flatShape('M-20 64Q0 50 20 64Q10 76 0 76Q-10 76 -20 64Z', '#F2808A'),
  sad:
    inkLine('M-34 62Q0 30 34 62', INK_COLOUR, 10) +
    flatShape('M-62 20C-74 44 -74 56 -62 58C-50 56 -50 44 -62 20Z', '#7AC8F0'),
  angry:
    inkedShape('M-44 34Q0 20 44 34Q38 74 0 74Q-38 74 -44 34Z', '#4A0A1E') +
    flatShape('M-34 33l12 18l12 -21ZM12 30l12 21l12 -18Z', '#FFF8E8'),
};
/**
 * Taken from the keys of MOUTHS, so a new mouth is a new mood at once.
 */
export type ThingFaceMood = keyof typeof MOUTHS;

const eye = (x: number) =>
  inkedEllipse(x, -18, 17, 24, INK_COLOUR, false) + inkedCircle(x + 5, -27, 7, '#FFFFFF', false);
const BROWS = inkLine('M-78 -66L-30 -44M78 -66L30 -44', INK_COLOUR, 12);

/**
 * Angry swaps the cheeks for brows. The face is drawn 190 units wide, so size 95 halves it.
 */
export const drawThingFace = (x: number, y: number, size: number, mood: ThingFaceMood) =>
  transformDrawing(
    eye(-52) +
      eye(52) +
      (mood === 'angry'
        ? BROWS
        : inkedEllipse(-80, 22, 16, 10, '#F28A8A99', false) + inkedEllipse(80, 22, 16, 10, '#F28A8A99', false)) +
      MOUTHS[mood],
    x,
    y,
    size / 190,
  );
