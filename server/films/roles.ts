import type { PoseName } from '../../assets/src/world/body';
import type { Feeling } from '../../assets/src/world/feelings';
import type { Wear } from '../../assets/src/world/people';
import { raised, tallOf } from '../drawing/habits';
import type { Aspect } from '../drawing/stage';
import type { ThingName } from '../drawing/things';
import { table } from '../kit/table';
import type { Act } from './deeds';

/** What people do with their whole body: how they stand before, while and after it happens. */

export interface Beat {
  /** The part of the time at which it is over. */
  until: number;
  view: Aspect;
  /** How often a second it is done again; without it they hold still. */
  pace?: number;
}

export const nameOf = ({ pose, feel, holds, turn, wears }: Aspect) => [pose, feel, holds, turn, wears].join(' ');

/** How many pictures something takes that is done again and again. */
const MOMENTS = 4;
const beat = (until: number, pose: PoseName, feel?: Feeling, more: Partial<Aspect> = {}, pace?: number): Beat => ({
  until,
  view: { pose, ...(feel && { feel }), ...more, count: pace ? MOMENTS : 1 },
  ...(pace && { pace }),
});

/** How somebody stands whom that has come over. */
export const MOVED: Partial<Record<Feeling, PoseName>> = {
  crying: 'hold',
  shout: 'recoil',
  surprise: 'recoil',
  fear: 'recoil',
  laugh: 'hold',
  sing: 'offer',
  thinking: 'ponder',
  anger: 'guard',
};
/** What is wrong when somebody begins to cry, and what is right before they are shocked. */
const BEFORE: Partial<Record<Feeling, Feeling>> = { crying: 'sorrow', laugh: 'smile', grin: 'calm', shout: 'anger' };

const LOW = new Set<Feeling>(['anger', 'sorrow', 'worry', 'fear', 'surprise']);

/** Mouths open and close. */
const talk = (pose: PoseName): Beat[] =>
  Array.from({ length: 12 }, (_, i) => beat((i + 1) / 12, i % 6 < 3 ? 'ease' : pose, i % 2 ? 'smile' : 'laugh'));

/** What is taken off a head, and what that is in a hand. */
const HATS: Record<string, readonly [Wear, ThingName]> = table({
  helmet: ['helmet', 'helmet'],
  hat: ['brimmed', 'tophat'],
  cap: ['cap', 'tophat'],
  mask: ['mask', 'mask'],
  hood: ['hood', 'scarf'],
  crown: ['crown', 'crown'],
});

const AT_FACE = new Set<ThingName>(['lipstick', 'toothbrush', 'spectacles', 'whistle']);
const SMALL = (name: ThingName) => tallOf(name) < 0.3;

/** None for those who do it as they were drawn. */
export function partOf({ by, deed, feel = 'grin', pose = 'stand', tool, thing, other }: Act): Beat[] | undefined {
  if (by !== 'person') return undefined;
  const holds = tool as ThingName | undefined;
  const own = thing as ThingName | undefined;
  switch (deed) {
    case 'feel':
      return [
        beat(0.3, 'stand', BEFORE[feel] ?? (LOW.has(feel) ? 'smile' : 'calm')),
        beat(0.42, 'stand', feel),
        beat(1, MOVED[feel] ?? 'stand', feel, {}, 0.8),
      ];
    case 'gesture':
      return pose === 'wave' || pose === 'point'
        ? [beat(0.16, 'stand', 'calm'), beat(0.9, pose, 'grin', {}, 1.6), beat(1, 'stand', 'smile')]
        : [beat(0.3, 'stand', 'calm'), beat(0.42, 'work', 'calm'), beat(1, pose, 'calm')];
    case 'work':
      // What is small is held for it.
      if (!tool && own && SMALL(own))
        return [
          beat(0.12, 'stand', 'smile', { holds: own }),
          beat(0.88, AT_FACE.has(own) ? 'eat' : 'hold', 'thinking', { holds: own }, 1.8),
          beat(1, 'offer', 'proud', { holds: own }),
        ];
      return [
        beat(0.1, 'stand', 'calm', { holds }),
        beat(0.88, 'reach', 'thinking', { holds }, 1.5),
        beat(1, 'stand', 'proud', { holds }),
      ];
    case 'feed': {
      const food = other && SMALL(other as ThingName) ? (other as ThingName) : 'bread';
      return [beat(0.2, 'stand', 'smile', { holds: food }), beat(1, 'offer', 'grin', { holds: food }, 0.6)];
    }
    case 'fight':
      return [beat(0.14, 'stand', 'anger', { holds }), beat(1, holds ? 'guard' : 'punch', 'shout', { holds }, 1.4)];
    case 'perform':
      return own && [beat(0.08, 'stand', 'calm', { holds: own }), beat(1, 'hold', 'sing', { holds: own }, 1.7)];
    case 'wield':
      // What flies in the wind is held up high.
      if (own && raised.has(own))
        return [beat(0.1, 'stand', 'smile', { holds: own }), beat(1, 'reach', 'laugh', { holds: own }, 1.4)];
      return [beat(0.16, 'stand', 'calm', { holds: own }), beat(1, 'guard', 'anger', { holds: own }, 1.4)];
    case 'raise':
      return [
        beat(0.2, 'stand', 'calm'),
        beat(0.36, 'offer', feel === 'grin' ? 'calm' : feel, { holds: own }),
        beat(1, 'reach', feel === 'grin' ? 'proud' : feel, { holds: own }),
      ];
    case 'cheer':
      return [beat(0.12, 'stand', 'smile'), beat(1, 'up', 'laugh', {}, 1.6)];
    case 'rouse':
      // From a chair or a throne.
      if (own)
        return [
          beat(0.4, 'sit', 'calm'),
          beat(0.54, 'work', 'calm'),
          beat(1, 'stand', feel === 'grin' ? 'calm' : feel),
        ];
      return [
        beat(0.34, 'lie', 'asleep'),
        beat(0.55, 'rest', 'tired'),
        beat(0.8, 'up', 'tired'),
        beat(1, 'stand', 'smile'),
      ];
    case 'build':
      return [beat(0.88, 'reach', 'smile', {}, 1.6), beat(1, 'up', 'laugh', {}, 1.6)];
    case 'stroke':
      return [beat(0.12, 'stand', 'smile', { holds }), beat(1, 'reach', 'smile', { holds }, 1.2)];
    case 'emerge':
      return [beat(0.72, 'up', 'anger', {}, 0.8), beat(1, 'stand', 'anger')];
    case 'glare':
      return [beat(0.3, 'stand', 'calm'), beat(1, 'stand', 'anger')];
    case 'sleep':
      if (own) return [beat(0.35, 'sit', 'tired'), beat(1, /^(?:desk|table)$/.test(own) ? 'doze' : 'sit', 'asleep')];
      return [beat(0.25, 'stand', 'tired'), beat(0.45, 'rest', 'tired'), beat(1, 'lie', 'asleep')];
    case 'wake':
      return [beat(0.4, 'stand', 'asleep'), beat(1, 'stand', 'surprise')];
    case 'stretch':
      return [beat(0.2, 'stand', 'tired'), beat(0.8, 'up', 'tired', {}, 0.5), beat(1, 'stand', 'smile')];
    case 'bare':
    case 'dress': {
      const [wears, hat] = HATS[tool ?? ''] ?? HATS.hat!;
      const worn = (until: number, pose: PoseName, look: Feeling) => beat(until, pose, look, { wears });
      const off = (until: number, pose: PoseName, look: Feeling) =>
        beat(until, pose, look, { wears: 'nothing', holds: hat });
      return deed === 'bare'
        ? [worn(0.28, 'stand', 'calm'), worn(0.42, 'up', 'calm'), off(0.56, 'offer', 'calm'), off(1, 'offer', 'smile')]
        : [off(0.3, 'offer', 'calm'), worn(0.46, 'up', 'calm'), worn(1, 'stand', 'proud')];
    }
    case 'talk':
      return talk('offer');
    case 'conjure':
      return [
        beat(0.2, 'stand', 'calm', { holds: 'magicwand' }),
        beat(1, 'reach', 'shout', { holds: 'magicwand' }, 0.8),
      ];
    case 'shoot':
      return [
        beat(0.4, 'point', 'thinking', { holds: holds ?? 'bowandarrow' }),
        beat(1, 'point', 'proud', { holds: holds ?? 'bowandarrow' }),
      ];
    case 'look':
      return [beat(0.35, 'ponder', 'calm'), beat(1, 'point', 'surprise')];
    default:
      return undefined;
  }
}

/** Which of them it is at a moment, and how far they are with it. */
export const beatAt = (beats: readonly Beat[], part: number) =>
  beats.find(({ until }) => part < until) ?? beats.at(-1)!;
