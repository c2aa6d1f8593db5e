/*
 * Draws two versions of one fright in an old hall: a group in which somebody extra turns up,
 * either when a candle burns again or in a mirror. countIn reads how many there are to begin with,
 * and the scenes keep a place free for the one who comes. Each scene works out a brightness for
 * the moment and uses it twice, for the candle's glow and for the dark sheet over the picture, so
 * that both flicker together. Wall, portraits and the figure seen from behind are shared; the
 * people before the mirror come from stage.player instead.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
} from './kit';
import type { One } from './pair';
import { candle } from './things';
import { ANYBODY, WORN } from './words';

/** An old hall at night, in which there is one more than there should be. */

/** All of somebody from behind: they stand on 0, 0 and are 600 tall. */
export function standing(
  { skin, hair, coat, isLong, isMan, hasBun }: One,
  { nod = 0, seam = '#000000' }: { nod?: number; seam?: string } = {},
) {
  // The hand is painted first and the sleeve over it, so that the arm ends in a cuff.
  const arm = (side: number) =>
    disc(side * 92, -232, 17, skin, 22) + line(`M${side * 70} -446Q${side * 96} -360 ${side * 90} -256`, coat, 40);
  // Legs, arms, coat and then the head, so that long hair falls over the back. The head has its
  // own origin at the neck, -486, and nod turns it there without moving the shoulders. The seam
  // colour is also the shade on the right side of the coat.
  return (
    (isMan
      ? fill('M-50 -300H-3L-9 -16H-44ZM3 -300H50L44 -16H9Z', '#221C2A') +
        fill('M-48 0Q-54 -24 -28 -24Q-4 -24 -8 0ZM48 0Q54 -24 28 -24Q4 -24 8 0Z', '#120E18')
      : fill('M-34 0Q-38 -20 -22 -20Q-6 -20 -8 0ZM34 0Q38 -20 22 -20Q6 -20 8 0Z', '#120E18')) +
    arm(-1) +
    arm(1) +
    fill(
      isMan
        ? 'M-74 -446Q-66 -486 0 -490Q66 -486 74 -446L64 -216H-64Z'
        : 'M-68 -446Q-60 -484 0 -488Q60 -484 68 -446Q50 -380 52 -330Q66 -180 108 -14Q0 6 -108 -14Q-66 -180 -52 -330Q-50 -380 -68 -446Z',
      coat,
    ) +
    fill(
      isMan
        ? 'M30 -488Q66 -486 74 -446L64 -216H16Q44 -340 30 -488Z'
        : 'M30 -486Q60 -484 68 -446Q50 -380 52 -330Q66 -180 108 -14Q66 -4 40 -2Q30 -300 30 -486Z',
      seam,
      { opacity: 0.22 },
    ) +
    (isMan
      ? line('M0 -330V-220', seam, 5, { opacity: 0.4 })
      : line('M-40 -300L-58 -20M4 -300V-8', seam, 5, { opacity: 0.3 })) +
    place(
      rect(-17, -26, 34, 42, skin, 10) +
        disc(-42, -52, 8, skin, 13) +
        disc(42, -52, 8, skin, 13) +
        fill(
          isLong
            ? 'M-44 -56Q-46 -112 0 -112Q46 -112 44 -56Q58 40 44 120Q0 136 -44 120Q-58 40 -44 -56Z'
            : 'M-44 -58Q-46 -112 0 -112Q46 -112 44 -58Q42 -14 20 -8H-20Q-42 -14 -44 -58Z',
          hair,
        ) +
        (hasBun ? disc(0, -100, 26, hair) + disc(0, -100, 26, '#000000', 26, { opacity: 0.18 }) : ''),
      { y: -486, turn: nod },
    )
  );
}

/**
 * Four, because that is the most countIn can return, and oneMore looks them up by index without a
 * check.
 */
const GUESTS: readonly One[] = [
  { skin: '#D89E78', hair: '#3A2A34', coat: '#3E4C66', isLong: false, isMan: true },
  { skin: '#E8B490', hair: '#8A5436', coat: '#7E3440', isLong: false, hasBun: true, isMan: false },
  { skin: '#D89E78', hair: '#A8A4AC', coat: '#4C5A48', isLong: false, isMan: true },
  { skin: '#E8B490', hair: '#5E3A2A', coat: '#6A4A74', isLong: false, hasBun: true, isMan: false },
];
/** Those who are in the artist's picture, as a mirror shows them. */
const MIRRORED: readonly One[] = [
  { ...GUESTS[0]!, coat: '#A4AAB4', hair: '#6A3426' },
  { ...GUESTS[1]!, coat: '#C4484E', hair: '#E04A22', hasBun: false, isLong: true },
  { ...GUESTS[2]!, coat: '#4AA84A', hair: '#E4E6EA' },
];
/**
 * Paler than the guests in skin and coat, so that she stands out in the row even from behind. In
 * the mirror, pale switches isLong off and paints longer, wet hair of its own.
 */
const INTRUDER: One = { skin: '#D8DCE4', hair: '#0E0A14', coat: '#DDE0E8', isLong: true, isMan: false };

const NUMBERS = ['one', 'two', 'three', 'four', 'five'];
/** "Two people", before there are more. */
function countIn(told: string) {
  // Up to two words may stand between the number and the people, so "three old friends" gives 3.
  // The first such pair decides: "two people, then three people" starts with two.
  const said =
    /\b(one|two|three|four) (?:\w+ ){0,2}(?:people|persons?|friends|guests|men|women|figures|kids|sisters|brothers|girls|boys|children)/.exec(
      told,
    )?.[1];
  // Without a number before people, the one who comes tells how many were there: "a third" means
  // two, "a fifth" means four. Anything else gives three, so that the newcomer is the fourth.
  return said
    ? NUMBERS.indexOf(said) + 1
    : /\b(?:third|3rd)\b/.test(told)
      ? 2
      : /\b(?:fifth|five|5(?:th)?)\b/.test(told)
        ? 4
        : 3;
}

/** She looks at us from in there, with wet hair: 620 tall. */
const pale = (time: number) =>
  standing({ ...INTRUDER, isLong: false }) +
  place(
    fill(
      'M-50 -50Q-56 -122 0 -124Q56 -122 50 -50Q66 70 54 190Q30 210 26 60H-26Q-30 210 -54 190Q-66 70 -50 -50Z',
      '#0E0A14',
    ) +
      fill('M-30 -66Q-32 -104 0 -106Q32 -104 30 -66Q30 -24 0 -14Q-30 -24 -30 -66Z', '#DDE4EC') +
      disc(-12, -60, 8, '#0A080E', 10) +
      disc(12, -60, 8, '#0A080E', 10) +
      disc(-11, -59, 2, '#FFFFFF') +
      disc(13, -59, 2, '#FFFFFF') +
      line('M-10 -30Q0 -26 10 -30', '#5A4A58', 4) +
      fill('M-34 -60Q-36 -112 2 -110Q-8 -86 -34 -60Q-20 -88 2 -110Q36 -112 34 -60Q24 -86 2 -110Z', '#0E0A14'),
    { y: -480, turn: 6 + 2 * sway(time, 2) },
  );

/** Wallpaper, two portraits, a clock that stands; its floor begins at 250. */
const wall = () =>
  rect(-1300, -1300, 2600, 1560, '#3C4A3E') +
  times(27, i => rect(-1290 + i * 100, -1300, 44, 1560, '#34412F')) +
  times(13, i =>
    times(4, row =>
      fill('M0 -24Q16 -8 0 0Q-16 -8 0 -24M0 0Q20 4 14 22Q4 20 0 4Q-4 20 -14 22Q-20 4 0 0Z', '#52624C', {
        transform: `translate(${-1218 + i * 200} ${-390 + row * 118})`,
      }),
    ),
  ) +
  rect(-1300, 60, 2600, 200, '#3E2620') +
  times(14, i => rect(-1280 + i * 190, 92, 156, 140, '#4E3028', 4)) +
  rect(-1300, 48, 2600, 18, '#6E4636') +
  rect(-1300, 250, 2600, 1100, '#2E1E1C') +
  times(14, i => line(`M${-1300 + i * 200} 250L${-2000 + i * 308} 900`, '#221412', 6)) +
  fill('M-470 270H470L760 900H-760Z', '#5E2430') +
  line('M-440 270L-700 900M440 270L700 900', '#B0824A', 10);

/**
 * x and y are the middle of the frame, not its corner; the painter's tone is the sitter's clothes.
 */
const portrait = (x: number, y: number, tone: string) =>
  place(
    rect(-88, -116, 176, 232, '#8A6432', 8) +
      rect(-68, -96, 136, 192, '#221C1E') +
      fill('M-58 96Q-50 14 0 10Q50 14 58 96Z', tone) +
      disc(0, -24, 30, '#A88A70', 38) +
      fill('M-32 -28Q-34 -70 0 -70Q34 -70 32 -28Q20 -50 -32 -28Z', '#2A1E1C'),
    { x, y },
  );

/**
 * Stands on its origin. The pendulum is drawn from its own pivot and moved to -370, so it swings
 * from the top of its case; the hands stay where they are.
 */
const clock = (time: number) =>
  rect(-74, -560, 148, 560, '#4A2C20', 8) +
  rect(-92, -590, 184, 40, '#5E3A2A', 8) +
  disc(0, -468, 56, '#E4D4AE') +
  line('M0 -468V-506M0 -468L24 -452', '#2A1C18', 7) +
  rect(-42, -380, 84, 290, '#1E1214', 6) +
  place(line('M0 0V190', '#B8904A', 7) + disc(0, 200, 28, '#D8AE5A'), { y: -370, turn: 9 * sway(time, 4) });

/** When it is out, in parts of the film. */
const outOf = (isLoop: boolean): readonly (readonly [number, number])[] =>
  isLoop
    ? [
        [0.3, 0.42],
        [0.82, 0.93],
      ]
    : [[0.38, 0.56]];

/** One candle, and somebody more when it burns again. */
function oneMore(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const count = countIn(told);
  const outs = outOf(isLoop);
  // The end is not included, so at 0.56 in a film the candle already burns again, in the same
  // frame in which isThere becomes true.
  const isOut = outs.some(([from, till]) => time >= from && time < till);
  // How far it is to the nearest moment of going out or lighting up, whichever dark stretch it
  // belongs to.
  const since = Math.min(...outs.flatMap(([from, till]) => [Math.abs(time - from), Math.abs(time - till)]));
  // Out is 0 and steady is 1; within 0.06 of a change the light jumps between 0.85 and 0.4. At
  // time 0.35 in a film the change at 0.38 is 0.03 away, and floor(45.5) is odd, so it is 0.85.
  const lit = isOut ? 0 : since < 0.06 ? (Math.floor(time * 130) % 2 ? 0.85 : 0.4) : 1;
  // She comes as the first darkness ends. In a loop she is gone from the moment the second one
  // begins, so that neither her coming nor her going is seen. A film has one dark stretch, and
  // outs[1] is read only after isLoop is known to be true.
  const isThere = time >= outs[0]![1] && (!isLoop || time < outs[1]![0]);
  const near = isLoop ? 0 : done(time, 0.62, 1);
  const isNarrow = stage.wide < 600;
  // Room for one more than count. With three guests the gap is 200 and they stand at -300, -100
  // and 100, which leaves 300, or x(count), for her.
  const gap = (isNarrow ? 740 : 800) / (count + 1);
  const x = (i: number) => (i - count / 2) * gap;
  // Closer rows get smaller people: four guests have a gap of 160 and a scale of 0.672. Wider gaps
  // do not make them larger than 0.84.
  const size = Math.min(0.84, 0.84 * (gap / 200));
  // The first dark sheet lies over wall, clock and portraits but under the table and the people,
  // which sets them off from the background. When the candle is out, an unlit one with smoke takes
  // its place. She is drawn a little taller than the guests and turns her head after 0.66.
  const scene =
    wall() +
    portrait(-560, -180, '#4A3440') +
    portrait(560, -180, '#34445A') +
    place(clock(time), { x: -800, y: 256 }) +
    portrait(0, -290, '#5A4A34') +
    dark(0.46, '#0A0810') +
    // The table, and what burns on it.
    fill('M-150 92H150L164 112H-164Z', '#7A4A32') +
    rect(-164, 110, 328, 20, '#5A3426') +
    line('M-140 130V282M140 130V282', '#4A2A20', 17) +
    (isOut
      ? place(
          disc(0, 0, 70, '#B8843E', 12) +
            rect(-26, -150, 52, 148, '#F8ECD0', 6) +
            line(`M0 -164q${18 * sway(time, 9)} -40 0 -80t0 -70`, '#C8CCD8', 9, { opacity: 0.6 }),
          { y: 100, scale: 1 },
        )
      : place(candle(time), { y: 100, scale: 1 })) +
    shine(0, -70, 820, '#FFB85A', 0.66 * lit) +
    times(
      count,
      i =>
        disc(x(i), 402, 100 * size, '#000000', 12, { opacity: 0.5 }) +
        place(standing(GUESTS[i]!, { nod: 2 * sway(time, 1, i / 3) }), { x: x(i), y: 400, scale: size }),
    ) +
    (isThere
      ? disc(x(count), 402, 100 * size, '#000000', 12, { opacity: 0.5 }) +
        place(standing(INTRUDER, { nod: -13 * done(time, 0.66, 0.9), seam: '#3A4660' }), {
          x: x(count),
          y: 400,
          scale: size * 1.06,
        })
      : '');
  // The camera moves towards her place in the row, but on a narrow stage it stays in the middle
  // and hardly zooms, to keep the row in view. The sheet on top is 0.94 while the candle is out
  // and at most 0.18 while it flickers.
  return (
    seen(scene, mix(1, isNarrow ? 1.04 : 1.2, near), mix(0, isNarrow ? 0 : x(count) * 0.42, near), mix(0, 40, near)) +
    dark(isOut ? 0.94 : 0.3 * (1 - lit)) +
    edges(0.8)
  );
}

/**
 * Used both to fill the glass and to clip what is seen in it, so that the reflection ends exactly
 * at its edge.
 */
const GLASS = 'M-370 -350Q-370 -400 0 -412Q370 -400 370 -350V40H-370Z';
const GUEST = { stands: { pose: 'stand', feel: 'worry' }, senses: { pose: 'stand', feel: 'fear' } } as const;

/** Three of them stand before it, and in it there are four. */
function inMirror(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // At most three, since there are three players and three mirrored figures.
  const count = Math.min(3, countIn(told));
  // She fades in rather than appearing at once. In a loop the second factor takes her away again
  // before the end, so that the glass is empty when it starts over.
  const comes = isLoop ? done(time, 0.3, 0.4) * (1 - done(time, 0.84, 0.96)) : done(time, 0.46, 0.56);
  // The light is unsteady from 0.42 to 0.5. In a film she begins to show at 0.46, in the middle of
  // that.
  const flicker = time > 0.42 && time < 0.5 ? (Math.floor(time * 120) % 2 ? 0.9 : 0.35) : 1;
  const near = isLoop ? 0.3 : done(time, 0.1, 0.86);
  // Both rows end well to the left of 250, where the pale one will stand.
  const spots = count === 2 ? [-210, 30] : [-240, -80, 80];
  // Everything between the opening and the closing g tag is cut to the shape of the glass. The
  // slanting sheen is the last thing inside, so it lies over the reflections and over her. The
  // side table, its candle and the guests follow outside the group, in front of the mirror.
  const scene =
    wall() +
    portrait(-640, -190, '#4A3440') +
    portrait(640, -190, '#34445A') +
    fill('M-404 -350Q-404 -440 0 -452Q404 -440 404 -350V74H-404Z', '#A87C3C') +
    fill('M-386 -350Q-386 -420 0 -432Q386 -420 386 -350V56H-386Z', '#D8AC5E') +
    fill(GLASS, '#1E2A2C') +
    // The other side of the hall, as it looks in there.
    `<g clip-path="${clipTo(GLASS)}">` +
    rect(-420, -420, 840, 380, '#2C3A3A') +
    times(9, i => rect(-400 + i * 96, -420, 40, 380, '#263230')) +
    rect(-420, -40, 840, 200, '#2A1A1A') +
    rect(-60, -300, 120, 262, '#16100F') +
    shine(-300, -90, 330, '#FFB85A', 0.5 * flicker) +
    spots.map((x, i) => place(standing(MIRRORED[i]!), { x, y: 150, scale: 0.62 })).join('') +
    (comes > 0 ? `<g opacity="${comes}">${place(pale(time), { x: 250, y: 150, scale: 0.68 })}</g>` : '') +
    fill('M-370 -60L-120 -420H0L-370 130Z', '#FFFFFF', { opacity: 0.07 }) +
    '</g>' +
    rect(-650, 116, 180, 18, '#7A4A32', 4) +
    line('M-632 134V300M-488 134V300', '#4A2A20', 15) +
    place(candle(time), { x: -560, y: 116, scale: 0.8 }) +
    shine(-560, -40, 700, '#FFB85A', 0.4 * flicker) +
    times(count, i => {
      // Centred on the mirror whatever the count: three stand at -250, 0 and 250, two at -125 and
      // 125.
      const x = (i - (count - 1) / 2) * 250;
      // The name must be a key of players below, and look one of the two in GUEST. In a film the
      // third guest changes from worry to fear once she is almost fully there.
      return (
        disc(x, 436, 84, '#000000', 11, { opacity: 0.5 }) +
        player(`guest${i}`, { x, y: 434, high: 400, look: comes > 0.9 && !isLoop && i === 2 ? 'senses' : 'stands' })
      );
    });
  // At the weakest flicker, 0.35, the sheet is 0.445; in steady light it is 0.12.
  return (
    seen(scene, mix(1, 1.5, near), mix(0, 90, near), mix(0, -150, near)) +
    dark(0.12 + 0.5 * (1 - flicker)) +
    edges(0.78)
  );
}

const SEVERAL =
  /\b(?:people|persons?|friends|mates|men|women|figures|kids|children|guests|sisters|brothers|family|of (?:us|them))\b/;
/**
 * Says that somebody is added, not just that there are several. "Then there are four" fits and
 * "three people in a hall" does not, because a bare number needs a word such as then, now or are
 * shortly before it.
 */
const ONE_MORE =
  /\b(?:a|the|another) (?:third|fourth|fifth|extra|3rd|4th|5th)\b|\b(?:then|now|suddenly|are|were|of them|see|shows?|only|but) (?:\w+ ){0,3}(?:three|four|five|[3-6])\b|\b(?:one|person|people) (?:\w+ )?(?:more|too many)\b|\btheres? (?:a )?(?:third|fourth|fifth|[345](?:rd|th))/;
/**
 * The line breaks and indents of this template are part of the string, so whatever takes it apart
 * has to split on any white space.
 */
const IN_HALL = `${ANYBODY} ${WORN} two three four five six third fourth fifth extra another more many too mate group family friend sister brother guest 
  hall hallway corridor passage room mansion manor house castle victorian wall old stand wait back turn come be flame candle candelabra lantern light lamp go out blow burn flicker blink
  power theres table rug horror creepy scary ghost nobody notice appear suddenly dark darkness black relight again static photo behind between row line shot realise zoom slow pan hold`;

/**
 * Mirrors and reflections are among the words that onemore refuses and mirrorfourth asks for,
 * which keeps the two tableaux apart.
 */
export const halls = {
  onemore: {
    tells: [
      SEVERAL,
      /\b(?:candles?|candelabra|lantern|lamps?|lights?|power|dark|black|blink\w*|flicker\w*|hall|hallway|corridor|house|mansion)\b/,
      ONE_MORE,
    ],
    unless:
      /\b(?:mirrors?|reflections?|cake|car|forest|woods|beach|boat|street|dance\w*|fight\w*|dogs?|cats?|robots?|stage|school|photo\w*|kiss\w*|train|birthday|floodlights?)\b/,
    shows: IN_HALL,
    draw: oneMore,
  },
  mirrorfourth: {
    tells: [SEVERAL, /\b(?:mirror|reflection)\b/, ONE_MORE],
    unless:
      /\b(?:car|lake|dance\w*|fight\w*|dogs?|cats?|robots?|bathroom|lift|elevator|kiss\w*|puddle|gym|shop|breaks?|shatter\w*)\b/,
    shows: `${IN_HALL} mirror reflection reflect glass frame`,
    // These descriptions repeat the colours of MIRRORED in the same order: grey, red, green.
    // Change one side alone and the people no longer match their reflections.
    players: () => ({
      guest0: { told: 'a man with dark hair in a grey suit', size: 0.5, looks: GUEST },
      guest1: { told: 'a woman with red hair in a dark red dress', size: 0.5, looks: GUEST },
      guest2: { told: 'an old man with a white beard in a green coat', size: 0.5, looks: GUEST },
    }),
    draw: inMirror,
  },
} satisfies Record<string, Tableau>;
