/*
 * Puts together the full set of views for the story, with the shared look in `manner` beside them.
 * The indoor scenes are drawn here, the throne and its onlookers come from borrowed-winters-court,
 * and the outdoor and snow scenes are spread in from borrowed-winters-outside. Each view turns a
 * state of progress values into layers painted in list order, followed by dark and light overlays
 * passed as options. Parts that move are wrapped with the words that set them going, and their
 * keys must match the state names the view reads.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import { drawOnlookers, drawThrone, ICE_GLASS_COLOUR } from './borrowed-winters-court';
import { DEEP, drawIcicles, FROST, ICE, NIGHT, palaceExteriorPlaces, SNOW } from './borrowed-winters-outside';
import type { StoryPlaces } from './kit';
import { drawShelves } from './kit/furnishing';
import { drawCrescentMoon, drawSnowflakes, drawTreeRow } from './kit/land';
import { darkenPicture, drawCandle } from './kit/lights';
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
  fillArea,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { near } from './kit/town';

/**
 * The throne view hands its state on untouched to the court helpers. It may be called without one,
 * hence `now?.fall`: the undefined that results makes `drawIcicles` use its own default of 0, so
 * the icicles hang still. The outdoor views are spread in last, so one with the same key would
 * replace a view written here. The inks use pure white where the drawings use the slightly blue
 * SNOW.
 */
export const borrowedWintersPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#0A1440', inks: [NIGHT, DEEP, ICE, FROST, '#FFFFFF'], pull: 0.2 },
  views: {
    '': now =>
      createPlaceDrawing(
        [
          drawThrone(now),
          markMovablePart('icicle', drawIcicles(-6, 18, 190, FROST, 3, now?.fall), {
            does: { fall: 'fall drop break crash com melt' },
          }),
          drawOnlookers(now),
        ],
        {
          dark: [drawEdgeShadow('top', 200, 0.3), drawEdgeShadow('foot', 300, 0.35)],
          light: [drawShine(500, 470, 620, '#D8F4FF', 0.6)],
        },
      ),
    // `lift` raises the crown and the hands. They are separate parts with their own words, so both
    // repeat the same -150 * lift; if one changes alone, the hands let go of the crown. `lit`
    // belongs to the houses inside the crown. Since those are drawn within the crown's clipped
    // scene, the part that carries their words has an empty drawing and serves only to tie the
    // words to `lit`.
    close: ({ lift = 0, lit = 0 } = {}) => {
      // Positions for the snowballs on the crown, which are drawn 44 higher, or 54 when y is above
      // 400. For the middle one that gives 150 - 44 = 106, right at the spike's tip at 110. The
      // second and fourth x values also shape the crown's outline, so moving them moves the spike
      // with its ball, but the spike heights are written out separately in the paths.
      const tops = [
        [180, 420],
        [330, 250],
        [500, 150],
        [670, 250],
        [820, 420],
      ] as const;
      // The crown works as a window: the group's clip path cuts the night, moon, firs and houses
      // to its inner outline, so the scene can be painted roughly and still stay inside. The
      // jewelled band follows the group to cover its lower edge. Both hands come from one drawing,
      // placed 330 to each side and mirrored on the right. They are painted after the crown so the
      // fingers lie over it, each finger 12 shorter than the one before.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, verticalGradient([NIGHT, DEEP, '#3A64A8'], 0, 1200)),
          drawRepeatedly(7, i => rect(i * 160 - 30, 0, 66, 1778, '#2E4E90', 0, { opacity: 0.5 })),
          markMovablePart(
            'crown ice hero',
            shiftAroundPoint(
              500,
              900,
              { y: -150 * lift },
              [
                fill(
                  `M190 860L120 380L250 560L${tops[1][0]} 210L420 540L500 110L580 540L${tops[3][0]} 210L750 560L880 380L810 860Z`,
                  FROST,
                ),
                fill(`M500 110L580 540L${tops[3][0]} 210L750 560L880 380L810 860H500Z`, ICE),
                tops.map(([x, y]) => fill(circle(x, y - 44 + (y > 400 ? -10 : 0), 24), SNOW)).join(''),
                group(
                  { clip: 'M230 820L196 560L260 640L334 360L420 640L500 270L580 640L666 360L740 640L804 560L770 820Z' },
                  rect(100, 200, 800, 700, '#24427E'),
                  drawCrescentMoon(540, 420, 34, '#FFF2C8'),
                  drawTreeRow('fir', 800, 190, '#6FA6D8', { count: 9, from: 200, to: 800 }),
                  [330, 640]
                    .map(
                      x =>
                        rect(x, 740, 70, 60, '#C8784E') +
                        fill(`M${x - 12} 744L${x + 35} 696L${x + 82} 744Z`, SNOW) +
                        rect(x + 24, 758, 22, 26, '#FFD88A') +
                        drawShine(x + 35, 770, 110 * lit, '#FFE08A', 0.95),
                    )
                    .join(''),
                  fill('M180 830C300 770 420 810 520 780S740 780 820 810V900H180Z', SNOW),
                  drawSnowflakes(110, '#FFFFFF', { size: 13 }),
                ),
                rect(176, 820, 648, 90, SNOW, 12) +
                  drawRepeatedly(9, i =>
                    fill(`M${226 + i * 68} 836l18 28l-18 28l-18 -28Z`, i % 2 ? '#3A64A8' : '#C8404E'),
                  ),
              ].join(''),
            ),
            { does: { lift: 'lift rais hold held take put' } },
          ),
          markMovablePart('house light window village', '', { does: { lit: 'light lit glow shin go turn on' } }),
          markMovablePart(
            'hand arm finger thief',
            shiftAroundPoint(
              500,
              900,
              { y: -150 * lift },
              [-1, 1]
                .map(side =>
                  place(
                    fill(
                      'M-150 1000C-170 700 -140 380 -90 220C-60 130 40 130 60 200C110 380 90 700 130 1000Z',
                      '#7A3A4A',
                    ) +
                      fill('M-110 300C-130 160 -100 60 -60 20C-30 -20 90 -30 96 20C104 90 90 180 70 300Z', '#E8B48E') +
                      drawRepeatedly(4, i => rect(-20 + i * 4, -40 + i * 50, 150 - i * 12, 44, '#F2C8A4', 22)) +
                      rect(-120, 290, 200, 44, '#C8963A', 12),
                    { x: 500 + side * 330, y: 880, flip: side > 0 },
                  ),
                )
                .join(''),
            ),
            { does: { lift: 'lift rais hold take put' } },
          ),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.4)], light: [drawShine(500, 560, 480, '#D8F4FF', 0.35)] },
      );
    },
    // The guard scales around his feet at 500, 860. With `come` at 1 he is 2.5 times as large and
    // stands at 440, 1500, which reads as walking towards the viewer. His sway contains come * (1
    // - come), so it is zero at both ends and he starts and stops upright; halfway it is 3.5 *
    // sin(15), about 2.3 degrees. `sleep` leans him 11 degrees and lowers him by 12 percent.
    dusk: ({ come = 0, turn = 0, rattle = 0, gone = 0, sleep = 0 } = {}) => {
      // Fills a wall and leaves a pointed opening in it, open at the foot. `half` is half the
      // opening's width, and the slope starts `half` below the tip, so it runs at 45 degrees. With
      // 190 and 150 the sides stand at 310 and 690, the slopes begin at y 340 and meet at y 150.
      const arch = (half: number, top: number, foot: number, colour: string) =>
        fill(
          `M-20 -20H1020V${foot}H${500 + half}V${top + half}L500 ${top}L${500 - half} ${top + half}V${foot}H-20Z`,
          colour,
        );
      // The three arches go from far to near, each wider and darker, so every nearer one frames
      // the last. The guard's eyes show once `turn` passes 0.5, while he is still squeezed narrow,
      // or as soon as he starts to come. For the sack, the `gone < 0.33` test limits the tug to
      // the first third, and the slide begins at 0.25, slightly before the tug ends. Sliding 620
      // takes it past the right edge. The spoons are painted before the sack so that their handles
      // disappear into it.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1000, verticalGradient(['#6A4AA0', '#F2807A', '#FFC88A'], 100, 800)),
          fill(circle(500, 560, 130), '#FFF0C0'),
          rect(0, 800, 1000, 980, verticalGradient(['#C87AA0', '#4A3A86', '#1E1C50'], 800, 1600)),
          arch(190, 150, 800, '#8A62A8') + arch(280, 40, 860, '#6A4E9A') + arch(380, -60, 950, '#443A82'),
          fillArea('310 800,690 800,940 1790,60 1790', '#FFB08A', { opacity: 0.4 }),
          fillArea('455 850,545 850,660 1790,250 1790', '#1A1440', { opacity: 0.75, blur: 5 }) +
            drawLine('M566 850L760 1790', '#1A1440', 18, { opacity: 0.7 }),
          markMovablePart(
            'guard soldier knight man figure shadow person hero',
            shiftAroundPoint(
              500,
              860,
              {
                size: 1 + come * 1.5,
                y: come * 640,
                x: -60 * come,
                turn: come * (1 - come) * 14 * Math.sin(come * 30) + 11 * sleep,
                narrow: 1 - 0.9 * arc(turn),
                tall: 1 - 0.12 * sleep,
              },
              place(
                fill('M-70 0L-92 -230Q-92 -310 -30 -320H30Q92 -310 92 -230L70 0Z', '#1A1440') +
                  fill(circle(0, -366, 46, 52), '#1A1440') +
                  fill('M-60 -366C-64 -450 64 -450 60 -366Z', '#2A2460') +
                  fill('M-8 -424C-50 -480 30 -540 70 -500C40 -490 30 -450 14 -424Z', '#E0344A') +
                  drawLine('M120 0V-540', '#1A1440', 13) +
                  fill('M120 -620L146 -550L120 -526L94 -550Z', '#1A1440') +
                  drawLine('M80 -230L118 -250', '#1A1440', 30) +
                  (turn > 0.5 || come > 0 ? fill(circle(-16, -362, 8) + circle(18, -362, 8), '#FFE08A') : ''),
                { x: 500, y: 860, scale: 0.82 },
              ),
            ),
            {
              does: {
                sleep: 'asleep sleep doz nod snor',
                come: 'walk com approach run march step mov attack',
                turn: 'turn look wak notic see hear',
              },
            },
          ),
          rect(690, -20, 330, 1560, '#171640') +
            rect(690, -20, 20, 1560, '#F2907A') +
            rect(650, 1480, 400, 110, '#171640', 10),
          drawPlacedThing('harp', 900, 1290, 330, { colour: ICE_GLASS_COLOUR }),
          markMovablePart(
            'sack bag spoon loot',
            shiftAroundPoint(
              820,
              1780,
              { turn: 5 * rattle + 6 * arc(gone * 3) * (gone < 0.33 ? 1 : 0), x: 620 * span(gone, 0.25, 1) },
              [
                [700, 752, 804]
                  .map((x, i) =>
                    place(rect(-9, -150, 18, 260, FROST, 9) + fill(circle(0, -170, 32, 46), FROST), {
                      x: x + 20,
                      y: 1260,
                      turn: -16 + i * 9,
                    }),
                  )
                  .join(''),
                fill(
                  'M650 1270C720 1240 900 1240 970 1270C920 1310 960 1340 1000 1430C1060 1580 1030 1740 960 1790H660C590 1740 570 1580 620 1430C660 1340 700 1310 650 1270Z',
                  '#5A3A5E',
                ) +
                  drawLine('M660 1310Q810 1350 960 1310', FROST, 14) +
                  drawLine('M650 1400C600 1540 600 1680 660 1780', '#F2A08A', 10),
              ].join(''),
            ),
            { does: { gone: 'steal tak grab disappear' }, keeps: { rattle: 'shak rattl mov chim clink wiggl tremb' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.4), drawEdgeShadow('top', 160, 0.3)],
          light: [drawShine(500, 560, 420, '#FFE0A8', 0.6)],
        },
      );
    },
    // `out` puts the light out in three places that have to agree: the candle itself, the
    // darkening and the warm glow, which fades from 0.8 to 0. The darkening is last in the list so
    // that it covers the shelves, table, candle and side shadows alike. The pale labels step down
    // by 280 in four rows, which adds up to the 1120 given to `drawShelves`, so a change to one
    // needs a change to the other.
    lamplight: ({ out = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#2E2644'),
          drawShelves(-40, -30, 1080, 1120, '#7A5A5E', ['boots', 'highheels', 'boots', 'shoe'], undefined, 5),
          drawRepeatedly(4, r => drawRepeatedly(6, i => rect(40 + i * 178, 234 + r * 280, 92, 28, '#F6E8C8', 3))),
          near.table(1200, '#4A3644'),
          drawCandle(500, 1290, 520, out),
          ...(['left', 'right', 'foot'] as const).map(side => drawEdgeShadow(side, 420, 0.6)),
          darkenPicture(out),
        ],
        {
          dark: [drawEdgeShadow('top', 200, 0.4)],
          light: [drawShine(500, 800, 460, '#FFC070', 0.8 * (1 - out))],
        },
      ),
    // `stamp` drives two parts on one clock. The foot lifts a little before 0.33, comes down 560
    // between 0.3 and 0.7, and the flower is squashed from 0.5 to 0.7, so both finish together.
    // The flower keeps a fifth of its height; `grow` is multiplied in, so a fully grown one ends
    // at 1.25 * 0.2 = 0.25. The leg starts at y -700 so that its top is still above the page after
    // the drop. Any `talk` above 0 swaps the smile for a mouth that opens and closes with
    // `seconds`. Odd floor rows shift by 130, half a tile step.
    noon: ({ stamp = 0, grow = 0, shut = 0, talk = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, verticalGradient(['#F2C8A8', '#FFE8C0'], 0, 900)),
          drawRepeatedly(6, i => rect(i * 190 - 40, 0, 84, 960, '#D8B8D2') + rect(i * 190 - 40, 0, 26, 960, '#F2DCEA')),
          drawIcicles(-6, 14, 190, '#C8E2F4'),
          drawManyRandomly(22, 4, ({ between }) =>
            fill(`M${between(0, 1000)} ${between(60, 800)}q16 30 0 42q-16 -12 0 -42Z`, '#FFFFFF'),
          ),
          rect(0, 940, 1000, 840, '#C8B2CE'),
          drawRepeatedly(4, r =>
            drawRepeatedly(5, i =>
              rect(i * 260 - 130 + (r % 2) * 130, 946 + r * 210, 250, 200, r % 2 ? '#BCA6C6' : '#D2BED8', 12),
            ),
          ),
          fill(circle(370, 1190, 250, 44), '#BFE6F2') + fill(circle(330, 1186, 120, 15), '#FFFFFF'),
          markMovablePart(
            'flower daisy sunflower primrose plant hero',
            shiftAroundPoint(
              370,
              1185,
              { tall: (1 + 0.25 * grow) * (1 - 0.8 * span(stamp, 0.5, 0.7)), narrow: 1 + 0.12 * grow },
              [
                drawLine('M370 1180C350 1060 400 960 372 820', '#5AA852', 26),
                drawStandingThing('leaf', 330, 1190, 190, { colour: '#4A984A', turn: -54 }) +
                  drawStandingThing('leaf', 420, 1190, 190, { colour: '#5AA852', turn: 54 }),
                drawRepeatedly(
                  5,
                  k =>
                    `<g transform="translate(370 740) rotate(${k * 72}) scale(3)">${fill('M0 0C-30 -16 -28 -50 -10 -56L0 -46L10 -56C28 -50 30 -16 0 0Z', k % 2 ? '#FFE25A' : '#FFEE8A')}</g>`,
                ),
                fill(circle(370, 740, 44), '#F2A82A') +
                  [-15, 15].map(x => fill(circle(370 + x, 734, 6, 6 * (1 - 0.9 * shut)), NIGHT)).join('') +
                  (talk > 0
                    ? fill(circle(370, 760, 12, 3 + 9 * Math.abs(Math.sin(seconds * 9))), NIGHT)
                    : drawLine('M356 754Q370 766 384 754', NIGHT, 5)),
              ].join(''),
            ),
            {
              does: { grow: 'grow bloom open rise' },
              keeps: { shut: 'blink wink', talk: 'talk speak sing say scream laugh cry shout' },
            },
          ),
          markMovablePart(
            'foot shoe heel boot highheel leg lady queen',
            shiftAroundPoint(
              500,
              0,
              { y: 560 * span(stamp, 0.3, 0.7) - 60 * arc(stamp * 3) * (stamp < 0.33 ? 1 : 0) },
              rect(330, -700, 690, 690, DEEP) +
                fill(
                  'M330 -20H1020V330C960 470 860 520 700 480C560 440 470 330 440 300C420 400 410 480 392 590H356C350 440 330 200 330 -20Z',
                  DEEP,
                ) +
                fill(
                  'M330 -20H470C480 120 460 230 440 300C420 400 410 480 392 590H356C350 440 330 200 330 -20Z',
                  '#3A64A8',
                ) +
                fill('M1020 330C960 470 860 520 700 480C560 440 470 330 440 300C600 420 800 440 1020 250Z', NIGHT) +
                rect(350, 584, 48, 26, FROST, 6),
            ),
            { does: { stamp: 'stamp stomp step crush trampl com squash tread kick walk' } },
          ),
        ],
        { lift: 280, dark: [drawEdgeShadow('foot', 260, 0.25)], light: [drawShine(370, 760, 300, '#FFF2A0', 0.45)] },
      ),
    ...palaceExteriorPlaces,
  },
};
