/*
 * Collects the places of one story: a night scene with a striped tent, the ring inside it, and the
 * upward view taken from the neighbouring module. Each view is a function whose amounts default to
 * 0, so calling it with nothing gives the resting picture. An amount's name returns as a key under
 * does, beside its word stems, so a rename has to reach both. Views with a goat keep the rest of
 * their input in now and pass it to drawCreature, which is why seconds is read from there.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawCrescentMoon, drawGrassBlades, drawGround, drawHill, drawSky, drawStars } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawTerracedHouses } from './kit/town';
import { drawEscalerilla, drawFirefliesOnStairs } from './luciernaga-escalerilla';

const [INK, NIGHT, PLUM, RED, CREAM, GLOW] = ['#0C0A24', '#221A56', '#5E2E7A', '#D83A3E', '#FFF2D2', '#C8FF6A'];

/**
 * Builds the tent upwards from its foot line, with x as the middle and u scaling every measure.
 * Ten stripes run from the tip to the eaves and on to the ground; the wall starts at 232u,
 * slightly above the roof's end at 230u, so no gap opens between them. The scallops swap the two
 * colours to stand out against the stripe behind.
 */
const big = (x: number, foot: number, u: number) =>
  drawRepeatedly(10, i => {
    const [a, b] = [i / 10, (i + 1) / 10];
    // Turns a fraction of the width into an x around the middle: with x 660, u 0.92 and w 760, t 0
    // gives 310.4 and t 1 gives 1009.6.
    const at = (t: number, w: number) => x + (t - 0.5) * w * u;
    return fill(
      `M${x} ${foot - 620 * u}Q${at(a, 330)} ${foot - 400 * u} ${at(a, 760)} ${foot - 230 * u}H${at(b, 760)}Q${at(b, 330)} ${foot - 400 * u} ${x} ${foot - 620 * u}ZM${at(a, 760)} ${foot - 232 * u}V${foot}H${at(b, 760)}V${foot - 232 * u}Z`,
      i % 2 ? CREAM : RED,
    );
  }) +
  drawRepeatedly(10, i =>
    fill(
      `M${x + (i / 10 - 0.5) * 760 * u} ${foot - 234 * u}h${76 * u}q${-38 * u} ${76 * u} ${-76 * u} 0Z`,
      i % 2 ? RED : CREAM,
    ),
  ) +
  fill(
    `M${x - 70 * u} ${foot}Q${x - 40 * u} ${foot - 160 * u} ${x} ${foot - 220 * u}Q${x + 40 * u} ${foot - 160 * u} ${x + 70 * u} ${foot}Z`,
    '#FFE27A',
  ) +
  drawLine(`M${x} ${foot - 620 * u}V${foot - 690 * u}`, INK, 6 * u) +
  fill(`M${x} ${foot - 690 * u}l${66 * u} ${20 * u}l${-66 * u} ${20 * u}Z`, GLOW);

/**
 * In the first view the goat walks from 560, 1500 to 660, 1170, towards the tent door, shrinking
 * to 0.28 of its size. Its opacity stays 1 up to enter 0.94 and then falls to 0, with 0.97 giving
 * 0.5, so it fades without a jump. The ground shadow stays behind and is therefore dropped as soon
 * as enter exceeds 0. The fireflies get a time of 0 until buzz is above 0, which holds them still.
 */
export const luciernagaPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 15,
    rough: 0.34,
    shadow: '#0A0622',
    inks: [INK, '#3A1E66', '#C83A4E', '#FFC26A', '#FFFBE0'],
    pull: 0.22,
  },
  views: {
    '': ({ enter = 0, lit = 0, fall = 0, buzz = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          drawSky([INK, NIGHT, PLUM, '#C85A7A'], 950),
          drawStars(70, 600, CREAM),
          drawCrescentMoon(190, 470, 60, CREAM),
          drawHill(900, 90, '#34205E', { seed: 4 }),
          drawTerracedHouses(940, 90, ['#2A1A4E'], {
            wide: 90,
            to: 330,
            roof: '#1E1240',
            part: 0.3,
            door: null,
            rows: [2, 1],
          }),
          drawGround(940, ['#3E6A4A', '#1E3A34']),
          markMovablePart(
            'light lamp tent circus bulb big lantern',
            shiftAroundPoint(660, 1060, { tall: 1 - 0.7 * fall, narrow: 1 + 0.2 * fall }, big(660, 1060, 0.92)) +
              (lit > 0
                ? drawRepeatedly(22, i => {
                    // Bulbs 0 to 10 climb the left slope, the rest go down the right. The points
                    // are fixed numbers that fit a tent at 660, 1060 with scale 0.92, whose tip
                    // lies at 1060 - 620 * 0.92 = 489.6, so moving the tent means moving these
                    // too.
                    const [x, y] =
                      i < 11
                        ? [380 + i * 28, 846 - i * 36 + (i % 2) * 8]
                        : [660 + (i - 11) * 28, 486 + (i - 11) * 36 + (i % 2) * 8];
                    // Bulbs come on in order: lit 0.5 shows 0 to 11, and the last one needs more
                    // than 21 / 24 = 0.875, so the string is complete before lit reaches 1.
                    return lit > i / 24
                      ? fill(circle(x, y, 12), '#FFF6B8') + drawShine(x, y, 50, i % 2 ? '#FFD25A' : GLOW, 0.9)
                      : '';
                  }) + drawShine(660, 960, 460 * lit, '#FFE27A', 0.7 * lit)
                : ''),
            {
              does: {
                lit: 'light lit turn switch glow shin go com flash blink sparkl start on',
                fall: 'collaps fall blow',
              },
            },
          ),
          drawPlacedThing('goalnet', 160, 1130, 190),
          drawLine('M-20 1190H1020', CREAM, 8, { opacity: 0.7 }),
          fill('M616 1060H704L900 1790H240Z', '#F2C87A', { opacity: 0.5 }),
          drawRepeatedly(6, i => {
            // The power bunches the far lamp posts and spreads the near ones, as perspective does:
            // t runs 0, 0.09, 0.25, 0.46, 0.72, 1.
            const t = (i / 5) ** 1.5;
            return [-1, 1]
              .map(side => {
                const [x, y, u] = [660 - t * 90 + side * (70 + t * 330), 1130 + t * 520, 0.4 + t];
                return (
                  rect(x - 5 * u, y - 110 * u, 10 * u, 110 * u, INK) + fill(circle(x, y - 124 * u, 24 * u), '#FFE27A')
                );
              })
              .join('');
          }),
          (enter > 0 ? '' : drawGroundShadow(560, 1500, 170, 0.45)) +
            drawCreature('goat', 560, 1500, 330, now, {
              names: 'hero',
              trick: {
                does: { enter: 'enter go com walk step march' },
                shift: {
                  x: 100 * enter,
                  y: -330 * enter,
                  size: 1 - 0.72 * enter,
                  opacity: enter > 0.94 ? (1 - enter) / 0.06 : 1,
                },
                as: enter > 0 ? { gait: 'walk', phase: ((now.seconds ?? 0) * 1.3) % 1 } : undefined,
              },
            }),
          drawPlacedThing('orange', 330, 1600, 70),
          drawGrassBlades(1780, 150, '#12242A', { count: 60 }),
          markMovablePart(
            'firefly spark bug glowworm',
            drawFirefliesOnStairs(80, 120, 1300, 3, buzz > 0 ? (now.seconds ?? 0) : 0),
            {
              does: { buzz: 'danc fly flies mov swirl glow circl buzz swarm blink' },
            },
          ),
        ],
        {
          lift: 200,
          dark: [drawEdgeShadow('foot', 520, 0.5), drawEdgeShadow('top', 240, 0.3)],
          light: [drawShine(660, 900, 420, '#FFE27A', 0.6), drawShine(660, 440, 330, GLOW, 0.5)],
        },
      ),
    // Both goat tricks begin with a short dip or lean, and the checks on 0.15 and 0.14 switch it
    // off once its own stretch is over. The jump then carries the goat 270 right and 300 down, off
    // the drum. A flip turns it by -360 between 0.15 and 0.82, inside the airborne stretch from
    // 0.12 to 0.85. The darkening is the last layer, and the light shaft fades with it: out 0.5
    // leaves 0.275 of its 0.55.
    pista: ({ off = 0, flip = 0, cheer = 0, out = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 640, '#8A1A3A'),
          drawRepeatedly(14, i => {
            const [a, b] = [i / 14, (i + 1) / 14];
            return fill(`M500 -260L${a * 1900 - 450} 640H${b * 1900 - 450}Z`, i % 2 ? '#FFC24A' : '#C8243E');
          }),
          rect(0, 560, 1000, 260, PLUM) + drawRepeatedly(3, r => rect(0, 560 + r * 80, 1000, 14, '#8A4AA8')),
          markMovablePart(
            'audience crowd people everyone everybody person spectator',
            [
              [50, 0, '#F2A02E'],
              [180, 2, '#4AA8A0'],
              [250, 0, '#F2D27A'],
              [110, 1, '#E8506A'],
              [760, 0, '#4AA8A0'],
              [830, 2, '#F2A02E'],
              [950, 1, '#F2D27A'],
              [890, 0, '#E8506A'],
              [30, 2, '#8AC86A'],
              [960, 2, '#8AC86A'],
              [740, 1, '#F2A02E'],
            ]
              .map(([x, r, c], i) => {
                // Subtracting an absolute sine lets a spectator rise by up to 44 units but not
                // sink below the row, and i makes them hop at different moments. The casts are
                // needed because the mixed rows are typed as string or number.
                const [at, y] = [
                  x as number,
                  540 + (r as number) * 80 - 44 * cheer * Math.abs(Math.sin((now.seconds ?? 0) * 5 + i)),
                ];
                return rect(at - 30, y, 60, 70, c as string, 22) + fill(circle(at, y - 20, 24), '#7A4630');
              })
              .join(''),
            { does: { cheer: 'cheer clap jump go applaud laugh stand wav danc scream shout celebrat' } },
          ),
          drawGround(800, ['#F2A84A', '#8A2E4A']),
          fill(circle(500, 900, 400, 120), '#FFF0B8'),
          drawGroundShadow(500, 950, 200, 0.4),
          drawPlacedThing('drum', 500, 950, 330, { colour: '#2E5AC8' }),
          drawCreature('goat', 500, 742, 400, now, {
            names: 'hero',
            trick: {
              does: { flip: 'flip backflip somersault salto roll do', off: 'jump leap hop climb get com step' },
              shift: {
                x: 270 * span(off, 0.15, 0.75),
                y:
                  26 * arc(off / 0.15) * (off < 0.15 ? 1 : 0) -
                  190 * arc(span(off, 0.15, 0.75)) +
                  300 * span(off, 0.15, 0.75) ** 1.6 -
                  330 * arc(span(flip, 0.12, 0.85)),
                turn: -360 * span(flip, 0.15, 0.82) + 9 * arc(flip / 0.14) * (flip < 0.14 ? 1 : 0),
              },
              as: arc(span(off, 0.15, 0.75)) > 0.1 || arc(span(flip, 0.12, 0.85)) > 0.1 ? { gait: 'run' } : undefined,
            },
          }),
          drawRepeatedly(9, i => {
            const x = 20 + i * 120;
            // Tops rise by 22 for each step away from the middle, from 1290 to 1202 at the ends;
            // the studs use the same slope and stay 110 below them.
            return rect(x - 62, 1290 + Math.abs(i - 4) * -22, 124, 500, i % 2 ? CREAM : RED, 20);
          }),
          drawRepeatedly(9, i => fill(circle(20 + i * 120, 1400 - Math.abs(i - 4) * 22, 26), '#FFC24A')),
          drawFirefliesOnStairs(50, 60, 500, 8),
          markMovablePart('spotlight light lamp', darkenPicture(out), { does: { out: EXTINGUISH_VERBS } }),
        ],
        {
          dark: [
            drawEdgeShadow('top', 160, 0.4),
            drawEdgeShadow('foot', 380, 0.45),
            drawEdgeShadow('left', 160, 0.35),
            drawEdgeShadow('right', 160, 0.35),
          ],
          light: [drawLightShaft('440 0,560 0,880 900,120 900', '#FFF2B0', 0.55 * (1 - out), 0.2 * (1 - out))],
        },
      ),
    escalerilla: drawEscalerilla,
  },
};
