/*
 * Paints the shop pictures: a room with a window, three shelves of wares, a string of lights, the
 * figure behind a counter and a creature in front. A scene record chooses the time of day, the
 * view, the mood and the side of the window, and `shop` paints the layers from back to front.
 * Wares and dust come from seeds, so a picture's number decides what stands on its shelves. The
 * counter, lights and shelves are laid out for the fixed canvas size.
 */
import { mix, shade, tintColour } from '../../../art/lib/colour';
import { drawLogo } from '../../../art/lib/logo';
import { box, circle, smooth, sparkPath } from '../../../art/lib/path';
import { createDrawingRandom } from '../../../art/lib/random';
import type { SkyColours } from '../../../art/lib/scene';
import {
  drawCity,
  drawClouds,
  drawFloatingDust,
  drawMountains,
  drawPines,
  drawSky,
  drawStars,
  drawSunOrMoon,
  drawWater,
  hours,
} from '../../../art/lib/scene';
import {
  gradientFillBetween,
  group,
  linearGradientFill,
  path,
  place,
  radialGradientFill,
  stop,
  wrapInSvg,
} from '../../../art/lib/svg';
import type { CrystalColours } from '../crystals';
import { arcaneCrystalColours, crystal, manaCrystalColours } from '../crystals';
import type { PobbinPose } from '../pobbin';
import { pobbin } from '../pobbin';
import type { LumariMood } from '.';
import { drawLumari } from '.';
import type { LumariArmPose } from './arms';
import type { LumariFaceFeatures } from './features';
import { drawFeatherPen } from './things';

const width = 1080;
const height = 900;
const MIDDLE = width / 2;

/**
 * These functions use `frame`, which is declared further down. That works because they run only
 * when a window is drawn, after the module has loaded.
 */
const views = {
  mountains: hour => [
    drawMountains(frame, { seed: 12, y: 330, rise: 150, colour: mix(hour.sky[1]!, hour.land, 0.3), haze: hour.haze }),
    drawPines(frame, { seed: 4, y: 400, size: 90, colour: hour.land, haze: hour.haze }),
  ],
  town: hour => [
    drawCity(frame, {
      seed: 5,
      y: 400,
      rise: 220,
      colour: mix(hour.sky[0]!, hour.land, 0.5),
      haze: hour.haze,
      spires: true,
      count: 7,
    }),
  ],
  // The water begins at y 306, the same height as the mountains, so the two must be moved
  // together.
  sea: hour => [
    drawMountains(frame, { seed: 8, y: 306, rise: 60, colour: mix(hour.sky[2]!, hour.land, 0.4), haze: hour.haze }),
    drawWater(frame, { y: 306, x: 170, colour: mix(hour.sky[1]!, hour.land, 0.3), glint: hour.sun }),
  ],
} satisfies { [name: string]: (hour: SkyColours) => string[] };
const frame = { width: 340, height: 420 };

/**
 * Within the clip the sky comes first and the landscape last, so land covers the lower sky. The
 * wooden frame is drawn outside the clip, as half of its 20 wide stroke lies beyond the pane.
 */
function window(hour: SkyColours, view: keyof typeof views): string {
  // An arch: straight sides up to y 170, then a half circle of radius 170 that spans the width of
  // 340 and peaks at y 0.
  const pane = 'M0 420V170A170 170 0 0 1 340 170V420Z';
  const wood = gradientFillBetween(['#A873C9', '#5E3590', '#3A1F66'], 0, 0, 340, 420);
  return group(
    {},
    path(pane, { fill: hour.sun, opacity: 0.5, blur: 34 }),
    group(
      { clip: pane },
      drawSky(frame, hour),
      drawStars(frame, { seed: 6, count: 34 }),
      drawSunOrMoon(214, 150, 27, { colour: hour.sun }),
      drawClouds(frame, { seed: 3, y: 224, colour: hour.haze, size: 1.1, count: 2 }),
      ...views[view](hour),
    ),
    path('M170 0V420M0 212H340', { fill: 'none', stroke: wood, strokeWidth: 9 }),
    path(pane, { fill: 'none', stroke: wood, strokeWidth: 20, strokeLinejoin: 'round' }),
    path(box(-26, 414, 392, 24, 8), { fill: wood }),
  );
}

const books = ['#B23F7A', '#5B45C9', '#2F7FA8', '#C98A3A', '#7A3FD8', '#3F9C84', '#E07A9A'];
const stones: CrystalColours[] = [
  arcaneCrystalColours,
  manaCrystalColours,
  { deep: '#A81E86', body: '#F06BB8', bright: '#FFD3E4' },
];

/**
 * Fills a board from left to right with books, crystals and flasks. The top of the board is y 0,
 * so wares have negative y.
 */
function shelf(seed: number, length: number): string {
  // All choices for a shelf come from this one generator. Adding, removing or reordering a draw
  // below changes the wares that follow.
  const { between, next, pick } = createDrawingRandom(seed);
  // Left edge of the next item; each branch must advance it, or the loop would not end.
  let x = 14;
  let wares = '';
  // The check concerns where an item starts: with a length of 380, nothing begins at x 340 or
  // beyond.
  while (x < length - 40) {
    const kind = next();
    // Below 0.52 is a book, from there to below 0.8 a crystal, and the rest are flasks. A value of
    // 0.6 gives a crystal.
    if (kind < 0.52) {
      const tall = between(54, 84);
      const thick = between(13, 21);
      const colour = pick(books);
      wares += path(box(x, -tall, thick, tall, 2.5), {
        fill: gradientFillBetween([tintColour(colour, 0.25), colour, shade(colour, 0.45)], x, 0, x + thick, 0),
      });
      // Two pale bands, near the top and the foot of the spine, inset by 2 on both sides.
      wares += path(box(x + 2, -tall + 10, thick - 4, 3) + box(x + 2, -14, thick - 4, 3), {
        fill: '#FFD9A0',
        opacity: 0.75,
      });
      x += thick + 2;
    } else if (kind < 0.8) {
      const size = between(0.85, 1.3);
      wares += place(crystal(pick(stones)), { x: x + 2, y: -60 * size, scale: size });
      // Lift and step both grow with the size: at 1.3 the crystal is raised by 78 and takes up
      // 80.6.
      x += 62 * size;
    } else {
      const colour = pick(['#7FE0D0', '#FF9DC4', '#FFD07A', '#A48BFF']);
      wares += path(
        smooth([
          [x + 14, -70, 0.2],
          [x + 28, -70, 0.2],
          [x + 27, -48],
          [x + 42, -22],
          [x + 34, 0, 0.3],
          [x + 8, 0, 0.3],
          [x, -22],
          [x + 15, -48],
        ]),
        {
          fill: gradientFillBetween([tintColour(colour, 0.6), colour, shade(colour, 0.4)], x, -60, x + 40, 0),
          stroke: '#FFFFFF',
          strokeWidth: 1,
          opacity: 0.92,
        },
      );
      wares += path(box(x + 12, -80, 18, 11, 3), { fill: '#A8683F' });
      x += 48;
    }
  }
  // The board follows the wares so that it covers their lower edges; the strip under it fades out
  // as a shadow.
  return group(
    {},
    wares,
    path(box(0, 0, length, 15, 4), { fill: gradientFillBetween(['#C08ADB', '#6B3F9E', '#45256E'], 0, 0, 0, 16) }),
    path(box(0, 15, length, 22), { fill: linearGradientFill(['rgba(10,4,30,0.55)', 'rgba(10,4,30,0)']) }),
  );
}

const lights = (colour: string) => {
  // The squared sine gives three sagging arcs: y is 46 at both ends and at each third of the
  // width, and 102 halfway between. The power applies before the 56.
  const at = (t: number): [number, number] => [t * width, 46 + 56 * Math.sin(t * Math.PI * 3) ** 2];
  // Half steps keep the bulbs away from the edges. The ninth sits at t = 0.5, so at 540 102, and
  // because cord and bulbs use the same function the bulbs follow the cord.
  const bulbs = Array.from({ length: 17 }, (_, i) => at((i + 0.5) / 17));
  return group(
    {},
    path(
      smooth(
        Array.from({ length: 25 }, (_, i) => at(i / 24)),
        { closed: false },
      ),
      { fill: 'none', stroke: '#1B0D3A', strokeWidth: 3 },
    ),
    ...bulbs.map(
      ([x, y]) =>
        path(circle(x, y + 11, 30), {
          fill: radialGradientFill([stop(0, colour, 0.6), stop(1, colour, 0)], x, y + 11, 30),
        }) + path(circle(x, y + 11, 7, 9), { fill: radialGradientFill(['#FFFFFF', colour], x - 2, y + 8, 10) }),
    ),
  );
};

function counter(): string {
  // The seven panels run from x 20 to 1060, which leaves equal margins on a width of 1080. They
  // reach down to y 922, past the canvas, so their lower edges stay out of sight.
  return group(
    {},
    path(box(0, 742, width, 158), { fill: gradientFillBetween(['#7A4AB0', '#4A2880', '#2A1456'], 0, 742, 0, 900) }),
    ...Array.from({ length: 7 }, (_, i) =>
      path(box(20 + i * 152, 782, 128, 140, 10), { fill: 'none', stroke: '#2A1456', strokeWidth: 4, opacity: 0.55 }),
    ),
    place(drawLogo(), { x: 484, y: 776, scale: 1.12 }),
    path(box(-10, 722, width + 20, 32, 9), {
      fill: gradientFillBetween(['#E3B3F0', '#A96BD0', '#6B3A9E'], 0, 722, 0, 754),
    }),
    path(box(0, 724, width, 4, 2), { fill: '#FFE3F0', opacity: 0.75 }),
  );
}

type Scene = {
  hour: keyof typeof hours;
  view: keyof typeof views;
  mood: LumariMood;
  /**
   * Puts the window on the left and the shelves on the right; the default is the other way round.
   */
  left?: boolean;
  /**
   * `facing` is left out because `shop` derives it from the side on which the creature stands.
   */
  pet: Omit<PobbinPose, 'facing'>;
};

/**
 * In the shop the wrist ends up at y 414 + 350 * 0.86 = 715, just above the counter's top edge at
 * 722, so the hand seems to rest on it. Changing the figure's scale or height there breaks this.
 */
const onCounter: LumariArmPose = { elbow: [-146, 308], wrist: [-96, 350], hand: 'flat', turn: 78, flip: true };
const glances = {
  kind: { eyes: 'open', brows: 'soft', mouth: 'smile' },
  merry: { eyes: 'glad', brows: 'high', mouth: 'laugh' },
  eager: { eyes: 'open', brows: 'high', mouth: 'grin' },
} satisfies { [name: string]: LumariFaceFeatures };

/** In the shop, Lumari always looks friendly, whatever her mood. */
const glad: Record<'greeting' | 'listening' | 'busy' | 'proud' | 'merry' | 'thankful', LumariMood> = {
  greeting: {
    face: glances.eager,
    tilt: -6,
    near: onCounter,
    far: { elbow: [148, 300], wrist: [186, 206], hand: 'open', turn: 12, flip: true },
  },
  listening: {
    face: glances.kind,
    tilt: 7,
    near: onCounter,
    far: { elbow: [138, 318], wrist: [86, 170], hand: 'fist', turn: -16, flip: true },
  },
  busy: {
    face: glances.kind,
    tilt: -5,
    near: onCounter,
    far: { elbow: [152, 292], wrist: [188, 186], hand: 'fist', turn: 6, flip: true, held: drawFeatherPen() },
    isWriting: true,
  },
  proud: {
    face: glances.kind,
    tilt: -7,
    near: onCounter,
    far: { elbow: [138, 314], wrist: [44, 266], hand: 'flat', turn: -62 },
  },
  merry: {
    face: glances.merry,
    tilt: 6,
    near: { elbow: [-154, 284], wrist: [-192, 190], hand: 'open' },
    far: { elbow: [154, 282], wrist: [192, 188], hand: 'open', flip: true },
  },
  thankful: {
    face: { eyes: 'calm', brows: 'soft', mouth: 'smile', blush: 1.2 },
    tilt: 4,
    near: { elbow: [-132, 318], wrist: [-13, 268], hand: 'flat', turn: 4 },
    far: { elbow: [132, 316], wrist: [13, 268], hand: 'flat', turn: -4, flip: true },
  },
};

/**
 * The position in this list determines both the picture's name and its seed. Inserting a day in
 * the middle renames those after it and changes their shelves, so new ones belong at the end.
 */
const days: Scene[] = [
  { hour: 'dusk', view: 'mountains', mood: glad.greeting, pet: {} },
  { hour: 'midnight', view: 'town', mood: glad.listening, pet: { blink: 1 } },
  { hour: 'dawn', view: 'sea', mood: glad.merry, left: true, pet: { hop: 16 } },
  { hour: 'ocean', view: 'sea', mood: glad.busy, pet: {} },
  { hour: 'forest', view: 'mountains', mood: glad.proud, left: true, pet: {} },
  { hour: 'gold', view: 'town', mood: glad.merry, pet: { hop: 10, lean: 8 } },
  { hour: 'frost', view: 'mountains', mood: glad.greeting, left: true, pet: {} },
  { hour: 'neon', view: 'town', mood: glad.proud, pet: {} },
  { hour: 'dusk', view: 'sea', mood: glad.listening, left: true, pet: {} },
  { hour: 'midnight', view: 'mountains', mood: glad.busy, pet: { blink: 1 } },
  { hour: 'dawn', view: 'town', mood: glad.greeting, pet: { hop: 12 } },
  { hour: 'ember', view: 'mountains', mood: glad.listening, left: true, pet: { hop: 22 } },
  { hour: 'gold', view: 'sea', mood: glad.proud, pet: {} },
  { hour: 'forest', view: 'sea', mood: glad.merry, pet: {} },
  { hour: 'frost', view: 'town', mood: glad.busy, left: true, pet: { lean: 10 } },
];

/**
 * The figure is painted before the counter, which hides the lower part of her gown; the creature
 * comes after it and stands in front.
 */
function shop({ hour: name, view, mood, left = false, pet }: Scene, seed: number): string {
  const hour: SkyColours = hours[name];
  // Base colour of the wall, tinted slightly by the haze of the hour. The wall's gradient and its
  // pattern of sparks are both derived from it.
  const paper = mix('#3A2180', hour.haze, 0.16);
  const room = { width, height };
  // Window and shelves swap sides together. The soft light further down is centred on the window
  // as well, at 50 + 170 = 220 or 690 + 170 = 860, so these numbers must be changed as a set.
  const [shelves, petAt] = left ? [670, 270] : [30, 810];
  // Shelf seeds are `seed * 7 + i` with i from 0 to 2: picture 1 uses 7 to 9 and picture 2 uses 14
  // to 16, so neighbouring pictures share no shelf.
  return wrapInSvg(
    width,
    height,
    path(box(0, 0, width, height), {
      fill: gradientFillBetween([shade(paper, 0.15), paper, shade(paper, 0.4)], 0, 0, 0, height),
    }),
    path(
      Array.from({ length: 60 }, (_, i) =>
        sparkPath((i % 10) * 112 + (Math.floor(i / 10) % 2) * 56, Math.floor(i / 10) * 130 + 60, 8, 0.2, 0.7),
      ).join(''),
      { fill: tintColour(paper, 0.4), opacity: 0.3 },
    ),
    place(window(hour, view), { x: left ? 50 : 690, y: 190 }),
    ...[266, 430, 594].map((y, i) => place(shelf(seed * 7 + i, 380), { x: shelves, y })),
    path(box(0, 0, width, height), {
      fill: radialGradientFill([stop(0, hour.sun, 0.4), stop(1, hour.sun, 0)], left ? 220 : 860, 370, 620),
      blend: 'soft-light',
    }),
    lights('#FFC98A'),
    path(circle(MIDDLE, 470, 330), {
      fill: radialGradientFill([stop(0, '#1B0D3F', 0.6), stop(1, '#1B0D3F', 0)], MIDDLE, 510, 330),
    }),
    place(drawLumari(mood), { x: MIDDLE, y: 414, scale: 0.86 }),
    counter(),
    place(pobbin({ ...pet, facing: left ? 30 : -30 }), { x: petAt, y: 664, scale: 1.55 }),
    drawFloatingDust(room, { seed, count: 26, colour: '#FFDCA8', from: 0.1, to: 0.85, size: 0.6 }),
  );
}

/**
 * Numbers start at 1 and are padded to two digits, from `scene-01` to `scene-15`.
 */
export const dailyShopPictures = days.map((day, i) => ({
  name: `scene-${String(i + 1).padStart(2, '0')}`,
  // Painting waits until `draw` is called, so listing the names costs little.
  draw: () => shop(day, i + 1),
}));

/**
 * The mood is copied before the hearts are added, which leaves the shared one unchanged. Seed 21
 * lies beyond the 15 used for the days, so the shelves get seeds of their own.
 */
export const drawPurchaseThanks = () =>
  shop(
    {
      hour: 'dusk',
      view: 'town',
      mood: { ...glad.thankful, signs: ['hearts'] },
      pet: { hop: 18 },
    },
    21,
  );
