/*
 * Draws two animated SVG scenes of a house with legs, one walking or getting up and one kneeling
 * at a dam, and pairs each with the patterns and words that go with it. A scene turns the time
 * into a few poses, above all the height of the house's base, and hangs the legs from that base
 * while placing the shared building on it. Shapes are markup strings joined in painting order, so
 * what comes later covers what came before, and moving a term changes the depth. Y grows
 * downwards, so heights above the door are negative.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  kneeOf,
  line,
  many,
  mix,
  type Point,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';

/** A house with nine floors that has legs, and gets up when the river comes. */

const [WALL, SHADE, IRON, LIT] = ['#C8704E', '#9E4E3C', '#4A5468', '#FFD98A'];
/**
 * Nine floors of 58 make the wall 522 high, and half the width is 165. The hip and shoulder
 * offsets in the two scenes are plain numbers chosen to fit inside that, so a change here needs
 * them changed too.
 */
const [WIDE, FLOOR] = [330, 58];
const WATER = '#2E4E78';

/**
 * x and y are the middle of the window's bottom edge, where the body is cut off flat. A tenant
 * whose number divides by three gets an arm and waves it; i / 7 shifts the swing so that they
 * don't wave in step.
 */
const tenant = (x: number, y: number, i: number, time: number) => {
  const wave = i % 3 ? 0 : 40 * sway(time, 5, i / 7);
  const tone = ['#5A86B8', '#B85A7A', '#6E9A5A', '#C8A04A'][i % 4]!;
  return (
    fill(`M${x - 12} ${y}v-12q12 -13 24 0v12Z`, tone) +
    disc(x, y - 23, 8, ['#8A5A3A', '#E8B48C', '#C88A5E'][i % 3]!) +
    (i % 3 ? '' : place(line('M0 0L9 -19', tone, 6), { x: x + 10, y: y - 11, turn: wave }))
  );
};

/** Its door is at 0, 0; nine floors up there is a tank, and somebody in a helmet. */
const building = (time: number, lights = 1) =>
  rect(-WIDE / 2 - 12, -14, WIDE + 24, 26, IRON, 6) +
  rect(-WIDE / 2, -9 * FLOOR, WIDE, 9 * FLOOR, WALL) +
  rect(WIDE / 2 - 54, -9 * FLOOR, 54, 9 * FLOOR, SHADE) +
  times(9, row => {
    const y = -(row + 1) * FLOOR;
    return (
      rect(-WIDE / 2 - 7, y + FLOOR - 5, WIDE + 14, 8, '#E8B48C') +
      times(4, i => {
        // The window's number runs through the whole house, four to a floor, and settles its
        // light, its tenant and the tenant's colours, so a window looks the same in each frame.
        const [x, at] = [-WIDE / 2 + 24 + i * 75, row * 4 + i];
        // At the default of 1 the second test passes for each window, since the remainder over 7
        // is at most 6/7, and only numbers such as 2, 7 and 12 stay dark. Lower values of lights
        // put out more. A lit even number shows a tenant, a lit odd one a window bar.
        const isLit = at % 5 !== 2 && lights > (at % 7) / 7;
        return (
          rect(x, y + 10, 48, 36, isLit ? LIT : '#2A3A5A', 4) +
          (isLit && at % 2 === 0
            ? tenant(x + 24, y + 46, at, time)
            : isLit
              ? line(`M${x + 24} ${y + 10}v36`, '#B8845A', 4)
              : '')
        );
      })
    );
  }) +
  rect(-34, -FLOOR + 4, 68, FLOOR - 4, '#5E2A2A', 4) +
  rect(-30, -FLOOR + 8, 28, FLOOR - 10, LIT) +
  // Nobody had the time to take the washing in.
  [2, 5, 7]
    .map((row, k) => {
      const y = -row * FLOOR + 12;
      return (
        rect(-WIDE / 2 - 10, y - 8, WIDE + 20, 5, IRON) +
        times(8, i =>
          (i + k) % 4 === 3
            ? ''
            : place(fill('M-13 0H13L15 24H-15Z', ['#F4F0E4', '#E8604A', '#F0C24A', '#7AB8D8'][(i + k) % 4]!), {
                x: -WIDE / 2 + 26 + i * 40,
                y: y - 4,
                turn: 9 * sway(time, 4, i / 5),
              }),
        )
      );
    })
    .join('') +
  line(
    `M${-WIDE / 2} ${-9 * FLOOR - 26}H${WIDE / 2}M${-WIDE / 2 + 4} ${-9 * FLOOR}v-26M${WIDE / 2 - 4} ${-9 * FLOOR}v-26M0 ${-9 * FLOOR}v-26`,
    IRON,
    6,
  ) +
  rect(44, -9 * FLOOR - 78, 84, 62, '#8A94A8', 8) +
  line(`M54 ${-9 * FLOOR - 16}v18M118 ${-9 * FLOOR - 16}v18`, IRON, 7);

/** An iron leg, or an arm, that bends where that is. */
const limb = ([ax, ay]: Point, [bx, by]: Point, [cx, cy]: Point, size = 1) =>
  line(`M${ax} ${ay}L${bx} ${by}L${cx} ${cy}`, '#232B3C', 58 * size) +
  line(`M${ax} ${ay}L${bx} ${by}L${cx} ${cy}`, IRON, 44 * size) +
  line(`M${ax - 8} ${ay}L${bx - 8} ${by}L${cx - 8} ${cy}`, '#7886A0', 9 * size) +
  disc(bx, by, 38 * size, '#B8413A', 38 * size, { stroke: '#232B3C', strokeWidth: 7 }) +
  disc(bx, by, 13 * size, '#E8D8B8');
const foot = ([x, y]: Point) =>
  fill(`M${x - 62} ${y + 24}Q${x - 60} ${y - 18} ${x} ${y - 22}Q${x + 70} ${y - 18} ${x + 84} ${y + 24}Z`, IRON, {
    stroke: '#232B3C',
    strokeWidth: 7,
  });

/**
 * A larger x moves the row left. Houses reach 500 below y so that no gap shows beneath them until
 * the ground or water is painted over.
 */
const town = (x: number, y: number, tone: string, lit: string, seed: number) =>
  many(16, seed, ({ between }, i) => {
    const [wide, high] = [between(90, 150), between(90, 210)];
    // Sixteen houses 170 apart make a ring of 2720, so one that leaves on the left comes back on
    // the right. The remainder is taken twice because % keeps a minus sign: with i = 0 and x =
    // 170, -170 becomes 2550, and the house stands at 1190.
    const left = ((((i * 170 - x) % 2720) + 2720) % 2720) - 1360;
    return (
      rect(left, y - high, wide, high + 500, tone) +
      (i % 2
        ? fill(`M${left - 10} ${y - high}L${left + wide / 2} ${y - high - 54}L${left + wide + 10} ${y - high}Z`, tone)
        : '') +
      times(4, k =>
        rect(left + 18 + (k % 2) * 44, y - high + 26 + Math.floor(k / 2) * 46, 22, 24, (i + k) % 3 ? lit : '#1A2440'),
      )
    );
  });

/**
 * Twenty-five curves of 100 run from -1200 to 1300, then the shape is closed down at 1200, so it
 * is a filled body of water and not just a line.
 */
const waves = (time: number, y: number, colour: string, seed = 0) =>
  fill(
    `M-1200 ${y}${times(25, i => `Q${-1150 + i * 100} ${y - 20 * (1 + 0.5 * sway(time, 2, i / 5 + seed))} ${-1100 + i * 100} ${y}`)}V1200H-1200Z`,
    colour,
  );
const foam = (time: number, x: number, y: number, strength = 1) =>
  many(9, 5, ({ between }, i) => {
    // Each drop is a ninth of a cycle behind the one before. Its height follows 4 * own * (1 -
    // own), which is nothing at both ends and full at the half, while the drop shrinks from 14 to
    // 3.
    const own = (time * 5 + i / 9) % 1;
    return disc(
      x + between(-86, 86) * (0.5 + own),
      y - 58 * strength * own * (1 - own) * 4 * between(0.4, 1),
      11 * (1 - own) + 3,
      '#DCEBFA',
      undefined,
      { opacity: 0.9 },
    );
  });
const rain = (time: number, isRaining: boolean) =>
  isRaining
    ? many(90, 31, ({ between }) => {
        // The speed is a whole number, so as time goes from 0 to 1 a drop makes complete falls and
        // ends where it began. A fraction would make the rain jump when the scene repeats.
        const [x, from, fast] = [between(-1000, 1000), between(0, 1), 7 + Math.floor(between(0, 4))];
        const own = (from + time * fast) % 1;
        return line(`M${x - 70 * own} ${-520 + 1040 * own}l-7 36`, '#CFE0F8', 3.5, { opacity: 0.5 });
      })
    : '';

/** In stages, with a hand on something, as old people do; or on its way. */
function walks(time: number, stage: Stage) {
  const { told } = stage;
  const isDay = /\b(?:day|sunny|noon|morning|summer)\b/.test(told) && !/\bnight\b/.test(told);
  // Getting up gives way to walking when the text also says where it walks, as in "gets up and
  // walks through the town". These patterns have no i flag, so capitals don't match.
  const rises =
    /\b(?:stands?|standing|gets?|rises?|rising|wak\w+)\b/.test(told) &&
    !/\b(?:walk\w*) (?:down|through|over|across|away|along|out)/.test(told);
  // Getting up brings the water even if the text names none; rain is decided apart, further down.
  const isWet = /\b(?:river|flood\w*|water|rain\w*|storm\w*|wave|tamarind)\b/.test(told) || rises;
  // The rise goes 0.48 of the way, rests between 0.32 and 0.48, then does the remainder. The base
  // goes from 306, nearly on the ground, to about 47.
  const up = rises ? 0.48 * done(time, 0.1, 0.32) + 0.52 * done(time, 0.48, 0.78) : 1;
  const ground = 330;
  const long = 270;
  const phase = time * 4;
  const bob = rises ? 0 : 14 * Math.abs(Math.sin(phase * Math.PI));
  const base = ground - 24 - long * up * 0.96 + bob;
  const tilt = rises ? 5 * Math.sin(time * 9) * (up > 0.02 && up < 0.98 ? 1 : 0.15) : 2.4 * sway(time, 2);
  const legs = [0, 1].map(i => {
    const hip: Point = [i ? 84 : -84, base + 6];
    // The legs are half a cycle apart, and each makes two full steps as time goes from 0 to 1.
    const own = (phase / 2 + i / 2) % 1;
    // In the first half the foot stays on the ground and slides back from 96 ahead of the hip to
    // 96 behind; in the second it swings forward, lifted by up to 84 at the middle.
    const swing = own < 0.5 ? 1 - 4 * own : -1 + 4 * (own - 0.5);
    const lift = own < 0.5 ? 0 : Math.sin((own - 0.5) * 2 * Math.PI);
    const end: Point = rises ? [i ? 128 : -128, ground] : [hip[0] + 96 * swing, ground - 84 * lift];
    // Each half of the leg is 143, so 286 together, just over the 281 or so from hip to foot once
    // the house is up, which leaves a slight bend. Rising knees point outwards, walking knees both
    // the same way.
    const knee = kneeOf(hip, end, long / 2 + 8, rises ? (i ? 1 : -1) : -1);
    return limb(hip, knee, end) + foot(end) + (isWet ? foam(time, end[0], ground - 6, rises ? 0.6 : 1) : '');
  });
  // The near town moves 680 over the scene and the far one 0.4 of that, which gives the depth.
  const far = rises ? 0 : time * 680;
  const tone = isDay ? ['#7E9AB8', '#5E7C9C', '#F4E2A8'] : ['#2A3A64', '#1E2A4C', '#F2C06A'];
  // One leg is painted before the building and one after, so the house stands between them. When
  // it is wet, a second band of water goes over the feet.
  return (
    seen(
      sky(isDay ? ['#5AA0D0', '#A8D4EA', '#F0F0DC'] : ['#101A3A', '#26386A', '#5A6A98'], -450, 330) +
        (isDay ? '' : disc(430, -300, 52, '#F0EAD0') + shine(430, -300, 190, '#F0EAD0', 0.5)) +
        town(far * 0.4, 210, tone[0]!, tone[2]!, 3) +
        town(far, 290, tone[1]!, tone[2]!, 8) +
        (isWet
          ? waves(time, 282, isDay ? '#5E94C0' : '#263F6C')
          : rect(-1200, 284, 2400, 900, isDay ? '#8A8A94' : '#2A3048')) +
        legs[1] +
        place(building(time), { x: 0, y: base, turn: tilt }) +
        legs[0] +
        (isWet ? waves(time, 360, isDay ? '#4A80B0' : WATER, 0.4) : '') +
        rain(time, /\brain|storm|flood|river/.test(told)),
      mix(rises ? 1.12 : 0.9, rises ? 0.88 : 0.95, done(time, 0.1, 0.8)),
      0,
      rises ? mix(30, -90, done(time, 0.1, 0.8)) : -90,
    ) + edges(0.5)
  );
}

/** On both knees in the gap of the wall, its back to the river. */
function kneels(time: number) {
  const down = done(time, 0.08, 0.36);
  // The shaking and the spray are both multiplied by this, so they start only as the house has
  // nearly finished kneeling, and then last to the end.
  const push = time > 0.42 ? 1 : done(time, 0.34, 0.42);
  const shake = 4 * push * Math.sin(time * 90);
  const base = mix(60, 236, down);
  const arms = done(time, 0.26, 0.5);
  // Drawn for the right side and mirrored for the left; the offset of 70 widens the gap where the
  // house kneels.
  const dam = (side: number) =>
    place(
      fill('M150 -70H1200V420H130L168 300L140 210L176 110Z', '#8C8698', { stroke: '#3A3A52', strokeWidth: 8 }) +
        times(14, i =>
          line(
            `M${200 + (i % 5) * 170 + (Math.floor(i / 5) % 2) * 70} ${0 + Math.floor(i / 5) * 120}h96`,
            '#6E687E',
            9,
          ),
        ),
      { x: side * 70, y: 0, flip: side < 0 },
    );
  const arm = (side: number) => {
    const shoulder: Point = [side * 150, base - 330];
    // The hand goes from beside the body to 420 out and -40, just below the top of the dam at -70.
    // The shoulder moves with the base, so the elbow is worked out anew in each frame.
    const end: Point = [side * mix(190, 420, arms), mix(base - 60, -40, arms)];
    return (
      limb(shoulder, kneeOf(shoulder, end, 190, side), end, 0.8) +
      disc(end[0], end[1], 36, IRON, 30, { stroke: '#232B3C', strokeWidth: 7 })
    );
  };
  return (
    seen(
      sky(['#101A3A', '#2A3C70', '#6474A4'], -450, 330) +
        place(waves(time, -120, '#3A66A0') + waves(time * 2, -84, '#2E5488', 0.3), { x: shake }) +
        rect(-1200, 330, 2400, 900, '#2A3450') +
        dam(-1) +
        dam(1) +
        place(building(time), { x: shake, y: base, turn: 0.6 * Math.sin(time * 50) * push }) +
        [-1, 1]
          .map(side => limb([side * 90, base + 4], [side * 150, 338], [side * mix(96, 40, down), 330], 0.95))
          .join('') +
        arm(-1) +
        arm(1) +
        many(26, 9, ({ between }, i) => {
          const own = (time * 4 + i / 26) % 1;
          return disc(
            (i % 2 ? 1 : -1) * between(170, 640),
            -70 - 150 * own * (1 - own) * between(1, 3.4),
            between(7, 19),
            '#DCEBFA',
            undefined,
            { opacity: 0.85 * push * (1 - own) },
          );
        }) +
        town(200, 470, '#1A2340', '#F2C06A', 5) +
        rain(time, true),
      mix(1, 1.1, done(time, 0.2, 0.9)),
      0,
      10,
    ) +
    edges(0.5) +
    dark(0.02)
  );
}

/**
 * Kept in a group that doesn't capture, so it can be set between word boundaries in the patterns
 * below without its alternatives spilling out.
 */
const HOUSE =
  '(?:house|building|apartment (?:block|building|house)|apartments?|tower block|tenement|block of flats|tamarind(?: house)?|hotel)';
/**
 * Takes three forms: a house followed by up to three linking words and a movement, as in "house
 * that slowly gets up"; "walking" shortly before a house; or a house with or on legs, feet or
 * knees. Backslashes are doubled because this is a template string, where a single \b would be a
 * backspace.
 */
const ALIVE = new RegExp(
  `\\b${HOUSE}\\b(?:,? (?:which|that|it|the house|can|slowly|suddenly|with \\w+ floors|then|is|starts? to|begins? to|finally|just|has)){0,3} (?:walk(?:s|ing)?|wad(?:es|ing)|stand(?:s|ing)? up|get(?:s|ting)? up|ris(?:es|ing)|kneel(?:s|ing)?|wak(?:es|ing) up|legs|(?:two|iron|giant|big|huge) (?:iron |giant |metal )?legs)\\b|\\bwalking (?:\\w+ ){0,2}${HOUSE}\\b|\\b${HOUSE} (?:with|on) (?:two |giant |its |huge |big )?(?:iron |metal |giant )?(?:legs|feet|knees)\\b`,
);
const ABOUT =
  'wade carry turn wheel kitchen red house building apartment block flat flats tenement tower tamarind hotel floor storey story leg knee foot iron metal giant robot river water flood wave street city town night rain storm morning day window tenant people neighbour neighbor family look wave pyjamas pajamas old man lady grandfather light roof door brick wall side hand help';

/**
 * ALIVE also accepts a house that kneels, so "the house kneels at the dam" fits the patterns of
 * both entries; "dam" under unless is what speaks against walking there. Using satisfies checks
 * each entry as a Tableau yet keeps the exact keys in the type.
 */
export const houses = {
  housekneels: {
    tells: [new RegExp(`\\b${HOUSE}\\b`), /\bkneel\w*\b|\bholds? back\b/, /\b(?:dam|gap|wall|river|water|flood)\b/],
    shows: `${ABOUT} kneel hold back push stop dam gap arm put lean press protect save walk`,
    draw: kneels,
  },
  housewalks: {
    tells: [ALIVE],
    unless: /\b(?:dam|jump\w*|climb\w*|fight\w*|chicken legs|enters?|witch|baba yaga|explod\w*|collaps\w*|burn\w*)\b/,
    shows: `${ABOUT} walk stand get rise wake up step go come leave move start begin can out through over cross down slowly flooded full balcony laundry washing hang still early`,
    draw: walks,
  },
} satisfies Record<string, Tableau>;
