/*
 * Works out from word order who performs an action and whom it is aimed at. The search looks back
 * from the action: either the last noun before it is the single doer, or the plain subjects of one
 * clause share the deed. The list of doers can be empty.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { findDrawingForNoun, isPersonNoun } from '../reading/wordMeanings';
import type { PromptPart } from './promptParts';

export interface ActionWithRoles {
  deed: PromptPart;
  doers: readonly PromptPart[];
  aim?: PromptPart;
}

type Sort = 'person' | 'animal' | 'thing';

export function categorizePromptNoun({ head }: Pick<PromptPart, 'head'>): Sort {
  const name = findDrawingForNoun(head) ?? '';
  if (name === 'person' || isPersonNoun(head)) return 'person';
  return findAnimalHeadArea(name) || hypernymsOfNoun(head).includes('animal') ? 'animal' : 'thing';
}

/** Several people can do the action, as in "a bear and a fisherman pulling at a fish". */
export function findActionRoles(parts: readonly PromptPart[], part: PromptPart): ActionWithRoles {
  const at = parts.indexOf(part);
  const next = parts[at + 1];
  const aim = next?.kind === 'noun' && next.clause === part.clause && next.lead === 'to' ? next : undefined;
  const before = parts.slice(0, at).filter(({ kind }) => kind === 'noun');
  const last = before.at(-1);
  // Only a gap of at most one character, such as a space, ties the noun to the action; a comma and
  // a space make two.
  const isBehind = last !== undefined && part.from - last.to <= 1;
  const isOfLast =
    isBehind && (!/ing$/.test(part.head) || (/^(?:with|)$/.test(last.lead) && categorizePromptNoun(last) !== 'thing'));
  if (last && (part.isAside || (isOfLast && last.lead !== ''))) return { deed: part, doers: [last], aim };
  const own = before.filter(({ clause }) => clause === part.clause);
  const subjects = (own.length ? own : before).filter(
    ({ lead, isAside, isLess }) => lead === '' && !isAside && !isLess,
  );
  // Subjects that stand before the previous action belong to that one. In "a man walking and a dog
  // barking", the doers of "barking" start after "walking". Without an earlier action this is 0.
  const first = parts.findLast(one => one.kind === 'deed' && one.from < (subjects.at(-1)?.from ?? 0))?.to ?? 0;
  const clause = subjects.at(-1)?.clause;
  return { deed: part, doers: subjects.filter(one => one.from >= first && one.clause === clause), aim };
}
