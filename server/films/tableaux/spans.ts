/*
 * Draws two driving scenes as strings of SVG, each worked out afresh from a time and a stage, with
 * nothing stored between calls. Words in the stage's text pick colours, weather and props. Depth
 * comes from one trick: a repeated object gets a phase from 0 to 1, a local near() turns that
 * phase into a scale by a power, and the scale sets size and height on the road. Pieces are joined
 * far to near, since later strings paint over earlier ones, then framed by seen, moved by place
 * and finished with edges. The exported table ties each drawing to its patterns and words.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { falling } from './rain';
import { rear } from './roads';

/** Seen from behind the wheel of whoever follows: a tunnel without an exit, and a bridge that ends. */

/** Two cars, one lane each, and no exit. */
function tunnel(time: number, stage: Stage) {
  const { told } = stage;
  const isPolice = /\b(?:police|cops?)\b/.test(told);
  const count = 4;
  // The rings move by count * 2 = 8 of their own spacings per unit of time, and the road dashes
  // below and the lamp glow use the same count * 2. Change the rate in one place and the light no
  // longer keeps step with the rings.
  const rings = 15;
  const arch = 'M-560 330V-120Q-560 -470 0 -470Q560 -470 560 -120V330Z';
  // Equal steps in phase become equal ratios in size: 0 gives 0.05, 1 gives 4.5. With 15 rings,
  // each is about 1.35 times as large as the one behind it, which reads as steady forward motion.
  const near = (own: number) => 0.05 * 90 ** own;
  // The arches are solid shapes, so the largest must be painted first and each smaller one laid
  // over it, leaving a band of the larger in sight. Sorted the other way, the nearest arch would
  // cover all the rest. The index is carried through the sort so that a ring keeps its shade while
  // it moves.
  const walls = Array.from({ length: rings }, (_, i) => (i / rings + (time * count * 2) / rings) % 1)
    .map((own, i) => ({ own, i }))
    .sort((a, b) => b.own - a.own)
    .map(({ own, i }) => {
      const scale = near(own);
      const isDark = i % 2 === 0;
      return place(
        fill(arch, isDark ? '#7A4420' : '#A8622A') +
          line('M-560 -40H-530M560 -40H530', '#FFFFFF', 10) +
          [-1, 1].map(side => rect(side * 300 - 60, -412, 120, 22, isDark ? '#FFF4C8' : '#D88A3A', 6)).join(''),
        { y: -40, scale },
      );
    });
  // Each lamp goes over the cars as they pass below it.
  const lamp = 0.5 + 0.5 * sway(time, count * 2);
  // The weights add up to 1, so the result stays within -1 to 1 as long as sway does. The argument
  // shifts the curve, which lets one car follow the same path a little after the other.
  const swerve = (ahead: number) => sway(time, 1, ahead) * 0.7 + sway(time, 2, ahead) * 0.3;
  const first = { x: 100 * swerve(0.1), s: 0.54 + 0.05 * sway(time, 1, 0.3) };
  const second = { x: 230 * swerve(-0.06), s: 0.98 + 0.05 * sway(time, 1) };
  // Uses the same swerve(0.1) that places the first car, so sparks come only when that car is far
  // to the right. At a swerve of 0.55 this is 0; at 1 it is 1.17. The drawing starts above 0.1, at
  // a swerve of about 0.59, where the car is at x 59.
  const hits = Math.max(0, swerve(0.1) - 0.55) * 2.6;
  // Red takes the positive half of the sway and blue the negative half, so the two glows never
  // shine together. The argument only widens the glows; the lamps themselves keep their size.
  const bar = (s: number) =>
    rect(-84, -372, 76, 32, '#FF3A3A', 8) +
    rect(8, -372, 76, 32, '#3A7AFF', 8) +
    shine(-46, -356, 330 * s, '#FF3A3A', Math.max(0, sway(time, 8))) +
    shine(46, -356, 330 * s, '#3A7AFF', Math.max(0, -sway(time, 8)));
  // Takes the colour from the first match, with at most one word between it and "car", as in "blue
  // sports car". It paints the leading car only. Red isn't in the list: it finds no pair and gets
  // the fallback, which is red already.
  const tone = /\b(black|white|blue|yellow|green|silver) (?:\w+ )?car/.exec(told)?.[1];
  const paints: Readonly<Record<string, readonly [string, string]>> = {
    black: ['#2A2C36', '#14161E'],
    white: ['#EEF0F2', '#B0B8C0'],
    blue: ['#3A6EC0', '#244A8A'],
    yellow: ['#F2BE2E', '#B8861A'],
    green: ['#3E8A5A', '#24603C'],
    silver: ['#B8C0C8', '#7A828C'],
  };
  // Height follows from scale, measured from the vanishing point at y -40: a scale of 0.54 puts
  // the car at 181, 0.98 at 362. The test against 0.7 tells the two cars apart. Each turns by the
  // swerve 0.16 ahead of the one that moves it, 0.1 to 0.26 and -0.06 to 0.1, so a car leans
  // before it drifts.
  const car = (paint: readonly [string, string], top: string, at: { x: number; s: number }) =>
    place(
      rear(paint, { isTruck: false, hasTree: false, lit: lamp }) +
        fill('M-112 -330Q0 -352 112 -330L160 -220H-160Z', '#FFE0A0', { opacity: 0.3 * lamp }) +
        top,
      {
        x: at.x,
        y: -40 + 410 * at.s + 2 * sway(time, 13),
        scale: at.s * 0.86,
        turn: -3 * (at.s > 0.7 ? swerve(0.1) : swerve(0.26)),
      },
    );
  // The order is the depth: walls, road, dashes, leading car, its sparks, following car, then
  // streaks of speed over everything. The sparks sit between the cars so that the follower can
  // hide them.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#5E3418') +
    walls.join('') +
    fill('M-30 -26H30L1700 1100H-1700Z', '#2E2830') +
    Array.from({ length: 9 }, (_, i) => {
      const own = (i / 9 + (time * count * 2) / 9) % 1;
      const s = near(own);
      return fill(
        `M${-7 * s} ${-40 + 330 * s}H${7 * s}L${9 * s * 1.3} ${-40 + 330 * s * 1.3}H${-9 * s * 1.3}Z`,
        '#F4E8C8',
      );
    }).join('') +
    shine(0, -30, 260, '#FFF4D0', 0.9) +
    shine(first.x, 150, 300, '#FF5A3A', 0.3) +
    car(paints[tone ?? ''] ?? ['#C8342E', '#8E1E22'], '', first) +
    (hits > 0.1
      ? many(26, 6, ({ between, next }) => {
          // Each spark runs its course nine times per unit of time, from the car's right side
          // outwards, dropping with the square of its phase and fading to nothing before it starts
          // again.
          const own = (next() + time * 9) % 1;
          return line(
            `M${first.x + 110 + 160 * own} ${110 + between(-30, 30) * own + 90 * own * own}l26 12`,
            '#FFE08A',
            6,
            { opacity: hits * (1 - own) },
          );
        })
      : '') +
    car(isPolice ? ['#F0F2F6', '#2A4A8A'] : ['#2A2C36', '#14161E'], isPolice ? bar(1) : '', second) +
    times(16, i => {
      const own = (time * 6 + i * 0.37) % 1;
      // Steps of 2.4 radians, about 137 degrees, scatter the streaks around the centre without
      // lining them up. Their opacity grows from 0 with the phase, so the jump back to the middle
      // can't be seen.
      const a = i * 2.4;
      return line(
        `M${Math.cos(a) * (200 + 700 * own)} ${-40 + Math.sin(a) * (150 + 500 * own)}L${Math.cos(a) * (260 + 860 * own)} ${-40 + Math.sin(a) * (190 + 620 * own)}`,
        '#FFE9C0',
        5,
        { opacity: 0.35 * own },
      );
    });
  // A loop keeps one fixed zoom, because a zoom that grows with time would jump at the restart.
  // The edges are added outside place, so they hold still while the road shakes and tilts.
  return (
    place(seen(scene, stage.isLoop ? 1.04 : mix(1, 1.1, time), 0, 20), {
      x: 3 * sway(time, 9),
      turn: 1.6 * swerve(0.2),
    }) + edges(0.6)
  );
}

/** There was a bridge; there are brakes. */
function brakes(time: number, stage: Stage) {
  const { told } = stage;
  // Night is the default; only a word for daylight turns it off.
  const isNight = !/\b(?:day|morning|sunset|noon|sunny)\b/.test(told);
  const isWet = /\brain\w*|\bstorm/.test(told);
  const bursts = /\b(?:explo\w*|blows? up|bomb)\b/.test(told);
  // These windows overlap on purpose of order: the blast opens at 0.4, the road starts to go at
  // 0.44, and the braking begins at 0.5, so the driver reacts to a gap that is already there.
  const blast = within(time, 0.4, 0.62);
  const gone = done(time, 0.44, 0.6);
  const slow = within(time, 0.5, 0.76);
  // Distance equals time until 0.5 and then eases out to 0.63 at most. If slow rises evenly over
  // its 0.26, the easing starts at a speed of 0.13 * 2 / 0.26 = 1, the speed before braking, so
  // the bridge slows without a jerk. Gates, hangers and dashes all move by this value and stop
  // together.
  const travelled = time < 0.5 ? time : 0.5 + 0.13 * (1 - (1 - slow) ** 2);
  const brake = time > 0.5 ? 1 : 0;
  const near = (own: number) => 0.05 * 80 ** own;
  const horizon = -70;
  const deck = (s: number) => horizon + 330 * s;
  // Gates are open frames, so unlike solid arches they are sorted far to near. Once the road is
  // going, those with a phase from 0.28 to 0.58 are left out: that stretch is the gap, and the
  // hangers and both torn ends use the same two limits.
  const rings = 9;
  // A gate of steel, its cables, and what hangs between.
  const gates = Array.from({ length: rings }, (_, i) => (i / rings + (travelled * 14) / rings) % 1)
    .sort((a, b) => a - b)
    .filter(own => gone <= 0 || own > 0.58 || own < 0.28)
    .map(own => {
      const s = near(own);
      return place(
        rect(-640, -900, 62, 1240, '#5A3A44') +
          rect(578, -900, 62, 1240, '#5A3A44') +
          rect(-640, -900, 20, 1240, '#8A5A5E') +
          rect(578, -900, 20, 1240, '#8A5A5E') +
          rect(-640, -640, 1280, 60, '#6E4650') +
          rect(-640, -900, 1280, 60, '#6E4650') +
          disc(-609, -940, 20, '#FF4A3A') +
          disc(609, -940, 20, '#FF4A3A'),
        { y: horizon, scale: s },
      );
    })
    .join('');
  // Hangers advance 37.3 / 24 and gates 14 / 9 of the depth per unit travelled, both about 1.55,
  // so cables and steel move as one bridge. Change one ratio and they slide past each other.
  const hangers = times(24, i => {
    const own = (i / 24 + (travelled * 37.3) / 24) % 1;
    const s = near(own);
    return gone > 0 && own < 0.58 && own > 0.28
      ? ''
      : [-1, 1]
          .map(side =>
            line(
              `M${side * 600 * s} ${deck(s)}V${horizon - (220 + 300 * Math.abs(Math.sin(own * 9))) * s}`,
              '#7A5A64',
              Math.max(1.5, 9 * s),
            ),
          )
          .join('');
  });
  // The near lip of the gap, at phase 0.58: a scale of about 0.635, so y 139 and a half width of
  // 394. The torn deck, railings, fire and debris all start from these two values.
  const edge = deck(near(0.58));
  const half = 620 * near(0.58);
  // The judder runs only while the car is braking and is 0 before and after, so it comes to rest.
  // The swing is a half sine for the same reason: 0 at both ends, 5 degrees halfway.
  const skid = slow > 0 && slow < 1 ? 5 * Math.sin(time * 90) : 0;
  const swing = 5 * Math.sin(slow * Math.PI);
  const tone = /\b(white|red|blue|yellow|silver) (?:\w+ )?(?:car|taxi|truck)/.exec(told)?.[1];
  const paint = (
    {
      white: ['#EEF0F2', '#B0B8C0'],
      red: ['#C8342E', '#8E1E22'],
      blue: ['#3A6EC0', '#244A8A'],
      yellow: ['#F2BE2E', '#B8861A'],
      silver: ['#B8C0C8', '#7A828C'],
    } as const
  )[tone ?? ''] ?? ['#2A2C36', '#14161E'];
  // Nothing burns until the road starts to go. Words for an explosion bring flames and a glow;
  // otherwise pale dust rises and fades as the blast runs out. Debris flies in both cases.
  const fire =
    gone > 0
      ? (bursts
          ? many(46, 8, ({ between }, i) => {
              const own = (time * 4 + between(0, 1)) % 1;
              const grown = Math.min(1, blast * 1.8);
              return disc(
                between(-250, 250) * grown,
                edge - 20 - between(0, 330) * own * grown,
                between(40, 110) * (0.4 + 0.8 * own) * grown,
                ['#FFF2B0', '#FFC24A', '#FF8A2E', '#D8481E', '#3A2A30'][Math.min(4, Math.floor(own * 3 + (i % 3)))]!,
                undefined,
                { opacity: 1 - own * 0.7 },
              );
            }) + shine(0, edge - 60, 900, '#FF9A3A', 0.9 * Math.min(1, blast * 3))
          : times(9, i =>
              disc(
                -360 + i * 90,
                edge - 60 * blast * (1 + (i % 3)),
                (60 + (i % 3) * 30) * Math.min(1, blast * 3),
                '#B8A8B0',
                undefined,
                {
                  opacity: 0.6 * (1 - blast),
                },
              ),
            )) +
        many(22, 9, ({ between }, i) => {
          // Every factor is above 1, so each piece reaches 1, and vanishes, no later than the
          // blast ends, and faster pieces go sooner.
          const own = Math.min(1, blast * between(1.02, 1.7));
          const way = between(-1, 1);
          return own >= 1
            ? ''
            : place(fill('M-30 -14L20 -24L34 10L-16 22Z', i % 2 ? '#6E4650' : '#3A3240'), {
                x: way * 760 * own,
                y: edge - 520 * Math.sin(own * Math.PI) * between(0.4, 1) + 240 * own,
                turn: 600 * own * way,
                scale: 0.4 + 1.7 * own,
              });
        })
      : '';
  const scene =
    sky(isNight ? ['#0A0E28', '#1E2450', '#4A3E6E'] : ['#5A9AD0', '#A8D0E8', '#F4EAD0'], -450, horizon) +
    times(30, i => {
      // Heights of 50 to 199 come from the index alone, so the skyline is the same in each frame.
      // Building 3 gets 50 + 219 % 150 = 119.
      const high = 50 + ((i * 73) % 150);
      return (
        rect(-1100 + i * 76, horizon - high, 70, high + 20, isNight ? '#161C40' : '#8A9AB0') +
        times(6, j =>
          (i + j) % 3
            ? rect(-1090 + i * 76 + (j % 2) * 30, horizon + 14 - high + Math.floor(j / 2) * 32, 14, 16, '#FFD070', 0, {
                opacity: isNight ? 0.9 : 0.2,
              })
            : '',
        )
      );
    }) +
    rect(-1300, horizon, 2600, 1300, isNight ? '#121C3E' : '#4A84A8') +
    times(14, i =>
      line(`M${-1200 + ((i * 391) % 2400)} ${horizon + 30 + i * 26}h140`, isNight ? '#3A4E82' : '#8AC0D8', 5),
    ) +
    (gone > 0
      ? // Its other end, far off, and this one: torn.
        fill(
          `M-20 ${horizon}H20L${620 * near(0.28)} ${deck(near(0.28))}L${200 * near(0.28)} ${deck(near(0.28)) + 12}L${-120 * near(0.28)} ${deck(near(0.28)) - 4}L${-620 * near(0.28)} ${deck(near(0.28)) + 8}Z`,
          '#34364A',
        ) +
        fill(
          `M${-half} ${edge}L${-half * 0.7} ${edge + 16}L${-half * 0.4} ${edge - 8}L${-half * 0.1} ${edge + 20}L${half * 0.3} ${edge - 4}L${half * 0.62} ${edge + 17}L${half} ${edge}L2300 1200H-2300Z`,
          '#34364A',
        ) +
        line(
          `M${-half} ${edge}L${-half * 0.7} ${edge + 16}L${-half * 0.4} ${edge - 8}L${-half * 0.1} ${edge + 20}L${half * 0.3} ${edge - 4}L${half * 0.62} ${edge + 17}L${half} ${edge}`,
          '#FFB45A',
          8,
        )
      : fill(`M-24 ${horizon}H24L2300 1200H-2300Z`, '#34364A')) +
    times(10, i => {
      // With the road gone, dashes beyond the lip are dropped, those on the far piece included;
      // the remaining ones lie on the near deck.
      const own = (i / 10 + (travelled * 28) / 10) % 1;
      const s = near(own);
      return gone > 0 && own < 0.58
        ? ''
        : fill(`M${-9 * s} ${deck(s)}H${9 * s}L${12 * s} ${deck(s * 1.3)}H${-12 * s}Z`, '#F4E8B8');
    }) +
    hangers +
    gates +
    [-1, 1]
      .map(side =>
        line(
          `M${side * (gone > 0 ? half : 20)} ${gone > 0 ? edge - 30 : horizon}L${side * 2200} ${horizon + 1050}`,
          '#8A5A5E',
          13,
        ),
      )
      .join('') +
    fire +
    (brake
      ? times(8, i =>
          disc((i % 2 ? 1 : -1) * (150 + i * 16), 350 - 14 * i * slow, 40 + 60 * slow, '#D8D4DC', 30, {
            opacity: 0.34 * Math.sin(Math.min(1, slow + 0.1) * Math.PI),
          }),
        ) + line('M-150 360L-210 700M150 360L230 700', '#14141C', 30, { opacity: 0.6 * slow })
      : '') +
    shine(-190 * slow, 200, 620, '#FF3A2A', 0.42 * brake) +
    place(rear(paint, { isTruck: /\btruck\b/.test(told), hasTree: false, lit: brake * 1.4 }), {
      x: 20 * sway(time, 1) * (1 - slow) + skid - 190 * done(slow, 0, 1),
      y: 350 - 9 * Math.sin(slow * Math.PI),
      turn: swing,
      scale: 0.92,
    }) +
    (isWet ? falling(170, 4, time, { long: 64 }) : '');
  // Rises quickly, holds, then dies away by 0.7, and stays 0 without an explosion. Sine and cosine
  // run at different rates, so the picture doesn't rattle along one straight line.
  const shake = bursts ? within(time, 0.42, 0.46) * (1 - within(time, 0.5, 0.7)) : 0;
  return (
    place(seen(scene, mix(1.02, 1.1, time), 0, 10), {
      x: 10 * shake * Math.sin(time * 310),
      y: 8 * shake * Math.cos(time * 270),
    }) + edges(0.55)
  );
}

/**
 * The patterns carry no g flag, so test() and exec() keep no position between uses; adding one
 * would make results depend on the call before. Colour, weather and police are read again inside
 * the draw functions, so a new word for them here has no effect on the picture by itself. The
 * satisfies check holds each entry to Tableau while keeping the exact keys.
 */
export const spans = {
  tunnel: {
    tells: [
      /\btunnel\b/,
      /\b(?:chas\w*|rac(?:e|es|ing)|pursu\w*|speed\w*|escap\w*|police|follow\w*)\b/,
      /\b(?:cars?|police|vehicles?)\b/,
    ],
    unless:
      /\b(?:train|motor ?(?:bike|cycle)\w*|bikes?|helicopter|explo\w*|crash\w*|on foot|runs?|dinosaur|zombie\w*|truck|dragon|boat|horse|monster|flip\w*)\b/,
    shows: `car tunnel chase race pursue pursuit speed escape police cop follow flee drive through fast high light red black white blue yellow green silver sport night city swerve lane siren two vehicle getaway robber sparks spark side scrape wall behind`,
    draw: tunnel,
  },
  brakes: {
    tells: [
      /\b(?:car|taxi|truck|driver)\b/,
      /\bbridge\b/,
      /\b(?:explo\w*|collaps\w*|blow\w*|break\w*|crumbl\w*|falls? apart|ends|gone|missing)\b/,
      /\b(?:brak\w*|stops?|in front of|ahead|just in time|edge)\b/,
    ],
    unless: /\b(?:jumps?|leaps?|train|falls? (?:in|off|into)|boat|dragon|monster|horse|walks?|runs?)\b/,
    shows:
      'car taxi truck driver bridge suspension drive speed high fast onto over cross explode explosion collapse blow up break crumble fall apart end go miss brake stop front ahead edge time night rain big city camera follow behind directly black white red blue yellow silver bomb fire flame smoke skid tire river water',
    draw: brakes,
  },
} satisfies Record<string, Tableau>;
