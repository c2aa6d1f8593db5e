/*
 * Turns verbs for what people do together into a deed, or into undefined when somebody or
 * something the verb needs is missing. Most rows go through pair, which asks partner who is on the
 * other end and then gives one doer, that partner and a pose. Some readings also write to the
 * shared told.roles (seats, tools, places), so reading a verb can change the roles for whatever
 * looks at them next.
 */
import type { Feeling } from '../../../../assets/src/world/feelings';
import { type Doing, nameOf, object, type Row, rolesAt, type Told } from './told';

/** Verbs that `scenes/pairs.ts` makes of what two people do with each other: it has many words, and one look. */

const isPerson = (told: Told, id: number) => nameOf(told, [id]) === 'person';
/** Whoever it is done to; where nobody is named, whoever else is there. */
function partner(told: Told): readonly number[] | undefined {
  // The object helper takes only some body parts, such as a foot; the second search takes any part
  // after any lead, so a named hand still leads to its owner.
  const named = object(told) ?? told.named.find(({ meant }) => meant.part && meant.roles.length)?.meant.roles;
  const other = named?.filter(id => !told.by.includes(id) && isPerson(told, id));
  if (other?.length) return other;
  // Two doers with no other person named act on each other: by [0, 1] gives [1], and pair then
  // keeps just 0 as the doer.
  if (told.by.length > 1) return [told.by[1]!];
  const someone = told.roles.findIndex(
    ({ isHidden, isCrowd }, id) => isPerson(told, id) && !isHidden && !isCrowd && !told.by.includes(id),
  );
  return someone < 0 ? undefined : [someone];
}
/** They sit beside each other. */
function sat(told: Told, ids: readonly number[]) {
  const seat = told.roles.findIndex(({ name }) => /^(?:bench|sofa|bed)$/.test(name));
  // Index 0 is a valid seat, hence >= 0. With no seat found, on keeps whatever it was.
  for (const id of ids) Object.assign(told.roles[id]!, { isSitting: true, ...(seat >= 0 && { on: seat }) });
}
const pair =
  (pose: string, feel?: Feeling) =>
  (told: Told): Doing | undefined => {
    const to = partner(told);
    return to && told.by.length ? { deed: 'pair', by: [told.by[0]!], to, pose, ...(feel && { feel }) } : undefined;
  };
const leaning = (feel: Feeling) => (told: Told) => {
  const doing = pair('leaning', feel)(told);
  // One role already sitting, whoever it is, is enough to seat both; otherwise their places are
  // left alone.
  if (doing && told.roles.some(({ isSitting }) => isSitting)) sat(told, [...doing.by!, ...doing.to!]);
  return doing;
};

export const pairs: readonly Row[] = [
  ['spinlift', pair('spun')],
  ['nearkiss', pair('lingering')],
  ['wallpin', pair('cornered')],
  ['cheektouch', pair('soothed')],
  ['teardry', pair('soothed', 'crying')],
  ['uncrown', pair('uncrowned')],
  ['headcrown', pair('crowned')],
  ['armpress', pair('armpress')],
  ['ropepull', told => (told.by.length > 1 || partner(told) ? { deed: 'tug', to: partner(told) ?? [] } : undefined)],
  ['handhold', told => (told.by.length > 1 || partner(told) ? { deed: 'greet', to: partner(told) ?? [] } : undefined)],
  [
    'gunpoint',
    told => {
      const to = partner(told);
      // With no role named after "with", nameOf gives '' and not undefined, so || is needed to
      // fall back to the gun.
      const tool = nameOf(told, rolesAt(told, 'with')) || 'gun';
      for (const role of told.roles) if (role.name === tool) role.isTool = true;
      return to && { deed: 'shoot', pose: 'aim', to, tool };
    },
  ],
  // With signs, or with what else they have with them.
  ['protest demonstrate riot', told => (told.by.length ? { deed: 'perform', tool: 'sign' } : undefined)],
  ['selfmove', told => (told.by.length ? { deed: 'pair', pose: 'shifting' } : undefined)],
  ['handkiss', pair('honoured')],
  // Towards us, where nobody else is.
  [
    'handoffer',
    told => pair('invited')(told) ?? (told.by.length ? { deed: 'pose', pose: 'offer', feel: 'smile' } : undefined),
  ],
  ['footlace', pair('laced')],
  ['shoulderlean', leaning('smile')],
  ['shoulderdoze', leaning('asleep')],
  [
    'earshare',
    told => {
      const doing = pair('wired')(told);
      if (doing) sat(told, [...doing.by!, ...doing.to!]);
      return doing;
    },
  ],
  [
    'swingpush',
    told => {
      const frame = told.roles.findIndex(({ name }) => name === 'swingframe');
      const to = object(told)?.filter(id => isPerson(told, id));
      // Checked before the roles are changed, so a reading that fails leaves everybody's place as
      // it was.
      if (!to?.length || frame < 0) return undefined;
      for (const id of [...told.by, ...to]) Object.assign(told.roles[id]!, { beside: undefined, on: undefined });
      return { deed: 'pair', pose: 'swing', to, what: frame };
    },
  ],
  [
    'swingride',
    told =>
      rolesAt(told, 'on', 'at') ? { deed: 'pair', pose: 'swing', what: rolesAt(told, 'on', 'at')![0] } : undefined,
  ],
];
