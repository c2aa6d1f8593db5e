/*
 * Draws two end-of-the-day pictures as strings of SVG, computed afresh from the scene it is given.
 * Regular expressions over the told words pick the variant: weather, cup, blanket, shoes, sofa or
 * stairs. Progress through the scene, read with from, drives what happens once, such as sips and
 * falling shoes; the clock drives what loops, such as snow, steam and swaying. At the window the
 * figures have to be drawn before the blanket, whose outline is built from the head positions they
 * return. Both pictures end in near, which takes the layers in painting order and the bounds of
 * the view.
 */
import { beam } from '../../../../../art/lib/svg';
import { as } from '../../deeds/people/undressing';
import { held } from '../../holding';
import { cut, disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { named } from '../props';
import { near, steam } from './furnishings';

/** It is over for today: a cup at the window while the sun comes up, a blanket for two, and shoes that nobody needs any longer. */

const RISES = /\b(?:sun ?rise|dawn|morning|sun (?:is )?(?:com\w+|ris\w+|goes) up|sun rises|night shift|day ?break)\b/i;
const PARIS = /\b(?:paris|eiffel)\b/i;

/** What one sees from up there: a town, and whatever falls on it. */
function outside({ from, isNight, beat: { told = '' } }: Scene, clock: number) {
  // A told sunrise beats night, and night beats the weather, but only for the colours. Snow and
  // rain are tested on their own, so a snowy dawn has the dawn sky and still gets its flakes and
  // white roofs.
  const rises = RISES.test(told);
  const isSnowy = /\bsnow\w*|\bwinter\b/i.test(told);
  const isWet = /\brain\w*|\bstorm\w*/i.test(told);
  const up = from(0.05, 0.9);
  const isDark = isNight && !rises;
  const sky = rises
    ? ['#5A6ABE', '#F08A8A', '#FFD48A']
    : isDark
      ? ['#141A44', '#2A3468', '#4A4A80']
      : isSnowy
        ? ['#8AA4C8', '#C4D2E4', '#EAEAF2']
        : isWet
          ? ['#56708E', '#7E98AE', '#A8B8C4']
          : ['#6AB4E8', '#B8E0F4', '#FFF0D0'];
  const tone = rises ? '#7A4A7A' : isDark ? '#1C2450' : isSnowy || isWet ? '#6A7C9A' : '#7AA0A8';
  // Stays undefined when Paris isn't told or no such prop is found, and then nothing is drawn.
  // Otherwise 470 / tower.tall brings it to a height of 470 whatever its own size, and the houses
  // painted after it cover its foot.
  const tower = PARIS.test(told) ? named('eiffel tower') : undefined;
  return (
    rect(-700, -1000, 1600, 1000, beam(sky, 0, -900, 0, -160)) +
    (rises
      ? shine(230, mix(-110, -430, up), 460, '#FFE08A', 0.8) + disc(230, mix(-110, -430, up), 76, '#FFF2B8')
      : isDark
        ? disc(260, -620, 46, '#FFF4D0')
        : '') +
    (tower ? place(tower.draw({ scale: 470 / tower.tall, isAloft: true }), { x: 178, y: -190 }) : '') +
    times(14, i => {
      // Houses 100 wide stand 108 apart. The remainder gives an uneven skyline that is the same in
      // each frame: i = 0, 1, 2, 3 add 90, 157, 224 and 141.
      const [x, high] = [-640 + i * 108, 90 + ((i * 67) % 150)];
      return (
        rect(x, -190 - high, 100, 400, tone) +
        times(4, k =>
          rect(x + 18 + (k % 2) * 40, -176 - high + (k >> 1) * 46, 22, 26, (i + k) % 3 ? '#FFDF9A' : tone, 3, {
            opacity: isDark || isSnowy ? 0.95 : 0.6,
          }),
        ) +
        (isSnowy ? rect(x - 4, -202 - high, 108, 18, '#FFFFFF', 9) : '')
      );
    }) +
    (isSnowy
      ? many(70, 4, ({ between }, i) => {
          // The remainder of 1 sends a flake that has come down to -40 back up to -940; the random
          // offset keeps the flakes from starting together.
          const own = (clock * between(0.1, 0.2) + between(0, 1)) % 1;
          return disc(between(-300, 520) + 22 * Math.sin(clock + i), -940 + own * 900, between(5, 11), '#FFFFFF');
        })
      : '') +
    (isWet
      ? many(60, 5, ({ between }) => {
          // The same loop as for snow, but at 0.9 to 1.3 rounds per unit of clock instead of 0.1
          // to 0.2, so that rain falls far faster.
          const y = -960 + 900 * ((clock * between(0.9, 1.3) + between(0, 1)) % 1);
          const x = between(-300, 520);
          return line(`M${x} ${y}l-8 46`, '#E4F2FA', 4, { opacity: 0.6 });
        })
      : '')
  );
}

export function atwindow(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  // Two at most, because the spacing, the blanket and the second one's turning are all worked out
  // for one or two. People count at any height, others only above 0.5.
  const all = [...by, ...to].filter(one => one.isPerson || one.high > 0.5).slice(0, 2);
  const isBlanket = /\bblankets?\b/i.test(told);
  const isCup = /\b(?:coffee|tea|cocoa|cup|mug|chocolate|drinks?|drinking)\b/i.test(told);
  const [left, right, top, low] = isTall ? [-190, 400, -700, -172] : [-330, 460, -700, -172];
  // Two sips, each a rise multiplied by a fall that starts later, so the cup stays at the mouth in
  // between: up by 0.34, down from 0.44, and again up by 0.74, down from 0.82. The larger of the
  // two counts.
  const sips = isCup
    ? Math.max(from(0.24, 0.34) * (1 - from(0.44, 0.54)), from(0.66, 0.74) * (1 - from(0.82, 0.9)))
    : 0;
  const glad = from(0.56, 0.64);
  const close = from(0.2, 0.44);
  const gap = all.length > 1 ? mix(178, 134, close) : 0;
  const heads: Point[] = [];
  const people = all.map((one, i) => {
    // Centres the figures around a shared point. Upright, two of them start at -139 and 39 with a
    // gap of 178 and end at -117 and 17 with 134; one alone stands at -110.
    const x = (isTall ? -70 : -130) + (i - (all.length - 1) / 2) * gap - (all.length > 1 ? -20 : 40);
    // Enlarges whoever is lower than 0.86 and shrinks nobody: a height of 0.5 gives a scale of
    // 1.72, a height of 1 stays at 1.
    const size = Math.max(1, 0.86 / one.high);
    const tall = one.tall * size;
    // Whoever is taller than 540 is moved down by the excess, so the top stays at -490: 600 tall
    // gives y = 110, and 110 - 600 = -490.
    const y = 50 + Math.max(0, tall - 540);
    const flip = all.length > 1 && i === 1 && Math.sin(clock * 1.1) > 0.1;
    // Worked out once and used for the hand, the cup and its steam, so that the three stay
    // together. It changes sides with flip, and a sip brings it inwards and up from 0.58 to 0.78
    // of the height.
    const cup: Point = [x + (flip ? -1 : 1) * mix(84, 44, sips), y - tall * mix(0.58, 0.78, sips)];
    // Under a blanket only the first one has a cup: i is 0 there, which makes the condition false,
    // while the second gets neither hands nor steam. The shut face of a sip goes before the tender
    // one.
    const seen = one.act({
      x,
      y,
      scale: size,
      flip,
      hands: isCup && !(isBlanket && i) ? [[cup[0] - 16, cup[1] + 22], cup] : undefined,
      holds:
        isCup && !(isBlanket && i)
          ? [
              undefined,
              held(what?.thing && /cup|mug|coffee|tea/.test(what.name) ? what : { name: 'cup' }, { size: 1.35 }),
            ]
          : undefined,
      pose: {
        gaze: 0.9,
        face: sips > 0.4 ? 'shut' : glad > 0.4 ? 'tender' : 'calm',
        nod: mix(-2, sips > 0 ? -6 * sips : all.length > 1 ? 9 * close : 3, 1) + 1.6 * Math.sin(clock * 1.3 + i),
        lean: all.length > 1 ? (flip ? 1 : -1) * (i ? 5 : -5) * close : 1.5 * Math.sin(clock),
        miming: glad > 0.5 && Math.sin(clock * 0.9 + i) > 0.4 ? { lids: 'shut' } : undefined,
      },
    });
    heads.push(seen.head);
    return seen.drawing + (isCup && !(isBlanket && i) ? steam(clock + i, cup[0] + 6, cup[1] - 44, 0.7) : '');
  });
  // One blanket, and both are in it.
  const [a, b] = [heads[0]!, heads.at(-1)!];
  const tone = '#C8483E';
  // The outline starts 150 outside the outer heads, rises to the shoulders and sags between them
  // to 150 below the lower head. Heads at x = -100 and 40 give a hem from -250 to 190. With a
  // single figure a and b are the same head, and the blanket closes around that one.
  const wrap = isBlanket
    ? fill(
        `M${a[0] - 150} 120Q${a[0] - 172} ${a[1] + 190} ${a[0] - 70} ${a[1] + 86}Q${(a[0] + b[0]) / 2} ${Math.max(a[1], b[1]) + 150} ${b[0] + 70} ${b[1] + 86}Q${b[0] + 172} ${b[1] + 190} ${b[0] + 150} 120Z`,
        tone,
      ) +
      times(5, i =>
        line(
          `M${mix(a[0] - 110, b[0] + 110, i / 4)} ${Math.max(a[1], b[1]) + 164 - 20 * Math.sin((i / 4) * Math.PI)}Q${mix(a[0] - 130, b[0] + 130, i / 4)} -60 ${mix(a[0] - 130, b[0] + 130, i / 4)} 120`,
          i % 2 ? '#8E2E2C' : '#F0C890',
          10,
          { opacity: 0.75 },
        ),
      ) +
      line(
        `M${a[0] - 140} -130Q${(a[0] + b[0]) / 2} -96 ${b[0] + 140} -130M${a[0] - 146} -20Q${(a[0] + b[0]) / 2} 14 ${b[0] + 146} -20`,
        '#F0C890',
        10,
        { opacity: 0.75 },
      )
    : '';
  // The view is painted wider than the window, so it has to be cut to the opening first; the frame
  // drawn on the same path then covers the cut edge.
  const frame =
    cut(`M${left} ${top}H${right}V${low}H${left}Z`, outside(scene, clock)) +
    line(`M${left} ${top}H${right}V${low}H${left}Z`, '#F6EEE0', 26) +
    line(`M${(left + right) / 2 + 40} ${top}V${low}M${left} ${top + 210}H${right}`, '#F6EEE0', 13) +
    rect(left - 40, low, right - left + 80, 32, '#FFF8EC', 8);
  const curtain = (x: number, way: number) =>
    fill(
      `M${x} ${top - 60}H${x + way * 130}Q${x + way * (96 + 5 * Math.sin(clock))} -420 ${x + way * 112} -40H${x - way * 10}Z`,
      '#E8B870',
    );
  // The blanket comes last, as it has to lie over the figures. Only a told sunrise adds a glow,
  // and it grows with the scene from 0.2 to 0.5.
  return near(
    scene,
    frame + curtain(left - 20, 1) + people.join('') + wrap,
    { left: isTall ? -270 : -440, right: isTall ? 262 : 460, top: -690, low: 0 },
    RISES.test(told) ? { glow: shine(200, -420, 620, '#FFD08A', 0.2 + 0.3 * from(0.1, 0.8)) } : {},
  );
}

/** One shoe, and the other; and then nobody gets them up from there. */
export function shoesoff(scene: Scene): Shown {
  const { by, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isTall = isUpright(scene);
  // True when no footwear is told: then the shoes stay on, none of them falls, and the hands are
  // free for a drink.
  const isShod = !/\b(?:shoes?|heels|boots|sneakers|trainers)\b/i.test(told);
  const isCoffee = /\b(?:coffee|tea|cup|mug)\b/i.test(told);
  const sips = Math.max(from(0.2, 0.3) * (1 - from(0.42, 0.52)), from(0.6, 0.68) * (1 - from(0.8, 0.88)));
  const cup: Point = [mix(64, 22, sips), mix(-268, -366, sips)];
  // Something to hold exists only while the shoes stay on. A given thing goes before the plain
  // cup, which needs a drink in the told words.
  const meal = isShod && (what?.thing ?? (isCoffee ? { name: 'cup' as const } : undefined));
  const [first, second] = [from(0.2, 0.32), from(0.42, 0.54)];
  const rests = from(0.62, 0.74);
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|weep\w*|sob\w*)\b/i.test(told);
  const sleeps = /\b(?:asleep|sleeps?|sleeping|dozes?|nods? off)\b/i.test(told);
  const shoe = named('shoe')!;
  const isBare = first > 0.6 && !isShod;
  const hip = -150;
  const reach = (i: number): Point => [118 + i * 44, -34];
  // Where the hands work: at the first foot, then at the second once the first shoe has landed.
  // Undefined as soon as resting has begun, and with shoes that stay on, so the hands go to the
  // cup or prop the body up.
  const busy = rests > 0.2 || isShod ? undefined : second > 0 || first >= 1 ? reach(1) : reach(0);
  const who = isBare ? as(one, { isBarefoot: true }) : one;
  const seen = who.draw({
    x: -40,
    y: hip,
    isAloft: true,
    hands: meal
      ? [undefined, cup]
      : busy
        ? [[busy[0] - 20, busy[1] - 10], busy]
        : [
            [-150, hip - 8],
            [24, hip - 30],
          ],
    pose: {
      isAloft: true,
      legs: postures.sit().legs,
      lean: mix(busy ? 36 : 4, sleeps ? 12 : -10, rests),
      nod: mix(12, sleeps ? 18 + 2 * Math.sin(clock * 1.4) : -10 + 2 * Math.sin(clock * 1.3), rests),
      gaze: 0.6,
      wept: cries ? clock * 0.8 : 0,
      face: cries
        ? 'crying'
        : rests > 0.4
          ? sleeps
            ? 'asleep'
            : 'tender'
          : Math.sin(clock * 2) > 0
            ? 'sorrow'
            : 'shut',
      miming: rests > 0.5 && !sleeps && !cries ? { lids: 'shut' } : undefined,
    },
  });
  // Moves a shoe from its foot to its place on the ground, with the sine lifting it on the way. In
  // the wide picture the first goes from x = 118 to 280; halfway it is at 199, and at 33 - 120 =
  // -87 in height.
  const fall = (part: number, x: number, turn: number, i: number) =>
    part <= 0.05 || isShod
      ? ''
      : place(propOf(shoe.thing!, 46), {
          x: mix(reach(i)[0], x, part),
          y: mix(10, 56 + i * 14, part) - 120 * Math.sin(part * Math.PI),
          turn: turn * part,
        });
  // A held drink follows the hand and tips with each sip. When the shoes are told as well, the cup
  // stands beside the figure instead, which is why it is painted before the figure there and after
  // it here.
  const coffee = meal
    ? place(propOf(meal, 84), { x: cup[0] + 16, y: cup[1] + 34, turn: -20 * sips }) +
      (isCoffee ? steam(clock, cup[0] + 12, cup[1] - 40, 0.7) : '')
    : isCoffee
      ? place(propOf({ name: 'cup' }, 74), { x: -196, y: hip + 30 }) + steam(clock, -196, hip - 50, 0.7)
      : '';
  // Each step is 84 high but only 74 below the last, so the next one covers its lower edge and no
  // gap shows. Shifted by 74 below, the uppermost edge comes to -224 + 74 = -150, which is the
  // height of the hip.
  const steps = times(
    6,
    i =>
      rect(-800, -150 + i * 74 - 74, 1600, 84, i % 2 ? '#8E9AB0' : '#9CA8BE') +
      rect(-800, -158 + i * 74 - 74 + 8, 1600, 13, '#D8E0EC', 4),
  );
  const isSofa = /\b(?:sofa|couch|armchair|home)\b/i.test(told) && !/\b(?:stairs?|steps)\b/i.test(told);
  const seat = isSofa
    ? rect(-300, -420, 560, 330, '#4E7A78', 46) +
      rect(-330, -170, 620, 190, '#5E8E8A', 30) +
      rect(-352, -300, 92, 320, '#3E6664', 36)
    : place(steps, { y: 74 });
  const light = from(0.1, 0.9);
  return near(
    scene,
    seat +
      (meal ? '' : coffee) +
      seen +
      (meal ? coffee : '') +
      fall(first, isTall ? 196 : 280, 20, 0) +
      fall(second, isTall ? 96 : 180, -8, 1) +
      (rests > 0.5 && !sleeps
        ? times(3, i => {
            const own = (clock * 0.5 + i / 3) % 1;
            return disc(60 + 90 * own, -590 - 60 * own - i * 8, 8 + 16 * own, '#FFFFFF', undefined, {
              opacity: 0.5 * (1 - own),
            });
          })
        : ''),
    { left: isTall ? -262 : -420, right: isTall ? 262 : 460, top: -620, low: 110 },
    { glow: shine(-300, -560, 760, '#FFD08A', 0.12 + 0.28 * light) },
  );
}
