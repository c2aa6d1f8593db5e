/*
 * Draws swimmers under water and leaping out of it. gliding passes scenes made up only of drifting
 * kinds to drifting, and both share the same beams and bubbles. breaching turns to passingBoat
 * when "to" holds something that isn't among the swimmers. Both leaps follow an arc that begins
 * and ends below the surface, where a clip hides the body.
 */
import { group } from '../../../../../art/lib/svg';
import { framed } from '../../framing';
import { disc, fill, many, mix, sway } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { splash } from '../hiding';
import { sea } from '../rides/sea';

/** What swims, drifts and jumps out of the water. */

const beams = (now: number) =>
  [-520, -180, 210, 560]
    .map((x, i) =>
      fill(`M${x + 20 * Math.sin(now + i)} -1400h${90 + i * 20}L${x - 160 + i * 30} 500h${-220 - i * 20}Z`, '#CFF4FF', {
        opacity: 0.09 + 0.03 * Math.sin(now * 1.3 + i * 2),
      }),
    )
    .join('');
const bubbles = (now: number) =>
  many(22, 5, ({ between }) => {
    // Bubbles rise from 300 to -800 and start again below, each at its own speed.
    const y = 300 - ((between(0, 1100) + now * between(50, 130)) % 1100);
    return disc(between(-820, 820) + 8 * Math.sin(now * 2 + y / 60), y, between(3, 11), '#DDF8FF', undefined, {
      opacity: 0.35,
    });
  });

const DRIFTING = /^(?:jellyfish|octopus|octopuskraken|seahorse|starfish)$/;

/** Under water: slowly past us, or up through the dark. */
export function gliding(scene: Scene): Shown {
  const { by, time, seconds, side } = scene;
  const now = time * seconds;
  const one = by[0] as Player;
  // A single swimmer of another kind keeps the whole group gliding.
  if (by.every(({ name }) => DRIFTING.test(name))) return drifting(scene);
  const isHuge = one.high > 1.4;
  // One ordinary swimmer is drawn five times as a small shoal, while a huge one stays alone. Of
  // several, the first six are shown.
  const all = by.length > 1 ? by.slice(0, 6) : isHuge ? by : [one, one, one, one, one];
  // With a side of 800, a fish 100 wide would need 3.36 to fill its share and is held at 2.6.
  const scale = Math.min(isHuge ? 1.1 : 2.6, (side * (isHuge ? 1.25 : 0.42)) / one.wide);
  const [wide, tall] = [one.wide * scale, one.tall * scale];
  const drawing = all
    .map((each, i) => {
      const [row, way] = [i % 3, i % 2 ? 1 : -1];
      // Each follower of ordinary size trails the one before by 0.62 of the leader's width.
      const x = isHuge ? mix(-side * 0.5, side * 0.34, time) : mix(-side * 0.4, side * 0.3, time) - i * wide * 0.62;
      const y = -340 + tall * 0.5 + (isHuge ? 0 : way * row * tall * 0.8) + 14 * Math.sin(now * 1.4 + i);
      return each.draw({
        x,
        y,
        scale: scale * (i ? 0.66 + (i % 3) * 0.1 : 1),
        isAloft: true,
        turn: 3 * Math.sin(now * 1.1 + i),
      });
    })
    .join('');
  return {
    drawing: beams(now) + drawing + bubbles(now),
    view: { x: 0, y: -340, zoom: mix(1, 1.08, time), isExact: true },
    passed: now * 60,
    isAlone: true,
  };
}

/** Each at its own depth, and each with its own light. */
function drifting({ by, time, seconds, side }: Scene): Shown {
  const now = time * seconds;
  const isMany = by.length > 1 || /s$/.test(by[0]!.part.noun);
  const count = isMany ? 9 : 1;
  const spots = many(count, 11, ({ between }, i) => {
    const one = by[i % by.length]!;
    // Runs from 0.35 up to about 0.93 with nine. Later ones are larger, clearer and faster to
    // rise, and being drawn later they lie in front.
    const near = count === 1 ? 1 : 0.35 + 0.65 * (i / count);
    const scale = (count === 1 ? 420 : 300 * near) / one.tall;
    // One pulse widens the body while flattening it, lifts it and brightens its glow, so these
    // stay in step.
    const pulse = Math.sin(now * 2.4 + i * 1.7);
    const x = count === 1 ? 0 : between(-side * 0.8, side * 0.8) + 30 * sway(time, 0.5, i / 9);
    const y = (count === 1 ? -60 : between(-560, 300)) - now * 90 * near - 12 * pulse;
    return `<g opacity="${(0.45 + 0.55 * near).toFixed(2)}">${disc(x, y - one.tall * scale * 0.66, one.tall * scale * 0.62, '#BFE6FF', undefined, { opacity: 0.1 + 0.04 * pulse })}<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(1 + 0.05 * pulse).toFixed(3)} ${(1 - 0.06 * pulse).toFixed(3)})">${one.draw({ scale, isAloft: true })}</g></g>`;
  });
  return {
    drawing: beams(now) + spots + bubbles(now),
    view: { x: 0, y: -340, zoom: 1.02, isExact: true },
    isAlone: true,
  };
}

/** Out of the sea, round and back into it. */
export function breaching(scene: Scene): Shown {
  const { by, to, time, beat } = scene;
  const all = by.slice(0, 4);
  const boat = to.find(one => !by.includes(one));
  if (boat) return passingBoat(scene, boat, /\bover\b/.test(beat.told ?? ''));
  const size = Math.max(...all.map(one => one.wide));
  const reach = size * (0.6 + 0.2 * all.length);
  const drawing = all
    .map((one, i) => {
      // Each starts 0.1 of the scene after the one before. The first is through at about 0.96,
      // while a fourth has come only to 0.74 at the end and is still in the air.
      const own = Math.min(1, Math.max(0, time * 1.02 + 0.02 - i * 0.1));
      const x = mix(-reach * 0.62, reach * 0.62, own) - (i - (all.length - 1) / 2) * size * 0.4;
      // At both ends the body is 1.15 of its height below the surface, and the top of the arc
      // comes halfway.
      const y = one.tall * 1.15 - 4 * own * (1 - own) * (one.tall * 1.9 + size * 0.42);
      // A splash starts when the leap passes "start" and needs a quarter of the leap to finish.
      const wet = (start: number, at: number) =>
        splash(at, size * 0.34, Math.min(1, Math.max(0, (own - start) * 4)), time);
      return (
        group({ clip: 'M-9000 -9000H9000V4H-9000Z' }, one.draw({ x, y, turn: mix(-52, 54, own), isAloft: true })) +
        wet(0.06, -reach * 0.5) +
        wet(0.82, reach * 0.5)
      );
    })
    .join('');
  return {
    drawing,
    view: framed(scene, { left: -reach, right: reach, high: size * 0.9 + all[0]!.tall * 1.2, fill: 0.92, push: 0 }),
    isAlone: true,
  };
}

/** Up beside a boat, or over it, and everybody there is wet. */
function passingBoat(scene: Scene, boat: Player, isOver: boolean): Shown {
  const { by, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const now = time * seconds;
  const size = Math.max(one.wide, boat.wide);
  // Beside a whale one still wants to see that it is a boat.
  const grown = Math.max(1, (one.wide * 0.6) / boat.wide);
  const wide = boat.wide * grown;
  const reach = isOver ? wide * 0.62 + one.wide * 0.4 : one.wide * 0.5;
  // When it goes over, the arc is centred on the boat; otherwise it lies to the left of it.
  const middle = isOver ? 0 : -wide * 0.5 - one.wide * 0.34;
  const own = Math.min(1, time * 1.15);
  const high = isOver ? boat.tall * grown * 1.1 + one.tall * 0.7 : one.tall * 0.9;
  const x = middle + mix(-reach, reach, own);
  // The added 1.1 of its height cancels the depth it starts from, so halfway it is at exactly
  // -high.
  const y = one.tall * 1.1 - 4 * own * (1 - own) * (high + one.tall * 1.1);
  const wet = (start: number, at: number) =>
    splash(at, one.wide * 0.4, Math.min(1, Math.max(0, (own - start) * 4)), time);
  // The sea is drawn after boat and animal and covers their lower parts, and the splashes come on
  // top.
  return {
    drawing:
      boat.draw({
        scale: grown,
        y: size * 0.02 + 7 * Math.sin(now * 2),
        turn: 3 * Math.sin(now * 2.2 + 1),
        isAloft: true,
      }) +
      group({ clip: 'M-9000 -9000H9000V4H-9000Z' }, one.draw({ x, y, turn: mix(-50, 54, own), isAloft: true })) +
      sea(scene, size, now * 20, 12, size * 0.01) +
      wet(0.05, middle - reach * 0.8) +
      wet(0.8, middle + reach * 0.8),
    view: framed(scene, {
      left: middle - reach - one.wide * 0.3,
      right: Math.max(wide * 0.55, middle + reach + one.wide * 0.3),
      high: high + one.tall * 1.1,
      fill: 0.94,
      push: 0,
    }),
    isAlone: true,
  };
}
