import type { Company } from './cast';
import type { Moment } from './moments';

/** What is told as two things and seen as one: the egg hatches, and a dragon comes out; he lets go, and the balloon flies away. */

const COMES = /^(?:appear|arrive|exit|leave|emerge|within|go|enter|wake|look|stay|hide|hop|reveal)$/;

type Join = (first: Moment, next: Moment, company: Company) => (Pick<Moment, 'doing'> & Partial<Moment>) | undefined;
const told = (first: Moment['doing'], next: Moment['doing']) => `${first.told}, ${next.told}`;
const JOINS: readonly Join[] = [
  ({ doing }, { doing: next }, { cast }) =>
    doing.pose === 'hatched' &&
    COMES.test(next.deed) &&
    next.by.length > 0 &&
    next.by.every(id => !doing.by.includes(id) && !cast[id]!.part.isHidden)
      ? {
          doing: { ...doing, by: next.by, to: doing.to?.length ? doing.to : doing.by, told: told(doing, next) },
        }
      : undefined,
  ({ doing }, { doing: next }) =>
    doing.deed === 'soar' && /^(?:soar|hover|go|vanish)$/.test(next.deed) && String(doing.by) === String(next.by)
      ? { doing: { ...doing, told: told(doing, next) } }
      : undefined,
  // "A doll turns its head and smiles": at us.
  ({ doing }, { doing: next }, { cast }) =>
    /^(?:look|turn)$/.test(doing.deed) &&
    next.deed === 'feel' &&
    String(doing.by) === String(next.by) &&
    doing.by.every(id => !cast[id]!.look && cast[id]!.name === 'doll')
      ? { doing: { ...doing, told: told(doing, next) } }
      : undefined,
  // "A monster hides under the bed, and the boy gives it a cookie": he kneels there with it.
  ({ doing }, { doing: next }, { cast }) =>
    doing.pose === 'underbed' &&
    doing.what === undefined &&
    next.by.length === 1 &&
    cast[next.by[0]!]!.look &&
    !doing.by.includes(next.by[0]!)
      ? { doing: { ...doing, what: next.by[0], holds: next.what, told: told(doing, next) } }
      : undefined,
  ({ doing }, { doing: next }, { cast }) =>
    doing.pose === 'underbed' &&
    next.deed === 'stay' &&
    next.by.length === 1 &&
    !cast[next.by[0]!]!.look &&
    cast[next.by[0]!]!.high < 0.4
      ? { doing: { ...doing, holds: next.by[0], told: told(doing, next) } }
      : undefined,
  // "He looks under his bed, and there is a monster"
  ({ doing }, { doing: next }, { cast }) =>
    next.pose === 'underbed' &&
    /^(?:look|pose|stay|hide|feel|go)$/.test(doing.deed) &&
    doing.by.length === 1 &&
    cast[doing.by[0]!]!.look &&
    (next.what === undefined || next.what === doing.by[0])
      ? { doing: { ...next, what: doing.by[0], told: told(doing, next) } }
      : undefined,
  // "She throws it, and he catches it": out of one hand into the other.
  ({ doing }, { doing: next }, { cast }) =>
    doing.deed === 'throw' &&
    next.deed === 'catch' &&
    doing.what !== undefined &&
    doing.what === next.what &&
    next.by.some(id => !doing.by.includes(id) && cast[id]!.look)
      ? { doing: { ...doing, to: next.by, told: told(doing, next) } }
      : undefined,
  // The candles are out, and so is everything else.
  ({ doing }, { doing: next }) =>
    doing.deed === 'snuff' && doing.by.length > 0 && next.deed === 'snuff' && next.pose === 'row'
      ? { doing: { ...doing, told: told(doing, next) } }
      : undefined,
  // The sun gets a blanket, and sleeps under it.
  ({ doing }, { doing: next }) =>
    doing.deed === 'feel' && next.deed === 'feel' && !next.to?.length && String(doing.by) === String(next.by)
      ? { doing: { ...next, to: doing.to, told: told(doing, next) } }
      : undefined,
  // It falls off a cliff and explodes there, below.
  ({ doing }, { doing: next }) =>
    doing.deed === 'dive' && /^(?:burst|burn|sink)$/.test(next.deed) && String(doing.by) === String(next.by)
      ? { doing: { ...doing, told: told(doing, next) } }
      : undefined,
  // Out of the ashes of one comes another.
  ({ doing }, { doing: next }, { cast }) =>
    doing.pose === 'ashes' && next.by.length === 1 && cast[next.by[0]!]!.thing?.name === cast[doing.by[0]!]!.thing?.name
      ? { doing: { ...doing, to: next.by.filter(id => !doing.by.includes(id)), told: told(doing, next) } }
      : undefined,
  // "A window lights up, and somebody is standing in it": one sees them against that light.
  ({ doing }, { doing: next }, { cast }) =>
    /^(?:glow|kindle|stay|flicker)$/.test(doing.deed) &&
    [...doing.by, ...(doing.to ?? [])].some(id => /^(?:window|light)$/.test(cast[id]!.noun)) &&
    /\b(?:window|in it|there|behind it|curtain)\b/.test(`${doing.told} ${next.told}`) &&
    (COMES.test(next.deed) || next.deed === 'pose') &&
    next.by.length > 0 &&
    next.by.every(id => cast[id]!.look)
      ? { doing: { ...doing, to: [...(doing.to ?? []), ...next.by], told: told(doing, next) } }
      : undefined,
  // "An elevator opens, and there is an ocean inside": one sees its doors part.
  ({ doing }, { doing: next, where }) =>
    doing.deed === 'stay' && !doing.by.length && next.pose === 'beyond'
      ? { doing: { ...next, told: told(doing, next) }, where }
      : undefined,
];

export function joined(moments: readonly Moment[], company: Company): Moment[] {
  const all: Moment[] = [];
  for (const next of moments) {
    const first = all.at(-1);
    const both = first && JOINS.map(join => join(first, next, company)).find(Boolean);
    if (!first || !both) {
      all.push(next);
      continue;
    }
    all[all.length - 1] = {
      ...first,
      ...both,
      weight: Math.max(first.weight, next.weight),
      also: [...(first.also ?? []), ...(next.event ? [next.event] : [])],
    };
  }
  return all;
}
