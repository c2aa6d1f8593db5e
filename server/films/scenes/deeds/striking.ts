import type { Posture } from '../../../drawing/acts/postures';
import { table } from '../../../kit/table';
import { eased, within } from '../../grips';
import type { Deed } from '../script';
import { face, isPerson, type Play, posed, right } from '../world';
import { near } from './grasp';

/** One blow: it is drawn back, meets whoever it is for, and is felt by them. */

interface Blow {
  back: Posture;
  out: Posture;
  /** How far beyond their own middle it gets, and how high, by parts of a grown person. */
  far: number;
  high: number;
}
const FIST: Blow = { back: 'guard', out: 'punch', far: 0.36, high: 0.8 };
const BLOWS = table<Readonly<Record<string, Blow>>>({
  slap: { back: 'wave', out: 'slap', far: 0.3, high: 0.86 },
  push: { back: 'hold', out: 'hug', far: 0.26, high: 0.68 },
  kick: { back: 'guard', out: 'kick', far: 0.34, high: 0.3 },
});
const ARMED: Blow = { back: 'throw', out: 'punch', far: 0.6, high: 0.75 };
/** When it is drawn back, when it hits and when the arm comes down again, by parts of the deed. */
const [BACK, HIT, DOWN] = [0.32, 0.5, 0.74];

export const striking: Partial<Record<Deed, Play>> = {
  strike(world, beat, part) {
    const { to = [], tool, pose = '' } = beat;
    const [goal] = to;
    const [id] = beat.by;
    if (id === undefined || goal === undefined) return;
    const [body, other, role, victim] = [right(world, id), right(world, goal), world.roles[id]!, world.roles[goal]!];
    // Down to whoever is smaller.
    const isLow = pose === 'slap' && victim.high < role.high - 0.25;
    const blow = isLow
      ? { ...FIST, back: 'wave' as const, out: 'offer' as const, far: 0.24, high: 0.6 }
      : tool
        ? ARMED
        : (BLOWS[pose] ?? FIST);
    near(world, id, goal, within(part, 0, BACK), true);
    face(world, goal, id);
    if (tool) body.look = { ...body.look, holds: tool };
    if (part < BACK) return;
    const hit = within(part, HIT - 0.05, HIT);
    // As far as it takes to meet them.
    const size = Math.min(1, role.high);
    const gap = Math.abs(other.x - body.x) - blow.far * size - (isPerson(victim) ? 0.04 : 0.36 * victim.wide);
    body.x += body.side * gap * eased(within(part, BACK, HIT));
    if (isPerson(role))
      posed(
        world,
        id,
        part < HIT - 0.04 ? blow.back : part < DOWN ? blow.out : /^(?:slap|push)$/.test(pose) ? 'akimbo' : 'guard',
        pose === 'push' ? 'laugh' : 'anger',
      );
    else body.turn -= body.side * 14 * Math.sin(Math.PI * within(part, 0.4, 0.7));
    if (hit < 1) return;
    const side = other.x >= body.x ? 1 : -1;
    const after = within(part, HIT, 0.66);
    // What was built stays where it is, and hurts.
    const isWall = !isPerson(victim) && victim.high > 1.2;
    if (!isWall) other.x += side * (/^(?:slap|push)$/.test(pose) ? 0.05 : 0.2) * eased(after);
    if (isWall && !tool && part > DOWN) posed(world, id, 'clasp', 'worry');
    // What hurts is held.
    const isFaceHit = !tool && !pose;
    if (!isPerson(victim)) other.turn += side * (isWall ? 1 : 12) * Math.sin(Math.PI * within(part, HIT, 0.9));
    else if (pose === 'slap' || (isFaceHit && part > DOWN))
      posed(world, goal, 'smart', part < DOWN ? 'surprise' : 'sorrow');
    else
      posed(
        world,
        goal,
        part < DOWN ? 'recoil' : pose === 'push' ? 'stand' : 'clasp',
        part < DOWN ? 'surprise' : 'sorrow',
      );
    if (part < HIT + 0.14 && pose !== 'push')
      world.effects.push({
        kind: 'clash',
        x: body.x + body.side * (blow.far + 0.02) * size,
        y: other.y + blow.high * size,
        size: pose === 'slap' ? 0.13 : 0.2,
        part: 0.5,
      });
  },
};
