/*
 * Draws two moving scenes set in one wooden study, as strings of SVG in which whatever is joined
 * later covers what came before. A drawing function takes the time and the stage, turns them into
 * a few progress values, and places the room, the figure and the moving parts by those. The words
 * of the told text choose variations such as night or a fully overgrown room, and they also decide
 * how the envoy is described. The exported table ties the drawing functions to their word patterns
 * and players; the look names used in drawing have to exist in the player made there.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Player, Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sway, times, turned } from './kit';

/** The forest has sent somebody, and all that was ever wood remembers it. */

const [LEAF, YOUNG, TWIG, WOOD] = ['#4E9A46', '#8CC65A', '#6A4A2E', '#A8703E'];
/**
 * Shared outline for furniture and paper. Calls that need a thinner or lighter edge pass a stroke
 * of their own instead.
 */
const INK = { stroke: '#2A1A20', strokeWidth: 5 };

/**
 * The stem starts at 0, 0 and the tip is at -50, so turning and scaling both happen about the
 * point where the leaf is attached. At a size of 0.02 or less nothing is written, which keeps buds
 * that have not opened out of the markup.
 */
const leaf = (x: number, y: number, turn: number, size: number, tone: string) =>
  size <= 0.02
    ? ''
    : place(fill('M0 0Q-17 -22 0 -50Q17 -22 0 0Z', tone) + line('M0 0V-38', '#2E6A3A', 3), { x, y, turn, scale: size });
/**
 * One petal is drawn above the centre and repeated at steps of 72 degrees, five of which close the
 * circle. The yellow heart comes last so that it covers the inner ends of the petals.
 */
const blossom = (x: number, y: number, size: number, tone: string) =>
  size <= 0.02
    ? ''
    : place(times(5, i => place(disc(0, -13, 10, tone, 13), { turn: i * 72 })) + disc(0, 0, 8, '#F6D24A'), {
        x,
        y,
        scale: size,
      });

/** A twig that grows from there, with what comes out of it. */
const twig = (time: number, grown: number, x: number, y: number, turn: number, long: number, seed: number) => {
  // This also covers a twig whose turn has not come yet, so callers can place all of them from the
  // start.
  if (grown <= 0) return '';
  // The stalk has its full length once grown reaches about 0.77, and the leaves and the blossom
  // use the rest of the time to open.
  const far = long * Math.min(1, grown * 1.3);
  // Odd seeds bow to one side and even seeds to the other, so neighbours with consecutive seeds do
  // not run parallel.
  const bend = 26 * (seed % 2 ? 1 : -1);
  return place(
    line(`M0 0Q${bend} ${-far * 0.5} 0 ${-far}`, TWIG, 9) +
      times(6, i => {
        // Runs from 1/6 to 1: no leaf sits on the root, and the last one shares the tip with the
        // blossom.
        const at = (i + 1) / 6;
        // Leaves open from the root upwards. The first, at 1/6, starts when grown is about 0.10
        // and is full at about 0.40; the one at the tip starts at 0.62 and is full at about 0.91.
        const own = Math.max(0, Math.min(1, (grown - at * 0.62) * 3.4));
        // This is the sideways part of the same quadratic curve that the stalk is drawn with,
        // whose ends are at 0 and whose control point is at bend. The control point is halfway up,
        // so the height is simply far * at. Change the stalk's curve and this has to follow, or
        // the leaves float beside it.
        const bow = bend * 2 * at * (1 - at);
        return leaf(
          bow,
          -far * at,
          (i % 2 ? 58 : -58) + 7 * sway(time, 2, i / 6),
          own * 0.95,
          (i + seed) % 3 ? LEAF : YOUNG,
        );
      }) +
      blossom(0, -far, Math.max(0, (grown - 0.66) * 3), seed % 2 ? '#FFFFFF' : '#F6A6C0'),
    { x, y, turn },
  );
};

/**
 * Layers go from the wall to the lamp glow. The view is painted before the window bars, and the
 * cases before their books. A book's top is lowered by the same amount that its height is cut, (i
 * * 7 + row * 3) % 5 steps of 5, so the books in a row differ in height and still stand on one
 * line.
 */
const study = (time: number, isNight: boolean) =>
  rect(-1200, -1200, 2400, 2400, '#5E3A34') +
  times(9, i => rect(-1100 + i * 250, -1200, 232, 2400, '#6A443C')) +
  rect(-170, -380, 340, 420, '#E8D8B8', 6, INK) +
  rect(-146, -356, 292, 372, isNight ? '#1A2450' : '#A8D0DC') +
  (isNight ? disc(60, -270, 34, '#F4ECC8') : fill('M-146 -60Q-60 -150 30 -90T146 -110V16H-146Z', '#5E9A5E')) +
  line('M0 -356V16M-146 -170H146', '#E8D8B8', 13) +
  rect(-1200, 250, 2400, 900, '#4A2A28') +
  times(9, i => rect(-1180 + i * 270, 250, 256, 12, '#5E3A34')) +
  times(
    2,
    k =>
      rect(-760 + k * 1180, -330, 330, 580, '#7E4E30', 5, INK) +
      times(
        4,
        row =>
          rect(-744 + k * 1180, -310 + row * 138, 298, 118, '#3A2024') +
          times(11, i =>
            rect(
              -738 + k * 1180 + i * 26,
              -290 + row * 138 + ((i * 7 + row * 3) % 5) * 5,
              21,
              98 - ((i * 7 + row * 3) % 5) * 5,
              ['#A8443E', '#3E7A6A', '#D8A84A', '#5A5A94', '#8A6A4A'][(i + row) % 5]!,
              2,
            ),
          ),
      ),
  ) +
  shine(300, 40, 330, '#FFC878', 0.4 + 0.05 * sway(time, 5));
/**
 * The top begins at y 112, and the twigs of the desk are rooted at 116, just inside the wood.
 * Moving the desk means moving them too.
 */
const desk = () =>
  rect(190, 112, 520, 30, WOOD, 5, INK) +
  rect(216, 140, 130, 250, '#8E5A30', 4, INK) +
  rect(556, 140, 130, 250, '#8E5A30', 4, INK) +
  rect(430, 52, 20, 62, '#F6EEDA', 3) +
  fill('M440 52Q426 34 440 14Q454 34 440 52Z', '#FFC23A') +
  rect(520, 96, 120, 16, '#F8F0DC', 2, { stroke: '#8A7A5A', strokeWidth: 3 });
/**
 * The back post covers x -296 to -266 and the seat starts at y 160. The twigs in sprouts are
 * rooted by fixed numbers within these, and the seated figure is placed to suit them.
 */
const chair = () =>
  rect(-296, -60, 30, 450, WOOD, 6, INK) +
  rect(-296, 160, 260, 32, WOOD, 6, INK) +
  rect(-72, 186, 28, 204, WOOD, 5, INK) +
  times(3, i => rect(-290 + i * 2, -30 + i * 58, 20, 22, '#8E5A30'));

/** It remembers being an ash tree, when he sits down. */
function sprouts(time: number, stage: Stage) {
  const { told, player } = stage;
  // Sitting down and growing both follow this one value, which keeps them in step; only the camera
  // and the swaying use the plain time.
  const part = turned(time, stage);
  const isAll = /\b(?:everything|every|all|whole|room|furniture)\b/.test(told);
  // He sits at 0.2, shortly before the earliest twig can start at 0.24. When the whole room is
  // meant, he is seated from the first frame.
  const sits = part > 0.2 || isAll;
  // A later twig gets the same span of 0.42, moved on by up to 0.3. With late at 0.5 it grows from
  // 0.39 to 0.81, and for late up to 1 it is finished by 0.96.
  const grown = (late: number) => done(part, 0.24 + late * 0.3, 0.66 + late * 0.3);
  // Without one of these words the chair stays empty and sprouts on its own.
  const hasSomebody = /\b(?:ambassador|man|elf|horns|antlers|ashkir|he|him|envoy|fae|druid|sits?|sat)\b/.test(told);
  return (
    seen(
      study(time, /\bnight|candle|evening\b/.test(told)) +
        desk() +
        chair() +
        (hasSomebody
          ? player('envoy', {
              x: sits ? -176 : -60,
              y: sits ? 384 : 392,
              high: sits ? 560 : 590,
              look: sits ? 'sit' : 'stand',
              flip: false,
            })
          : '') +
        times(9, i =>
          twig(
            time,
            grown(i / 9),
            -284 + (i % 3) * 8,
            -50 + i * 44,
            [-8, -54, 34, -70, -40, 20, -66, -30, -58][i]!,
            130 + (i % 4) * 34,
            i,
          ),
        ) +
        times(4, i => twig(time, grown(0.3 + i / 8), -240 + i * 56, 166, (i % 2 ? 18 : -14) + i * 6, 60, i + 3)) +
        times(isAll || /\bdesk\b/.test(told) ? 9 : 4, i =>
          twig(time, grown(0.45 + i / 16), 206 + i * 58, 116, -26 + i * 7, 90 + (i % 3) * 40, i + 5),
        ) +
        (isAll
          ? times(10, i =>
              twig(
                time,
                grown(0.2 + i / 14),
                i < 5 ? -744 + i * 70 : 440 + (i - 5) * 70,
                -330,
                -20 + (i % 5) * 10,
                90,
                i,
              ),
            )
          : '') +
        many(16, 9, ({ between }, i) => {
          // Petals are a sixteenth of a fall apart, so they are spread over the height as soon as
          // they show. One full run of time is one whole fall, which brings a petal back to where
          // it began.
          const own = (time * 1 + i / 16) % 1;
          return part > 0.5
            ? place(fill('M-9 0Q0 -11 9 0Q0 9 -9 0Z', i % 2 ? '#F6C0D0' : YOUNG), {
                x: between(-700, 700) + 50 * sway(time, 2, i / 16),
                y: -430 + 860 * own,
                turn: own * 500,
                opacity: 0.9,
              } as never)
            : '';
        }),
      mix(1.02, 1.18, done(time, 0.2, 0.9)),
      isAll ? 0 : -90,
      10,
    ) + edges(0.5)
  );
}

/** Item the first. It goes on beyond the door. */
function unrolls(time: number, stage: Stage) {
  const { player } = stage;
  // The one progress value of this scene: the paper's end, the size and turning of the roll, and
  // the camera all follow it. It starts at 0.16, just after the envoy changes to the holding look
  // at 0.14.
  const far = done(time, 0.16, 0.8);
  // The front edge of the paper and the centre of the roll. Writing appears only where it is more
  // than 40 behind this edge, so marks do not show ahead of the paper or under the roll. At 980 it
  // has passed the door opening, which ends at x 840.
  const end = mix(-130, 980, far);
  const floor = 372;
  return (
    seen(
      study(time, false) +
        rect(540, -210, 300, 560, '#C8D8B0', 4, { stroke: '#2A1A20', strokeWidth: 16 }) +
        fill('M540 130Q640 70 840 120V350H540Z', '#6EA85A') +
        fill('M540 -210L470 -170V392L540 350Z', '#8E5A30', INK) +
        player('envoy', { x: -430, y: 392, high: 640, look: time < 0.14 ? 'stand' : 'hold' }) +
        fill(
          `M-320 60Q-250 70 -228 130Q-206 ${floor - 40} -120 ${floor - 16}L${end} ${floor - 16}V${floor + 44}H-140Q-300 ${floor} -318 150Q-320 110 -336 96Z`,
          '#FBF0D0',
          INK,
        ) +
        times(26, i =>
          -90 + i * 42 < end - 40
            ? line(
                `M${-90 + i * 42} ${floor - 2}h28M${-90 + i * 42} ${floor + 14}h${16 + (i % 3) * 6}M${-90 + i * 42} ${floor + 30}h26`,
                '#8A7A9A',
                5,
              )
            : '',
        ) +
        times(4, i => line(`M-300 ${110 + i * 38}l56 8`, '#8A7A9A', 5)) +
        place(
          disc(0, 0, 46 - 16 * far, '#F0DEB0', undefined, INK) +
            disc(0, 0, 24 - 8 * far, 'none', undefined, { stroke: '#C8AE7A', strokeWidth: 6 }) +
            line('M0 0L20 0', '#C8AE7A', 6),
          { x: end, y: floor - 4, turn: far * 1900 },
        ),
      mix(1.06, 1, far),
      mix(-120, 40, far),
      20,
    ) + edges(0.45)
  );
}

/**
 * The first match decides, so a horned or elfin envoy is described that way even if a woman is
 * mentioned as well. The patterns have no case flag and match lower-case words only.
 */
const envoy = (told: string, looks: Player['looks']): Player => ({
  told: /\b(?:horns?|horned|antlers|ambassador|ashkir|elf|fae|envoy|forest)\b/.test(told)
    ? 'a man with dark hair and horns in a green suit'
    : /\b(?:woman|girl|she|queen|princess)\b/.test(told)
      ? 'a woman in a green dress'
      : 'a man in a green suit',
  size: 0.8,
  looks,
});
const WHO =
  'ambassador man elf horn antler ashkir envoy fae druid deer stag lawyer clerk king woman girl thorn forest briar court tall gentleman guy';
const ROOM =
  'room office study desk chair table door wood wooden furniture floor candle window book shelf thing everything castle';

/**
 * With satisfies the entries are checked against Tableau while the exact keys stay known to the
 * type checker.
 */
export const briars = {
  chairsprouts: {
    tells: [
      /\b(?:chair|throne|furniture|desk|wooden)\b/,
      /\b(?:leaves|bloom\w*|blossom\w*|flowers?|sprout\w*|twigs?|vines?|branches)\b/,
    ],
    unless: /\b(?:vase|garden|bouquet|wedding|cat|wizard|witch|spell|meadow|beach|falls?)\b/,
    shows: `${WHO} ${ROOM} leaf leaves bloom blossom flower sprout twig vine branch tree grow start sit put out once turn ash remember green come`,
    // The key envoy and the looks stand and sit are the names that sprouts asks for; renaming one
    // means renaming it there.
    players: told => ({
      envoy: envoy(told, { stand: { pose: 'stand', feel: 'calm' }, sit: { pose: 'sit', feel: 'smile' } }),
    }),
    draw: sprouts,
  },
  scrollrolls: {
    tells: [
      /\b(?:scroll|document|bill|parchment|list|contract)\b/,
      /\b(?:unroll\w*|rolls? (?:out|across|over|down|along)|so long|very long|endless\w*)\b/,
    ],
    unless: /\b(?:map|treasure|wizard|spell|magic|battle|dragon|fire|burn\w*)\b/,
    shows: `${WHO} ${ROOM} scroll document bill parchment list contract unroll roll out across long go fall item read hold open`,
    // Here the second look is hold, which unrolls switches to just before the paper moves.
    players: told => ({
      envoy: envoy(told, { stand: { pose: 'stand', feel: 'calm' }, hold: { pose: 'offer', feel: 'smile' } }),
    }),
    draw: unrolls,
  },
} satisfies Record<string, Tableau>;
