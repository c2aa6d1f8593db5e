/*
 * Holds the outdoor views, a misty lake, a gateway at night and a snowy bell, together with the
 * three colours that the sibling view files import. Each view turns progress values into a fresh
 * drawing, with defaults that give the resting picture when nothing is passed. The lake and the
 * gateway share one building routine, which the lake flips to make a reflection. Timing offsets
 * come from an item's index, not from chance, so a window or bat behaves the same from one frame
 * to the next.
 */
import { mix, shade } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawBat } from './kit/figure';
import {
  drawGrassBlades,
  drawGround,
  drawHill,
  drawHorizontalBands,
  drawSky,
  drawSnowflakes,
  drawStars,
  drawSunOrMoonDisc,
} from './kit/land';
import { arc, shiftAroundPoint, swingDoor } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { drawMasonry } from './kit/town';

/**
 * Destructuring makes TypeScript read the array as a tuple, so each name is a plain string. The
 * order of names must match the order of values.
 */
export const [INK, MOON, GOLD] = ['#140A30', '#F4E6F8', '#FFC46A'];

/**
 * `colours` must not be empty: its last entry is blended into the farther hill, which ties that
 * hill to the sky at the horizon. The nearer hill is painted second and overlaps it.
 */
const hills = (colours: string[], land: string) =>
  drawSky(colours, 900) +
  drawHill(820, 150, mix(land, colours.at(-1)!, 0.4), { seed: 6 }) +
  drawHill(930, 110, land, { seed: 2 });
/**
 * Says whether a window is still dark while the lamps come on. At `lamps` 0 it answers false, so
 * the resting picture is lit; just above 0 the windows go dark and then return one by one. Window
 * i = 1, k = 0 waits for 0.08 + 4 / 13 * 0.9 = 0.36, and the latest possible threshold is about
 * 0.91, so they are all lit before `lamps` reaches 1.
 */
const isDark = (i: number, k: number, lamps: number) => lamps > 0 && lamps < 0.08 + (((i * 4 + k * 7) % 13) / 13) * 0.9;

/**
 * Builds five joined blocks from [offset, height, width], scaled by `u` and standing on `foot`;
 * the walls run 30 below it so that whatever is painted in front can hide the base. Even blocks
 * get tall spires and odd ones low roofs. Window columns number floor(width / 38), so a 170-wide
 * block has four. The second window row passes i + 3 to `isDark` to light at other times, and at
 * rest it shows every other window lit.
 */
const school = (x: number, foot: number, u: number, colour: string, lit = GOLD, lamps = 0) =>
  [
    [0, 300, 90],
    [90, 210, 170],
    [260, 380, 80],
    [340, 230, 190],
    [530, 330, 76],
  ]
    .map(
      ([at, h, w], i) =>
        rect(x + at! * u, foot - h! * u, w! * u, h! * u + 30, colour) +
        (i % 2
          ? fill(
              `M${x + (at! - 8) * u} ${foot - h! * u + 2}L${x + (at! + w! / 2) * u} ${foot - (h! + 64) * u}L${x + (at! + w! + 8) * u} ${foot - h! * u + 2}Z`,
              shade(colour, 0.3),
            )
          : fill(
              `M${x + (at! - 10) * u} ${foot - h! * u + 2}L${x + (at! + w! / 2) * u} ${foot - (h! + 150) * u}L${x + (at! + w! + 10) * u} ${foot - h! * u + 2}Z`,
              shade(colour, 0.3),
            )) +
        drawRepeatedly(Math.floor(w! / 38), k =>
          rect(
            x + (at! + 14 + k * 38) * u,
            foot - (h! - 44) * u,
            15 * u,
            34 * u,
            isDark(i, k, lamps) ? INK : lit,
            7 * u,
          ),
        ) +
        drawRepeatedly(Math.floor(w! / 38), k =>
          rect(
            x + (at! + 14 + k * 38) * u,
            foot - (h! - 128) * u,
            15 * u,
            34 * u,
            lamps > 0 ? (isDark(i + 3, k, lamps) ? INK : lit) : k % 2 ? lit : INK,
            7 * u,
          ),
        ),
    )
    .join('');

export const moorPlaces: StoryPlaces['views'] = {
  // The building is drawn with its foot at 0 and mirrored vertically, so its spires point down the
  // picture like a reflection. The moon's width follows a sine and its height a cosine, so it
  // squashes and stretches a quarter cycle apart; with `ripple` at 0 both factors are 1 and it
  // rests.
  mist: ({ ripple = 0, seconds = 0 } = {}) =>
    createPlaceDrawing(
      [
        rect(0, 0, 1000, 1778, verticalGradient(['#8A78B8', '#5E4E9A', '#2E2066'])),
        place(`<g transform="scale(1 -1)">${school(0, 0, 1.1, '#4A3A86', '#FFD89A')}</g>`, { x: 130, y: -60 }),
        drawManyRandomly(40, 6, ({ between }) => {
          const [x, y, long] = [between(-60, 960), between(0, 1750), between(60, 240)];
          // Two opposite curves close into a thin lens. A control point 9 away bends a quadratic
          // by half that, so the streak is 9 tall at its middle.
          return fill(`M${x} ${y}q${long / 2} -9 ${long} 0q${-long / 2} 9 ${-long} 0Z`, '#A898D0', { opacity: 0.6 });
        }),
        [330, 260]
          .map((r, i) => drawLine(circle(330, 560, r, r * 0.62), '#D8CCEC', 8 - i * 2, { opacity: 0.5 + i * 0.3 }))
          .join(''),
        markMovablePart(
          'moon reflection water lake ring',
          shiftAroundPoint(
            330,
            560,
            { narrow: 1 + 0.07 * ripple * Math.sin(seconds * 5), tall: 1 + 0.07 * ripple * Math.cos(seconds * 5) },
            fill(circle(330, 560, 196, 122), '#FFF4E0'),
          ) +
            drawRepeatedly(ripple > 0 ? 4 : 0, i => {
              // Four rings run a quarter cycle apart, each taking 1 / 0.35, or about 2.9 seconds,
              // to spread. Opacity reaches 0 just as `far` wraps back to 0, which hides the jump
              // from the widest ring to the narrowest.
              const far = (i / 4 + seconds * 0.35) % 1;
              return drawLine(circle(330, 560, 200 + far * 330, 122 + far * 220), '#E8DCF4', 8, { opacity: 1 - far });
            }),
          { does: { ripple: 'rippl wav shimmer mov shak glitter' } },
        ),
        [
          [400, 590],
          [470, 540],
        ]
          .map(([x, y]) => drawLine(circle(x!, y!, 44, 24) + circle(x!, y!, 22, 12), '#8A78B8', 6))
          .join(''),
        drawHorizontalBands(120, 1000, 5, '#F2E4F4', { opacity: 0.35, seed: 9 }),
        fillArea('560 640,1040 470,1040 1800,900 1800', '#3A2440'),
        drawRepeatedly(11, i => {
          // A board fills 0.86 of its share, and the remaining 0.14 lets the dark shape beneath
          // show as a gap.
          const [a, b] = [i / 11, (i + 0.86) / 11];
          // Maps distance along the jetty and distance across it to a slanted point: at(0, 600) is
          // 1160 430, beyond the right edge of the picture.
          const at = (t: number, side: number) => `${560 + 320 * t + side} ${640 + 1130 * t - side * 0.35}`;
          // The corners go round the outline; swapping two of them would make the board cross
          // itself.
          return fillArea(`${at(a, 0)},${at(a, 600)},${at(b, 600)},${at(b, 0)}`, i % 2 ? '#8A6278' : '#7A566E');
        }),
        markMovablePart(
          'boot shoe sock',
          [0, 1]
            .map(i =>
              place(
                fill('M-30 60C-36 10 -30 -60 0 -66C32 -60 36 10 30 60C20 76 -20 76 -30 60Z', INK) +
                  fill(circle(0, 34, 21, 24), '#E8607A'),
                { x: 700 + i * 84, y: 760 - i * 26, turn: -14 + i * 12 },
              ),
            )
            .join(''),
        ),
        markMovablePart(
          'tray cup coffee tea cocoa',
          place(
            rect(-110, -70, 220, 140, '#D8A23A', 22) +
              [-48, 48]
                .map(
                  x =>
                    drawLine(`M${x + (x < 0 ? -10 : 10)} -30L${x + (x < 0 ? -24 : 24)} -54`, MOON, 13) +
                    fill(circle(x, 0, 38), MOON) +
                    fill(circle(x, 0, 29), '#5A2E2A'),
                )
                .join(''),
            { x: 880, y: 1010, turn: -18 },
          ),
        ),
        drawGrassBlades(1790, 460, '#1E1248', { count: 40, to: 460 }),
      ],
      { dark: [drawEdgeShadow('foot', 380, 0.4)], light: [drawShine(330, 560, 380, '#FFF2FF', 0.45)] },
    ),
  // `open`, `lamps` and `bats` are taken out of `now`, so the owlets receive the remaining values,
  // `seconds` among them.
  night: ({ open = 0, lamps = 0, bats = 0, ...now } = {}) => {
    // Clips the sky, moon, building and path to the gateway, so none of them spills over the
    // pillars. The curve's crown is at y 355, not 300, because a cubic does not reach its control
    // points.
    const arch = 'M270 1180V520C270 300 730 300 730 520V1180Z';
    return createPlaceDrawing(
      [
        hills(['#100828', '#38207A', '#9A6AB8'], '#2A1A58'),
        drawStars(90, 620),
        group(
          { clip: arch },
          rect(200, 200, 600, 1000, verticalGradient(['#3A2A8A', '#C86AA0', GOLD], 300, 900)),
          drawSunOrMoonDisc(610, 470, 60, MOON),
          markMovablePart(
            'castle school light window lamp building',
            school(290, 900, 0.68, INK, lamps > 0 ? '#FFE08A' : GOLD, lamps),
            { does: { lamps: 'go light turn lit glow com switch shin on' } },
          ),
          fillArea('460 880,540 880,760 1190,240 1190', '#E8A27A'),
        ),
        [170, 730]
          .map(
            x =>
              drawMasonry(x, 470, 100, 740, '#6A5290', { high: 60 }) +
              rect(x - 16, 440, 132, 36, '#8A70B0') +
              drawCreature('owlet', x + 50, 442, 130, now, { names: 'owl bird', colour: '#4A3A7E' }),
          )
          .join(''),
        fill('M262 520C262 290 738 290 738 520H716C716 320 284 320 284 520Z', INK),
        markMovablePart(
          'gate door wing',
          swingDoor(
            284,
            800,
            open,
            drawRepeatedly(4, i => rect(284 + i * 34, 470 - i * 20, 9, 716 + i * 34, INK)) +
              rect(280, 780, 118, 12, INK) +
              rect(280, 1120, 118, 12, INK),
            0.7,
          ) + (open > 0 && open < 1 ? '' : ''),
          { does: { open: 'open creak swing mov' } },
        ),
        markMovablePart(
          'bat',
          drawRepeatedly(bats > 0 ? 13 : 0, i => {
            // Bats leave in five groups, each 0.1 behind the last. At `bats` 0.2 the groups have
            // `far` 0.3, 0.2, 0.1, 0 and 0; a waiting bat has size 0, and full size builds up by
            // `far` 0.25. The factor 1.5 lets even the last group get to 1.1 by the end.
            const far = Math.max(0, bats * 1.5 - (i % 5) * 0.1);
            // Read from `now` because this view does not destructure it; a missing clock counts as
            // 0.
            const seconds = now.seconds ?? 0;
            return drawBat(
              500 + Math.sin(i * 2.4) * (90 + far * 460) + 24 * Math.sin(seconds * 3 + i),
              900 - far * (560 + (i % 4) * 190),
              (30 + (i % 3) * 16) * Math.min(1, far * 4) + far * 24,
              Math.sin(seconds * 17 + i),
              INK,
            );
          }),
          { does: { bats: 'fly flies com appear flutter swarm ris leav escap' } },
        ),
        drawHill(1240, 40, '#20124A', { seed: 8 }),
        drawPlacedThing('suitcase', 210, 1370, 190, { colour: '#A8603A' }),
        drawGrassBlades(1790, 300, '#120830', { count: 80 }),
      ],
      {
        dark: [drawEdgeShadow('foot', 420, 0.4)],
        light: [drawShine(500, 760, 360, GOLD, 0.35), drawShine(210, 1270, 240, GOLD, 0.3)],
      },
    );
  },
  // The face, tongue and icicles sit inside one group turning about 500 270, so they swing with
  // the bell. Eyes shift by the larger of `stick` and `look`, not their sum, so doing both moves
  // them no farther than one. At `shut` 1 the eye keeps 30 * 0.08 = 2.4 of its height, and its
  // highlight goes once `shut` passes 0.5. Rim icicles 3 to 5 are unfilled because they would
  // cover the tongue, which spans 430 to 570. The snowman shrinks towards its foot, keeping 0.16
  // of its height while widening by half.
  snow: ({ ring = 0, stick = 0, shut = 0, melt = 0, look = 0, seconds = 0 } = {}) =>
    createPlaceDrawing(
      [
        drawSky(['#2E2466', '#7A6AB4', '#C8B8DC'], 900),
        drawMasonry(130, 60, 740, 1010, '#6E5A9A', { high: 60, wide: 130 }),
        fill('M90 80L500 -130L910 80Z', '#3A2A66') + fill('M80 90Q300 0 500 -60Q700 0 920 90V120H80Z', '#FFFFFF'),
        fill('M230 900V420C230 130 770 130 770 420V900Z', INK),
        rect(482, 150, 36, 130, '#8A6A4A') + rect(220, 250, 560, 34, '#8A6A4A'),
        markMovablePart(
          'bell tongue hero face',
          shiftAroundPoint(
            500,
            270,
            { turn: 13 * ring * Math.sin(seconds * 5.5) },
            [
              fill('M310 690C370 610 330 330 500 330C670 330 630 610 690 690Z', GOLD) +
                fill('M500 330C670 330 630 610 690 690H560C580 560 570 420 500 330Z', '#D8923A') +
                rect(280, 676, 440, 44, '#E8A24A', 20),
              [430, 570]
                .map(
                  x =>
                    fill(
                      circle(
                        x - 10 * Math.max(stick, look),
                        520 + 8 * Math.max(stick, look),
                        24,
                        30 * (1 - 0.92 * shut),
                      ),
                      INK,
                    ) +
                    (shut > 0.5
                      ? ''
                      : fill(circle(x + 8 - 20 * Math.max(stick, look), 510 + 18 * Math.max(stick, look), 8), MOON)),
                )
                .join(''),
              drawLine('M390 470Q426 450 460 476M540 476Q574 450 610 470', INK, 11),
              shiftAroundPoint(
                500,
                718,
                {
                  tall: 1 + 0.75 * stick + 0.14 * arc(stick) * Math.sin(seconds * 12),
                  turn: 16 * stick,
                  narrow: 1 + 0.1 * stick,
                },
                [
                  fill('M430 718H570V880C570 960 430 960 430 880Z', '#E8607A') + drawLine('M500 724V880', '#B83A5E', 9),
                  drawRepeatedly(5, i =>
                    fill(
                      `M${436 + i * 29} ${900 + [0, 26, 38, 26, 0][i]!}h24l-12 ${[80, 130, 190, 120, 70][i]!}Z`,
                      '#D8F0FF',
                    ),
                  ),
                ].join(''),
              ),
              drawRepeatedly(9, i =>
                fill(`M${290 + i * 48} 718h28l-14 ${30 + ((i * 7) % 4) * 14}Z`, i > 2 && i < 6 ? 'none' : '#D8F0FF'),
              ),
            ].join(''),
          ),
          {
            does: { stick: 'stick tongue lick show', look: 'look turn' },
            keeps: { ring: 'ring swing toll chim shak mov laugh sing', shut: 'blink wink clos' },
          },
        ),
        drawGround(1050, ['#F4EEFA', '#B4A4D4']),
        fill('M-20 1080C240 1010 460 1110 640 1050C800 1010 900 1060 1020 1030V1120H-20Z', '#FFFFFF'),
        markMovablePart(
          'snowman',
          shiftAroundPoint(
            180,
            1420,
            { tall: 1 - 0.84 * melt, narrow: 1 + 0.5 * melt },
            drawStandingThing('snowman', 180, 1420, 330),
          ),
          { does: { melt: 'melt collaps' } },
        ),
        drawSnowflakes(150, '#FFFFFF', { size: 15 }),
      ],
      { dark: [drawEdgeShadow('foot', 260, 0.25)], light: [drawShine(500, 520, 330, GOLD, 0.25)] },
    ),
};
