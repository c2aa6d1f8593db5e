import type { Feeling } from '../../../../assets/src/world/feelings';
import type { Posture } from '../../../drawing/acts/postures';
import { eased, within } from '../../grips';
import { whole } from '../../moment';
import { hasRotor } from '../rotors';
import type { Deed } from '../script';
import { face, isPerson, nodded, onTheWay, type Play, posed, right } from '../world';

/** What is seen in a face, and how it comes to be seen. */

/** How somebody looked before, so that it is seen to change. */
const BEFORE: Partial<Record<Feeling, Feeling>> = {
  crying: 'sorrow',
  sorrow: 'smile',
  worry: 'smile',
  fear: 'calm',
  surprise: 'calm',
  anger: 'calm',
  shout: 'calm',
  tired: 'calm',
  asleep: 'calm',
};
/** What hands do by that. */
const HANDS: Partial<Record<Feeling, Posture>> = {
  crying: 'clasp',
  shout: 'explain',
  surprise: 'swear',
  fear: 'explain',
  laugh: 'swear',
  sing: 'offer',
  thinking: 'ponder',
  anger: 'vow',
  asleep: 'clasp',
};
/** Their description says how they look until then. */
const MOODY =
  /\b(?:sad|crying|unhappy|lonely|grumpy|angry|happy|smiling|laughing|scared|worried|tired|serious|bored)\b/;
/** When it changes, by parts of the deed. */
const CHANGE = 0.38;

/** These turn about their middle, as they lie or hang there. */
const ROUND = /^(?:record|gear|wheel|tire|globe|compass|shuriken|hourglass|fan|cd)$/;

export const facing: Partial<Record<Deed, Play>> = {
  feel(world, beat, part) {
    const { feel = 'grin', to = [] } = beat;
    const isLasting = beat.from > 0 || world.isLoop;
    const change = isLasting ? 0.12 : CHANGE;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      // Nobody feels anything who is asleep.
      if (role.isAsleep && body.look.pose === 'lie') continue;
      face(world, id, to[0]);
      if (!isPerson(role)) {
        if (feel === 'fear') body.x += 0.015 * Math.sin(world.time * 50);
        // Babies and beasts laugh with all of them, and throw back their head for a yawn or a cry.
        else if (/^(?:laugh|smile|grin)$/.test(feel)) nodded(world, id, part);
        else body.turn -= 9 * body.side * Math.sin(Math.PI * within(part, 0.15, 0.95));
        continue;
      }
      // Whoever has fallen sits there and cries.
      if (body.look.pose === 'lie' && feel !== 'asleep') body.look = { ...body.look, pose: 'rest' };
      const before = MOODY.test(role.told) ? undefined : (body.look.feel ?? BEFORE[feel] ?? 'calm');
      const isNow = part > change;
      const isDown = /^(?:rest|kneel)$/.test(body.look.pose ?? '');
      const pose =
        isNow && part > change + 0.08 && !role.isSitting && !isDown && !body.look.holds ? HANDS[feel] : undefined;
      posed(
        world,
        id,
        body.isSeated
          ? feel === 'asleep' && isNow
            ? 'lap'
            : (body.look.pose ?? 'sit')
          : (pose ?? body.look.pose ?? 'stand'),
        isNow ? feel : before,
      );
      if (isNow && feel === 'asleep') {
        const top = body.isSeated ? 0.78 : 1;
        world.effects.push({
          kind: 'snores',
          x: body.x + 0.14 * body.side,
          y: body.y + top * role.high,
          size: 1,
          part: within(part, change, change + 0.15),
        });
      }
      // Whoever laughs or sobs shakes with it.
      if (isNow && (part < 1 || beat.till >= 1) && /^(?:laugh|crying)$/.test(feel))
        body.y += (feel === 'laugh' ? 0.014 : 0.006) * Math.abs(Math.sin(world.time * whole(2.2, world) * Math.PI));
    }
  },

  turn(world, beat, part) {
    for (const id of beat.by) {
      const body = right(world, id);
      if (hasRotor(world.roles[id]!.name)) {
        body.isWhirling = true;
        continue;
      }
      if (ROUND.test(world.roles[id]!.name)) {
        body.turn += 360 * whole(0.5, world) * world.time;
        continue;
      }
      if (beat.pose === 'circle') {
        // After their own tail, round and round on one spot.
        const turn = world.time * whole(0.8, world) * 2 * Math.PI;
        const [along, across] = [Math.cos(turn), Math.sin(turn)];
        onTheWay(world, id, true);
        Object.assign(body, {
          x: body.x + 0.32 * across * world.roles[id]!.wide,
          side: along > 0 ? 1 : -1,
          wide: body.wide * Math.max(0.42, Math.abs(along)),
          turn: body.turn + 9 * body.side,
        });
        continue;
      }
      if (beat.pose === 'spin') {
        const turned = Math.cos(world.time * whole(0.6, world) * 2 * Math.PI);
        posed(world, id, 'pirouette', 'smile');
        body.look = { ...body.look, turn: turned < 0 ? 'behind' : undefined };
        body.wide *= Math.max(0.55, Math.abs(turned));
        continue;
      }
      const turned = Math.cos(Math.PI * eased(within(part, 0.3, 0.6)));
      body.wide *= Math.max(0.45, Math.abs(turned));
      // From behind, until their face is seen.
      if (isPerson(world.roles[id]!) && beat.from < 0.1) {
        body.look = { ...body.look, turn: turned > 0 ? 'behind' : undefined };
        if (part > 0.6) posed(world, id, 'stand', beat.feel ?? 'calm');
        continue;
      }
      if (turned < 0) body.side = body.side > 0 ? -1 : 1;
      if (part > 0.6) posed(world, id, 'stand', 'surprise');
    }
  },
};
