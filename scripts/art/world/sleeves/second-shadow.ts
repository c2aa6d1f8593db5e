/*
 * Draws a chess king that casts the shadow of a pawn. Both pieces are plain path data standing
 * near y = 0, and the king comes later so that it covers the foot of the shadow.
 */
import { box, circle } from '../../../../art/lib/path';
import { fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [GREEN, CREAM, SHADE, DARK] = ['#12A066', '#FFF6DC', '#E0CFA0', '#0A5238'];

const king =
  box(-24, -560, 48, 120) +
  box(-60, -524, 120, 44) +
  'M-100 -440C-60 -470 60 -470 100 -440L60 -300H-60ZM-60 -290H60C60 -180 90 -100 120 -60H-120C-90 -100 -60 -180 -60 -290Z' +
  box(-90, -316, 180, 36, 16) +
  box(-150, -70, 300, 80, 30);
const pawn = `${circle(0, -330, 92)}${box(-84, -256, 168, 32, 16)}M-50 -230H50C54 -150 84 -100 116 -60H-116C-84 -100 -54 -150 -50 -230Z${box(-146, -70, 292, 76, 30)}`;

/**
 * The scale applies first, then the skew. The pawn's head at y = -330 moves to about -271 and some
 * 280 to the right, while its foot hardly moves.
 */
export const drawSecondShadowSongCover = () =>
  poster(
    GREEN,
    place(`<g transform="skewX(-46) scale(1 .82)">${fill(pawn, DARK)}</g>`, { x: 390, y: 836, scale: 1.3 }),
    place(fill(king, CREAM), { x: 370, y: 850, scale: 1.3 }),
    place(fill('M60 -300H20C30 -180 50 -100 70 -60H120C90 -100 60 -180 60 -290Z', SHADE), {
      x: 370,
      y: 850,
      scale: 1.3,
    }),
  );
