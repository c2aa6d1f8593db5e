/*
 * Draws the hair and the head in two stages, because the body has to come between them. The back
 * hair is painted first, behind everything, and the head with its front hair comes after the
 * clothing. The caller applies the same neck transform to both, so they move together when the
 * head tilts or sinks. Face and brows arrive as finished markup from `features`.
 */
import { brushStrokePath, parseBrushPath, sparkPath } from '../../../art/lib/path';
import { group, path, place } from '../../../art/lib/svg';
import { drawQuill } from './things';
import { lumariColours } from './tones';

const FACE =
  'M-76 -50C-84 -6 -82 40 -62 68C-44 92 -12 104 10 104C32 104 54 90 67 66C80 40 82 0 76 -50C64 -170 -60 -170 -76 -50Z';
/**
 * Shadow of the hair on the skin; it extends past the face on the left and relies on the clip in
 * `drawLumariHead`.
 */
const BELOW_HAIR = 'M72 -100C48 -38 2 -36 -26 -20C-52 -6 -62 14 -58 50C-54 76 -50 90 -40 104L-110 104L-110 -130Z';
const BACK =
  'M10 -150C74 -150 114 -102 115 -38C117 10 106 40 106 74C106 102 124 116 126 140C127 162 112 174 92 172C102 164 101 154 90 150C78 146 66 158 50 170L-90 170C-110 60 -112 -20 -84 -90C-60 -122 -30 -146 10 -150Z';
const WAVE =
  'M56 -86C40 -50 0 -48 -32 -32C-60 -16 -76 4 -74 44C-72 86 -52 122 -54 164C-56 206 -86 232 -120 230C-148 228 -168 206 -162 180C-153 196 -134 200 -123 187C-108 168 -130 146 -138 114C-147 78 -131 50 -133 2C-135 -50 -119 -102 -80 -130C-50 -151.5 -20 -154 14 -154C50 -148 66 -114 56 -86Z';
/**
 * Repeats the left outline of `WAVE` point for point and is drawn without a clip, so a change to
 * that edge must be made in both.
 */
const WAVE_SHADE =
  'M-133 2C-135 -50 -119 -102 -80 -130C-90 -86 -94 -40 -92 6C-90 48 -104 82 -96 116C-88 148 -78 174 -97 202C-106 212 -118 217 -130 217C-148 216 -160 200 -162 180C-153 196 -134 200 -123 187C-108 168 -130 146 -138 114C-147 78 -131 50 -133 2Z';
const MOON =
  'M-110 -62C-127 -60 -133 -39 -120 -29C-112 -23 -102 -26 -98 -33C-108 -31 -116 -38 -116 -47C-116 -54 -114 -59 -110 -62Z';
/**
 * The order matters: the first six lie on the front wave, the last two on the back hair, and both
 * users slice at 6.
 */
const STARS = [
  [-118, 2, 6],
  [-110, 36, 11],
  [-122, 74, 6],
  [-116, 112, 10],
  [-106, 150, 6],
  [-112, 196, 8],
  [96, 116, 9],
  [109, 146, 5],
] as const;
const night = (spots: readonly (readonly [number, number, number])[]) =>
  path(spots.map(([x, y, size]) => sparkPath(x, y, size, 0.22, 0.74)).join(''), { fill: lumariColours.gold });

const SIDE =
  'M14 -154C80 -154 117 -102 117 -38C116 2 110 30 102 56C98 72 92 82 82 88C88 62 90 30 82 2C74 -26 60 -50 56 -86C54 -116 42 -142 14 -154Z';
const PARTING = 'M56 -82C58 -116 46 -140 12 -154C38 -148 66 -118 56 -82Z';

/**
 * Points are "x y width"; the strokes swell in the middle and thin out at the ends.
 */
const STRANDS = [
  '42 -112 1, 14 -88 4, -32 -76 6, -68 -50 5, -86 -12 2',
  '-88 60 1, -80 100 5, -68 134 6, -70 168 4, -82 194 1',
];

export const drawLumariBackHair = () => path(BACK, { fill: lumariColours.hairShade }) + night(STARS.slice(6));

/**
 * The quill sits inside the tilted head, so the tilt is subtracted: with a tilt of 6 it turns by
 * -60, and the head's 6 brings it back to -54.
 */
export const drawQuillInHair = (tilt: number) => place(drawQuill(), { x: -64, y: -66, turn: -54 - tilt, scale: 0.58 });

/**
 * The features share the face's clip, so the far cheek, which reaches x 90, is cut at the edge of
 * the face. Brows come last to stay visible over the hair.
 */
export const drawLumariHead = ({ face, brows }: { face: string; brows: string }) =>
  group(
    {},
    path(FACE, { fill: lumariColours.skin }),
    group({ clip: FACE }, path(BELOW_HAIR, { fill: lumariColours.skinShade }), face),
    path(SIDE, { fill: lumariColours.hair }),
    path(WAVE, { fill: lumariColours.hair }),
    path(WAVE_SHADE, { fill: lumariColours.hairShade }),
    path(PARTING + STRANDS.map(strand => brushStrokePath(parseBrushPath(strand))).join(''), {
      fill: lumariColours.hairShade,
    }),
    path(MOON, { fill: lumariColours.gold }),
    night(STARS.slice(0, 6)),
    brows,
  );
