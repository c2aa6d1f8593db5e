/*
 * Builds SVG text for four scenes in the rain: one coloured umbrella among dark ones, an umbrella
 * torn away by the wind, somebody dancing or jumping in a puddle, and a paper boat in the gutter.
 * The told text decides person, colours and night or day. The first three stand on the same wet
 * street, while the boat has its own moving kerb and water. People come from the shared figure
 * helpers, and two scenes place the body and the arm separately so that the arm can lie in front.
 * The table at the end ties the scenes to their words.
 */
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import { umbrella, umbrellaTone } from './brolly';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { blocks } from './lands';
import { backOf, isHer, oneIn, TONES } from './pair';
import { falling, splashes } from './rain';
import { ANYBODY, WORN } from './words';

/** What rain does to people: one red umbrella, one that flies away, and those who need none. */

const NIGHT = /\bnight|\bevening|\bdark|\bmidnight/;

/**
 * The common background; the road starts at 280 and the figures are placed below that. Order
 * matters: houses over sky, road over the feet of the houses, then reflections and splashes.
 */
const street = (time: number, isNight: boolean) =>
  sky(isNight ? ['#141C3E', '#2A3A66', '#566A90'] : ['#6E8098', '#9AA8B4', '#C0C4C0'], -450, 260) +
  blocks(280, isNight ? {} : { tones: ['#76849A', '#8290A4'], lit: '#5E6C84', dark: '#5E6C84' }) +
  rect(-1300, 280, 2600, 900, isNight ? '#39446A' : '#7A8494') +
  times(10, i =>
    rect(-860 + i * 190 + 12 * sway(time, 2, i / 5), 310 + (i % 4) * 32, 130, 7, isNight ? '#FFD890' : '#C8D4E0', 4, {
      opacity: 0.25,
    }),
  ) +
  splashes(time, 30, 310, 446);

/** All of them are dark, but for one. */
function oneColour(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = NIGHT.test(told);
  // Needs a colour directly before umbrella or one; otherwise red. The final mark holds only while
  // TONES has an entry for each colour in the pattern.
  const tone = TONES[/\b(red|yellow|blue|green|pink|orange) (?:umbrella|one)/.exec(told)?.[1] ?? 'red']!;
  const isStill = /\b(?:stand\w*|still|waits?)\b/.test(told);
  const dark = ['#2E3444', '#3A4052', '#262B3A', '#444A5C'];
  // One row of passers-by. seed shifts both their places and their colours, so the three rows
  // don't look alike.
  const row = (count: number, y: number, scale: number, seed: number) =>
    times(count, i => {
      // Odd walkers go right and even ones left, mirrored by flip below.
      const way = i % 2 ? 1 : -1;
      // Evenly spread along the way and wrapped at 1, which happens out at 1250. In the first row
      // at time 0.5, walker 3 has part 0.833 and so x = -1250 + 2083 = 833.
      const part = (time + i / count + seed * 0.13) % 1;
      const x = way * (-1250 + 2500 * part);
      const step = 5 * Math.abs(sway(time, 8, i / 7));
      // Umbrella and coat never share a shade: they could only meet if 2 * i + 1 were divisible by
      // 4, and it is odd.
      return place(
        line(
          `M${-20 - 16 * sway(time, 8, i / 7)} 0L-14 -150M${20 + 16 * sway(time, 8, i / 7)} 0L14 -150`,
          '#20242F',
          26,
        ) +
          fill('M-66 -100Q-74 -330 0 -340Q74 -330 66 -100Z', dark[(i + seed) % 4]!) +
          place(umbrella(dark[(i * 3 + seed + 1) % 4]!, 1), { x: 0, y: -260, scale: 0.92 }),
        { x, y: y - step, scale, flip: way < 0 },
      );
    });
  // The coat keeps its own colour only when clothing is mentioned. Otherwise it is a grey, which
  // leaves the colour to the umbrella.
  const hero = {
    ...oneIn(told),
    crown: false,
    coat: /\b(?:coat|dress|jacket)\b/.test(told) ? oneIn(told).coat : '#4A5266',
  };
  // Applied to both the figure and the umbrella, so that the two rise together; standing still
  // makes it 0.
  const bob = isStill ? 0 : 6 * Math.abs(sway(time, 6));
  // Two rows are drawn behind the hero and one in front, and scale grows along with y, from 0.72
  // to 1.16. The pale veil goes over the street but under the people, which pushes the houses
  // back.
  const scene =
    street(time, isNight) +
    rect(-1300, -1300, 2600, 2600, isNight ? '#1A2240' : '#8A94A4', 0, { opacity: 0.3 }) +
    row(9, 300, 0.72, 0) +
    row(7, 340, 0.9, 1) +
    shine(0, -110, 430, tone, 0.4) +
    place(backOf(hero, 2 * sway(time, 1), true), { x: 0, y: 330 - bob, scale: 0.86 }) +
    place(umbrella(tone, 1, time), { x: 0, y: 120 - bob, scale: 1.5, turn: 1.5 * sway(time, 1) }) +
    row(5, 450, 1.16, 2) +
    falling(190, 4, time, { long: 60 });
  return seen(scene, stage.isLoop ? 1.04 : mix(0.98, 1.2, time), 0, mix(0, -30, time)) + edges(0.6);
}

/** The wind wants it more. */
function blownAway(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop t hovers around 0.2, before the umbrella is let go at 0.42, so it is tugged at and
  // never lost.
  const t = stage.isLoop ? 0.2 + 0.1 * sway(time) : time;
  const who: Walker = {
    ...oneIn(told),
    crown: false,
    cut: isHer(told) ? 'dress' : 'coat',
    isChild: /\blittle (?:girl|boy)|\bchild\b/.test(told),
  };
  // Three steps that hand over to each other: the pull, the umbrella turning inside out, and the
  // flight. The flip is complete at 0.4, just before the flight.
  const tone = umbrellaTone(told);
  const tug = done(t, 0.1, 0.36);
  const free = done(t, 0.42, 1);
  // Becomes a vertical scale of 1 - 1.7 * flips * (1 - free). Fully flipped and still held that is
  // -0.7; halfway through the flight it is 0.15, and at the end it is 1 again. The scale is
  // centred 250 above the umbrella's origin.
  const flips = done(t, 0.28, 0.4);
  const small = who.isChild ? 0.62 : 1;
  // Where the grip is at first, lower for a child, and drawn 40 along by the pull.
  const base = [-110 + 40 * tug, who.isChild ? 60 : -70] as const;
  // The grip itself, shared by the umbrella and the hands, so they stay joined until the release.
  // The sine flattens near 1, so the climb slows down: a grown-up's umbrella ends at about x 690
  // and y -70 - 60 - 327 = -457.
  const at = [
    base[0] + 760 * free + 10 * sway(time, 9) * tug,
    base[1] - 60 * tug - 330 * Math.sin(free * 1.7),
  ] as const;
  // Once free passes 0.02 the hand no longer follows the grip all the way. It stops at x -60 for a
  // grown-up and about -125 for a child, reaching after the umbrella. The other hand lets go as
  // soon as free leaves 0.
  const body = afoot(who, {
    x: -230,
    y: 392,
    high: 640,
    lean: mix(4, -16, tug) + 30 * free * (1 - done(t, 0.8, 1)),
    step: free * 2,
    stride: free > 0.04 ? 30 : 10,
    hand: free > 0.02 ? [Math.min(at[0], -230 + 170 * small), Math.max(at[1], who.isChild ? 20 : -170)] : at,
    far: free > 0 ? undefined : [at[0], at[1] + 34],
    mien: { brow: -1, gape: free > 0 ? 0.6 : 0 },
  });
  // The umbrella goes between body and arm, so the hand closes over the handle.
  const scene =
    street(time, NIGHT.test(told)) +
    many(26, 8, ({ between, next }, i) => {
      // Three whole crossings in a film, so each leaf is at the same phase at time 1 as at time 0.
      const own = (next() + time * 3) % 1;
      // The tumbling comes from the same own, so a leaf that wraps starts its turn again out at
      // the side.
      return place(fill('M-17 0Q0 -13 17 0Q0 13 -17 0Z', ['#E0903A', '#C8603A', '#E8B84A'][i % 3]!), {
        x: -950 + 1900 * own,
        y: between(-380, 380) + 60 * Math.sin(own * 12 + i),
        turn: own * 900,
      });
    }) +
    disc(-230, 396, 100, '#1A2038', 12, { opacity: 0.4 }) +
    body.body +
    `<g transform="translate(${at[0]} ${at[1]}) rotate(${(mix(0, 44, tug) + 500 * free).toFixed(1)}) translate(0 -250) scale(1 ${(1 - 1.7 * flips * (1 - free)).toFixed(3)}) translate(0 250)">${umbrella(tone)}</g>` +
    body.arm +
    times(9, i =>
      line(`M${-900 + ((time * 5600 + i * 330) % 2200)} ${-330 + i * 80}q90 -16 190 0`, '#FFFFFF', 5, { opacity: 0.3 }),
    ) +
    (/\brain|\bstorm/.test(told) ? falling(170, 4, time, { long: 64, slant: 0.9 }) : '');
  return seen(scene, mix(1, 1.06, time), mix(-60, 60, free), 0) + edges(0.5);
}

/** Boots on, or shoes off: whoever is wet already can as well dance. */
function joy(time: number, stage: Stage) {
  const { told } = stage;
  // Puddles and boots suggest a child, but a named man or woman overrules that.
  const isChild =
    /\b(?:child|kid|little|toddler|boots|puddles?|boy)\b/.test(told) && !/\b(?:woman|man|she dances)\b/.test(told);
  // Decides between two movements: leaps with a splash, or a dance that turns on the spot. A
  // puddle alone is enough for leaping.
  const jumps = /\bjump\w*|\bsplash\w*|\bpuddles?|\bhop\w*|\bstomp\w*/.test(told);
  const isNight = NIGHT.test(told);
  const one = oneIn(told);
  // Children count as dressed for rain even if no coat is told. hooded then sets hood, cut, coat
  // colour and boots together.
  const hooded = isChild || /\braincoat/.test(told);
  // Yellow is missing on purpose from the pattern's point of view: it is the colour used when
  // nothing matches.
  const tone = /\b(red|blue|green|pink) (?:raincoat|coat|jacket)/.exec(told)?.[1];
  // The boots allow one word in between, so "red rubber boots" is red; with no match they are red
  // too.
  const who: Walker = {
    ...one,
    crown: false,
    isChild,
    hat: hooded ? 'hood' : undefined,
    coat: hooded ? (tone ? TONES[tone]! : '#F6C63A') : one.coat,
    cut: hooded ? 'coat' : one.isMan ? 'jacket' : 'dress',
    boots: hooded ? TONES[/\b(red|yellow|blue|green|pink) (?:\w+ )?boots/.exec(told)?.[1] ?? 'red']! : undefined,
    legs: '#3A4468',
  };
  // Three jumps in a film, and beat is the place within one.
  const beat = (time * 3) % 1;
  // In the air between 0.2 and 0.8, highest at 0.5. The comparison turns into 0 or 1 and cuts off
  // the sine outside that window. A dance only bobs, by at most a small part of a jump.
  const up = jumps
    ? Math.max(0, Math.sin(((beat - 0.2) / 0.6) * Math.PI)) * Number(beat > 0.2 && beat < 0.8)
    : 0.12 * Math.abs(sway(time, 4));
  // Counts the time on the ground across the wrap of beat: 0.8 gives 0, 0 gives 0.5 and 0.2 gives
  // 1. Without the shift by 0.2 the splash would break off where one jump ends and the next
  // begins.
  const lands = jumps && (beat < 0.2 || beat > 0.8) ? ((beat + 0.2) % 1) / 0.4 : 0;
  // Turning round is a body that grows narrow and wide again.
  const spin = jumps ? 1 : Math.max(-1, Math.min(1, 4 * Math.cos(time * Math.PI * 4)));
  const [ground, x] = [380, 0];
  // A child's arms go up with the jump, from 60 to -130, while a grown-up's stay raised. The far
  // hand mirrors this at 0.8 of the width.
  const reach = isChild ? ([94, mix(60, -130, up)] as const) : ([110, -246] as const);
  const body = afoot(who, {
    x,
    y: ground - 170 * up,
    high: isChild ? 900 : 640,
    lean: 4 * sway(time, 2),
    stride: jumps ? 20 * up : 15,
    step: 0.25,
    hand: reach,
    far: [-reach[0] * 0.8, reach[1]],
    mien: { isGlad: true, nod: -14, shut: jumps ? 0.2 : 1, gape: 0.5 },
  });
  // The turn is a horizontal scale centred on the body's x. It is kept at least 0.12 wide, with
  // its sign, so the figure doesn't vanish at the moment it is side on; sign of 0 would be 0,
  // hence the 1. The shadow shrinks as the jumper rises.
  const scene =
    street(time, isNight) +
    shine(0, 0, 620, isNight ? '#FFD890' : '#FFF4D8', 0.35) +
    falling(200, 4, time, { long: 60 }) +
    disc(0, ground + 14, 430, isNight ? '#7A94C0' : '#A8BCD0', 40) +
    disc(0, ground + 10, 410, isNight ? '#4A6490' : '#8AA4BE', 32) +
    disc(0, ground + 12, 120 * (1 - 0.4 * up), '#1A2440', 12, { opacity: 0.35 }) +
    `<g transform="translate(${x} 0) scale(${(Math.abs(spin) < 0.12 ? 0.12 * Math.sign(spin || 1) : spin).toFixed(3)} 1) translate(${-x} 0)">${body.body}${body.arm}</g>` +
    (lands > 0
      ? many(34, 5, ({ between }) => {
          const [way, high, size] = [between(-1, 1), between(70, 300), between(7, 18)];
          // A drop flies outwards and is back on the ground when lands is 1. With way 0.5 and high
          // 200, halfway through, it is 125 to the side and 200 * 0.75 = 150 up. Those thrown
          // furthest fly lowest.
          return disc(
            way * (60 + 380 * lands),
            ground - high * (1 - 0.5 * Math.abs(way)) * Math.sin(lands * Math.PI),
            size * (1 - lands * 0.5),
            '#F0F8FF',
            size * (1.5 - lands * 0.6),
          );
        }) +
        disc(0, ground + 10, 130 + 260 * lands, 'none', (130 + 260 * lands) * 0.09, {
          stroke: '#FFFFFF',
          strokeWidth: 6,
          opacity: 1 - lands,
        })
      : times(7, i => disc(-150 + i * 50, ground - 30 * Math.abs(sway(time, 4, i / 7)), 7, '#F0F8FF', 10)));
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, time), 0, 20) + edges(0.45);
}

/** A newspaper that goes to sea. */
function paperboat(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = NIGHT.test(told);
  // How far the world has slid to the left. The boat itself stays near x 20, and stones, ripples
  // and leaves moving past it make the journey.
  const gone = time * 2200;
  const bob = 9 * sway(time, 3);
  // Holds whichever colour was chosen, not just red. The cream value is compared again further
  // down to decide on the printed lines, so both places have to change together.
  const red = /\bred\b/.test(told) ? '#E0503E' : /\bblue\b/.test(told) ? '#5A9AD8' : '#F8F4E8';
  const scene =
    rect(-1300, -1300, 2600, 2600, isNight ? '#2A3250' : '#8A8E98') +
    times(9, row =>
      times(12, i => {
        const span = 2760;
        // % keeps the sign of a negative number, so the span is added and the remainder taken
        // again. With gone at 550, stone 0 gives -550, then 2210, and x 830. Twelve stones of 230
        // fill 2760 exactly, which leaves no seam.
        const x = -1380 + ((((i * 230 + (row % 2) * 110 - gone) % span) + span) % span);
        return row < 4
          ? rect(
              x,
              -450 + row * 84,
              218,
              76,
              isNight ? (i % 2 ? '#343E60' : '#303858') : i % 2 ? '#9A9EA8' : '#9296A0',
              10,
            )
          : '';
      }),
    ) +
    rect(-1300, -116, 2600, 70, isNight ? '#4A5478' : '#B8BCC4') +
    rect(-1300, -50, 2600, 30, '#000000', 0, { opacity: 0.25 }) +
    // The gutter is a river.
    rect(-1300, -24, 2600, 1200, isNight ? '#22406E' : '#5A7E9A') +
    times(26, i => {
      const span = 2600;
      // The ripples run at 0.7, 0.9 or 1.1 of the stream, so the water doesn't slide as one sheet.
      const x = -1300 + ((((i * 397 - gone * (0.7 + (i % 3) * 0.2)) % span) + span) % span);
      return line(`M${x} ${10 + i * 18}q60 -13 130 0t130 0`, isNight ? '#7AA0D8' : '#C0DCE8', 6, { opacity: 0.5 });
    }) +
    times(7, i => {
      // Seven leaves 400 apart fill the span of 2800, so they stay evenly spaced after wrapping.
      const x = -1300 + ((((i * 400 - gone * 0.8) % 2800) + 2800) % 2800);
      return place(
        fill('M-34 0Q0 -26 40 -4Q4 24 -34 0Z', ['#E0903A', '#C8603A', '#E8B84A'][i % 3]!) +
          line('M-34 0L-54 6', '#8A4A2A', 5),
        { x, y: 70 + ((i * 83) % 330), turn: 20 * sway(time, 2, i / 7) },
      );
    }) +
    (isNight
      ? shine(-420, -330, 760, '#FFD080', 0.5) +
        times(8, i =>
          rect(-520 - i * 8 + 24 * sway(time, 3, i / 5), 30 + i * 40, 200 + i * 16, 9, '#FFD080', 4, { opacity: 0.3 }),
        )
      : '') +
    disc(20, 250, 300, '#0E1C34', 34, { opacity: 0.35 }) +
    times(4, i =>
      line(`M${-290 - i * 60} ${230 + i * 22}Q${-190 - i * 40} ${214 + i * 18} -130 ${236 + i * 6}`, '#FFFFFF', 8, {
        opacity: 0.6 - i * 0.12,
      }),
    ) +
    place(
      fill('M-290 -60L-190 130H190L290 -60L90 30H-90Z', red) +
        fill('M0 -250L120 30H-120Z', red) +
        fill('M0 -250L120 30H0Z', '#000000', { opacity: 0.12 }) +
        fill('M190 130L290 -60L90 30L70 130Z', '#000000', { opacity: 0.12 }) +
        (red === '#F8F4E8'
          ? times(
              4,
              i =>
                line(`M${-170 + i * 8} ${60 + i * 17}H${-40 + i * 20}`, '#8A8A98', 5) +
                line(`M${40 - i * 6} ${60 + i * 17}H${150 - i * 8}`, '#8A8A98', 5),
            )
          : ''),
      { x: 20 + 30 * sway(time, 1), y: 150 + bob, turn: 5 * sway(time, 2), scale: 0.98 },
    ) +
    fill('M-230 282Q20 250 270 282L250 330H-210Z', isNight ? '#22406E' : '#5A7E9A', { opacity: 0.75 }) +
    splashes(time, 34, -10, 446, { size: 40, flat: 0.33 }) +
    falling(150, 4, time, { long: 64 });
  // The bow of water painted after the boat hides the lower hull and makes it float; splashes and
  // rain lie over everything but the darkened edges.
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.14, time), 0, mix(0, 20, time)) + edges(0.5);
}

const WHO = `${ANYBODY} toddler mother`;
const LOOK = `${WORN} rain night evening wet city street storm day`;

/**
 * Each draw function reads the told text again for its details, so a colour or word added to a
 * pattern here may need its match up there. The paper boat's unless lists people because its scene
 * draws none.
 */
export const showers = {
  onecolour: {
    tells: [
      /\b(?:red|yellow|blue|green|pink|orange) umbrella\b|\bumbrellas and (?:only )?(?:one|a single) (?:red|yellow|blue|green|pink|orange)\b/,
      /\b(?:crowd\w*|black umbrellas|gr[ea]y|people|sea of|among|alone)\b/,
    ],
    unless:
      /\b(?:gives?|above|flies|wind|two|laugh\w*|kiss\w*|runs?|shelf|beach|opens?|child|dog|cat|over (?:her|him)|holds? (?:it|an?|his|her) (?:\w+ )?umbrella over)\b/,
    shows: `${WHO} ${LOOK} umbrella red yellow blue green pink orange black grey gray crowd crowded people sea among alone one single only walk stand still through middle between others everyone everybody else cover lonely colour whole full`,
    draw: oneColour,
  },
  blownaway: {
    tells: [
      /\bumbrella\b/,
      /\b(?:wind|blow\w*|blown|storm|gust)\b/,
      /\b(?:away|fl(?:y|ies|ying)|flips?|inside out|takes?|snatch\w*|lost|loses?|out of|blow\w*|blown)\b/,
    ],
    unless:
      /\b(?:gives?|two|dog|cat|kiss\w*|shelf|poppins|lifts? (?:her|him)|carries (?:her|him)|into the sky with|beach|rooftop)\b/,
    shows: `${WHO} ${LOOK} umbrella wind blow gust away fly flip inside out take snatch lose hand old lady autumn leaf red yellow blue green black pink hold try strong suddenly sky run after`,
    draw: blownAway,
  },
  rainjoy: {
    tells: [
      /\b(?:rain\w*|puddles?|monsoon)\b/,
      /\b(?:danc\w*|jump\w*|splash\w*|stomp\w*|hop\w*|spin\w*|twirl\w*)\b/,
      /\b(?:girl|boy|woman|man|child|kid|she|he|toddler)\b/,
    ],
    unless:
      /\b(?:two|they|couple|together|with (?:him|her|a)|car|bus|dog|cat|frog|kids|children|friends|kiss\w*|robot|roof|ballet|stage|off|over|window|horse)\b/,
    shows: `${WHO} ${LOOK} puddle monsoon dance jump splash stomp hop spin twirl boot yellow raincoat happy laugh joy barefoot water without umbrella alone free arm open sky look up little through rubber wellington first`,
    draw: joy,
  },
  paperboat: {
    tells: [/\bpaper (?:boat|ship)\b|\borigami boat\b/],
    unless: /\b(?:boy|girl|man|woman|child|clown|he|she|river with|bath\w*|fold\w*|sea|ocean)\b/,
    shows: `${LOOK} paper boat ship origami float drift sail swim gutter drain puddle stream water current down along leaf autumn little small red blue white newspaper loop through`,
    draw: paperboat,
  },
} satisfies Record<string, Tableau>;
