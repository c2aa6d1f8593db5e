/*
 * Draws three scenes below the ice as SVG strings: something made of water at a porthole, knocking
 * on a hatch, and a station that shines or rises through the ice. Small builders for motes,
 * bubbles, hand, face, wall and station are drawn around their own origin or a given point, and
 * the three scene functions place and time them. Switches come from the told words, so one scene
 * can show a hand or a face, with or without a person. The table at the end joins each scene to
 * its patterns, and to a cast where it needs one.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Player, Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';

/** A small station below the ice, and whatever else is down there. */

const [STEEL, DARK, GLOW, WARM] = ['#2E5A68', '#12303C', '#7FE8E0', '#FFD890'];

/**
 * Motes in the water. Those with a radius above 4 rise one full height of 900 in a scene and so
 * end where they started; the smaller ones just sway.
 */
const drift = (time: number, count = 40, seed = 3) =>
  many(count, seed, ({ between }) => {
    // The doubled remainder below is needed because % keeps the sign in JavaScript. With y at -300
    // and time at 0.5, the sum is -300; adding 900 and taking the remainder gives 600, and less
    // 450 the mote is at 150.
    const [x, y, r] = [between(-900, 900), between(-450, 450), between(1.5, 5)];
    return disc(
      x + 20 * sway(time, 1, x / 300),
      ((((y - time * 900 * (r > 4 ? 1 : 0) + 450) % 900) + 900) % 900) - 450,
      r,
      '#BFF4F0',
      undefined,
      { opacity: 0.5 },
    );
  });
const bubbles = (time: number, x: number, y: number, count: number, seed: number, far = 620) =>
  many(count, seed, ({ between }, i) => {
    // The bubbles are spread evenly over the climb and make it twice in a scene. Their opacity is
    // 0 at both ends, so the return to the bottom does not show.
    const own = (time * 2 + i / count) % 1;
    // A bubble grows on its way up, from half its drawn size to 1.2 times it.
    const r = between(5, 15) * (0.5 + own * 0.7);
    return disc(x + between(-40, 40) + 22 * Math.sin(own * 9 + i), y - far * own, r, 'none', undefined, {
      stroke: '#C8F8F4',
      strokeWidth: 3,
      opacity: 0.8 * Math.sin(own * Math.PI),
    });
  });

/** A hand of water, with a finger too many, from its wrist. */
const waterhand = (fingers = 6) =>
  times(fingers, i => {
    // Spreads the fingers from -46 to 46 degrees, which is 18.4 apart for six. The division needs
    // at least two fingers.
    const turn = -46 + (i * 92) / (fingers - 1);
    // Longest in the middle: for six, the outer ones get 99.5 and the two inner ones 125.5.
    const long = 132 - Math.abs(i - (fingers - 1) / 2) * 13;
    return place(
      line(`M0 -60V${-60 - long}`, GLOW, 31, { opacity: 0.85 }) +
        line(`M-4 -70V${-56 - long}`, '#E8FFFC', 7, { opacity: 0.8 }),
      { turn },
    );
  }) +
  disc(0, -36, 72, GLOW, 66, { opacity: 0.85 }) +
  line('M0 10Q-8 90 -60 190', GLOW, 66, { opacity: 0.4 });

/** As somebody draws a face who has only seen one. */
const waterface = (time: number, isOpen: number, tilt: number) => {
  // Shuts the eyes for the last 7 percent of a beat, three times in a scene, first near time 0.29.
  // The eye's height of 40 drops to 3.2, a thin line rather than nothing.
  const blink = (time * 3.2) % 1 > 0.93 ? 0.08 : 1;
  // Here r is the height of the outline; its width is 0.82 of that, so the rings keep the
  // proportions of the head.
  const ring = (r: number, opacity: number) =>
    disc(0, 0, r * 0.82, 'none', r, { stroke: GLOW, strokeWidth: 7, opacity });
  return place(
    disc(0, 0, 176, '#2E9AA8', 214, { opacity: 0.45 }) +
      ring(216, 0.95) +
      ring(188 + 5 * sway(time, 3), 0.35) +
      [-62, 62]
        .map(x => disc(x, -42, 33, '#EFFFFC', 40 * blink) + disc(x + 7, -38, 14, '#0E3A48', 19 * blink))
        .join('') +
      line('M-6 -14Q-18 30 4 38', GLOW, 8) +
      line(`M-62 88Q0 ${88 + 62 * isOpen} 62 88`, '#EFFFFC', 11) +
      line('M-176 -30q-34 -30 -30 26q4 40 32 28M176 -64q40 -34 36 26q-6 46 -38 30', GLOW, 8) +
      times(9, i =>
        line(
          `M${-130 + i * 32} -186Q${-150 + i * 38 + 20 * sway(time, 2, i / 9)} -250 ${-170 + i * 42} -300`,
          GLOW,
          6,
          { opacity: 0.5 },
        ),
      ),
    { turn: tilt },
  );
};

/**
 * The wall, with rivets set 20 inside the left edge of the panels, so the step of 344 has to stay
 * the same for both.
 */
const panel = (time: number) =>
  rect(-1200, -1200, 2400, 2400, DARK) +
  times(7, i => rect(-1190 + i * 344, -1200, 330, 2400, i % 2 ? '#163A48' : '#183E4C')) +
  times(40, i => disc(-1170 + (i % 8) * 344, -430 + Math.floor(i / 8) * 215, 7, '#2E6272')) +
  rect(-1200, 300, 2400, 900, '#0E2834') +
  times(9, i =>
    rect(
      340 + (i % 3) * 92,
      316 + Math.floor(i / 3) * 40,
      66,
      20,
      Math.sin(time * 40 + i * 2.3) > 0 ? WARM : '#2E6272',
      5,
    ),
  ) +
  line('M-1200 300H1200', STEEL, 12);
/**
 * The rim is centred 34 outside the glass. Its dark stroke of 66 ends 1 outside r, so the glass
 * stays free, and the lighter stroke of 52 on top leaves 7 of dark on either side.
 */
const porthole = (x: number, y: number, r: number) =>
  disc(x, y, r + 34, 'none', undefined, { stroke: '#0A1E28', strokeWidth: 66 }) +
  disc(x, y, r + 34, 'none', undefined, { stroke: '#4A8292', strokeWidth: 52 }) +
  times(16, i =>
    disc(x + (r + 34) * Math.cos((i / 8) * Math.PI), y + (r + 34) * Math.sin((i / 8) * Math.PI), 9, '#1C4452'),
  ) +
  line(`M${x - r * 0.7} ${y - r * 0.4}Q${x - r * 0.5} ${y - r * 0.76} ${x - r * 0.1} ${y - r * 0.86}`, '#FFFFFF', 13, {
    opacity: 0.3,
  });

/** It has seen how we look, and tries. */
function meets(time: number, stage: Stage) {
  const { told, player } = stage;
  const part = turned(time, stage);
  const isHand = /\bhands?\b|\bfingers?\b|\bpalm\b/.test(told);
  // Without a word for a person nobody is drawn, and the porthole then moves to the middle and
  // grows.
  const isAlone = !/\b(?:woman|scientist|man|girl|boy|noor|she|he|her|his|biologist|diver|officer|person|i)\b/.test(
    told,
  );
  // One progress for the whole approach: place, size and light follow it together.
  const comes = done(part, 0.16, 0.52);
  const [x, y, r] = isAlone ? [0, -30, 350] : [130, -40, 320];
  // Where the hand arrives: near the middle when alone, otherwise to the left, towards the person.
  const touch: readonly [number, number] = isAlone ? [0, 50] : [-64, 20];
  const other = isHand
    ? place(waterhand(/\bsix\b/.test(told) || !/\bfive\b/.test(told) ? 6 : 5), {
        x: mix(x + 150, touch[0], comes),
        y: mix(y + 240, touch[1] + 70, comes),
        scale: mix(0.3, 1.02, comes),
        turn: -12 * (1 - comes),
      })
    : place(waterface(time, done(part, 0.66, 0.8), 7 * done(part, 0.74, 0.84)), {
        x,
        y: y + 26,
        scale: mix(0.25, 1.04, comes),
      });
  // The water and its visitor come first, then the wall with a round hole. The hole works because
  // the wall's outline runs one way round and the circle the other, so the default fill rule
  // leaves the circle empty; turning one of them would cover the glass. The person stands in front
  // of it all and smiles from 0.62, just before the face outside starts to curve its mouth at
  // 0.66.
  return (
    seen(
      disc(x, y, r + 20, '#06222E') +
        shine(x, y, r * 1.1, '#2E8A98', 0.5 + 0.3 * comes) +
        drift(time) +
        shine(x, y, r, '#7FE8E0', 0.3 * comes) +
        place(other, { x: 0, y: 0 }) +
        fill(
          `M-1200 -1200V1200H1200V-1200ZM${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0Z`,
          DARK,
        ) +
        times(30, i => {
          const [px, py] = [-1100 + (i % 10) * 244, -400 + Math.floor(i / 10) * 400];
          // Leaves out rivets that would sit on the rim or the glass. Alone, with r at 350, the
          // one at -124, 0 is about 128 from the centre, well under 430, and is dropped.
          return Math.hypot(px - x, py - y) > r + 80 ? disc(px, py, 8, '#2E6272') : '';
        }) +
        porthole(x, y, r) +
        (isAlone
          ? ''
          : shine(-300, -40, 300, GLOW, 0.24 * comes) +
            player('woman', {
              x: -305,
              y: 620,
              high: 860,
              look: part < 0.3 ? 'stand' : isHand ? 'touch' : part < 0.62 ? 'shock' : 'smile',
            })),
      mix(1, 1.13, done(time, 0.1, 0.9)),
      mix(0, x * 0.5, time),
      0,
    ) + edges(0.55)
  );
}

/** Shave and a haircut. */
function knocks(time: number, { told, player }: Stage) {
  // The rhythm as start times; blows, rings and dust follow from this list.
  const beats = [0.2, 0.28, 0.33, 0.38, 0.46, 0.62, 0.7];
  // A blow starts at 1 and dies away within 0.06. At time 0.30 the second beat gives 1 - 0.02 /
  // 0.06, about 0.67, and the first is below 0. Taking the largest lets a new beat start at full
  // strength even when the one before, 0.05 earlier, has not quite faded.
  const hit = Math.max(0, ...beats.map(at => (time > at ? 1 - (time - at) / 0.06 : 0)));
  // The shake fades with the blow and is 0 between blows, so the hatch comes to rest at its own
  // place.
  const jolt = 11 * hit * Math.sin(time * 300);
  const rings = beats
    .map(at => {
      // A ring lives 0.16, longer than most gaps between beats, so several can be spreading at
      // once.
      const own = (time - at) / 0.16;
      return own > 0 && own < 1
        ? disc(130, 20, 190 + 250 * own, 'none', undefined, {
            stroke: GLOW,
            strokeWidth: 13 * (1 - own),
            opacity: 0.75 * (1 - own),
          })
        : '';
    })
    .join('');
  const isAlone = !/\b(?:man|ruiz|woman|scientist|he|she|girl|boy|engineer|crew|people)\b/.test(told);
  return (
    seen(
      panel(time) +
        place(
          disc(0, 0, 262, '#0A1E28') +
            disc(0, 0, 244, '#4A8292') +
            disc(0, 0, 196, '#356878') +
            times(12, i => disc(220 * Math.cos((i / 6) * Math.PI), 220 * Math.sin((i / 6) * Math.PI), 12, '#1C4452')) +
            disc(0, 0, 92, 'none', undefined, { stroke: '#B8413A', strokeWidth: 24 }) +
            line('M-92 0H92M0 -92V92', '#B8413A', 18) +
            disc(0, 0, 22, '#E8D8B8'),
          { x: 130 + jolt, y: 20 },
        ) +
        rings +
        many(8, 4, ({ between }) =>
          disc(130 + between(-230, 230), 250 + 130 * (1 - hit), between(3, 8), '#9AC8D0', undefined, { opacity: hit }),
        ) +
        (isAlone
          ? ''
          : player('man', { x: 120 + jolt * 0.7, y: 430, high: 640, look: hit > 0 || time > 0.5 ? 'fear' : 'stand' })),
      mix(1, 1.18, done(time, 0.1, 0.9)),
      60,
      0,
    ) +
    rect(-1200, -1200, 2400, 2400, '#B8201E', 0, { opacity: 0.1 + 0.07 * sway(time, 4) }) +
    edges(0.65)
  );
}

/**
 * Its middle is at 0, 0 and its feet reach 130. The fifth light, with index 4, sits in the dome
 * and is larger, so the order of the list matters.
 */
const station = (time: number) =>
  line('M-170 40L-220 130M170 40L220 130M-50 50L-60 130M60 50L70 130', '#1C4452', 20) +
  fill('M-250 50Q-250 -70 -150 -76H-40V50Z', STEEL, { stroke: '#0A1E28', strokeWidth: 8 }) +
  fill('M250 50Q250 -50 160 -56H40V50Z', STEEL, { stroke: '#0A1E28', strokeWidth: 8 }) +
  fill('M-104 50V-70Q-96 -166 0 -170Q96 -166 104 -70V50Z', '#3E7484', { stroke: '#0A1E28', strokeWidth: 8 }) +
  rect(-270, 34, 540, 24, '#1C4452', 10) +
  [
    [-180, -14],
    [-110, -14],
    [150, -4],
    [206, 0],
    [0, -90],
    [-44, -14],
    [44, -14],
  ]
    .map(
      ([x, y], i) =>
        disc(x!, y!, i === 4 ? 33 : 21, WARM, undefined, { stroke: '#0A1E28', strokeWidth: 7 }) +
        shine(x!, y!, i === 4 ? 210 : 120, WARM, 0.55 + 0.07 * sway(time, 3, i / 7)),
    )
    .join('') +
  line('M0 -170V-226', '#0A1E28', 8) +
  disc(0, -232, 9, '#FF6A5A', undefined, { opacity: 0.5 + 0.5 * sway(time, 3) });

/**
 * y is about the level of the underside; the teeth hang up to 76 below it and the sheet reaches
 * 240 above.
 */
const ice = (y: number) =>
  fill(
    `M-1400 ${y}L-1100 ${y + 60}L-860 ${y + 10}L-640 ${y + 76}L-380 ${y + 16}L-160 ${y + 54}L90 ${y}L330 ${y + 66}L560 ${y + 12}L820 ${y + 70}L1060 ${y + 16}L1400 ${y + 50}V${y - 240}H-1400Z`,
    '#A8DCE8',
  ) + fill(`M-1400 ${y - 30}L-700 ${y - 6}L-100 ${y - 36}L500 ${y - 4}L1400 ${y - 40}V${y - 240}H-1400Z`, '#DDF4F8');

/** The only light there has ever been. */
function shines(time: number, stage: Stage) {
  // Allows up to two words between the station and its rising, as in "the station slowly rises".
  // Without a match the station stays on the sea floor and the sky is left out.
  const isRising =
    /\b(?:station|base|lab|outpost|tideglass|it) (?:\w+ ){0,2}(?:ris(?:es|ing)|break\w* through|surfac\w*|comes? up|lifts?|is lifted)\b/.test(
      stage.told,
    );
  const up = isRising ? done(time, 0.1, 0.74) : 0;
  // Goes past 1 after time 0.92, and the broken ice is drawn just while it is between 0 and 1.
  const out = Math.max(0, (time - 0.62) / 0.3);
  const y = mix(230, -950, up) + (isRising ? 0 : 9 * sway(time, 1));
  // The camera climbs with the same progress as the station, from 0 to -980 while the station goes
  // from 230 to -950, so it stays in view.
  const follow = isRising ? mix(0, -980, up) : 0;
  return (
    seen(
      fill('M-1600 -860H1600V1600H-1600Z', '#0A3A4C') +
        place(sky(['#17647A', '#0C3E50', '#05202C', '#020E16'], -450, 420), { y: isRising ? 0 : 0 }) +
        (isRising
          ? rect(-1600, -2400, 3200, 1530, '#070A1C') +
            many(90, 8, ({ between }) =>
              disc(between(-1000, 1000), between(-1460, -860), between(1.5, 4.5), '#FFFFFF'),
            ) +
            (isRising
              ? place(
                  disc(0, 0, 190, '#E8B884') +
                    [-120, -66, -10, 50, 108]
                      .map((at, i) =>
                        fill(
                          `M${-Math.sqrt(190 ** 2 - at ** 2)} ${at}H${Math.sqrt(190 ** 2 - at ** 2)}v${[22, 16, 30, 18, 20][i]}H${-Math.sqrt(190 ** 2 - at ** 2)}Z`,
                          ['#C8825A', '#F6DCB4', '#B8704E', '#F2CFA0', '#C8825A'][i]!,
                          { opacity: 0.85 },
                        ),
                      )
                      .join('') +
                    disc(70, 60, 36, '#B8503A', 20),
                  { x: 440, y: -1180 },
                )
              : '')
          : '') +
        ice(isRising ? -660 : -420) +
        drift(time, 50) +
        fill('M-1300 330Q-800 262 -420 316T300 320T1300 300V1300H-1300Z', '#041820') +
        many(9, 6, ({ between }, i) => {
          // Jellyfish: drawn once around 0, 0, then scattered, each with its own phase so that
          // they do not pulse in step.
          const [x, py] = [between(-760, 760), between(-160, 210)];
          return place(
            fill('M-24 0Q-22 -30 0 -32Q22 -30 24 0Q0 9 -24 0Z', '#8AE8E4', { opacity: 0.34 }) +
              line(
                `M-12 2q${5 * sway(time, 3, i / 9)} 24 0 44M0 4q${-5 * sway(time, 3, i / 9)} 28 0 52M12 2q5 24 0 44`,
                '#8AE8E4',
                3,
                { opacity: 0.34 },
              ),
            { x, y: py - 24 * sway(time, 1, i / 9), scale: between(0.6, 1.1) },
          );
        }) +
        (up > 0.55
          ? ''
          : bubbles(time, 210, isRising ? y - 30 : 150, 13, 4, isRising ? 380 : 600) +
            bubbles(time, -230, isRising ? y + 60 : 190, 9, 9, isRising ? 300 : 560)) +
        (out > 0 && out < 1
          ? many(26, 12, ({ between }) => {
              // Pieces of ice fly up and fall back: out * (1 - out) is 0 at both ends and highest
              // halfway, while the sideways way keeps growing.
              const [vx, vy] = [between(-1, 1), between(0.5, 1.3)];
              return place(
                fill('M-30 0L-6 -34L28 -18L34 14L-4 26Z', '#DDF4F8', { stroke: '#7ABED0', strokeWidth: 5 }),
                {
                  x: vx * 620 * out,
                  y: -870 - vy * 620 * out * (1 - out) * 1.7,
                  turn: vx * 500 * out,
                  scale: between(0.5, 1.4),
                },
              );
            })
          : '') +
        place(station(time), { x: 0, y: y, turn: isRising ? 2.5 * sway(time, 2) * (1 - up) : 0, scale: 1.12 }),
      isRising ? mix(1.1, 0.92, up) : 1.06 + 0.03 * sway(time, 1),
      0,
      follow,
    ) + edges(isRising ? 0.4 : 0.55)
  );
}

/**
 * STRANGE below is built from this pattern's source, so a word added here counts there as well.
 */
const UNDER =
  /\b(?:undersea|underwater|deep[- ]sea|sea ?(?:floor|bed)|ocean floor|sub-?sea|under the (?:ice|sea|ocean|water)|below the (?:ice|sea)|submarine|tideglass|deep (?:\w+ ){0,2}ocean|bottom of the (?:sea|ocean)|abyss|europa|deep under)\b/;
/** Only whoever is down there has seen such a thing. */
const STRANGE = new RegExp(`${UNDER.source}|\\b(?:made )?of water\\b|\\bthing outside\\b|\\bsix fingers\\b`);
const PLACE =
  'station base lab laboratory submarine undersea underwater deep sea ocean water ice floor bottom abyss tideglass dark moon europa window glass porthole viewport hatch steel metal post listening outpost';
const WHO = 'scientist woman man girl boy biologist noor nasrin haddad ruiz officer diver person engineer crew';
/**
 * Gives the man just when a male word stands without a female one; if both or neither are found,
 * it is the woman. The looks are handed in because the scenes need different ones.
 */
const whom = (told: string, looks: Player['looks']): Player => ({
  told:
    /\b(?:man|ruiz|boy|he|engineer)\b/.test(told) && !/\b(?:woman|noor|she|girl)\b/.test(told)
      ? 'a man with grey stubble in a brown coat'
      : 'a woman with a ponytail in a grey jumper',
  size: 0.95,
  looks,
});

export const abyss = {
  seaface: {
    tells: [
      STRANGE,
      /\b(?:window|glass|porthole|viewport|outside)\b/,
      /\b(?:faces?|hands?|fingers?|looks? back|creature|thing|something|palm)\b/,
    ],
    unless: /\b(?:knock\w*|shark|whale|fish|mermaid|octopus|squid)\b/,
    shows: `${PLACE} ${WHO} face hand finger palm creature thing something look back appear come see watch make of copy tap alone press put lay touch place smile wave meet out outside slowly six mimic same spot way`,
    // The key stays woman even when whom describes a man, because meets asks for that name.
    players: told => ({
      woman: whom(told, {
        stand: { pose: 'stand', feel: 'calm' },
        touch: { pose: 'reach', feel: 'surprise' },
        shock: { pose: 'swear', feel: 'surprise' },
        smile: { pose: 'offer', feel: 'smile' },
      }),
    }),
    draw: meets,
  },
  seaknock: {
    tells: [UNDER, /\bknock\w*\b|\bbang\w*\b/],
    shows: `${PLACE} ${WHO} knock bang hatch door lean hold back against outside something hear listen stand scare wait big fear weld`,
    // The added word makes a man the default here. A told "noor" or "she" still wins, since whom
    // looks for those too.
    players: told => ({
      man: whom(`${told} man`, { stand: { pose: 'stand', feel: 'worry' }, fear: { pose: 'recoil', feel: 'fear' } }),
    }),
    draw: knocks,
  },
  seastation: {
    tells: [UNDER, /\b(?:station|base|lab|laboratory|outpost|tideglass|habitat)\b/],
    unless:
      /\b(?:face|hands?|knock\w*|scientist|woman|man|girl|boy|shark|whale|monster|kraken|train|explod\w*|fight\w*|choir|corridor|inside)\b/,
    shows: `${PLACE} light lit bubble jellyfish rise break through surface come up jupiter sky star float drift glow shine lonely lone quiet still surround lift`,
    draw: shines,
  },
} satisfies Record<string, Tableau>;
