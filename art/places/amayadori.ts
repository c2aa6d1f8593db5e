/*
 * Supplies the views of one story place: a shelter with clock, bench, parcel and cat, the umbrella
 * shelves from their own module, and a train at a platform. Each view is a function from movement
 * progress to a drawing and keeps no state between calls. Values such as `wake` or `shut` say how
 * far a movement has come, while `seconds` drives repeated motion such as the swinging tail.
 * Movable parts tie these names to word beginnings, so a renamed value must change in the
 * parameter list and in the `does` or `keeps` entry alike.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group } from '../lib/svg';
import { drawLostUmbrellas } from './amayadori-shelves';
import type { StoryPlaces } from './kit';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawHill, drawHorizontalBands, drawRain, drawSky, drawTreeRow } from './kit/land';
import { arc, CLOCK_MOVEMENT_VERBS, shiftAroundPoint, span } from './kit/moving';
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
} from './kit/placeDrawing';

const [INK, DEEP, RAIN, PALE, WOOD, LAMP] = ['#16222E', '#2C4458', '#6C8CA4', '#D6E2E4', '#7A5236', '#FFE0A0'];

/**
 * The strings are joined in painting order, and later markup covers earlier: sky, far hill, pale
 * bands, near hill, then firs. Moving the bands to the end would lay them over the near hill and
 * the trees.
 */
const valley = (colours: string[]) =>
  drawSky(colours, 900) +
  drawHill(760, 170, '#7E9CAC', { seed: 3 }) +
  drawHorizontalBands(620, 800, 6, PALE, { opacity: 0.5 }) +
  drawHill(880, 130, '#4E7080', { seed: 8 }) +
  drawTreeRow('fir', 920, 190, '#31505E', { count: 15, seed: 4 });

/**
 * Gets the values that the shelter view has not taken for itself, through its `now` rest object.
 * With everything at 0 the cat lies curled up with its eyes closed and its tail still.
 */
function cat({ tail = 0, wake = 0, stretch = 0, lie = 0, leave = 0, seconds = 0 }: MovementProgress) {
  // Any `leave` above 0 replaces the curled cat with a walking one, so waking, stretching and
  // lying have no effect from then on. It goes from x 330 to -370, which is -20 at half way, past
  // the left edge of the scene. The remainder keeps the gait phase from 0 up to 1, with one cycle
  // in about 0.77 seconds.
  if (leave > 0)
    return drawStandingThing('tomcat', 330 - leave * 700, 1012, 190, {
      colour: '#F2EADA',
      flip: true,
      as: { gait: 'walk', phase: (seconds * 1.3) % 1 },
    });
  // Lying down undoes waking: with `wake` 1 and `lie` 0.5 the head is raised 27 instead of 54. The
  // eyes are drawn open only above 0.2, so they close when `lie` gets to about 0.8.
  const up = wake * (1 - lie);
  // Damped by `lie` in the same way, so a cat that has lain down fully shows no stretch even if
  // `stretch` is still set.
  const long = arc(stretch) * (1 - lie);
  // The pivot lies on the body's bottom edge at y 1012, so the cat stays on the bench while it
  // gets longer and flatter. The head is nested in this shift and adds its own, so it follows the
  // body as well as rising. An awake cat swings its tail by up to 14 degrees; `tail` at 1 raises
  // that to 22.4 even in sleep.
  return shiftAroundPoint(
    330,
    1012,
    { narrow: 1 + 0.2 * long, tall: 1 - 0.18 * long },
    fill('M190 1012C170 920 250 870 340 880C440 880 480 950 460 1012Z', '#F2EADA') +
      shiftAroundPoint(
        250,
        1000,
        { y: -54 * up, x: -14 * up - 20 * long, turn: -8 * long },
        fill('M200 1000C180 940 230 910 270 926C310 940 310 1000 270 1012H206Z', '#FFFFFF') +
          fill('M200 940L206 892L240 920ZM262 922L294 896L296 946Z', '#E8A05A') +
          (up > 0.2
            ? fill(circle(224, 962, 9, 12 * up) + circle(260, 962, 9, 12 * up), INK)
            : drawLine('M214 966q10 9 20 0M250 966q10 9 20 0', INK, 5)) +
          fill('M236 976l6 8l6 -8Z', '#E88A8A') +
          (long > 0.3 ? fill(circle(242, 992, 9, 12 * long), '#B84A4A') : ''),
      ) +
      fill('M340 882C400 870 460 920 460 990C420 960 370 930 340 882Z', '#E8A05A') +
      shiftAroundPoint(
        456,
        1004,
        { turn: 14 * Math.max(up, tail * 1.6) * Math.sin(seconds * 4) },
        drawLine('M456 1004C500 1000 500 950 470 950', '#E8A05A', 17),
      ),
  );
}

/**
 * Reaches 40 beyond both sides of the 1000 wide scene, so no end shows when it stands still. The
 * shelter view shifts it by -1150 + 1150 * halt + 2300 * pass: `halt` at 1 stops it at 0, while
 * `pass` alone carries it from -1150 through 0 to 1150, out of sight at both ends.
 */
const train =
  rect(-40, 560, 1080, 500, '#C8503E', 40) +
  rect(-40, 640, 1080, 180, '#F2E6C8') +
  drawRepeatedly(5, i => rect(10 + i * 204, 660, 164, 140, INK, 16) + rect(20 + i * 204, 670, 144, 120, LAMP, 10)) +
  rect(-40, 1000, 1080, 20, '#8A2A24');

/**
 * Each leaf is 165 wide, half the opening from 250 to 580, and slides outwards by that width when
 * `shut` is 0. At 0.5 the left leaf still covers 250 to 332.5 and the right one 497.5 to 580. The
 * clip sits on a group around the shifted leaf, so it stays with the opening; placed on the leaf
 * itself it would slide along and hide nothing.
 */
const doors = (shut: number) =>
  [0, 1]
    .map(side =>
      shiftAroundPoint(
        side ? 580 : 250,
        0,
        { x: (side ? 165 : -165) * (1 - shut) },
        rect(side ? 415 : 250, 290, 165, 820, '#B84434') +
          rect(side ? 445 : 280, 350, 105, 330, '#8AA8BC', 12) +
          rect(side ? 415 : 409, 290, 6, 820, INK),
      ),
    )
    .map(leaf => group({ clip: 'M250 290H580V1110H250Z' }, leaf))
    .join('');

/**
 * In the shelter view the hands start at four o'clock. The long hand turns 2160 degrees while the
 * short one turns 180, the 12 to 1 ratio of a real clock, so a full `spin` ends at ten. The parcel
 * is painted after the mouse, which appears above a `lid` of 0.45 and so seems to rise from inside
 * the box. The lid itself turns around 800,880, near the box's upper right corner.
 */
export const amayadoriPlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 6,
    angle: 76,
    shadow: '#13202E',
    inks: [INK, DEEP, RAIN, PALE, '#FFF6DC'],
    pull: 0.4,
  },
  views: {
    '': ({ spin = 0, lid = 0, pass = 0, halt = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          valley(['#16283E', '#3E5E7A', '#8AA8B4']),
          rect(0, 0, 1000, 1100, '#0E2038', 0, { opacity: 0.55 }),
          drawRain(170, '#EAF4F6'),
          markMovablePart(
            'train tram',
            pass + halt > 0 ? shiftAroundPoint(500, 800, { x: -1150 + 1150 * halt + 2300 * pass }, train) : '',
            {
              does: {
                halt: 'arriv stop com halt enter appear',
                pass: 'pass rush rac driv speed go thunder leav run roll',
              },
            },
          ),
          fillArea('0 0,1000 0,1000 120,0 170', '#4A3428') +
            drawRepeatedly(12, i => rect(i * 88, 0, 8, 150, '#382720')) +
            fillArea('0 170,1000 120,1000 150,0 200', WOOD),
          drawRepeatedly(19, i => drawLine(`M${20 + i * 54} ${196 - i * 2.4}v${24 + (i % 3) * 12}`, '#EAF4F6', 6)),
          rect(60, 150, 50, 1000, WOOD) +
            rect(94, 150, 16, 1000, '#5A3A28') +
            rect(890, 130, 50, 1020, WOOD) +
            rect(924, 130, 16, 1020, '#5A3A28'),
          drawLine('M500 150V250', INK, 9),
          markMovablePart(
            'clock time hand',
            fill(circle(500, 400, 156), INK) +
              fill(circle(500, 400, 138), '#FFF2C8') +
              drawRepeatedly(
                12,
                i => `<g transform="rotate(${i * 30} 500 400)">${rect(495, 274, 10, i % 3 ? 18 : 34, INK)}</g>`,
              ) +
              shiftAroundPoint(500, 400, { turn: spin * 180 }, drawLine('M500 400L566 438', INK, 13)) +
              shiftAroundPoint(500, 400, { turn: spin * 2160 }, drawLine('M500 400V306', INK, 13)) +
              fill(circle(500, 400, 14), '#D8403A'),
            { does: { spin: CLOCK_MOVEMENT_VERBS } },
          ),
          rect(0, 1090, 1000, 690, '#2E3A4A') + rect(0, 1090, 1000, 14, '#8AA0AC') + rect(0, 1560, 1000, 34, '#C8A24A'),
          fill(circle(500, 1440, 150, 230), '#FFDC8A', { opacity: 0.55, blur: 16 }),
          drawManyRandomly(26, 4, ({ between }) =>
            rect(between(200, 640), between(1240, 1700), between(60, 220), 9, '#2E3A4A', 5),
          ),
          drawRepeatedly(3, i => rect(120, 800 + i * 62, 760, 42, '#B8804E', 6)),
          rect(90, 1010, 820, 54, '#C8905A', 8) + rect(90, 1058, 820, 20, '#8A5A38'),
          [150, 800].map(x => rect(x, 1070, 44, 220, '#6A4630')).join(''),
          markMovablePart(
            'box parcel package present gift lid',
            (lid > 0
              ? fill(circle(690, 868, 96, 24), '#5A3A28') + drawShine(690, 800, 190 * lid, '#FFF0A8', 0.9)
              : '') +
              (lid > 0.45
                ? drawStandingThing(
                    'mouse',
                    690,
                    980 - 110 * span(lid, 0.45, 0.7) - 60 * arc(span(lid, 0.45, 0.9)),
                    120,
                    {
                      colour: '#C8BEB4',
                    },
                  )
                : '') +
              rect(590, 870, 200, 146, '#D8B07A', 6) +
              drawLine('M690 892V1016', '#D8403A', 13) +
              shiftAroundPoint(
                800,
                880,
                { turn: 74 * lid, y: -30 * arc(lid) },
                rect(576, 846, 228, 46, '#E8C48E', 6) +
                  drawLine('M690 846V892M576 870H804', '#D8403A', 13) +
                  fill('M690 850C630 790 600 840 690 854C780 840 750 790 690 850Z', '#D8403A'),
              ) +
              fillArea('604 930,676 924,678 972,606 978', '#FFFFFF') +
              drawLine('M614 944L664 940M616 960L650 957', INK, 5),
            { does: { lid: 'open unwrap unpack jump pop com hop' } },
          ),
          markMovablePart('cat kitten animal hero', cat(now), {
            does: {
              wake: 'wak open look lift rais',
              stretch: 'stretch yawn',
              lie: 'lie lies lay sleep asleep curl clos',
              leave: 'leav walk run jump escap get stand',
            },
            keeps: { tail: 'twitch wag purr swish tail' },
          }),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 300, 0.4),
            drawEdgeShadow('top', 120, 0.3),
            drawEdgeShadow('left', 200, 0.3),
            drawEdgeShadow('right', 200, 0.3),
          ],
          light: [drawShine(500, 420, 700, LAMP, 0.62), drawShine(500, 400, 250, LAMP, 0.6)],
        },
      ),
    shelves: drawLostUmbrellas,
    // Everything inside the carriage group moves by 1250 * out ** 2, a slow start that gains
    // speed: 312.5 at half way. The lamp shine repeats this formula because it is drawn outside
    // the group, so the two must stay equal. Leaving also shuts the doors, within the first 0.15
    // of `out`, even when `shut` is 0; they come after the seat and umbrella to cover them. The
    // passenger grows from 640 to 900 while moving down, which reads as coming nearer.
    rails: ({ shut = 0, out = 0, wave = 0, fly = 0, open = 0, exit = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#1C2C44', '#46607E'], 700),
          drawHill(300, 120, '#2C4458', { seed: 8 }) +
            drawTreeRow('fir', 960, 420, '#21384A', { count: 9, seed: 5 }) +
            rect(0, 960, 1000, 170, '#1C2C3A') +
            drawLine('M0 1040H1000M0 1090H1000', '#8A9AA0', 9),
          markMovablePart(
            'train tram carriage wagon door hero',
            `<g transform="translate(${1250 * out ** 2} 0)">${[
              rect(-20, 170, 1040, 950, '#C8503E', 40),
              rect(-20, 130, 1040, 70, '#8A9AA0', 30),
              rect(-20, 290, 1040, 400, '#F2E6C8'),
              [
                [-70, 260],
                [640, 300],
              ]
                .map(
                  ([x, w]) =>
                    rect(x!, 320, w!, 320, INK, 26) +
                    rect(x! + 14, 334, w! - 28, 292, LAMP, 18) +
                    drawRepeatedly(
                      4,
                      i =>
                        drawLine(`M${x! + 50 + i * 70} 334V390`, INK, 5) +
                        drawLine(circle(x! + 50 + i * 70, 410, 19), '#FFFFFF', 9),
                    ) +
                    rect(x! + 14, 556, w! - 28, 70, '#3E6A8A', 10),
                )
                .join(''),
              rect(230, 270, 370, 850, INK, 20),
              rect(250, 290, 330, 820, '#FFEBB8'),
              rect(250, 900, 330, 210, '#B8946A'),
              rect(290, 700, 250, 60, '#3E6A8A', 14) + rect(290, 760, 250, 140, '#2C4E68'),
              rect(290, 500, 250, 200, '#4E7E9A', 20),
              drawRepeatedly(
                3,
                i =>
                  drawLine(`M${320 + i * 96} 290V360`, INK, 5) + drawLine(circle(320 + i * 96, 386, 24), '#FFFFFF', 10),
              ),
              drawPlacedThing('umbrella', 470, 720, 330, { colour: '#D8302E', turn: 14 }),
              rect(330, 660, 90, 50, '#E8D2A0', 4) + drawLine('M330 685H420M375 660V710', '#C8503E', 6),
              shut > 0 || out > 0 ? doors(Math.max(shut, span(out, 0, 0.15))) : '',
              rect(-20, 1060, 250, 30, '#F2E6C8') + rect(600, 1060, 420, 30, '#F2E6C8'),
            ].join('')}</g>`,
            {
              does: {
                shut: 'clos shut',
                out: 'pull leav depart driv go start mov roll set travel',
              },
            },
          ),
          rect(0, 1120, 1000, 60, '#26303A'),
          rect(0, 1170, 1000, 610, '#5E6A70') + rect(0, 1170, 1000, 20, '#A8B0AC') + rect(0, 1230, 1000, 30, '#E8C25A'),
          fillArea('250 1180,580 1180,700 1600,130 1600', LAMP, { opacity: 0.5 }),
          markMovablePart(
            `${PERSON_WORDS} passenger people`,
            exit > 0
              ? drawSilhouette(415 - 60 * exit, 1110 + 400 * exit, 640 + 260 * exit, {
                  seconds,
                  colour: INK,
                  isStill: exit >= 1,
                })
              : '',
            { does: { exit: `${ARRIVAL_VERBS} get leav off out` } },
          ),
          fill(circle(760, 1480, 190, 42), '#8AA4B4') + fill(circle(730, 1476, 90, 15), '#C8503E', { opacity: 0.6 }),
          markMovablePart(
            'flag umbrella cloth',
            shiftAroundPoint(
              880,
              1650,
              { turn: -16 * wave + 50 * fly, y: -1500 * fly ** 1.6, x: -500 * fly, narrow: 1 + 0.7 * open },
              drawLine('M880 1650L800 1130', '#7A5236', 20) +
                shiftAroundPoint(
                  800,
                  1130,
                  { narrow: 1 + 0.2 * wave, turn: 7 * wave },
                  fill('M800 1130C740 1090 690 1180 620 1130L660 1390C720 1420 780 1330 840 1380Z', '#4A9A7A') +
                    drawLine('M700 1150C760 1180 740 1300 770 1350', '#357A60', 9),
                ),
            ),
            { does: { fly: 'fly flies leav lift', open: 'open' }, keeps: { wave: 'wav flutter flap blow swing' } },
          ),
          drawRain(120, '#D8E8F0', { opacity: 0.45 }),
        ],
        {
          dark: [drawEdgeShadow('foot', 360, 0.45), drawEdgeShadow('top', 160, 0.3)],
          light: [drawShine(415 + 1250 * out ** 2, 560, 420, LAMP, 0.5)],
        },
      ),
  },
};
