/*
 * Draws the lighthouse places: a round room seen from above, the lamp room in a storm, and the
 * cottage view brought in from its own module. Each view is a function from motion amounts, and in
 * the lamp room also seconds, to a drawing, with no state kept between calls. The lamp view builds
 * on the storm and breakers helpers, then layers beams, window bars, lens and darkness over them.
 * The names under each "does" entry match the motion parameters of the same view, so rename both
 * together.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawGround, drawHorizontalBands, drawRain, drawSky, drawWaves } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';
import { near } from './kit/town';
import { drawCottage } from './ninth-log-cottage';

const [INK, DEEP, CREAM, RUST, LAMP] = ['#0C2034', '#1C4258', '#F6EAC8', '#C8502E', '#FFD23E'];

/**
 * Takes no motion values, so crash and spin leave the backdrop alone. The rain is joined last to
 * fall in front of the waves.
 */
const storm = () =>
  drawSky([INK, DEEP, '#4E7E8A'], 860) +
  drawHorizontalBands(200, 600, 7, '#2E5A6E', { opacity: 0.6 }) +
  drawWaves(820, 7, 110, '#2E6074', INK, '#8AB4B8') +
  drawRain(90, CREAM, { to: 1300 });

/**
 * Two waves half a cycle apart, so one climbs while the other sinks; a cycle lasts 1 / 0.62, about
 * 1.6 seconds. The lamp view calls this only when crash is above 0, and crash scales the height.
 */
const breakers = (crash: number, seconds: number) =>
  [0, 1]
    .map(i => {
      const beat = (seconds * 0.62 + i * 0.5) % 1;
      // Rises along a quarter sine that is practically full at beat 0.62, then falls in a straight
      // line to 0 at beat 1. Starting and ending at 0 hides the jump when beat wraps. At beat 0.81
      // with crash 1 the value is 0.5, which puts the crest at 1180 - 490 = 690.
      const up =
        Math.sin(Math.min(1, beat * 1.6) * Math.PI * 0.5) * (beat > 0.62 ? 1 - (beat - 0.62) / 0.38 : 1) * crash;
      const top = 1180 - 980 * up;
      const x = i ? 700 : 260;
      // The body and the foam line repeat the same crest point and the same curve down the right
      // side, so edit both paths together or the foam leaves the wave.
      return (
        fill(
          `M-80 1200V${1180 - 300 * up}Q${x - 320} ${top + 260} ${x} ${top}Q${x + 250} ${top + 90} ${x + 330} ${top + 420}T1080 ${1180 - 200 * up}V1200Z`,
          i ? '#2E6074' : '#3E7488',
        ) +
        drawLine(
          `M${x - 210} ${top + 190}Q${x - 90} ${top + 20} ${x} ${top}Q${x + 250} ${top + 90} ${x + 330} ${top + 420}`,
          '#DCEEEA',
          34 * up + 4,
        ) +
        drawRepeatedly(16, k => {
          // Spray holds still until beat 0.3, then spreads. The squared term pulls it down and
          // wins in the end: at beat 0.8, away is 310, so a drop rises by at most 217 while
          // sinking 192. Opacity follows the wave height, so drops fade as it collapses.
          const away = Math.max(0, beat - 0.3) * 620;
          return fill(
            circle(
              x + Math.cos(k * 1.9) * (60 + away * 0.8),
              top + 20 - Math.abs(Math.sin(k * 2.3)) * away * 0.7 + away * away * 0.002,
              6 + (k % 4) * 5,
            ),
            '#EAF6F2',
            { opacity: up },
          );
        })
      );
    })
    .join('');

export const ninthLogPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#061626', inks: [INK, '#1E4A60', '#6A9490', '#F2D89A', '#FFFBEA'], pull: 0.22 },
  views: {
    '': ({ spin = 0, fall = 0 } = {}) => {
      // Centre and radius of the round room. The beams, furniture and glow use plain coordinates
      // instead, so moving the room means changing those as well.
      const [x, y, r] = [500, 620, 440] as const;
      // Lets a piece be drawn upright at the top of the circle and then carried round the wall.
      // Books sit 11 degrees apart from -44; with fall at 1 the first has swung to -80. The ninth
      // slot, at 44, is an empty outline, and the i < 8 test also keeps the colour lookup within
      // its eight entries.
      const turned = (drawing: string, turn: number) => `<g transform="rotate(${turn} ${x} ${y})">${drawing}</g>`;
      // The discs are painted over the roots of the beams, so the light seems to come from behind
      // the wall. Turning swaps in longer beams: their far ends stay at least 1490 units from the
      // centre, past the farthest corner at about 1261, while the resting pair has an end only
      // about 820 away.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, INK),
          drawRepeatedly(13, i => drawLine(circle(x, y, r + 90 + i * 86), i % 2 ? '#1E4A60' : '#16384E', 13)),
          markMovablePart(
            'light beam lamp lighthouse tower',
            spin > 0
              ? shiftAroundPoint(
                  500,
                  620,
                  { turn: spin * 360 },
                  fillArea('500 620,1600 1630,1600 2270,500 620', LAMP, { opacity: 0.55 }) +
                    fillArea('500 620,-500 -1020,-60 -1400,500 620', LAMP, { opacity: 0.4 }),
                )
              : fillArea('500 620,1100 1180,1100 1560,500 620', LAMP, { opacity: 0.55 }) +
                  fillArea('500 620,-100 -200,160 -200,500 620', LAMP, { opacity: 0.4 }),
            { does: { spin: 'turn spin rotat mov go sweep circl shin swing' } },
          ),
          fill(circle(x, y, r + 44), CREAM) + fill(circle(x, y, r + 8), RUST) + fill(circle(x, y, r - 8), '#9A6E48'),
          group(
            { clip: circle(x, y, r - 8) },
            drawRepeatedly(12, i => rect(60, 190 + i * 74, 880, 6, '#7E5636')),
          ),
          markMovablePart(
            'book logbook shelf',
            drawRepeatedly(9, i =>
              turned(
                i < 8
                  ? rect(
                      x - 31,
                      y - r + 22 + 190 * span(fall, i * 0.08, i * 0.08 + 0.4),
                      62,
                      100,
                      [RUST, '#2E6A6E', '#7A4A2E', '#3A5A96', '#D8A23A', '#8A2E3A', '#2E6A6E', RUST][i]!,
                      5,
                    ) + rect(x - 31, y - r + 92, 62, 12, CREAM)
                  : drawLine(`M${x - 28} ${y - r + 26}H${x + 28}V${y - r + 118}H${x - 28}Z`, CREAM, 5),
                -44 + i * 11 + fall * (i - 4) * 9,
              ),
            ),
            { does: { fall: 'fall drop fly flies tumbl jump mov' } },
          ),
          turned(rect(x - 44, y - r + 8, 88, 30, '#9AC4CC', 8), 84) +
            turned(rect(x - 44, y - r + 8, 88, 30, '#9AC4CC', 8), -84),
          fill(circle(230, 760, 84), '#22282E') +
            fill(circle(230, 760, 58), '#3A4248') +
            fill(circle(230, 760, 30), '#16191C'),
          place(rect(-70, -150, 140, 300, '#3A6A8A', 14) + rect(-58, -140, 116, 70, CREAM, 16), {
            x: 800,
            y: 760,
            turn: 24,
          }),
          place(rect(-62, -58, 124, 116, '#6A3E26', 14) + rect(-62, 42, 124, 26, '#4A2A1A', 10), {
            x: 500,
            y: 430,
            turn: 180,
          }),
          place(rect(-62, -58, 124, 116, '#6A3E26', 14) + rect(-62, 42, 124, 26, '#4A2A1A', 10), {
            x: 556,
            y: 938,
            turn: -24,
          }),
          rect(360, 500, 280, 290, '#D8A86A', 16) + rect(360, 774, 280, 16, '#A87A44', 8),
          markMovablePart(
            'plate dish food table',
            [580, 710]
              .map(
                (cy, i) =>
                  fill(circle(500, cy, 52), '#FFFFFF') +
                  fill(circle(500, cy, 36), '#E2D8C0') +
                  (i
                    ? fill(circle(486, 706, 9) + circle(512, 722, 7) + circle(504, 694, 5), '#A8643A')
                    : drawLine(`M${478} ${cy - 30}L${520} ${cy + 26}`, '#8A7A5A', 4)),
              )
              .join(''),
          ),
          rect(424, 684, 8, 60, '#8A949A') + rect(570, 684, 8, 60, '#8A949A'),
          markMovablePart(
            'boat rowboat',
            place(
              fill('M0 -150C70 -70 70 80 40 140H-40C-70 80 -70 -70 0 -150Z', RUST) +
                fill('M0 -110C46 -50 46 70 26 114H-26C-46 70 -46 -50 0 -110Z', '#5E2E1E') +
                rect(-42, -10, 84, 22, '#D8A86A'),
              { x: 210, y: 1400, turn: 52 },
            ),
          ),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.4)], light: [drawShine(500, 620, 330, LAMP, 0.3)] },
      );
    },
    lamp: ({ spin = 0, crash = 0, out = 0, seconds = 0 } = {}) => {
      // Full speed is reached at spin 0.2, since the factor is capped at 1. With spin 0.1 after
      // one second the angle is 1.3 radians.
      const turn = spin > 0 ? seconds * 2.6 * Math.min(1, spin * 5) : 0;
      // Splits the angle into a sideways part, which narrows the beams, and a part facing the
      // viewer, which swells the glass and the glare. After a quarter turn side is 0 and ahead is
      // 1; during the half turn facing away, ahead stays 0.
      const [side, ahead] = [Math.cos(turn), Math.max(0, Math.sin(turn))];
      // Beams come before the window bars and the lens, so both stand in front of the light.
      // Putting the lamp out mixes a switch with a fade: beams and white glass hold up to out 0.5
      // and then change at once, while the last glow shrinks steadily, to 0.54 at out 0.4.
      return createPlaceDrawing(
        [
          storm(),
          markMovablePart('wave sea storm water ocean', crash > 0 ? breakers(crash, seconds) : '', {
            does: { crash: 'crash hit smash ris com beat splash rag break slam roll grow' },
          }),
          out > 0.5
            ? ''
            : shiftAroundPoint(
                500,
                560,
                { narrow: side },
                fillArea('500 560,1000 300,1000 620', LAMP, { opacity: 0.85 }) +
                  fillArea('500 560,0 380,0 650', LAMP, { opacity: 0.5 }),
              ),
          drawRepeatedly(6, i => rect(i * 196 - 10, 0, 18, 1180, INK)),
          [220, 960].map(y => rect(0, y, 1000, 18, INK)).join(''),
          fill('M0 0H1000V130Q500 210 0 130Z', RUST),
          rect(0, 1160, 1000, 40, RUST),
          markMovablePart(
            'lamp light lighthouse beam lens lantern hero',
            drawRepeatedly(7, i =>
              fill(
                `M${370 + Math.abs(3 - i) * 18} ${330 + i * 70}H${630 - Math.abs(3 - i) * 18}L${640 - Math.abs(2.6 - i) * 18} ${392 + i * 70}H${360 + Math.abs(2.6 - i) * 18}Z`,
                i % 2 ? '#F6E2A0' : CREAM,
              ),
            ) +
              drawRepeatedly(spin > 0 ? 4 : 0, i => {
                // Four bars a quarter turn apart circle the lens, but only those on the near side,
                // where the sine is positive, are drawn. At an angle of π / 4 two remain, with
                // left edges near 578 and 408. At rest the repeat count is 0, so there are none.
                const at = turn + (i * Math.PI) / 2;
                return Math.sin(at) > 0
                  ? rect(500 + Math.cos(at) * 120 - 7, 340, 14, 460, '#C8963E', 0, { opacity: 0.7 })
                  : '';
              }) +
              fill(circle(500, 570, 66 + 40 * ahead), out > 0.5 ? '#8A8A7A' : '#FFFFFF'),
            { does: { out: EXTINGUISH_VERBS, spin: 'turn spin rotat mov circl swing sweep round start shin' } },
          ),
          ahead > 0.02 ? drawShine(500, 570, 1100 * ahead, '#FFF8C8', 0.95 * ahead) : '',
          rect(400, 810, 200, 60, '#C8963E'),
          rect(440, 870, 120, 340, '#8A6028'),
          fill(circle(500, 1210, 200, 36), '#A8B4BC'),
          drawGround(1200, ['#4A4A50', INK]),
          drawFloorboards(1200, '#22303A', { width: 6 }),
          drawPlacedThing('coat', 845, 760, 470, { colour: '#2E3E4E' }),
          near.rail(1430, RUST, { gap: 130, thick: 24 }),
          darkenPicture(out),
        ],
        {
          dark: [drawEdgeShadow('foot', 480, 0.5), drawEdgeShadow('top', 200, 0.3)],
          light: [drawShine(500, 570, 520, '#FFF2A8', 0.9 * (1 - out))],
        },
      );
    },
    cottage: drawCottage,
  },
};
