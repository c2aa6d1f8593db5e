/*
 * Grows plants in two unlikely places: one that shoots up from a thing, a street or snow while the
 * days race by, and a last bare tree that turns green when somebody waters it. The words of the
 * beat choose the variants, and a few progress values then drive each picture, so growth, blossom
 * and the life around it stay in step. Both stack their layers from back to front, which hides the
 * foot of a stem in its vessel.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { whole } from '../canvas';
import { going, passerby } from '../kit';
import { scenery } from '../lands';
import { heaven } from '../lands/heavens';
import { type Land, ridge } from '../lands/kit';
import { landIn } from '../lands/setting';
import { bare } from '../selves/growth';
import { leaf, sunflower } from './sunflowers';

/** What grows where nobody would think of it, and who looks after it. */

/** Out of a boot, a piano or the street: day after day goes by. */
export function outgrowing(scene: Scene): Shown {
  const { what, from, time } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const isStreet = /\b(?:asphalt|pavement|concrete|street|road|sidewalk|crack|tarmac)\b/.test(told);
  // Whole words only, so "nice" doesn't bring ice.
  const isSnowy = /\b(?:snow|ice)\b/.test(told);
  const isTree = /\b(?:trees?|oak|willow|birch)\b/.test(told);
  // Hour and weather are fixed, because the passing of day and night is painted over the setting
  // afterwards.
  const where = scene.where && { ...scene.where, hour: 'day' as const, weather: undefined };
  // It has a sun of its own, which is in a hurry.
  const own: Land & { ground: string } = landIn(
    { ...scene, where, beat: { ...scene.beat, told: isSnowy ? 'moonless snow' : 'moonless' } },
    isStreet ? 'city' : 'field',
  );
  const { wide, high, now, isTall } = own;
  const foot = high * 0.84;
  const size = wide / 620;
  const vessel = what?.thing;
  // As tall as 0.42 of `high`, unless the thing would then be wider than 1.1 of `wide`; its
  // proportions are kept. With no thing it is 0.
  const tall = vessel ? Math.min(high * 0.42, (wide * 1.1 * what.tall) / what.wide) : 0;
  // A stem out of a vessel begins a little below its upper edge, at 0.86 of its height, and the
  // vessel is painted over it later. On a street or in snow no vessel is drawn, so the stem starts
  // at the ground.
  const rim = isStreet || isSnowy ? foot - 6 : foot - tall * 0.86;
  const grows = from(0.06, 0.7);
  const opens = from(0.56, 0.8);
  const up = high * (isTall ? 1.02 : 0.94) * grows;
  // Tied to growth, so a seedling hardly moves and the full plant swings by 18.
  const sway = 18 * Math.sin(now * 1.4) * grows;
  const top = [sway, rim - up] as const;
  // A day is over in a second, until it stands there.
  const days = Math.min(time, 0.72) * 4.2;
  // Darkest halfway through each count: at 1.5 days the cosine is -1 and this is 1, at 2 days it
  // is 0. The count stops at about 3.02, where it is 0 anyway, so switching it off makes no jump.
  const dark = Math.max(0, -Math.cos(days * 6.283)) * (time < 0.72 ? 1 : 0);
  const arc = (days % 1) * 6.283 - Math.PI / 2;
  const sun =
    time < 0.72
      ? ([
          Math.sin(arc + Math.PI / 2 - Math.PI) * -wide * 0.9,
          -high * 0.3 - Math.cos(arc + Math.PI / 2 - Math.PI) * high * 0.5,
        ] as const)
      : ([wide * 0.5, -high * 0.72] as const);
  // A tree gets 70 blobs of leaf around a point 0.84 up its height, and they swell only as `opens`
  // rises. Otherwise a stem bends towards the swaying top, and its leaves unfold from the bottom
  // up: the one at 0.28 starts when `grows` reaches 0.175, the one at 0.62 at about 0.39. Seven
  // petals, 51 degrees apart, close the circle almost exactly.
  const plant = isTree
    ? place(bare(up * 1.2, '#6A4630', grows, 0), { y: rim }) +
      many(70, 5, ({ between }) => {
        const a = between(0, 6.283);
        const r = between(0, 1) * up * 0.42;
        return disc(
          Math.cos(a) * r + sway,
          rim - up * 0.84 + Math.sin(a) * r * 0.7,
          34 * opens * between(0.7, 1.3),
          between(0, 1) > 0.5 ? '#6ABF5A' : '#4E9E4E',
        );
      })
    : line(`M0 ${rim}Q${-sway} ${rim - up * 0.5} ${top[0]} ${top[1]}`, '#4E9A48', 17 * size + 5) +
      [0.28, 0.46, 0.62]
        .map((part, i) =>
          place(leaf(Math.min(1, Math.max(0, grows * 1.6 - part)) * 1.2 * size, i % 2 === 1), {
            x: sway * part,
            y: rim - up * part,
          }),
        )
        .join('') +
      place(
        /\bsunflowers?\b/.test(told)
          ? sunflower(mix(30, 150, opens) * size, mix(0.3, 1, opens), 0, opens > 0.8 ? 'glad' : undefined)
          : times(7, i =>
              place(fill('M0 0Q-34 -50 0 -92Q34 -50 0 0Z', i % 2 ? '#F2587A' : '#FF7A98'), {
                turn: i * 51,
                scale: mix(0.2, 1.2, opens),
              }),
            ) + disc(0, 0, 30, '#FFD34A'),
        { x: top[0], y: top[1], turn: 6 * Math.sin(now * 1.4) },
      );
  const walkers = isStreet
    ? times(4, i => {
        // A remainder keeps the sign of its left side, so it is shifted and taken again to land
        // between 0 and three times `wide`. With a `wide` of 500, -200 becomes 1300 and then 550.
        // Odd walkers go right and even ones left, and each comes back in at the other side.
        const x = ((((i * 0.7 * wide + now * (i % 2 ? 300 : -260)) % (wide * 3)) + wide * 3) % (wide * 3)) - wide * 1.5;
        return going(
          passerby(i),
          { x, y: high * 0.7, scale: (high * 0.92) / 520, flip: i % 2 === 0 },
          now * 280 + i * 70,
          false,
          { face: 'glad', nod: 8 },
        ).drawing;
      })
    : '';
  // The night lies over the setting only; sun, plant and walkers come later and keep their
  // colours. The bees wait until the blossom is mostly open.
  return {
    ...whole(
      scenery(own) +
        rect(-1700, -1700, 3400, 3400, '#0E1844', 0, { opacity: 0.6 * dark }) +
        shine(sun[0], sun[1], 330, '#FFF2B0', 0.6 * (1 - dark)) +
        disc(sun[0], sun[1], 62, '#FFF3B0', undefined, { opacity: 1 - dark }) +
        (isStreet
          ? rect(-1700, high * 0.6, 3400, 1400, '#6A6C7E') +
            walkers +
            rect(-1700, foot - 40, 3400, 1400, '#5A5C6E') +
            line(
              `M-260 ${foot + 10}L-120 ${foot - 8}L-40 ${foot + 12}L40 ${foot - 10}L150 ${foot + 14}L300 ${foot}`,
              '#2E3040',
              13,
            ) +
            line(`M0 ${foot}L-60 ${foot + 70}M30 ${foot}L110 ${foot + 80}`, '#2E3040', 9)
          : disc(0, foot + 6, wide * 0.42, '#1E3A2A', 26, { opacity: 0.3 })) +
        plant +
        (vessel && !isStreet && !isSnowy ? place(propOf(vessel, tall), { y: foot }) : '') +
        (opens > 0.7
          ? times(2, i =>
              place(
                disc(0, 0, 17, '#FFC62E', 12) +
                  line('M-5 -11v22M6 -11v22', '#2A2024', 5) +
                  disc(-4, -16, 13, '#FFFFFF', 8, { opacity: 0.8 }),
                {
                  x: top[0] + 150 * Math.cos(now * 2 + i * 3),
                  y: top[1] + 70 * Math.sin(now * 3 + i * 2),
                  flip: i > 0,
                },
              ),
            )
          : ''),
      time,
      0.06,
    ),
    isLit: true,
  };
}

/** Of all the trees there is one left, and somebody gives it what is in their cup. */
export function lasttree(scene: Scene): Shown {
  const { by, from, time } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const where = scene.where && { ...scene.where, hour: 'dusk' as const, weather: undefined };
  const own = landIn({ ...scene, where }, 'desert');
  const { wide, high, low, now, isTall } = own;
  const one = by[0]!;
  const size = (high * (isTall ? 1.04 : 1.16)) / 520;
  const foot = high * 0.86;
  const [x, tx] = [-wide * 0.5, wide * 0.34];
  // Tilts by 0.28, holds, and is upright again by 0.68. The green starts at 0.4, so the water
  // comes before its effect.
  const tips = from(0.14, 0.28) * (1 - from(0.6, 0.68));
  const greens = from(0.4, 0.86);
  // Hand, vessel and falling drops all start from this point, so moving it moves them together.
  const cup = [x + 150 * size * Math.min(1, one.high + 0.2), foot - one.tall * size * 0.62] as const;
  const isCup = !/\b(?:bottle|flask|canteen)\b/.test(told);
  const vessel = isCup
    ? fill('M-34 -40H34Q32 6 12 12H-12Q-32 6 -34 -40Z', '#F4F0FA') +
      line('M34 -32Q58 -28 40 -2', '#F4F0FA', 9) +
      line('M-30 -24H30', '#E8486A', 7)
    : fill('M-20 -70H20V-50Q34 -40 32 -20V30H-32V-20Q-34 -40 -20 -50Z', '#5AA8D8', { opacity: 0.9 });
  const tree = high * (isTall ? 1.5 : 1.3);
  const drops =
    tips > 0.4
      ? times(9, i => {
          // Nine drops spread evenly over one fall. Sideways they move steadily but downwards with
          // the square, so halfway across a drop has fallen only a quarter of the way, which bends
          // the stream like real water.
          const fall = (now * 1.4 + i / 9) % 1;
          return disc(mix(cup[0] + 50, tx - 40, fall), mix(cup[1] + 10, foot - 10, fall ** 2), 9, '#7AD0F4', 14);
        })
      : '';
  return {
    ...whole(
      heaven(own) +
        ridge(own, low, high * 0.12, 4, '#8A4A5E') +
        rect(-1700, low + 20, 3400, 1600, beam(['#C87A54', '#8A4A3E', '#5A2E30'], 0, low, 0, high)) +
        times(9, i =>
          fill(`M${-wide * 1.1 + i * wide * 0.26} ${low + 60 + (i % 3) * 40}l-9 -44h22l-4 44Z`, '#5A3030'),
        ) +
        many(26, 4, ({ between }) =>
          line(
            `M${between(-1.1, 1) * wide} ${between(0.3, 1.02) * high}l${between(40, 120)} ${between(-16, 16)}l${between(20, 70)} ${between(-26, 26)}`,
            '#4A2428',
            5,
            { opacity: 0.6 },
          ),
        ) +
        disc(tx, foot + 8, 90 + 260 * greens, '#6AA84E', 14 + 30 * greens, { opacity: Math.min(1, greens * 2) }) +
        place(bare(tree, '#5E3C2E', 1, 0.02 * Math.sin(now)), { x: tx, y: foot }) +
        many(60, 8, ({ between }, i) => {
          // Later leaves start later: the first is full when `greens` is about 0.56, while the
          // last only starts at about 0.44 and is full just before 1. The factor 1.8 is the 0.8 of
          // delay plus the 1 each leaf needs; a smaller one would leave the last leaves
          // unfinished.
          const part = Math.min(1, Math.max(0, greens * 1.8 - (i / 60) * 0.8));
          const [a, r] = [between(0, 6.283), between(0.1, 1) * tree * 0.4];
          // The first six are there from the start at 0.7 of full size, so the tree is seen to be
          // alive before it is watered. The others are left out until their turn comes.
          return part <= 0 && i > 5
            ? ''
            : place(
                fill(
                  'M0 -16Q13 -4 0 17Q-13 -4 0 -16Z',
                  i % 9 === 0 && greens > 0.7 ? '#FFB0C8' : i % 2 ? '#6ABF5A' : '#8AD46A',
                ),
                {
                  x: tx + Math.cos(a) * r,
                  y: foot - tree * 0.62 + Math.sin(a) * r * 0.7,
                  turn: i * 47 + 8 * Math.sin(now * 2 + i),
                  scale: 2 * Math.max(part, i < 6 ? 0.7 : 0),
                },
              );
        }) +
        drops +
        one.draw({
          x,
          y: foot + 20,
          scale: size,
          hands: one.isPerson
            ? [[cup[0] - 20, cup[1]], time > 0.7 ? [x + 30, foot - one.tall * size * 0.6] : undefined]
            : undefined,
          pose: {
            gaze: 0.85,
            nod: 7 - 14 * from(0.66, 0.8),
            lean: 8 * tips,
            face: greens > 0.7 ? 'moved' : 'tender',
            wind: 0.2,
            wave: now,
          },
        }) +
        place(vessel, { x: cup[0] + 14, y: cup[1], turn: 74 * tips, scale: 0.9 * size }),
      time,
      0.07,
    ),
    isLit: true,
  };
}
