/*
 * Builds a list of substitutes for a doing, from close variants down to merely looking and then
 * just staying. The early ones keep the deed and drop one thing, such as a second doer, the target
 * or the pose; the middle ones swap the deed through PLAINER. Nothing is tried or filtered here,
 * so the order of the list is all that says which is closest.
 */
import type { Deed } from '../script';
import type { Doing } from './rows';

/** What is shown of a deed that nobody can stage as it is told: the same in a plainer way, and then whatever tells of it. */
export function othersFor(doing: Doing): readonly Doing[] {
  // A missing target becomes an empty list, but a missing what stays undefined. It is an index,
  // and 0 is a valid one, so it is compared with undefined below and not tested for truth.
  const { to = [], what, by } = doing;
  // A climb gives approach, then go. A quiet feeling or a deed without an entry gives none. The
  // told words stay as they are, since pictures are matched to moments by them.
  const plain = (QUIET.test(doing.feel ?? '') ? [] : (PLAINER[doing.deed] ?? [])).map(deed => ({
    ...doing,
    deed,
    pose: undefined,
    tool: undefined,
  }));
  // Without a target these would only repeat the plain ones, and without a doer nobody would be
  // left to do them.
  const alone = to.length && by.length ? plain.map(one => ({ ...one, to: undefined })) : [];
  return [
    // Behind a barrel there is room for one.
    ...(doing.deed === 'hide' && by.length > 1 ? [{ ...doing, by: by.slice(0, 1) }] : []),
    ...(to.length && by.length ? [{ ...doing, to: undefined }] : []),
    ...(doing.pose ? [{ ...doing, pose: undefined }] : []),
    ...plain,
    ...alone,
    ...(by.length && (to.length || what !== undefined) ? [{ ...doing, deed: 'handle' as const, pose: undefined }] : []),
    // What two can't do together one does.
    ...(by.length > 1 ? [{ ...doing, by: by.slice(0, 1) }] : []),
    // Whoever does it is seen with what it is about.
    { ...doing, deed: 'look', to: what === undefined ? to : [what], what: undefined, pose: undefined },
    { deed: 'stay', by: [...by, ...to, ...(what === undefined ? [] : [what])], told: doing.told },
  ];
}

/** No fox that only breathes howls. */
const QUIET = /^(?:calm|tired|asleep|thinking)$/;

/** What shows nearly the same. */
export const plainer = (deed: Deed) => PLAINER[deed] ?? [];

/**
 * Each list runs from the first choice to the last and is followed one step only: soar and hover
 * name each other, so following it further would go round in circles. The judging reads it too,
 * through plainer, so a new entry also widens what may count as having shown a deed.
 */
const PLAINER: Partial<Record<Deed, readonly Deed[]>> = {
  reveal: ['wake', 'appear'],
  exit: ['arrive', 'appear', 'go'],
  enter: ['leave', 'approach', 'go'],
  emerge: ['appear', 'arrive'],
  hop: ['arrive', 'go'],
  climb: ['approach', 'go'],
  mount: ['approach', 'go'],
  board: ['approach', 'go'],
  alight: ['arrive'],
  arrive: ['appear', 'go'],
  chase: ['approach', 'go'],
  approach: ['go', 'arrive'],
  leave: ['go', 'vanish'],
  soar: ['hover', 'go', 'leave'],
  hover: ['soar', 'go'],
  land: ['arrive', 'appear'],
  swoop: ['land', 'soar'],
  sink: ['vanish', 'leave'],
  dive: ['hop', 'go'],
  fall: ['break', 'sink'],
  crash: ['break', 'burst', 'approach'],
  burst: ['break', 'burn'],
  crumble: ['break'],
  fight: ['strike', 'approach', 'howl'],
  strike: ['fight', 'push', 'approach'],
  shoot: ['fight', 'wield'],
  rescue: ['haul', 'hug', 'approach'],
  haul: ['push', 'hug', 'approach'],
  push: ['haul', 'work', 'approach'],
  hug: ['greet', 'approach'],
  greet: ['speak', 'look'],
  give: ['place', 'wield', 'approach'],
  place: ['drop', 'work', 'wield'],
  take: ['wield', 'work', 'approach'],
  catch: ['take', 'wield'],
  throw: ['drop', 'wield'],
  drop: ['place', 'fall'],
  wield: ['take', 'work'],
  don: ['wield', 'place'],
  doff: ['wield', 'take'],
  tip: ['push', 'drop'],
  tear: ['break', 'work'],
  break: ['work', 'shake', 'vanish'],
  shake: ['glow', 'turn'],
  work: ['pose', 'perform'],
  write: ['work'],
  perform: ['work', 'dance'],
  leaf: ['perform', 'open'],
  open: ['work', 'shake', 'approach'],
  close: ['work', 'open'],
  kindle: ['glow', 'burn'],
  snuff: ['vanish'],
  burn: ['glow'],
  eat: ['work', 'take'],
  pour: ['work'],
  howl: ['speak'],
  speak: ['howl', 'feel'],
  feel: ['look', 'howl', 'shake'],
  turn: ['look', 'shake'],
  wake: ['stand', 'look'],
  hide: ['lurk'],
  blaze: ['howl'],
  become: ['appear'],
  pair: ['hug', 'greet'],
  dance: ['shake', 'go'],
};
