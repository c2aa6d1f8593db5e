import { skullOf } from '../../../art/things/dressing';
import { kindsOf } from '../../language/ancestry';
import { drawnAs, isPerson } from '../reading/naming';
import type { Part } from './parts';

/** An action with its subject and its object. */
export interface Happening {
  deed: Part;
  doers: readonly Part[];
  aim?: Part;
}

type Sort = 'person' | 'animal' | 'thing';

/** Whether a noun names a person, an animal or a thing. */
export function sortOf({ head }: Pick<Part, 'head'>): Sort {
  const name = drawnAs(head) ?? '';
  if (name === 'person' || isPerson(head)) return 'person';
  return skullOf(name) || kindsOf(head).includes('animal') ? 'animal' : 'thing';
}

/** Several subjects can share an action: "a bear and a fisherman pulling at a fish". */
export function happeningOf(parts: readonly Part[], deed: Part): Happening {
  const at = parts.indexOf(deed);
  const next = parts[at + 1];
  const aim = next?.kind === 'noun' && next.clause === deed.clause && next.lead === 'to' ? next : undefined;
  const before = parts.slice(0, at).filter(({ kind }) => kind === 'noun');
  const last = before.at(-1);
  const isBehind = last !== undefined && deed.from - last.to <= 1;
  const isOfLast = isBehind && (!/ing$/.test(deed.head) || (/^(?:with|)$/.test(last.lead) && sortOf(last) !== 'thing'));
  if (last && (deed.isAside || (isOfLast && last.lead !== ''))) return { deed, doers: [last], aim };
  const own = before.filter(({ clause }) => clause === deed.clause);
  const subjects = (own.length ? own : before).filter(
    ({ lead, isAside, isLess }) => lead === '' && !isAside && !isLess,
  );
  const first = parts.findLast(one => one.kind === 'deed' && one.from < (subjects.at(-1)?.from ?? 0))?.to ?? 0;
  const clause = subjects.at(-1)?.clause;
  return { deed, doers: subjects.filter(one => one.from >= first && one.clause === clause), aim };
}
