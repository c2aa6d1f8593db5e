/*
 * Draws things while they burn, melt, freeze, grow, change size or float. Two clocks run through
 * it: the share of the change that is done, which sets sizes and edges, and the running seconds,
 * which make flames, drops and swaying move on. The drawing is then handed over together with how
 * much room the view needs around it. Growth goes over to plain resizing for shrinking and for
 * whatever is not a plant. Heights are negative above the ground, so an edge that climbs gets
 * smaller.
 */
import { group } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, many, mix, place, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { lookedAt, subjectOf } from './table';

/** What becomes of things: they burn, melt, freeze, grow and float. */

const PAPER =
  /^(?:letter|logbook|tome|closedbook|chart|photoprint|newspaper|money|envelope|ticket|wanted|passport|painting|flat-.*(?:notebook|ledger|notepad).*|blueprint|cards|flag)$/;

/** Paper curls up from one corner, and everything else stands in its flames. */
export function burning(scene: Scene): Shown {
  // The scene must have a subject; its absence is not handled here or in the other changes that
  // ask for one.
  const one = subjectOf(scene)!;
  const { time, seconds, from } = scene;
  const now = time * seconds;
  const [wide, tall] = [one.wide, one.tall];
  const size = Math.max(wide, tall);
  if (PAPER.test(one.name)) {
    // The edge goes to 1.12 of the height because its waves reach 0.05 back down; ending at the
    // top itself would leave scraps of paper.
    const part = from(0.05, 1);
    // The edge of the fire climbs over it.
    const edge = mix(0, -tall * 1.12, part);
    const crest = times(
      9,
      i => `L${-wide / 2 + (i * wide) / 8} ${(edge + tall * 0.05 * Math.sin(i * 2.1 + now * 3)).toFixed(1)}`,
    );
    // What is above the edge stays. The clip walks the wave from right to left, so it counts 8 -
    // i: its first point, at the right end, has the same height as the last point of the crest. If
    // the two formulas differ, the burnt line comes away from the paper.
    const left = group(
      {
        clip: `M${-wide} ${-tall * 1.4}H${wide}V${edge}${times(9, i => `L${wide / 2 - (i * wide) / 8} ${(edge + tall * 0.05 * Math.sin((8 - i) * 2.1 + now * 3)).toFixed(1)}`)}L${-wide} ${edge}Z`,
      },
      one.draw({ isAloft: true }),
    );
    return lookedAt(
      scene,
      one,
      left +
        line(`M${-wide / 2} ${edge}${crest}`, '#1C1012', tall * 0.07) +
        line(`M${-wide / 2} ${edge + tall * 0.02}${crest}`, '#FF7A2E', tall * 0.03) +
        times(5, i =>
          place(flame(now + i * 0.23), {
            x: -wide * 0.4 + i * wide * 0.2,
            y: edge + tall * 0.1,
            scale: (tall / 560) * (0.8 + 0.4 * Math.sin(i * 2.3 + now * 5)),
          }),
        ) +
        many(14, 5, ({ between }) => {
          // A flake glows for the first 0.4 of its rise and is dark ash after that, fading all the
          // way.
          const own = (now * 0.6 + between(0, 1)) % 1;
          return fill('M0 0l7 -4l4 7Z', own < 0.4 ? '#FF9A3A' : '#2A2024', {
            opacity: 1 - own,
            transform: `translate(${between(-0.5, 0.5) * wide + 20 * Math.sin(own * 9)} ${edge - own * tall * 1.1}) rotate(${own * 300}) scale(${(tall / 160).toFixed(2)})`,
          });
        }),
      {
        high: 1.6,
        wide: 2,
        push: 0.08,
        glow: shine(0, edge, size * 0.9 * (0.9 + 0.1 * Math.sin(now * 11)), '#FF8A2E', 0.7 * (1 - from(0.85, 1))),
      },
    );
  }
  // The fire is at its full size by 0.6 of the time and burns on from there.
  const part = from(0, 0.6);
  // Broad things get more flames, within 4 and 9: as wide as tall gives 5, three times as wide
  // would give 15 and is held at 9.
  const tongues = Math.max(4, Math.min(9, Math.round((wide / tall) * 5)));
  const fires = times(tongues, i => {
    const at = (i + 0.5) / tongues - 0.5;
    return place(flame(now * 0.9 + i * 0.37), {
      x: at * wide * 0.9,
      y: -tall * (0.02 + 0.42 * (((i * 5) % 3) / 3)) * part,
      scale: (tall / 330) * part * (0.62 + 0.3 * Math.sin(i * 2.4 + now * 4)),
    });
  });
  return lookedAt(
    scene,
    one,
    one.draw({ as: { isAged: part > 0.4 } }) +
      fires +
      many(9, 6, ({ between }, i) => {
        // Nine puffs are spaced evenly over one round of 2.5 seconds; each widens and thins out as
        // it rises, so the jump back to the start is not seen.
        const own = (now * 0.4 + i / 9) % 1;
        return disc(
          between(-0.25, 0.25) * wide + own * size * 0.3,
          -tall * 0.9 - own * tall * 0.9,
          size * (0.06 + 0.13 * own),
          '#3E3A46',
          undefined,
          { opacity: 0.5 * part * (1 - own) },
        );
      }) +
      many(18, 5, ({ between }) => {
        const own = (now * 0.9 + between(0, 1)) % 1;
        return disc(
          between(-0.5, 0.5) * wide + 30 * own,
          -tall * (0.3 + own * 1.2),
          size * 0.009,
          '#FFC45A',
          undefined,
          { opacity: part * (1 - own) },
        );
      }),
    {
      high: 1.65,
      wide: 1.7,
      push: 0.08,
      glow: shine(0, -tall * 0.4, size * (0.95 + 0.05 * Math.sin(now * 10)), '#FF8A2E', 0.75 * part),
    },
  );
}

/** Lower and broader, until there is a puddle. */
export function melting(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const part = scene.from(0.08, 0.95);
  const wide = one.wide;
  // The scaling is about the ground point, so the thing sinks into its puddle instead of shrinking
  // towards its middle. The height stops at 0.03, which leaves a thin layer, while the width grows
  // to 1.22.
  return lookedAt(
    scene,
    one,
    disc(0, 4, wide * (0.28 + 0.46 * part), '#8EC8E4', wide * 0.085 * part + 2) +
      disc(-wide * 0.1, 1, wide * 0.22 * part, '#D8F2FF', wide * 0.02 * part, { opacity: 0.8 }) +
      `<g transform="scale(${(1 + 0.22 * part).toFixed(3)} ${Math.max(0.03, 1 - part).toFixed(3)})">${one.draw({ isAloft: true })}</g>` +
      times(6, i => {
        const own = (scene.time * scene.seconds * 0.9 + i / 6) % 1;
        // Drops start from the top as it is now, which sinks with the melting, and are hidden once
        // 0.93 of it is gone.
        return disc(
          (i - 2.5) * wide * 0.13,
          -one.tall * (1 - part) * (1 - own),
          one.tall * 0.018,
          '#BCE6FA',
          one.tall * 0.028,
          { opacity: part < 0.93 ? 0.9 : 0 },
        );
      }),
    { high: 1.2, wide: 1.8, push: 0.06 },
  );
}

/** Frost grows over it from below, and then it is white. */
export function freezing(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { from, time, seconds } = scene;
  const part = from(0.08, 0.9);
  const [wide, tall] = [one.wide, one.tall];
  // It ends at 1.08 of the height, so that even the teeth that point down, 0.05 deep, are past the
  // top and the whole is ice.
  const edge = mix(0, -tall * 1.08, part);
  const ice = one.draw({ isAloft: true, as: { material: 'ice' } });
  // The ice is the same thing drawn a second time in another material and laid over the first, cut
  // off above the jagged edge. Both must have the same place and size, or the outline would
  // double.
  return lookedAt(
    scene,
    one,
    one.draw() +
      group(
        {
          clip: `M${-wide} 40V${edge}${times(11, i => `L${-wide / 2 + (i * wide) / 10} ${(edge + (i % 2 ? -1 : 1) * tall * 0.05).toFixed(1)}`)}L${wide} ${edge}V40Z`,
        },
        ice,
      ) +
      crystals(0, edge, wide * 0.5, part, time * seconds),
    { high: 1.3, wide: 1.5, push: 0.14, glow: shine(0, edge, wide * 0.6, '#BFE8FF', 0.5) },
  );
}

const flake = (size: number) =>
  times(6, i =>
    place(
      line(
        `M0 0V${-size}M0 ${-size * 0.5}L${size * 0.22} ${-size * 0.74}M0 ${-size * 0.5}L${-size * 0.22} ${-size * 0.74}`,
        '#F0FBFF',
        size * 0.07,
      ),
      { turn: i * 60 },
    ),
  );
/** Flowers of frost that open where the cold has got. */
export const crystals = (x: number, y: number, wide: number, part: number, now: number) =>
  many(9, 8, ({ between }, i) => {
    // Each flower waits its turn: with a delay of 0.3 it starts at a part of 0.2 and is full at
    // about 0.87. The longest delay is 0.5, so all are open when the part is 1.
    const own = Math.min(1, Math.max(0, part * 1.5 - between(0, 0.5)));
    return own <= 0
      ? ''
      : place(flake(wide * between(0.1, 0.24) * own), {
          x: x + between(-1, 1) * wide,
          y: y + between(-0.1, 0.7) * wide,
          turn: i * 17 + now,
        });
  });

/** Up out of the ground: the stem first, then it opens. */
export function growing(scene: Scene): Shown {
  const one = subjectOf(scene)!;
  const { beat, from, time, seconds } = scene;
  const told = beat.told ?? '';
  // Words of shrinking are looked for before the kind of thing, so a plant can shrink too.
  if (/\b(?:shrink\w*|smaller|tiny)\b/.test(told)) return resized(scene, 1, 0.22);
  const isPlant =
    /^(?:daisy|rose|tulip|sunflower|poppy|lily|lavender|oak|fir|sprout|mushroom|bush|wheatear|blossomtree|appletree|willow|orchid|hibiscus|lotus|cactus|beanstalk|vine|dandelion|palm|autumntree|pumpkin|bamboo\w*|flat-.*)$/.test(
      one.name,
    );
  if (!isPlant) return resized(scene, 0.3, 1);
  const part = from(0.06, 0.86);
  // The light belongs to the second half of the growth: it starts at a part of 0.45, is strongest
  // near 0.73 and is gone again at 1.
  const bloom = Math.max(0, (part - 0.45) / 0.55);
  // A young stem sways by up to 7.4 degrees, a grown one by 2.4.
  const sway = (2.4 + 5 * (1 - part)) * Math.sin(time * seconds * 1.7);
  const edge = -one.tall * part;
  // The width lags behind the height, which makes the stem come first: at a part of 0.5 it has
  // half its height but 0.43 of its width. The mound of earth or snow is up after a sixth of the
  // growth.
  return lookedAt(
    scene,
    one,
    fill(
      `M${-one.wide * 0.4} 6Q0 ${-one.tall * 0.07 * Math.min(1, part * 6)} ${one.wide * 0.4} 6Z`,
      /\bsnow/.test(`${told} ${scene.setting}`) ? '#F4F9FF' : '#5E4230',
    ) +
      place(
        `<g transform="scale(${(0.12 + 0.88 * part ** 1.5).toFixed(3)} ${Math.max(0.02, part).toFixed(3)})">${one.draw({ isAloft: true })}</g>`,
        { turn: sway },
      ),
    {
      high: 1.4,
      wide: 2,
      push: 0.14,
      glow: shine(0, edge, one.tall * 0.6 * bloom, '#FFE9A8', 0.35 * Math.sin(bloom * Math.PI)),
    },
  );
}

function resized(scene: Scene, start: number, end: number): Shown {
  const one = subjectOf(scene)!;
  const part = scene.from(0.1, 0.85);
  const scale = mix(start, end, part);
  // It trembles only while its size is changing, and stands still before and after.
  const shake = part > 0 && part < 1 ? one.wide * 0.008 * Math.sin(scene.time * scene.seconds * 60) : 0;
  return lookedAt(scene, one, one.draw({ x: shake, scale, pose: { face: 'surprise' } }), {
    high: 1.2,
    wide: 1.8,
    push: 0,
  });
}

/** As if it weighed nothing. */
export function floating(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  // The targets float when nobody acts. One of the two lists must have somebody in it, as the
  // sizes and the view are taken from them.
  const all = (by.length ? by : to).slice(0, 6);
  const now = time * seconds;
  const up = from(0, 0.45);
  const size = Math.max(...all.map(one => Math.max(one.tall, one.wide)));
  const gap = size * 1.1;
  const drawing = all
    .map((one, i) => {
      // Neighbours rise to three different heights, 0.55, 0.89 and 1.23 of the largest size, and
      // bob out of step.
      const y = -up * size * (0.55 + 0.34 * (i % 3)) + size * 0.05 * Math.sin(now * 1.6 + i * 1.3);
      const x = (i - (all.length - 1) / 2) * gap;
      // The shadow stays on the ground and narrows by 0.4 as its owner rises, which is what shows
      // the height.
      return (
        disc(x, 2, one.wide * 0.3 * (1 - up * 0.4), '#14102A', one.wide * 0.04, { opacity: 0.32 }) +
        one.draw({
          x,
          y,
          isAloft: true,
          turn: 6 * Math.sin(now * 1.1 + i),
          pose: {
            isAloft: up > 0.1,
            face: 'surprise',
            arms: [
              [70, 84],
              [-70, -84],
            ],
            legs: [
              [12, -14],
              [-8, -34],
            ],
            wind: 0.2,
          },
        })
      );
    })
    .join('');
  // The view is measured on a copy of the first player that has the size of the whole group.
  return lookedAt(scene, { ...all[0]!, tall: size * 1.9, wide: gap * all.length }, drawing, {
    high: 1.05,
    wide: 1.3,
    fill: 0.86,
  });
}
