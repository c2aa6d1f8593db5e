import type { Face, Wear } from '../../../art/heads/people';
import { table } from '../../../kit/table';
import type { Beat } from '../script';
import type { Cast } from './take';

/** What people wear changes while a film goes on: whoever takes off a crown has none from then on. */

const WORN = table<Partial<Record<string, Wear>>>({
  crown: 'crown',
  diadem: 'crown',
  helmet: 'helmet',
  tophat: 'tophat',
  witchhat: 'pointedHat',
  goggles: 'goggles',
  headphones: 'headphones',
  scarf: 'scarf',
});
const HATS = /^(?:crown|helmet|tophat|pointedHat|cap|brimmed|tricorn|beanie|cook|hood|glassHelmet|goggles|headphones)$/;

const looks = new WeakMap<Face, Map<string, Face>>();
/** The same person with that on, or without anything like it. */
export function dressed(one: Cast, thing: string, isOn: boolean): Cast {
  const face = one.look?.described;
  if (!face) return one;
  const known = looks.get(face) ?? new Map<string, Face>();
  looks.set(face, known);
  const key = `${thing} ${isOn}`;
  const on = WORN[thing];
  if (!known.has(key)) {
    const isHat = (on && HATS.test(on)) || /hat|cap|hood|mask$/.test(thing);
    const others = (face.wear ?? []).filter(name => name !== on && !(isHat && HATS.test(name)));
    known.set(key, {
      ...face,
      ...(thing === 'spectacles' && { glasses: isOn ? 1 : undefined }),
      wear: isOn && on ? [...others, on] : others,
    });
  }
  return { ...one, look: { ...one.look!, described: known.get(key) as typeof face } };
}

/** Their crown lies somewhere else from then on. */
const isBared = (pose = '') => /^(?:renouncing|choring)$/.test(pose);
/** How they are by then. */
export const asDressed = (cast: readonly Cast[], before: readonly Beat[]) =>
  before
    .filter(({ deed, pose, what }) => (/^(?:don|doff|place)$/.test(deed) || isBared(pose)) && what !== undefined)
    .reduce<readonly Cast[]>((all, { deed, pose, by, to = [], what }) => {
      // What is put on somebody's head is theirs.
      const whose = deed === 'place' ? to : by;
      return all.map((one, id) =>
        whose.includes(id) && one.look ? dressed(one, all[what!]?.name ?? '', deed !== 'doff' && !isBared(pose)) : one,
      );
    }, cast);
