/*
 * Builds the pictures of outdoor winter scenes as SVG strings, painted back to front so that later
 * shapes cover earlier ones. Each view is a function from a state object to a drawing; values left
 * out count as 0, and the formulas treat the others as progress from 0 to 1, with `seconds`
 * driving the swaying. The keys under `does` and `keeps` repeat the names of the state values, so
 * a renamed value must change in both places. The palette and the icicle helper are exported for
 * the indoor views, and the snow views are merged in at the end.
 */
import { shade } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { gradientFillBetween, place, stop } from '../lib/svg';
import { borrowedWintersSnowPlaces } from './borrowed-winters-snow';
import type { StoryPlaces } from './kit';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import {
  drawClouds,
  drawHorizontalBands,
  drawPeaks,
  drawSky,
  drawSnowflakes,
  drawStars,
  drawSunOrMoonDisc,
  drawTreeRow,
} from './kit/land';
import { arc, shiftAroundPoint, span } from './kit/moving';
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
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { near } from './kit/town';

/**
 * borrowed-winters-snow.ts holds its own copy of these five values, so a change of colour has to
 * be made in both files.
 */
export const [NIGHT, DEEP, ICE, FROST, SNOW] = ['#0E1A3E', '#24427E', '#6FA6D8', '#C2E2F4', '#F4FAFF'];

/**
 * One `fall` value drives the whole row. At 0, or when a caller passes undefined, the icicles hang
 * at `y`.
 */
export const drawIcicles = (y: number, count: number, long: number, colour: string, seed = 3, fall = 0) =>
  drawManyRandomly(count, seed, ({ between }, i) => {
    // `w` is half the width, so neighbours may overlap: 18 icicles stand about 57 apart and can
    // each be 28 to 68 wide. The row starts at -10 to reach past the left edge.
    const [x, w, h] = [(i / count) * 1020 - 10, between(14, 34), long * between(0.25, 1)];
    // Multiplying by 7 shuffles the order in which icicles let go, and squaring makes the drop
    // speed up. With 18 icicles, number 1 waits for 7/18 = 0.39; at fall 0.5 it has 0.85 - 0.39 =
    // 0.46, squared 0.21, so it is about 404 lower. The clamp matters because a negative value
    // squared would move waiting icicles too.
    const top = y + 1900 * Math.min(1, Math.max(0, fall * 1.7 - ((i * 7) % count) / count)) ** 2;
    // The second shape repeats the right half in thin white as a lit side, so both must share the
    // same tip.
    return (
      fill(`M${x - w} ${top}H${x + w}L${x + w * 0.1} ${top + h}Z`, colour) +
      fill(`M${x} ${top}H${x + w}L${x + w * 0.1} ${top + h}Z`, '#FFFFFF', { opacity: 0.35 })
    );
  });

/**
 * The spread comes last, so a snow view would replace a view of the same name here.
 */
export const palaceExteriorPlaces: StoryPlaces['views'] = {
  dawn: ({ rise = 0, lit = 0, melt = 0, ripple = 0, slide = 0, seconds = 0 } = {}) => {
    // Disc and glow both use this height, which keeps them together while the sun climbs from 500
    // to 170.
    const sun = 500 - 330 * rise;
    // Drawn twice, once as the building and once as its reflection, which is why the colours are
    // parameters. The inner `lit` is a window colour and hides the outer progress number of the
    // same name. The window x positions are listed again where the glows are added, so both lists
    // must agree.
    const palace = (stone: string, lit: string) =>
      fill(
        'M130 640V420L190 250L250 420L300 480L380 300L420 170L460 300L480 420L500 90L520 420L540 300L580 170L620 300L700 480L750 420L810 250L870 420V640Z',
        stone,
      ) +
      fill('M500 90L520 420L540 300L580 170L620 300L700 480L750 420L810 250L870 420V640H500Z', shade(stone, 0.18)) +
      rect(130, 580, 740, 60, shade(stone, 0.28)) +
      [190, 420, 500, 580, 810]
        .map((x, i) => fill(`M${x} ${[450, 380, 330, 380, 450][i]}l26 44l-26 44l-26 -44Z`, lit))
        .join('') +
      drawRepeatedly(11, i => rect(170 + i * 62, 596, 20, 30, lit, 10));
    // The reflection is the palace flipped by a negative y scale. Its shift and scale change
    // together with `melt` so that the foot stays at the shoreline: y 640 lands on 1290 - 640 =
    // 650 at melt 0, and on 740 - 90 = 650 at melt 1. The snow strip at 632 is painted later to
    // cover the join.
    return createPlaceDrawing(
      [
        drawSky(['#8A7AC8', '#F2A8B8', '#FFE2C0'], 640),
        rise > 0 ? drawShine(500, sun, 760, '#FFF0C0', 0.8 * rise) : '',
        markMovablePart('sun moon', drawSunOrMoonDisc(500, sun, 260, '#FFF2D8'), {
          does: { rise: 'ris com climb go appear shin up' },
        }),
        drawPeaks(640, 200, '#B8A0D0', { seed: 3, count: 5, snow: '#FFFFFF' }),
        markMovablePart(
          'palace castle ice building tower window hero',
          shiftAroundPoint(500, 640, { tall: 1 - 0.86 * melt, narrow: 1 + 0.12 * melt }, palace('#5E92D0', '#FFE08A')) +
            [190, 420, 500, 580, 810].map(x => drawShine(x, 430, 120 * lit, '#FFE08A', 0.9 * lit)).join(''),
          {
            does: {
              melt: 'melt collaps fall sink crumbl break disappear vanish',
              lit: 'light glow shin lit sparkl glitter',
            },
          },
        ),
        drawTreeRow('fir', 660, 90, '#3E5E9A', { count: 9, to: 200 }) +
          drawTreeRow('fir', 660, 90, '#3E5E9A', { count: 9, from: 800 }),
        rect(0, 640, 1000, 1140, verticalGradient(['#F2B8C4', '#8A90D0', '#3E5AA0'], 640, 1400)),
        markMovablePart(
          'reflection lake water mirror wave',
          `<g transform="translate(${ripple * 9 * Math.sin(seconds * 5)} ${1290 - 550 * melt}) scale(1 ${melt * 0.86 - 1 - ripple * 0.04})" opacity="${0.62 - ripple * 0.16}">${palace('#4A78BC', '#FFE2A8')}</g>`,
          { keeps: { ripple: 'shimmer rippl sparkl mov glitter wav glint' } },
        ),
        drawManyRandomly(50, 5, ({ between }, i) => {
          // Adding `i` to the sine gives each glint its own phase, so they don't slide as one
          // sheet. With ripple 0 they stand still.
          const [x, y, long] = [
            between(-40, 960) + 30 * ripple * Math.sin(seconds * 3 + i),
            between(660, 1500),
            between(40, 160),
          ];
          // Two shallow curves, out and back, make a sliver about 8 thick in the middle, since a
          // quadratic curve reaches only half its control height.
          return fill(`M${x} ${y}q${long / 2} -8 ${long} 0q${-long / 2} 8 ${-long} 0Z`, '#FFFFFF', { opacity: 0.35 });
        }),
        rect(0, 632, 1000, 16, SNOW, 8),
        fill('M-20 1500C240 1400 460 1530 640 1480C800 1440 900 1490 1020 1450V1800H-20Z', SNOW),
        markMovablePart(
          'sled sledge sleigh',
          drawStandingThing('sled', 760 - slide * 1100, 1610 - 60 * arc(slide), 130, {
            colour: '#C8404E',
            turn: -4 * arc(slide * 2),
          }),
          { does: { slide: 'slid driv go mov rac ride leav glid start' } },
        ),
      ],
      { dark: [drawEdgeShadow('foot', 220, 0.2)] },
    );
  },
  mist: ({ come = 0, hop = 0, fall = 0, cross = 0, seconds = 0 } = {}) => {
    // `side` is -1 for left and 1 for right; `t` is the nearness, from the far end of the bridge
    // towards the viewer.
    const post = (side: number, t: number) => {
      // The spread follows the edges of the bridge path: 120 from the middle at y 620, and about
      // 458 near y 1800, where the deck is 460 wide on each side. Change the deck and these
      // numbers have to follow.
      const [x, y, u] = [500 + side * (120 + t * 344), 620 + t * 1200, 0.3 + t * 1.5];
      return (
        rect(x - 15 * u, y - 190 * u, 30 * u, 200 * u, side < 0 ? FROST : ICE, 8 * u) +
        fill(circle(x, y - 206 * u, 30 * u), SNOW)
      );
    };
    // Footprints all show while `come` is 0. Once it starts they appear one by one, nearest first:
    // i = 7 fades in over the first eighth and i = 0 over the last. The boot's drop uses `fall`
    // squared to gather speed, and 1500 carries it below the page. The silhouette shrinks from 700
    // to 140 as it crosses, and is told to stand still at the end.
    return createPlaceDrawing(
      [
        drawSky(['#5A8AC8', '#A8D0EC', '#F6FAFF'], 760),
        fill(circle(500, 400, 150), '#FFF6DC'),
        drawPeaks(700, 420, '#9ABEE2', { seed: 4, count: 4, snow: SNOW }),
        drawHorizontalBands(380, 760, 12, '#FFFFFF', { opacity: 0.8 }),
        rect(0, 700, 1000, 1090, verticalGradient(['#EAF4FC', '#8AB4DC', '#3E68A8'], 700, 1600)),
        drawClouds(9, 800, 1300, '#FFFFFF', { size: 200, seed: 8, opacity: 0.7 }),
        markMovablePart(
          'bridge path road staircase',
          fill('M380 620L430 596L470 622L520 590L560 616L620 600L960 1800H40Z', SNOW) +
            fill('M380 620L430 596L470 622L520 590L560 616L620 600V640L560 664L520 640L470 676L430 640L380 664Z', ICE),
        ),
        drawRepeatedly(6, i =>
          drawLine(`M${362 - i * i * 9} ${700 + i * i * 30}H${638 + i * i * 9}`, '#C2DCF2', 6 + i * 2),
        ),
        drawRepeatedly(5, i => post(-1, 0.02 + i * i * 0.045) + post(1, 0.02 + i * i * 0.045)),
        markMovablePart(
          'footprint footstep print step track',
          drawRepeatedly(8, i =>
            fill(circle(500 + (i % 2 ? 1 : -1) * (20 + i * 8), 760 + i * i * 17, 8 + i * 3.4, 11 + i * 5), '#A8C8E6', {
              opacity: come > 0 ? span(come, (7 - i) / 8, (8 - i) / 8) : 1,
            }),
          ),
          { does: { come: 'appear com walk lead go grow form' } },
        ),
        markMovablePart(
          'boot shoe hero',
          shiftAroundPoint(
            500,
            660,
            { y: -110 * hop + 1500 * fall ** 2, turn: 14 * hop - 140 * fall, x: 320 * fall },
            place(
              fill('M-34 -110H18V-44C20 -22 70 -24 74 10H-34Z', '#D8304A') +
                rect(-38, -118, 60, 20, '#FFF0DC', 6) +
                fill(circle(40, -8, 10, 8), NIGHT),
              { x: 490, y: 656, scale: 1.25 },
            ),
          ),
          { does: { fall: 'fall drop tumbl slip' }, keeps: { hop: 'jump hop danc walk bounc mov step stomp' } },
        ),
        markMovablePart(
          PERSON_WORDS,
          cross > 0
            ? drawSilhouette(500 - 30 * cross, 1620 - 860 * cross, 700 - 560 * cross, {
                seconds,
                colour: '#3E5A8A',
                isStill: cross >= 1,
              })
            : '',
          { does: { cross: ARRIVAL_VERBS } },
        ),
        drawSnowflakes(60, '#FFFFFF', { size: 11 }),
      ],
      { dark: [drawEdgeShadow('foot', 360, 0.3)], light: [drawShine(500, 420, 420, '#FFFFFF', 0.6)] },
    );
  },
  night: ({ flow = 0, shoot = 0, seconds = 0 } = {}) => {
    // Paints one hanging sheet of light as 70 narrow strips. The two calls use different `wave`
    // and `seed` values so their folds don't line up.
    const curtain = (y: number, high: number, wave: number, colours: [string, string], seed: number) =>
      drawManyRandomly(70, seed, ({ between }, i) => {
        // Strips are 17 wide but 15 apart; the overlap of 2 prevents gaps, and the row runs from
        // -20 to 1032, past both edges.
        const x = i * 15 - 20;
        const go = flow * seconds;
        // The sines move in opposite directions, so the hem changes shape as well as drifting. It
        // stays within 110 + 36 = 146 of `y`.
        const foot = y + Math.sin(i * 0.09 + wave + go * 0.9) * 110 + Math.sin(i * 0.23 + wave - go * 1.3) * 36;
        // The factor never falls below 0.6 * 0.86 for flow up to 1, so the strip height stays
        // positive.
        const top = foot - high * between(0.6, 1) * (1 + flow * 0.14 * Math.sin(i * 0.4 + seconds * 2));
        // The gradient runs from this strip's own top to its foot, so it has to be built per strip
        // for the fade to fit.
        return rect(
          x,
          top,
          17,
          foot - top,
          gradientFillBetween(
            [stop(0, colours[1], 0), stop(0.55, colours[1], 0.4), stop(0.9, colours[0], 0.95), stop(1, '#F2FFE8', 0)],
            0,
            top,
            0,
            foot,
          ),
        );
      });
    // The shooting star is drawn only strictly between 0 and 1, so nothing is left in the sky
    // before or after. At shoot 0.5 its head is at 550, 270, with the tail pointing back up to the
    // right. Mountains and trees come after the curtains to cover their lower parts.
    return createPlaceDrawing(
      [
        drawSky(['#070C26', '#14265E', '#2E5A8A'], 900),
        drawStars(130, 800),
        markMovablePart(
          'star shooting comet meteor',
          shoot > 0 && shoot < 1
            ? drawLine(`M${1000 - 900 * shoot} ${60 + 420 * shoot}l190 -90`, '#FFFFFF', 11, { opacity: arc(shoot) }) +
                drawShine(1000 - 900 * shoot, 60 + 420 * shoot, 60, '#FFFFFF', 0.9)
            : '',
          { does: { shoot: 'shoot fall fly flies streak cross' } },
        ),
        markMovablePart(
          'northern aurora light polar sky hero',
          curtain(470, 430, 0.4, ['#5AF2BE', '#7A5AE8'], 4) + curtain(640, 470, 2.6, ['#7AFFC8', '#3A8AE0'], 9),
          { does: { flow: 'mov danc flow wav glow shin shimmer swirl play flicker drift sway chang rippl' } },
        ),
        drawPeaks(860, 330, '#2A4A86', { seed: 12, count: 5, snow: '#A8F0DC' }),
        drawTreeRow('fir', 930, 170, '#142650', { count: 15 }),
        fill('M-20 900C300 870 700 880 1020 910V1300H-20Z', '#142650'),
        near.rail(1130, '#7AA8CC', { gap: 125, thick: 44 }),
        rect(-10, 1080, 1020, 40, SNOW, 18),
        fill(circle(500, 1084, 130, 22), SNOW),
        drawPlacedThing('highheels', 700, 1090, 150, { colour: '#D8304A' }),
        fill('M-20 1520C260 1470 700 1500 1020 1540V1800H-20Z', '#C2DCF0'),
        drawIcicles(-6, 18, 150, FROST, 8),
      ],
      {
        dark: [drawEdgeShadow('foot', 460, 0.5), drawEdgeShadow('left', 160, 0.35), drawEdgeShadow('right', 160, 0.35)],
        light: [drawShine(500, 480, 620, '#8AFFD8', 0.35)],
      },
    );
  },
  ...borrowedWintersSnowPlaces,
};
