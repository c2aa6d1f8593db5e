/*
 * Draws a clothed body as layered SVG, to be set below a head. `bodyOf` turns the build into a few
 * measures, paints the bare neck and shoulders, and lets the tailor chosen by the outfit paint
 * over them. Tailors write outlines as text for the right half, with y growing downwards, and
 * `whole`, `on` and `line` mirror or flip them. `cloth` gives a garment its folds and light, while
 * `edge` and `button` add the trim. What comes later in a group covers what came before, so the
 * order of the pieces is part of the drawing.
 */
import { dim, fade, light, mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, mirrored, points, smooth, spark, stroke } from '../path';
import { beam, group, lamp, path, stop } from '../svg';

type Outfit = 'robe' | 'cloak' | 'armour' | 'coat' | 'suit' | 'uniform' | 'dress' | 'hoodie' | 'tunic';
export type Clothes = { outfit: Outfit; colour: string; trim: string; shirt?: string };

/** The measures of a body below a head whose chin is at 112: half the neck, half the shoulders, and how high they stand. */
type Frame = { neck: number; wide: number; high: number };

const sides = [-1, 1] as const;
/**
 * Flips x for the left side and leaves the height and the third value alone: '10 212 0' becomes
 * [-10, 212, 0] for side -1.
 */
const on = (side: number, text: string): Point[] => points(text).map(([x, y, round]): Point => [x * side, y, round]);
/** An outline given by its right half. */
const whole = (text: string) => {
  // The texts passed in start and end at x 0, so the half and its mirror image meet on the centre
  // line and close into one outline.
  const half = points(text);
  return smooth([...half, ...mirrored(half)]);
};
/**
 * An open curve for trims and seams; closing it would draw a line back from the last point to the
 * first.
 */
const line = (text: string, side = 1) => smooth(on(side, text), { closed: false });

function flesh({ neck, wide, high }: Frame, skin: string): string {
  // The neck starts at 60, well above the chin at 112, so no gap opens below the head. For the
  // slightest build (26, 118, 172) the right side runs through 42 150, 73.2 170, 113.3 200 and 130
  // 292.
  const shape = whole(
    `0 60 0, ${neck} 60 0, ${neck - 2} 128, ${neck + 16} ${high - 22}, ${wide * 0.62} ${high - 2}, ${wide * 0.96} ${high + 28}, ${wide + 12} ${high + 120}, ${wide + 14} 460 0, 0 460 0`,
  );
  // The shadow under the chin and the two collarbones are blurred, so they are clipped to the
  // body; without the clip they would smear past its edge.
  return group(
    {},
    path(shape, { fill: beam([light(skin, 0.12), skin, dim(skin, 0.2)], -wide, 120, wide, 300) }),
    group(
      { clip: shape },
      path(smooth(points('-60 60, 60 60, 52 122, 24 150, 0 157, -20 148, -46 120')), {
        fill: dim(skin, 0.5),
        opacity: 0.6,
        blur: 5,
      }),
      ...sides.map(side =>
        path(
          stroke([
            [side * 8, 170, 1],
            [side * 40, 177, 4],
            [side * wide * 0.6, high + 6, 1],
          ]),
          { fill: dim(skin, 0.4), opacity: 0.45, blur: 1.5 },
        ),
      ),
    ),
  );
}

/** Cloth over the shoulders with an opening at the neck, given from its lowest point up to the side of the neck. */
const shoulders = ({ neck, wide, high }: Frame, opening: string) =>
  whole(
    `${opening}, ${neck + 16} ${high - 26}, ${wide * 0.56} ${high - 10}, ${wide * 0.93} ${high + 16}, ${wide + 14} ${high + 62}, ${wide + 26} ${high + 150}, ${wide + 30} 480 0, 0 480 0`,
  );

/** Folds, a lit shoulder and the rosy light from behind. */
function cloth({ wide, high }: Frame, shape: string, colour: string): string {
  // A fold widens as it falls: `fold(1, 0.78, 20)` is 2 wide at the shoulder, 20 at the middle and
  // 34 at the foot, while x goes from 0.78 to 0.84 and back to 0.70 of the shoulder width.
  const fold = (side: number, at: number, width: number) =>
    stroke([
      [side * wide * at, high + 14, 2],
      [side * wide * (at + 0.06), high + 100, width],
      [side * wide * (at - 0.08), 480, width * 1.7],
    ]);
  // The details span the whole body even when `shape` is a single panel, and the clip keeps what
  // falls on it. This way separate panels of a garment share one light from the upper left. The
  // rim is a stroke 7 wide centred on the outline, so just its inner half shows; its stops are
  // clear in the middle, leaving violet on the left and rose on the right.
  return group(
    {},
    path(shape, {
      fill: beam([light(colour, 0.2), colour, shade(colour, 0.45)], -wide * 0.8, high - 30, wide * 0.7, 440),
    }),
    group(
      { clip: shape },
      path(sides.map(side => fold(side, 0.78, 20) + fold(side, 0.42, 9)).join(''), {
        fill: shade(colour, 0.6),
        opacity: 0.5,
        blur: 6,
      }),
      path(
        stroke([
          [-wide * 0.4, high - 8, 3],
          [-wide * 0.86, high + 14, 15],
          [-wide - 4, high + 110, 15],
        ]),
        { fill: light(colour, 0.4), opacity: 0.45, blur: 6 },
      ),
      path(shape, {
        fill: 'none',
        stroke: beam(
          [stop(0, '#CFB4FF', 0.85), stop(0.4, '#CFB4FF', 0), stop(0.6, '#FF9DB8', 0), stop(1, '#FF9DB8', 0.95)],
          -wide,
          0,
          wide,
          0,
        ),
        strokeWidth: 7,
        blur: 2.4,
      }),
    ),
  );
}

/**
 * The gradient has a fixed place on the body instead of following the piece, so trims on both
 * sides look lit by the same light.
 */
const edge = (d: string, trim: string, width = 6) =>
  path(d, {
    fill: 'none',
    stroke: beam([light(trim, 0.5), trim, shade(trim, 0.35), trim], -70, 120, 70, 420),
    strokeWidth: width,
    strokeLinejoin: 'round',
    strokeLinecap: 'round',
  });

/**
 * The highlight sits up and to the left of the middle, in step with the light on the cloth. A
 * button of radius 5 at (0, 366) is lit from (-1.5, 364) with a reach of 6.5.
 */
const button = (x: number, y: number, trim: string, r = 5) =>
  path(circle(x, y, r), { fill: lamp([light(trim, 0.7), trim, shade(trim, 0.4)], x - r * 0.3, y - r * 0.4, r * 1.3) });

/**
 * Takes the clothes with `shirt` filled in, as `bodyOf` supplies the default; a tailor that shows
 * no shirt simply ignores it.
 */
type Tailor = (frame: Frame, clothes: Required<Clothes>) => string;

const tunic: Tailor = (frame, { colour, trim }) => {
  const { neck } = frame;
  // This runs from the neck down, as a seam for one side, while `shoulders` wants its opening from
  // the lowest point up. The points must be changed in both texts, or the trim leaves the edge of
  // the cloth.
  const opening = `${neck + 8} 134, ${neck * 0.7} 176, 0 232 0`;
  return group(
    {},
    cloth(frame, shoulders(frame, `0 232 0, ${neck * 0.7} 176, ${neck + 8} 136 .5`), colour),
    ...sides.map(side => edge(line(opening, side), trim, 8)),
    ...sides.map(side =>
      path(line(`${neck + 17} 138, ${neck * 0.7 + 11} 180, 0 250 0`, side), {
        fill: 'none',
        stroke: trim,
        strokeWidth: 1.6,
        opacity: 0.7,
      }),
    ),
    ...[246, 262].map(y =>
      path(`M-9 ${y}L9 ${y + 10}M9 ${y}L-9 ${y + 10}`, {
        fill: 'none',
        stroke: light(trim, 0.3),
        strokeWidth: 2.4,
        strokeLinecap: 'round',
      }),
    ),
  );
};

const robe: Tailor = (frame, { colour, trim, shirt }) => {
  const { neck } = frame;
  // The front edge that lies on top. It crosses the centre line between 250 and 320 and ends at x
  // -44, so the robe looks wrapped over.
  const fall = `${neck + 8} 130, ${neck * 0.86} 182, 8 250, -22 320, -44 480`;
  // The shirt comes first and shows through the opening. The lower edge is trimmed before the
  // upper one, whose soft shadow has to fall on it, and a thin dark seam finishes the upper trim.
  return group(
    {},
    path(whole(`0 300 0, ${neck + 12} 140 .2, 0 172 0`), {
      fill: beam(['#FFFFFF', shirt, shade(shirt, 0.25)], 0, 140, 0, 300),
    }),
    cloth(frame, shoulders(frame, `0 258 0, ${neck * 0.8} 184, ${neck + 8} 134 .5`), colour),
    edge(line(`${-neck - 8} 130, ${-neck * 0.86} 182, -4 256 0`), trim, 12),
    path(line(fall), { fill: 'none', stroke: shade(colour, 0.65), strokeWidth: 18, opacity: 0.4, blur: 3 }),
    edge(line(fall), trim, 12),
    path(line(fall), { fill: 'none', stroke: shade(trim, 0.5), strokeWidth: 1.4, opacity: 0.8 }),
  );
};

const cloak: Tailor = (frame, { colour, trim }) => {
  const { neck, wide, high } = frame;
  // A darker garment lies beneath, then one closed panel for each side. The trim repeats the
  // panel's front points from the foot up to the neck. The panels stop at x 10 and -10 near the
  // throat, and the clasp of radius 16 bridges that gap, so it has to come after them.
  return group(
    {},
    cloth(frame, shoulders(frame, `0 206 0, ${neck * 0.7} 172, ${neck + 6} 138 .5`), shade(colour, 0.35)),
    ...sides.map(side =>
      cloth(
        frame,
        smooth(
          on(
            side,
            `10 212 0, 42 160, ${neck + 19} 122, ${wide * 0.66} ${high - 16}, ${wide + 8} ${high + 34}, ${wide + 32} ${high + 130}, ${wide + 38} 480 0, 60 480 0, 34 330`,
          ),
        ),
        colour,
      ),
    ),
    ...sides.map(side => edge(line(`60 480, 34 330, 10 212, 42 160, ${neck + 19} 122`, side), trim)),
    path(circle(0, 208, 16), { fill: lamp([light(trim, 0.8), trim, shade(trim, 0.45)], -5, 201, 23) }),
    path(spark(0, 208, 12, 0.26, 0.85), { fill: '#fff' }),
  );
};

const armour: Tailor = (frame, { colour, trim }) => {
  const { neck, wide, high } = frame;
  // Some of the outfit's colour goes into the metal, so armour in different colours stays
  // distinguishable.
  const steel = mix('#8E96C8', colour, 0.4);
  // Unlike cloth, a plate gets a gradient around its own middle, which gives it a highlight of its
  // own.
  const shine = (x: number, y: number, reach: number) =>
    beam(['#FFFFFF', light(steel, 0.35), shade(steel, 0.4), light(steel, 0.15)], x - reach, y - 40, x + reach, y + 60);
  // `drop` lowers a shoulder plate and pulls its outer edge in by a fifth of the drop: at 40 the
  // edge is at `wide` + 12 instead of `wide` + 20.
  const plate = (side: number, drop: number) =>
    smooth(
      on(
        side,
        `${neck + 24} ${high - 26 + drop}, ${wide * 0.8} ${high - 30 + drop}, ${wide + 20 - drop * 0.2} ${high + 8 + drop}, ${wide + 27 - drop * 0.2} ${high + 48 + drop}, ${wide * 0.82} ${high + 28 + drop}, ${neck + 40} ${high + 12 + drop}`,
      ),
    );
  // The shoulder plates are drawn from the lowest (40) to the highest (0), so the upper ones
  // overlap those below. The collar follows the breastplate for the same reason.
  return group(
    {},
    cloth(frame, shoulders(frame, `0 166, ${neck + 10} 148`), steel),
    path(whole(`0 196 0, 40 190, ${wide * 0.62} 214, ${wide * 0.7} 300, ${wide * 0.56} 400, 0 430 0`), {
      fill: shine(0, 260, 80),
      stroke: trim,
      strokeWidth: 2.6,
    }),
    path(`M0 196V480`, { fill: 'none', stroke: shade(steel, 0.5), strokeWidth: 2 }),
    path(spark(0, 258, 26, 0.22, 0.62), { fill: light(trim, 0.6), halo: trim, haloSize: 3 }),
    path(whole(`0 126, ${neck + 12} 114, ${neck + 18} 154, 0 176`), {
      fill: shine(0, 140, 50),
      stroke: trim,
      strokeWidth: 2.2,
    }),
    ...sides.flatMap(side =>
      [40, 20, 0].map(drop =>
        path(plate(side, drop), { fill: shine(side * wide * 0.8, high + drop, 60), stroke: trim, strokeWidth: 2.2 }),
      ),
    ),
  );
};

/** Jacket, lapels and what is worn below them. */
const jacket = (frame: Frame, colour: string, lapel: string, trim: string) =>
  cloth(frame, shoulders(frame, `0 330 0, 36 220, ${frame.neck + 11} 132 .4`), colour) +
  sides
    .map(side =>
      path(
        smooth(
          on(
            side,
            `${frame.neck + 8} 122 .1, ${frame.neck + 36} 158 .2, 62 210 .1, 47 219 .1, 53 238 .1, 2 336 0, 26 220`,
          ),
        ),
        {
          fill: beam([light(lapel, 0.26), lapel, shade(lapel, 0.3)], side * 20, 130, side * 60, 320),
          stroke: trim,
          strokeWidth: 1.8,
        },
      ),
    )
    .join('');

/**
 * The front reaches down to 480 because the garment above decides how much of it shows. The two
 * collar leaves are drawn last, with a thin outline that sets them off from the equally pale
 * front.
 */
const shirtFront = ({ neck }: Frame, shirt: string) =>
  path(whole(`0 148 0, ${neck + 4} 126 .2, ${neck + 14} 200, 44 480 0, 0 480 0`), {
    fill: beam(['#FFFFFF', shirt, shade(shirt, 0.3)], -40, 130, 40, 400),
  }) +
  sides
    .map(side =>
      path(smooth(on(side, `1 152 0, ${neck + 3} 122 0, ${neck + 10} 150 0, 20 180 0`)), {
        fill: beam(['#FFFFFF', shade(shirt, 0.14)], 0, 122, 0, 180),
        stroke: shade(shirt, 0.35),
        strokeWidth: 1,
      }),
    )
    .join('');

/**
 * The jacket's opening ends at 330. The shirt buttons, down to 290, are drawn before the jacket
 * and lie within the opening; the jacket's own, at 362 and 408, sit below it and come after.
 */
const coat: Tailor = (frame, { colour, trim, shirt }) =>
  group(
    {},
    shirtFront(frame, shirt),
    path(`M0 190V480`, { fill: 'none', stroke: shade(shirt, 0.3), strokeWidth: 1.6 }),
    ...[214, 252, 290].map(y => button(0, y, shade(shirt, 0.25), 3.2)),
    jacket(frame, colour, light(colour, 0.06), trim),
    button(0, 362, trim, 6),
    button(0, 408, trim, 6),
  );

/**
 * The tie ends at 330, the very point where the jacket closes, and is drawn first so that the
 * lapels lie over it. `trim` colours the tie alone here; the lapels are outlined in a darker shade
 * of the cloth.
 */
const suit: Tailor = (frame, { colour, trim, shirt }) =>
  group(
    {},
    shirtFront(frame, shirt),
    path(smooth(points('-11 154 0, 11 154 0, 8 173 0, 17 300 0, 0 330 0, -17 300 0, -8 173 0')), {
      fill: beam([light(trim, 0.2), trim, shade(trim, 0.45)], -16, 156, 16, 330),
    }),
    jacket(frame, colour, shade(colour, 0.16), shade(colour, 0.5)),
    button(0, 366, shade(colour, 0.5), 5),
  );

const uniform: Tailor = (frame, { colour, trim }) => {
  const { neck, wide, high } = frame;
  // The front edge runs at x 13 and is 2.6 wide, which keeps it clear of the buttons, whose radius
  // of 6 is centred on x 0. The shoulder pieces come last, over the cloth.
  return group(
    {},
    cloth(frame, shoulders(frame, `0 146, ${neck + 8} 138`), colour),
    path(whole(`0 124, ${neck + 6} 108, ${neck + 11} 144, 0 164`), {
      fill: beam([light(colour, 0.24), colour, shade(colour, 0.3)], -40, 110, 40, 160),
      stroke: trim,
      strokeWidth: 2.4,
    }),
    edge(`M13 162V480`, trim, 2.6),
    ...[194, 240, 286, 332].map(y => button(0, y, trim, 6)),
    ...sides.map(side =>
      path(
        smooth(
          on(
            side,
            `${neck + 30} ${high - 22}, ${wide * 0.84} ${high - 4}, ${wide + 6} ${high + 26}, ${wide * 0.8} ${high + 20}, ${neck + 30} ${high - 4}`,
          ),
        ),
        {
          fill: beam([light(trim, 0.6), trim, shade(trim, 0.4)], side * 60, high - 20, side * wide, high + 30),
          stroke: shade(trim, 0.4),
          strokeWidth: 1,
        },
      ),
    ),
  );
};

const dress: Tailor = (frame, { colour, trim }) => {
  const { neck, wide, high } = frame;
  // The bodice's upper points in reverse order, so the trim lies right on its edge; change both
  // together.
  const top = `${wide * 0.62} 222, 44 238, 0 260`;
  // The bodice is built with `whole` instead of `shoulders`, as its top lies below the shoulders
  // and leaves the skin from `flesh` in view. The sleeves are separate panels for the same reason.
  return group(
    {},
    cloth(
      frame,
      whole(`0 260 .5, 44 238, ${wide * 0.62} 222 .3, ${wide * 0.8} 290, ${wide * 0.74} 480 0, 0 480 0`),
      colour,
    ),
    ...sides.map(side =>
      cloth(
        frame,
        smooth(
          on(
            side,
            `${wide * 0.6} ${high + 34}, ${wide * 0.92} ${high + 22}, ${wide + 22} ${high + 62}, ${wide + 18} ${high + 128}, ${wide * 0.8} ${high + 118}`,
          ),
        ),
        light(colour, 0.06),
      ),
    ),
    ...sides.map(side => edge(line(top, side), trim, 5)),
    ...sides.map(side =>
      path(line(`${neck + 2} 134, 18 168, 0 176`, side), { fill: 'none', stroke: trim, strokeWidth: 2 }),
    ),
    path(spark(0, 186, 13, 0.3, 0.75), { fill: light(trim, 0.6), halo: trim, haloSize: 3 }),
  );
};

const hoodie: Tailor = (frame, { colour, trim }) => {
  const { neck } = frame;
  const fold = `${neck + 40} 112, ${neck + 20} 162, 0 212`;
  // Each half of the hood's rim is a dark stroke of 31 under a lit one of 27, which leaves a
  // border of 2. Both dark strokes come first, or the second would cut across the lit one where
  // they meet at 0 212.
  return group(
    {},
    cloth(frame, shoulders(frame, `0 202, ${neck + 2} 158`), colour),
    ...sides.map(side =>
      path(line(fold, side), { fill: 'none', stroke: shade(colour, 0.5), strokeWidth: 31, strokeLinecap: 'round' }),
    ),
    ...sides.map(side =>
      path(line(fold, side), {
        fill: 'none',
        stroke: beam([light(colour, 0.32), colour, shade(colour, 0.3)], -80, 110, 80, 220),
        strokeWidth: 27,
        strokeLinecap: 'round',
      }),
    ),
    ...sides.map(side => edge(line('20 214, 24 270, 19 318', side), trim, 4.5)),
  );
};

/**
 * The mapped type makes the compiler demand a tailor for each name in `Outfit`, so a new outfit
 * cannot be left without one.
 */
const wardrobe: { [name in Outfit]: Tailor } = { tunic, robe, cloak, armour, coat, suit, uniform, dress, hoodie };

/** Neck, shoulders and what lies over them; `build` from 0 (slight) to 1 (broad). */
export function bodyOf(
  { outfit, colour, trim, shirt = '#EDE4FA' }: Clothes,
  { skin, build }: { skin: string; build: number },
): string {
  // `build` 0 gives 26, 118 and 172; 1 gives 41, 166 and 162. As y grows downwards, the smaller
  // `high` means that broad shoulders stand higher.
  const frame = { neck: 26 + 15 * build, wide: 118 + 48 * build, high: 172 - 10 * build };
  const hood =
    outfit === 'hoodie' &&
    path(whole(`0 64, ${frame.neck + 42} 92, ${frame.neck + 50} 150, ${frame.neck + 18} 196, 0 212`), {
      fill: beam([shade(colour, 0.2), shade(colour, 0.6)], 0, 70, 0, 210),
    });
  // The back of the hood has to lie behind the neck, so it is drawn here and not by the `hoodie`
  // tailor; for other outfits its place holds `false`. The blurred dark ellipse comes last, to let
  // skin and cloth sink into shadow at the foot.
  return group(
    {},
    hood,
    flesh(frame, skin),
    wardrobe[outfit](frame, { outfit, colour, trim, shirt }),
    path(circle(0, 478, frame.wide * 1.5, 60), { fill: fade('#0C0620', 0.3), blur: 22 }),
  );
}
