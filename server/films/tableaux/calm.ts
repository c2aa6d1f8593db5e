/*
 * Paints three quiet scenes as strings of SVG markup, worked out afresh from the time and the
 * Stage at every call, with nothing kept here in between. A painter first tests the told text with
 * word patterns to settle colours, hour and setting, then joins its shapes from back to front,
 * since a later piece of the string covers an earlier one. Movement comes from time taken modulo
 * one or passed to sway. Where a drift would not come back by itself, as with the boat or the slow
 * zoom, isLoop swaps it for a sway or a fixed value. The record at the end ties each painter to
 * the words that call for it and those that rule it out.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';
import { grass, hills, hourOf } from './lands';
import { falling } from './rain';

/** What one looks at for long: a slime that hops, a bicycle by the sea, the rain on a small roof. */

const SLIMES: readonly (readonly [RegExp, string, string, string])[] = [
  [/\bgreen\b/, '#6ED06A', '#2E8E4E', '#D2FFB8'],
  [/\bpink\b/, '#FF9AC4', '#D0568E', '#FFE2F0'],
  [/\bred\b/, '#F0685A', '#A8303A', '#FFD0B8'],
  [/\bpurple\b/, '#A87AF0', '#6440B0', '#EAD8FF'],
  [/\b(?:yellow|gold\w*|orange)\b/, '#FFCC4A', '#D08A22', '#FFF6C8'],
  [/\b(?:black|dark slime|shadow)\b/, '#4A4668', '#232040', '#A8A4D8'],
];
/**
 * It has the same four places as a row of SLIMES, so that both can be unpacked alike; its pattern
 * merely fills the first place and is never tested.
 */
const BLUE = [/./, '#5AB8FF', '#2A6ED0', '#D4F2FF'] as const;

/**
 * Bricks, arch, bars and torches stand above y 200 and the floor below it. The floor's rows start
 * at 206, 262, 362 and 506, and each is 30% of the first row's width wider than the one before,
 * which makes the slabs seem to come nearer. The torch at the right is given another phase, so
 * that the two glows do not pulse together.
 */
const dungeon = (time: number) =>
  rect(-1300, -1300, 2600, 2600, '#2A2848') +
  times(9, row =>
    times(13, i => {
      // Bricks are 162 by 70 on a pitch of 170 by 78, so the dark ground shows through as 8 units
      // of mortar. Every second row slides left by 85, half a pitch, to break the upright joints.
      const x = -1000 + i * 170 - (row % 2) * 85;
      return rect(x, -480 + row * 78, 162, 70, ['#3E3A62', '#46426C', '#38345A'][(i * 5 + row * 3) % 3]!, 8);
    }),
  ) +
  fill('M-130 200V-130Q-130 -270 0 -270Q130 -270 130 -130V200Z', '#14122A') +
  line('M-130 200V-130Q-130 -270 0 -270Q130 -270 130 -130V200', '#5E5A86', 30) +
  times(4, i => line(`M${-78 + i * 52} -250V200`, '#2E2C4A', 11)) +
  [-440, 440]
    .map(x =>
      place(
        shine(0, -40, 420, '#FF9A3A', 0.75 + 0.08 * sway(time, 5, x > 0 ? 0.3 : 0)) +
          fill('M-20 10H20L10 120H-10Z', '#6A4430') +
          rect(-30, 0, 60, 20, '#8A8AA0', 6) +
          fill(`M-28 2Q-40 -50 ${8 * sway(time, 3)} ${-110 - 12 * sway(time, 6)}Q40 -50 28 2Z`, '#FF8A2E') +
          fill(`M-14 2Q-20 -30 ${5 * sway(time, 4)} ${-62 - 8 * sway(time, 7)}Q20 -30 14 2Z`, '#FFE48A'),
        { x, y: -90 },
      ),
    )
    .join('') +
  rect(-1300, 200, 2600, 1100, '#4E4A74') +
  times(4, row =>
    times(11, i =>
      fill(
        `M${(-1000 + i * 200) * (1 + row * 0.3)} ${206 + row * row * 22 + row * 34}h${190 * (1 + row * 0.3)}l${(i - 4.5) * 9} ${24 + row * 26}h${-196 * (1 + row * 0.3)}Z`,
        (i + row) % 3 ? '#5A5682' : '#625E8C',
      ),
    ),
  ) +
  shine(0, 330, 760, '#FFB46A', 0.28);

/** It gathers itself, leaps, and lands flat; each hop is like the last, so that it may go on for ever. */
function slime(time: number, { told }: Stage) {
  // The first row that matches wins, so a text with both "pink" and "green" gives a green slime
  // because green stands earlier in the table. With no colour told it is blue.
  const [, skin, deep, light] = SLIMES.find(([word]) => word.test(told)) ?? BLUE;
  // Four hops fit into one unit of time, and hop is how far the present one has gone, from 0 up to
  // 1. As four is a whole number, times 0 and 1 show the same pose.
  const hop = (time * 4) % 1;
  // The first quarter of a hop is spent on the ground and the rest in the air. At hop 0.625 the
  // sine is at its top and up is 1; at 0.25 and at the end it is 0, so leaving and landing join
  // without a jump.
  const up = hop < 0.25 ? 0 : Math.sin(((hop - 0.25) / 0.75) * Math.PI);
  // The squash has the ground quarter to itself and is fullest at hop 0.125. As it is back at 0
  // when the leap begins, flat and up are never both above 0.
  const flat = hop < 0.25 ? Math.sin((hop / 0.25) * Math.PI) : 0;
  // What it loses in height it gains in width: at the deepest squash it is 1.26 wide and 0.7 tall,
  // at the top of the leap 0.9 wide and 1.12 tall.
  const [wide, tall] = [1 + 0.26 * flat - 0.1 * up, 1 - 0.3 * flat + 0.12 * up];
  const isOutside = /\b(?:meadow|grass\w*|field|forest|woods|garden|hill)\b/.test(told);
  const hour = hourOf(told, 'day');
  // The eyes are shut for the last 0.08 of every half unit of time, which makes two blinks to four
  // hops.
  const blinks = time % 0.5 > 0.42;
  const eye = (x: number) =>
    blinks
      ? line(`M${x - 20} -120Q${x} -104 ${x + 20} -120`, '#18244A', 9)
      : disc(x, -120, 21, '#18244A', 29) + disc(x + 6, -132, 8, '#FFFFFF') + disc(x - 6, -108, 4, '#FFFFFF');
  // The body is drawn with its base at y 0, because the scaling below works from the origin:
  // stretched or squashed, it keeps its foot on the floor. The mouth opens once up is past 0.3, so
  // it is closed on the ground and at the very start and end of a leap.
  const body =
    fill(
      'M-200 0Q-232 -20 -204 -90Q-160 -230 -26 -270Q0 -296 26 -270Q160 -230 204 -90Q232 -20 200 0Q0 26 -200 0Z',
      skin,
    ) +
    fill(
      'M204 -90Q232 -20 200 0Q0 26 -200 0Q-222 -14 -214 -50Q-60 10 90 -40Q180 -80 170 -170Q194 -130 204 -90Z',
      deep,
      {
        opacity: 0.55,
      },
    ) +
    fill('M-150 -130Q-120 -210 -50 -236Q-84 -190 -110 -120Q-136 -96 -150 -130Z', light, { opacity: 0.9 }) +
    disc(-150, -76, 13, light, 18, { opacity: 0.8 }) +
    times(4, i => disc(-90 + i * 62, -40 - ((i * 37) % 30), 9 + (i % 2) * 5, light, undefined, { opacity: 0.35 })) +
    eye(-62) +
    eye(62) +
    disc(-112, -78, 25, '#FF8AA8', 14, { opacity: 0.6 }) +
    disc(112, -78, 25, '#FF8AA8', 14, { opacity: 0.6 }) +
    (up > 0.3
      ? fill('M-22 -92H22Q20 -56 0 -56Q-20 -56 -22 -92Z', '#7A2A4A') + disc(0, -66, 12, '#FF8A9A', 8)
      : line('M-22 -88Q-10 -70 0 -86Q10 -70 22 -88', '#18244A', 8));
  // Where it lands, some of it splashes, and comes back to it.
  const splash =
    flat > 0
      ? times(6, i => {
          // Three drops go to the left and three to the right, and i % 3 gives both sides the same
          // distances and sizes.
          const side = i < 3 ? -1 : 1;
          // The drops travel with flat, out and then back again. At the full squash the outermost
          // is 200 + 68 + 60 = 328 from the middle, and it fades as it returns, so nothing
          // vanishes abruptly when the splash is dropped.
          const far = 200 + (i % 3) * 34 + flat * 60;
          return disc(side * far, -18 - flat * (26 + (i % 3) * 26), 13 - (i % 3) * 3, skin, undefined, {
            opacity: flat,
          });
        })
      : '';
  // The shadow is painted before the slime and stays on the floor while the slime rises by up to
  // 210. It shrinks and pales with height: at the top its half width is 210 * 0.6 * 0.9, about
  // 113. Outdoors a second strip of grass comes last, so that the slime sits in the meadow and not
  // on a picture of it.
  const scene =
    (isOutside
      ? sky(hour.sky) +
        shine(420, -250, 420, hour.sun, 0.8) +
        disc(420, -250, 56, hour.sun) +
        hills(90, hour.far) +
        hills(170, hour.land, 3) +
        rect(-1300, 230, 2600, 1100, hour.near) +
        grass(250, 120, 60, hour.blade, time)
      : dungeon(time)) +
    disc(0, 322, 210 * (1 - 0.4 * up) * wide, '#0C0A22', 28 * (1 - 0.4 * up), { opacity: 0.45 - 0.2 * up }) +
    place(splash, { y: 320 }) +
    place(`<g transform="scale(${wide.toFixed(3)} ${tall.toFixed(3)})">${body}</g>`, { y: 320 - 210 * up }) +
    (isOutside ? grass(430, 70, 90, hour.blade, time, 9) : '');
  return seen(scene, 1.12, 0, 40) + edges(0.5);
}

/**
 * The order counts when two colours stand close before a thing: toneOf takes the first row that is
 * found, not the nearest word, so "white and red bicycle" comes out red.
 */
const TONES: readonly (readonly [string, string])[] = [
  ['red', '#D8403E'],
  ['blue', '#3A7AC8'],
  ['yellow', '#F4C03A'],
  ['green', '#3E9A6A'],
  ['white', '#F6F2E8'],
  ['black', '#2A2A3A'],
  ['pink', '#F08AAE'],
  ['purple', '#8A5AB8'],
  ['orange', '#F08A3A'],
];
/** What colour is said of it, close before its name. */
const toneOf = (told: string, thing: string, usual: string) => {
  // Splitting on white space leaves an empty last entry when a space precedes the thing, so four
  // entries mean three real words: "a red old rusty bicycle" still finds red. Words are compared
  // whole, and "red," with its comma is not a match.
  const before = told.split(thing)[0]!.split(/\s+/).slice(-4);
  // Without the test for the thing itself, split would hand back the whole text, and the last
  // words of the sentence would colour something that was never mentioned.
  return (told.includes(thing) && TONES.find(([word]) => before.includes(word))?.[1]) || usual;
};

/** Tied at its one end; the wind has the rest of it. */
function blown(time: number, long: number, wide: number, colour: string, ahead = 0) {
  // Gives the middle line of the cloth, with part running from 0 at the knot to 1 at the loose
  // end. Both terms of y are multiplied by part, so the knot never moves, while the loose end
  // swings between -88 and -20.
  const at = (part: number) => {
    // Subtracting part * 1.3 makes the outer cloth lag behind the inner, so the wave runs away
    // from the knot. It passes four times in a unit of time, and ahead shifts a second strip out
    // of step with the first.
    const y = -54 * part + 34 * part * Math.sin((time * 4 + ahead - part * 1.3) * Math.PI * 2);
    return [long * part, y] as const;
  };
  // The cloth is gathered at the knot and opens out: the factor goes from 0.4 at the first of the
  // 13 points to 1 at the last. For a width of 62, that is 12.4 to either side at the knot and 31
  // at the end.
  const edge = (off: number) =>
    Array.from({ length: 13 }, (_, i) => [at(i / 12)[0], at(i / 12)[1] + off * (0.4 + i / 20)]);
  // One edge is walked outwards and the other back, so the points go round the outline; without
  // the reverse the shape would cross itself.
  const shape = [...edge(-wide / 2), ...edge(wide / 2).reverse()].map(([x, y]) => `${x!.toFixed(1)} ${y!.toFixed(1)}`);
  const [x, y] = at(1);
  // The fringe is painted before the cloth, which hides its roots. It hangs on the point for part
  // 1 and so follows the loose end.
  return (
    times(5, i => line(`M${x} ${y - wide * 0.42 + i * wide * 0.21}l26 ${-4 + 6 * sway(time, 4, i / 5)}`, colour, 5)) +
    fill(`M${shape.join('L')}Z`, colour) +
    line(
      `M${edge(0)
        .map(([a, b]) => `${a!.toFixed(1)} ${b!.toFixed(1)}`)
        .join('L')}`,
      '#FFFFFF',
      7,
      { opacity: 0.45 },
    )
  );
}

/**
 * The hub is the origin. Eight lines through it, 22.5 degrees apart, make sixteen spokes, so half
 * a turn is enough. The rings are two half arcs each, since one arc cannot return to its own
 * start. No time is passed in: the wheels stand still.
 */
const wheel = (x: number) =>
  place(
    times(8, i => {
      const [a, b] = [126 * Math.cos((i / 8) * Math.PI), 126 * Math.sin((i / 8) * Math.PI)];
      return line(`M${a} ${b}L${-a} ${-b}`, '#DCE0E8', 3);
    }) +
      line('M-132 0A132 132 0 1 0 132 0A132 132 0 1 0 -132 0', '#2A2834', 17) +
      line('M-121 0A121 121 0 1 0 121 0A121 121 0 1 0 -121 0', '#E8E4DA', 6) +
      disc(0, 0, 13, '#7A7E8E'),
    { x },
  );

/**
 * The bicycle itself does not move; the scarf, the flowers, the grass, the boat and the light on
 * the water do. Its parts are drawn around their own origin and are leaned and set before the wall
 * in one step at the end.
 */
function bicycle(time: number, stage: Stage) {
  const { told } = stage;
  const hour = hourOf(told, 'day');
  const frame = toneOf(told, /\bbicycle/.test(told) ? 'bicycle' : 'bike', '#3E9A9A');
  const hasScarf = /\b(?:scarf|shawl|ribbon)\b/.test(told);
  // A basket comes when it is told of, and also when there is no scarf, so the bicycle has at
  // least one of the two. A text with both a ribbon and flowers gets both.
  const hasBasket = /\b(?:basket|flowers?|bouquet|bread)\b/.test(told) || !hasScarf;
  const isSea = !/\b(?:fields?|meadow|lavender|vineyard|countryside|hills?|tuscany|village)\b/.test(told);
  // The boat sails 60 units to the right over one unit of time. In a loop that would throw it back
  // at the seam, so there it swings about its place instead.
  const behind = isSea
    ? rect(-1300, -70, 2600, 900, hour.far) +
      times(9, i =>
        rect(-1300 + 40 * sway(time, 1, i / 4), -56 + i * 22, 2700, 4 + i, hour.haze, 4, {
          opacity: 0.22 + 0.12 * sway(time, 2, i / 9),
        }),
      ) +
      place(fill('M-50 0H54L40 22H-38Z', '#7A4A3A') + fill('M-4 -8V-120L56 -8ZM-12 -8V-96L-48 -8Z', '#FFF8EC'), {
        x: -420 + 60 * (stage.isLoop ? sway(time, 1) : time),
        y: -52,
        turn: 3 * sway(time, 1),
      })
    : hills(-60, hour.far) + hills(-10, hour.land, 4);
  // Sixteen stones to a row, six rows. Odd rows are shifted by 62, nearly half of the 130 pitch,
  // and the small random shifts and sizes keep the courses from looking ruled. This needs many to
  // deal the same numbers in every frame, or the wall would shimmer.
  const stones = many(96, 12, ({ between, pick }, i) => {
    const [row, column] = [Math.floor(i / 16), i % 16];
    return rect(
      -1010 + column * 130 - (row % 2) * 62 + between(-8, 8),
      46 + row * 50,
      between(108, 124),
      between(42, 46),
      pick(['#B4A48E', '#C4B49C', '#A6968A', '#BCAA90']),
      17,
    );
  });
  // The end of the handlebar, shared by the bar and by both strips of the scarf with their knot.
  // Move it here and they stay together.
  const [x, y] = [122, -262];
  // Stems are painted before the basket, which hides their lower ends. The scarf comes last and
  // over everything, as two strips of different length, the shorter 0.4 ahead, so that they do not
  // flap as one.
  const bike =
    wheel(-205) +
    wheel(205) +
    line('M-205 0L-30 6L-86 -172M-205 0L-74 -140', frame, 13) +
    line('M-30 6Q60 -10 142 -148M-62 -94Q40 -70 150 -176', frame, 15) +
    line('M205 0Q190 -70 156 -148L132 -226', frame, 14) +
    line(`M132 -226L${x} ${y}Q70 -276 40 -248`, '#5A5E70', 12) +
    line('M62 -262L36 -246', '#7A4A30', 21) +
    line('M-86 -172L-94 -206', '#C8CCD8', 10) +
    fill('M-156 -222Q-110 -236 -34 -214Q-30 -200 -60 -200Q-100 -196 -134 -184Q-168 -190 -156 -222Z', '#7A4A30') +
    disc(-30, 6, 28, '#8A8E9E') +
    disc(-30, 6, 15, frame) +
    line('M-30 6L8 52M-12 54H30', '#4A4E5E', 9) +
    line('M-346 -30A142 142 0 0 1 -120 -120', frame, 11) +
    line('M84 -96A142 142 0 0 1 342 -46', frame, 11) +
    disc(166, -200, 20, '#FFF0B8') +
    (hasBasket
      ? many(11, 3, ({ between, pick }, i) =>
          place(
            line('M0 0V50', '#4A8A4A', 6) +
              times(5, k =>
                disc(13 * Math.cos(k * 1.257), 13 * Math.sin(k * 1.257), 10, i % 3 ? '#FFFFFF' : '#FF9AB4'),
              ) +
              disc(0, 0, 8, pick(['#FFC83A', '#F0A03A'])),
            { x: 168 + i * 11, y: -286 + between(-20, 20), turn: 6 * sway(time, 2, i / 11) },
          ),
        ) +
        fill('M150 -256H302L282 -150H172Z', '#C8935A') +
        line('M152 -232H298M160 -206H292M166 -180H286M190 -254L196 -152M226 -254V-152M262 -254L256 -152', '#8E5E34', 6)
      : '') +
    (hasScarf
      ? place(blown(time, 330, 62, toneOf(told, 'scarf', '#D8404E')), { x: x + 4, y: y + 4, turn: -4 }) +
        place(blown(time, 240, 50, toneOf(told, 'scarf', '#C0303E'), 0.4), { x: x + 4, y: y + 12, turn: 12 }) +
        disc(x + 2, y + 4, 17, toneOf(told, 'scarf', '#B82A38'), 22)
      : '');
  const scene =
    sky(hour.sky, -450, 0) +
    shine(-330, -190, 560, hour.sun, 0.75) +
    disc(-330, -190, 48, hour.sun) +
    behind +
    rect(-1300, 40, 2600, 320, '#8A7A72') +
    stones +
    many(18, 7, ({ between, pick }, i) =>
      rect(-1010 + i * 122, 6 + between(-5, 5), 118, 44, pick(['#D0C0A6', '#C6B49A']), 15),
    ) +
    rect(-1300, 346, 2600, 900, hour.near) +
    grass(350, 130, 54, hour.blade, time) +
    // Its shadow lies on the wall that it leans on.
    place(line('M-205 0L-30 6L-86 -172M-30 6L142 -148L205 0M132 -226L122 -262', '#3A2A3A', 16, { opacity: 0.25 }), {
      x: 34,
      y: 246,
    }) +
    place(bike, { y: 262, turn: -2 }) +
    grass(430, 80, 70, hour.blade, time, 8) +
    many(14, 5, ({ between }, i) =>
      place(disc(0, 0, 12, i % 2 ? '#FFFFFF' : '#FFB0C0') + disc(0, 0, 5, '#FFC83A'), {
        x: between(-850, 850) + 5 * sway(time, 2, i / 14),
        y: between(376, 430),
      }),
    );
  // The slow approach from 1.04 to 1.2 would jump back at the seam of a loop, so a loop keeps a
  // fixed 1.1.
  return seen(scene, stage.isLoop ? 1.1 : mix(1.04, 1.2, time), 20, 40) + edges(0.4);
}

/** It drums on the boards, runs down them, and drips from the eaves. */
function smallRoof(time: number, stage: Stage) {
  const { told } = stage;
  // A station gets a name board, a bench, a platform edge and rails; any other building gets a
  // chimney with smoke, bushes and a path.
  const isStation = /\bstation\b|\bplatform\b/.test(told);
  // Night is what remains when none of these words is found, and a text with both "night" and
  // "morning" is painted by day.
  const isDay = /\b(?:day|morning|afternoon|grey|gray)\b/.test(told);
  const [far, mid, near, ground] = isDay
    ? ['#8EA8A8', '#6A8C88', '#47706A', '#5E7068']
    : ['#3A527A', '#28406A', '#1A2E50', '#1E2C48'];
  const firs = (y: number, tone: string, count: number, high: number) =>
    times(count, i => {
      const x = -1000 + (i * 2000) / count + ((i * 47) % 40);
      // The remainders scatter places and heights without chance, so the trees hold still from
      // frame to frame. The factor runs from 0.7 to about 1.11: for a height of 230, firs from 161
      // to 255.
      const h = high * (0.7 + ((i * 37) % 10) / 22);
      return fill(`M${x - h * 0.3} ${y}L${x} ${y - h}L${x + h * 0.3} ${y}Z`, tone);
    });
  const house =
    rect(-330, -80, 660, 330, '#7A4E38') +
    times(11, i => line(`M${-300 + i * 60} -80V250`, '#5E3828', 5)) +
    [-215, 215]
      .map(x =>
        place(
          rect(-72, -62, 144, 144, '#4A2A20', 6) +
            rect(-60, -50, 120, 120, '#FFD884') +
            line('M0 -50V70M-60 10H60', '#4A2A20', 9),
          { x, y: 30 },
        ),
      )
      .join('') +
    rect(-70, -20, 140, 270, '#4A2A20', 6) +
    rect(-56, -6, 112, 256, '#A8603E') +
    rect(-40, 10, 80, 90, '#FFD884', 4) +
    line('M0 10V100M-40 55H40', '#A8603E', 8) +
    disc(40, 140, 7, '#FFD884') +
    (isStation
      ? rect(-300, 186, 170, 16, '#C88A5A', 4) + line('M-284 202V250M-146 202V250M-300 160H-130', '#C88A5A', 11)
      : times(3, i => disc(160 + i * 50, 226, 34, i % 2 ? '#3E7A5A' : '#4E8E62', 30))) +
    line('M-400 -84V250M400 -84V250', '#5E3828', 22) +
    (isStation
      ? ''
      : rect(180, -320, 70, 150, '#8A6A68', 4) +
        times(5, i => {
          // Five puffs share one path, a fifth of its length apart. Their opacity follows a half
          // sine and is 0 at both ends, so the return from the top to the chimney is not seen.
          const own = (time + i / 5) % 1;
          return disc(214 + 70 * own, -330 - 190 * own, 20 + 42 * own, '#E0E4EC', undefined, {
            opacity: 0.45 * Math.sin(own * Math.PI),
          });
        })) +
    fill('M-470 -70L-330 -260H330L470 -70Z', '#3E4A6A') +
    times(4, i => line(`M${-366 - i * 36} ${-212 + i * 48}H${366 + i * 36}`, '#2C3654', 7)) +
    times(15, i => line(`M${-322 + i * 46} -258L${-455 + i * 65} -74`, '#52608A', 4, { opacity: 0.6 })) +
    rect(-484, -76, 968, 20, '#2A2038', 8) +
    // Where a drop hits the boards, it jumps.
    many(70, 6, ({ between, next }) => {
      const own = (next() + time * 10) % 1;
      const down = between(0, 1);
      // The roof widens downwards, so the spread grows with down, from 330 at the ridge to 462
      // near the eaves; a fixed width would put splashes in the air beside the ridge.
      const x = between(-1, 1) * mix(330, 462, down);
      return line(
        `M${x - 4} 0L${x - 13 * own - 4} ${-17 * own}M${x + 4} 0L${x + 13 * own + 4} ${-17 * own}`,
        '#E4F0FF',
        3,
        {
          transform: `translate(0 ${(-258 + 180 * down).toFixed(1)})`,
          opacity: 0.85 * (1 - own),
        },
      );
    }) +
    many(26, 9, ({ next }, i) => {
      // Twenty-six drops, 37.6 apart, span the eaves from -470 to 470. Squaring own makes them
      // start slowly and gather speed, from y -54 down to 256, about where the ground meets the
      // house.
      const own = (next() + time * 5) % 1;
      return disc(-470 + i * 37.6, -54 + 310 * own * own, 4, '#DCEBFF', 11, { opacity: 0.85 });
    }) +
    (isStation
      ? rect(-110, -190, 220, 66, '#F4E8CC', 8) +
        line('M-110 -190H110V-124H-110Z', '#4A2A20', 7) +
        times(4, i => line(`M${-72 + i * 40} -157h${22 - (i % 2) * 6}`, '#4A2A20', 13))
      : '') +
    place(
      line('M0 -34V0', '#2A2038', 6) +
        fill('M-22 0H22L16 46H-16Z', '#FFF0B0') +
        line('M-24 0H24M-18 46H18', '#2A2038', 7),
      {
        x: 330,
        y: -26,
        turn: 4 * sway(time, 1),
      },
    ) +
    shine(330, 0, 330, '#FFC86A', 0.6);
  const scene =
    sky(isDay ? ['#8CA0AC', '#B4C4C6', '#CAD2CC'] : ['#141E40', '#2A3C68', '#4A5E88'], -450, 150) +
    hills(20, far!) +
    firs(130, mid!, 30, 230) +
    firs(230, near!, 20, 330) +
    rect(-1300, 210, 2600, 1100, ground!) +
    shine(0, 180, 640, '#FFC870', isDay ? 0.25 : 0.5) +
    place(house, { y: 0 }) +
    (isStation
      ? rect(-1300, 248, 2600, 54, '#9A8A8A') +
        rect(-1300, 248, 2600, 13, '#C8BCB4') +
        rect(-1300, 302, 2600, 900, '#3A3C50') +
        times(25, i => rect(-1220 + i * 100, 342, 46, 60, '#5E4438', 4)) +
        rect(-1300, 346, 2600, 11, '#B4C0D0') +
        rect(-1300, 384, 2600, 14, '#C4D0E0')
      : fill('M-70 250H70L190 800H-190Z', '#8A7A74') + grass(300, 90, 50, near!, time)) +
    // Light lies in the wet.
    [-215, 0, 215]
      .map(x => rect(x - 50, 264, 100, 26, '#FFD884', 10, { opacity: 0.35 + 0.1 * sway(time, 4, x) }))
      .join('') +
    many(44, 2, ({ between, next }) => {
      // A ring widens from 0.2 to 1.2 while it fades to nothing, so it can start again at its
      // small size unnoticed.
      const own = (next() + time * 5) % 1;
      return place(line('M-26 0A26 7 0 1 0 26 0A26 7 0 1 0 -26 0', '#DCEBFF', 3, { opacity: 0.6 * (1 - own) }), {
        x: between(-850, 850),
        y: between(262, 440),
        scale: 0.2 + own,
      });
    }) +
    falling(150, 4, time, { long: 58 });
  // Zoom and rise both follow time; a loop holds them at 1.08 and at the midway value of -10.
  return (
    seen(scene, stage.isLoop ? 1.08 : mix(1.02, 1.2, time), 0, mix(0, -20, stage.isLoop ? 0.5 : time)) + edges(0.55)
  );
}

/**
 * Words for people, animals and what they do. The bicycle and the small roof are painted with
 * nobody in them, so both add this source to their own unless.
 */
const SOMEBODY =
  /\b(?:he|she|him|man|woman|girl|boy|couple|friends?|people|knight|hero|mage|adventurer|cat|dog|rides?|riding|falls over|steals?)\b/;

/**
 * The words in unless name what a painter cannot show, such as a knight beside the slime. With
 * satisfies, the entries are checked against Tableau while the record keeps its own three keys.
 */
export const calm = {
  slime: {
    tells: [/\bslime\b/, /\b(?:bounc\w*|hops?|hopping|jump\w*|jiggl\w*|wobbl\w*|cute|happy|idle)\b/],
    unless:
      /\b(?:he|she|man|girl|boy|knight|hero|adventurer|eats?|fight\w*|attack\w*|monster|slimes|evolves?|king|sword)\b/,
    shows:
      'slime bounce hop jump jiggle wobble idle cute happy blob floor stone dungeon torch cave meadow grass field forest garden hill up forever loop endless game rpg monster animation sprite little jelly blink eye',
    draw: slime,
  },
  bicycle: {
    tells: [/\b(?:bicycle|bike)\b/, /\b(?:lean\w*|against|park\w*|rest\w*|wall|basket|prop\w*|left)\b/],
    unless: new RegExp(`${SOMEBODY.source}|\\b(?:motor\\w*|race|rain|snow|city|street|shop|bridge|tree|door|night)\\b`),
    shows:
      'bicycle bike lean against park rest wall stone sea ocean beach coast seaside boat basket flower bouquet scarf shawl ribbon tie handlebar handlebars blow flutter wind breeze grass field meadow hill countryside lady please summer sun old vintage leave prop alone wave sail wild can could',
    draw: bicycle,
  },
  smallroof: {
    tells: [
      /\brain\w*|\bdrizzl\w*/,
      /\b(?:roof|wooden|little|small|tiny|old|cosy|cozy|country|rural|quiet|empty|forest|woods)\b/,
      /\b(?:station|train platform|cabin|hut|cottage)\b/,
    ],
    unless: new RegExp(
      `${SOMEBODY.source}|\\b(?:gas|petrol|police|space|fire|subway|metro|underground|inside|window|bed|train (?:arriv|com|pass|leav|stop)\\w*|lightning)\\b`,
    ),
    shows:
      'rain drizzle fall drop drip patter roof tin wood wooden station train railway platform track cabin hut cottage house forest wood tree fir mountain hill lantern lamp light window bench sign chimney smoke calm quiet peaceful cosy cozy relax loop please puddle night wait empty country village',
    draw: smallRoof,
  },
} satisfies Record<string, Tableau>;
