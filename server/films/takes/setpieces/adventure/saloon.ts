/*
 * Plays a stranger's entrance into a saloon as a row of phases: coming in, silence, the walk to
 * the front, the drink pushed over and the drink taken. Each phase is a number taken from the
 * scene's progress, and poses, positions and layers are worked out from these numbers alone or
 * together with the clock. The silence freezes the guests, ends the music and drops a card. As the
 * stranger comes from behind the doors to the front, the place in the painting order changes too,
 * so the thresholds on walks and served must match wherever they are repeated.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { flare, framedAs, frameOf, haze, standing } from './frame';
import { tumbleweed } from './standoff';

/** Two small doors swing; and then one only hears the flies. */

const WOOD = ['#8A5434', '#6A3C28', '#4A2A22'] as const;

/** One of two wings: they go on swinging behind whoever came in. */
const wing = (side: number, open: number, high: number) =>
  `<g transform="translate(${side * -high * 0.32} 0) scale(${(side * Math.max(0.16, Math.cos(open))).toFixed(3)} 1)">${
    rect(0, -high * 0.74, high * 0.31, high * 0.5, '#B8743E', 8) +
    times(5, i => rect(high * 0.04, -high * (0.69 - i * 0.09), high * 0.23, high * 0.05, '#8A5230', 4))
  }</g>`;

/**
 * As many bottles as fit at 34 each, standing on the board at y: a width of 460 gives 13. The four
 * colours repeat along the shelf.
 */
const bottles = (x: number, y: number, wide: number) =>
  rect(x - wide / 2, y, wide, 14, '#4A2A22') +
  times(Math.floor(wide / 34), i =>
    place(
      fill(
        'M-10 0V-42Q-10 -54 -4 -58V-76H4V-58Q10 -54 10 -42V0Z',
        ['#5E9A6A', '#B8743E', '#C8484A', '#5E86A8'][i % 4]!,
      ) + rect(-10, -32, 20, 16, '#F4E4C0'),
      { x: x - wide / 2 + 20 + i * 34, y },
    ),
  );

/** He walks in, and everybody stops what they did; and waits for what he orders. */
export function saloon(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0] ?? extra('a cowboy');
  const orders = /\b(?:orders?|ordering|asks?|asking|milk|drinks?|drinking)\b/i.test(told);
  // Silence falls while the entrance is still going on; the phases after it follow one another
  // with short pauses between. Moving one of them means checking the next, as the drink has to be
  // served before it is lifted.
  const [enters, hush, walks, served, drinks] = [
    from(0.08, 0.3),
    from(0.2, 0.27),
    from(0.34, 0.58),
    from(0.6, 0.72),
    from(0.78, 0.88),
  ];
  const wall = high * 0.26;
  const doorHigh = high * (isTall ? 0.96 : 1.06);
  const still = 1 - hush;
  const late = Math.max(0, now - 1.9);
  // The doors open to 1.3 and stay there until now reaches 1.9, then swing out. Two units later
  // the decay leaves about 0.17 of it, so at most 0.21. The absolute value keeps the angle from
  // going negative.
  const swings = 1.3 * from(0.08, 0.17) * Math.exp(-late * 0.9) * Math.abs(Math.cos(late * 4.4));
  const size = high * (isTall ? 0.74 : 0.86);
  // Above a hush of 0.4 everything that depends on the clock is swapped for a fixed pose, which
  // makes the whole room stop at once. Before that, nth shifts the movements so that the guests
  // don't nod in step; afterwards it decides who looks surprised and who shocked.
  const guest = (who: Player, x: number, y: number, tall: number, flip: boolean, nth: number, sits = false) =>
    standing(who, tall, {
      x,
      y,
      flip,
      isAloft: sits,
      pose: {
        gaze: hush > 0.4 ? 0.95 : 0.2 + 0.6 * Math.sin(now * 2 + nth),
        face: hush > 0.4 ? (nth % 2 ? 'surprise' : 'shocked') : 'laugh',
        arms:
          hush > 0.4
            ? [
                [26, 70],
                [-20, 30],
              ]
            : [
                [40 + 16 * Math.sin(now * 7 + nth), 96 + 22 * Math.sin(now * 7 + nth)],
                [-26, 40 + 20 * Math.sin(now * 5 + nth)],
              ],
        nod: hush > 0.4 ? 0 : 4 * Math.sin(now * 5 + nth),
        ...(sits && {
          legs: [
            [84, 0],
            [76, -6],
          ],
        }),
      },
    }).drawing;
  const bar = { x: wide * (isTall ? 0.66 : 0.58), y: high * 0.46 };
  // The walk forward is made of two changes that belong together: the feet go lower and the figure
  // grows. Changing only one would make the hero float or shrink into the floor.
  const foot = mix(wall + 30, high * 0.84, walks);
  const tall = mix(high * 0.78, high * (isTall ? 1.08 : 1.2), walks);
  const x = mix(0, orders ? -wide * (isTall ? 0.16 : 0.06) : -wide * 0.02, walks);
  // Legs move during the entrance and during the walk. In between and afterwards this is 0, which
  // leaves the fixed offsets of a standing pose.
  const steps = enters < 1 || (walks > 0 && walks < 1) ? Math.sin(now * 7) : 0;
  const glassAt = [mix(bar.x - 40, x + tall * 0.25, served), bar.y - 6] as const;
  const mouth = [x + tall * 0.075, foot - tall * 0.83] as const;
  // Hand and glass both follow this point once served passes 0.7, from just above the bar to the
  // mouth as drinks goes from 0 to 1. That is why the glass can't slip out of the hand.
  const grip = [mix(glassAt[0], mouth[0] + 26, drinks), mix(glassAt[1] - 34, mouth[1] + 6, drinks)] as const;
  const hero = standing(one, tall, {
    x,
    y: foot,
    opacity: Math.min(1, enters * 5),
    hands: orders && served > 0.7 ? [grip, undefined] : undefined,
    pose: {
      gaze: orders && walks > 0.8 ? 0.8 : 0.2,
      face: drinks > 0.9 ? 'smirk' : drinks > 0.3 ? 'shut' : 'stern',
      nod: drinks > 0.3 && drinks < 0.95 ? -12 : 2,
      legs: [
        [26 * steps + 7, 3],
        [-26 * steps - 7, -3 - 16 * Math.abs(steps)],
      ],
      arms: [
        [42, -36],
        [-42, 36],
      ],
      wave: now,
    },
  });
  // What the scene names comes first, then milk if the text mentions it, and otherwise whisky. It
  // is built in any case but painted only when somebody orders.
  const drink = place(propOf(what?.thing ?? { name: /\bmilk\b/i.test(told) ? 'milk' : 'whisky' }, tall * 0.13), {
    x: served > 0.7 ? grip[0] + 4 : glassAt[0],
    y: served > 0.7 ? grip[1] + tall * 0.06 : glassAt[1],
    turn: drinks > 0.2 && drinks < 0.95 ? -34 : 0,
  });
  const counter =
    rect(bar.x - wide * 0.3, bar.y, wide * 1.4, 34, '#C88A4E', 8) +
    rect(bar.x - wide * 0.27, bar.y + 34, wide * 1.4, high, beam([WOOD[0], WOOD[2]], 0, bar.y, 0, high)) +
    times(4, i => rect(bar.x - wide * 0.22 + i * wide * 0.26, bar.y + 70, wide * 0.2, high * 0.4, WOOD[1], 8));
  const tableX = -wide * (isTall ? 0.66 : 0.6);
  // The fourth card lies with the others as long as hush is 0. The silence lifts it to 120 above
  // the table, and from 0.27 to 0.36 it drops back while turning by 200 degrees.
  const cards = times(4, i =>
    place(rect(-11, -16, 22, 32, '#FFFBF0', 3) + disc(0, 0, 5, i % 2 ? '#D8343A' : '#2A2430'), {
      x: tableX + (i - 1.5) * 44,
      // Out of somebody's hand.
      y: high * 0.6 - 8 - (i === 3 ? 120 * (1 - from(0.27, 0.36)) * hush : 0),
      turn: i * 30 + (i === 3 ? 200 * from(0.27, 0.36) : 0),
    }),
  );
  // The notes shrink with the silence and are left out altogether once still is down to 0.1.
  const notes = times(still > 0.1 ? 5 : 0, i => {
    const own = (now * 0.6 + i / 5) % 1;
    return place(disc(0, 0, 11, '#FFE9B0', 8) + line('M10 -2V-40L24 -32', '#FFE9B0', 5), {
      x: -wide * 0.56 + 60 * Math.sin(own * 6 + i),
      y: wall - high * 0.4 - own * high * 0.4,
      scale: 1.2 * still,
    });
  });
  const lamp = 5 * Math.sin(now * 1.6);
  // The hero is joined in one of two places, split at a walk of 0.08: before the swinging doors at
  // first, so that they cover him, and after the counter later on. The counter moves along with
  // that choice but always comes after the barman, whose legs it hides. A glass on its way is
  // painted before the hero, and one in his hand after him.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([WOOD[2], WOOD[0]], 0, -high, 0, wall)) +
    times(16, i => line(`M${-wide * 1.2 + i * wide * 0.16} ${-high * 1.2}V${wall}`, WOOD[2], 5, { opacity: 0.5 })) +
    // Outside it is noon.
    rect(
      -doorHigh * 0.33,
      wall - doorHigh,
      doorHigh * 0.66,
      doorHigh,
      beam(['#FFF2C8', '#FFC878', '#E89A5A'], 0, wall - doorHigh, 0, wall),
    ) +
    fill(
      `M${-doorHigh * 0.33} ${wall - 60}h40v-70h60v40h40v30h${doorHigh * 0.66 - 140}V${wall}H${-doorHigh * 0.33}Z`,
      '#D8845A',
    ) +
    (enters > 0.95 ? tumbleweed(mix(-90, 110, (now * 0.4) % 1), wall - 22, 26, now * 260) : '') +
    rect(-doorHigh * 0.37, wall - doorHigh - 20, doorHigh * 0.74, 26, WOOD[2]) +
    rect(-doorHigh * 0.37, wall - doorHigh, 22, doorHigh, WOOD[2]) +
    rect(doorHigh * 0.34, wall - doorHigh, 22, doorHigh, WOOD[2]) +
    bottles(wide * 0.78, wall - high * 0.5, wide * 0.46) +
    bottles(wide * 0.78, wall - high * 0.26, wide * 0.46) +
    rect(-wide * 1.3, wall, wide * 2.6, high * 1.4, beam(['#B87A4A', '#6A3E2A'], 0, wall, 0, high)) +
    times(13, i =>
      line(`M${(i - 6) * wide * 0.16} ${wall}L${(i - 6) * wide * 0.42} ${high * 1.3}`, WOOD[2], 5, { opacity: 0.4 }),
    ) +
    fill(
      `M${-doorHigh * 0.33} ${wall}H${doorHigh * 0.33}L${doorHigh * 0.62} ${high * 1.2}H${-doorHigh * 0.62}Z`,
      '#FFE2A0',
      { opacity: 0.3 },
    ) +
    // Somebody plays the piano, until now.
    place(propOf({ name: 'piano' }, high * 0.5), { x: -wide * 0.72, y: wall + 30 }) +
    guest(extra('a pianist in a waistcoat'), -wide * 0.5, wall + 46, size * 0.94, hush < 0.4, 1) +
    notes +
    (walks < 0.08 ? hero.drawing : '') +
    [1, -1].map(side => place(wing(side, swings, doorHigh), { y: wall })).join('') +
    guest(extra('an old barman with a moustache'), bar.x + wide * 0.08, bar.y + size * 0.42, size, true, 2) +
    (walks >= 0.08 ? '' : counter) +
    guest(extra('a gambler with a hat'), tableX + wide * 0.02, high * 0.94, size * 1.06, false, 3) +
    disc(tableX, high * 0.62, wide * 0.32, WOOD[1], high * 0.07) +
    disc(tableX, high * 0.6, wide * 0.32, '#3E7A58', high * 0.066) +
    cards +
    rect(tableX - 16, high * 0.66, 32, high, WOOD[2]) +
    (walks >= 0.08 ? counter + (orders && served > 0 && served <= 0.7 ? drink : '') + hero.drawing : '') +
    (orders && served > 0.7 ? drink : '') +
    line(`M0 ${-high * 1.3}L${lamp * 3} ${-high * 0.84}`, '#2A1A18', 7) +
    fill(`M${lamp * 3 - 70} ${-high * 0.78}Q${lamp * 3} ${-high * 0.94} ${lamp * 3 + 70} ${-high * 0.78}Z`, '#3A2A2E');
  // The camera follows x, so it drifts sideways with the hero as he walks.
  return framedAs(frame, drawing, {
    push: 0.14,
    at: [x, high * 0.1],
    glow:
      flare(0, wall - doorHigh * 0.5, high * 0.9, '#FFE0A0', 0.34) +
      flare(lamp * 3, -high * 0.76, 260, '#FFD890', 0.6) +
      haze(0, high * 0.5, wide * 0.7, high * 0.3, '#FFE8C0', 0.12),
  });
}
