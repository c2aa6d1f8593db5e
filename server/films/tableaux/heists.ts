/*
 * Draws three scenes of thieves as SVG strings: one lowered on a rope to a gem, one dealing cards
 * under a skylight, and three on a roof letting a fourth down. Each scene reads its moments off
 * the time, lets some words of the story switch details, and joins its pieces from back to front,
 * so a piece covers those before it. `heists` at the end ties the scenes to the words that call
 * for them and to their players. The ids and look names there must match what the drawing
 * functions pass to `player`.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Player, Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';

/** In through the roof, out through the opera: a vault by night, and a table at which somebody deals. */

const [STONE, RED] = ['#9AF0FF', '#FF3A4A'];

/**
 * Drawn around 0, 0, with its tip at 22 below, so that the same stone can lie on the cushion or
 * hang at the thief's hand. The four sparkles take turns by their phases, and the negative half of
 * each swing is cut to 0, which leaves a sparkle dark for a while.
 */
const gem = (time: number, size = 1) =>
  place(
    shine(0, -30, 150, STONE, 0.75 + 0.2 * sway(time, 4)) +
      fill('M-44 -34L-24 -60H24L44 -34L0 22Z', STONE, { stroke: '#1A3A5A', strokeWidth: 4 }) +
      fill('M-24 -60L-14 -34L0 22L14 -34L24 -60ZM-44 -34H44', '#E4FCFF', { opacity: 0.75 }) +
      line('M-44 -34H44M-24 -60L-14 -34L0 22M24 -60L14 -34L0 22', '#4AA0C8', 3) +
      times(4, i =>
        place(
          fill('M0 -22L4 -4L22 0L4 4L0 22L-4 4L-22 0L-4 -4Z', '#FFFFFF', {
            opacity: Math.max(0, sway(time, 3, i / 4)),
          }),
          { x: [-58, 52, 6, -30][i]!, y: [-66, -50, -96, 14][i]! },
        ),
      ),
    { scale: size },
  );

/**
 * Skylight, shaft and pool of light share their corners: the shaft starts at the skylight's inner
 * edge, 120 to either side, and ends 330 to either side where the pool begins. Move one and the
 * others have to follow. The floor comes after the pillars and hides the last 4 units of their
 * feet.
 */
const hall = (time: number) =>
  rect(-1200, -1200, 2400, 2400, '#1C2346') +
  times(
    8,
    i =>
      rect(-1120 + i * 300, -450, 56, 780, '#262F5C') +
      rect(-1132 + i * 300, -450, 80, 26, '#34407A') +
      rect(-1132 + i * 300, 300, 80, 30, '#34407A'),
  ) +
  [-560, 560]
    .map(
      x =>
        rect(x - 110, -210, 220, 270, '#C8A24A', 4) +
        rect(x - 92, -192, 184, 234, '#3A2A4A') +
        disc(x, -90, 46, '#8A6A8A') +
        fill(`M${x - 76} 42Q${x} -70 ${x + 76} 42Z`, '#5E3A5E'),
    )
    .join('') +
  fill('M-180 -450H180L120 -396H-120Z', '#0A0E22') +
  fill('M-120 -396H120L330 330H-330Z', '#BFD8FF', { opacity: 0.13 + 0.02 * sway(time, 1) }) +
  rect(-1200, 326, 2400, 900, '#121735') +
  fill('M-330 330H330L420 450H-420Z', '#BFD8FF', { opacity: 0.14 });
/**
 * The cushion's flat top is at 54. The gem is placed at 38 and reaches 22 further down, to 60, so
 * its tip sinks a little into the cloth.
 */
const plinth = () =>
  fill('M-86 110L-100 400H100L86 110Z', '#E8E2D4', { stroke: '#4A4460', strokeWidth: 6 }) +
  rect(-108, 84, 216, 34, '#F8F4E8', 6, { stroke: '#4A4460', strokeWidth: 6 }) +
  fill('M-70 84Q-76 50 -40 54H40Q76 50 70 84Z', '#A82A44', { stroke: '#4A1424', strokeWidth: 5 });

/** Down on a rope, between the beams, and up again with it. */
function lowered(time: number, stage: Stage) {
  const { told, player } = stage;
  // `part` runs the story of descent, grab and climb, while swaying and glitter go by the plain
  // `time`.
  const part = turned(time, stage);
  // When the stone is already gone, a card with a red heart lies in its place, and `takes` stays
  // false so that no gem turns up in the hand either.
  const isGone = /\b(?:empty|gone|missing|card)\b/.test(told);
  const comes = done(part, 0, 0.5);
  const takes = part > 0.62 && !isGone;
  const rises = done(part, 0.72, 1);
  // Height of the rope's end: from -620 down to -120, then up to -540. Thief and stolen gem hang
  // from it by fixed distances, so they move with the rope.
  const hand = mix(-620, -120, comes) - 420 * rises + 7 * sway(time, 3);
  // The swing dies down on the way: 16 to either side at the start, 4.8 at the bottom. The top of
  // the rope takes 0.3 of it, so the rope tilts.
  const x = 16 * sway(time, 2) * (1 - comes * 0.7);
  const beams = /\b(?:laser\w*|beams?|alarm)\b/.test(told) || !/\bno lasers\b/.test(told);
  return (
    seen(
      hall(time) +
        place(plinth(), { x: 0, y: 0 }) +
        (takes
          ? ''
          : isGone
            ? place(
                rect(-22, -46, 44, 62, '#FFF8E8', 5, { stroke: '#4A4460', strokeWidth: 4 }) +
                  fill('M0 -4C-16 -18 -12 -32 0 -24C12 -32 16 -18 0 -4Z', RED),
                { x: 0, y: 46, turn: -9 },
              )
            : place(gem(time), { x: 0, y: 38 })) +
        (beams
          ? times(6, i => {
              const y = -40 + i * 66;
              // Added at the left end and taken off at the right, so a beam tips around its middle
              // and keeps its height there.
              const lean = 70 * sway(time, 1, i / 6);
              return (
                line(`M-900 ${y + lean}L900 ${y - lean}`, RED, 13, { opacity: 0.2 }) +
                line(`M-900 ${y + lean}L900 ${y - lean}`, '#FF9AA4', 4, { opacity: 0.9 })
              );
            })
          : '') +
        line(`M${x * 0.3} -1000L${x} ${hand}`, '#0A0E22', 11) +
        line(`M${x * 0.3} -1000L${x} ${hand}`, '#C8B48A', 6) +
        player('thief', {
          x: x - 240,
          y: hand + 30,
          high: 470,
          look: part > 0.5 && part < 0.72 ? 'take' : 'hang',
          turn: 96 + 4 * sway(time, 3),
        }) +
        (takes ? place(gem(time, 0.8), { x: x + 44, y: hand + 150 }) : ''),
      mix(1, 1.24, done(part, 0.2, 0.6)),
      0,
      mix(0, 10, comes),
    ) + edges(0.6)
  );
}

/**
 * Drawn around its own middle, so `turn` spins it on the spot. A closed card shows its framed
 * back; an open one has a diamond for an odd `i` and a heart for an even one.
 */
const card = (x: number, y: number, turn: number, isOpen: boolean, i: number) =>
  place(
    rect(-38, -54, 76, 108, isOpen ? '#FFF8E8' : '#8E1E38', 9, { stroke: '#2A1020', strokeWidth: 4 }) +
      (isOpen
        ? i % 2
          ? fill('M0 -20L18 4L0 28L-18 4Z', '#C8283A')
          : fill('M0 24C-26 2 -20 -18 0 -8C20 -18 26 2 0 24Z', '#C8283A')
        : rect(-28, -44, 56, 88, 'none', 5, { stroke: '#F2C25A', strokeWidth: 4 })),
    { x, y, turn },
  );

/** Rain on the skylight, red light in the glass, and a card for everybody. */
function deals(time: number, { told, player }: Stage) {
  // The moments at which cards leave the hand. They are 0.18 apart and a flight takes 0.1, so one
  // card has landed before the next sets off.
  const dealt = [0.14, 0.32, 0.5, 0.68];
  // Where each card ends, as x, y and turn, in the order of `dealt`. A fifth moment there needs a
  // fifth goal here.
  const goals = [
    [-470, 300, -14],
    [-170, 330, -5],
    [170, 330, 6],
    [470, 300, 15],
  ] as const;
  // The dealing look lasts 0.09, a little less than the flight. At 0.2 the dealer deals, since
  // 0.14 < 0.2 < 0.23; at 0.25 the dealer sits again.
  const hit = dealt.some(at => time > at && time < at + 0.09);
  const smokes = /\b(?:smok\w*|cigarette|lights? (?:up|a))\b/.test(told);
  return (
    seen(
      rect(-1200, -1200, 2400, 2400, '#2A0E20') +
        shine(0, -260, 720, '#C8283A', 0.6) +
        rect(-300, -450, 600, 210, '#1A2448') +
        many(44, 6, ({ between }) => {
          const own = (between(0, 1) + time * 6) % 1;
          const x = between(-290, 290);
          return line(`M${x} ${-450 + 200 * own}v16`, '#A8C4F0', 3, { opacity: 0.7 });
        }) +
        line('M-300 -450V-240H300V-450M-100 -450V-240M100 -450V-240', '#12060E', 16) +
        line('M0 -240V-190', '#12060E', 7) +
        fill('M-120 -130Q-100 -200 0 -204Q100 -200 120 -130Z', '#8E1E2C', { stroke: '#12060E', strokeWidth: 7 }) +
        shine(0, -110, 330, '#FFB06A', 0.8) +
        player('dealer', { x: 0, y: 570, high: 800, look: hit ? 'deal' : 'sit', turn: 1.5 * sway(time, 2) }) +
        (smokes
          ? many(8, 5, ({ between }, i) => {
              // Puffs are an eighth of a round apart. The sine in their opacity is 0 at both ends
              // of the rise, which hides the jump from the top back to the bottom.
              const own = (time * 2 + i / 8) % 1;
              return disc(-120 + 30 * Math.sin(own * 7 + i), 0 - 330 * own, 12 + 30 * own, '#E8D8E0', undefined, {
                opacity: 0.3 * Math.sin(own * Math.PI) * between(0.7, 1.2),
              });
            })
          : '') +
        disc(0, 420, 1000, '#12060E', 262) +
        disc(0, 406, 980, '#1E5A44', 250) +
        disc(0, 400, 900, '#266E52', 216) +
        dealt
          .map((at, i) => {
            const own = done(time, at, at + 0.1);
            const [x, y, turn] = goals[i]!;
            // Nothing is drawn until the card leaves the pack. Halfway, card 2 is at x 105 and at
            // y 250 less 60 for the arc, so 190, turned by 6 + 160 degrees; the extra spin is used
            // up on landing.
            return own <= 0
              ? ''
              : card(
                  mix(40, x, own),
                  mix(170, y, own) - 60 * Math.sin(own * Math.PI),
                  turn + 320 * (1 - own),
                  false,
                  i,
                );
          })
          .join('') +
        times(5, i => card(20 + i * 2, 210 - i * 3, 4, false, i)) +
        [-640, 640]
          .map(
            x =>
              fill(`M${x - 46} 250L${x - 34} 340H${x + 34}L${x + 46} 250Z`, '#E8F0F8', { opacity: 0.4 }) +
              fill(`M${x - 40} 290L${x - 34} 340H${x + 34}L${x + 40} 290Z`, '#C8482A'),
          )
          .join(''),
      mix(1.02, 1.16, time),
      0,
      10,
    ) + edges(0.6)
  );
}

/** Forty floors up, in evening dress. */
function roofs(time: number, stage: Stage) {
  const { player } = stage;
  // Added to the rope's end and to the hanging figure alike, so the two stay joined. Both are at x
  // 206, beyond the roof's edge at 152, and so hang in front of the city.
  const down = done(time, 0.3, 0.95) * 420;
  return (
    seen(
      sky(['#0A0E26', '#2A2452', '#7A3A62'], -450, 300) +
        many(60, 5, ({ between }) => disc(between(-900, 900), between(-450, -60), between(1.5, 4), '#FFFFFF')) +
        disc(-480, -270, 74, '#F8EEC8') +
        many(30, 8, ({ between }, i) => {
          // Houses stand 84 apart and are 78 wide, which leaves a thin gap of sky. Their tops lie
          // between -30 and 210, and their windows are measured from the top.
          const [x, high] = [-1200 + i * 84, between(120, 360)];
          return (
            rect(x, 330 - high, 78, 900, i % 2 ? '#1C1A3E' : '#26224E') +
            times(8, k =>
              rect(
                x + 12 + (k % 2) * 32,
                350 - high + Math.floor(k / 2) * 44,
                16,
                20,
                (i + k) % 3 ? '#FFCE7A' : '#332E5E',
              ),
            )
          );
        }) +
        rect(-1200, 70, 1330, 900, '#3A2A4A') +
        rect(-1200, 60, 1352, 34, '#5E4870') +
        times(7, i => rect(-700 + i * 118, 170, 70, 96, '#FFCE7A', 4)) +
        times(3, i =>
          player(`thief${i}`, {
            x: -430 + i * 190,
            y: 66,
            high: 330,
            look: 'pull',
            turn: -3 + 2 * sway(time, 4, i / 3),
          }),
        ) +
        line(`M-300 -128L110 -150`, '#E8D8B0', 7) +
        line('M110 60V-166L190 -150', '#12060E', 17) +
        disc(190, -144, 21, '#C8A24A', undefined, { stroke: '#12060E', strokeWidth: 6 }) +
        line(`M206 -140V${-30 + down}`, '#E8D8B0', 7) +
        player('hung', { x: 206, y: 238 + down, high: 330, look: 'hang', turn: 5 * sway(time, 2) }),
      mix(1.12, 1.02, time),
      mix(-60, 20, time),
      mix(-40, 40, time),
    ) + edges(0.5)
  );
}

/**
 * Both looks share one pose, so the grab shows in the face and not in the arms.
 */
const THIEF: Player['looks'] = { hang: { pose: 'reach', feel: 'calm' }, take: { pose: 'reach', feel: 'smile' } };
const ITS =
  'thief heist crew girl woman man boy guy vault museum casino alcazar safe hall roof skylight glass night rope laser beam light alarm diamond gem jewel stone necklace crown cushion pedestal case tear sabine roux dominic pip velvet knife dress suit evening clothes black red team robbery robber';

/**
 * `laser` and `diamond` stand in `unless` for `roperoof` and in `tells` for `ropeheist`, which
 * keeps the two rope scenes apart.
 */
export const heists = {
  roperoof: {
    tells: [
      /\b(?:thie(?:f|ves)|crew|heist|robbers|gang|sabine|velvet)\b/,
      /\broof\b/,
      /\b(?:rope|lower\w*|let\w* (?:\w+ )?down)\b/,
    ],
    unless: /\b(?:laser\w*|chas\w*|police|fight\w*|explod\w*|diamond)\b/,
    shows: `${ITS} let lower down pull hold stand hang friend city moon smile storey floor four one four partner wait`,
    // `roofs` builds the ids `thief0` to `thief2` by counting, so a fourth puller needs an entry
    // here and a higher count there.
    players: () => ({
      thief0: {
        told: 'a woman with a black bob in a red dress',
        size: 0.45,
        looks: { pull: { pose: 'pull', feel: 'smile' } },
      },
      thief1: { told: 'a blond man in a black suit', size: 0.45, looks: { pull: { pose: 'pull', feel: 'smile' } } },
      thief2: { told: 'a boy in a cap', size: 0.45, looks: { pull: { pose: 'pull', feel: 'smile' } } },
      hung: { told: 'a woman in a black suit', size: 0.45, looks: { hang: { pose: 'climb', feel: 'fear' } } },
    }),
    draw: roofs,
  },
  ropeheist: {
    tells: [
      /\b(?:diamond|jewels?|gem|vault|cushion|necklace|museum)\b/,
      /\b(?:rope|lasers?|laser beams?|lower\w*|skylight|from the (?:ceiling|roof))\b/,
    ],
    unless: /\b(?:police|guards?|fight\w*|explod\w*|dragon|cave|jungle|temple|space\w*|robot|bow|stage)\b/,
    shows: `${ITS} drop sweat fall slide lower hang come down take steal grab reach up get through under bend dodge avoid let ceiling cable trailer movie open empty card`,
    players: told => ({
      thief: {
        told: /\b(?:man|guy|boy|he)\b/.test(told)
          ? 'a man in a black suit'
          : 'a woman with a black ponytail in a black suit',
        size: 0.6,
        looks: THIEF,
      },
    }),
    draw: lowered,
  },
  carddeal: {
    tells: [/\bcards?\b/, /\b(?:deal\w*|shuffl\w*|lay\w*)\b/],
    unless: /\b(?:fight\w*|gun|shoot\w*|tarot|magic|train|saloon|cowboy|beach)\b/,
    shows: `${ITS} card deal shuffle lay table rain window light cigarette smoke lamp bob hair velvet friend player sit bar room poker game one everybody everyone face`,
    // The dealer is a man only if no woman is mentioned: "a man deals cards to a woman" still
    // gives the woman in the red dress.
    players: told => ({
      dealer: {
        told:
          /\b(?:man|guy|boy)\b/.test(told) && !/\bwoman|sabine\b/.test(told)
            ? 'a man in a black suit'
            : 'a woman with a black bob in a dark red dress',
        size: 0.95,
        looks: { sit: { pose: 'hold', feel: 'calm' }, deal: { pose: 'offer', feel: 'grin' } },
      },
    }),
    draw: deals,
  },
} satisfies Record<string, Tableau>;
