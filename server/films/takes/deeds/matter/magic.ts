/*
 * Builds the pictures for uncanny deeds: a change of shape, a spell, footprints without a walker,
 * someone appearing or vanishing, a giant rising, and a gate. A scene goes in, and out comes SVG
 * text with a camera view, in some cases with a separate layer of glow. Two clocks drive it:
 * `from(start, end)` gives the progress of one stage of the scene, and `time * seconds` gives
 * running seconds for what sways or spins. The stages overlap or follow on by their numbers alone,
 * so moving one span can uncover what another was hiding. Ground is at y 0 and up is negative.
 */
import { framed } from '../../framing';
import { disc, fill, line, many, mix, type Point, place, shine, times } from '../../kit';
import { faded, type Player, type Scene, type Shown } from '../../stage';
import { clouds } from '../../ways';

/** Spells, ghosts, portals and what becomes of whom. */

const COLOURS: readonly (readonly [RegExp, string])[] = [
  [/\bgreen\b/, '#7AF0A0'],
  [/\b(?:red|fire|blood)\b/, '#FF6A4A'],
  [/\b(?:gold|golden|sun)\b/, '#FFD46A'],
  [/\b(?:purple|violet|dark)\b/, '#B88AFF'],
  [/\bpink\b/, '#FF9ACB'],
  [/\bwhite\b/, '#F4F8FF'],
];
/**
 * The first pattern that matches wins, so the order of the table counts: "green fire" gives green,
 * because green stands above fire. The patterns are case-sensitive and want whole words. Without a
 * telling, or without a match, the light is pale blue.
 */
export const magicOf = ({ beat }: Scene) => COLOURS.find(([said]) => said.test(beat.told ?? ''))?.[1] ?? '#8AD4FF';

/** Sparks that run round in a spiral. */
export const sparks = (x: number, y: number, size: number, part: number, now: number, colour: string, count = 34) =>
  part <= 0 || part >= 1
    ? ''
    : many(count, 3, ({ between }, i) => {
        // The angle starts anywhere in a full turn and gains 2.6 radians a second, while `far`
        // gives the spark its own distance from the middle.
        const [a, far] = [between(0, 6.283) + now * 2.6, between(0.25, 1)];
        // The ring widens as `part` grows: with size 100 and `far` 1 the radius goes from 35 to
        // 110.
        const r = size * far * (0.35 + 0.75 * part);
        // One spark in four is more than twice as big, and all shrink to half their size by the
        // end.
        const s = size * (i % 4 ? 0.018 : 0.04) * (1 - part * 0.5);
        // The 0.86 flattens the circle a little, so the spiral looks tilted.
        const [px, py] = [x + Math.cos(a) * r, y + Math.sin(a) * r * 0.86];
        // Two thin diamonds, one upright and one lying, make a four-pointed star. The cube in the
        // opacity keeps sparks bright for long and drops them late: at half way they still have
        // 0.875.
        return fill(
          `M${px} ${py - s * 2}L${px + s * 0.5} ${py}L${px} ${py + s * 2}L${px - s * 0.5} ${py}ZM${px - s * 2} ${py}L${px} ${py - s * 0.5}L${px + s * 2} ${py}L${px} ${py + s * 0.5}Z`,
          i % 3 ? colour : '#FFFFFF',
          { opacity: 1 - part ** 3 },
        );
      });

/**
 * Shrinks what is too big for the picture but never enlarges: something 1400 tall and narrow gets
 * 0.5, something 300 tall and narrow stays at 1.
 */
const roomFor = (one: Player) => Math.min(1, 700 / one.tall, 1200 / one.wide);

/** Light closes round them, and somebody else steps out of it. */
const CLOTHES =
  /^(?:trousers|shirt|gown|coat|dress|jacket|skirt|socks|scarf|flat-.*(?:dress|shirt|coat|kimono|sari).*)$/;
/**
 * One figure is drawn at a time, and the swap is a hard cut at half time. It goes unnoticed
 * because the light has closed by 0.46 and opens again from 0.54, so `white` is full at the cut.
 * Keep 0.5 between those two spans.
 */
export function becoming(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  // The cast promises at least one doer; with an empty `by` the reads of `one` below would throw.
  const [one] = by as [Player, ...Player[]];
  // Somebody other than the doer is preferred, compared by identity, then the thing named in the
  // scene. The last resort is the first of `to`, so one of these three has to exist.
  const told = to.find(each => each !== one) ?? scene.what ?? to[0]!;
  // In other clothes they are still who they were.
  const other = one.isPerson && CLOTHES.test(told.name) ? one : told;
  const now = time * seconds;
  const colour = magicOf(scene);
  // The floor of 170 keeps light and camera from shrinking to nothing around a mouse or a ring.
  const size = Math.max(one.tall, other.tall, 170);
  const [wrap, open] = [from(0.12, 0.46), from(0.54, 0.8)];
  const isBefore = time < 0.5;
  const seen = isBefore ? one : other;
  const white = isBefore ? wrap : 1 - open;
  const drawn = seen.draw({
    scale: roomFor(seen),
    y: -size * 0.05 * white,
    isAloft: white > 0.3,
    pose: { face: isBefore ? 'surprise' : 'calm', wind: 0.5 * white, wave: now },
  });
  const middle = -size * 0.46;
  return {
    drawing:
      `<g transform="scale(${(1 - 0.16 * white).toFixed(3)} ${(1 + 0.1 * white).toFixed(3)})">${drawn}</g>` +
      times(3, i => {
        // Three ribbons stand 2.1 radians apart, about a third of a turn. Their ends follow a
        // cosine and cross over, which reads as circling although the curves are flat.
        const a = now * 3 + i * 2.1;
        const y = middle + size * 0.42 * Math.sin(now * 1.6 + i * 2);
        return line(
          `M${-size * 0.4 * Math.cos(a)} ${y}Q0 ${y + size * 0.2} ${size * 0.4 * Math.cos(a)} ${y - size * 0.1}`,
          colour,
          size * 0.016,
          { opacity: white },
        );
      }),
    glow:
      shine(0, middle, size * (0.4 + 0.75 * white), colour, 0.95 * white) +
      shine(0, middle, size * 0.62 * white, '#FFFFFF', 1) +
      sparks(0, middle, size * 0.8, from(0.14, 0.98), now, colour),
    view: framed(scene, {
      left: -Math.max(one.wide, other.wide, size) * 0.62,
      right: Math.max(one.wide, other.wide, size) * 0.62,
      high: size * 1.2,
      fill: 0.86,
      push: 0.08,
    }),
    isAlone: true,
  };
}

/** A hand, a light that gathers in it, and where that goes. */
export function casting(scene: Scene): Shown {
  // The stages run on from each other: the hand rises until 0.3, the light leaves it from 0.42 to
  // 0.6, and the target reacts from 0.58, just before the beam has fully arrived.
  const { by, to, what, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  // A target is optional. Without one the caster stands nearer the middle and the light flies up
  // into the open.
  const goal = to.find(each => each !== one) ?? what;
  const now = time * seconds;
  const colour = magicOf(scene);
  const [raise, send] = [from(0, 0.3), from(0.42, 0.6)];
  const k = one.tall;
  const x = goal ? -k * 0.75 : -k * 0.16;
  const hand: Point = [x + k * 0.4, -k * mix(0.5, 0.78, raise)];
  // The light hangs on `near`, the point that `act` gives back, and not on the `hand` that was
  // asked for; glow, beam and motes all start there.
  const { drawing, near } = one.act({
    x,
    hands: [[x + k * 0.3, -k * mix(0.5, 0.66, raise)], hand],
    pose: { lean: mix(-3, 7, send), face: send > 0.2 ? 'angry' : 'stern', gaze: 0.8, wind: 0.5 * raise, wave: now },
  });
  // Brings the target to about the caster's height, within limits. For a caster of 300, a target
  // of 200 would need 1.425 and gets 1.3; one of 600 would need 0.475 and gets 0.6.
  const size = goal ? Math.max(0.6, Math.min(1.3, (k * 0.95) / goal.tall)) : 1;
  const aim: Point = goal ? [k * 0.78, -goal.tall * size * 0.55] : [x + k * 1.5, -k * 1.25];
  // The tip of the beam, which slides from the hand to the aim as `send` grows.
  const at: Point = [mix(near[0], aim[0], send), mix(near[1], aim[1], send)];
  // A curve from hand to tip whose middle is pulled sideways by `bend`. The two coloured strands
  // bend at different rates, 21 and 17, so they writhe around the steady white core instead of
  // moving together.
  const arc = (bend: number) =>
    `M${near[0]} ${near[1]}Q${(near[0] + at[0]) / 2} ${(near[1] + at[1]) / 2 + bend} ${at[0]} ${at[1]}`;
  // Drives the target's reaction: a thing lifts off and rocks, while a person keeps to the ground,
  // leans back and throws up the arms.
  const hit = from(0.58, 0.95);
  return {
    drawing:
      (goal?.draw({
        x: aim[0],
        scale: size,
        flip: goal.isPerson,
        y: -k * 0.16 * hit * (goal.isPerson ? 0 : 1),
        isAloft: hit > 0.1 && !goal.isPerson,
        turn: goal.isPerson ? 0 : 5 * Math.sin(now * 4) * hit,
        pose:
          hit > 0
            ? {
                lean: -13 * hit,
                face: 'fear',
                arms: [
                  [-130, -150],
                  [120, 150],
                ],
              }
            : undefined,
      }) ?? '') + drawing,
    glow:
      shine(near[0], near[1], k * (0.16 + 0.3 * raise) * (1 + 0.06 * Math.sin(now * 14)), colour, 0.95 * raise) +
      disc(near[0], near[1], k * 0.035 * raise, '#FFFFFF') +
      (send > 0
        ? line(arc(30 * Math.sin(now * 21)), colour, k * 0.05, { opacity: 0.7 }) +
          line(arc(-24 * Math.sin(now * 17)), colour, k * 0.028, { opacity: 0.7 }) +
          line(arc(8), '#FFFFFF', k * 0.014)
        : '') +
      (goal ? shine(aim[0], aim[1], k * 0.6 * hit, colour, 0.8 * (1 - from(0.9, 1) * 0.3)) : '') +
      sparks(aim[0], aim[1], k * 0.5, from(0.56, 1.02), now, colour) +
      many(16, 9, ({ between }) => {
        // Each mote runs a loop from 0 to 1, offset by its own start, and `1 - own` draws it
        // inwards to the hand. They fade out as the light is sent.
        const own = (now * 0.9 + between(0, 1)) % 1;
        const a = between(0, 6.28);
        return disc(
          near[0] + Math.cos(a) * k * 0.3 * (1 - own),
          near[1] + Math.sin(a) * k * 0.3 * (1 - own),
          k * 0.006,
          colour,
          undefined,
          { opacity: raise * (1 - send) },
        );
      }),
    view: framed(scene, {
      left: x - k * 0.34,
      right: goal ? aim[0] + goal.wide * size * 0.5 + 30 : k * 0.95,
      high: k * 1.16,
      fill: 0.9,
      push: 0.08,
    }),
    isAlone: true,
  };
}

const GHOSTS = /\b(?:ghosts?|spirits?|phantoms?|spectres?|specters?|apparition|hologram)\b/;
/**
 * Either the exact name or a whole word in the telling is enough, so a figure of another name that
 * is told of as a phantom counts too.
 */
export const isGhost = ({ told, name }: Pick<Player, 'told' | 'name'>) => name === 'ghost' || GHOSTS.test(told);

/** Step after step towards us, and nobody is there. */
export function trodden(scene: Scene): Shown {
  const count = 11;
  // Counts the prints made so far, with a fraction for the one being made. At 3.4 the first three
  // are full, the fourth is at 0.4 and the rest are left out.
  const gone = scene.from(0.02, 0.96) * count;
  const drawing = times(count, i => {
    const part = Math.min(1, Math.max(0, gone - i));
    const near = (i + 1) / count;
    // Left and right feet alternate about the path, and the gap between them widens as they come
    // closer. The power of 1.5 makes later steps longer down the picture, which gives the depth.
    const [x, y] = [mix(330, -120, near) + (i % 2 ? 1 : -1) * 34 * (0.3 + near), mix(-96, 150, near ** 1.5)];
    const size = 0.22 + 1.1 * near;
    return part <= 0
      ? ''
      : place(
          disc(0, 0, 44, '#46587E', 15, { opacity: 0.62 * part }) +
            disc(0, 24, 25, '#46587E', 10, { opacity: 0.62 * part }) +
            line('M-44 -6Q0 -24 44 -6', '#FFFFFF', 4, { opacity: 0.7 * part }),
          { x, y, scale: size, turn: i % 2 ? 9 : -9 },
        );
  });
  return { drawing, view: { x: 60, y: -190, zoom: mix(1.25, 1.4, scene.time), isExact: true }, isAlone: true };
}

/** Out of nothing: mist for ghosts, light for everybody else. */
export function appearing(scene: Scene): Shown {
  // Serves both ways: for the deed "vanish" `part` runs from 1 down to 0, and otherwise it runs
  // up.
  const { by, to, time, seconds, from, beat } = scene;
  // Falls back on `to` when nobody is doing it, and takes four at most. One must be there, since
  // the largest of no sizes is minus infinity.
  const all = (by.length ? by : to).slice(0, 4);
  const now = time * seconds;
  const isGone = beat.deed === 'vanish';
  // One ghost is enough to turn the whole group pale, afloat and misty.
  const pale = all.some(isGhost);
  const part = isGone ? 1 - from(0.25, 0.85) : from(0.15, 0.7);
  const size = Math.max(...all.map(one => Math.max(one.tall, one.wide * 0.7)));
  const colour = pale ? '#A8E0E8' : magicOf(scene);
  const gap = Math.max(...all.map(one => one.wide)) * 1.3 + 40;
  const drawing = all
    .map((one, i) => {
      // The row is centred on 0: two stand half a gap to either side, three at minus one gap, 0
      // and one gap.
      const drawn = one.draw({
        x: (i - (all.length - 1) / 2) * gap,
        y: pale ? -size * (0.05 + 0.03 * Math.sin(now * 1.7 + i)) : 0,
        isAloft: pale,
        scale: mix(0.94, 1, part),
        pose: { wind: pale ? 0.4 : 0.1, wave: now * 0.6 },
      });
      // Every misty figure brings its own filter under the same id. Their definitions are
      // identical, so it makes no difference which one is used; a filter that varied by figure
      // would need its own id.
      return pale ? misty(drawn, part * 0.8) : faded(drawn, part);
    })
    .join('');
  // For anyone but ghosts the glow follows a half sine, so it swells in the middle and is gone at
  // both ends; for ghosts it keeps step with `part`.
  return {
    drawing:
      drawing +
      (isGone
        ? many(50, 7, ({ between }) => {
            // Each grain waits up to 0.6 before it rises, and the factor 1.6 leaves time for the
            // latest to finish. With a wait of 0.3 and `part` at 0.5, it is 0.8 - 0.3, half way.
            const own = Math.min(1, Math.max(0, (1 - part) * 1.6 - between(0, 0.6)));
            return own <= 0 || own >= 1
              ? ''
              : disc(
                  between(-0.4, 0.4) * gap * all.length + size * 0.3 * own,
                  -between(0, 1) * size - size * 0.4 * own,
                  size * between(0.008, 0.02) * (1 - own * 0.6),
                  '#EDE6FA',
                  undefined,
                  { opacity: 1 - own },
                );
          })
        : ''),
    glow:
      shine(
        0,
        -size * 0.5,
        size * (0.7 + 0.5 * Math.sin(Math.PI * part)),
        colour,
        pale ? 0.35 * part : 0.85 * Math.sin(Math.PI * Math.min(1, part * 1.05)),
      ) + (pale || isGone ? '' : sparks(0, -size * 0.5, size * 0.75, from(0.1, 0.95), now, colour)),
    view: framed(scene, {
      left: -gap * all.length * 0.5 - 40,
      right: gap * all.length * 0.5 + 40,
      high: size * 1.18,
      fill: 0.84,
      push: 0.1,
    }),
    isAlone: true,
  };
}

/** One sees through them, and they have no colours but that of moonlight. */
export const misty = (drawing: string, opacity: number) =>
  `<filter id="misty" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB"><feColorMatrix values="0.2 0.3 0.12 0 0.34 0.2 0.36 0.14 0 0.42 0.2 0.34 0.2 0 0.46 0 0 0 1 0"/></filter><g filter="url(#misty)" opacity="${opacity.toFixed(3)}">${drawing}</g>`;

/** Something enormous comes up behind somebody who doesn't know it yet. */
export function looming(scene: Scene): Shown {
  const { by, to, others, time, seconds, from } = scene;
  const [one] = by as [Player, ...Player[]];
  // The victim is sought among the targets first, then among bystanders, where only a person will
  // do. There may be none.
  const small = to.find(each => each !== one) ?? others.find(each => each.isPerson && each !== one);
  const now = time * seconds;
  const up = from(0.05, 0.82);
  const high = 900;
  // Unlike `roomFor`, this enlarges as well, so that even a small creature fills the sky.
  const scale = Math.min(high / one.tall, 1500 / one.wide);
  // Down is positive, so it begins with 98% of its height below the ground line and ends with 12%
  // there: at 900 high, from 882 to 108.
  const y = mix(one.tall * scale * 0.98, one.tall * scale * 0.12, up);
  const tall = small?.tall ?? 0;
  const size = small ? Math.min(1, 300 / tall) : 1;
  // Used as a switch, not a blend: the small one changes pose at once when this passes 0.5. By
  // then the giant is nearly up.
  const turns = from(0.7, 0.8);
  return {
    drawing:
      faded(
        one.draw({
          x: 60,
          y: y + 6 * Math.sin(now * 1.3),
          scale,
          isAloft: true,
          flip: !one.isPerson,
          as: { gait: 'stand' },
          pose: { face: 'stern', nod: 8 },
        }),
        0.96,
      ) +
      many(18, 12, ({ between }, i) =>
        disc(
          between(-900, 900) + 20 * Math.sin(now + i),
          between(-50, 90),
          between(120, 260),
          '#2A2438',
          between(30, 70),
          { opacity: 0.5 },
        ),
      ) +
      (small
        ? small.draw({
            x: -250,
            y: 60,
            scale: size,
            pose:
              turns > 0.5
                ? {
                    face: 'fear',
                    gaze: 1,
                    arms: [
                      [60, 130],
                      [-50, -110],
                    ],
                  }
                : { gaze: -0.4 },
          })
        : ''),
    view: { x: 0, y: -355, zoom: mix(1.12, 1.02, time), isExact: true },
    isAlone: true,
  };
}

/** A door into somewhere else, with its own sky. */
export function portal(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const now = time * seconds;
  // The first person among doers and targets walks through; the gate also works with nobody.
  const person = [...by, ...to].find(one => one.isPerson);
  const open = from(0.05, 0.4);
  const colour = magicOf(scene);
  const [wide, high] = [190 * open, 300 * open];
  // Two half arcs make an ellipse around (0, -310). Fill, clip and both outlines share this one
  // path, so the sky stays inside the rim while it grows. Below an opening of 0.02 it is left out.
  const inner = `M${-wide} -310a${wide} ${high} 0 1 0 ${2 * wide} 0a${wide} ${high} 0 1 0 ${-2 * wide} 0Z`;
  // The walk starts just after the gate is fully open at 0.4. The walker is drawn over the gate,
  // shrinks to 0.82 for depth, and fades at the end as if gone inside.
  const walk = from(0.42, 0.95);
  return {
    drawing:
      (open > 0.02
        ? fill(inner, '#1C1444') +
          `<clipPath id="gate"><path d="${inner}"/></clipPath><g clip-path="url(#gate)">${times(5, i => place(fill(`M0 0C${120 + i * 20} -80 ${260} 20 ${170} 220C${90} 120 40 90 0 0Z`, colour, { opacity: 0.25 }), { y: -310, turn: i * 72 + now * 70 }))}${place(clouds(now * 90, colour), { y: -60, scale: 0.6 })}</g>` +
          line(inner, colour, 15) +
          line(inner, '#FFFFFF', 5)
        : '') +
      (person
        ? person.draw({
            x: mix(-430, -30, walk),
            y: mix(30, 0, walk),
            scale: mix(1, 0.82, walk),
            opacity: 1 - from(0.86, 0.98),
            hands: walk < 0.5 ? [undefined, [mix(-430, -30, walk) + 190, -330]] : undefined,
            pose: { face: 'surprise', gaze: 0.9 },
          })
        : ''),
    glow:
      shine(0, -310, 560 * open * (1 + 0.03 * Math.sin(now * 7)), colour, 0.75) +
      sparks(0, -310, 420, from(0.05, 1.02), now, colour, 26),
    view: { x: person ? -110 : 0, y: -320, zoom: mix(1.1, 1.22, time), isExact: true },
    isAlone: true,
  };
}
