/*
 * Draws what befalls people, things and places: each effect takes a Scene and gives back a Shown,
 * whose `drawing` is SVG text, often with a camera `view` or a layer `over` it. An effect picks
 * its players from the scene, scales them with `roomFor`, and turns the scene's time into progress
 * values through `from(start, end)`. Nothing is remembered between calls, so a picture follows
 * from its scene alone. The table `forces` at the end ties deeds to effects, and its `when` tests
 * vouch for what the effects assume, such as a subject being there. Ground level is y 0, and up is
 * negative.
 */
import { group } from '../../../../assets/src/lib/svg';
import { table } from '../../../kit/table';
import { groundOf } from '../grounds';
import { dark, disc, fill, flame, line, many, mix, type Point, place, rect, shine, sway, times, under } from '../kit';
import { faded, type Player, type Scene, type Shown } from '../stage';
import { explosion, smoke, waves } from '../ways';
import type { Deeds } from '.';
import { splash } from './hiding';
import { isOnFoot, stepping } from './moving';

/** What happens to people, things and places without anybody's hands: change, fire, magic, storm and light. */

const subject = ({ by, to, what }: Scene) => to[0] ?? by[0] ?? what;
/** Smaller, if it would not fit into the picture. */
const roomFor = (one: Player, wide = 1000, tall = 680) => Math.min(1, wide / one.wide, tall / one.tall);
/**
 * Frames one player. Width counts for 0.7 of its value, and the zoom fills about 430 units but
 * stays between 1 and 2.6. A player 200 tall and 100 wide gives size 200, zoom 2.15 and a centre
 * at y -110; from size 430 on, the zoom is 1 and the centre rests at -300.
 */
const nearBy = (one: Player) => {
  // Measured after fitting, so callers must draw with a similar scale for the frame to match.
  const size = Math.max(one.tall, one.wide * 0.7) * roomFor(one);
  const zoom = Math.min(2.6, Math.max(1, 430 / size));
  return { x: 0, y: zoom > 1 ? -size * 0.55 : -300, zoom };
};

/**
 * Four-pointed stars that swirl outwards round a point. Outside the open range 0 to 1 the result
 * is empty, so callers can pass their progress as it is, without a test of their own.
 */
const sparkles = (x: number, y: number, size: number, part: number, colour = '#FFE9A0', seed = 3) =>
  part <= 0 || part >= 1
    ? ''
    : many(26, seed, ({ between }, i) => {
        // 6.283 is a full circle in radians; adding `part * 3` makes the whole swarm turn by
        // almost half a circle while it spreads.
        const [a, far] = [between(0, 6.283) + part * 3, between(0.3, 1)];
        // The stars start together at a quarter of `size`, and the farthest ends just past it, at
        // 1.05.
        const r = size * (0.25 + far * 0.8 * part);
        const [px, py] = [x + Math.cos(a) * r, y + Math.sin(a) * r];
        // Every third star is the big one, 15 against 8, and all shrink to 40 percent by the end.
        const s = (i % 3 ? 8 : 15) * (1 - part * 0.6);
        // The path alternates between tips at full reach and inner corners at 0.3 of it. The cubed
        // fade keeps the stars bright for long: halfway the opacity is still 0.875.
        return fill(
          `M${px} ${py - s}L${px + s * 0.3} ${py - s * 0.3}L${px + s} ${py}L${px + s * 0.3} ${py + s * 0.3}L${px} ${py + s}L${px - s * 0.3} ${py + s * 0.3}L${px - s} ${py}L${px - s * 0.3} ${py - s * 0.3}Z`,
          colour,
          { opacity: 1 - part ** 3 },
        );
      });

/** A puff, a twist, and somebody else stands there. */
function becoming(scene: Scene): Shown {
  // The rule for `become` lets in just one player on each side, which is why both are taken here
  // without a test.
  const { by, to, from, time, beat } = scene;
  const [one] = by as [Player, ...Player[]];
  const other = to[0]!;
  // One progress value drives the whole twist: the first half shows the old figure, the second
  // half the new one.
  const turn = from(0.34, 0.62);
  const isBefore = turn < 0.5;
  const size = Math.max(one.tall, other.tall);
  // The trembling builds up before the change and stops at the swap, so the new figure stands
  // still.
  const shiver = isBefore ? 7 * Math.sin(time * 90) * from(0.12, 0.36) : 0;
  // Width as on a turning card: 1 at the start, 0.5 at a quarter, 0 in the middle and back to 1.
  // The swap falls on the narrowest moment, where it can't be seen, and the 0.06 floor in the
  // transform keeps the figure from collapsing altogether.
  const narrow = Math.abs(1 - 2 * turn);
  const seen = isBefore ? one : other;
  const drawn = seen.draw({ x: 0, scale: roomFor(seen, 1000, 640), pose: { face: isBefore ? 'fear' : 'calm' } });
  const mist = /\bsmoke|clears\b/.test(beat.told ?? '') ? '#78C878' : '#D8C8F4';
  return {
    drawing:
      `<g transform="translate(${shiver} 0) scale(${Math.max(0.06, narrow).toFixed(3)} 1)">${drawn}</g>` +
      many(14, 5, ({ between }) => {
        // The cloud starts before the twist and ends after it, and is thickest halfway through its
        // own run, so it covers the swap.
        const part = from(0.3, 0.85);
        return part <= 0 || part >= 1
          ? ''
          : disc(
              between(-1, 1) * 190 * (0.4 + part),
              -between(0.1, 1) * size * 0.8 - 60 * part,
              between(46, 100) * (0.5 + part * 0.7),
              mist,
              undefined,
              { opacity: 0.85 * Math.sin(Math.PI * part) },
            );
      }) +
      sparkles(0, -size * 0.45, 330, from(0.34, 0.95)),
    view: { x: 0, y: -Math.max(190, size * 0.5), zoom: Math.min(1.9, Math.max(1, 520 / size)) },
    isAlone: true,
  };
}

/** Out of nothing: light first, then it. */
function appearing(scene: Scene): Shown {
  const one = subject(scene)!;
  const { from, by } = scene;
  const part = from(0.25, 0.7);
  // The subject may come from `to` or `what` while `by` is empty; then it stands alone. More than
  // four are cut off.
  const all = (by.length ? by : [one]).slice(0, 4);
  // One scale, measured on the subject, serves them all. The width is shared out, so with four of
  // them each gets 225.
  const scale = roomFor(one, 900 / all.length, 640);
  return {
    drawing:
      shine(
        0,
        -one.tall * scale * 0.5,
        Math.max(240, one.tall * scale),
        '#FFF3C8',
        0.9 * Math.sin(Math.PI * from(0.05, 0.95)),
      ) +
      all
        .map((each, i) =>
          each.draw({
            x: (i - (all.length - 1) / 2) * (each.wide * scale + 90),
            scale: scale * mix(0.7, 1, part),
            opacity: part,
          }),
        )
        .join('') +
      sparkles(0, -one.tall * scale * 0.5, 300, from(0.15, 0.95)),
    view: all.length > 1 ? undefined : nearBy(one),
  };
}

/** Into the air: it pales, and goes up in specks. */
function vanishing(scene: Scene): Shown {
  const one = subject(scene)!;
  const { from, beat } = scene;
  const scale = roomFor(one);
  const part = from(0.25, 0.85);
  // Melting shares this deed but not this picture, and works everything out again from the scene.
  if (beat.pose === 'melt') return melting(scene);
  const tall = one.tall * scale;
  return {
    drawing:
      one.draw({ scale, opacity: 1 - part }) +
      many(60, 7, ({ between }) => {
        // Each speck has its own delay, yet all finish in time: without delay it is gone at part
        // 0.625, and with the longest, 0.6, it starts at 0.375 and ends exactly at 1.
        const own = Math.min(1, Math.max(0, part * 1.6 - between(0, 0.6)));
        return own <= 0 || own >= 1
          ? ''
          : disc(
              between(-0.5, 0.5) * one.wide * scale + 170 * own,
              -between(0, 1) * tall - 240 * own,
              between(5, 13) * (1 - own * 0.6),
              '#EDE6FA',
              undefined,
              { opacity: 1 - own },
            );
      }),
    view: nearBy(one),
  };
}

/** Lower and broader, until a puddle is left. */
function melting(scene: Scene): Shown {
  const one = subject(scene)!;
  // Drives the collapse and the puddle together. The figure is squashed towards y 0, so its foot
  // stays on the ground: at 0.5 it is half as tall and 1.1 times as broad, over a puddle whose
  // radius is 0.55 of its width. Its height stops at 0.04 and never reaches zero.
  const part = scene.from(0.12, 0.95);
  const scale = roomFor(one);
  const wide = one.wide * scale;
  return {
    drawing:
      `<ellipse cx="0" cy="6" rx="${(wide * (0.3 + 0.5 * part)).toFixed(1)}" ry="${(wide * 0.1 * part + 2).toFixed(1)}" fill="#9AD4F0"/>` +
      `<g transform="scale(${(1 + 0.2 * part).toFixed(3)} ${Math.max(0.04, 1 - part).toFixed(3)})">${one.draw({ scale, isAloft: true })}</g>` +
      times(5, i => {
        // Five drops, each a fifth of a cycle behind the one before. They start at the top of what
        // is left, so their fall gets shorter as the figure sinks, and they disappear once it has
        // almost gone.
        const own = (scene.time * 5 + i / 5) % 1;
        return disc((i - 2) * wide * 0.16, -one.tall * scale * (1 - part) * (1 - own), 9, '#BCE6FA', 13, {
          opacity: part < 0.95 ? 0.9 : 0,
        });
      }),
    view: nearBy(one),
  };
}

/** It is on fire, and the fire grows. */
function burning(scene: Scene): Shown {
  const one = subject(scene)!;
  const { from, time } = scene;
  const scale = roomFor(one, 1000, 620);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  const part = from(0, 0.6);
  // Things made of paper or cloth, matched by their whole name. They burn away entirely, while
  // anything else stays standing in the flames.
  const isPaper = /^(?:letter|book|logbook|map|chart|photoprint|scroll|parchment|newspaper|money|envelope|flag)$/.test(
    one.name,
  );
  // One flame for about 110 units of width, but at least three: a thing 770 wide gets seven.
  const tongues = Math.max(3, Math.round(wide / 110));
  const fires = times(tongues, i => {
    // The middle of each flame's own strip, as a share of the width: with three flames -1/3, 0 and
    // 1/3.
    const at = (i + 0.5) / tongues - 0.5;
    // The sine gives neighbours different heights, between 0.25 and 0.85 of the thing's own,
    // without any chance in it. With `part` the flames grow from nothing.
    const high = (0.55 + 0.3 * Math.sin(i * 2.4)) * tall * part;
    // On paper the flames sit on one low line; elsewhere they start at 0.14, 0.24 or 0.34 of the
    // height in turn, so that the fire covers the front.
    return place(flame(time, i / tongues), {
      x: at * wide * 0.86,
      y: -tall * (isPaper ? 0.1 : 0.14 + (0.3 * ((i * 7) % 3)) / 3),
      scale: high / 220,
    });
  });
  // Paper fades during the second half, when the fire has nearly reached its full size.
  const left = isPaper ? 1 - from(0.5, 1) : 1;
  return {
    drawing:
      shine(0, -tall * 0.5, Math.max(wide, tall) * (0.9 + 0.05 * sway(time, 6)), '#FF8A2E', 0.75 * part) +
      faded(one.draw({ scale, as: { isRuined: part > 0.9 && one.high > 1 } }), left) +
      fires +
      smoke(0, -tall * 1.05, time, { colour: '#6A6470', size: 50 + tall * 0.12, drift: 120, rise: 330 }) +
      many(16, 5, ({ between }) => {
        // Sparks start over when they have risen, and the random offset keeps them from rising all
        // at once.
        const own = (time * 1.7 + between(0, 1)) % 1;
        return disc(between(-0.5, 0.5) * wide + 60 * own, -tall * (0.4 + own * 0.9), 5, '#FFC45A', undefined, {
          opacity: 1 - own,
        });
      }),
    view: nearBy(one),
  };
}

/** Cracks, and then it lies there in pieces. */
function breaking(scene: Scene): Shown {
  const one = subject(scene)!;
  const { from, time } = scene;
  const scale = roomFor(one);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  // The cracks are complete at 0.4, just before the pieces part at 0.42; the two steps must not
  // overlap, because the cracks are drawn only on the whole thing.
  const [cracks, part] = [from(0.1, 0.4), from(0.42, 0.8)];
  // Drawn once and reused for all sixteen pieces, each of which shows its own window of the same
  // picture.
  const drawn = one.draw({ scale, isAloft: part > 0 });
  const [columns, rows] = [4, 4];
  const pieces = times(columns * rows, i => {
    const [c, r] = [i % columns, Math.floor(i / columns)];
    // The upper left corner of the cell. The thing is centred on x 0 and stands on y 0, so the top
    // row starts at `-tall`.
    const [x, y] = [-wide / 2 + (c * wide) / columns, -tall + (r * tall) / rows];
    const [w, h] = [wide / columns, tall / rows];
    // Three units more than the cell on most sides hide the seams; the right edge slants inwards
    // so that the pieces don't look like tiles.
    const clip = `M${x - 3} ${y - 3}H${x + w + 3}L${x + w * 0.86} ${y + h + 3}H${x - 3}Z`;
    // The columns lie -1.5, -0.5, 0.5 and 1.5 from the middle, so left pieces fly left and right
    // ones right, with a factor that varies by piece to break up the grid.
    const out = (c - (columns - 1) / 2) * (0.34 + ((i * 5) % 7) / 16);
    // The way down depends on the row, so that all land together: at part 1 the centre of every
    // piece is 0.3 of its height above the ground. The power makes the fall speed up.
    const fallen = part ** 1.6 * (tall - r * (tall / rows) - h * 0.8);
    // The inner `place` moves the centre of the piece to the origin, so the turn spins it about
    // itself and not about the foot of the whole thing; the outer one puts it back.
    return place(place(group({ clip }, drawn), { x: -(x + w / 2), y: -(y + h / 2) }), {
      x: x + w / 2 + out * wide * part,
      y: y + h / 2 + fallen,
      turn: ((i * 47) % 90) * part * (c < 2 ? -1 : 1),
    });
  });
  // Four kinked cracks run out from the middle, in directions 1.7 radians apart, and lengthen with
  // `cracks`.
  const lines = times(4, i => {
    const a = -2.6 + i * 1.7;
    const r = cracks * Math.max(wide, tall) * 0.5;
    return line(
      `M0 ${-tall * 0.5}l${Math.cos(a) * r * 0.5} ${Math.sin(a) * r * 0.4}l${Math.cos(a + 0.5) * r * 0.5} ${Math.sin(a + 0.5) * r * 0.5}`,
      '#1A1420',
      6,
    );
  });
  const dust = many(14, 4, ({ between }) =>
    part <= 0 || part >= 1
      ? ''
      : disc(
          between(-0.8, 0.8) * wide * (0.5 + part),
          -between(0, 50),
          between(24, 70) * (0.4 + part),
          '#D8CEC4',
          undefined,
          { opacity: 0.8 * (1 - part) },
        ),
  );
  // The camera shakes only while the pieces are coming down, not during the cracking or
  // afterwards.
  const shake = part > 0 && part < 0.6 ? 10 * Math.sin(time * 140) : 0;
  return {
    drawing: (part > 0 ? pieces : drawn + (cracks > 0 ? lines : '')) + dust,
    view: { ...nearBy(one), x: shake },
  };
}

/**
 * Whole names only: a wheelchair must not roll like a wheel.
 */
const ROUND =
  /^(?:ball|football|basketball|apple|orange|crown|wheel|tire|barrel|coin|ring|pumpkin|balloon|goldpot|skull|egg)$/;
/** Over the ground, by itself: what is round rolls. */
function rolling({ by, time, side }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  // Small things are enlarged to be seen: one that is 40 tall is drawn three times as large.
  const scale = roomFor(one, 700, 500) * Math.max(1, 120 / one.tall);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  // The exponent below 1 makes it start fast and lose speed.
  const x = mix(-side * 0.7, side * 0.5, time ** 0.7);
  if (!ROUND.test(one.name)) return { drawing: one.draw({ x, scale }) };
  // Rolling without slipping: one full turn for each circumference covered. At 100 wide, 314 units
  // of way make about 360 degrees.
  const turn = (x / (Math.PI * wide)) * 360;
  // Shifted down by half its height, its centre lies on the origin and it turns about that; the
  // last `place` lifts it back onto the ground. What `under` draws stays outside, so it doesn't
  // turn along.
  const turned = place(one.draw({ y: tall / 2, scale, isAloft: true }), { turn });
  return { drawing: under(x, 0, wide * 0.4) + place(turned, { x, y: -tall / 2 }) };
}

/** From above, to the ground or into the water. */
function dropping(scene: Scene): Shown {
  const { by, from, time, ground, beat } = scene;
  // Water can be known from the way, from the ground or just from a word in the text.
  const isWet =
    beat.way === 'water' || ground === 'water' || /\b(?:river|lake|sea|water|pond|ocean)\b/.test(beat.told ?? '');
  // Squared, so that the fall gets faster on its way down.
  const part = from(0.08, 0.55) ** 2;
  const drawing = by
    .slice(0, 7)
    .map((one, i) => {
      // The width is shared among three at most, so larger groups may overlap instead of becoming
      // tiny. Low things are enlarged towards a height of 110.
      const scale = roomFor(one, 800 / Math.min(by.length, 3), 420) * Math.max(1, 110 / one.tall);
      const x = (i - (Math.min(by.length, 7) - 1) / 2) * 180;
      // Into water it goes 1.1 times its own height below the surface, and so out of sight. Every
      // second and third of three falls 12 or 24 percent faster; the cap at 1 stops them at the
      // same depth as the others.
      const y = mix(-900, isWet ? one.tall * scale * 1.1 : 0, Math.min(1, part * (1 + (i % 3) * 0.12)));
      return one.draw({ x, y, scale, turn: mix(-40, isWet ? 160 : 0, part), isAloft: part < 1 });
    })
    .join('');
  // The clip cuts off everything below y 0, which makes the things sink behind the surface instead
  // of in front of it.
  return {
    drawing: isWet
      ? group({ clip: 'M-4000 -4000H4000V0H-4000Z' }, drawing) +
        (part > 0.6 ? splash(0, 150, from(0.45, 0.95), time) : '')
      : drawing,
    isAlone: true,
  };
}

/** Steam or smoke comes out of it. */
function fuming(scene: Scene): Shown {
  const one = subject(scene)!;
  const scale = roomFor(one, 900, 460);
  // The smoke leaves at the top and is sized by the height: 200 tall gives puffs of 68 that rise
  // by 360.
  const tall = one.tall * scale;
  return {
    drawing:
      one.draw({ scale }) +
      smoke(one.wide * scale * 0.1, -tall, scene.time, {
        colour: '#F4F4F8',
        size: 20 + tall * 0.24,
        drift: 60,
        rise: 120 + tall * 1.2,
        count: 9,
      }),
    view: nearBy(one),
  };
}

/** From small to large, out of the ground or as it stands. */
function growing(scene: Scene): Shown {
  const one = subject(scene)!;
  const part = scene.from(0.08, 0.9);
  // Shrinking comes under the same deed, and only the text tells the two apart.
  const isShrinking = /\b(?:shrink\w*|smaller|tiny)\b/.test(scene.beat.told ?? '');
  const full = roomFor(one, 1000, 640);
  // Growth starts at 8 percent of the full size, shrinking ends at 16. The camera is set for the
  // full size throughout, so the change shows as a change and isn't zoomed away.
  const scale = isShrinking ? mix(full, full * 0.16, part) : mix(full * 0.08, full, part);
  return {
    drawing: `${one.draw({ scale, pose: { face: 'fear' } })}${sparkles(0, -one.tall * scale * 0.5, 200, part)}`,
    view: nearBy(one),
  };
}

/**
 * The keys must match the colour words in the patterns of `glowing` and `casting`; a colour added
 * only here would never be looked up.
 */
const GLOWS = table<Partial<Record<string, string>>>({
  red: '#FF4A3A',
  blue: '#5AB8FF',
  green: '#6AF08A',
  purple: '#B87AFF',
  white: '#FFFFFF',
  golden: '#FFD86A',
  pink: '#FF8AC8',
});
/** Light comes out of it. */
function glowing(scene: Scene): Shown {
  const one = subject(scene)!;
  const { from, time, beat } = scene;
  const scale = roomFor(one, 900, 620);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  // The first colour word in the text wins: "a green and red lamp" glows green. Without one it is
  // a warm yellow.
  const colour = GLOWS[/\b(?:red|blue|green|purple|white|golden|pink)\b/.exec(beat.told ?? '')?.[0] ?? ''] ?? '#FFE08A';
  const blinks = beat.pose === 'blink' || beat.deed === 'flicker';
  // Two sines of different pace add up to an uneven flicker. Off means 0.08, so a faint glimmer
  // remains.
  const on = blinks ? (Math.sin(time * 40) + Math.sin(time * 23) > -0.2 ? 1 : 0.08) : from(0.12, 0.5);
  const isBeacon = one.name === 'lighthouse';
  const turn = time * 360 * 1.2;
  const beams = isBeacon
    ? [0, 180]
        .map(more => {
          // Two beams, half a turn apart, seen from the side: the cosine shortens them as they
          // swing towards or away from the viewer. At 0 degrees a beam reaches 1500 to the right,
          // at 90 it has no length, at 180 it points left. It is also faintest when short.
          const a = ((turn + more) * Math.PI) / 180;
          const wideness = Math.cos(a);
          return fill(`M0 ${-tall * 0.86}L${1500 * wideness} ${-tall * 0.86 - 190}V${-tall * 0.86 + 190}Z`, '#FFF3B0', {
            opacity: 0.1 + 0.5 * Math.abs(wideness),
          });
        })
        .join('')
    : '';
  return {
    drawing:
      (isBeacon
        ? beams
        : shine(0, -tall * 0.55, Math.max(wide, tall) * (1 + 0.04 * sway(time, 3)), colour, 0.85 * on)) +
      one.draw({
        scale,
        as: {
          isLit: on > 0.5,
          lamps: on > 0.5 ? 'all' : 'none',
          ...(isBeacon ? {} : { glow: on > 0.5 ? colour : undefined }),
        },
      }) +
      (isBeacon ? '' : shine(0, -tall * 0.6, Math.max(90, wide * 0.5), colour, 0.5 * on)),
    view: isBeacon ? undefined : nearBy(one),
  };
}

/**
 * A jagged line from far above down to exactly (x, y). The kinks are worked out from the seed, not
 * drawn by lot, so the bolt keeps its shape from frame to frame. With seed 2 the first offset is
 * 222 % 150 - 75, that is -3.
 */
const bolt = (x: number, y: number, seed: number) => {
  const steps = [0.2, 0.4, 0.6, 0.8];
  const d = `M${x - 90} -1500${steps
    .map((at, i) => `L${x - 90 * (1 - at) + ((seed * (i + 3) * 37) % 150) - 75} ${mix(-1500, y, at)}`)
    .join('')}L${x} ${y}`;
  // The same path twice: broad and faint for the glow, then thin and white for the core.
  return line(d, '#C8DCFF', 30, { opacity: 0.5 }) + line(d, '#FFFFFF', 11);
};
/** Lightning: at whoever is named, or far away. */
function lightning(scene: Scene): Shown {
  const { time, to, by, others } = scene;
  // May be undefined, since the rule for `struck` has no condition; then both bolts come down at
  // the sides, and up to three others just stand there.
  const goal = to[0] ?? by[0];
  // Two flashes, each a tenth of the scene long. The smoke and the changed pose begin with the
  // first and stay.
  const hits = [0.28, 0.62].map(at => time > at && time < at + 0.1);
  const y = goal ? -goal.tall * 0.9 : 0;
  const after = time > 0.28 && goal ? smoke(0, y, time, { colour: '#5A5664', size: 40, drift: 30, rise: 220 }) : '';
  const seen = goal
    ? goal.draw({
        pose:
          time > 0.28
            ? {
                face: 'squeeze',
                arms: [
                  [120, 160],
                  [-120, -160],
                ],
              }
            : { face: 'calm' },
      })
    : others
        .slice(0, 3)
        .map((one, i) => one.draw({ x: (i - 1) * 300 }))
        .join('');
  return {
    drawing:
      seen +
      after +
      hits.map((isOn, i) => (isOn ? bolt(goal ? 0 : i ? 420 : -360, goal ? y : -40, i + 2) : '')).join(''),
    over: hits.some(Boolean) ? fill('M-900 -900H900V900H-900Z', '#EEF4FF', { opacity: 0.4 }) : dark(0.22),
    isAlone: true,
  };
}

/** Light between two hands, and what comes of it. */
function casting(scene: Scene): Shown {
  const { by, to, what, from, time, side, beat } = scene;
  const [one] = by as [Player, ...Player[]];
  const goal = to[0] ?? what;
  const colour = GLOWS[/\b(?:red|blue|green|purple|white|golden|pink)\b/.exec(beat.told ?? '')?.[0] ?? ''] ?? '#9AE0FF';
  const part = from(0.35, 0.6);
  // Caster and goal stand equally far from the middle, at most 330 each: a `side` of 500 puts them
  // at -250 and 250. Without a goal the caster stands nearer to the middle.
  const x = goal ? -Math.min(side * 0.5, 330) : -140;
  const hand: Point = [x + 210, -380 - 30 * from(0, 0.3)];
  const { drawing, near } = one.act({
    x,
    hands: [[x + 190, -340], hand],
    pose: { lean: 6, face: 'angry', wind: 0.5, wave: time * 2 },
  });
  // Just above the middle of the goal, or a point in the air when there is none.
  const aim: Point = goal ? [Math.min(side * 0.5, 330), -goal.tall * 0.55] : [x + 620, -470];
  // The tip of the ray travels from the hand to the aim. The goal recoils only once it has
  // arrived, at part 1.
  const [bx, by2] = [mix(near[0], aim[0], part), mix(near[1], aim[1], part)];
  // It starts from `near`, which `act` gives back, so light and hand stay together. The coloured
  // stroke bends and sways round a straight white core.
  const ray =
    part > 0
      ? line(
          `M${near[0]} ${near[1]}Q${(near[0] + bx) / 2} ${(near[1] + by2) / 2 - 50 * sway(time, 5)} ${bx} ${by2}`,
          colour,
          34,
          { opacity: 0.5 },
        ) + line(`M${near[0]} ${near[1]}L${bx} ${by2}`, '#FFFFFF', 9)
      : '';
  return {
    drawing:
      (goal?.draw({
        x: aim[0],
        flip: true,
        pose:
          part >= 1
            ? {
                lean: -14,
                face: 'fear',
                arms: [
                  [-130, -150],
                  [120, 150],
                ],
              }
            : undefined,
      }) ?? '') +
      drawing +
      shine(near[0], near[1], 170 + 20 * sway(time, 8), colour, 0.95 * from(0.05, 0.3)) +
      disc(near[0], near[1], 20 * from(0.05, 0.3), '#FFFFFF') +
      ray +
      sparkles(aim[0], aim[1], 230, from(0.58, 1), colour),
    isAlone: true,
  };
}

/** The ground shakes and opens. */
function quaking(scene: Scene): Shown {
  const { from, time } = scene;
  // The ice underfoot is itself among the players; it is left out here, so that it isn't drawn as
  // one of those who tremble on it.
  const players = isIce(scene) ? scene.players.filter(one => one.isPerson || isOnFoot(one)) : scene.players;
  const part = from(0.15, 0.8);
  // Full strength after a third of the opening, then dying away over the last 15 percent.
  const shake = 13 * Math.sin(time * 120) * Math.min(1, part * 3) * (1 - from(0.85, 1));
  const people = players.filter(one => !one.part.isHidden).slice(0, 4);
  // Upper and lower edges move apart while both ends stay fixed. Called twice, with the broader
  // brown shape first, so a rim of earth shows round the dark gap.
  const crack = (wide: number, colour: string) => {
    const w = wide * part;
    return fill(
      `M-900 60L-520 ${30 - w * 0.4}L-260 ${64 - w * 0.5}L40 ${34 - w * 0.6}L360 ${66 - w * 0.5}L900 40L380 ${74 + w * 0.4}L60 ${60 + w * 0.7}L-240 ${82 + w * 0.5}L-500 ${54 + w * 0.5}Z`,
      colour,
    );
  };
  return {
    drawing:
      people
        .map((one, i) =>
          one.draw({
            x: (i - (people.length - 1) / 2) * 330,
            turn: one.isPerson ? 0 : 4 * Math.sin(time * 60),
            pose: {
              face: 'fear',
              arms: [
                [90, 120],
                [-90, -120],
              ],
              lean: 8 * Math.sin(time * 40),
            },
          }),
        )
        .join('') +
      crack(90, '#5A3A2C') +
      crack(62, '#140A10') +
      many(16, 4, ({ between }) =>
        disc(between(-800, 800), -between(0, 160) * part, between(16, 46), '#C8B8A4', undefined, {
          opacity: 0.5 * (1 - from(0.8, 1)),
        }),
      ),
    view: { x: shake, y: -300 + shake * 0.7, zoom: 1.04 },
    isAlone: true,
  };
}

/** The bridge on which they stand breaks in the middle, and they run. */
function snapping(scene: Scene): Shown {
  const { from, time, players } = scene;
  const part = from(0.25, 0.8);
  // The ground is drawn here and cut in two, which is why the result says `hasGround`.
  const { behind, front = '' } = groundOf(scene, 0, time);
  // Each half turns about its outer end, 900 from the middle: moved there, turned, put back. The
  // left one drops by 34 degrees, the right one by just 3, and the runners are on the right.
  const half = (clip: string, turn: number, x: number) =>
    place(place(group({ clip }, behind + front), { x: -x }), { x, y: 240 * part ** 2, turn: turn * part });
  const people = players.filter(one => one.isPerson && !one.part.isHidden).slice(0, 3);
  const shake = 6 * Math.sin(time * 90) * (1 - part);
  return {
    drawing:
      half('M-3000 -900H-20L10 60L-30 900H-3000Z', 34, -900) +
      half('M3000 -900H10L-10 60L30 900H3000Z', -3, 900) +
      people
        .map(
          (one, i) =>
            stepping(one, 200 + i * 190 + 260 * time, shake, {
              isFast: true,
              gone: time * 1900,
              ahead: i * 0.3,
              face: 'fear',
            }).drawing,
        )
        .join('') +
      many(12, 3, ({ between }) =>
        part <= 0
          ? ''
          : rect(
              between(-120, 120) - 90 * part,
              between(-20, 10) + 700 * part ** 2 * between(0.6, 1.2),
              52,
              20,
              '#8F6238',
              4,
            ),
      ),
    hasGround: true,
    isAlone: true,
  };
}

/** Water or snow that comes over everything. */
function flooding(scene: Scene): Shown {
  const { from, time, seconds, players, beat } = scene;
  const isSnow = beat.pose === 'snow';
  const part = from(0.1, 0.9);
  const people = players.filter(one => !one.part.isHidden).slice(0, 3);
  const seen = people
    .map((one, i) =>
      one.draw({
        x: 160 + i * 230,
        pose: {
          face: 'fear',
          gaze: -1,
          lean: 14,
          arms: [
            [60, 110],
            [-70, -20],
          ],
          legs: [
            [46, 10],
            [-40, -70],
          ],
          wind: 0.7,
        },
      }),
    )
    .join('');
  if (isSnow) {
    // The edge of the snow stops at 40, short of the first person at 160, though its lumps reach
    // further.
    const front = mix(-1100, 40, part);
    // Loose lumps trail up to 900 behind the edge. The solid block ends 700 behind it, so the
    // lumps hide its straight side.
    const wall =
      many(40, 6, ({ between }) =>
        disc(front - between(0, 900), -between(0, 560) * (0.5 + part / 2), between(80, 190), '#F4F8FF', undefined, {
          opacity: 0.95,
        }),
      ) + rect(-3000, -300, front + 2300, 900, '#F4F8FF');
    return { drawing: seen + wall, passed: time * seconds * 300, isAlone: true };
  }
  // From 40 below the ground to 360 above it. The waves are drawn after the people and therefore
  // cover them.
  const level = mix(40, -360, part);
  return { drawing: seen + waves(time * 200, time, { high: 34, y: level }), isAlone: true };
}

/** It trembles, rings or rocks, and nobody touches it. */
function shaking(scene: Scene): Shown {
  const one = subject(scene)!;
  const { time, beat } = scene;
  const scale = roomFor(one, 1000, 620);
  // The name counts as well as the text, so a phone rings even if nobody says so.
  const told = `${beat.told} ${one.name}`;
  const isSlow = /\b(?:rock|rocks|rocking|sway|sways|swing|swings|rockingchair|poppy|flower|tree)\b/.test(told);
  const isRinging = /\b(?:ring|rings|ringing|phone|alarm|bell)\b/.test(told);
  // Slow things sway evenly; the others tremble in bursts with short pauses. The arcs of a ringing
  // thing follow the same beat, so sound and movement go together.
  const turn = isSlow ? 7 * sway(time, 2) : 2.4 * Math.sin(time * 110) * (Math.sin(time * 16) > -0.2 ? 1 : 0);
  const rings = isRinging
    ? [-1, 1]
        .map(way =>
          times(3, i =>
            line(
              `M${way * (one.wide * scale * 0.6 + 30 + i * 28)} ${-one.tall * scale * 0.8 - i * 14}q${way * 26} ${one.tall * scale * 0.3 + i * 12} 0 ${one.tall * scale * 0.6 + i * 26}`,
              '#FFE08A',
              8,
              { opacity: Math.sin(time * 16) > 0 ? 0.9 - i * 0.25 : 0 },
            ),
          ),
        )
        .join('')
    : '';
  return { drawing: one.draw({ scale, turn, isAloft: true }) + rings, view: nearBy(one) };
}

/** The place isn't the same any more: a new ground runs over the old one. */
function altering(scene: Scene): Shown {
  const { from, time, beat, players } = scene;
  const told = `${beat.tool ?? ''} ${beat.told ?? ''}`;
  // The first match wins, so the order matters: "green water" turns into a meadow.
  const [tone, deep] = /grass|green|forest|meadow/.test(told)
    ? ['#6AB84A', '#4A9236']
    : /gold/.test(told)
      ? ['#F2C84A', '#C8942A']
      : /ice|snow|frost|froz/.test(told)
        ? ['#E4F2FF', '#A8CCEC']
        : /lava|fire/.test(told)
          ? ['#FF8A3A', '#C83A1E']
          : /water|sea/.test(told)
            ? ['#5AB8E0', '#2A78B8']
            : ['#D8A8F0', '#A87AD0'];
  const part = from(0.1, 0.8);
  const wide = 1000 * part;
  const people = players.filter(one => !one.part.isHidden).slice(0, 3);
  return {
    drawing:
      `<ellipse cx="0" cy="40" rx="${wide * 1.5}" ry="${wide * 0.24}" fill="${deep}"/><ellipse cx="0" cy="34" rx="${wide * 1.46}" ry="${wide * 0.22}" fill="${tone}"/>` +
      (/grass|green|forest|meadow/.test(told)
        ? many(90, 5, ({ between }) => {
            // Positions are shares of `wide`, so the blades spread outwards together with the new
            // ground.
            const [x, y] = [between(-1, 1) * wide, between(-0.1, 0.14) * wide + 20];
            // The blades have their full height when two thirds of the change are done.
            const high = between(26, 70) * Math.min(1, part * 1.5);
            return fill(
              `M${x - 7} ${y}Q${x + 4 * sway(time, 2)} ${y - high * 0.7} ${x + 9} ${y - high}Q${x + 8} ${y - high * 0.4} ${x + 8} ${y}Z`,
              between(0, 1) > 0.5 ? tone : deep,
            );
          })
        : sparkles(0, -20, wide * 0.6, part)) +
      people
        .map((one, i) => one.draw({ x: (i - (people.length - 1) / 2) * 320, pose: { face: 'fear', gaze: 0 } }))
        .join(''),
    isAlone: true,
  };
}

/** The moon before the sun. */
function eclipsing({ from }: Scene): Shown {
  const part = from(0, 0.8);
  // The moon comes in from the left and stops right over the sun. Its radius is 148 against 150,
  // which leaves a thin bright rim. The darkening lies beneath both, so it doesn't dim them.
  const x = mix(-420, 0, part);
  return {
    drawing: '',
    over:
      dark(0.62 * part, '#0A0A24') +
      shine(0, -150, 420, '#FFD88A', 0.5 + 0.5 * part) +
      disc(0, -150, 150, '#FFE9B0') +
      disc(x, -150, 148, '#14122A'),
    isAlone: true,
  };
}

/** A cloud of it, over whoever is there. */
function spraying(scene: Scene): Shown {
  const { to, by, from, time, beat } = scene;
  const all = [...to, ...by].slice(0, 3);
  const part = from(0.1, 0.9);
  const tint = beat.pose === 'powder' ? '#FFFFFF' : '#9AD4FF';
  return {
    drawing:
      all
        .map((one, i) =>
          one.draw({
            x: (i - (all.length - 1) / 2) * 300,
            pose: {
              face: 'squeeze',
              arms: [
                [60, 140],
                [-60, -140],
              ],
            },
          }),
        )
        .join('') +
      many(70, 6, ({ between }) => {
        // The specks start over when they reach the end, so the cloud doesn't run dry.
        const own = (part * 1.4 + between(0, 0.6)) % 1;
        // They move outwards in an arc that is highest halfway, at most 280 above its start.
        return disc(
          between(-1, 1) * (120 + 420 * own),
          -120 - 560 * own * (1 - own) * 2 * between(0.5, 1),
          between(8, 34),
          tint,
          undefined,
          { opacity: 0.8 * (1 - own) * Math.min(1, part * 4) },
        );
      }) +
      (time > 0.6 ? '' : explosion(0, -200, 120, part, { colour: tint })),
  };
}

/** With its feet off the ground, as if it weighed nothing. */
function floating(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const all = (by.length ? by : to).slice(0, 6);
  const up = from(0, 0.5);
  return {
    drawing: all
      .map((one, i) => {
        // Each one counts for only 0.6 of a place, so six get 250 each and not 150.
        const scale = roomFor(one, 900 / Math.max(1, all.length * 0.6), 520);
        // Three heights in turn, 210, 280 and 350, and a shifted sway for each keep a group from
        // moving as one block.
        return one.draw({
          x: (i - (all.length - 1) / 2) * Math.max(210, one.wide * scale * 0.9),
          y: -up * (210 + (i % 3) * 70) + 20 * sway(time, 2, i / 5),
          scale,
          isAloft: true,
          turn: 5 * sway(time, 1, i / 3),
          pose: {
            face: 'calm',
            arms: [
              [70, 80],
              [-70, -80],
            ],
            legs: [
              [12, -14],
              [-8, -34],
            ],
            wind: 0.2,
          },
        });
      })
      .join(''),
    isAlone: true,
  };
}

/** Nothing but the place, with the camera on its way through it. */
export const viewing = ({ time, others }: Scene): Shown => ({
  drawing: others
    .filter(one => !one.part.isHidden)
    .slice(0, 5)
    .map((one, i, all) => {
      // `all` is the list after filtering and cutting, so hidden players take up no room: five get
      // 220 each and stand 240 apart.
      const scale = roomFor(one, 1100 / all.length, 600);
      return one.draw({ x: (i - (all.length - 1) / 2) * (1200 / all.length), y: -30, scale, turn: 0 });
    })
    .join(''),
  view: { x: mix(-50, 50, time), y: -300, zoom: mix(1.04, 1.2, time) },
  isAlone: true,
});

/**
 * The bridge must be the ground as well as be named; one that is merely seen somewhere breaks like
 * any other thing.
 */
const isBridge = ({ by, to, ground }: Scene) =>
  ground === 'bridge' && [...by, ...to].some(({ name }) => /bridge$/.test(name));
/** On which somebody stands. */
const isIce = ({ to, by }: Scene) => [...by, ...to].some(({ name }) => name === 'icewall');

/**
 * Effects that read `subject(scene)!` rely on this test, or on `isThing`, which includes it.
 */
const hasOne = (scene: Scene) => subject(scene) !== undefined;
const isThing = (scene: Scene) => hasOne(scene) && !subject(scene)!.isPerson;
const isPart = ({ beat }: Scene) => beat.at !== undefined;

/**
 * Within a deed the special cases stand before the general ones: a bridge underfoot would also
 * pass as a thing, so `isThing` has to come last.
 */
export const forces: Deeds = {
  go: [
    {
      // Just one thing on level ground; people and whatever goes on foot don't roll.
      when: ({ by, ground }) => by.length === 1 && !by[0]!.isPerson && !isOnFoot(by[0]!) && ground === 'flat',
      play: rolling,
    },
  ],
  become: [{ when: ({ by, to, beat }) => by.length === 1 && to.length === 1 && !beat.pose, play: becoming }],
  appear: [{ when: hasOne, play: appearing }],
  vanish: [{ when: hasOne, play: vanishing }],
  burn: [{ when: scene => isThing(scene) && !isPart(scene), play: burning }],
  break: [
    { when: isBridge, play: snapping },
    { when: isIce, play: quaking },
    { when: isThing, play: breaking },
  ],
  crumble: [
    { when: isBridge, play: snapping },
    { when: isThing, play: breaking },
  ],
  fall: [
    { when: isBridge, play: snapping },
    {
      // Buildings collapse where they stand. They would also meet the next condition, which drops
      // things from above, so this one has to come first.
      when: ({ by }) =>
        by.length === 1 &&
        /^(?:house|castle|castletower|tower|skyscraper|bridge|stonebridge|statue|temple|lighthouse|barn|wall|brickwall|church)$/.test(
          by[0]!.name,
        ),
      play: breaking,
    },
    { when: ({ by }: Scene) => by.length > 0 && by.every(one => !one.isPerson && !isOnFoot(one)), play: dropping },
  ],
  fume: [{ when: isThing, play: fuming }],
  grow: [{ when: hasOne, play: growing }],
  glow: [{ when: scene => isThing(scene) && scene.beat.pose !== 'window', play: glowing }],
  flicker: [{ when: isThing, play: glowing }],
  struck: [{ play: lightning }],
  cast: [{ when: ({ by }) => by.length === 1 && by[0]!.isPerson, play: casting }],
  quake: [{ play: quaking }],
  split: [
    { when: ({ by, to }) => by.length + to.length === 0, play: quaking },
    { when: isThing, play: breaking },
  ],
  engulf: [{ play: flooding }],
  surge: [{ when: ({ beat }) => beat.pose !== 'breakers', play: flooding }],
  shake: [{ when: isThing, play: shaking }],
  alter: [{ play: altering }],
  eclipse: [{ play: eclipsing }],
  spray: [{ when: ({ by, to, beat }) => by.length + to.length > 0 && beat.pose === 'powder', play: spraying }],
  hover: [{ when: hasOne, play: floating }],
};
